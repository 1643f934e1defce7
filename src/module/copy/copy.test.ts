import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { showBlank } from '../../core/ui/testing';
import { Press } from '../../engine/input';
import type { CopyInfo } from '../../net/wire/records';
import { CombatManager } from '../combat/CombatManager';
import './CopyDispatch';
import { CopyMainPanel } from './CopyMainPanel';
import { statusOf } from './modeRow';

const { sent, push, said } = fakeServer();
vi.spyOn(console, 'warn').mockImplementation(() => {});

const TOWER = 1057;
const DUNGEONS = 1010;
const TOWER_FIGHT = 33;

const menu = CopyMainPanel.getInstance();
const shown = () => menu.ui.list.array.map((mode) => (mode as CopyInfo).panelID);
const tap = (index: number) => menu.ui.list.mouseHandler?.('click', index, new Press(menu.ui.list, 0, 0));

function tellModes(...modes: [panelID: number, sortID: number][]) {
  push('GC_COPY_LIST', { list: modes.map(([panelID, sortID]) => ({ panelID, sortID, state: 0, showItems: [] })) });
}

beforeEach(() => {
  menu.close();
  menu.open();
  tellModes([DUNGEONS, 2], [TOWER, 1]);
  if (!menu.isReady) showBlank(CopyMainPanel);
  sent.length = 0;
});

test.each([
  [2, 3600, '赛季结束：1小时'],
  [2, 90_000, '赛季结束：1天1时'],
  [3, 59, '赛季开始：小于1小时'],
  [1, 59, 'three a day'],
  [0, 59, 'three a day'],
])('in state %i with %i seconds left it reads "%s"', (state, leftTime, text) => {
  expect(statusOf({ state, leftTime, desc: 'three a day' })).toBe(text);
});

test('the menu asks, opens with the answer in its order, and is sorted anew by later ones', () => {
  expect(shown()).toEqual([TOWER, DUNGEONS]);
  tellModes([DUNGEONS, 1], [TOWER, 3], [2247, 2]);
  expect(shown()).toEqual([DUNGEONS, 2247, TOWER]);
  menu.onRefresh();
  menu.close();
  tellModes([DUNGEONS, 1]);
  expect(menu.isOpen, 'an answer to what was asked before it closed').toBe(false);
});

test('a tap asks for the mode, locked or not, unless its fight comes back from the background', () => {
  tap(0);
  tap(1);
  expect(said()).toEqual([`CG_PANEL_OPEN ${TOWER}  0`, `CG_PANEL_OPEN ${DUNGEONS}  0`]);
  const resume = vi.spyOn(CombatManager, 'resume').mockImplementation(() => {});
  Object.assign(CombatManager, { backstage: true, combatData: { combatType: TOWER_FIGHT } });
  tap(0);
  expect([said(), resume.mock.calls.length]).toEqual([[], 1]);
  tap(1);
  expect(said()).toEqual([`CG_PANEL_OPEN ${DUNGEONS}  0`]);
  Object.assign(CombatManager, { backstage: false, combatData: null });
});
