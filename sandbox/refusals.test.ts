import { beforeAll, expect, test, vi } from 'vitest';
import { panels } from '../src/core/panel';
import type { BasePanel } from '../src/core/ui/BasePanel';
import { FloatTip } from '../src/core/ui/FloatTip';
import { BagModel } from '../src/data/BagModel';
import { HeroData } from '../src/data/HeroData';
import type { Node } from '../src/engine/node';
import { Button } from '../src/engine/ui';
import { messageOf } from './game/catalogue';
import * as player from './player';

// A refused deed costs nobody anything: the player is told why, and whatever he presses next is done at once, and once.

for (const method of ['error', 'warn', 'log'] as const) vi.spyOn(console, method).mockImplementation(() => {});
const tips = vi.spyOn(FloatTip, 'add');

const buttonsIn = (node: Node): Node[] =>
  node instanceof Button && player.isInReach(node) ? [node] : node.children.flatMap(buttonsIn);

/** What the player has done since he was last asked. */
const deeds = () =>
  player.said
    .splice(0)
    .filter(({ name }) => messageOf(name)?.kind === 'does')
    .map(({ name, fields }) => [name, ...Object.values(fields)].join(' '));

async function toPacks() {
  await player.openPage(2398, '2303');
  const [one, other] = buttonsIn(panels.HdShopPanel.ui.list);
  return { page: panels.HdShopPanel, one, other };
}

async function toHero() {
  const weakest = HeroData.heros.at(-1)!;
  await player.openPage(1007);
  panels.HeroPanel.open();
  const { currentHero } = await import('../src/module/hero/currentHero');
  currentHero.ask(weakest.heroUuid);
  await player.pass(2500);
  const { btnUp, btnLock } = panels.HeroDetail.ui;
  return { page: panels.HeroDetail, one: btnUp, other: btnLock };
}

beforeAll(() => player.enter(), 120_000);

const ways: [string, () => Promise<{ page: BasePanel; one: Node; other: Node }>][] = [
  ['a purchase', toPacks],
  ['a level', toHero],
];
const words = ['tip', 'norm'];
const cases = ways.flatMap(([what, go]) => words.flatMap((word) => [0, 1000].map((ms) => ({ what, go, word, ms }))));

test.each(cases)('$what, refused by $word after $ms ms', async ({ what, go, word, ms }) => {
  await player.enterAs(`${what} ${word} ${ms}`);
  const { page, one, other } = await go();
  player.line.latency = ms;
  const press = async (button: Node) => {
    await player.tap(button);
    await player.pass(300);
    return deeds();
  };
  deeds();
  tips.mockClear();
  player.command(`refuse ${word}`);
  const first = await press(one);
  expect(first).toHaveLength(1);
  await player.pass(ms);
  expect([panels.Alert.isOpen, tips.mock.calls.length]).toEqual(word === 'norm' ? [true, 0] : [false, 1]);
  panels.Alert.close();
  expect(await press(other)).toHaveLength(1);
  // The pages are told anew first, where the word may have been about something else.
  await player.pass(ms);
  expect(await press(one)).toEqual(first);
  expect([page.inSight, player.command('complaints')]).toEqual([true, 'complaints none']);
  player.line.latency = 0;
});

test.each(['GC_BROADCAST {"text":"云中君获得神器"}', 'GC_JJCTEAM_TIP {"floatingTipText":"云中君加入了战队"}'])(
  'what others do frees no deed: %s',
  async (news) => {
    const TICKET = 503;
    await player.enterAs(news);
    await player.openPage(1106);
    const before = BagModel.getCountByID(TICKET);
    const { btnDraw1 } = panels.TianZunPanel.ui;
    player.line.latency = 800;
    player.command(`push ${news}`);
    await player.pass(600);
    await player.tap(btnDraw1);
    await player.pass(300);
    await player.tap(btnDraw1);
    await player.pass(6000);
    player.line.latency = 0;
    expect(BagModel.getCountByID(TICKET)).toBe(before - 1);
  },
);
