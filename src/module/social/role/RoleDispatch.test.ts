import { beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { register } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { PopupQueue } from '../../../core/ui/PopupQueue';
import { AttrSet } from '../../../data/AttrSet';
import { emptyForFreshLogin } from '../../../data/freshLogin';
import { RoleData } from '../../../data/RoleData';
import { RoleBase } from '../../../net/wire/records';
import { PlatformData } from '../../channel/PlatformData';
import './RoleDispatch';
import './RoleSystemDispatch';

const { push } = fakeServer();
const tip = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const powerTip = { inStage: () => false, show: vi.fn() };
register({ ZDLChangeTip: { getInstance: () => powerTip } });
PlatformData.cur = new PlatformData();

beforeEach(() => {
  emptyForFreshLogin();
  RoleData.data = new RoleBase();
  tip.mockClear();
});

const setSystem = (id: number, state: number, level = 9) =>
  push('GC_ROLESYSTEM_LIST', { list: [{ id, state, level }] });

describe('role systems', () => {
  test.each([
    [103, 13, 0, false],
    [103, 14, 0, true],
    [103, 14, 2, false],
    [106, 8, 1, false],
    [106, 9, 1, true],
    [218, 1, 2, false],
    [218, 1, 7, true],
  ])('%i at level %i in state %i is open: %s', (id, lv, state, isOpen) => {
    RoleData.data!.lv = lv;
    setSystem(id, state);
    expect(RoleData.isOpen(id)).toBe(isOpen);
    expect(tip).not.toHaveBeenCalled();
  });

  test('the player reads the level that opens a system, where the server has told one', () => {
    RoleData.data!.lv = 8;
    setSystem(106, 0, 12);
    expect(RoleData.isOpen(106, true)).toBe(false);
    expect(tip).toHaveBeenCalledExactlyOnceWith('玩家达到12级开放!');
    expect(RoleData.isOpen(103, true)).toBe(false);
    expect(RoleData.isOpen(4711, true)).toBe(true);
    expect(tip).toHaveBeenCalledOnce();
  });

  test('states 1, 3, 4, 5, 8 and 9 call the player; a list of parts leaves the whole alone', () => {
    const calling = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10].filter((state) => {
      push('GC_ROLESYSTEM_SUBLIST', { parent: 102, list: [{ id: 10030, state }] });
      return RoleData.isRed(10030);
    });
    expect(calling).toEqual([1, 3, 4, 5, 8, 9]);
    expect(RoleData.getSys(102)).toBeUndefined();
  });
});

describe('the role', () => {
  const attrs = (...pairs: [key: number, value: number][]) =>
    push('GC_ROLE_ATTR', { attrs: pairs.map(([key, value]) => ({ key, value })) });

  test('progress: whole numbers, and only what has changed', () => {
    attrs([AttrSet.LV, 30], [AttrSet.ZHANDOULI, 1234.9], [AttrSet.EXP_MAX, 500]);
    attrs([AttrSet.EXP, 7]);
    expect(RoleData.data).toMatchObject({ lv: 30, zhandouli: 1234 });
    expect([RoleData.exp, RoleData.maxExp]).toEqual([7, 500]);
  });

  test('messages before the login change nothing', () => {
    RoleData.data = undefined;
    attrs([AttrSet.LV, 30], [AttrSet.EXP, 99]);
    push('GC_ROLE_HEAD_UNSET');
    push('GC_ROLE_CHANGE_NAME_GUIDE');
    expect(RoleData.data).toBeUndefined();
    expect(RoleData.exp).not.toBe(99);
  });

  test('a name that is refused stays', () => {
    RoleData.data!.name = 'old';
    push('GC_ROLE_CHANGE_NAME', { result: 0, tip: '名字已存在', name: 'new' });
    expect(RoleData.data!.name).toBe('old');
    push('GC_ROLE_CHANGE_NAME', { result: 1, tip: '改名成功', name: 'new' });
    expect(RoleData.data!.name).toBe('new');
    expect(tip.mock.calls).toEqual([['名字已存在'], ['改名成功']]);
  });

  test('of two changes of power that wait for another popup only the second shows', () => {
    PopupQueue.ins.setOpen();
    push('GC_ROLE_ZDL_CHANGE', { text: 'first', oldPower: 1, change: 1, attrs: [] });
    push('GC_ROLE_ZDL_CHANGE', { text: 'second', oldPower: 2, change: 2, attrs: [] });
    PopupQueue.ins.shift();
    PopupQueue.ins.shift();
    expect(powerTip.show).toHaveBeenCalledExactlyOnceWith('second', 2, 2, []);
  });
});
