import type { Given } from '../../../protocol/codec';
import type { YunyingIconInfo } from '../../../src/net/wire/records';

/** An activity's own id: its tab's id and the parameter that opens its page. */
export const activityID = (panelID: number) => 100_000 + panelID;

const small = 1;
const large = 2;
const bottom = 3;

/** Hours left; nothing without an end. Dots come by themselves, other marks are told here. */
type Row = [panelID: number, name: string, place: number, hours?: number, red?: number];

const rows: Row[] = [
  [2000, '储值', small],
  [2100, '福利', small],
  [2700, '特惠', small],
  [2391, '集市', small, 160],
  [2401, '盛典', small, 71],
  [2402, '祈福', small, 71, 4],
  [2411, '争锋', small, 20],
  [2213, '龙行', small, 9, 9],
  [2316, '登录礼', small, 47],
  [2360, '通行令', small, 300],
  [2020, '首充', large],
  [2405, '佳节', large, 71],
  [1052, '限时礼', bottom, 2],
  [2501, '在线礼', bottom, 1],
];

/** The city would be hard to see behind these: they come with the command "feast". */
const feastRows: Row[] = [
  [2007, '日储值', small, 11],
  [2337, '周卡', small],
  [2345, '魔壶', small, 71],
  [2342, '玄机匣', small, 3],
  [2353, '榜单', small, 23],
  [2354, '冲榜', small, 23],
  [2026, '储值榜', small, 23],
  [2338, '天赐', small, 5],
  [2305, '英雄礼', small, 5],
  [2310, '祈福礼', small, 5],
  [2351, '奇遇', small, 8],
];

/** Large icons show a hero: his number stands behind the first digit. */
const heroIcons: Record<number, number> = { 2020: 12007, 2405: 13014 };

/** Its mark is the dot on the main screen's task button; it has no place among the icons. */
const tasks = { id: 103, panelID: 2900, name: '任务', pos: 0, red: 0, panelParm: '2106' };

export function makeIcons(isFeast = false): Given<YunyingIconInfo>[] {
  const icons = [...rows, ...(isFeast ? feastRows : [])].map(([panelID, name, pos, hours = 0, red = 0], index) => ({
    id: index + 1,
    panelID,
    name,
    pos,
    red,
    icon: heroIcons[panelID] ?? panelID,
    sort: index,
    leftTime: hours * 3600,
    effect: 0,
    panelParm: panelID > 2300 && panelID < 2390 ? String(activityID(panelID)) : '',
  }));
  return [...icons, { ...tasks, icon: 2900, sort: 0, leftTime: 0, effect: 0 }];
}
