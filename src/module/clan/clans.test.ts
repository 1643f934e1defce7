import { beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { waive } from '../../core/askOnce';
import { Alert } from '../../core/ui/Alert';
import { FloatTip } from '../../core/ui/FloatTip';
import { isFresh } from '../../core/ui/freshPages';
import { blankWidget, showBlank, tap } from '../../core/ui/testing';
import { BagModel } from '../../data/BagModel';
import { RoleData } from '../../data/RoleData';
import { frame } from '../../engine/frame';
import { type CheckBox, Node } from '../../engine/ui';
import { outside } from '../../net/install';
import { MsgSender } from '../../net/MsgSender';
import { ItemData, RoleBase, UnionApplyMsgInfo, type UnionUpdateMemberMsgInfo } from '../../net/wire/records';
import { PlatformData } from '../channel/PlatformData';
import { assistWish, ClanWishes } from '../mainUI/chat/ClanWishes';
import '../mainUI/chat/ChatPanel';
import './ClanBuildPanel';
import './ClanPanel';
import './UnionDispatch';
import { ClanListPanel } from './ClanListPanel';
import { ClanPanel } from './ClanPanel';
import { ClanBattlePanel } from './clanBattle/ClanBattlePanel';
import { ClanBossBuyPanel } from './clanBoss/ClanBossBuyPanel';
import { ClanBossPanel } from './clanBoss/ClanBossPanel';
import { ClanFuLiPanel } from './clanFuli/ClanFuLiPanel';
import { ClanRedBagIcon } from './clanFuli/ClanRedBagIcon';
import { ClanApplySetDialog } from './clanHall/ClanApplySetDialog';
import { ClanHallPanel } from './clanHall/ClanHallPanel';
import { ClanMemberRow } from './clanHall/ClanMemberRow';
import { ClanNameModify } from './clanHall/ClanNameModify';
import { ClanHuntEndPanel } from './clanHunt/ClanHuntEndPanel';
import { ClanHuntPanel } from './clanHunt/ClanHuntPanel';
import { ClanMJPanel } from './clanMJ/ClanMJPanel';
import { GujianPanel } from './gujian/GujianPanel';

// Blank boxes have none of the parts that a scene gives them.
vi.spyOn(console, 'error').mockImplementation(() => {});
const { sent, push, said } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const ask = vi.spyOn(Alert.getInstance(), 'open').mockImplementation(() => {});
PlatformData.cur = new PlatformData();
/** Answers the last question with yes. */
const agree = () => ask.mock.calls.at(-1)![2]!();

const role = (uuid: string, zhandouli = 0) => ({ uuid, name: `<b>${uuid}`, zhandouli, lv: 50 });

beforeEach(() => {
  RoleData.data = Object.assign(new RoleBase(), role('me', 500));
  sent.length = 0;
  ask.mockClear();
  tips.mockClear();
});

describe('the hall', () => {
  const hall = showBlank(ClanHallPanel);
  const tell = (post: number, otherPost = 3) => {
    push('GC_UNION_HALL_QUERY', { myPost: post, applyRed: 0, isFirstJoin: 0 });
    push('GC_UNION_UPDATE_MEMBER_MSG', {
      list: [
        { roleBase: role('me'), post },
        { roleBase: role('ann'), post: otherPost },
      ],
    });
    frame.tick(0);
  };

  test('nobody loses his post by a slip: the player is asked, by name, and of two taps one counts', () => {
    tell(1);
    const members = hall.ui.listMembers.array as readonly UnionUpdateMemberMsgInfo[];
    const member = members.find(({ roleBase }) => roleBase.uuid === 'ann')!;
    // biome-ignore lint/complexity/useLiteralKeys: what a press on a row's button leads to
    hall['menu'].open(member, 1, 100);
    const { btnElder } = hall.ui;
    tap(btnElder);
    expect([said(), ask.mock.calls[0][1]]).toEqual([[], '是否确认任命【&lt;b&gt;ann】为长老？']);
    agree();
    expect(said()).toEqual(['CG_UNION_MEMBER_MAN 2 ann']);
    tap(btnElder);
    expect([said(), ask.mock.calls.length]).toEqual([[], 1]);

    tell(1, 2);
    // Asked before the answer came: the request would now dismiss her.
    agree();
    expect(said()).toEqual([]);
  });

  test('nobody gets the answer that another applicant was to have', () => {
    const row = blankWidget(ClanMemberRow);
    const { btnRefuse, btnAgree } = row.ui;
    const areFresh = (uuid: string) => {
      row.showApplicant(Object.assign(new UnionApplyMsgInfo(), { roleBase: role(uuid) }));
      return [btnRefuse, btnAgree].map((button) => isFresh(button));
    };
    areFresh('ann');
    frame.tick(400);
    expect([areFresh('ann'), areFresh('bo')]).toEqual([
      [false, false],
      [true, true],
    ]);
  });

  test('what holds for applicants can be changed, whether the server has told of it or not', () => {
    const choose = (box: CheckBox) => {
      tap(box);
      frame.tick(0);
      return [...said(), hall.ui.ckbAsk.selected];
    };
    expect(choose(hall.ui.ckbAsk)).toEqual(['CG_UNION_CHANGE_LIMIT 1 1', true]);
    push('GC_UNION_CHANGE_LIMIT_QUERY', { needLv: 60, needApproval: 1 });
    expect(choose(hall.ui.ckbFree)).toEqual(['CG_UNION_CHANGE_LIMIT 60 0', false]);
  });

  test('a change that the server refuses shows no longer', () => {
    push('GC_UNION_CHANGE_LIMIT_QUERY', { needLv: 60, needApproval: 0 });
    tap(hall.ui.ckbAsk);
    frame.tick(0);
    expect(hall.ui.ckbAsk.selected).toBe(true);
    push('GC_BROADCAST', { text: '权限不足' });
    // The page is told anew.
    frame.tick(300);
    tell(3);
    expect([hall.ui.ckbAsk.selected, hall.ui.ckbFree.selected]).toEqual([false, true]);
  });

  test('the level for applicants reaches the server as a number that it can read', () => {
    const { input, btnOK } = showBlank(ClanApplySetDialog, 60, 1).ui;
    input.text = '99999';
    input.emit('blur');
    tap(btnOK);
    expect(said()).toEqual(['CG_UNION_CHANGE_LIMIT 32767 1']);
  });
});

test('a clan gets its name from the server, which also says what it costs and whether it is a new one', () => {
  const present = { curName: '凌霄阁', curBannerID: 2 };
  push('GC_UNION_CHANGE_NAME_QUERY', { needItem: { id: 5, cnt: 300 }, bannerList: [1, 2], ...present });
  const naming = showBlank(ClanNameModify);
  naming.ui.input.text = ' ';
  tap(naming.ui.btnOK);
  expect([said(), tips.mock.calls]).toEqual([[], [['请输门派名称']]]);
  naming.ui.input.text = present.curName;
  tap(naming.ui.btnOK);
  tap(naming.ui.btnOK);
  expect([said(), naming.isOpen]).toEqual([['CG_UNION_CHANGE_NAME 凌霄阁 2'], true]);
  push('GC_UNION_CHANGE_NAME', { name: '凌霄阁', bannerID: 2 });
  expect(naming.isOpen).toBe(false);
});

test('the head of the hall tells of the members that its list shows, also when another leads them by now', () => {
  const hall = showBlank(ClanHallPanel);
  push('GC_UNION_MSG', { info: { unionBase: { presidentName: 'me', curCnt: 3, maxCnt: 30 } } });
  push('GC_UNION_UPDATE_MEMBER_MSG', {
    list: [
      { roleBase: role('me'), post: 3 },
      { roleBase: role('ann'), post: 1 },
    ],
  });
  frame.tick(0);
  expect([hall.ui.txtLeader.text, hall.ui.txtCount.text]).toEqual(['掌门：<b>ann', '门派成员：2/30']);
});

test('an objective is read from its own level on, however slow its answer is', () => {
  const book = showBlank(GujianPanel);
  push('GC_UNION_GUJIAN_ICON', {
    list: [
      { id: 1, lv: 2 },
      { id: 2, lv: 0 },
    ],
  });
  const tell = (id: number) =>
    push('GC_UNION_GUJIAN_QUERY', { info: { id, lv: id === 1 ? 2 : 0, maxLv: 3, lvInfo: [{ lv: 1 }, { lv: 2 }] } });
  tap(book.ui.item0);
  tell(1);
  for (let time = 0; time < 1000; time += 100) frame.tick(100);
  expect([book.ui.txtLv.text, book.ui.boxText.alpha]).toEqual(['2级', 1]);
  tap(book.ui.item1);
  // Nothing can be turned over yet, and what was read before is no longer to be seen.
  tap(book.ui.btnRight);
  expect(book.ui.boxText.alpha).toBe(0);
  tell(2);
  expect(book.ui.txtLv.text).toBe('1级');
});

test('whoever is let in while he looks for a clan sees it in the place of the list', () => {
  const hall = ClanHallPanel.getInstance();
  hall.close();
  push('GC_UNION_MSG', { info: { unionBase: { unionUuid: 'c2' } } });
  expect(hall.isOpen).toBe(false);
  const list = showBlank(ClanListPanel);
  // He watches a fight.
  list.visible = false;
  push('GC_UNION_MSG', { info: { unionBase: { unionUuid: 'c2' } } });
  expect([hall.isOpen, list.isOpen]).toEqual([false, false]);
  showBlank(ClanListPanel);
  push('GC_UNION_MSG', { info: { unionBase: { unionUuid: 'c2' } } });
  expect([hall.isOpen, list.isOpen]).toEqual([true, false]);
});

test('whoever waits for his clan with the list open enters it, and nobody is called there from a fight', () => {
  const courtyard = ClanPanel.getInstance();
  const busy = vi.spyOn(outside, 'isBusy').mockReturnValue(true);
  push('GC_UNION_ENTER');
  busy.mockRestore();
  expect(courtyard.isOpen).toBe(false);
  const list = showBlank(ClanListPanel);
  push('GC_UNION_ENTER');
  expect([courtyard.isOpen, list.isOpen]).toEqual([true, false]);
  courtyard.close();
});

test('whoever has founded a clan enters it, though nothing of the list is open any more', () => {
  const courtyard = ClanPanel.getInstance();
  MsgSender.CG_CREATE_UNION('长歌', 1, 1, 0);
  push('GC_UNION_ENTER');
  expect(courtyard.isOpen).toBe(true);
  courtyard.close();
});

test('of a packet that was empty already the details are all that comes: the next one can be taken', () => {
  const { imgPacket } = showBlank(ClanRedBagIcon).ui;
  for (const idx of [5, 6]) {
    push('GC_UNION_HONGBAO_ICON', { idx });
    tap(imgPacket);
    push('GC_UNION_HONGBAO_DETAIL_QUERY');
  }
  expect(said()).toEqual(['CG_UNION_HONGBAO_GET_DO 5 0', 'CG_UNION_HONGBAO_GET_DO 6 0']);
});

test('whoever leaves his clan keeps nothing of it', () => {
  push('GC_JION_UNION_MSG', { unionUuid: 'c1', unionName: '长歌||{1}' });
  expect([RoleData.data?.unionUuid, RoleData.unionName]).toEqual(['c1', '长歌||{1}']);
  push('GC_UNION_WISH_QUERY', { source: 0, list: [{ roleBaseSend: role('ann') }] });
  const hall = showBlank(ClanHallPanel);
  push('GC_UNION_CHANGE_LIMIT_QUERY', { needLv: 60, needApproval: 0 });
  push('GC_UNION_LEAVE');
  sent.length = 0;
  tap(hall.ui.ckbAsk);
  expect(said(), 'the level of the former clan').toEqual(['CG_UNION_CHANGE_LIMIT 1 1']);
  expect([RoleData.data?.unionUuid, RoleData.unionName, ClanWishes.notices, ClanWishes.isKnown]).toEqual([
    '',
    '',
    [],
    false,
  ]);
});

test('help raises the wish of whoever got it, wherever it was given, and a free one is gone', () => {
  const wish = (uuid: string) => ({ roleBaseSend: role(uuid), curCnt: 1, maxCnt: 5 });
  const cost = Object.assign(new ItemData(), { cnt: 30, name: '仙玉' });
  push('GC_UNION_WISH_QUERY', { source: 0, donateCnt: 1, donateCost: cost, list: [wish('ann'), wish('bob')] });
  expect(ClanFuLiPanel.getInstance().isOpen).toBe(false);
  push('GC_UNION_WISH_DONATE', { uuid: 'bob' });
  expect([ClanWishes.notices.map(({ curCnt }) => curCnt), ClanWishes.donateCnt]).toEqual([[1, 2], 0]);
  push('GC_UNION_WISH_DONATE', { uuid: 'bob' });
  expect(ClanWishes.donateCnt).toBe(0);
});

test('the last free help is given once, however slow the answer: the next one is paid, and asked for', () => {
  const cost = Object.assign(new ItemData(), { cnt: 30, name: '仙玉' });
  push('GC_UNION_WISH_QUERY', { source: 0, donateCnt: 1, donateCost: cost });
  assistWish('ann', new Node(), 1);
  assistWish('bob', new Node(), 1);
  expect([said(), ask.mock.calls.length]).toEqual([['CG_UNION_WISH_DONATE ann 1'], 1]);
  // Nothing has come of it: only the server knows whether the next one is still free.
  for (let second = 0; second < 20; second++) frame.tick(1000);
  said();
  assistWish('bob', new Node(), 1);
  expect([said(), ask.mock.calls.length]).toEqual([['CG_UNION_WISH_QUERY 1'], 1]);
  push('GC_UNION_WISH_QUERY', { source: 0, donateCnt: 1, donateCost: cost });
  assistWish('bob', new Node(), 1);
  expect(said()).toEqual(['CG_UNION_WISH_DONATE bob 1']);
  push('GC_UNION_WISH_DONATE', { uuid: 'bob' });
});

test('how a hunt has ended waits until the player looks', () => {
  const [hunt, end] = [ClanHuntPanel.getInstance(), ClanHuntEndPanel.getInstance()];
  const look = () => {
    MsgSender.CG_PANEL_OPEN(2241, '');
    push('GC_UNION_HUNT_QUERY', {});
    showBlank(ClanHuntPanel);
    const isTold = end.isOpen;
    end.close();
    hunt.close();
    return isTold;
  };
  push('GC_UNION_HUNT_RESULT', {});
  expect([look(), look()]).toEqual([true, false]);
});

test('an answer of the quiz counts once, and the next question comes even if the figure does not', () => {
  const quiz = ClanMJPanel.getInstance();
  MsgSender.CG_PANEL_OPEN(1015, '');
  const question = { question: '谁', select1: '甲', select2: '乙', right: 1 };
  push('GC_UNION_WUXINGJING_QUERY', { nowCopy: 3, leftTime: 60, question });
  showBlank(ClanMJPanel);
  push('GC_UNION_WUXINGJING_QUERY', { nowCopy: 3, leftTime: 60, question });
  frame.tick(0);
  sent.length = 0;
  tap(quiz.ui.btnLeft);
  agree();
  expect(said()).toEqual(['CG_UNION_WUXINGJING_SELECT 3 1']);
  tap(quiz.ui.btnRight);
  ask.mock.calls.at(-1)?.[2]?.();
  expect(said()).toEqual([]);
  for (let time = 0; time < 3200; time += 100) frame.tick(100);
  expect(said()).toEqual(['CG_PANEL_OPEN 1015  0']);
  waive('clan quiz');
  for (const nowCopy of [4, 5]) {
    push('GC_UNION_WUXINGJING_QUERY', { nowCopy, leftTime: 60, question });
    frame.tick(0);
    tap(quiz.ui.btnLeft);
  }
  expect(said()).toEqual(['CG_UNION_WUXINGJING_SELECT 4 1', 'CG_UNION_WUXINGJING_SELECT 5 1']);
});

test('attempts at the trial are offered again once those just bought are counted; a slain beast calls nobody', () => {
  const trial = showBlank(ClanBossPanel);
  const cost = Object.assign(new ItemData(), { id: 102, cnt: 50 });
  const tell = (hpRate: number) =>
    push('GC_UNION_BOSS_QUERY', { state: 1, lv: 1, hpRate, leftCnt: 1, leftBuyCnt: 5, cost });
  const owned = vi.spyOn(BagModel, 'getCountByID').mockReturnValue(1000);
  const offer = vi.spyOn(ClanBossBuyPanel.getInstance(), 'show');
  tell(5000);
  frame.tick(0);
  expect(trial.ui.imgPassed.visible, 'before anything is known of the beasts').toBe(false);
  push('GC_UNION_BOSS_LIST', { bossList: [{ lv: 1 }] });
  frame.tick(0);
  expect(trial.ui.redFight.visible).toBe(true);
  const dialog = showBlank(ClanBossBuyPanel);
  tap(dialog.ui.btnOK);
  tap(trial.ui.btnAdd);
  expect(offer).not.toHaveBeenCalled();
  tell(0);
  frame.tick(0);
  tap(trial.ui.btnAdd);
  expect([offer.mock.calls.length, trial.ui.redFight.visible]).toEqual([1, false]);
  // Whoever can't pay hears from the server what is missing.
  owned.mockReturnValue(10);
  said();
  tap(trial.ui.btnAdd);
  expect(said()).toEqual(['CG_UNION_BOSS_BUY 1']);
});

test('the war of clans may be told in any order, and takes the points at once', () => {
  const war = showBlank(ClanBattlePanel);
  const army = (uuid: string) => ({ name: uuid, star: 5, list: [{ roleBase: role(uuid, 300), star: 3 }] });
  push('GC_UNION_WAR_QUERY', { attacker: army('me'), defender: army('ann'), leftTime: 60, cnt: 3, maxCnt: 3 });
  push('GC_UNION_WAR_STATE', { state: 4, subState: 1 });
  frame.tick(0);
  expect([war.ui.btnFight.visible, war.ui.boxLists.visible]).toEqual([true, false]);
  tap(war.ui.btnFight);
  expect([war.ui.boxLists.visible, war.ui.txtOtherStar.text]).toEqual([true, '5']);
  push('GC_UNION_WAR_FIGHT_END', { defUnionStar: 3, defUuid: 'ann', defStar: 1, cnt: 2 });
  frame.tick(0);
  expect([war.ui.txtOtherStar.text, war.ui.listOther.array]).toMatchObject(['3', [{ star: 1 }]]);
  push('GC_UNION_WAR_STATE', { state: 5, subState: 1 });
  frame.tick(0);
  expect([war.ui.btnFight.visible, war.ui.boxLists.visible]).toEqual([false, false]);
});
