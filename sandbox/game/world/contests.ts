import type { World } from './World';

const ENTRANTS = 8;
const COLUMNS = 3;

/** Eight players and the seven matches up to the champion, each won by the upper one. */
export function makeBracket({ roles }: World) {
  const entrants = roles.slice(1, 1 + ENTRANTS);
  const winners: typeof entrants = [];
  const queue = [...entrants];
  while (queue.length > 1) {
    const [winner] = queue.splice(0, 2);
    winners.push(winner);
    queue.push(winner);
  }
  return {
    entrants,
    /** All places in their order: the entrants, then whoever wins a match. */
    places: [...entrants, ...winners],
    results: winners.map(({ uuid }, index) => ({ index, winnerUuid: uuid, videoUuid: `v${index + 1}` })),
  };
}

/** Where on the grid of the map each city lies: the homes of the four camps in its corners. */
const cells = [0, 2, 9, 11, 1, 3, 4, 5, 6, 7, 8, 10];

/** The cities beside, above and below a cell, to which roads lead. */
function neighbours(cell: number) {
  const column = cell % COLUMNS;
  const beside = [column > 0 && cell - 1, column < COLUMNS - 1 && cell + 1];
  return [...beside, cell - COLUMNS, cell + COLUMNS].flatMap((other) => {
    const index = typeof other === 'number' ? cells.indexOf(other) : -1;
    return index < 0 ? [] : [index + 1];
  });
}

const cityNames = '轩辕丘 神农谷 蚩尤寨 刑天峡 阪泉 涿鹿 釜山 涂山 不周山 洛水 羽渊 青要'.split(' ');
/** Who holds them; nobody holds the others. */
const owners = [1, 2, 3, 4, 1, 2, 0, 3, 0, 0, 4, 3];
/** Fought over, with a steady fire. */
const BURNING = 4 + 16;

/** The map of the war for the cities: every road leads both ways, and every city has its state. */
export function makeCities() {
  return {
    cityConfList: cells.map((cell, index) => ({
      id: index + 1,
      name: cityNames[index],
      lv: index < 4 ? 3 : 1 + (index % 2),
      x: 230 + 430 * (cell % COLUMNS),
      y: 430 + 400 * Math.floor(cell / COLUMNS),
      link: neighbours(cell),
      scale: index < 4 ? 620 : 500,
    })),
    cityList: owners.map((camp, index) => ({
      ...{ id: index + 1, camp, flag: index === 7 ? BURNING : 0, leftTime: 300 },
      item: index < 4 ? [] : [{}, {}],
    })),
    ...{ id: 1, camp: 1, campList: [2, 3], isShop: 1, shopLeftTime: 1800, leftTime: 7200 },
  };
}
