import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { Global } from '../../core/Global';
import { panel } from '../../core/screen';
import { Alert } from '../../core/ui/Alert';
import { PanelManager, type Screen } from '../../core/ui/PanelManager';
import { showBlank } from '../../core/ui/testing';
import { emptyForFreshLogin } from '../../data/freshLogin';
import { frame } from '../../engine/frame';
import { Node } from '../../engine/node';
import { asPartOf, presses } from '../../engine/presses';
import { stage } from '../../engine/stage';
import { PlatformData } from '../channel/PlatformData';
import { TiangongPanel } from './TiangongPanel';
import { TaskDoor } from './task/TaskDoor';
import './task/TaskDispatch';
import '../yunying/huodong/ActivityDispatch';
import '../yunying/YunyingDispatch';

PlatformData.cur = new PlatformData();
vi.spyOn(console, 'warn').mockImplementation(() => {});
const { push } = fakeServer();
const main = TiangongPanel.getInstance();

beforeEach(() => {
  main.close();
  emptyForFreshLogin();
});

test('of what waits for the main screen only the last one shows, once', () => {
  const shown = vi.fn();
  main.popPanel = ['closure', () => shown('first')];
  main.popPanel = ['closure', () => shown('second')];
  showBlank(TiangongPanel);
  main.close();
  showBlank(TiangongPanel);
  expect(shown.mock.calls).toEqual([['second']]);
  main.popPanel = ['zhusheng', () => shown('at once')];
  expect(shown).toHaveBeenLastCalledWith('at once');
});

test('what waits for the main screen leaves the player alone while another page covers it', () => {
  const shown = vi.fn();
  showBlank(TiangongPanel);
  main.visible = false;
  main.popPanel = ['closure', shown];
  expect(shown).not.toHaveBeenCalled();
  main.visible = true;
  main.onRefresh();
  frame.tick();
  expect(shown).toHaveBeenCalledOnce();
});

test('what comes back to the main screen counts for no press that the player has gone on from', () => {
  const shown = vi.fn();
  showBlank(TiangongPanel);
  asPartOf(3, () => (main.popPanel = ['closure', () => shown(presses.current)]));
  expect(shown).toHaveBeenCalledWith(0);
});

test('news that nothing shows takes the place of none that waits', () => {
  const shown = vi.fn();
  main.popPanel = ['closure', shown];
  push('GC_ABS_BOARD_AD');
  push('GC_TEQUAN_OFFLINE_LIST');
  showBlank(TiangongPanel);
  expect(shown).toHaveBeenCalledOnce();
});

test('the first task shows, and the next one when it is gone', () => {
  const task = (mainType: number, content: string) => ({ mainType, content, maxValue: 0, chapterID: 3, isRed: 0 });
  const told = vi.spyOn(TaskDoor.prototype, 'setData');
  const text = () => main.ui.taskBar.visible && told.mock.lastCall?.[0].content;
  push('GC_TASK_LIST', { taskData: [task(1, 'one'), task(2, 'two')] });
  showBlank(TiangongPanel);
  expect(text()).toBe('one');
  push('GC_TASK_UPDATE', { task: task(1, 'changed') });
  push('GC_TASK_UPDATE', { task: task(9, 'of an unknown line') });
  expect(text()).toBe('changed');
  push('GC_TASK_DEL', { mainType: 1 });
  expect(text()).toBe('two');
  push('GC_TASK_DEL', { mainType: 2 });
  expect(text()).toBe(false);
});

test('a message that came while another screen was open lights the chat', () => {
  main.addChat(true);
  showBlank(TiangongPanel);
  expect(main.ui.redChat.visible).toBe(true);
  main.refreshRed(0);
  frame.tick();
  expect(main.ui.redChat.visible).toBe(false);
});

test('what the server has shown while the city was loading lies above the main screen', () => {
  class Reward extends panel({ scene: 'reward.scene', controls: {} }) {}
  main.close();
  const reward = showBlank(Reward);
  showBlank(TiangongPanel);
  expect(PanelManager.isTop(reward)).toBe(true);
  expect(reward.parent!.children.indexOf(reward)).toBeGreaterThan(main.parent!.children.indexOf(main));
  reward.close();
});

test.each([
  ['while the city was loading', false],
  ['before that', true],
])('a fight that has begun %s hides it, and the reason for a lost line stays above all', (_, isFirst) => {
  main.close();
  const scene = { isFull: true, isReady: true, isScene: () => true, onRefresh() {}, onResize() {} };
  const [city, fight] = [Object.assign(new Node(), scene), Object.assign(new Node(), scene)] as unknown as Screen[];
  Global.uiLayer.addChild(fight);
  PanelManager.open(isFirst ? fight : city);
  const alert = showBlank(Alert, 1, '');
  alert.toTop();
  PanelManager.open(isFirst ? city : fight);
  showBlank(TiangongPanel);
  expect([main.isCovered, fight.visible, alert.parent]).toEqual([true, true, stage]);
  PanelManager.close(fight);
  expect(main.isCovered).toBe(false);
  alert.close();
  PanelManager.close(city);
});
