import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import '../../core/ui/Alert';
import { panels } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { showBlank } from '../../core/ui/testing';
import { frame } from '../../engine/frame';
import { MineInfo, MineOwnerTime } from '../../net/wire/records';
import './MineDispatch';
import { MineInfoPanel } from './MineInfoPanel';
import { MineMainPanel } from './MineMainPanel';
import { MinePlayerListDialog } from './MinePlayerListDialog';
import { placesText, recommended } from './mineRules';

const { sent, push, sentNow: said } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});

beforeEach(() => {
  sent.length = 0;
});
afterEach(() => vi.clearAllMocks());

const mine = (mineID: number, fields: Partial<MineInfo> = {}) =>
  Object.assign(new MineInfo(), {
    mineID,
    maxNum: 5,
    nowNum: 2,
    openLv: 10,
    zhandouli: 100,
    ownerInfo: null,
    ...fields,
  });

test.each([
  ['the last one that fits', [mine(1), mine(2), mine(3, { openLv: 50 })], 2],
  ['not a full one', [mine(1), mine(2, { nowNum: 5 })], 1],
  ['one without an end to its places', [mine(1, { maxNum: 0, nowNum: 99 })], 1],
  ['not one that is too strong', [mine(1), mine(2, { zhandouli: 900 })], 1],
  ['none for whoever refines already', [mine(1), mine(2, { ownerInfo: new MineOwnerTime() })], undefined],
])('recommends %s', (_, list, best) => {
  expect(recommended(list, 20, 500)?.mineID).toBe(best);
});

test('tells how many places are taken', () => {
  const colors = ['green', 'red', 'blue'];
  expect([placesText(mine(1), colors), placesText(mine(1, { nowNum: 5 }), colors)]).toEqual([
    expect.stringMatching(/green.*2\/5/),
    expect.stringMatching(/red.*5\/5/),
  ]);
  expect(placesText(mine(1, { maxNum: 0 }), colors)).toContain('无限');
});

describe('a furnace of the own', () => {
  const dialog = showBlank(MineInfoPanel);
  const { txtTime, txtGain, btnRob, btnBuy } = dialog.ui;
  const show = (nowTime: number, leftRobCnt: number, leftRobBuyCnt = 1) =>
    push('GC_MINE_INFO_QUERY', {
      info: {
        ...{ type: 2, mineID: 3, itemPer: { id: 1, cnt: 4 }, maxTime: 3600 },
        ownerInfo: { nowTime, robInfo: { leftRobCnt, leftRobBuyCnt, robBuyPrice: 50 } },
      },
    });

  test('counts until its time is over', () => {
    show(150, 1);
    expect([txtTime.text, txtGain.text]).toEqual(['炼丹中：2分30秒', '8']);
    show(9000, 1);
    expect([txtTime.text, txtGain.text]).toEqual(['炼丹中：1时0分', '240']);
  });

  test('robs others, or buys a robbery where none is left', () => {
    const ask = vi.spyOn(panels.Alert, 'open').mockImplementation(() => {});
    show(0, 1);
    btnRob.emit('click');
    expect(said()).toEqual([['CG_MINE_ROLE_LIST', 3, 2]]);
    show(0, 0);
    btnRob.emit('click');
    ask.mock.lastCall?.[2]?.();
    btnBuy.emit('click');
    expect(ask).toHaveBeenCalledTimes(1);
    expect(said()).toEqual([['CG_MINE_ROBCNCT_BUY']]);
    show(0, 0, 0);
    btnBuy.emit('click');
    expect(tips).toHaveBeenCalledWith('购买次数不足');
  });
});

test('those who are worth it come first, and nobody is challenged from elsewhere', () => {
  const dialog = showBlank(MinePlayerListDialog);
  const list = (type: number) =>
    push('GC_MINE_ROLE_LIST', {
      info: {
        ...{ type, mineID: 3 },
        roleList: [
          { beRobCnt: 5, nowTime: 90 },
          { beRobCnt: 9, nowTime: 20 },
        ],
      },
    });
  const shown = () => dialog.ui.list.array.map((entry) => Reflect.get(entry as object, 'beRobCnt'));
  list(2);
  expect(shown()).toEqual([9, 5]);
  MineMainPanel.getInstance().close();
  dialog.close();
  list(3);
  expect(dialog.isOpen).toBe(false);
  frame.tick(20);
});
