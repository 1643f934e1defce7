import { afterAll, beforeEach, describe, expect, test, vi } from 'vitest';
import type { Given } from '../../../../protocol/codec';
import { fakeServer } from '../../../../protocol/fakeServer';
import { Global } from '../../../core/Global';
import { showBlank } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { MsgSender } from '../../../net/MsgSender';
import type { MailInfo } from '../../../net/wire/records';
import './MailDispatch';
import { MailDetailDialog } from './MailDetailDialog';
import { MailPanel } from './MailPanel';
import { byDate, hasRed, MAILS, NEWS, withoutDeleted } from './mailRules';

vi.spyOn(console, 'warn').mockImplementation(() => {});
vi.spyOn(console, 'log').mockImplementation(() => {});
afterAll(() => void vi.restoreAllMocks());

const { sent, bring, push } = fakeServer();
const requests = () => sent.splice(0).map(({ name, fields }) => [name, ...Object.values(fields)].join(' '));

const mail = (uuid: string, more: Given<MailInfo> = {}): Given<MailInfo> => {
  return { uuid, title: uuid, sendTime: 100, read: 0, get: 0, flag: 0, ad: 1, ...more };
};
const letter = (mailUuid: string, content = '', items = 0) =>
  push('GC_MAIL_READ', { mailUuid, title: mailUuid, content, dotFlag: 0, items: Array(items).fill({ cnt: 1 }) });

const panel = showBlank(MailPanel);
const dialog = showBlank(MailDetailDialog);
const shown = () => (panel.ui.list.array as MailInfo[]).map(({ uuid }) => uuid);
const read = (uuid: string) => {
  const entry = (panel.ui.list.array as MailInfo[]).find((one) => one.uuid === uuid)!;
  // What a tap on the row does.
  (panel as unknown as { read(mail: MailInfo): void }).read(entry);
};

function open(...list: Given<MailInfo>[]) {
  MsgSender.CG_MAIL_QUERY(MAILS);
  bring('GC_MAIL_QUERY', { list, dotFlag: 0 });
  frame.tick();
  sent.length = 0;
}

beforeEach(() => {
  dialog.close();
  panel.close();
  frame.tick(5000);
  sent.length = 0;
});

describe('rules', () => {
  test.each([
    [0, false, false],
    [1, false, true],
    [2, true, false],
    [3, true, true],
  ])('red flag %i', (flag, mails, news) => expect([hasRed(flag, MAILS), hasRed(flag, NEWS)]).toEqual([mails, news]));

  test('the newest come first, and of those sent together the unread ones', () => {
    const list = [mail('old', { sendTime: 1 }), mail('read', { read: 1 }), mail('unread')] as MailInfo[];
    expect(byDate(list).map(({ uuid }) => uuid)).toEqual(['unread', 'read', 'old']);
  });

  test.each([
    ['named', 'b|c', ['a', 'd']],
    ['not named', '', ['a', 'd']],
  ])('unread mails and gifts stay when read ones are deleted: %s', (_, uuids, left) => {
    const list = [
      mail('a'),
      mail('b', { read: 1 }),
      mail('c', { read: 1, flag: 1, get: 1 }),
      mail('d', { read: 1, flag: 1 }),
    ];
    expect(withoutDeleted(list as MailInfo[], uuids).map(({ uuid }) => uuid)).toEqual(left);
  });
});

