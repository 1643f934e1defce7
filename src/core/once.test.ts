import { expect, test } from 'vitest';
import { fakeServer } from '../../protocol/fakeServer';
import { Button } from '../engine/controls/Button';
import { frame } from '../engine/frame';
import { MsgSender } from '../net/MsgSender';
import { routes } from '../net/routes';
import { once } from './once';

const { sent, push } = fakeServer();
routes({ GC_HERO_UP_DO: () => {} });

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
