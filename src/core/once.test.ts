import { beforeEach, expect, test } from 'vitest';
import { fakeServer } from '../../protocol/fakeServer';
import { Button } from '../engine/controls/Button';
import { frame } from '../engine/frame';
import { install, nobody } from '../net/install';
import { MsgSender } from '../net/MsgSender';
import { noteLost, requestsOf, resume, unansweredOf } from '../net/requests';
import { routes } from '../net/routes';
import { hold, once } from './once';
import { askAgain } from './ui/askAgain';

const SHOP = 9902;
const { sent, push, cut } = fakeServer();
routes({
  GC_HERO_UP_DO: () => {},
  GC_HERO_DEL: () => {},
  GC_HERO_LOCK: () => {},
  GC_HEART_BEAT: () => {},
  GC_HERO_DETAIL: () => {},
  GC_MAIL_QUERY: () => {},
  GC_MAIL_GET: { shows: () => {}, answers: SHOP },
  GC_BROADCAST: () => {},
});

const ask = () => MsgSender.CG_HERO_UP_DO('li', 1);
const tap = (button: Button) => {
  button.emit('click');
  return sent.length;
};

/** On a line that lives. */
const pass = (seconds: number) => {
  for (let second = 0; second < seconds; second++) {
    frame.tick(1000);
    push('GC_HEART_BEAT', {});
  }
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
  frame.tick(3500);
  once(button, ask, 'GC_HERO_UP_DO');
  expect(tap(button)).toBe(1);
  push('GC_HERO_UP_DO', {});
  expect([tap(button), tap(button)]).toEqual([2, 2]);
});

test('a word of the server frees what is open for the longest time, and keeps no answer from its own request', () => {
  const [one, other] = [new Button(), new Button()];
  once(one, ask, 'GC_HERO_UP_DO');
  once(other, () => MsgSender.CG_HERO_UP_DO('wang', 1), 'GC_HERO_UP_DO');
  const isFree = (button: Button) => {
    sent.length = 0;
    return tap(button) === 1;
  };
  const refuse = () => push('GC_BROADCAST', { text: 'no' });
  expect([isFree(one), isFree(other)]).toEqual([true, true]);
  frame.tick(500);
  refuse();
  expect([isFree(other), isFree(one)]).toEqual([false, true]);
  frame.tick(500);
  // A success, told in a tip right before and after its answer.
  refuse();
  push('GC_HERO_UP_DO', {});
  refuse();
  expect([isFree(one), isFree(other)]).toEqual([false, true]);
});

test('what may be said freely is refused like a deed where its button waits', () => {
  const button = new Button();
  once(button, () => MsgSender.CG_ROLE_RANDOM_NAME(), 'GC_ROLE_RANDOM_NAME');
  expect([tap(button), tap(button)]).toEqual([1, 1]);
  push('GC_BROADCAST', { text: 'no' });
  expect(tap(button)).toBe(2);
});

test('a deed without any answer is free when the pages have been told anew, or after ten seconds', () => {
  const button = new Button();
  once(button, ask, 'GC_HERO_UP_DO');
  const isFree = () => {
    sent.length = 0;
    return tap(button) === 1;
  };
  tap(button);
  pass(9);
  expect(isFree()).toBe(false);
  pass(2);
  expect(isFree()).toBe(true);
  install({ renew: () => MsgSender.CG_HERO_DETAIL('li') });
  pass(6);
  expect(isFree()).toBe(false);
  push('GC_HERO_DETAIL', {});
  expect(isFree()).toBe(true);
  install({ renew: () => {} });
});

test('a deed without an answer of its own is done when its feature tells something new', () => {
  const button = new Button();
  const other = new Button();
  for (const one of [button, other]) once(one, () => MsgSender.CG_JJCTEAM_CREATE('li', '0', 0));
  expect([tap(button), tap(button), tap(other)]).toEqual([1, 1, 1]);
  push('GC_HERO_LOCK', {});
  expect(tap(button)).toBe(1);
  push('GC_JJCTEAM_QUERY', {});
  expect(tap(button)).toBe(2);
});

test('a deed is done once, whichever button asks for it; what may be said freely goes out each time', () => {
  const [one, other] = [new Button(), new Button()];
  for (const button of [one, other]) once(button, ask);
  expect([tap(one), tap(other), tap(one)]).toEqual([1, 1, 1]);
  MsgSender.CG_HERO_UP_DO('wang', 1);
  for (const speed of [1, 2, 1]) MsgSender.CG_COMBAT_SPEED(speed);
  for (const _ of [1, 2]) MsgSender.CG_HERO_DETAIL('li');
  for (const _ of [1, 2]) MsgSender.CG_LEAVE_SCENE();
  expect(sent.length).toBe(9);
  push('GC_HERO_UP_DO', {});
  expect(tap(other)).toBe(10);
});

test('deeds that exclude each other wait together; a cell that shows another entry does not wait', () => {
  const [one, ten, both] = [new Button(), new Button(), new Button()];
  once(one, ask, 'GC_HERO_UP_DO', both);
  once(ten, () => MsgSender.CG_HERO_UP_DO('li', 10), 'GC_HERO_UP_DO', both);
  expect([tap(one), tap(ten)]).toEqual([1, 1]);
  const cell = new Button();
  once(cell, () => MsgSender.CG_HERO_LOCK(String(cell.dataSource)), 'GC_HERO_LOCK');
  const tapOn = (entry: string) => {
    cell.dataSource = entry;
    return tap(cell);
  };
  expect([tapOn('li'), tapOn('li'), tapOn('wang'), tapOn('li')]).toEqual([2, 2, 3, 3]);
});

