import type { Given } from '../../../protocol/codec';
import type { MailInfo } from '../../../src/net/wire/records';
import { type Item, JADE } from './items';
import type { World } from './World';

const DAY = 86_400;

export interface Mail {
  info: Given<MailInfo> & { uuid: string; title: string };
  content: string;
  items: Item[];
}

const letters: [title: string, content: string, items?: [id: number, count: number][]][] = [
  [
    '竞技场每日奖励',
    '昨日排名<span color="#508769">第18名</span>，今日奖励已备好，请道友查收。',
    [
      [JADE, 120],
      [802, 300],
    ],
  ],
  [
    '维护补偿',
    '昨夜天宫修缮，多有打扰，略备薄礼。<br/>详情可见<a href="https://example.com/notice">公告</a>。',
    [
      [JADE, 300],
      [123, 2],
      [203, 20],
      [122, 10],
      [501, 3],
    ],
  ],
  ['好友来信', '道友近来可好？改日山中煮茶，再论剑道。'],
  ['门派周报', '本周门派活跃第三，掌门甚慰。下周继续努力，莫负韶光。<br/><br/>'.repeat(6)],
  ['活动奖励发放', '“踏雪寻梅”活动已结束，奖励如下。', [[4003, 1]]],
];

const news: [title: string, content: string][] = [
  [
    '版本资讯',
    '新的秘境已经开启，八方修士齐聚蓬莱。<br/><br/>一、新增灵侍三名。<br/>二、优化战斗表现。<br/>三、修复若干问题。',
  ],
  ['活动预告', '中秋将至，月宫设宴，届时有佳礼相赠。<br/><br/>'.repeat(8)],
  ['社区', ''],
];

const boxes = new WeakMap<World, { mails: Map<string, Mail>; news: Map<string, Mail> }>();

/** Every world begins with twenty mails, some of them read. */
export function mailsOf(world: World) {
  const now = Math.floor(Date.now() / 1000);
  const given = (items: [number, number][]) => items.map(([id, cnt]) => ({ ...world.item(id)!, cnt }));
  const mail = (index: number): Mail => {
    const [title, content, items = []] = letters[index % letters.length];
    const isOld = index > 7 ? 1 : 0;
    const state = { read: isOld, get: isOld && items.length ? 1 : 0, flag: items.length ? 1 : 0 };
    const info = { uuid: `m${index + 1}`, title, sendTime: now - (index * DAY) / 3, ...state };
    return { info, content, items: given(items) };
  };
  const notice = ([title, content]: [string, string], index: number): Mail => {
    const info = { uuid: `n${index + 1}`, title, sendTime: now - index * DAY, read: 0, ad: index + 1 };
    return { info, content, items: [] };
  };
  const byID = (list: Mail[]) => new Map(list.map((entry) => [entry.info.uuid, entry]));
  if (!boxes.has(world)) {
    boxes.set(world, {
      mails: byID(Array.from({ length: 20 }, (_, index) => mail(index))),
      news: byID(news.map(notice)),
    });
  }
  return boxes.get(world)!;
}

/** What hasn't been read, as the client is told: 1 for news, 2 for mails. */
export function unreadIn(world: World) {
  const { mails, news } = mailsOf(world);
  const isNew = (list: Map<string, Mail>) => [...list.values()].some(({ info }) => !info.read);
  return Number(isNew(news)) + 2 * Number(isNew(mails));
}
