import type { BuildingKind } from '../art/scenery/building';
import { cityFineness, cityPlan, citySize } from '../art/scenery/city';

/**
 * A piece of a layer: kind (0 PNG, 1 JPEG, 2 body), name, x, y, scale, rate, action, facing (1 right), and where a body
 * stands within its piece.
 */
export type Piece = [
  kind: number,
  name: string | number,
  x: number,
  y: number,
  scale?: number,
  rate?: number,
  action?: string,
  facing?: number,
  dx?: number,
  dy?: number,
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

interface Place {
  kind: BuildingKind;
  title: string;
  panel: number;
  /** Where its plate hangs, from the middle of the building. The first view shows as many of them as possible. */
  plate: number;
  /** How much of the building takes presses. */
  width: number;
  height: number;
}

/** The buildings that open something, in the order in which tutorials count them. */
const places: Place[] = [
  { kind: 'hall', title: '门派', panel: 1008, plate: 112, width: 300, height: 300 },
  { kind: 'forge', title: '天工台', panel: 1039, plate: 110, width: 300, height: 190 },
  { kind: 'stele', title: '三界碑', panel: 1004, plate: 82, width: 210, height: 250 },
  { kind: 'shop', title: '坊市', panel: 1017, plate: -88, width: 310, height: 210 },
  { kind: 'tower', title: '排行', panel: 1109, plate: -96, width: 230, height: 300 },
  { kind: 'furnace', title: '阴阳炉', panel: 1103, plate: 92, width: 210, height: 200 },
  { kind: 'garden', title: '灵圃', panel: 1081, plate: -60, width: 320, height: 170 },
];

const BODY = 2;

/** People further back are smaller. */
function person(id: number, x: number, y: number, facing = 0): Piece {
  const scale = Number((0.225 + (y - 1200) * 0.00009).toFixed(3));
  return [BODY, id, x, y, scale, 1, 'idle1', facing];
}

const effect = (name: string, x: number, y: number, dy = 0): Piece => [BODY, name, x, y, 1, 1, 'animation', 0, 0, dy];

const house = ({ kind, x, y, scale }: (typeof cityPlan)[number]): Piece => [BODY, `city_${kind}`, x, y, scale];

/** Clouds drift between the mountains and the city; as many as cover it while one returns to the start. */
const cloud = (place: number): Piece => [0, 'cloud', place * 920, 540];

/** The immortals' city: buildings in the clouds, people who stand about and people who stroll. */
export function cityMap() {
  return {
    name: '天宫',
    bg: 1,
    ...citySize,
    bgList: [[1, 'city', 0, 0, 1 / cityFineness] as Piece],
    cloudList: [0, 1, 2].map(cloud),
    middleList: [
      person(3002, 380, 1350, 1),
      person(1015, 980, 1120),
      person(2016, 800, 1350),
      person(2003, 250, 1120, 1),
    ],
    buildList: [
      effect('city_cranes', 720, 560),
      effect('city_fall', 436, 820),
      effect('city_fall', 1044, 810),
      ...cityPlan.map(house),
      effect('city_fall', 196, 1472),
      effect('city_fall', 1130, 1460),
      // In front of everybody.
      effect('city_petals', 640, 1900, -860),
    ],
    objList: [
      person(6005, 392, 1266, 1),
      person(8006, 470, 1258),
      person(1004, 470, 1110),
      person(3007, 706, 1108, 1),
      person(2009, 600, 1118),
      person(1010, 962, 1316),
      person(3013, 892, 1322, 1),
      person(2011, 806, 1118),
      person(3005, 1262, 1330, 1),
    ],
    pointList: places.map(plate),
    rollSpeed: 0.3,
  };
}

const PLATE = { width: 38, height: 156 };

/** A press anywhere on the building counts; the plate hangs down to its foot. */
function plate({ kind, title, panel, plate, width, height }: Place): Plate {
  const { x, y } = cityPlan.find((site) => site.kind === kind)!;
  const plateX = Math.round(width / 2 + plate - PLATE.width / 2);
  return [0, title, x - width / 2, y - height, width, height, plateX, height - PLATE.height - 4, panel];
}
