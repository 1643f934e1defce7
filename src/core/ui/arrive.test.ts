import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { frame } from '../../engine/frame';
import { asPartOf, presses } from '../../engine/presses';
import { install, nobody } from '../../net/install';
import { MsgSender } from '../../net/MsgSender';
import { noteRepeated, requestsOf } from '../../net/requests';
import { routes, type Word } from '../../net/routes';
import { panel } from '../panel';
import { SubPanel } from './BasePanel';
import { noteFight } from './Interest';
import { PanelManager } from './PanelManager';
import { showBlank } from './testing';

/** A page about one tower, whose answer doesn't tell which. */
class Tower extends panel({ scene: 'tower.scene', full: true, controls: {} }) {
  score = 0;
  drawn = 0;
  GC_TEST(score: number): Word | undefined {
    if (score < 0) return score === -1 ? 'not yet' : 'settled';
    this.score = score;
  }
  protected override draw() {
    this.drawn = this.score;
  }
}
class Dialog extends panel({ scene: 'dialog.scene', dialog: true, controls: {} }) {}
/** A part of the tower's page. */
class Floor extends panel({ scene: 'floor.scene', controls: {} }, SubPanel) {
  GC_MAIL_READ() {}
}
/** It asks anew whenever it is seen again. */
class Board extends panel({ scene: 'board.scene', full: true, controls: {} }) {
  override onRefresh() {
    MsgSender.CG_PANEL_OPEN(9999, '');
  }
}
class Elsewhere extends panel({ scene: 'elsewhere.scene', full: true, controls: {} }) {}
class City extends panel({ scene: 'city.scene', full: true, controls: {} }) {
  isScene = () => true;
  override onRefresh() {
    ask();
  }
}

const tower = showBlank(Tower);
const floor = showBlank(Floor);
const elsewhere = showBlank(Elsewhere);
const dialog = showBlank(Dialog);
const board = showBlank(Board);
const city = showBlank(City);
const { push, cut } = fakeServer();

declare module '../../net/routes' {
  interface Consumers {
    TestTower: {
      GC_MAIL_DEL(uuid: string): void;
      GC_FRIEND_BLACK_DEL(uuid: string): void;
      GC_FRIEND_DEL_NOTIFY(uuid: string): void;
      GC_MAIL_ALL_DEL(uuids: string): void;
      GC_MINE_ROBCNCT_BUY(): void;
    } & Pick<Tower, 'arrive'>;
    TestFloor: Floor;
  }
}

const shown = vi.fn();
const TOWER = 9901;
const OTHER = 9902;
const FLOOR = 9905;
const INVITATION = 9906;
routes({
  GC_MAIL_DEL: { opens: 'TestTower', answers: TOWER },
  GC_MAIL_GET: () => MsgSender.CG_PANEL_OPEN(TOWER, 'again'),
  GC_FRIEND_BLACK_DEL: { fills: 'TestTower' },
  GC_FRIEND_DEL_NOTIFY: { opens: 'TestTower' },
  GC_PANEL_OPEN: {
    by: (panelID) => panelID,
    to: { 9903: { shows: shown, answers: 9903, unasked: true }, 9904: { shows: shown, answers: 9904 } },
  },
  GC_HERO_DEL: [],
  GC_SHOP_BUY: [],
  GC_MAIL_ALL_DEL: { opens: 'TestTower', answers: INVITATION, unasked: true },
  GC_MAIL_READ: { opens: 'TestFloor', answers: FLOOR },
  GC_HERO_LOCK: { shows: () => elsewhere.open(), answers: OTHER },
});

/** The player presses something. */
const press = (work: () => void) => asPartOf(++presses.count, work, true);
const ask = (param = '') => MsgSender.CG_PANEL_OPEN(TOWER, param);
const answer = (score: number) => push('GC_MAIL_DEL', { uuid: String(score) });
const isOnTop = () => PanelManager.isTop(tower);

beforeEach(() => {
  MsgSender.clearMsgQueue();
  const store = (uuid: string) => tower.GC_TEST(Number(uuid));
  for (const name of ['GC_MAIL_DEL', 'GC_MAIL_ALL_DEL', 'GC_FRIEND_BLACK_DEL', 'GC_FRIEND_DEL_NOTIFY'])
    Object.assign(tower, { [name]: store });
  tower.score = 0;
  install({ panel: (name) => (name === 'TestFloor' ? floor : tower), connection: nobody });
  for (const page of [floor, tower, elsewhere, dialog, board, city]) press(() => page.close());
  press(() => {});
});

test('who asks for a page gets it, above whatever has come to cover it', () => {
  press(ask);
  answer(1);
  expect([tower.drawn, isOnTop()]).toEqual([1, true]);
  press(() => elsewhere.open());
  press(ask);
  answer(2);
  expect([tower.drawn, isOnTop()]).toEqual([2, true]);
});

