/** A picture or a figure in a layer. A picture is placed by its upper left corner, a figure by its feet. */
export interface MapPiece {
  kind: 'png' | 'jpg' | 'body';
  /** A file in the map's folder, or the id of a body. */
  name: string;
  x: number;
  y: number;
  scale: number;
  /** How fast a figure plays its action. */
  rate: number;
  action: string;
  /** 1 looks to the right. */
  way: number;
  /** Where the body stands within its figure. */
  dx: number;
  dy: number;
}

/** A building's plate. The area takes presses; the plate hangs within it. */
export interface MapTitle {
  text: string;
  x: number;
  y: number;
  width: number;
  height: number;
  plateX: number;
  plateY: number;
  /** 0 for a building that opens nothing. */
  panelID: number;
}

/** How a map looks: layers of pieces, back to front in each list. Which layers there are depends on its scene. */
export interface MapFile {
  id: number;
  /** Where its pictures lie. */
  folder: string;
  width: number;
  height: number;
  /** In pixels a frame. */
  rollSpeed: number;
  scale: number;
  roleScale: number;
  bgList: MapPiece[];
  cloudList: MapPiece[];
  middleList: MapPiece[];
  buildList: MapPiece[];
  objList: MapPiece[];
  tileList: MapPiece[];
  frontList: MapPiece[];
  pointList: MapTitle[];
}

type Row = readonly unknown[];

const kinds: Record<number, MapPiece['kind']> = { 0: 'png', 1: 'jpg' };

const numberOf = (value: unknown, missing = 0) => Number(value) || missing;
const rowsOf = (list: unknown): Row[] => (Array.isArray(list) ? list.filter(Array.isArray) : []);

const pieceOf = ([kind, name, x, y, scale, rate, action, way, dx, dy]: Row): MapPiece => ({
  kind: kinds[Number(kind)] ?? 'body',
  name: String(name),
  x: numberOf(x),
  y: numberOf(y),
  scale: numberOf(scale, 1),
  rate: numberOf(rate, 1),
  action: String(action || 'animation'),
  way: numberOf(way),
  dx: numberOf(dx),
  dy: numberOf(dy),
});

const titleOf = ([, text, x, y, width, height, plateX, plateY, panelID]: Row): MapTitle => ({
  text: String(text ?? ''),
  x: numberOf(x),
  y: numberOf(y),
  width: numberOf(width),
  height: numberOf(height),
  plateX: numberOf(plateX),
  plateY: numberOf(plateY),
  panelID: numberOf(panelID),
});

/** Reads a map's file, whose lists hold rows of bare values. Nothing comes of one without a size. */
export function readMap(id: number, content: unknown): MapFile | undefined {
  if (!content || typeof content !== 'object') return undefined;
  const file = content as Record<string, unknown>;
  const [width, height] = [numberOf(file.width), numberOf(file.height)];
  if (width <= 0 || height <= 0) return undefined;
  const pieces = (list: string) => rowsOf(file[list]).map(pieceOf);
  return {
    id,
    folder: `res/map/bg/${numberOf(file.bg)}/`,
    width,
    height,
    rollSpeed: numberOf(file.rollSpeed),
    scale: numberOf(file.scale, 1),
    roleScale: numberOf(file.roleScale, 1),
    bgList: pieces('bgList'),
    cloudList: pieces('cloudList'),
    middleList: pieces('middleList'),
    buildList: pieces('buildList'),
    objList: pieces('objList'),
    tileList: pieces('tileList'),
    frontList: pieces('frontList'),
    pointList: rowsOf(file.pointList).map(titleOf),
  };
}
