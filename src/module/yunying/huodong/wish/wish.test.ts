import { beforeEach, expect, test } from 'vitest';
import { fakeServer } from '../../../../../protocol/fakeServer';
import { showBlank } from '../../../../core/ui/testing';
import type { ClientFields } from '../../../../net/wire/messages';
import '../ActivityDispatch';
import { HDSkinPopupTip } from '../guoQing/HDSkinPopupTip';
import { packPicture } from './ShenmoHaoliItem';
import { ShenmoHaoliPanel } from './ShenmoHaoliPanel';
import { WishCallPanel } from './WishCallPanel';
import { WishFind } from './WishFind';
import { WishFind2 } from './WishFind2';
import { WishSelectPanel } from './WishSelectPanel';

const { sent, push, bring } = fakeServer();
const asked = () => sent.map(({ name, fields }) => [name, ...Object.values(fields)]);
beforeEach(() => {
  sent.length = 0;
});

const hero = (id: number) => ({ heroSimple: { id, name: `hero ${id}`, star: 5, lv: 9 } });

test.each([
  ['one hero to wish for, and no end', [hero(1)], 0, false],
  ['several, for some time', [hero(1), hero(2)], 1, true],
])('a page of wishes with %s', (_name, selectList, isShowTime, isSeen) => {
  const info = { absID: 1, panelID: 2301, leftTime: 90, selectList, isShowTime, wishHero: null };
  push('GC_ABS_DRAWHERO_QUERY', { info });
  const { ui } = showBlank(WishCallPanel);
  push('GC_ABS_DRAWHERO_QUERY', { info });
  expect([ui.btnChange.visible, ui.txtTime.text !== '', ui.txtNote.visible]).toEqual([isSeen, isSeen, isSeen]);
  // Nobody is wished for yet.
  expect([ui.btnView.visible, ui.boxName.visible]).toEqual([false, false]);
});

test('who is wished for is told with "OK" alone', () => {
  push('GC_ABS_DRAWHERO_QUERY', { info: { absID: 1, panelID: 2301 } });
  showBlank(WishCallPanel);
  const choose = (present: number) => {
    bring('GC_ABS_DRAWHERO_SELECT_QUERY', { absID: 1, heroID: present, heroes: [hero(1), hero(2)] });
    return showBlank(WishSelectPanel);
  };
  choose(2).close();
  choose(9).ui.btnOK.emit('click');
  expect(asked()).toEqual([]);
  choose(2).ui.btnOK.emit('click');
  expect(asked()).toEqual([['CG_ABS_DRAWHERO_SELECT', 1, 2]]);
});

test("each day's pack can be bought from its day on, once", () => {
  const list = [1, 2, 3].map((day) => ({ day, isBuy: day === 1 ? 1 : 0 }));
  push('GC_ABS_SHENMOHAOLI_QUERY', { info: { nowDay: 2, list } });
  const { ui } = showBlank(ShenmoHaoliPanel);
  const state = () => [ui.txtDay.text, ui.price.visible, ui.imgGot.visible];
  expect(state()).toEqual(['活动第2天可购买', true, false]);
  for (const _tap of [1, 2]) ui.btnRight.emit('click');
  expect(state()).toEqual(['活动第3天可购买', false, false]);
  for (const _tap of [1, 2, 3]) ui.btnLeft.emit('click');
  expect(state()).toEqual(['活动第1天可购买', false, true]);
  expect([packPicture(4, true), packPicture(4, false)].map((path) => path.slice(-14))).toEqual([
    '_day1_open.png',
    'day1_close.png',
  ]);
});

const CLOSED = 'CG_COMMON_AD_CLOSE';
test.each<[string, () => WishFind | WishFind2 | HDSkinPopupTip, keyof ClientFields]>([
  ['for one hero', () => advertise(WishFind), 'CG_ABS_DRAWHERO_AD_NOMORE'],
  ['for several', () => advertise(WishFind2), 'CG_ABS_DRAWHERO_AD_NOMORE'],
  ['for a look', () => advertise(HDSkinPopupTip), 'CG_ABS_ZHUANPAN_AD_NOMORE'],
])('an advert %s reports who closes it, and who wants no more', (_name, show, noMore) => {
  show().ui.btnGo.emit('click');
  expect(asked()).toEqual([['CG_PANEL_OPEN', 2402, '2301', 0]]);
  sent.length = 0;
  show().close();
  const advert = show();
  advert.ui.chkNoMore.selected = true;
  advert.ui.imgBg.emit('click');
  expect(asked()).toEqual([[CLOSED, 3], [CLOSED, 3], [noMore]]);
});

function advertise<Advert extends WishFind | WishFind2 | HDSkinPopupTip>(Panel: {
  new (): Advert;
  getInstance(): Advert;
}) {
  const advert = Panel.getInstance();
  if (advert instanceof HDSkinPopupTip) advert.GC_ABS_ZHUANPAN_AD(3, 2402, 2301, 60, {} as never, 1);
  else advert.GC_ABS_DRAWHERO_AD(3, '', 2402, 2301, 60, []);
  return showBlank(Panel as never) as unknown as Advert;
}
