import { expect, test } from 'vitest';
import { fakeServer } from '../../protocol/fakeServer';
import { Button } from '../engine/controls/Button';
import { frame } from '../engine/frame';
import { MsgSender } from '../net/MsgSender';
import { routes } from '../net/routes';
import { hold, once } from './once';

const { sent, push } = fakeServer();
routes({ GC_HERO_UP_DO: () => {}, GC_HERO_DEL: () => {} });

test('a button asks once until its answer has come, and never again too soon', () => {
  const button = new Button();
  let canPay = true;
  const wire = () => once(button, () => canPay && MsgSender.CG_HERO_UP_DO('li', 1), 'GC_HERO_UP_DO');
  const tap = () => {
    button.emit('click');
    return sent.length;
  };
  wire();
  expect([tap(), tap()]).toEqual([1, 1]);
  wire();
  expect(tap()).toBe(1);
  push('GC_HERO_UP_DO', {});
  expect([tap(), tap()]).toEqual([2, 2]);
  frame.tick(3000);
  expect([tap(), tap()]).toEqual([3, 3]);
  push('GC_HERO_UP_DO', {});
  canPay = false;
  tap();
  canPay = true;
  expect(tap()).toBe(4);
});

test('any of several answers frees a button, also one that waits for what a question has led to', () => {
  const button = new Button();
  const ask = () => MsgSender.CG_HERO_UP_DO('li', 1);
  let asksFirst = false;
  once(button, () => asksFirst || ask(), ['GC_HERO_UP_DO', 'GC_HERO_DEL']);
  const before = sent.length;
  const tap = () => {
    button.emit('click');
    return sent.length - before;
  };
  expect([tap(), tap()]).toEqual([1, 1]);
  push('GC_HERO_DEL', {});
  expect(tap()).toBe(2);
  push('GC_HERO_UP_DO', {});
  asksFirst = true;
  tap();
  ask();
  hold(button, ['GC_HERO_UP_DO', 'GC_HERO_DEL']);
  asksFirst = false;
  expect(tap()).toBe(3);
  push('GC_HERO_DEL', {});
  expect(tap()).toBe(4);
});
