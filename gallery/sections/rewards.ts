/*
 * Shows the controls for rewards, goals, chests, calendar days, passes and rankings in their
 * different states. One set of items and one ask callback feed nearly all of them, so taps on
 * different controls raise the same counter. The states OPEN, READY and CLAIMED run through the
 * sections and also serve as numbers for picking items and computing progress. Lists get their
 * template before their data.
 */
import { countDown } from '../../src/core/Countdown';
import { once } from '../../src/core/once';
import { CopyStyle } from '../../src/core/tables/CopyStyle';
import { getStamp } from '../../src/core/text';
import { List } from '../../src/engine/controls/List';
import { Node } from '../../src/engine/node';
import { set } from '../../src/engine/set';
import { ChestBar } from '../../src/module/comp/feature/ChestBar';
import { ClaimButton } from '../../src/module/comp/feature/ClaimButton';
import { claimSlot } from '../../src/module/comp/feature/claimSlot';
import { CLAIMED, OPEN, READY } from '../../src/module/comp/feature/claims';
import { DayCell } from '../../src/module/comp/feature/DayCell';
import { showGoals } from '../../src/module/comp/feature/goals';
import { PassTrack } from '../../src/module/comp/feature/PassTrack';
import { RewardRow } from '../../src/module/comp/feature/RewardRow';
import { Grid } from '../../src/module/comp/grid/Grid';
import { type Ranked, RankRow } from '../../src/module/comp/rank/RankRow';
import { TowerKingItem } from '../../src/module/tower/TowerKingItem';
import { MsgSender } from '../../src/net/MsgSender';
import { RoleBase, TowerKingTier } from '../../src/net/wire/records';
import { button, text } from '../looks';
import type { Page } from '../Page';
import { item } from './slots';

const role = (name: string, head: number) => set(new RoleBase(), { name, head, lv: 86, headFrame: 1 });

/**
 * Covers the uneven cases: a long name and server, a value that is text, a missing server, and
 * rank 100 with neither role nor value.
 */
const ranking: Ranked[] = [
  { rank: 1, role: role('青云', 1004), server: 'S12 万古长青', value: 1_286_500_000, title: '战力' },
  {
    rank: 2,
    role: role('一二三四五六七八九十甲乙丙丁', 1005),
    server: '一个名字特别长的服务器也不会跑到外面去',
    value: 98_400,
  },
  { rank: 3, role: role('听雨', 101), value: '通关九百九十九层' },
  { rank: 12, role: role('长歌', 1007), server: 'S3 听涛', value: 860 },
  { rank: 100 },
];

