import type { Given } from '../../../protocol/codec';
import type { YunyingTabInfo } from '../../../src/net/wire/records';
import { activityID } from './activities';

/** The screens that hold several pages, and the pages that the server lists for them. */
const hubs: Record<number, Record<number, string>> = {
  2000: { 2001: '储值', 1062: '仙班', 2004: '月卡', 2017: '特权', 2029: '基金', 2109: '商店' },
  2100: { 2101: '签到', 2115: '登录礼', 2102: '赠英雄', 2110: '混元', 2104: '千抽', 2117: '兑换码' },
  2700: { 1055: '每日特惠', 2014: '兴隆', 2003: '累充', 2006: '积天礼' },
  2391: { 2303: '市集', 2344: '兑换', 2370: '限时购', 2376: '至尊特惠' },
  2401: { 2311: '登录', 2313: '任务', 2363: '轮盘', 2318: '神庙', 2349: '龙宫' },
  2402: { 2301: '许愿', 2312: '奇门', 2369: '豪礼' },
  2411: { 2352: '至尊', 2375: '猜拳', 2367: '天命' },
  2405: { 2365: '登录', 2373: '任务', 2346: '商店' },
  2900: { 2106: '日常', 2107: '周常', 1024: '传记' },
};

export const hubIDs = Object.keys(hubs).map(Number);

export function tabsOf(hubID: number): Given<YunyingTabInfo>[] {
  const pages = Object.entries(hubs[hubID] ?? {});
  return pages.map(([panelID, name], index) => ({
    id: activityID(Number(panelID)),
    panelID: Number(panelID),
    name,
    red: index === 1 ? 1 : 0,
    leftTime: 0,
  }));
}
