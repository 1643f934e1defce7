import { SpineActor } from '../../core/actor/SpineActor';
import { Rect } from '../../engine/geometry';
import { toParent } from '../../engine/transform';
import { Image, Node } from '../../engine/ui';
import type { MapPiece } from './MapFile';

interface Placed {
  piece: MapPiece;
  node: Image | SpineActor;
  /** What it covers in the layer, once that is known. */
  area?: Rect;
}

/** Pictures and figures of a map that move together. */
export class MapLayer extends Node {
  private placed: Placed[] = [];

  /** Builds the pieces, which show nothing yet, and tells which pictures they need. */
  build(pieces: readonly MapPiece[], folder: string): string[] {
    this.clear();
    this.placed = pieces.map((piece) => ({ piece, node: this.addChild(makeNode(piece)) }));
    return pieces.filter(({ kind }) => kind !== 'body').map((piece) => pictureOf(piece, folder));
  }

  clear() {
    for (const { node } of this.placed) node.destroy();
    this.placed = [];
  }

  /** The figures, in the order of the map's file. */
  get figures(): SpineActor[] {
    return this.placed.flatMap(({ node }) => (node instanceof SpineActor ? [node] : []));
  }

  /** Puts every piece where the map has it, and brings the figures to life. */
  show(folder: string) {
    this.y = 0;
    for (const { piece, node } of this.placed) {
      node.setPos(piece.x, piece.y).setScale(piece.scale);
      // Another scene may have hidden what lay outside its view.
      node.visible = true;
      if (node instanceof Image) node.skin = pictureOf(piece, folder);
      else showFigure(node, piece);
    }
  }

  /** Hides the pieces that lie outside `view`, a part of the map. Figures count as they stand when they are first seen. */
  cull(view: Rect) {
    for (const entry of this.placed) {
      entry.area ??= areaOf(entry.node);
      if (entry.area) entry.node.visible = meet(entry.area, view, this.x);
    }
  }

  /** Moves a belt of pieces, `spacing` pixels apart, to the right without an end. */
  roll(spacing: number, speed: number) {
    this.x += speed;
    const last = this.placed.at(-1);
    if (!last || this.x <= 0) return;
    this.placed = [last, ...this.placed.slice(0, -1)];
    this.placed.forEach(({ node }, index) => {
      node.x = spacing * index;
    });
    this.x = -spacing;
  }
}

function makeNode(piece: MapPiece) {
  if (piece.kind !== 'body') return new Image();
  const figure = new SpineActor();
  figure.name = piece.name;
  figure.autoClear = false;
  return figure;
}

const pictureOf = ({ kind, name }: MapPiece, folder: string) => `${folder}${name}.${kind}`;

function showFigure(figure: SpineActor, { name, way, dx, dy, action, rate }: MapPiece) {
  figure.loadBody(name);
  figure.setWay(way === 1 ? 1 : -1);
  figure.setBodyPos(dx, dy);
  figure.play(action, true, undefined, 0, rate);
  figure.show(true);
}

function areaOf(node: Image | SpineActor): Rect | undefined {
  if (node instanceof Image) {
    const { x, y, width, height, scaleX, scaleY } = node;
    return width ? new Rect(x, y, width * scaleX, height * scaleY) : undefined;
  }
  if (!node.body) return undefined;
  const { x, y, right, bottom } = node.body.bounds;
  const corners = [
    { x, y },
    { x: right, y: bottom },
  ].map((corner) =>
    [node.body!.view, node.bodySp.view, node.view].reduce((point, view) => toParent(view, point), corner),
  );
  const [from, to] = corners;
  return new Rect(Math.min(from.x, to.x), Math.min(from.y, to.y), Math.abs(to.x - from.x), Math.abs(to.y - from.y));
}

const meet = (area: Rect, view: Rect, shift: number) =>
  area.x + shift <= view.right && area.right + shift >= view.x && area.y <= view.bottom && area.bottom >= view.y;
