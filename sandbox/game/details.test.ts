import { expect, test } from 'vitest';
import { details } from './details';
import { fill, type ServerMessage } from './fill';
import type { Item } from './world/items';
import { World } from './world/World';

const world = new World();

/** An answer as the client gets it, with what the world adds. */
// biome-ignore lint/suspicious/noExplicitAny: every answer has a form of its own
const answer = (name: ServerMessage, asked = {}): any => fill(world, name, details[name]?.(world, asked) as never);

test.each<[ServerMessage, string, number, object?]>([
  ['GC_SHOUCAI_QUERY', 'tianDi', 12],
  ['GC_STOVE_JINGDUAN_UP_QUERY', 'list', 12],
  ['GC_MAGICSEA_QUERY', 'info.list', 10],
  ['GC_MAGICSEA_QUERY', 'info.starRewards', 3],
  ['GC_ABS_EGG_QUERY', 'info.eggs', 10],
  ['GC_ABS_TIANCI_GIFT_QUERY', 'list', 10],
  ['GC_ABS_CAISHEN_ZHUANPAN_QUERY', 'items', 8],
  ['GC_ABS_DAILY_TOPUP_QUERY', 'rewards', 7],
  ['GC_ABS_DABIAO_QUERY', 'info.list', 6],
  ['GC_ABS_MOHU_QUERY', 'info.list', 5],
  ['GC_ABS_XUANJI_BOX_QUERY', 'info.box', 3],
  ['GC_SEVENDAYTARGET_QUERY', 'jifenList', 5],
  ['GC_SEVENDAYTARGET_QUERY', 'showList', 7],
  ['GC_SEVENDAYTARGET_QUERY', 'dayData.tags', 3],
  ['GC_DAILY_TASK_QUERY', 'dailyTaskLivenessReward', 5],
  ['GC_GCLD_ENTER', 'source.itemList', 2],
  ['GC_KINGWAR_GOD_MATCH_SCHEDULE_QUERY', 'roles', 15],
  ['GC_JJCGOD_SCHEDULE_QUERY', 'info.resultList', 7],
])('%s has exactly as many %s as its screen has places', (name, path, count, asked) => {
  const list = path.split('.').reduce((part, field) => part[field], answer(name, asked));
  expect(list).toHaveLength(count);
});

test('roads between cities lead both ways, and every city has its state', () => {
  const { cityConfList, cityList } = answer('GC_GCLD_ENTER').source;
  const roads = cityConfList.flatMap(({ id, link }: { id: number; link: number[] }) => link.map((to) => `${id}-${to}`));
  for (const road of roads) expect(roads).toContain(road.split('-').reverse().join('-'));
  expect(cityList.map(({ id }: { id: number }) => id)).toEqual(cityConfList.map(({ id }: { id: number }) => id));
});

test('whoever wins a match of a bracket has played in it', () => {
  const { roleList, resultList } = answer('GC_JJCGOD_SCHEDULE_QUERY').info;
  const places: string[] = roleList.map(({ uuid }: { uuid: string }) => uuid);
  resultList.forEach(({ winnerUuid }: { winnerUuid: string }, match: number) => {
    expect(places.slice(2 * match, 2 * match + 2)).toContain(winnerUuid);
    places.push(winnerUuid);
  });
});

test('an item that is given by its id is that of the world, with nothing of another', () => {
  const given = { items: [{ id: 202, cnt: 7 }, { id: 3014 }] };
  const [experience, soul] = (fill(world, 'GC_BAG_BOX_ONEKEY_DO', given) as unknown as { items: Item[] }).items;
  expect(experience).toMatchObject({ name: '英雄经验', cnt: 7, suipian: null, equip: null });
  expect(soul.suipian).toMatchObject(world.item(3014)!.suipian!);
});
