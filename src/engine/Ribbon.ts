import type { Point } from './geometry';
import { Node } from './node';
import { SkeletonView } from './skeleton/SkeletonView';
import { Skin } from './skin';

/** Triangles along a line, two corners for each of its points. */
class RibbonView extends SkeletonView {
  constructor(private readonly most: number) {
    super();
    const { mesh } = this;
    const corners = 2 * most;
    mesh.positions = new Float32Array(2 * corners);
    mesh.uvs = Float32Array.from({ length: 2 * corners }, (_, index) => {
      const corner = index >> 1;
      return index % 2 ? corner % 2 : (corner >> 1) / (most - 1);
    });
    const sections = Array.from({ length: most - 1 }, (_, index) => 2 * index);
    mesh.indices = Uint16Array.from(
      sections.flatMap((from) => [from, from + 1, from + 2, from + 2, from + 1, from + 3]),
    );
  }

  show(texture: Skin['texture'], points: readonly Point[], width: number) {
    const { mesh } = this;
    const isSeen = texture !== undefined && points.length === this.most;
    if (isSeen) {
      const all = { vertexStart: 0, vertexCount: 2 * this.most, indexStart: 0, indexCount: mesh.indices.length };
      mesh.batches[0] ??= { texture, blend: 'add', color: 0xffffffff, ...all };
      mesh.batches[0].texture = texture;
      for (const [index, point] of points.entries()) {
        this.place(index, point, points[index - 1] ?? point, points[index + 1] ?? point, width);
      }
    }
    if (mesh.batchCount !== Number(isSeen)) mesh.shape++;
    mesh.batchCount = Number(isSeen);
    mesh.vertexCount = isSeen ? 2 * this.most : 0;
    this.follow();
  }

  /** The corners lie across the way from the point before to the one behind. */
  private place(index: number, { x, y }: Point, before: Point, behind: Point, width: number) {
    const [alongX, alongY] = [behind.x - before.x, behind.y - before.y];
    const reach = width / 2 / (Math.hypot(alongX, alongY) || 1);
    const [acrossX, acrossY] = [-alongY * reach, alongX * reach];
    this.mesh.positions.set([x + acrossX, y + acrossY, x - acrossX, y - acrossY], 4 * index);
  }
}

/** A picture laid along a line, whose light is added to what lies beneath. */
export class Ribbon extends Node {
  private readonly ribbon: RibbonView;
  private readonly source = new Skin(this, () => {});

  constructor(
    skin: string,
    /** How many points the line has. */
    length: number,
    private readonly breadth: number,
  ) {
    super();
    this.ribbon = new RibbonView(length);
    this.setPicture(this.ribbon);
    this.source.path = skin;
    this.mouseEnabled = false;
  }

  /** Without points it is not seen. */
  show(points: readonly Point[]) {
    this.ribbon.show(this.source.texture, points, this.breadth);
  }

  protected override onDestroy() {
    this.source.release();
  }
}
