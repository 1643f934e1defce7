import type { World } from './World';

const ENTRANTS = 8;
const COLUMNS = 3;
const CITIES = 12;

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

/** A city, by its place in the rows of the map, and those beside, above and below it, to which roads lead. */
function neighbours(index: number) {
  const column = index % COLUMNS;
  const beside = [column > 0 && index - 1, column < COLUMNS - 1 && index + 1];
  return [...beside, index - COLUMNS, index + COLUMNS].filter(
    (other): other is number => typeof other === 'number' && other >= 0 && other < CITIES,
  );
}

/** The map of the war for the cities: every road leads both ways, and every city has its state. */
export function makeCities() {
  const indexes = Array.from({ length: CITIES }, (_, index) => index);
  return {
    cityConfList: indexes.map((index) => ({
      id: index + 1,
      name: `${'东南西北'[index % 4]}岭${'一二三'[Math.floor(index / 4)]}城`,
      lv: 1 + (index % 3),
      x: 160 + 200 * (index % COLUMNS),
      y: 260 + 240 * Math.floor(index / COLUMNS),
      link: neighbours(index).map((other) => other + 1),
      scale: 0,
    })),
    cityList: indexes.map((index) => ({ id: index + 1, camp: 1 + Math.floor(index / 4) })),
    id: 1,
    camp: 1,
    campList: [2, 3],
  };
}
