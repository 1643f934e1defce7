import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import type { EffectActor } from '../../core/actor/EffectActor';
import { Global } from '../../core/Global';
import { Area, panel, panels, register, rows } from '../../core/screen';
import { GuideEvent } from '../../core/tables/GuideEvent';
import { FloatTip } from '../../core/ui/FloatTip';
import { showBlank } from '../../core/ui/testing';
import { frame } from '../../engine/frame';
import { stage } from '../../engine/stage';
import { Node } from '../../engine/ui';
import type { GuideStep } from '../../net/wire/records';
import { PlatformData } from '../channel/PlatformData';
import { GuideManager } from './GuideManager';
import './GuideDispatch';
import { NpcDialogPanel } from './NpcDialogPanel';
import { StepType } from './stepRules';

const { CIRCLE, AREA, OPENING, FREE } = { FREE: 0, OPENING: 1, CIRCLE: 2, AREA: 96 };
const { sent, push } = fakeServer();
const naming = { hide: vi.fn() };
PlatformData.cur = new PlatformData();
Global.debugGuide = false;

class Shop extends panel({ scene: 'shop', name: 'shop', controls: { btn: Area, list: rows({}) } }) {}

class Popup extends panel({ scene: 'popup', mask: 0.8, controls: {} }) {}
class Late extends panel({ scene: 'late', mask: 0.8, controls: { btnClose: Area } }) {}
class Notice extends panel({ scene: 'notice', controls: { btnClose: Area } }) {}
class Poster extends panel({ scene: 'poster', layer: 'top', mask: 0.6, controls: {} }) {}
class Hall extends panel({ scene: 'hall', full: true, controls: {} }) {}

const step = (given: Partial<GuideStep>) => push('GC_GUIDE_STEP', { step: { id: 31, args: [], talk: null, ...given } });
const ends = () => sent.map(({ fields }) => (fields as { id: number }).id);

/** A shop whose button lies at 100, 200. */
function openShop() {
  const shop = showBlank(Shop);
  shop.ui.btn.setPos(100, 200).setSize(60, 40).pivotX = 0;
  return shop;
}

function wait(ms: number) {
  for (let passed = 0; passed < ms; passed += 50) frame.tick(50);
}

/** Whether a press there reaches what lies beneath the tutorial. */
function isFree(x: number, y: number) {
  const { guide } = GuideManager;
  return !guide?.isOpen || guide.mouseEnabled === false || !guide.hitArea!.contains(x, y);
}

beforeEach(() => {
  push('GC_GUIDE_STEP', { step: null });
  Shop.getInstance().close();
  sent.length = 0;
  vi.clearAllMocks();
});

test('a step ends at the moment that it waits for, and at no other', () => {
  expect(GuideManager.check(GuideEvent.MENU_CITY)).toBe(false);
  step({ code: GuideEvent.MENU_HERO, type: FREE });
  expect([GuideManager.isLock(), isFree(5, 5)]).toEqual([true, true]);
  expect(GuideManager.check(GuideEvent.MENU_CITY)).toBe(false);
  expect(GuideManager.check(GuideEvent.MENU_HERO)).toBe(true);
  expect(ends()).toEqual([31]);
  expect(isFree(5, 5)).toBe(false);
  push('GC_GUIDE_STEP', { step: null });
  expect([GuideManager.isLock(), isFree(5, 5)]).toEqual([false, true]);
});

test.each([
  ['a circle without a radius', { type: CIRCLE, args: [10, -20] }, [110, 209], [110, 211]],
  ['an area', { type: AREA, args: [5, 5, 20, 30] }, [124, 234], [126, 234]],
  ['an area without a size, which is that of the target', { type: AREA, args: [] }, [159, 239], [161, 239]],
])('only what the step is about can be pressed: %s', (_, given, [x, y], [outX, outY]) => {
  openShop();
  step({ panelName: 'shop', targetPath: 'btn', ...given });
  expect([isFree(x, y), isFree(outX, outY)]).toEqual([true, false]);
});

test('a target that stands on its middle is covered as a whole', () => {
  const { btn } = openShop().ui;
  btn.pivotX = 30;
  step({ type: AREA, panelName: 'shop', targetPath: 'btn' });
  expect([isFree(75, 210), isFree(125, 210), isFree(135, 210)]).toEqual([true, true, false]);
});