export function show(page: Page) {
  const heard = page.add('heard', text('-', { width: 400 }));
  let asked = 0;
  // Counts, sends a message and shows the count, so a control that asks twice gives itself away.
  // The message is a heart beat, not a claim.
  const ask = () => {
    asked++;
    MsgSender.CG_HEART_BEAT();
    heard.text = `asked ${asked} times`;
  };

  page.heading('A reward in its row');
  page.add('to come', new ClaimButton()).show(OPEN, { go: () => set(heard, { text: 'go' }) });
  page.add('earned', new ClaimButton()).show(READY, { claim: ask });
  page.add('claimed', new ClaimButton()).show(CLAIMED);

  const row = page.add('in a list, with its items', new RewardRow());
  // The colour follows from the icon: 101 and 501 give 2, 102 gives 3.
  const items = [101, 102, 501].map((icon) => item({ id: icon, icon, cnt: 20, color: 1 + (icon % 5) }));
  row.show({ title: '通关10层', items, state: READY, claim: ask });

  page.heading('Goals, slots that claim, chests on a bar');
  const states = [OPEN, READY, CLAIMED];
  const goals = page.add('claimable first, claimed last', new List().setSize(560, 454));
  goals.spaceY = 8;
  goals.template = () => new RewardRow();
  // Progress is computed from the state: 0 gives 0 of 3, 1 gives 3 of 3, 2 gives 6 of 3. The state
  // is also the key, which works because each occurs once.
  const goalOf = (state: number) => ({ key: state, text: '参与仙山寻宝', now: state * 3, need: 3, items, state });
  showGoals(goals, states.map(goalOf), { claim: ask, go: () => set(heard, { text: 'go' }) });
  // The state doubles as an index into the three items, so it has to lie between 0 and 2.
  for (const state of states) claimSlot(page.add(`state ${state}`, new Grid()), items[state], state, { claim: ask });
  const toBuy = () => set(heard, { text: 'buy it first' });
  claimSlot(page.add('locked', new Grid()), items[0], READY, { claim: ask, lock: toBuy });

  // States fall as needs rise: 2 for 100, 1 for 300 and 0 for 900, which fits a value of 420 or
  // 600.
  const chests = [100, 300, 900].map((need, index) => ({ need, items, state: 2 - index }));
  const picture = (isOpen: boolean) => `ui/com/dailyTask/img_baoxiang_ri${isOpen ? '_kai' : ''}.png`;
  // Puts the bar in a holder of w by h, which leaves room around it for the chests. It returns the
  // bar and not the holder, so that show can be chained.
  const onStage = (bar: ChestBar, [width, height]: number[], x: number, y: number, [w, h]: number[]) => {
    page.add('', new Node().setSize(w, h)).addChild(bar.setPos(x, y).setSize(width, height));
    return bar;
  };
  onStage(new ChestBar(), [560, 18], 0, 90, [640, 150]).show(420, chests, { picture }, { claim: ask });
  // Three stretches of 180 make 540, within the bar's 560. Value and chests match the bar above,
  // so the two can be compared.
  const even = { stretches: [180, 180, 180], size: 84 };
  onStage(new ChestBar(), [560, 18], 0, 100, [640, 150]).show(420, chests, even, { claim: ask });
  const upright = { picture, isUpright: true, text: (need: number) => `${need}波` };
  onStage(new ChestBar(), [18, 400], 30, 40, [200, 470]).show(600, chests, upright, { claim: ask });

  page.heading('Days of a calendar');
  for (const state of states) {
    const gift = { text: `第${state + 1}天`, item: items[state], state, mark: state ? '' : '可再领' };
    page.add(`state ${state}`, new DayCell()).show(gift, { claim: ask, answer: 'GC_LOGINSIGN_QUERY' });
  }

  page.heading('A pass');
  const tiers = Array.from({ length: 12 }, (_, index) => {
    const slotsOf = (count: number, state: number) => items.slice(0, count).map((shown) => ({ item: shown, state }));
    // Only the first three tiers have an entry; from the fourth on the index yields undefined and
    // ?? puts in OPEN. With a value of 350, the tiers at 100, 200 and 300 are the ones reached.
    const state = [CLAIMED, CLAIMED, READY][index] ?? OPEN;
    // The free side has one item, the paid side one or two in turn. For the paid side a state of
    // zero stays zero and another becomes READY, so a tier claimed on the free side can still be
    // claimable on the paid one.
    return { value: 100 * (index + 1), free: slotsOf(1, state), paid: slotsOf(1 + (index % 2), state && READY) };
  });
  const standing = page.add('its paid side locked', new PassTrack().setSize(640, 460));
  standing.show({ tiers, value: 350, isLocked: true }, {}, { claim: ask });
  const lying = page.add('from left to right', new PassTrack().setSize(640, 460));
  lying.show({ tiers, value: 350, isLocked: false }, { isLying: true, step: 126 }, { claim: ask });

  page.heading('The looks of progress passes');
  const tier = set(new TowerKingTier(), { value: 10, items, itemsBuy: items, state: READY });
  // Object keys are strings, so they are turned into numbers before they serve as the type. The
  // same tier goes to each cell, which leaves the style as the only difference.
  for (const type of Object.keys(CopyStyle.styleDict).map(Number)) {
    page.add(`style ${type}`, new TowerKingItem()).setData(tier, 15, true, type);
  }

  page.heading('Asks once, then waits');
  // Takes the button that add returns and wraps ask, so that repeated taps can be held back.
  once(page.add('for an answer, 3 seconds at most', button('购买')), ask);
  const time = page.add('until it is over', text('', { width: 260 }));
  countDown(time, getStamp(12), { text: '剩余时间：{1}', over: '已结束' });

  page.heading('Rankings');
  const place = page.add('rows, and the own rank', new Node().setSize(640, 620));
  const list = place.addChild(new List()).setSize(640, 510);
  list.spaceY = 6;
  list.template = () => new RankRow();
  // Template and handler are in place before the array is assigned, so rows made from it can be
  // filled at once.
  list.renderHandler = (row: RankRow, index) => row.show(ranking[index]);
  list.array = ranking;
  // Stands outside the list, 10 px below its 510, and so does not scroll with it. isOwn is set
  // before show; rank and value are 0 here, not left out.
  const own = place.addChild(new RankRow()).setPos(0, 520);
  own.isOwn = true;
  own.show({ rank: 0, role: role('我自己', 102), server: 'S12 万古长青', value: 0, title: '战力' });
}
