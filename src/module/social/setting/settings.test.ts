import { afterAll, beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { Global } from '../../../core/Global';
import { SoundManager } from '../../../core/SoundManager';
import { FloatTip } from '../../../core/ui/FloatTip';
import { showBlank } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { loader } from '../../../engine/loader';
import { MsgSender } from '../../../net/MsgSender';
import { PlatformData } from '../../channel/PlatformData';
import { GuideManager } from '../../guide/GuideManager';
import '../../../session/MiscDispatch';
import '../../bag/BagDispatch';
import '../role/RoleDispatch';
import { BugReportDialog } from './BugReportDialog';
import { ChangeNameDialog } from './ChangeNameDialog';
import { CreateRolePanel } from './CreateRolePanel';
import { faultOf } from './naming';
import { SettingDialog } from './SettingDialog';

vi.spyOn(console, 'warn').mockImplementation(() => {});
vi.spyOn(console, 'log').mockImplementation(() => {});
afterAll(() => void vi.restoreAllMocks());

const { sent, bring, push } = fakeServer();
const tip = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const requests = () => sent.splice(0).map(({ name, fields }) => [name, ...Object.values(fields)].join(' '));

beforeEach(() => {
  PlatformData.cur = new PlatformData();
  SettingDialog.getInstance().close();
  frame.tick(5000);
  sent.length = 0;
  tip.mockClear();
});

describe('settings', () => {
  const asked: string[] = [];
  const answers: string[] = [];
  const read = vi.spyOn(loader, 'read').mockImplementation(async (address) => {
    asked.push(address);
    return new TextEncoder().encode(answers.shift()).buffer as never;
  });
  afterAll(() => void read.mockImplementation(() => new Promise(() => {})));
  /** Lets answers come in, and the time pass. */
  const pass = async (ms: number) => {
    for (let turn = 0; turn < 5; turn++) {
      await Promise.resolve();
      await new Promise((resolve) => setImmediate(resolve));
      frame.tick(turn ? 0 : ms);
    }
  };

  const open = (flags: number) => {
    push('GC_SETTING_SYSTEM', { flags, musicVolume: 3, soundVolume: 5 });
    return showBlank(SettingDialog);
  };

  test('the defaults switch everything on, and keep what is not shown', () => {
    Global.isLocal = true;
    const { ui } = open(0b111100);
    expect([ui.ckbMusic.selected, ui.rdoPower.selectedIndex, ui.stepMusic.getCount()]).toEqual([false, 1, 3]);
    ui.btnDefault.emit('click');
    ui.btnSave.emit('click');
    ui.btnSave.emit('click');
    expect(requests()).toEqual([`CG_SETTING_SYSTEM ${0b111} 3 5`]);
  });

  test('volumes are heard at once and forgotten unless they are saved', () => {
    const dialog = open(3);
    dialog.ui.stepMusic.setCount(0);
    expect([SoundManager.musicVolume, dialog.ui.ckbMusic.selected]).toEqual([0, false]);
    dialog.close();
    expect(SoundManager.musicVolume).toBe(0.3);
    dialog.open();
    expect([dialog.ui.stepMusic.getCount(), dialog.ui.ckbMusic.selected]).toEqual([3, true]);
  });

  test('the operator hears of the switches until he takes it, ever more rarely, and not for ever', async () => {
    Global.isLocal = false;
    Object.assign(Global, { GLOBAL_ENTRY_DOMAIN: 'https://entry/', ACCOUNT: 'a&b', GLOBAL_SERVER_ID: 0 });
    answers.push('{"result":0}', '{"result":0}', '{"result":1}');
    const dialog = open(1);
    push('GC_SETTING_SYSTEM', { flags: 1, musicVolume: 3, soundVolume: 5 });
    expect(dialog.isOpen).toBe(false);
    await pass(0);
    expect(asked).toEqual(['https://entry/game/audio.php?audio=0&music=1&ac=a%26b']);
    await pass(110);
    expect(asked).toHaveLength(2);
    await pass(110);
    expect(asked).toHaveLength(2);
    await pass(110);
    expect(asked).toHaveLength(3);
    await pass(60_000);
    expect(asked).toHaveLength(3);

    answers.push(...Array(50).fill('{"result":0}'));
    open(1);
    push('GC_SETTING_SYSTEM', { flags: 1, musicVolume: 3, soundVolume: 5 });
    for (let count = 0; count < 20; count++) await pass(60_000);
    expect(asked.length).toBeLessThan(15);
    Global.isLocal = true;
  });
});

test('feedback needs a text and goes out once', () => {
  const dialog = showBlank(BugReportDialog);
  dialog.ui.btnOK.emit('click');
  expect([tip.mock.calls, requests()]).toEqual([[['内容不能为空']], []]);
  dialog.ui.input.text = '<b>|| 好';
  dialog.ui.btnOK.emit('click');
  dialog.ui.btnOK.emit('click');
  expect(requests()).toEqual(['CG_BUG_REPORT 1 <b>|| 好']);
  push('GC_BUG_REPORT');
  expect(dialog.isOpen).toBe(false);
});

describe('names', () => {
  test.each([
    ['', '请输入新的名称'],
    ['云a', '角色名字过短'],
    ['云中', undefined],
    ['云中君云中君云', undefined],
    ['abcdefghijklmno', '角色名字过长'],
    ['abc\u0080', undefined],
    ['𠮷', undefined],
  ])('%j', (name, fault) => expect(faultOf(name)).toBe(fault));

  test('a name goes out once, when the host has let it pass and the player is still there', () => {
    const passes: (() => void)[] = [];
    const filter = vi.spyOn(PlatformData.cur, 'chatFilter').mockImplementation((name, pass) => {
      passes.push(() => pass(name));
    });
    const dialog = showBlank(ChangeNameDialog);
    requests();
    push('GC_ROLE_RANDOM_NAME', { name: '云中君' });
    dialog.ui.btnOK.emit('click');
    dialog.ui.btnOK.emit('click');
    for (const pass of passes) pass();
    dialog.ui.btnOK.emit('click');
    expect(requests()).toEqual(['CG_ROLE_CHANGE_NAME 云中君']);
    push('GC_ROLE_CHANGE_NAME', { result: 0, tip: '已被占用', name: '云中君' });
    dialog.ui.btnOK.emit('click');
    push('GC_ROLE_CHANGE_NAME_QUERY', { cost: { cnt: 1 } });
    expect(dialog.isOpen).toBe(false);
    passes.at(-1)!();
    expect(requests()).toEqual([]);
    // He has got his name after he had closed the dialog.
    push('GC_ROLE_CHANGE_NAME_QUERY', { cost: { cnt: 1 } });
    expect(dialog.isOpen).toBe(false);
    MsgSender.CG_ROLE_CHANGE_NAME_QUERY();
    bring('GC_ROLE_CHANGE_NAME_QUERY', { cost: { cnt: 1 } });
    expect(dialog.isOpen).toBe(true);
    dialog.close();
    requests();
    filter.mockRestore();
  });

  test('a new player names himself, and the tutorial leads him out', () => {
    const check = vi.spyOn(GuideManager, 'check').mockReturnValue(true);
    const panel = showBlank(CreateRolePanel);
    panel.ui.input.text = '云中君';
    panel.ui.btnOK.emit('click');
    expect(requests()).toEqual(['CG_ROLE_RANDOM_NAME', 'CG_ROLE_CHANGE_NAME_GUIDE 云中君 0']);
    panel.hide();
    panel.hide();
    panel.ui.btnDice.emit('click');
    expect(requests()).toEqual([]);
    frame.tick(2900);
    expect([panel.isOpen, panel.ui.imgBg.visible]).toEqual([true, true]);
    frame.tick(200);
    expect([panel.isOpen, panel.ui.imgBg.visible]).toEqual([true, false]);
    frame.tick(1100);
    expect([panel.isOpen, check.mock.calls.flat()]).toEqual([false, [10, 11, 25]]);
    panel.hide();
    expect(panel.isOpen).toBe(false);
  });
});
