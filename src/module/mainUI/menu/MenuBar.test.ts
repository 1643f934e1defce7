import { beforeEach, expect, test, vi } from 'vitest';
import { Global } from '../../../core/Global';
import { panel, panels, register } from '../../../core/screen';
import { GuideEvent } from '../../../core/tables/GuideEvent';
import { MenuTab } from '../../../core/tables/MenuTab';
import { FloatTip } from '../../../core/ui/FloatTip';
import { PanelManager } from '../../../core/ui/PanelManager';
import { showBlank } from '../../../core/ui/testing';
import { RoleData } from '../../../data/RoleData';
import { frame } from '../../../engine/frame';
import { loader } from '../../../engine/loader';
import { Node } from '../../../engine/ui';
import { GuideStep, RoleBase, RoleSystemState } from '../../../net/wire/records';
import { type CombatData, CombatManager } from '../../combat/CombatManager';
import { GuideManager } from '../../guide/GuideManager';
import './HeadBar';
import { MenuBar } from './MenuBar';

const opened: string[] = [];
const left: string[] = [];
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const closeFull = vi.spyOn(PanelManager, 'closeFull').mockImplementation(() => {});
const resume = vi.spyOn(CombatManager, 'resume').mockImplementation(() => {});
vi.spyOn(CombatManager, 'toggle').mockImplementation(() => {});
vi.spyOn(console, 'warn').mockImplementation(() => {});

/** All main screens but that of the assistants, which is still to come. */
for (const name of ['TiangongPanel', 'HeroListPanel', 'CopyMainPanel', 'JingjiMainPanel', 'YouliPanel']) {
  const screen = { isReady: true, open: () => opened.push(name), directClose: () => left.push(name) };
  register({ [name]: { getInstance: () => screen } });
}

const menu = showBlank(MenuBar);

beforeEach(() => {
  vi.clearAllMocks();
  opened.length = 0;
  left.length = 0;
  menu.selectedIndex = MenuTab.TIANGONG;
  RoleData.data = Object.assign(new RoleBase(), { lv: 100 });
  RoleData.systemList.replace([]);
  CombatManager.combatData = null;
  CombatManager.backstage = false;
  GuideManager.data = null;
});

test('a tab closes the present screen and opens its own', () => {
  menu.onTab(MenuTab.HERO);
  expect([menu.selectedIndex, opened, closeFull.mock.calls.length]).toEqual([MenuTab.HERO, ['HeroListPanel'], 1]);
  const check = vi.spyOn(GuideManager, 'check');
  menu.onTab(MenuTab.HERO);
  // The tutorial may send the player where he is already.
  expect([opened.length, check.mock.calls]).toEqual([1, [[GuideEvent.MENU_HERO]]]);
});

test.each([
  [
    'of a closed system',
    () => RoleData.setRedData(new RoleSystemState(106, 30, 2)),
    MenuTab.JINGJI,
    '玩家达到30级开放!',
  ],
  ['for a novice who fights', fightAsNovice, MenuTab.HERO, '新手期间不能切换哦'],
])('a tab %s tells why and leaves everything as it is', (_, prepare, tab, tip) => {
  prepare();
  menu.onTab(tab);
  expect(tips.mock.calls).toEqual([[tip]]);
  expect([menu.selectedIndex, opened, closeFull.mock.calls]).toEqual([MenuTab.TIANGONG, [], []]);
});

function fightAsNovice() {
  CombatManager.combatData = {} as CombatData;
  GuideManager.data = Object.assign(new GuideStep(), { id: 1999 });
}

test('travel leads back to the fight in the background', () => {
  CombatManager.combatData = {} as CombatData;
  CombatManager.backstage = true;
  menu.onTab(MenuTab.YOULI);
  expect([resume.mock.calls.length, opened, closeFull.mock.calls]).toEqual([1, [], []]);
});

test('the way home works from the city as well', () => {
  menu.onHome();
  expect([opened, closeFull.mock.calls.length]).toEqual([['TiangongPanel'], 1]);
});

test('the menu stays while the next screen is on its way, and another tab gives that up', () => {
  menu.setParent(new Node());
  menu.onTab(MenuTab.YOULI);
  expect([menu.parent, panels.HeadBar.parent]).toEqual([Global.uiLayer, Global.uiLayer]);
  left.length = 0;
  menu.onHome();
  expect(left).toEqual(['YouliPanel']);
});

test('a screen that the server does not open leads home, after what the player reads meanwhile', () => {
  menu.onTab(MenuTab.COPY);
  left.length = 0;
  frame.tick(4000);
  expect(menu.selectedIndex).toBe(MenuTab.COPY);
  class Popup extends panel({ scene: 'ui/Popup.scene', dialog: true, controls: {} }) {}
  const popup = showBlank(Popup);
  frame.tick(5000);
  expect(menu.selectedIndex).toBe(MenuTab.COPY);
  popup.close();
  frame.tick(1000);
  expect([menu.selectedIndex, opened]).toEqual([MenuTab.TIANGONG, ['CopyMainPanel', 'TiangongPanel']]);
  // It may still come.
  expect(left).toEqual([]);
});

test('only a screen that can not be loaded leads home, not one that is left while it loads', async () => {
  class Slow extends panel({ scene: 'ui/Slow.scene', controls: {} }) {}
  const screen = Slow.getInstance();
  const before = panels.HeroListPanel;
  register({ HeroListPanel: { getInstance: () => screen as never } });
  closeFull.mockImplementation(() => screen.directClose());
  loader.tries = 1;
  let fail = () => {};
  loader.read = () => new Promise((_, reject) => (fail = () => reject(new Error('404'))));

  menu.onTab(MenuTab.HERO);
  menu.onTab(MenuTab.COPY);
  expect([menu.selectedIndex, opened]).toEqual([MenuTab.COPY, ['CopyMainPanel']]);

  menu.onTab(MenuTab.HERO);
  fail();
  await vi.waitUntil(() => {
    frame.tick();
    return !screen.isOpen;
  });
  expect([menu.selectedIndex, opened]).toEqual([MenuTab.TIANGONG, ['CopyMainPanel', 'TiangongPanel']]);
  register({ HeroListPanel: { getInstance: () => before } });
  closeFull.mockImplementation(() => {});
});