test('a second tap finds the stage blocked, and the next step replaces the one that is shown', () => {
  openShop();
  const pressed = vi.fn(() => GuideManager.check(7));
  Shop.getInstance().ui.btn.onClick = pressed;
  step({ code: 7, type: AREA, panelName: 'shop', targetPath: 'btn' });
  for (const _ of [1, 2]) {
    stage.input.down(110, 210);
    stage.input.up(110, 210);
  }
  expect([pressed.mock.calls.length, ends()]).toEqual([1, [31]]);
  step({ id: 32, type: CIRCLE, panelName: 'shop', targetPath: 'btn', args: [300, 300] });
  expect([isFree(110, 210), isFree(400, 500)]).toEqual([false, true]);
});

test('a panel that comes late is found, a target is followed, and a cell is found in its list', () => {
  step({ type: AREA, panelName: 'shop', targetPath: 'btn' });
  wait(1000);
  expect(isFree(110, 210)).toBe(false);
  const { btn, list } = openShop().ui;
  wait(150);
  expect([isFree(110, 210), isFree(5, 5)]).toEqual([true, false]);
  btn.x = 400;
  wait(150);
  expect([isFree(110, 210), isFree(410, 210)]).toEqual([false, true]);

  list.setPos(0, 600).setSize(100, 300);
  list.template = () => new Node().setSize(100, 50);
  step({ type: AREA, panelName: 'shop', targetPath: 'list/item2' });
  expect(isFree(10, 710)).toBe(false);
  list.array = [1, 2, 3, 4];
  wait(150);
  expect([isFree(10, 710), isFree(10, 690)]).toEqual([true, false]);
});

test('a story that nobody knows lets the player go for good', () => {
  const shop = openShop();
  Object.assign(shop, { addLeftRole: () => {} });
  step({ type: StepType.STORY, code: 987_654, panelName: 'shop' });
  wait(5000);
  expect(isFree(5, 5)).toBe(false);
  wait(4000);
  expect(isFree(5, 5)).toBe(true);
  wait(20_000);
  expect(isFree(5, 5)).toBe(true);
});

test('a step whose target never comes lets the player go on, and holds him again when it has come', () => {
  step({ type: CIRCLE, panelName: 'shop', targetPath: 'btn' });
  wait(7000);
  expect(isFree(5, 5)).toBe(false);
  wait(1500);
  expect(isFree(5, 5)).toBe(true);
  openShop();
  wait(150);
  expect([isFree(5, 5), isFree(100, 200)]).toEqual([false, true]);
  Shop.getInstance().close();
  wait(9000);
  expect(isFree(5, 5)).toBe(true);
});

test('whoever has a popup before him closes it first, in peace; then the finger shows him the way', () => {
  const shop = openShop();
  const popup = showBlank(Popup);
  step({ type: AREA, panelName: 'shop', targetPath: 'btn' });
  expect(isFree(5, 5)).toBe(true);
  popup.close();
  wait(150);
  expect([isFree(110, 210), isFree(5, 5)]).toEqual([true, false]);
  // What lies beneath a screen is no popup: heroes are placed on the ground of the fight.
  popup.open();
  shop.comeForward();
  shop.ui.btn.mouseEnabled = false;
  wait(150);
  expect(isFree(5, 5)).toBe(false);
  popup.close();
});

test('so does whoever has a popup before him that lies above the page, though the page has come later', () => {
  const poster = showBlank(Poster);
  openShop();
  step({ type: AREA, panelName: 'shop', targetPath: 'btn' });
  expect(isFree(5, 5)).toBe(true);
  poster.close();
  wait(150);
  expect([isFree(110, 210), isFree(5, 5)]).toEqual([true, false]);
});

test('while a window covers the target the finger shows how to close it', () => {
  openShop();
  const popup = showBlank(Notice);
  popup.ui.btnClose.setPos(600, 90).setSize(40, 40);
  popup.ui.btnClose.onClick = () => popup.close();
  const cover = popup.addChild(new Node()).setSize(720, 1280);
  cover.mouseEnabled = true;
  popup.addChild(popup.ui.btnClose);
  step({ type: AREA, panelName: 'shop', targetPath: 'btn' });
  const finger = GuideManager.guide!.children[0] as EffectActor;
  expect([finger.runing, finger.x, finger.y, isFree(620, 110)]).toEqual([true, 620, 110, true]);
  popup.close();
  wait(150);
  expect([isFree(110, 210), isFree(5, 5)]).toEqual([true, false]);
});

