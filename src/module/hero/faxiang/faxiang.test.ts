import { beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { panels } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { blankWidget, showBlank } from '../../../core/ui/testing';
import { HeroData } from '../../../data/HeroData';
import { frame } from '../../../engine/frame';
import { Press } from '../../../engine/input';
import { HeroDetailInfo } from '../../../net/wire/records';
import { CommonSelectItem } from '../../comp/heroSelect/CommonSelectItem';
import { currentHero } from '../currentHero';
import { HeroFaxiang } from '../HeroFaxiang';
import '../HeroDispatch';
import { FaxiangLinkItem } from './FaxiangLinkItem';
import { FaxiangLinkPanel } from './FaxiangLinkPanel';
import { FaxiangLinkRetPanel } from './FaxiangLinkRetPanel';
import { FaxiangSkillsPanel } from './FaxiangSkillsPanel';
import { FaxiangUnlinkPanel } from './FaxiangUnlinkPanel';

const { sent, bring, push } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const ask = vi.spyOn(panels.Alert, 'open').mockImplementation(() => {});

const saint = (faXiangLv = 0, linkHeroUuid = '') => ({
  id: 9,
  heroUuid: 'saint',
  camp: 6,
  star: 5,
  lv: 1,
  faXiangLv,
  linkHeroUuid,
  bagIndex: 1,
  isLock: 0,
  colorBiaoQian: 0,
  backupInd: 0,
});
const core = (heroUuid: string, lv: number) => ({ heroUuid, lv, camp: 4, star: 12, colorBiaoQian: 1 });
const detail = () => Object.assign(new HeroDetailInfo(), { heroSimple: HeroData.getHeroByUuid('saint') });
const asked = (name: string) => sent.filter((message) => message.name === name).map(({ fields }) => fields);

function own(...heroes: object[]) {
  push('GC_HERO_LIST', { heroes });
}

beforeEach(() => {
  frame.tick(3000);
  sent.length = 0;
  vi.clearAllMocks();
});

describe('a link', () => {
  const panel = showBlank(FaxiangLinkPanel);
  const { list, listAttrs, btnOK, txtCore } = panel.ui;
  list.template = () => blankWidget(CommonSelectItem).setSize(120, 132);
  listAttrs.template = () => blankWidget(FaxiangLinkItem).setSize(400, 32);
  const tap = (heroUuid: string) => {
    const index = list.array.findIndex((hero) => (hero as { heroUuid: string }).heroUuid === heroUuid);
    list.mouseHandler?.('click', index, new Press(list, 0, 0));
  };
  const open = (linked = '') => {
    own(saint(0, linked), { ...saint(0, 'taken'), heroUuid: 'rival' }, core('a', 90), core('b', 80), core('taken', 70));
    panel.close();
    panel.show(detail());
    frame.tick(16);
  };
  const preview = (linkHeroUuid: string) =>
    push('GC_HERO_SHENMO_LINK_QUERY', {
      heroUuid: 'saint',
      linkHeroUuid,
      oldHeroSimple: saint(),
      newHeroSimple: { name: linkHeroUuid },
    });

  test('shows what the last chosen hero would bring, and links that one', () => {
    open();
    tap('a');
    tap('b');
    preview('a');
    expect(txtCore.text).toBe('');
    preview('b');
    expect(txtCore.text).toBe('b');
    btnOK.emit('click');
    btnOK.emit('click');
    expect(asked('CG_HERO_SHENMO_LINK_DO')).toEqual([{ heroUuid: 'saint', linkHeroUuid: 'b' }]);
  });

  test('without a choice, or after it was taken back, nothing is linked', () => {
    open();
    btnOK.emit('click');
    tap('a');
    tap('a');
    preview('a');
    btnOK.emit('click');
    expect(tips.mock.calls).toEqual([['请选择英雄'], ['请选择英雄']]);
    expect(asked('CG_HERO_SHENMO_LINK_DO')).toEqual([]);
  });

  test('core heroes of others are refused; the own one can be parted from', () => {
    open('a');
    tap('taken');
    expect(tips).toHaveBeenCalledExactlyOnceWith('不能选择其它链接英雄');
    tap('a');
    expect(btnOK.label).toBe('解除');
    btnOK.emit('click');
    expect(asked('CG_HERO_SHENMO_UNLINK_QUERY')).toEqual([{ heroUuid: 'saint' }]);
  });

  test('tells the levels that it has brought', () => {
    const result = showBlank(FaxiangLinkRetPanel);
    const gain = (lv: number) => {
      own(saint(0, 'a'), core('a', lv));
      push('GC_HERO_SHENMO_LINK_DO', { heroUuid: 'saint', newHeroSimple: saint(0, 'a') });
      const { text } = result.ui.txtLvUp;
      result.close();
      return text;
    };
    result.close();
    expect([gain(90), gain(1)]).toEqual(['+89', '0']);
  });
});

test('a saint who assists is parted only after a question', () => {
  const panel = showBlank(FaxiangUnlinkPanel);
  const open = (backupInd: number) => {
    panel.show('saint');
    bring('GC_HERO_SHENMO_UNLINK_QUERY', { heroUuid: 'saint', oldHeroSimple: { ...saint(), backupInd } });
  };
  const parted = () => asked('CG_HERO_SHENMO_UNLINK_DO').length;
  open(1);
  panel.ui.btnOK.emit('click');
  expect([parted(), ask.mock.calls.length]).toEqual([0, 1]);
  (ask.mock.lastCall as unknown as [number, string, () => void])[2]();
  panel.ui.btnOK.emit('click');
  expect([parted(), ask.mock.calls.length]).toEqual([1, 1]);
  push('GC_HERO_SHENMO_UNLINK_DO', {});
  expect(panel.isOpen).toBe(false);
  open(0);
  panel.ui.btnOK.emit('click');
  expect(parted()).toBe(2);
});

test('the list of turns opens only with what was asked for last', () => {
  const panel = showBlank(FaxiangSkillsPanel);
  panel.close();
  const answer = (heroID: number, faXiangLv: number) => {
    push('GC_HERO_SHENMO_FAXIANG_SKILL_QUERY', { heroID, faXiangLv, skillList: [{ lv: 1 }] });
    return panel.isOpen;
  };
  panel.show(9, 3);
  panel.show(9, 4);
  expect([answer(8, 4), answer(9, 3), answer(9, 4)]).toEqual([false, false, true]);
  panel.close();
  expect(answer(9, 4)).toBe(false);
});

describe('the page of the faxiang', () => {
  const page = showBlank(HeroFaxiang);
  const { imgNext, imgMax, txtTitle, btnUp, boxCosts } = page.ui;
  const show = (level: number) => {
    own(saint(level), { ...saint(), heroUuid: 'twin', bagIndex: 2 });
    page.close();
    currentHero.take(detail(), true);
    page.show();
    push('GC_HERO_SHENMO_FAXIANG_QUERY', {
      info: { heroUuid: 'saint', conList: [{ type: 1, id: 9, star: 5, cnt: 1 }] },
    });
  };

  test.each([
    [14, '【15转激活】', true],
    [15, '【命魂：15转】', false],
  ])('at turn %i', (level, title, canRise) => {
    show(level);
    expect([txtTitle.text, btnUp.visible, boxCosts.visible, imgNext.visible, imgMax.visible]).toEqual([
      title,
      canRise,
      canRise,
      canRise,
      !canRise,
    ]);
  });

  test('saints may be given, once for each press', () => {
    show(3);
    btnUp.emit('down');
    btnUp.emit('down');
    expect(asked('CG_HERO_SHENGMO_FAXIANG_DO')).toEqual([{ heroUuid: 'saint', itemIDs: [9], selectIndexes: [2] }]);
  });
});
