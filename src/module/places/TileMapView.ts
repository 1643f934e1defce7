import { Rect } from '../../engine/geometry';
import { type LoadRequest, loader } from '../../engine/loader';
import { Image, Node, type Size } from '../../engine/ui';
import { type MapFile, readMap } from './MapFile';
import { PanView } from './PanView';
import { PointLayer } from './PointLayer';
import { pave } from './pave';

/** From what stands furthest out to the edge. */
const MARGIN = 400;

/** A picture of the ground, over a small one that is there at once. */
class Tile extends Node {
  readonly thumb: Image;
  private full: Image | undefined;

  constructor(
    readonly skin: string,
    thumb: string,
  ) {
    super();
    this.thumb = this.addChild(new Image(thumb));
  }

  override setSize(width: number, height: number) {
    this.thumb.setSize(width, height);
    return super.setSize(width, height);
  }

  /** Only what is near the view is kept in full. */
  set isNear(isNear: boolean) {
    if (isNear === (this.full !== undefined)) return;
    this.full?.destroy();
    this.full = isNear ? this.addChild(new Image(this.skin)).setSize(this.width, this.height) : undefined;
  }
}

/** Keeps in full what can be seen of a map, and what comes next. Returns where that is. */
function keepNear({ parent, x, y }: PanView, tiles: readonly Tile[], tile: Size) {
  const { width, height } = parent!;
  const near = new Rect(-x - tile.width / 2, -y - tile.height / 2, width + tile.width, height + tile.height);
  for (const one of tiles) {
    const isBeside = one.x > near.x - tile.width && one.x < near.right;
    one.isNear = isBeside && one.y > near.y - tile.height && one.y < near.bottom;
  }
  return near;
}

/** The ground of a great map in small, where the thumbs alone would still be blurred. */
class SmallMap extends PanView {
  private readonly tiles: readonly Tile[];

  constructor({ width, height, map }: TileMapView, scale: number) {
    super(width * scale, height * scale);
    this.tiles = (map.children as readonly Tile[]).map((tile) => {
      const copy = this.addChild(new Tile(tile.skin, tile.thumb.skin));
      return copy.setPos(tile.x * scale, tile.y * scale).setSize(tile.width * scale, tile.height * scale);
    });
  }

  override watch(x: number, y: number) {
    super.watch(x, y);
    if (this.parent && this.tiles.length) keepNear(this, this.tiles, this.tiles[0]);
  }
}

/**
 * A great map, laid out in tiles, that wars are fought on. All screens share it: each calls `moveInto` in its `draw`, for
 * another one may have taken it meanwhile, and `moveOutOf` when it closes.
 */
export class TileMapView extends PanView {
  static readonly TILE_WIDTH = 500;
  static readonly TILE_HEIGHT = 500;
  private static instance: TileMapView | undefined;

  /** The ground; a tap on it hits nobody. */
  readonly map = this.addChild(new Node());
  /** What stands on it, in its pixels. */
  readonly content = this.addChild(new Node());
  private id = 0;
  private request: LoadRequest | undefined;
  /** Where to look as soon as the map is there. */
  private wanted = { x: 0, y: 0 };

  static getInstance() {
    TileMapView.instance ??= new TileMapView(0, 0);
    return TileMapView.instance;
  }

  /** Lies in the window of a screen, with the layers that stand on the map. Tells whether it has just come there. */
  moveInto(window: Node, id: number, layers: readonly Node[]) {
    if (this.parent === window) return false;
    this.setMapID(id);
    for (const layer of layers) this.content.addChild(layer);
    window.addChild(this);
    return true;
  }

  /** The screen with this window needs the map no more. */
  moveOutOf(window: Node) {
    if (this.parent === window) this.dispose();
  }

  /** Shows the ground of a map; what stood on another one leaves it. */
  setMapID(id: number) {
    if (id === this.id) return;
    this.clear();
    this.id = id;
    this.request = loader.load(`res/map/data/${id}.json`, (content) => this.build(readMap(id, content)), {
      kind: 'json',
    });
  }

  override watch(x: number, y: number) {
    this.wanted = { x, y };
    super.watch(x, y);
    this.fetch();
  }

  /** Lets go of the map. */
  dispose() {
    this.clear();
    this.removeSelf();
  }

  /** The same ground, without what stands on it. */
  inSmall(scale: number): PanView {
    return new SmallMap(this, scale);
  }

  private clear() {
    this.request?.cancel();
    this.id = 0;
    for (const tile of [...this.map.children]) tile.destroy();
    this.content.removeChildren();
    this.setSize(0, 0);
  }

  private build(file: MapFile | undefined) {
    const { width, height } = file ?? this.settled;
    if (file) this.layTiles(file);
    const thumbs = (this.map.children as readonly Tile[]).map(({ thumb }) => thumb);
    pave(this.map, width, height, thumbs);
    const { x, y } = this.wanted;
    this.setSize(width, height);
    this.watch(x, y);
  }

  /** Without a map there is ground as far as something stands. */
  private get settled(): Size {
    const things = this.content.children.flatMap(({ children }) => children);
    const [x, y] = (['x', 'y'] as const).map((axis) => Math.max(0, ...things.map((thing) => thing[axis])));
    return { width: x + MARGIN, height: y + MARGIN };
  }

  private layTiles({ width, height, folder }: MapFile) {
    const { TILE_WIDTH, TILE_HEIGHT } = TileMapView;
    for (let row = 0; row * TILE_HEIGHT < height; row++) {
      for (let column = 0; column * TILE_WIDTH < width; column++) {
        const name = `${row}_${column}.jpg`;
        const tile = this.map.addChild(new Tile(`${folder}${name}`, `${folder}thumb/${name}`));
        tile.setSize(TILE_WIDTH, TILE_HEIGHT).setPos(column * TILE_WIDTH, row * TILE_HEIGHT);
      }
    }
  }

  /** Fetches what can be seen, and what comes next. */
  private fetch() {
    if (!this.parent) return;
    const { TILE_WIDTH: width, TILE_HEIGHT: height } = TileMapView;
    const near = keepNear(this, this.map.children as readonly Tile[], { width, height });
    for (const layer of this.content.children) if (layer instanceof PointLayer) layer.showWithin(near);
  }
}
