import { type BuildingKind, building } from '../art/scenery/building';
import { cityPlan, citySize } from '../art/scenery/city';

/** A piece of a layer: kind (0 PNG, 1 JPEG, 2 body), name, x, y, scale, rate, action, facing (1 right). */
export type Piece = [
  kind: number,
  name: string | number,
  x: number,
  y: number,
  scale?: number,
  rate?: number,
  action?: string,
  facing?: number,
];

/** A title plate: kind, text, x, y, width, height, the plate's place in it, and the panel that it opens. */
export type Plate = [
  kind: number,
  text: string,
  x: number,
  y: number,
  width: number,
  height: number,
  plateX: number,
  plateY: number,
  panel: number,
];

/** The buildings that open something, in the order in which tutorials count them. */
const places: [kind: BuildingKind, title: string, panel: number][] = [
  ['hall', '门派', 1008],
  ['forge', '天工台', 1039],
  ['stele', '三界碑', 1004],
  ['shop', '坊市', 1017],
  ['tower', '排行', 1109],
  ['furnace', '阴阳炉', 1103],
  ['garden', '灵圃', 1081],
];

const BODY = 2;
const FIGURE = 0.26;

const person = (id: number, x: number, y: number, facing = 0): Piece => [BODY, id, x, y, FIGURE, 1, 'idle1', facing];

/** The immortals' city: terraces with buildings, people who stand about and people who stroll. */
export function cityMap() {
  return {
    name: '天宫',
    bg: 1,
    ...citySize,
    bgList: [[1, 'city', 0, 0] as Piece, ...cityPlan.map(placed)],
    cloudList: [],
    middleList: [person(3002, 330, 1350, 1), person(1015, 980, 1120), person(2016, 700, 1350)],
    buildList: [],
    objList: [
      person(6005, 420, 1180, 1),
      person(8006, 720, 1190),
      person(1004, 330, 950),
      person(3007, 690, 940, 1),
      person(1010, 880, 1330),
      person(2011, 180, 1170, 1),
      person(3013, 1060, 1330),
    ],
    pointList: places.map(plate),
    rollSpeed: 0.3,
  };
}

/** A building by the foot that the plan gives it. */
function placed({ kind, x, y, scale }: (typeof cityPlan)[number]): Piece {
  const { width, height } = building(kind);
  return [0, `building_${kind}`, Math.round(x - (width * scale) / 2), Math.round(y - height * scale), scale];
}

const PLATE = { width: 38, height: 156 };

/** The plate hangs beside its building; a press anywhere on the building counts. */
function plate([kind, title, panel]: (typeof places)[number]): Plate {
  const site = cityPlan.find((place) => place.kind === kind) as (typeof cityPlan)[number];
  const { width, height } = building(kind);
  const [wide, high] = [Math.round(width * site.scale), Math.round(height * site.scale)];
  const plateX = Math.round(wide * 0.82 - PLATE.width / 2);
  return [
    0,
    title,
    Math.round(site.x - wide / 2),
    site.y - high,
    wide,
    high,
    plateX,
    Math.round((high - PLATE.height) * 0.7),
    panel,
  ];
}
