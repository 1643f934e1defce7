import type { Given } from '../../../protocol/codec';
import type { JieriInfo, YunyingTabInfo } from '../../../src/net/wire/records';
import { activityID } from './activities';

const FEAST = 2405;

/** The screens that hold several pages, and the pages that the server lists for them. */
const hubs: Record<number, Record<number, string>> = {
  2000: { 2001: '储值', 1062: '仙班', 2004: '月卡', 2017: '特权', 2029: '基金', 2109: '商店' },
  2100: {
    ...{ 2101: '签到', 2115: '登录礼', 2102: '赠英雄', 2110: '混元', 2104: '千抽', 2117: '兑换码' },
    ...{
      2018: '七日礼',
      2400: '七日目标',
      2116: '升星计划',
      2024: '升星礼',
      2035: '邀请',
      2113: '好友',
      2114: '游戏圈',
    },
  },
  2700: { 1055: '每日特惠', 2014: '兴隆', 2003: '累充', 2006: '积天礼', 2334: '储值礼', 2374: '祈愿', 2312: '奇门' },
  2391: { 2303: '市集', 2344: '兑换', 2346: '商店', 2368: '折扣', 2370: '限时购', 2371: '年货', 2376: '至尊特惠' },
  2398: { 2303: '市集', 2344: '兑换' },
  2401: {
    ...{ 2311: '登录', 2313: '任务', 2314: '活跃', 2341: '助阵', 2367: '天命', 2382: '周任务', 2381: '周礼包' },
    ...{ 2363: '轮盘', 2318: '神庙', 2372: '年兽', 2375: '猜拳', 2302: '飞行' },
  },
  2402: { 2301: '许愿', 2369: '豪礼', 2352: '至尊' },
  2411: { 2385: '聚宝', 2349: '龙蛋', 2387: '转盘', 2388: '兑换', 2389: '任务', 2386: '礼包' },
  2405: { 2365: '登录', 2373: '任务', 2378: '商店', 2380: '许愿' },
  2900: { 2106: '日常', 2107: '周常', 1024: '传记' },
};

export const hubIDs = Object.keys(hubs).map(Number);

/** The hub that lists one of these pages, and which page that is. */
export function hubWith(panelIDs: readonly number[]) {
  for (const hubID of hubIDs) {
    const panelID = panelIDs.find((id) => id in hubs[hubID]);
    if (panelID) return { hubID, panelID };
  }
  return undefined;
}

export function tabsOf(hubID: number): Given<YunyingTabInfo>[] {
  const pages = Object.entries(hubs[hubID] ?? {});
  return pages.map(([panelID, name]) => {
    return { id: activityID(Number(panelID)), panelID: Number(panelID), name, red: 0, leftTime: 0 };
  });
}

/** Where the plates of a feast stand; the other hubs have none. */
export function layoutOf(hubID: number): Given<JieriInfo> | null {
  if (hubID !== FEAST) return null;
  const tabs = tabsOf(hubID).map(({ id }, index) => ({
    ...{ id, x: index % 2 ? 400 : 60, y: 240 + 200 * index },
    ...{ rectX1: 0, rectY1: 0, rectX2: 260, rectY2: 84 },
  }));
  return { bg: 1, tabs, leftTime: 71 * 3600 };
}
