import { cityMap, type Piece } from './city';
import { battlePictures } from './pictures';

/** Where a fight takes place on any battle map, in its pixels: the view's middle and the ground to stand on. */
export const battleGround = { width: 1080, height: 1680, middle: { x: 540, y: 840 }, top: 720, bottom: 1150 };

/** Great maps in tiles, that are fought over. */
const wars = ['10001', '10002'];
export const warMap = { width: 1500, height: 2000 };

const CITY = '1';
/** The tower's stage: its scenery moves past behind the open side of the room. */
const TOWER = '123';

/** The map file of an id. */
export function mapFile(id: string): string {
  if (wars.includes(id)) return JSON.stringify({ bg: Number(id), ...warMap });
  return JSON.stringify(id === CITY ? cityMap() : id === TOWER ? towerMap() : battleMap(id));
}

function battleMap(id: string) {
  const { width, height } = battleGround;
  const { field, floor, grove } = battlePictures;
  const left = (picture: { width: number }) => Math.round((width - picture.width) / 2);
  const middleList: Piece[] = [];
  return {
    name: id,
    bg: Number(id) || 0,
    width,
    height,
    bgList: [[1, 'sky', -120, 0] as Piece],
    middleList,
    tileList: [
      [0, 'field', left(field), height - floor.height - field.height] as Piece,
      [1, 'floor', left(floor), height - floor.height] as Piece,
    ],
    frontList: [[0, 'grove', left(grove), height - grove.height] as Piece],
    scale: 1,
    roleScale: 1,
  };
}

function towerMap() {
  return {
    name: '通天塔',
    bg: Number(TOWER),
    ...battlePictures.balcony,
    bgList: [[0, 'balcony', 0, 0] as Piece],
    middleList: [],
    tileList: [],
    frontList: [],
    scale: 1,
    roleScale: 0.9,
  };
}
