import { arenasOf } from './arenas';
import { rankOf } from './roster';
import type { World } from './World';

/** The menus of dungeons and arenas: names and the panels that they open. */

type Row = [name: string, panelID: number, desc: string];

const dungeons: Row[] = [
  ['历练副本', 1010, '通关得魂魄与灵石'],
  ['浮屠塔', 1057, '层层而上'],
  ['天地玄境', 2247, '同阵营齐心登塔'],
  ['九天星宫', 1002, '摘星之路，步步惊心'],
  ['天机迷阵', 2204, '步步玄机，福祸相依'],
  ['灵山问道', 1085, '以寡敌众，方见真章'],
  ['悬赏令', 1022, '派遣英雄，坐收奖励'],
  ['兜率炼丹', 2219, '占一方丹炉，日夜生财'],
  ['骨冢闯关', 2200, '一波又一波的考验'],
  ['弹珠', 2202, '小憩片刻，试试手气'],
  ['合六如意', 2203, '两两相合，节节高升'],
  ['切灵果', 2205, '眼疾手快者胜'],
  ['翻牌', 2206, '记性好，运气也好'],
  ['洪荒凶兽', 2201, '三界同道，共讨凶兽'],
];

const arenas: Row[] = [
  ['竞技场', 1013, '与各路高手一较高下'],
  ['云梦斗法', 2223, '名次越高，奖励越厚'],
  ['决战神武', 2230, '三人成队，共进退'],
  ['神座', 2228, '能者居之'],
  ['王者之战', 1021, '每季一次的巅峰对决'],
  ['巅峰赛', 2215, '跨服强者云集'],
  ['三界争霸', 2239, '仙、妖、人，谁主沉浮'],
  ['诸天争霸', 2240, '诸天万界，唯我独尊'],
  ['攻城略地', 2226, '三军对垒，寸土必争'],
  ['须弥之战', 2249, '门派之间的较量'],
  ['神武台', 2233, '武神之名，由此而来'],
];

const entries = (rows: Row[]) =>
  rows.map(([name, panelID, desc], index) => ({
    id: index + 1,
    name,
    panelID,
    desc,
    sysState: 0,
    state: 0,
    leftTime: 0,
  }));

/** What some dungeons have to tell. */
const news: Record<string, object> = {
  历练副本: { descIcon: 1 },
  悬赏令: { sysState: 1 },
  兜率炼丹: { state: 2, leftTime: 273_600 },
  骨冢闯关: { sysState: 3 },
  翻牌: { state: 0, desc: '120级开启' },
};

export const dungeonMenu = () =>
  entries(dungeons).map((entry) => ({ ...entry, sortID: entry.id, bg: entry.id, state: 1, ...news[entry.name] }));

const DAY = 86_400;

/** What some arenas have to tell. */
const arenaNews: Record<string, object> = {
  竞技场: { state: 2, leftTime: 12 * DAY },
  云梦斗法: { state: 2, leftTime: 3 * DAY, sysState: 1 },
  决战神武: { state: 2, leftTime: 18 * DAY, isMiddle: 1, sysState: 8 },
  神座: { rank: 2 },
  王者之战: { state: 3, leftTime: 30_000 },
  巅峰赛: { state: 3, leftTime: 2 * DAY, isMiddle: 1 },
  三界争霸: { state: 0, desc: '120级开启', isMiddle: 1 },
};

export function arenaMenu(world: World) {
  const ranks: Record<string, number> = { 竞技场: rankOf(world), 云梦斗法: arenasOf(world).rank };
  return entries(arenas).map((entry) => ({
    ...{ ...entry, state: 1, rank: ranks[entry.name] ?? 0, isMiddle: 0, args: [] },
    ...arenaNews[entry.name],
  }));
}