test('who asks for a part of a page that is covered gets the page', () => {
  press(ask);
  answer(1);
  floor.setParent(tower);
  const askForFloor = () => MsgSender.CG_PANEL_OPEN(FLOOR, '');
  press(askForFloor);
  push('GC_MAIL_READ', {});
  press(() => elsewhere.open());
  askForFloor();
  push('GC_MAIL_READ', {});
  expect(isOnTop()).toBe(false);
  press(askForFloor);
  push('GC_MAIL_READ', {});
  expect([isOnTop(), floor.inSight]).toEqual([true, true]);
});

test('what refreshes itself beneath another page stays there, and is drawn when it is seen again', () => {
  press(ask);
  answer(1);
  press(() => elsewhere.open());
  ask();
  answer(2);
  expect([tower.drawn, isOnTop()]).toEqual([1, false]);
  press(() => elsewhere.close());
  expect(tower.drawn).toBe(2);
});

test('of two pages the one that he has asked for last lies on top, however late the other one comes', () => {
  press(ask);
  answer(1);
  press(() => MsgSender.CG_MAIL_GET('another page'));
  const earlier = presses.count;
  press(ask);
  asPartOf(earlier, () => elsewhere.open());
  answer(2);
  expect([elsewhere.isOpen, isOnTop()]).toEqual([true, true]);
});

test('a dialog that he has asked for since stays above a page that comes late', () => {
  press(ask);
  press(() => dialog.open());
  answer(1);
  expect([tower.isOpen, PanelManager.isTop(dialog), dialog.visible]).toEqual([true, true, true]);
  press(() => dialog.close());
});

test('it lies above the main screen, also if the page had asked the same by itself before he left it', () => {
  dialog.open();
  noteRepeated(requestsOf(ask));
  press(ask);
  answer(1);
  expect([tower.isOpen, isOnTop()]).toEqual([true, true]);
});

test('a press on a covered page that the connection loses brings it up, though the page asks the same by itself then', () => {
  frame.tick(1100);
  answer(1);
  press(() => elsewhere.open());
  press(ask);
  cut()();
  answer(2);
  expect([tower.drawn, isOnTop()]).toEqual([2, true]);
});

test('what an answer goes on to ask opens, though the page has asked the same by itself since the press', () => {
  Object.assign(tower, { GC_MAIL_DEL: () => void MsgSender.CG_PANEL_OPEN(OTHER, '') });
  press(ask);
  noteRepeated(requestsOf(ask));
  answer(1);
  push('GC_HERO_LOCK', {});
  expect(elsewhere.isOpen).toBe(true);
});

test('no answer covers a fight that has begun since the question', () => {
  press(ask);
  noteFight();
  answer(1);
  expect(tower.isOpen).toBe(false);
  press(ask);
  answer(2);
  expect(tower.isOpen).toBe(true);
});

test('what a page asks by itself as it is seen again explains no other page', () => {
  for (const page of [board, elsewhere]) press(() => page.open());
  press(() => elsewhere.close());
  answer(1);
  expect([board.visible, tower.isOpen]).toEqual([true, false]);
});

test('what has waited for the city, such as an advert, opens as he comes back to it', () => {
  for (const page of [city, elsewhere]) press(() => page.open());
  press(() => elsewhere.close());
  answer(1);
  expect(tower.isOpen).toBe(true);
});

test('what the server may open by itself comes as news, but as an answer only to whoever still wants it', () => {
  push('GC_MAIL_ALL_DEL', { uuids: '1' });
  expect(tower.isOpen).toBe(true);
  press(() => tower.close());
  tower.isFull = false;
  press(() => MsgSender.CG_PANEL_OPEN(INVITATION, ''));
  press(() => elsewhere.open());
  push('GC_MAIL_ALL_DEL', { uuids: '2' });
  tower.isFull = true;
  expect(tower.isOpen).toBe(false);
});

test('what the server shows by itself opens, but not where he has just closed it or is busy: then it is kept', () => {
  answer(3);
  expect([tower.isOpen, tower.score]).toEqual([false, 3]);
  frame.tick(1100);
  install({ isBusy: () => true });
  answer(4);
  expect([tower.isOpen, tower.score]).toEqual([false, 4]);
  install({ isBusy: () => false });
  answer(5);
  expect([tower.isOpen, tower.drawn]).toEqual([true, 5]);
  press(ask);
  answer(6);
  press(() => tower.close());
  frame.tick(1100);
  MsgSender.CG_FRIEND_LIST();
  answer(7);
  expect(tower.isOpen, 'that may be about what he has asked for lately').toBe(false);
});

test('what may come of a setting opens nothing', () => {
  frame.tick(1100);
  press(() => MsgSender.CG_FRIEND_NO_REQUEST(1));
  push('GC_FRIEND_DEL_NOTIFY', { uuid: '1' });
  expect(tower.isOpen).toBe(false);
  frame.tick(10_000);
  push('GC_FRIEND_DEL_NOTIFY', { uuid: '2' });
  expect(tower.isOpen).toBe(true);
});

