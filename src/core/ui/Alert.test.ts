import { beforeEach, expect, test, vi } from 'vitest';
import { frame } from '../../engine/frame';
import { stage } from '../../engine/stage';
import { Global } from '../Global';
import { panel, panels } from '../panel';
import { Alert } from './Alert';
import { PanelManager } from './PanelManager';
import { showBlank } from './testing';

let alert: Alert;

beforeEach(() => {
  alert = showBlank(Alert, 2, '');
  alert.close();
});

const press = (name: 'btnOK' | 'btnYes' | 'btnNo') => alert.ui[name].emit('click');

test('one button or a pair, and the words on them', () => {
  alert.open(1, 'text');
  expect(alert.ui).toMatchObject({ btnOK: { visible: true, label: '确定' }, btnYes: { visible: false } });
  alert.open2('text', 'go', 'stay');
  expect(alert.ui).toMatchObject({ btnOK: { visible: false }, btnYes: { label: 'go' }, btnNo: { label: 'stay' } });
  expect(alert.ui.txtTitle.text).toBe('提示');
});

test('a text is centred again after one that was not', () => {
  alert.open4(1, 'text', 'title');
  expect(alert.ui).toMatchObject({ txt: { align: 'left' }, txtTitle: { text: 'title' } });
  alert.open2('text', '', '');
  expect(alert.ui.txt.align).toBe('center');
});

test('the check box is answered with its state, and only when it shows', () => {
  const yes = vi.fn();
  alert.open(2, 'text', yes, null, true, 0, 'center', true);
  expect(alert.ui.ckbNone).toMatchObject({ visible: true, selected: true });
  alert.ui.ckbNone.selected = false;
  press('btnYes');
  alert.open(2, 'text', yes);
  press('btnYes');
  expect(yes.mock.calls).toEqual([[false], []]);
  expect(alert.isOpen).toBe(false);
});

test('an alert that an answer opens stays', () => {
  const second = vi.fn();
  alert.open(2, 'first', () => panels.Alert.open(1, 'second', second));
  press('btnYes');
  expect(alert.inStage()).toBe(true);
  expect(alert.ui.txt.html).toBe('second');
  press('btnOK');
  expect(second).toHaveBeenCalledOnce();
  expect(alert.isOpen).toBe(false);
});

test('a fault in an answer does not leave a dead alert behind', () => {
  vi.spyOn(console, 'error').mockImplementationOnce(() => {});
  alert.open(1, 'text', () => {
    throw new Error('fault');
  });
  press('btnOK');
  expect(alert.isOpen).toBe(false);
});

test('a press beside it closes it, says no if that was asked for, or does nothing', () => {
  const no = vi.fn();
  alert.open(2, 'text', null, no);
  alert.onBgTouch();
  expect([alert.isOpen, no.mock.calls.length]).toEqual([false, 0]);

  alert.exeCancelWhenBgClick = true;
  alert.open(2, 'text', null, no);
  alert.onBgTouch();
  expect([alert.isOpen, no.mock.calls.length]).toEqual([false, 1]);

  alert.insist('the connection has ended', no);
  alert.onBgTouch();
  alert.open(1, 'something else');
  expect(alert.ui.txt.html).toBe('the connection has ended');
  press('btnOK');
  expect([alert.isOpen, no.mock.calls.length]).toEqual([false, 2]);
});

test('it can be lifted above all layers, where it follows the game, until it opens again', () => {
  alert.open(1, 'text');
  alert.toTop();
  expect(stage.children.at(-1)).toBe(alert);
  Global.STAGE_PX = 280;
  PanelManager.onResize();
  expect(alert.x).toBe(280);
  alert.open(1, 'text');
  expect([alert.parent, alert.x]).toEqual([Global.topLayer, 0]);
});

test('what could not be had is tried again with one answer, above all layers, but not once the connection has ended', () => {
  const retries = [vi.fn(), vi.fn()];
  for (const retry of retries) alert.insist('text', retry);
  // One of them has come by itself.
  showBlank(class extends panel({ scene: 'page.scene', full: true, controls: {} }) {});
  frame.tick();
  expect([alert.visible, stage.children.at(-1)]).toEqual([true, alert]);
  press('btnOK');
  for (const retry of retries) expect(retry).toHaveBeenCalledOnce();
  alert.insist('text', retries[0]);
  alert.insist('the connection has ended', null);
  alert.insist('text', retries[0]);
  expect(alert.ui.txt.html).toBe('the connection has ended');
  press('btnOK');
  expect(retries[0]).toHaveBeenCalledOnce();
});

test('what could not be had is tried again by itself, in a while, where the question about it can not be had either', () => {
  const retry = vi.fn();
  const fail = () => {
    alert.insist('text', retry);
    alert.onErr();
  };
  fail();
  expect(retry, 'a host that says at once that it has nothing is not asked all the time').not.toHaveBeenCalled();
  expect(alert.visible, 'nothing lies above what he can still do').toBe(false);
  frame.tick(3000);
  expect([alert.isOpen, retry.mock.calls.length]).toEqual([false, 1]);
  fail();
  PanelManager.clear();
  frame.tick(3000);
  expect(retry, 'for the next player').toHaveBeenCalledOnce();
});

test('what could not be had is tried again though the player has turned to another screen meanwhile', () => {
  const retry = vi.fn();
  alert.insist('text', retry);
  alert.onErr();
  PanelManager.closeFull();
  frame.tick(3000);
  expect(retry).toHaveBeenCalledOnce();
});

test('the end of the connection is told also while something waits to be tried again', () => {
  alert.insist('text', vi.fn());
  alert.onErr();
  alert.insist('the connection has ended', null);
  frame.tick(3000);
  expect([alert.isOpen, alert.visible, alert.ui.txt.html]).toEqual([true, true, 'the connection has ended']);
  press('btnOK');
});

test('what can not go unanswered is read also where a page has covered it just before its scene came', () => {
  class Late extends Alert {}
  const late = Late.getInstance();
  late.insist('text', vi.fn());
  const page = showBlank(class extends panel({ scene: 'page.scene', full: true, controls: {} }) {});
  expect(late.visible).toBe(false);
  const { update } = late;
  const view = showBlank(Late, 1, '').ui.box.parent!;
  update.call(late);
  expect([late.visible, view.visible]).toEqual([true, true]);
  late.close();
  page.close();
});