test('a window that is still loading leaves the player free as well', () => {
  const complaints = vi.spyOn(console, 'error').mockReset();
  openShop();
  step({ type: AREA, panelName: 'shop', targetPath: 'btn' });
  Late.getInstance().open();
  wait(150);
  expect([isFree(5, 5), complaints.mock.calls]).toEqual([true, []]);
  Late.getInstance().close();
});

test('who wants to skip a fight of the tutorial hears why he can not', () => {
  const tip = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
  const fight = openShop();
  step({ type: AREA, panelName: 'shop', targetPath: 'btn' });
  const skip = fight.addChild(new Node()).setPos(300, 600).setSize(80, 80);
  const buttons = { 'spButton/btnBack': skip, 'spButton/btnSpeed': fight.ui.btn };
  Object.assign(fight, { name: 'combat', getObject: (path: keyof typeof buttons) => buttons[path] });
  GuideManager.hide();
  wait(100);
  for (const [x, y] of [
    [200, 900],
    [340, 640],
  ]) {
    stage.input.down(x, y);
    stage.input.up(x, y);
  }
  expect(tip.mock.calls).toEqual([['新手引导期间不能执行此操作']]);
  Object.assign(fight, { name: 'shop' });
  Reflect.deleteProperty(fight, 'getObject');
  tip.mockRestore();
});

test('a target beyond the screen, or one that leads nowhere, does not hold the player for ever', () => {
  const { btn } = openShop().ui;
  step({ type: AREA, panelName: 'shop', targetPath: 'btn' });
  wait(59_000);
  expect(isFree(5, 5)).toBe(false);
  wait(2000);
  expect([isFree(5, 5), isFree(110, 210)]).toEqual([true, true]);
  btn.x = 900;
  step({ type: AREA, panelName: 'shop', targetPath: 'btn' });
  wait(7000);
  expect(isFree(5, 5)).toBe(false);
  wait(1500);
  expect(isFree(5, 5)).toBe(true);
});

test('an end that the server has not heard of can be told again', () => {
  openShop();
  step({ code: 7, type: AREA, panelName: 'shop', targetPath: 'btn' });
  GuideManager.check(7);
  wait(7000);
  expect(isFree(110, 210)).toBe(false);
  wait(1500);
  expect([isFree(110, 210), isFree(5, 5)]).toEqual([true, false]);
  GuideManager.check(7);
  expect(ends()).toEqual([31, 31]);
});

test('what a press should have opened does not come: the finger shows it once more, or takes a window for closed', () => {
  const shop = openShop();
  step({ code: 7, type: AREA, panelName: 'shop', targetPath: 'btn' });
  GuideManager.check(7);
  step({ id: 32, code: GuideEvent.COMMREWARD_CLOSE, type: CIRCLE, panelName: 'hall', targetPath: '/' });
  wait(7000);
  const { finger } = GuideManager.guide as unknown as { finger: EffectActor };
  expect([finger.runing, isFree(5, 5)]).toEqual([false, false]);
  wait(1500);
  expect([finger.runing, finger.x, finger.y, isFree(5, 5), ends()]).toEqual([true, 130, 220, true, [31]]);
  // It has brought what there was to bring, such as a reward whose window was lost.
  shop.ui.btn.visible = false;
  wait(150);
  expect([finger.runing, ends()]).toEqual([false, [31, 32]]);
  shop.ui.btn.visible = true;
});

test('the overlay fits a screen that changes its size', () => {
  openShop();
  step({ type: AREA, panelName: 'shop', targetPath: 'btn' });
  stage.resize(720, 1600);
  expect(isFree(700, 1590)).toBe(false);
  stage.resize(720, 1280);
  wait(150);
  expect([isFree(110, 210), isFree(5, 5)]).toEqual([true, false]);
});

test('a step that waits for a panel ends by itself once that is open, also when it comes late', () => {
  step({ type: OPENING, panelName: 'shop' });
  wait(1000);
  expect(ends()).toEqual([]);
  openShop();
  wait(150);
  // The next step leaves the end of this one alone.
  step({ id: 32, type: CIRCLE, panelName: 'shop', targetPath: 'btn' });
  wait(300);
  expect(ends()).toEqual([31]);
  step({ id: 999, type: OPENING, panelName: 'nowhere' });
  wait(1400);
  expect(ends()).toEqual([31]);
  wait(200);
  expect(ends()).toEqual([31, 999]);
});