describe('mails', () => {
  test('an empty box says so, a long one scrolls', () => {
    open();
    expect([panel.ui.boxEmpty.visible, panel.ui.txtEmpty.text, panel.ui.btnClaim.visible]).toEqual([
      true,
      '当前没有信件',
      false,
    ]);
    bring('GC_MAIL_QUERY', { list: Array.from({ length: 1000 }, (_, index) => mail(`m${index}`)), dotFlag: 0 });
    frame.tick();
    expect([panel.ui.boxEmpty.visible, shown().length]).toEqual([false, 1000]);
  });

  test('a second letter is drawn, and claiming acts on the one that is seen', () => {
    open(mail('a', { flag: 1 }), mail('b', { flag: 1 }));
    read('a');
    letter('a', 'first', 1);
    read('b');
    letter('b', 'second', 1);
    expect([dialog.isOpen, dialog.ui.txtContent.html, dialog.ui.btnGet.visible]).toEqual([true, 'second', true]);
    requests();
    dialog.ui.btnGet.emit('click');
    dialog.ui.btnGet.emit('click');
    expect(requests()).toEqual(['CG_MAIL_GET b']);
    push('GC_MAIL_GET', { uuid: 'b' });
    expect([dialog.ui.btnGet.visible, dialog.ui.btnDelete.visible]).toEqual([false, true]);
    frame.tick(700);
    expect(requests()).toEqual(['CG_MAIL_READ b']);
    dialog.close();
    letter('a');
    expect(dialog.isOpen).toBe(false);
    letter('b');
    expect(dialog.isOpen).toBe(true);
    push('GC_MAIL_DEL', { uuid: 'b' });
    frame.tick();
    expect([dialog.isOpen, shown()]).toEqual([false, ['a']]);
  });

  test('claiming all opens none of them', () => {
    open(mail('a', { flag: 1 }), mail('b', { flag: 1 }));
    read('a');
    letter('a');
    dialog.close();
    panel.ui.btnClaim.emit('click');
    for (const uuid of ['a', 'b']) push('GC_MAIL_GET', { uuid });
    requests();
    frame.tick(700);
    expect(requests()).toEqual(['CG_MAIL_READ a', 'CG_MAIL_READ b']);
    for (const uuid of ['a', 'b']) letter(uuid);
    expect(dialog.isOpen).toBe(false);
  });

  test('nothing comes back after the end', () => {
    open(mail('a'));
    panel.ui.tab.selectedIndex = 1;
    panel.close();
    push('GC_MAIL_QUERY', { list: [mail('n')], dotFlag: 0 });
    letter('a');
    expect([panel.isOpen, dialog.isOpen]).toEqual([false, false]);
  });
});

describe('news', () => {
  const turnTo = (...list: Given<MailInfo>[]) => {
    panel.ui.tab.selectedIndex = 1;
    bring('GC_MAIL_QUERY', { list, dotFlag: 0 });
    frame.tick();
  };

  test('the first is read at once, and a list for the former tab is dropped', () => {
    open(mail('a'));
    panel.ui.tab.selectedIndex = 1;
    panel.ui.tab.selectedIndex = 0;
    panel.ui.tab.selectedIndex = 1;
    for (const list of [[mail('n0')], [mail('a')], [mail('n1'), mail('n2')]])
      push('GC_MAIL_QUERY', { list, dotFlag: 0 });
    expect(requests().at(-1)).toBe('CG_MAIL_READ n1');
    letter('n1', '<b>news</b>');
    expect([panel.ui.boxNews.visible, panel.ui.txtNews.html, dialog.isOpen]).toEqual([true, '<b>news</b>', false]);
  });

  test('the third page shows where players meet, or that there is nothing', () => {
    open();
    turnTo(mail('n1'), mail('n2'));
    requests();
    panel.ui.newsTab.selectedIndex = 2;
    expect(requests()).toEqual([]);
    turnTo(mail('n1'), mail('n2'), mail('n3'));
    panel.ui.newsTab.selectedIndex = 2;
    Global.qa_site = 999;
    letter('n3');
    const { boxQuestions, boxCommunity, boxEmpty, boxTaptap } = panel.ui;
    expect([boxCommunity, boxQuestions, boxEmpty, boxTaptap].map(({ visible }) => visible)).toEqual([
      true,
      true,
      true,
      false,
    ]);
    Global.taptap_site = 1;
    letter('n3');
    expect([boxEmpty.visible, boxTaptap.y, boxQuestions.y]).toEqual([false, 0, 216]);
    Global.qa_site = Global.taptap_site = 0;
  });
});
