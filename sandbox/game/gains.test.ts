import { beforeAll, expect, test, vi } from 'vitest';
import type { ClientMessage } from '../../protocol/codec';
import type { ServerFields } from '../../src/net/wire/messages';
import type { GameServer } from './GameServer';
import { Player } from './Player';
import { startGame } from './start';
import type { Stack } from './world/items';

// What a stranger would notice first: a reward comes once, draws bring what they show, and nothing is had for nothing.

let game: GameServer;
beforeAll(async () => {
  game = await startGame((path) => import(/* @vite-ignore */ `../${path}`));
});

const say = (player: Player, name: ClientMessage['name'], fields: object = {}) =>
  game.answer(player, { name, fields } as ClientMessage);
const open = (player: Player, panelID: number) => say(player, 'CG_PANEL_OPEN', { panelID, panelParam: '', flag: 0 });

const itemsOf = ({ world }: Player) => [...world.currencies.values(), ...world.items.values()];

/** What an act changes in the bag, by item. */
function gainOf(player: Player, act: () => void) {
  const before = itemsOf(player).map(({ cnt }) => cnt);
  act();
  return new Map(
    itemsOf(player).flatMap(({ id, cnt }, index) => (cnt === before[index] ? [] : [[id, cnt - before[index]]])),
  );
}

test.each<[panelID: number, claim: ClientMessage['name'], fields?: object]>([
  [2313, 'CG_ABS_QUNXING_GET', { absID: 102313, index: 2 }],
  [2101, 'CG_LOGINSIGN_CONTINUITY_GET', { day: 7 }],
  [2400, 'CG_SEVENDAYTARGET_JIFEN_GET', { id: 2 }],
  [2102, 'CG_ALLFREEHERO_GET_TOTAL', { day: 7 }],
  [2334, 'CG_ABS_CHARGEREWARD_DAILY_GET', { absID: 102334 }],
  [2116, 'CG_HEROSTAR_PLAN_GET', { id: 0 }],
  [2028, 'CG_GROW_FUND_GET', { panelID: 2028, kind: 1 }],
  [1013, 'CG_JJC_BOX_GET'],
])('a reward comes once, whatever else has happened: %i %s', (panelID, claim, fields) => {
  const player = new Player('x');
  open(player, panelID);
  expect(gainOf(player, () => say(player, claim, fields))).not.toEqual(new Map());
  for (const hero of player.world.heroes) hero.lv++;
  say(player, 'CG_LOGINSIGN_GET');
  say(player, 'CG_SEVENDAYTARGET_AIM_GET', { id: 100 });
  open(player, panelID);
  expect(gainOf(player, () => say(player, claim, fields))).toEqual(new Map());
});

test.each<[panelID: number, draw: ClientMessage['name'], fields: object]>([
  [2317, 'CG_ABS_ZHUANPAN_DRAW', { absID: 102317, drawCnt: 10 }],
  [2301, 'CG_ABS_DRAWHERO_DO', { absID: 102301, count: 10 }],
  [2375, 'CG_ABS_FINGER_GUESS_DO', { absID: 102375, hand: 1 }],
  [1106, 'CG_TIANZUNDRAW_DO', { kind: 1 }],
  [1107, 'CG_RUYIPAINT_DO', { drawCode: 2 }],
])('a draw costs something and brings what it shows: %i %s', (panelID, draw, fields) => {
  const player = new Player('x');
  open(player, panelID);
  const send = vi.spyOn(player, 'send');
  const gain = gainOf(player, () => say(player, draw, fields));
  const [, told] = send.mock.calls.find(([name]) => name.slice(3) === draw.slice(3))!;
  const shown: Stack[] = Object.values(told as object)
    .flat()
    .filter((part) => part?.cnt);
  for (const { id, cnt } of shown) gain.set(id, (gain.get(id) ?? 0) - cnt);
  const rest = [...gain.values()].filter(Boolean);
  expect([shown.length > 0, rest.length, rest[0] < 0]).toEqual([true, 1, true]);
});

test.each<[purchase: ClientMessage['name'], fields?: object]>([
  ['CG_ITEM_COMMON_BUY', { id: 501, cnt: 1 }],
  ['CG_GCLD_SHOP_BUY', { index: 2 }],
  ['CG_TJMAZE_SHOP_BUY', { id: 6, index: 1 }],
  ['CG_VIP_GIFT_BUY', { id: 5 }],
])('whoever has nothing gets nothing: %s', (purchase, fields) => {
  const player = new Player('x');
  for (const item of itemsOf(player)) item.cnt = 0;
  expect(gainOf(player, () => say(player, purchase, fields))).toEqual(new Map());
});

test.each<[ask: ClientMessage['name'], claim: ClientMessage['name'], ids: number[], told: keyof ServerFields]>([
  ['CG_UNION_GUJIAN_TASK_QUERY', 'CG_UNION_GUJIAN_TASK_GET', [1, 2, 5], 'GC_UNION_GUJIAN_ICON'],
  ['CG_UNION_BOSS_KILL_REWARD', 'CG_UNION_BOSS_KILL_REWARD_GET', [2, 5], 'GC_UNION_BOSS_KILL_REWARD'],
  ['CG_UNION_HUNT_DABIAO', 'CG_UNION_HUNT_DABIAO_GET', [1], 'GC_UNION_HUNT_DABIAO'],
  ['CG_KINGBATTLE_REWARD_QUERY', 'CG_KINGBATTLE_REWARD_GET', [2, 5], 'GC_KINGBATTLE_REWARD_QUERY'],
])('a dot goes out with the last reward behind it: %s', (ask, claim, ids, told) => {
  const player = new Player('x');
  open(player, 1008);
  say(player, ask, { id: 1, killType: 1, rtype: 1 });
  const send = vi.spyOn(player, 'send');
  for (const id of ids) say(player, claim, { type: 1, rtype: 1, id });
  const pages = send.mock.calls.flatMap(([name, page]) => (name === told ? [JSON.stringify(page)] : []));
  const dots = pages.map((page) => Number(/"(?:red|dot|redFlag)":(\d)/.exec(page)?.[1]) > 0);
  expect(dots).toEqual(ids.map((id) => id !== ids.at(-1)));
});
