import { describe, expect, test, vi } from 'vitest';
import { frame } from '../../engine/frame';
import { Node } from '../../engine/node';
import { asPartOf, presses } from '../../engine/presses';
import { panel } from '../panel';
import { PanelManager } from './PanelManager';
import { PopupQueue } from './PopupQueue';
import { showBlank } from './testing';

class Reward extends panel({ scene: 'reward.scene', queued: true, controls: {} }) {}
class Page extends panel({ scene: 'page.scene', full: true, controls: {} }) {}
class Celebration extends panel({ scene: 'celebration.scene', queued: true, controls: {} }) {
  protected override onClose() {
    Reward.getInstance().open();
  }
}

const queue = PopupQueue.ins;
const reward = showBlank(Reward);
reward.close();

test('of waiting popups with a key only the newest stays', () => {
  const shown: string[] = [];
  const show = (name: string) => () => {
    shown.push(name);
    queue.setOpen();
  };
  queue.push(show('first'));
  for (const [name, key] of Object.entries({ a: 1, b: 0, c: 1, d: 0 })) queue.push(show(name), key);
  expect(shown).toEqual(['first']);
  for (let closed = 0; closed < 4; closed++) queue.shift();
  expect(shown).toEqual(['first', 'b', 'c', 'd']);
  expect(queue.isOpen).toBe(false);
});

test('a popup moves the queue on once, however it ends', () => {
  const next = vi.fn(() => queue.setOpen(next));
  reward.open();
  queue.push(next);
  queue.push(next);
  reward.open();
  reward.onErr();
  reward.close();
  expect(next).toHaveBeenCalledOnce();
  queue.shift(next);
  expect(next).toHaveBeenCalledTimes(2);
  queue.clear();
});

test('what a popup leads to belongs to its turn', () => {
  const next = vi.fn();
  const celebration = showBlank(Celebration);
  queue.push(next);
  celebration.close();
  expect(reward.isOpen).toBe(true);
  reward.closeCallback = () => reward.open();
  reward.close();
  expect(next).not.toHaveBeenCalled();
  reward.close();
  expect(next).toHaveBeenCalledOnce();
});

describe('a page that covers a popup', () => {
  const next = vi.fn();
  const seen = () => [reward.visible, next.mock.calls.length];
  const cover = (press = presses.count) => {
    next.mockClear();
    reward.open();
    queue.push(next);
    asPartOf(press, () => showBlank(Page));
    frame.tick();
    return Page.getInstance();
  };

  test('gives way to it if it was asked for before, and has come late', () => {
    const page = cover();
    expect(seen()).toEqual([true, 0]);
    reward.close();
    expect([page.visible, next.mock.calls.length]).toEqual([true, 1]);
    page.close();
  });

  test('keeps nobody waiting if the player has gone on to it from the popup', () => {
    const page = cover(++presses.count + 1);
    expect(seen()).toEqual([false, 1]);
    page.close();
    queue.push(next);
    expect(seen()).toEqual([true, 1]);
    reward.close();
    expect(next).toHaveBeenCalledTimes(2);
  });

  test('is not disturbed if it belongs to a fight; the popup comes back after it, and then the next one', () => {
    const fight = Object.assign(new Node(), { isFull: true, isReady: true, isScene: () => true, onRefresh() {} });
    next.mockClear();
    reward.open();
    queue.push(next);
    PanelManager.open(fight as never);
    asPartOf(++presses.count, () => showBlank(Page));
    expect(seen()).toEqual([false, 0]);
    PanelManager.close(fight as never);
    expect(seen()).toEqual([true, 0]);
    reward.close();
    expect(next).toHaveBeenCalledOnce();
    Page.getInstance().close();
  });
});

test('one that fails or shows nothing holds nobody up', () => {
  const fault = vi.spyOn(console, 'error').mockImplementation(() => {});
  const next = vi.fn();
  queue.push(() => {
    throw new Error('no popup');
  });
  queue.push(next);
  expect(fault).toHaveBeenCalledOnce();
  expect(next).toHaveBeenCalledOnce();
});

test('a popup that fails as it closes holds nobody up', () => {
  const fault = vi.spyOn(console, 'error').mockImplementation(() => {});
  const next = vi.fn();
  reward.open();
  reward.closeCallback = () => {
    throw new Error('fault');
  };
  queue.push(next);
  reward.close();
  expect(fault).toHaveBeenCalled();
  expect(next).toHaveBeenCalledOnce();
});

test('a new login closes a chain of popups for good', () => {
  reward.open();
  reward.closeCallback = () => reward.open();
  PanelManager.clear();
  expect(reward.isOpen).toBe(false);
});
