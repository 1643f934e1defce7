import type { Given } from '../../../protocol/codec';
import type { ServerFields } from '../../../src/net/wire/messages';
import { offer, passesOf, stateOf } from './passes';
import type { Asked, World } from './World';

export type FundPage =
  | 'GC_SUPER_FUND_QUERY'
  | 'GC_SUPER_FUND_FULI_QUERY'
  | 'GC_GROW_FUND_QUERY'
  | 'GC_ZEROBUY_QUERY'
  | 'GC_LIMITLIBAO_QUERY';

const DAY = 86_400;
const REACHED = 7;
/** Which records of a fund say "claimed" with which number. */
const asToldByDays = [0, 2, 1];

export const rewardsOf = (world: World, fund: string, count: number) =>
  Object.fromEntries(
    Array.from({ length: count }, (_, index) => {
      const isBought = passesOf(world).has(fund);
      return [
        [`${fund} free ${index}`, stateOf(world, `${fund} free ${index}`, index < REACHED)],
        [`${fund} paid ${index}`, stateOf(world, `${fund} paid ${index}`, index < REACHED && isBought)],
      ];
    }).flat(),
  );

const buying = (world: World, fund: string, page: FundPage) =>
  offer(world, fund, 68, (player) => {
    passesOf(world).add(fund);
    player.send(page, fundDetails[page](world) as never);
  });

const rowsOf = (world: World, fund: string) => {
  const states = rewardsOf(world, fund, 12);
  return Array.from({ length: 12 }, (_, index) => ({
    ...{ id: index + 1, freeItems: [{}], items: index % 2 ? [{}, {}] : [{}] },
    ...{ freeState: states[`${fund} free ${index}`], state: states[`${fund} paid ${index}`] },
  }));
};

const packs = (world: World) =>
  Array.from({ length: 6 }, (_, index) => {
    const id = index + 1;
    const key = `pack ${id}`;
    const buyItem = offer(world, key, 6 * id, (player) => {
      passesOf(world).add(key);
      player.send('GC_LIMITLIBAO_BUY', { id });
    });
    return {
      ...{ id, maxCnt: 1, cnt: passesOf(world).has(key) ? 1 : 0, buyItem, items: Array(1 + (index % 5)).fill({}) },
      ...{ leftTime: 3600 * id, title: 1 + (index % 3), bg: 1 + (index % 3), zheKou: 300 + 100 * index },
      ...{ body: [1004, 1010, 1013][index % 3], desc: '助您更上一层楼' },
    };
  });

export const fundDetails: { [Name in FundPage]: (world: World, asked?: Asked) => Given<ServerFields[Name]> } = {
  GC_SUPER_FUND_QUERY: (world: World) => {
    const states = rewardsOf(world, 'month', 30);
    return {
      info: {
        ...{
          panelID: 2027,
          state: passesOf(world).has('month') ? 0 : 1,
          nowDay: REACHED,
          leftTime: 9 * DAY,
          fuliRed: 1,
        },
        ...{ posX: 30, posY: 200, buyItem: buying(world, 'month', 'GC_SUPER_FUND_QUERY') },
        list: Array.from({ length: 30 }, (_, index) => ({
          day: index + 1,
          isGet: asToldByDays[states[`month paid ${index}`]],
        })),
      },
    };
  },
  GC_SUPER_FUND_FULI_QUERY: (world: World) => ({
    leftTime: 3 * DAY,
    list: [100, 200, 500, 1000, 2000].map((needCnt, index) => ({
      ...{ id: index + 1, needCnt, items: [{}, {}, {}], state: stateOf(world, `welfare ${index + 1}`, index < 2) },
    })),
  }),
  GC_GROW_FUND_QUERY: (world: World) => ({
    ...{ panelID: 2028, stageText: '等级$$$等级越高，奖励越多', posX: 30, posY: 482 },
    buyItem: passesOf(world).has('growth') ? null : buying(world, 'growth', 'GC_GROW_FUND_QUERY'),
    list: rowsOf(world, 'growth').map((row) => ({ ...row, desc: `${10 * row.id}级` })),
  }),
  GC_ZEROBUY_QUERY: (world: World) => ({
    ...{ panelID: 2025, stageText: '登录即返' },
    buyItem: passesOf(world).has('zero') ? null : buying(world, 'zero', 'GC_ZEROBUY_QUERY'),
    list: rowsOf(world, 'zero'),
  }),
  GC_LIMITLIBAO_QUERY: (world: World, asked?: Asked) => ({
    flag: 2,
    libaos: packs(world),
    targetID: Number(asked?.panelParam) || 2,
  }),
};