test('after a lost connection questions go out again, and a deed is free when the pages have been told anew', () => {
  const renew = () => {
    askAgain();
    MsgSender.CG_MAIL_QUERY(0);
  };
  install({ renew });
  const button = new Button();
  once(button, ask);
  tap(button);
  MsgSender.CG_HERO_DETAIL('li');
  const comeBack = cut();
  expect(tap(button)).toBe(2);
  comeBack();
  expect(sent.map(({ name }) => name)).toEqual(['CG_HERO_UP_DO', 'CG_HERO_DETAIL', 'CG_HERO_DETAIL', 'CG_MAIL_QUERY']);
  expect(tap(button)).toBe(4);
  push('GC_MAIL_QUERY', {});
  push('GC_HERO_DETAIL', {});
  expect(tap(button)).toBe(5);
  install({ renew: () => {} });
});

test('what was given up before the connection broke, and stayed so for long, holds no button', () => {
  const button = new Button();
  once(button, () => MsgSender.CG_HERO_DETAIL('li'));
  tap(button);
  pass(35);
  noteLost();
  MsgSender.CG_MAIL_QUERY(0);
  resume();
  pass(11);
  sent.length = 0;
  expect(tap(button)).toBe(1);
});

test('the late answer to an earlier question frees no deed that has the same answer', () => {
  MsgSender.CG_PANEL_OPEN(SHOP, '');
  frame.tick(2000);
  const button = new Button();
  once(button, () => MsgSender.CG_MAIL_GET('a gift'));
  const sentBy = () => {
    sent.length = 0;
    return tap(button);
  };
  expect(sentBy()).toBe(1);
  push('GC_MAIL_GET', {});
  expect(sentBy()).toBe(0);
  push('GC_MAIL_GET', {});
  expect(sentBy()).toBe(1);
});

test('no part of the answer to an earlier question frees a deed', () => {
  install({ renew: () => MsgSender.CG_HERO_DETAIL('li') });
  const button = new Button();
  once(button, ask, 'GC_HERO_LOCK');
  const sentBy = () => {
    sent.length = 0;
    return tap(button);
  };
  for (const parts of [['GC_HERO_LOCK', 'GC_MAIL_GET'] as const, ['GC_MAIL_GET', 'GC_HERO_LOCK'] as const]) {
    MsgSender.CG_PANEL_OPEN(SHOP, '');
    frame.tick(250);
    expect(sentBy()).toBe(1);
    frame.tick(250);
    for (const part of parts) push(part, {});
    expect(sentBy()).toBe(0);
    frame.tick(250);
    push('GC_HERO_LOCK', {});
    expect(sentBy()).toBe(1);
    frame.tick(500);
    push('GC_HERO_LOCK', {});
    frame.tick(500);
  }
  install({ renew: () => {} });
});

test('a word about something else frees no deed while the page that would tell of it was asked for earlier', () => {
  MsgSender.CG_PANEL_OPEN(SHOP, '');
  frame.tick(2000);
  const button = new Button();
  once(button, ask);
  tap(button);
  push('GC_BROADCAST', { text: 'Li has won' });
  expect(tap(button)).toBe(2);
  push('GC_MAIL_GET', {});
  expect(tap(button)).toBe(2);
  push('GC_HERO_UP_DO', {});
  expect(tap(button)).toBe(3);
});

test('a button that names the message with the new state waits for that', () => {
  const button = new Button();
  once(button, ask, 'GC_HERO_LOCK');
  tap(button);
  push('GC_HERO_UP_DO', {});
  expect(tap(button)).toBe(1);
  push('GC_HERO_LOCK', {});
  expect(tap(button)).toBe(2);
});

test('where the new state does not follow the answer, the pages are told soon, or nobody waits for it', () => {
  const button = new Button();
  once(button, ask, 'GC_HERO_LOCK');
  tap(button);
  push('GC_HERO_UP_DO', {});
  pass(1);
  expect(tap(button)).toBe(2);
  MsgSender.clearMsgQueue();
  install({ renew: () => MsgSender.CG_HERO_DETAIL('li') });
  tap(button);
  push('GC_HERO_UP_DO', {});
  pass(1);
  expect(tap(button)).toBe(4);
  push('GC_HERO_DETAIL', {});
  expect(tap(button)).toBe(5);
  install({ renew: () => {} });
});

test('what a page asks for once a deed is done is answered with the new state, but not what was asked after it', () => {
  const button = new Button();
  once(button, ask, 'GC_HERO_DETAIL');
  tap(button);
  frame.tick(200);
  push('GC_HERO_UP_DO', {});
  MsgSender.CG_HERO_DETAIL('li');
  const next = requestsOf(() => MsgSender.CG_HERO_DETAIL('wu'));
  frame.tick(200);
  push('GC_HERO_DETAIL', {});
  expect([tap(button), unansweredOf(['CG_HERO_DETAIL'])]).toEqual([4, next]);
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
