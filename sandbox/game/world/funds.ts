import type { Given } from '../../../protocol/codec';
import type { ServerFields } from '../../../src/net/wire/messages';
import { gift, hadBy, waits } from './gifts';
import { offer } from './payments';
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

const buying = (world: World, fund: string, page: FundPage) =>
  offer(world, fund, 68, (player) => player.send(page, fundDetails[page](world) as never));

/** What a step brings to everybody, and to whoever has paid. */
const free = (world: World, fund: string, index: number) => gift(world, `${fund} free ${index}`, index < REACHED);
const paid = (world: World, fund: string, index: number, count = 1 + (index % 2)) =>
  gift(world, `${fund} paid ${index}`, index < REACHED && hadBy(world).has(fund), count);

const rowsOf = (world: World, fund: string) =>
  Array.from({ length: 12 }, (_, index) => {
    const { items: freeItems, state: freeState } = free(world, fund, index);
    return { id: index + 1, freeItems, freeState, ...paid(world, fund, index) };
  });

const packs = (world: World) =>
  Array.from({ length: 6 }, (_, index) => {
    const id = index + 1;
    const key = `limited pack ${id}`;
    const buyItem = offer(world, key, 6 * id, (player) => player.send('GC_LIMITLIBAO_BUY', { id }));
    return {
      ...{ id, maxCnt: 1, cnt: hadBy(world).has(key) ? 1 : 0, buyItem },
      items: gift(world, key, false, 1 + (index % 5)).items,
      ...{ leftTime: 3600 * id, title: 1 + (index % 3), bg: 1 + (index % 3), zheKou: 300 + 100 * index },
      ...{ body: [1004, 1010, 1013][index % 3], desc: '助您更上一层楼' },
    };
  });

export const fundDetails: { [Name in FundPage]: (world: World, asked?: Asked) => Given<ServerFields[Name]> } = {
  GC_SUPER_FUND_QUERY: (world: World) => ({
    info: {
      ...{
        panelID: 2027,
        state: hadBy(world).has('month') ? 0 : 1,
        nowDay: REACHED,
        leftTime: 9 * DAY,
        fuliRed: waits(world, 'welfare'),
      },
      ...{ posX: 30, posY: 200, buyItem: buying(world, 'month', 'GC_SUPER_FUND_QUERY') },
      list: Array.from({ length: 30 }, (_, index) => {
        const { items, state } = paid(world, 'month', index, 1);
        return { day: index + 1, item: items[0], isGet: asToldByDays[state] };
      }),
    },
  }),
  GC_SUPER_FUND_FULI_QUERY: (world: World) => ({
    leftTime: 3 * DAY,
    list: [100, 200, 500, 1000, 2000].map((needCnt, index) => ({
      ...{ id: index + 1, needCnt, ...gift(world, `welfare ${index + 1}`, index < 2, 3) },
    })),
  }),
  GC_GROW_FUND_QUERY: (world: World) => ({
    ...{ panelID: 2028, stageText: '等级$$$等级越高，奖励越多', posX: 30, posY: 482 },
    buyItem: hadBy(world).has('growth') ? null : buying(world, 'growth', 'GC_GROW_FUND_QUERY'),
    list: rowsOf(world, 'growth').map((row) => ({ ...row, desc: `${10 * row.id}级` })),
  }),
  GC_ZEROBUY_QUERY: (world: World) => ({
    ...{ panelID: 2025, stageText: '登录即返' },
    buyItem: hadBy(world).has('zero') ? null : buying(world, 'zero', 'GC_ZEROBUY_QUERY'),
    list: rowsOf(world, 'zero'),
  }),
  GC_LIMITLIBAO_QUERY: (world: World, asked?: Asked) => ({
    flag: 2,
    libaos: packs(world),
    targetID: Number(asked?.panelParam) || 2,
  }),
};
