import { beforeEach, describe, expect, test, vi } from 'vitest';
import type { Given } from '../../../protocol/codec';
import { fakeServer } from '../../../protocol/fakeServer';
import { panels } from '../../core/screen';
import { BillboardType } from '../../core/tables/BillboardType';
import { FloatTip } from '../../core/ui/FloatTip';
import { blankWidget, showBlank } from '../../core/ui/testing';
import { emptyForFreshLogin } from '../../data/freshLogin';
import { frame } from '../../engine/frame';
import type { ServerFields } from '../../net/wire/messages';
import { BillboardAimInfo, BillboardEntry, BillboardInfo, RoleBase } from '../../net/wire/records';
import './BillboardDispatch';
import { BillboardItem } from './BillboardItem';
import { BillboardMainItem } from './BillboardMainItem';
import { BillboardMainPanel } from './BillboardMainPanel';
import { BillboardPanel } from './BillboardPanel';
import { BillboardTopItem } from './BillboardTopItem';
import { sortGoals } from './boardRules';
import { HotHeroPanel } from './hothero/HotHeroPanel';
import { TopBubbleSetting } from './TopBubbleSetting';

const { TYPE_ZHANDOULI, TYPE_UNION, TYPE_UNIONHUNT, TYPE_JJC, TYPE_PATA } = BillboardType;

vi.spyOn(console, 'warn').mockImplementation(() => {});
const { sent, bring, push } = fakeServer();
const tip = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});

const requests = () => sent.splice(0).map(({ name, fields }) => [name, ...Object.values(fields)].join(' '));

const hall = showBlank(BillboardMainPanel);
const page = showBlank(BillboardPanel);
const { ui } = page;

type Board = Given<ServerFields['GC_BILLBOARD_QUERY']>;
const showBoard = (boardType: number, more: Board = {}, isLate = false) => {
  (isLate ? push : bring)('GC_BILLBOARD_QUERY', {
    ...{ boardType, directQuery: 1, list: [], tabDatas: [], boardName: `${boardType}` },
    ...more,
  });
  frame.tick();
};
const askFor = (boardType: number) => BillboardType.CG_BILLBOARD_QUERY(boardType);
const entry = (rank: number, fields: Partial<RoleBase> = {}) =>
  new BillboardEntry(rank, Object.assign(new RoleBase(), { uuid: 'li', name: 'Li', head: 5, lv: 9 }, fields), '1.2亿');

beforeEach(() => {
  for (const panel of [page, hall]) panel.close();
  emptyForFreshLogin();
  askFor(0);
  frame.tick(5000);
  sent.length = 0;
  tip.mockClear();
});

describe('a board in the hall', () => {
  const inHall = { directQuery: 0 };

  test('takes the place of the cards until the player leads back or turns to other boards', () => {
    hall.open();
    showBoard(TYPE_PATA, inHall);
    expect([page.parent === hall.ui.boxPage, hall.ui.list.visible]).toEqual([true, false]);
    hall.ui.btnBack.emit('click');
    frame.tick();
    expect([page.isOpen, hall.isOpen, hall.ui.list.visible]).toEqual([false, true, true]);
    hall.ui.btnBack.emit('click');
    expect(hall.isOpen).toBe(false);
  });

  test('that comes while the hall is closed waits for it, and only the last one does', () => {
    showBoard(TYPE_PATA, inHall);
    showBoard(TYPE_JJC, inHall);
    expect(page.isOpen).toBe(false);
    hall.open();
    frame.tick();
    expect([page.isOpen, ui.txtTitle.text]).toEqual([true, String(TYPE_JJC)]);
    hall.close();
    expect(page.isOpen).toBe(false);
    hall.open();
    expect(page.isOpen).toBe(false);
  });

  test('keeps its place in the list when the hall asks anew', () => {
    hall.open();
    bring('GC_BILLBOARD_MAIN_QUERY', { tagType: 2, list: [] });
    showBoard(TYPE_PATA, inHall);
    requests();
    hall.onRefresh();
    expect(requests()).toEqual([`CG_BILLBOARD_QUERY ${TYPE_PATA} 0 1`, 'CG_PANEL_OPEN 1109 2 0']);
  });

  test('does not cover the other boards when it comes too late', () => {
    hall.open();
    askFor(TYPE_PATA);
    Reflect.get(hall, 'turnTo').call(hall, 2);
    showBoard(TYPE_PATA, inHall, true);
    expect(page.isOpen).toBe(false);
    askFor(TYPE_PATA);
    showBoard(TYPE_PATA, inHall);
    expect(page.isOpen).toBe(true);
  });
});

