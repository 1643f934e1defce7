import { beforeEach, expect, test } from 'vitest';
import { fakeServer } from '../../protocol/fakeServer';
import { Button } from '../engine/controls/Button';
import { frame } from '../engine/frame';
import { install, nobody } from '../net/install';
import { MsgSender } from '../net/MsgSender';
import { routes } from '../net/routes';
import { hold, once } from './once';

const { sent, push } = fakeServer();
routes({ GC_HERO_UP_DO: () => {}, GC_HERO_DEL: () => {}, GC_HERO_LOCK: () => {}, GC_HEART_BEAT: () => {} });

const ask = () => MsgSender.CG_HERO_UP_DO('li', 1);
const tap = (button: Button) => {
  button.emit('click');
  return sent.length;
};

beforeEach(() => {
  MsgSender.clearMsgQueue();
  sent.length = 0;
});

test('a button asks once until its answer has come, however long that takes and however often it is drawn', () => {
  install({ connection: nobody });
  const button = new Button();
  once(button, ask, 'GC_HERO_UP_DO');
  expect([tap(button), tap(button)]).toEqual([1, 1]);
  frame.tick(10_000);
  once(button, ask, 'GC_HERO_UP_DO');
  expect(tap(button)).toBe(1);
  push('GC_HERO_UP_DO', {});
  expect([tap(button), tap(button)]).toEqual([2, 2]);
});

test('who was refused may try again once a later question has been answered', () => {
  const button = new Button();
  once(button, ask, 'GC_HERO_UP_DO');
  expect(tap(button)).toBe(1);
  MsgSender.CG_HERO_LOCK('li');
  expect(tap(button)).toBe(2);
  push('GC_HERO_LOCK', {});
  expect(tap(button)).toBe(3);
});

test('a press that asks for nothing holds no button', () => {
  const button = new Button();
  let canPay = false;
  once(button, () => canPay && ask(), 'GC_HERO_UP_DO');
  tap(button);
  canPay = true;
  expect(tap(button)).toBe(1);
});

test('any of several answers frees a button, also one that waits for what a question has led to', () => {
  const button = new Button();
  let asksFirst = true;
  once(button, () => asksFirst || ask(), ['GC_HERO_UP_DO', 'GC_HERO_DEL']);
  tap(button);
  ask();
  hold(button, ['GC_HERO_UP_DO', 'GC_HERO_DEL']);
  asksFirst = false;
  expect(tap(button)).toBe(1);
  push('GC_HERO_DEL', {});
  expect(tap(button)).toBe(2);
});

test('the answer to an earlier question frees no button', () => {
  const button = new Button();
  const answer = () => {
    push('GC_HERO_LOCK', {});
    return tap(button);
  };
  MsgSender.CG_HERO_LOCK('li');
  once(button, ask, 'GC_HERO_LOCK');
  expect([tap(button), answer(), answer()]).toEqual([2, 2, 3]);
});
