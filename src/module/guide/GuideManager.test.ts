import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { panels, register } from '../../core/panel';
import { GuideEvent } from '../../core/tables/GuideEvent';
import { PlatformData } from '../channel/PlatformData';
import { GuideManager } from './GuideManager';
import './GuideDispatch';

const { sent, push } = fakeServer();
const overlay = { isOpen: false, last: undefined as { code: number } | undefined, open: vi.fn(), block: vi.fn() };
const close = vi.fn();
const naming = { hide: vi.fn() };
const dialog = { close: vi.fn() };
PlatformData.cur = new PlatformData();

const step = (id: number, code: number) => push('GC_GUIDE_STEP', { step: { id, code } });

beforeEach(() => {
  push('GC_GUIDE_STEP', { step: null });
  sent.length = 0;
  vi.clearAllMocks();
});

test('a step ends at the moment that it waits for, and at no other', () => {
  expect(GuideManager.check(GuideEvent.MENU_CITY)).toBe(false);
  step(31, GuideEvent.MENU_HERO);
  expect(GuideManager.isLock()).toBe(false);
  expect(GuideManager.check(GuideEvent.MENU_CITY)).toBe(false);
  expect(sent).toEqual([]);
  expect(GuideManager.check(GuideEvent.MENU_HERO)).toBe(true);
  expect(sent).toEqual([{ name: 'CG_GUIDE_STEP_FINISH', fields: { id: 31 } }]);
});

test('the overlay shows the step, and its own word for the end of it counts', () => {
  register({ GuideView: { getInstance: () => Object.assign(overlay, { close }) } });
  step(32, GuideEvent.CITY_ENTER);
  expect(overlay.open).toHaveBeenCalledWith(expect.objectContaining({ id: 32 }));
  GuideManager.check(GuideEvent.CITY_ENTER);
  expect(overlay.block).toHaveBeenCalledOnce();
  overlay.last = { code: GuideEvent.CITY_ENTER };
  expect(GuideManager.check(GuideEvent.CITY_ENTER)).toBe(true);
  expect(sent).toHaveLength(1);
  push('GC_GUIDE_STEP', { step: null });
  expect(close).toHaveBeenCalledOnce();
});

test.each([
  ['naming goes when a later step comes', GuideEvent.CREATE_ROLE, GuideEvent.COMMREWARD_OPEN, 1, 0],
  ['naming stays while it is asked for again', GuideEvent.CREATE_ROLE, GuideEvent.CREATE_ROLE, 0, 0],
  ['naming goes with the tutorial', GuideEvent.CREATE_ROLE, null, 1, 0],
  ['a talk goes with its step', GuideEvent.NPC_DIALOG_NEXT, null, 0, 1],
])('%s', (_, code, next, hidden, closed) => {
  register({ CreateRolePanel: { getInstance: () => naming }, NpcDialogPanel: { getInstance: () => dialog } });
  expect(panels.BillboardPanel.inStage()).toBe(false);
  step(1, code);
  push('GC_GUIDE_STEP', { step: next && { id: 2, code: next } });
  expect([naming.hide.mock.calls.length, dialog.close.mock.calls.length]).toEqual([hidden, closed]);
});