describe('a board alone', () => {
  test('leaves the hall, turns to what its own tabs ask for, and stays closed', () => {
    hall.open();
    showBoard(TYPE_PATA, { directQuery: 0 });
    askFor(TYPE_JJC);
    showBoard(TYPE_JJC);
    expect([page.parent === hall.ui.boxPage, hall.ui.list.visible]).toEqual([false, true]);
    page.onRefresh();
    expect(requests()).toEqual([`CG_BILLBOARD_QUERY ${TYPE_JJC} 1 0`]);
    showBoard(TYPE_PATA, { directQuery: 0 });
    expect([ui.txtTitle.text, page.parent === hall.ui.boxPage]).toEqual([String(TYPE_PATA), false]);
    askFor(TYPE_JJC);
    page.close();
    showBoard(TYPE_JJC, {}, true);
    expect(page.isOpen).toBe(false);
  });

  test('lets only the leader of the ranking of power choose his words', () => {
    const seen = () => [ui.boxBubble.visible, ui.txtNote.visible, ui.txtBubble.text];
    push('GC_BUBBLE_LOGIN', { bubbles: [] });
    showBoard(TYPE_ZHANDOULI, { myData: { rank: 1 } });
    expect(seen()).toEqual([true, true, '--']);
    push('GC_BUBBLE_LOGIN', { bubbles: [{ id: 1, desc: '承让' }] });
    frame.tick();
    expect(seen()).toEqual([true, true, '承让']);
    showBoard(TYPE_ZHANDOULI, { myData: { rank: 2 } });
    expect(seen()).toEqual([false, true, '承让']);
    showBoard(TYPE_UNION, { myData: { rank: 1 } });
    expect(seen()).toEqual([false, false, '承让']);
  });

  test('offers help and rewards where there are any', () => {
    showBoard(TYPE_JJC, { red: -1, helpMiscID: 0 });
    expect([ui.btnReward.visible, ui.btnHelp.visible, ui.imgEmpty.visible]).toEqual([false, false, true]);
    showBoard(TYPE_JJC, { red: 1, helpMiscID: 7, list: [{ rank: 1 }] });
    expect([ui.btnReward.visible, ui.redReward.visible, ui.btnHelp.visible, ui.imgEmpty.visible]).toEqual([
      true,
      true,
      true,
      false,
    ]);
  });
});

test.each([
  [0, 'own', [false, false, '未上榜']],
  [1, 'own', [true, false, '']],
  [3, 'own', [false, 'p_icon_3', '']],
  [4, 'own', [false, 'p_icon_ziji', '4']],
  [4, '', [false, 'p_icon_4', '4']],
])('rank %i %s', (rank, own, shown) => {
  const row = blankWidget(BillboardItem);
  row.setData(entry(rank), 0, TYPE_JJC);
  if (own) page.setMyInfo(entry(rank), row, 0, TYPE_JJC);
  const { imgFirst, imgRank, txtRank } = row.ui;
  const icon = imgRank.visible && imgRank.skin.split('/').at(-1)!.split('.')[0];
  expect([imgFirst.visible, icon, txtRank.visible || !rank ? txtRank.text : '']).toEqual(shown);
});