test('a page that tells of its own opening ends the step no second time', () => {
  step({ type: OPENING, panelName: 'shop', code: 7 });
  openShop();
  wait(150);
  expect(GuideManager.check(7)).toBe(true);
  wait(300);
  expect(ends()).toEqual([31]);
});

test('the city is there at once: its own moment tells nothing more', () => {
  const layer = Global.uiroot.addChild(new Node());
  const city = Object.assign(new Node(), { onEnterGuide: vi.fn() });
  layer.name = 'scene';
  layer.addChild(city);
  step({ type: OPENING, panelName: 'tiangong', code: GuideEvent.CITY_ENTER });
  expect(GuideManager.check(GuideEvent.CITY_ENTER)).toBe(true);
  expect([ends(), city.onEnterGuide.mock.calls.length]).toEqual([[31], 1]);
  layer.destroy();
});

test('during a fight only its speed can be changed; then the step is shown again', () => {
  openShop();
  step({ type: AREA, panelName: 'shop', targetPath: 'btn' });
  const fight = Object.assign(showBlank(Shop), { name: 'combat' });
  GuideManager.hide();
  wait(100);
  expect([isFree(110, 210), GuideManager.data?.id]).toEqual([false, 31]);
  fight.name = 'shop';
  wait(150);
  expect(isFree(110, 210)).toBe(true);
});

test.each([
  ['naming goes when a later step comes', GuideEvent.CREATE_ROLE, GuideEvent.COMMREWARD_OPEN, 1],
  ['naming stays while it is asked for again', GuideEvent.CREATE_ROLE, GuideEvent.CREATE_ROLE, 0],
  ['naming goes with the tutorial', GuideEvent.CREATE_ROLE, null, 1],
])('%s', (_, code, next, hidden) => {
  register({ CreateRolePanel: { getInstance: () => naming } });
  expect(panels.BillboardPanel.inStage()).toBe(false);
  step({ id: 1, code });
  push('GC_GUIDE_STEP', { step: next && { id: 2, code: next } });
  expect(naming.hide).toHaveBeenCalledTimes(hidden);
});

test('who speaks is heard until the next step; if the tutorial waits for something else, a tap is enough', () => {
  const talk = { id: 1, pos: 3, body: 3013, name: '猪悟能', content: '师兄', sound: 0, action: 'idle' };
  step({ code: GuideEvent.NPC_DIALOG_NEXT, type: FREE });
  const dialog = showBlank(NpcDialogPanel, talk);
  // The same step once more is no next one.
  step({ code: GuideEvent.NPC_DIALOG_NEXT, type: FREE });
  dialog.onBgTouch();
  expect([ends(), dialog.isOpen]).toEqual([[31], true]);
  push('GC_GUIDE_STEP', { step: null });
  expect(dialog.isOpen).toBe(false);
  showBlank(NpcDialogPanel, talk).onBgTouch();
  expect([ends(), dialog.isOpen]).toEqual([[31], false]);
});

test('who could not be loaded speaks as soon as the player tries again', () => {
  const alert = { insist: vi.fn() };
  register({ Alert: { getInstance: () => alert } } as never);
  const tip = vi.spyOn(FloatTip, 'add').mockReturnValue();
  const talk = { id: 1, pos: 0, body: 0, name: '', content: '', sound: 0, action: '' };
  const dialog = showBlank(NpcDialogPanel, talk);
  dialog.onErr();
  expect(dialog.isOpen).toBe(false);
  alert.insist.mock.calls[0][1]();
  expect([dialog.isOpen, dialog.args]).toEqual([true, [talk]]);
  dialog.close();
  tip.mockRestore();
});

test('who speaks is not covered by the screen that a login opens after him', () => {
  const dialog = showBlank(NpcDialogPanel, { id: 1, pos: 0, body: 0, name: '', content: '', sound: 0, action: '' });
  const hall = showBlank(Hall);
  wait(50);
  expect([dialog.visible, hall.visible]).toEqual([true, true]);
  for (const screen of [dialog, hall]) screen.close();
});

test('a player who is back at the login screen can press there', () => {
  step({ type: OPENING });
  const isAtLogin = vi.spyOn(panels.LoginPanel, 'isOpen', 'get').mockReturnValue(true);
  frame.tick(50);
  expect(GuideManager.guide!.visible).toBe(false);
  isAtLogin.mockReturnValue(false);
  frame.tick(50);
  expect(GuideManager.guide!.visible).toBe(true);
});
