import type { Given } from '../../../protocol/codec';
import type { RoleHeadInfo } from '../../../src/net/wire/records';
import type { World } from './World';

const DAY = 86_400;
const [FRAME, FIGURE, BUBBLE] = [2, 3, 5];

const faces = '3014 1014 2014 3010 2008 2007 2004 1004 1001 2001 3001'.split(' ').map(Number);
const faceNames = '青衣剑客 月下仙子 金甲神将 白狐 山鬼 河伯 巫女 少年游 道童 琴师 酒仙'.split(' ');
const bubbleNames = '素笺 青瓷 流云 落梅 金缕 墨竹 星河 晚霞'.split(' ');
const followers = [7701, 7702, 7703];

/** What each world's player has on besides what his `RoleBase` tells. */
const bearing = new WeakMap<World, number>();
export const titleOf = (world: World) => bearing.get(world) ?? 1;
export const setTitle = (world: World, id: number) => void bearing.set(world, id);

const own = { isActive: 1, keepTime: -1, unlockDesc: '坊市、活动中获得' };
const missing = { isActive: 0, keepTime: 0, unlockDesc: '在跨服赛事中赢得前三名' };
const stateOf = (index: number) => {
  if (index > 5) return { ...missing, desc: '参加三界擂台' };
  return { ...own, desc: '初入仙途', keepTime: index === 2 ? 2 * DAY : -1 };
};

const entry = (headID: number, name: string, index: number, isTuTeng = 0): Given<RoleHeadInfo> => {
  return { headID, name, order: index, headDynamic: 0, isTuTeng, ...stateOf(index) };
};

export function looksOf({ me }: World, type: number) {
  if (type === FRAME) {
    const list = Array.from({ length: 9 }, (_, index) => entry(index + 1, `头像框・${index + 1}`, index));
    return { type, list, useID: me.headFrame, use2ID: 0, tabReds: [] };
  }
  if (type === BUBBLE) {
    const list = bubbleNames.map((name, index) => entry(16_501 + index, name, index));
    return { type, list, useID: me.chatBubble, use2ID: 0, tabReds: [] };
  }
  const list = faces.map((id, index) => entry(id, faceNames[index], index));
  if (type !== FIGURE) return { type, list, useID: me.head, use2ID: 0, tabReds: [0, 1] };
  const spirits = followers.map((id, index) => entry(id, ['青鸾', '灵狐', '玄龟'][index], index, 1));
  return { type, list: [...list, ...spirits], useID: me.body, use2ID: me.tuTengBody, tabReds: [] };
}

const titles = '名动三界 一战成名 天下无双 剑指苍穹 仙家魁首 冠军'.split(' ');

export function titlesOf(world: World) {
  const list = titles.map((name, index) => ({
    ...{ id: index + 1, name, icon: 716_001 + index, desc: index > 3 ? '赢得王者之战' : '竞技场进入前百名' },
    ...{ isActive: index > 3 ? 0 : 1, keepTime: index === 1 ? 3 * DAY : -1 },
    attrs: [101, 102].slice(0, index % 3).map((key) => ({ key, value: 1200 * (index + 1) })),
  }));
  return { list, useTitleID: titleOf(world) };
}