describe('on the boards of clans', () => {
  test('a line has a flag and a level in place of a head', () => {
    const row = blankWidget(BillboardItem);
    row.setData(entry(1), 0, TYPE_UNION);
    const { head, imgClan, txtClanLv } = row.ui;
    expect([head.visible, imgClan.skin, txtClanLv.visible]).toEqual([false, 'res/image/com/unionFlag/5.png', true]);
    row.setData(entry(1, { head: 0 }), 0, TYPE_UNION);
    expect([imgClan.skin, txtClanLv.visible]).toEqual(['', false]);
    row.setData(entry(1), 3, TYPE_JJC);
    expect([head.visible, head.queryType, imgClan.visible]).toEqual([true, 3, false]);
  });

  test('the leader has his value as power, except on the hunt', () => {
    const { boxPower, txtPower, txtValue, txtName } = blankLeader(entry(1), TYPE_UNION);
    expect([boxPower.visible, txtPower.text, txtValue.text]).toEqual([true, '1.2亿', '']);
    const hunt = blankLeader(entry(1), TYPE_UNIONHUNT);
    expect([hunt.boxPower.visible, hunt.txtValue.text]).toEqual([false, '1.2亿']);
    const nobody = blankLeader(undefined, TYPE_JJC);
    expect([nobody.txtName.text, nobody.txtName.y, nobody.boxPower.visible]).toEqual(['虚位以待', 232, false]);
    expect(txtName.y).toBe(214);
  });
});

function blankLeader(leader: BillboardEntry | undefined, boardType: number) {
  const card = blankWidget(BillboardTopItem);
  card.setData(leader, boardType);
  return card.ui;
}

test('a card of the hall leads to its board once; its reward button does not', () => {
  const card = blankWidget(BillboardMainItem);
  card.setData(new BillboardInfo(TYPE_JJC, '竞技榜', 0, 2, 0, entry(1)));
  expect([card.ui.head.queryType, card.ui.txtName.text, card.ui.redReward.visible]).toEqual([1, 'Li', false]);
  card.emit('click');
  card.emit('click');
  expect(requests()).toEqual([`CG_BILLBOARD_QUERY ${TYPE_JJC} 0 0`]);
  const press = { stop: vi.fn() };
  card.ui.btnReward.emit('click', press);
  expect(requests()).toEqual([`CG_BILLBOARD_AIM_QUERY ${TYPE_JJC}`]);
  expect(press.stop).toHaveBeenCalled();
  card.setData(new BillboardInfo(TYPE_PATA, '塔', 0, 2, -1, null));
  expect([card.ui.txtName.text, card.ui.txtValue.text, card.ui.btnReward.visible]).toEqual(['虚位以待', '', false]);
});

test('goals that can be claimed come first, those that have been last', () => {
  const states = [2, 0, 1, 1];
  const goals = [1, 2, 4, 3].map((aimID, index) => new BillboardAimInfo(aimID, null, '', states[index]));
  expect(sortGoals(goals).map(({ aimID }) => aimID)).toEqual([3, 4, 2, 1]);
});

test('three lines can be chosen, and nothing is saved before they are known', () => {
  const setting = showBlank(TopBubbleSetting);
  const { list, txtCount, btnSave } = setting.ui;
  const tap = (index: number) => {
    list.mouseHandler?.('click', index, null as never);
    frame.tick();
    return txtCount.text;
  };
  btnSave.emit('click');
  expect(requests()).toEqual(['CG_BUBBLE_QUERY']);
  push('GC_BUBBLE_QUERY', { bubbles: [1, 2, 3, 4].map((id) => ({ id, isChoose: id < 3 ? 1 : 0 })) });
  frame.tick();
  expect([tap(3), tap(2)]).toEqual(['(3/3)', '(3/3)']);
  expect(tip.mock.calls).toEqual([['最多只能选择3个']]);
  expect([tap(0), tap(2)]).toEqual(['(2/3)', '(3/3)']);
  btnSave.emit('click');
  btnSave.emit('click');
  expect(sent.splice(0).map(({ fields }) => fields)).toEqual([{ selectedIdxs: [2, 4, 3] }]);
  push('GC_BUBBLE_SET');
  expect(setting.isOpen).toBe(false);
});

test('hot heroes: an empty place does nothing, and the end is reported once', () => {
  const panel = showBlank(HotHeroPanel);
  const showBook = vi.spyOn(panels.HeroBookPanel, 'show').mockImplementation(() => {});
  push('GC_HOT_HERO_LOGIN', { adID: 9, heros: [{ heroID: 3014, heroBody: 3014 }], top3: [] });
  for (const box of [panel.ui.boxHero1, panel.ui.boxHero2]) box.emit('click');
  expect(showBook.mock.calls).toEqual([[3014]]);
  expect(panel.ui.player1.ui.txtName.text).toBe('虚位以待');
  panel.close();
  panel.close();
  expect(requests()).toEqual(['CG_COMMON_AD_CLOSE 9']);
});
