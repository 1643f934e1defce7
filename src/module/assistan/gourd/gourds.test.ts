import { beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { panels, register } from '../../../core/screen';
import { showBlank } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { BaoyuDetail } from '../../../net/wire/records';
import { AssistantHelper } from '../AssistantHelper';
import './BaoyuDispatch';
import { GourdMainPanel } from './GourdMainPanel';
import { GourdQualityPanel } from './GourdQualityPanel';
import { GourdUpItem } from './GourdUpItem';
import { GourdUpPanel } from './GourdUpPanel';
import { nextStep, qualityOf, raisesMany } from './gourdRules';

const { sent, bring, push, said } = fakeServer();
const celebrate = vi.spyOn(panels.CommonUpPanel, 'open').mockImplementation(() => {});
const toTab = vi.fn();
register({ MenuBar: { getInstance: () => ({ onTab: toTab }) } });
vi.spyOn(console, 'warn').mockImplementation(() => {});

const detailOf = (more: Partial<BaoyuDetail>) =>
  Object.assign(new BaoyuDetail(), { lv: 5, lvMax: 60, lvNext: 6 }, more);

describe('what can be done next', () => {
  test.each<[string, Partial<BaoyuDetail>, string, boolean]>([
    ['to activate it, whatever limits there are', { status: 1, lvLimit: 9, upMore: 1 }, '激活', false],
    ['to wait for its kind', { lvLimit: 9 }, '同类葫芦提升至9级后才可升级', false],
    ['one level', {}, '升级', true],
    ['one level, though several are wanted', { upMore: 1 }, '升级', true],
    ['several levels', { upMore: 1, lvNext: 10 }, '连升5级', true],
    ['a better quality', { status: 2, upMore: 1 }, '点化', false],
    ['nothing', { lv: 60 }, '满级', false],
  ])('%s', (_what, more, text, hasToggle) => {
    const step = nextStep(detailOf(more));
    expect([step.tip ?? step.label, step.tip === undefined && step.hasToggle]).toEqual([text, hasToggle]);
  });

  test('several levels are asked for only where there are levels to raise', () => {
    const many = [0, 1, 2].map((status) => raisesMany(detailOf({ status, upMore: 1 })));
    expect([...many, raisesMany(detailOf({}))]).toEqual([1, 0, 0, 0]);
  });

  test('the quality tells what there is, else what comes', () => {
    const attrs = [{ key: 101, value: 5 }];
    const words = { qualitySkillTip: 'now', qualitySkillTipNext: 'next' };
    expect(qualityOf(detailOf({ ...words, qualityAttrsNext: attrs }))).toBe(attrs);
    expect([qualityOf(detailOf(words)), qualityOf(detailOf({ ...words, qualitySkillTip: '' }))]).toEqual([
      'now',
      'next',
    ]);
  });
});

const gourd = (baoYuID: number, type: number, more: object = {}) => ({
  ...{ baoYuID, type, lv: 5, lvMax: 60, needOpenDay: 1 },
  ...more,
});

beforeEach(() => {
  for (const name of ['GourdQualityPanel', 'GourdUpPanel', 'GourdMainPanel'] as const) panels[name].close();
  frame.tick(4000);
  celebrate.mockClear();
  sent.length = 0;
});

function open() {
  const list = [gourd(4, 2), gourd(2, 1, { needOpenDay: 30 }), gourd(1, 1), gourd(3, 2, { lv: 60 })];
  bring('GC_BAOYU_MAIN_QUERY', { nowOpenDay: 12, list });
  return showBlank(GourdMainPanel);
}

test('the collection stands by kind; a gourd that is still locked can be looked at', () => {
  const { ui } = open();
  expect(AssistantHelper.bases.map(({ baoYuID }) => baoYuID)).toEqual([1, 2, 3, 4]);
  expect([ui.item1, ui.item2, ui.item3].map((item) => item.ui.txtState.text)).toEqual([
    '5级',
    '开服第30天解锁',
    '60级',
  ]);
  expect([ui.item4.visible, ui.item5.visible]).toEqual([true, false]);
  ui.item2.emit('click');
  ui.item2.emit('click');
  expect(said()).toEqual(['CG_BAOYU_DETAIL_QUERY 2 0']);
});

test('a raise waits for its answer, and spends nothing while another gourd is awaited', () => {
  open();
  const panel = showBlank(GourdUpPanel);
  const { btnUp, list, ckbMore } = panel.ui;
  bring('GC_BAOYU_DETAIL_QUERY', { detail: detailOf({ baoYuID: 1, type: 1, upMore: 1, lvNext: 10 }) });
  expect([btnUp.label, ckbMore.selected, GourdUpItem.selectId]).toEqual(['连升5级', true, 1]);
  ckbMore.emit('click');
  btnUp.emit('click');
  expect(said(), 'the price for one level is still to come').toEqual(['CG_BAOYU_DETAIL_QUERY 1 0']);
  bring('GC_BAOYU_DETAIL_QUERY', { detail: detailOf({ baoYuID: 1, type: 1, upMore: 1, lvNext: 10 }) });
  btnUp.emit('click');
  btnUp.emit('click');
  expect(said()).toEqual(['CG_BAOYU_UP 1 1']);
  push('GC_BAOYU_UP', { kind: 0, detail: detailOf({ baoYuID: 1, type: 1, lv: 10, status: 2 }) });
  expect([btnUp.label, celebrate.mock.calls]).toEqual(['点化', []]);
  list.mouseHandler!('click', 1, undefined as never);
  btnUp.emit('click');
  expect(said()).toEqual(['CG_BAOYU_DETAIL_QUERY 2 0']);
  frame.tick(200);
  push('GC_BROADCAST', { text: 'no' });
  frame.tick();
  btnUp.emit('click');
  expect([said(), GourdUpItem.selectId], 'a refused look leaves the one that is seen').toEqual([
    ['CG_BAOYU_UP 1 0'],
    1,
  ]);
  panel.close();
  push('GC_BAOYU_DETAIL_QUERY', { detail: detailOf({ baoYuID: 2, type: 1 }) });
  expect(panel.isOpen, 'the player has left').toBe(false);
});

test('the way home closes both screens; the preview stays as it was opened', () => {
  const main = open();
  const panel = showBlank(GourdUpPanel);
  const preview = showBlank(GourdQualityPanel);
  preview.close();
  panel.ui.btnQuality.emit('click');
  const levels = [1, 10, 20].map((lv) => ({ lv, title: `<${lv}>`, tip: 'tip' }));
  bring('GC_BAOYU_QUALITY_QUERY', { baoYuID: 1, lv: 12, list: levels });
  bring('GC_BAOYU_QUALITY_QUERY', { baoYuID: 1, lv: 12, list: [] });
  expect(preview.ui.panel.content.children).toHaveLength(3);
  panel.ui.btnHome.emit('click');
  expect([main.isOpen, panel.isOpen, toTab.mock.calls]).toEqual([false, false, [[0]]]);
});