test('money that comes after he has left the page that sells brings nobody back there', () => {
  press(ask);
  answer(1);
  press(() => MsgSender.CG_BUY_CHECK(1));
  press(() => tower.close());
  frame.tick(60_000);
  answer(2);
  expect([tower.isOpen, tower.score]).toEqual([false, 2]);
});

test('who has closed it or gone elsewhere meanwhile is left alone', () => {
  press(ask);
  press(() => elsewhere.open());
  answer(1);
  expect(tower.isOpen).toBe(false);
  press(() => elsewhere.close());
  press(ask);
  answer(2);
  press(() => ask('refresh'));
  press(() => tower.close());
  answer(3);
  expect([tower.isOpen, tower.score]).toEqual([false, 3]);
});

test('who leaves a page that still waits for what a deed has changed, and asks for it again, gets it', () => {
  press(ask);
  answer(1);
  press(() => requestsOf(() => MsgSender.CG_SHOP_BUY(1, 1, 1, 1), ['GC_MAIL_DEL']));
  frame.tick(200);
  push('GC_SHOP_BUY', {});
  press(() => tower.close());
  press(ask);
  frame.tick(200);
  answer(2);
  expect([tower.isOpen, tower.drawn]).toEqual([true, 2]);
});

test('what an answer goes on to ask counts as asked for by the press that began it', () => {
  press(() => MsgSender.CG_MAIL_GET('a'));
  press(() => elsewhere.open());
  push('GC_MAIL_GET', {});
  answer(1);
  expect(tower.isOpen).toBe(false);
});

test('of two questions only the last one counts, unless it is refused', () => {
  press(() => ask('one'));
  press(() => ask('two'));
  answer(1);
  expect([tower.isOpen, tower.score === 1]).toEqual([false, false]);
  answer(2);
  expect([tower.isOpen, tower.drawn]).toEqual([true, 2]);
  press(() => ask('one'));
  press(() => ask('refused'));
  answer(5);
  expect(tower.drawn).toBe(2);
  frame.tick(5000);
  expect(tower.drawn).toBe(5);
});

test('the last question is that of the last press, whatever the answer to an earlier one goes on to ask', () => {
  press(() => MsgSender.CG_MAIL_GET('a'));
  press(() => ask('two'));
  push('GC_MAIL_GET', {});
  answer(2);
  expect([tower.isOpen, tower.drawn]).toEqual([true, 2]);
});

test('what is shown of an answer comes above everything, but only for whoever has stayed', () => {
  press(() => elsewhere.open());
  press(() => tower.open());
  press(() => MsgSender.CG_HERO_LOCK('li'));
  push('GC_HERO_LOCK', {});
  expect(PanelManager.isTop(elsewhere)).toBe(true);
  press(() => MsgSender.CG_HERO_LOCK('li'));
  press(() => elsewhere.close());
  push('GC_HERO_LOCK', {});
  expect(elsewhere.isOpen).toBe(false);
});

test('what answers a deed counts at once, whatever else has been done since', () => {
  press(ask);
  answer(0);
  for (const uuid of ['a', 'b']) press(() => MsgSender.CG_FRIEND_BLACK_DEL(uuid));
  push('GC_FRIEND_BLACK_DEL', { uuid: '7' });
  expect(tower.drawn).toBe(7);
});

test('a page says in a word why nothing opens: the answer is still to come, or it is there', () => {
  press(ask);
  answer(-1);
  expect(tower.isOpen).toBe(false);
  answer(1);
  expect(tower.isOpen).toBe(true);
  press(() => tower.close());
  press(ask);
  answer(-2);
  answer(1);
  expect(tower.isOpen).toBe(false);
});

test.each([
  ['an icon that no route knows', () => MsgSender.CG_PANEL_OPEN(9999, ''), true],
  ['an icon that stands for another page here', () => MsgSender.CG_PANEL_OPEN(OTHER, ''), true],
  ['an item', () => MsgSender.CG_ITEM_USE(1, 1), true],
  ["a deed of the page's own feature", () => MsgSender.CG_MAIL_ALL_GET(), true],
  ['something to buy', () => MsgSender.CG_SHOP_BUY(1, 1, 1, 1), false],
])('after a press on %s the server may open any page: %o', (_name, send, opens) => {
  frame.tick(1100);
  press(send);
  answer(1);
  expect(tower.isOpen).toBe(opens);
  press(() => tower.close());
  answer(2);
  expect(tower.isOpen, 'what comes after that is news').toBe(false);
});

test('a message that says by a number whom it is for answers no other question', () => {
  press(() => MsgSender.CG_PANEL_OPEN(9904, 'refused'));
  press(() => elsewhere.open());
  push('GC_PANEL_OPEN', { panelID: 9903 });
  expect(shown).toHaveBeenCalledTimes(1);
  frame.tick(1100);
  press(() => MsgSender.CG_PANEL_OPEN(9904, ''));
  push('GC_PANEL_OPEN', { panelID: 9904 });
  expect(shown).toHaveBeenCalledTimes(2);
});
