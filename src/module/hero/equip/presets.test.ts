import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { FloatTip } from '../../../core/ui/FloatTip';
import { showBlank } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { Press } from '../../../engine/input';
import { outside } from '../../../net/install';
import { type FabaoDetail, type FabaoPreset, HeroDetailInfo } from '../../../net/wire/records';
import { PlatformData } from '../../channel/PlatformData';
import '../../fabao/FaBaoDispatch';
import { currentHero } from '../currentHero';
import { FabaoEditNamePanel } from './FabaoEditNamePanel';
import { FabaoEditPanel } from './FabaoEditPanel';
import { FabaoPresetAlert } from './FabaoPresetAlert';
import { FabaoPresetPanel } from './FabaoPresetPanel';

const { sent, bring, push } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
PlatformData.cur = new PlatformData();

const hero = (heroUuid = 'a') =>
  Object.assign(new HeroDetailInfo(), {
    heroSimple: { heroUuid, star: 5, name: heroUuid },
    faBaos: Array.from({ length: 16 }, (_, index) => ({ faBao: null, openStar: index === 4 ? 9 : 0, openJie: 0 })),
    faBaoLianXinJie: 0,
  });
const preset = (index: number, isZhiDing = 0, ...places: [id: number, pos: number][]) => ({
  index,
  isZhiDing,
  name: `${index}`,
  faBaos: places.map(([id, pos]) => ({ id, pos })),
});
const answer = (...list: object[]) => bring('GC_FABAO_HERO_YUSHE_QUERY', { list, yuSheMax: 5 });
const requests = (name: string) => sent.filter((message) => message.name === name).map(({ fields }) => fields);

const panel = showBlank(FabaoPresetPanel);
answer();
// Its view comes with the answer.
showBlank(FabaoPresetPanel);
answer();
const editor = showBlank(FabaoEditPanel, 0, 0, 0);
const naming = showBlank(FabaoEditNamePanel);
const question = showBlank(FabaoPresetAlert);
const order = () => panel.ui.list.array.map((entry) => (entry as FabaoPreset).index);

function begin(...list: object[]) {
  currentHero.take(hero(), true);
  panel.open();
  answer(...list);
}

beforeEach(() => {
  for (const each of [naming, editor, question, panel]) each.close();
  push('GC_FABAO_DETAIL_LIST', {
    allFabaos: [6, 7, 8].map((id) => ({ faPaoBase: { id, color: 4, lv: 0 }, lvUpShow: [] })),
  });
  frame.tick(4000);
  sent.length = 0;
  vi.clearAllMocks();
});

test('presets stand in their order, and a list that comes after the player has left, or for no hero, opens nothing', () => {
  begin(preset(1), preset(2, 1), preset(3));
  expect([panel.isOpen, order(), panel.ui.txtCount.text]).toEqual([true, [2, 3, 1], '预设方案（3/5）']);
  panel.ui.btnUse.emit('click');
  panel.close();
  push('GC_FABAO_HERO_YUSHE_QUERY', { list: [preset(1)], yuSheMax: 5 });
  expect(panel.isOpen).toBe(false);
  vi.spyOn(outside, 'isBusy').mockReturnValue(false);
  currentHero.forget();
  frame.tick(11_000);
  push('GC_FABAO_HERO_YUSHE_QUERY', { list: [preset(1)], yuSheMax: 5 });
  expect(panel.isOpen).toBe(false);
});

test('a preset is put on once, for the hero who was shown, and asks before it leaves something out', () => {
  begin(preset(1, 0, [6, 1]), preset(2, 0, [7, 5], [8, 6]));
  panel.ui.btnUse.emit('click');
  expect([requests('CG_FABAO_HERO_YUSHE_PUT'), question.isOpen]).toEqual([[], true]);
  expect(question.ui.list.array).toMatchObject([{ treasure: { faPaoBase: { id: 7 } } }]);
  question.ui.btnYes.emit('click');
  panel.ui.btnUse.emit('click');
  expect(requests('CG_FABAO_HERO_YUSHE_PUT')).toEqual([{ index: 2, heroUuid: 'a' }]);
  // The player has gone on to another hero when the server asks back.
  currentHero.take(hero('b'), true);
  push('GC_FABAO_HERO_YUSHE_MAX', { index: 2, list: [{ id: 8, icon: 3014, name: '哪吒' }] });
  question.ui.btnYes.emit('click');
  expect(requests('CG_FABAO_HERO_YUSHE_MAX_DO')).toEqual([{ index: 2, heroUuid: 'a' }]);
});

test('a new preset has a name, holds what is tapped, and is never saved empty', () => {
  begin(preset(1), preset(2), preset(3));
  panel.ui.btnCreate2.emit('click');
  expect(editor.ui.txtName.text).toBe('方案名称4');
  // None is selected now.
  panel.ui.btnUse.emit('click');
  editor.ui.btnOK.emit('click');
  expect([sent.length, tips.mock.calls]).toEqual([1, [['未设置法宝，无法保存方案']]]);

  const { list } = editor.ui;
  const tap = (id: number) =>
    list.mouseHandler?.(
      'click',
      list.array.findIndex((entry) => (entry as FabaoDetail).faPaoBase.id === id),
      new Press(list, 0, 0),
    );
  tap(6);
  tap(7);
  editor.ui.equip2.emit('click', new Press(list, 0, 0));
  tap(8);
  tap(8);
  editor.ui.tabPages.selectedIndex = 1;
  tap(8);
  editor.ui.btnOK.emit('click');
  editor.ui.btnOK.emit('click');
  const putFaBaoIds = [7, ...Array(8).fill(0), 8, ...Array(6).fill(0)];
  expect(requests('CG_FABAO_HERO_YUSHE_SET')).toEqual([{ putFaBaoIds, name: '方案名称4', index: 0 }]);
  push('GC_FABAO_HERO_YUSHE_SET', { index: 4 });
  expect(editor.isOpen).toBe(false);
});

test('a preset takes what has been activated or strengthened since the list came', () => {
  const tell = (id: number, lv: number, activeCost: object | null) =>
    push('GC_FABAO_LV_QUERY', { faBao: { faPaoBase: { id, color: 4, lv } }, activeCost });
  tell(8, 3, null);
  tell(9, 0, null);
  tell(10, -1, { id: 10, cnt: 1 });
  editor.open(0, 0, 0);
  const offered = (editor.ui.list.array as FabaoDetail[]).map(({ faPaoBase: { id, lv } }) => [id, lv]);
  expect(offered.sort()).toEqual([6, 7, 8, 9].map((id) => [id, id === 8 ? 3 : 0]));
});

test('a name is no longer than its frame, and shows when the server has let it pass', () => {
  editor.open(0, 0, 0);
  const { input, btnOK } = naming.ui;
  naming.open();
  expect(input.maxChars).toBe(10);
  input.text = ' 攻城 ';
  btnOK.emit('click');
  expect(requests('CG_FABAO_HERO_YUSHE_NAME')).toEqual([{ name: '攻城' }]);
  push('GC_FABAO_HERO_YUSHE_NAME', { name: '攻||城' });
  expect([naming.isOpen, editor.ui.txtName.text]).toEqual([false, '攻||城']);
});
