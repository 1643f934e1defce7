import { afterEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import type { BasePanel } from '../../../core/ui/BasePanel';
import { FloatTip } from '../../../core/ui/FloatTip';
import { showBlank } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { timers } from '../../../engine/timers';
import { Node } from '../../../engine/ui';
import type { ClientFields } from '../../../net/wire/messages';
import '../../assistan/dragonSoul/DragonSoulDispatch';
import { DragonSoulDrawPanel } from '../../assistan/dragonSoul/DragonSoulDrawPanel';
import { LinggenDrawPanel } from '../../assistan/linggen/LinggenDrawPanel';
import '../../assistan/linggen/LiugenDrawDispatch';
import { PetDrawCardPanel } from '../../assistan/pet/PetDrawCardPanel';
import '../../assistan/pet/RuyiPaintDispatch';
import { TianGongDrawPanel } from '../../assistan/shenbing/TianGongDrawPanel';
import '../../assistan/shenbing/TiangongDrawDispatch';
import { DrawCardList } from '../../drawCard/DrawCardList';
import { CommonRewardPanel } from '../../popup/CommonRewardPanel';
import { TianZunPanel } from '../../tianZun/TianZunPanel';
import '../../tianZun/TianzunDrawDispatch';
import '../../yunying/huodong/ActivityDispatch';
import { ThousandRafflePanel } from '../../yunying/fuli/thousandRaffle/ThousandRafflePanel';
import { CaiQuanPanel } from '../../yunying/huodong/caiQuan/CaiQuanPanel';
import { CaiQuanResult } from '../../yunying/huodong/caiQuan/CaiQuanResult';
import { MohuPanel } from '../../yunying/huodong/draws/MohuPanel';
import { TianciPanel } from '../../yunying/huodong/draws/TianciPanel';
import { GuoQingRotationPanel } from '../../yunying/huodong/guoQing/GuoQingRotationPanel';
import { LonggongRoundPanel } from '../../yunying/huodong/longgong/LonggongRoundPanel';
import { OpenServerGiftPanel } from '../../yunying/huodong/openServer/OpenServerGiftPanel';
import { WishCallPanel } from '../../yunying/huodong/wish/WishCallPanel';
import { HuangshenWuku } from '../../yunying/huodong/wuku/HuangshenWuku';
import { HuangshenWuku2 } from '../../yunying/huodong/wuku/HuangshenWuku2';
import { WukuRewardPanel } from '../../yunying/huodong/wuku/WukuRewardPanel';
import '../../yunying/YunyingDispatch';
import type { DrawPage } from './DrawPage';
import { DrawRun } from './DrawRun';

const { sent, push, cut } = fakeServer();
vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const complaints: unknown[] = [];
vi.spyOn(console, 'error').mockImplementation((complaint) => {
  // Buttons without a scene lack their parts.
  if (!String(complaint).includes('no fitting')) complaints.push(complaint);
});
// What shows results only notes them here: each call is one result that the player sees.
const common = vi.spyOn(CommonRewardPanel.getInstance(), 'show').mockImplementation(() => {});
const wuku = vi.spyOn(WukuRewardPanel.getInstance(), 'show').mockImplementation(() => {});
const heroes = vi.spyOn(DrawCardList.getInstance(), 'open').mockImplementation(() => {});
const guess = vi.spyOn(CaiQuanResult.getInstance(), 'arrive').mockImplementation(() => {});
const timesShown = () => [common, wuku, heroes, guess].reduce((sum, { mock }) => sum + mock.calls.length, 0);

/** Longer than any draw plays. */
const LONGEST = 7;
function pass(seconds: number) {
  for (let step = 0; step < seconds * 20; step++) frame.tick(50);
}

interface Draw {
  /** What the server tells of it before its page opens. */
  info: () => void;
  open: () => BasePanel;
  /** What the player presses on the page. */
  button: () => Node;
  /** Draws another number, but not at the same time. */
  other?: () => Node;
  asks: keyof ClientFields;
  result: () => void;
}

const prizes = [1, 2].map((index) => ({ index, item: { id: index, cnt: 1 } }));
const wheel = (panelID: number) => ({
  info: () => push('GC_ABS_ZHUANPAN_QUERY', { info: { absID: 1, panelID, list: prizes } }),
  asks: 'CG_ABS_ZHUANPAN_DRAW' as const,
  result: () => push('GC_ABS_ZHUANPAN_DRAW', { count: 1, panelID, rewards: [{ id: 1 }] }),
});

/** A draw on a tab of its own, for one or for ten. */
function onTab(open: () => DrawPage, asks: keyof ClientFields, result: () => void): Draw {
  let page: DrawPage;
  return {
    info: () => {},
    open() {
      page = open();
      return page;
    },
    button: () => page.ui.btnDraw1,
    other: () => page.ui.btnDraw2,
    ...{ asks, result },
  };
}
const items = [{ id: 1 }];

/** Every draw that is paid for: a new one adds its row. */
const draws: Record<string, Draw> = {
  'an arsenal': {
    ...wheel(2317),
    open: () => showBlank(HuangshenWuku),
    button: () => HuangshenWuku.getInstance().ui.btnOne,
  },
  'the other arsenal, ten at once': {
    ...wheel(2358),
    open: () => showBlank(HuangshenWuku2),
    button: () => HuangshenWuku2.getInstance().ui.btnTen,
  },
  "the feast's wheel": {
    ...wheel(2363),
    open: () => showBlank(GuoQingRotationPanel),
    button: () => GuoQingRotationPanel.getInstance().ui.btnOne,
  },
  'the strip with only two prizes': {
    ...wheel(2330),
    open: () => showBlank(OpenServerGiftPanel),
    button: () => OpenServerGiftPanel.getInstance().ui.btnOne,
  },
  'a wish for a hero': {
    info: () => push('GC_ABS_DRAWHERO_QUERY', { info: { absID: 1, panelID: 2301 } }),
    open: () => showBlank(WishCallPanel),
    button: () => WishCallPanel.getInstance().ui.btnTen,
    asks: 'CG_ABS_DRAWHERO_DO',
    result: () => push('GC_ABS_DRAWHERO_DO', { items: [{ id: 1 }], result: null }),
  },
  'the thousand draws': {
    info: () => push('GC_THOUSAND_DRAW_QUERY', { btnStatus: 1, count: 9 }),
    open: () => showBlank(ThousandRafflePanel),
    button: () => ThousandRafflePanel.getInstance().ui.btnDraw,
    asks: 'CG_THOUSAND_DRAW_DRAWCARD',
    result: () => push('GC_THOUSAND_DRAW_DRAWCARD_LIST', {}),
  },
  'rock, paper, scissors': {
    info: () => push('GC_ABS_FINGER_GUESS_QUERY', { absID: 1 }),
    open: () => showBlank(CaiQuanPanel),
    button: () => CaiQuanPanel.getInstance().ui.btnRock,
    asks: 'CG_ABS_FINGER_GUESS_DO',
    result: () => push('GC_ABS_FINGER_GUESS_DO', { absID: 1, result: 1 }),
  },
  'the palace, with a prize that lies nowhere': {
    info: () => push('GC_ABS_CAISHEN_ZHUANPAN_QUERY', { absID: 1, items: [{ id: 1, cnt: 1 }] }),
    open: () => showBlank(LonggongRoundPanel),
    button: () => LonggongRoundPanel.getInstance().ui.btnSpin,
    asks: 'CG_ABS_CAISHEN_ZHUANPAN_DO',
    result: () => push('GC_ABS_CAISHEN_ZHUANPAN_DO', { absID: 1, item: { id: 99, cnt: 1 } }),
  },
  'the palace, with a prize on the wheel': {
    info: () => push('GC_ABS_CAISHEN_ZHUANPAN_QUERY', { absID: 1, leftCnt: 1, items: prizes.map(({ item }) => item) }),
    open: () => showBlank(LonggongRoundPanel),
    button: () => LonggongRoundPanel.getInstance().ui.btnSpin,
    asks: 'CG_ABS_CAISHEN_ZHUANPAN_DO',
    result: () => push('GC_ABS_CAISHEN_ZHUANPAN_DO', { absID: 1, item: { id: 2, cnt: 1 } }),
  },
  'the blessings, fewer than ten': {
    info: () => push('GC_ABS_TIANCI_GIFT_QUERY', { absID: 1, list: [{ item: { id: 1 } }, { item: { id: 2 } }] }),
    open: () => showBlank(TianciPanel),
    button: () => TianciPanel.getInstance().ui.btnDraw,
    asks: 'CG_ABS_TIANCI_GIFT_DRAW',
    result: () => push('GC_ABS_TIANCI_GIFT_DRAW', { absID: 1, index: 2 }),
  },
  'the furnace whose fire burns up': {
    info: () => push('GC_ABS_MOHU_QUERY', { info: { absID: 1, list: [{ color: 1 }, { color: 2 }] } }),
    open: () => showBlank(MohuPanel),
    button: () => MohuPanel.getInstance().ui.btnTen,
    asks: 'CG_ABS_MOHU_DO',
    result: () => push('GC_ABS_MOHU_DO', { kind: 2, fires: [{ color: 1 }], items: [{ id: 1 }] }),
  },
  'the furnace without any fire': {
    info: () => push('GC_ABS_MOHU_QUERY', { info: { absID: 1, list: [] } }),
    open: () => showBlank(MohuPanel),
    button: () => MohuPanel.getInstance().ui.btnOne,
    asks: 'CG_ABS_MOHU_DO',
    result: () => push('GC_ABS_MOHU_DO', { kind: 1, items: [{ id: 1 }] }),
  },
  'the scroll of pets': onTab(
    () => showBlank(PetDrawCardPanel),
    'CG_RUYIPAINT_DO',
    () => push('GC_RUYIPAINT_DO', { items }),
  ),
  'the realm of roots': onTab(
    () => showBlank(LinggenDrawPanel),
    'CG_LIUGEN_DRAW_DO',
    () => push('GC_LIUGEN_DRAW_DO', { items }),
  ),
  'the sea of dragons': onTab(
    () => showBlank(DragonSoulDrawPanel),
    'CG_LONGTENGSEA_DO',
    () => push('GC_LONGTENGSEA_DO', { results: [{ type: 1, item: items[0] }] }),
  ),
  'the heavenly forge': onTab(
    () => showBlank(TianGongDrawPanel),
    'CG_TIANGONG_DRAW_DO',
    () => push('GC_TIANGONG_DRAW_DO', { items }),
  ),
  'the vault of treasures': onTab(
    () => showBlank(TianZunPanel),
    'CG_TIANZUNDRAW_DO',
    () => push('GC_TIANZUNDRAW_DO', { items }),
  ),
};

afterEach(() => {
  expect(complaints.splice(0)).toEqual([]);
  // Nothing runs on behind a closed page.
  const left = timers.list().filter(({ owner }) => owner instanceof Node && !owner.onStage);
  expect(left.map(({ owner, name }) => `${owner.constructor.name} ${name}`)).toEqual([]);
});

/** One draw from its first press on, with what the player can reach at each moment. */
class Try {
  paid = 0;
  private answered = 0;
  private page: BasePanel;
  private readonly sentBefore = sent.length;

  constructor(private readonly draw: Draw) {
    vi.clearAllMocks();
    draw.info();
    this.page = draw.open();
  }

  /** The button of the result that is seen, or that of the page. */
  press() {
    const [show] = [common, wuku].filter(({ mock }) => mock.calls.length);
    const [, onClose, , , again] = show?.mock.lastCall ?? [];
    if (!again) return this.draw.button().emit('click');
    if (show === common) onClose?.();
    again[2]();
  }

  answer() {
    this.answered++;
    this.draw.result();
  }

  /** The page has asked how things are. */
  tellAnew() {
    this.draw.info();
  }

  /** Two quick taps on what covers the page while it plays. */
  skip() {
    for (const _tap of [1, 2]) for (const run of this.runs) run.emit('click');
  }

  close() {
    this.page.close();
  }

  get asked() {
    return sent.slice(this.sentBefore).filter(({ name }) => name === this.draw.asks).length;
  }

  /** What is wrong now that all has had its time. */
  fault(paid: number) {
    const shown = timesShown();
    if (this.asked !== paid) return `paid ${this.asked} times instead of ${paid}`;
    if (shown > this.answered) return `shown ${shown} times after ${this.answered} answers`;
    if (this.page.isOpen && shown < this.answered) return `shown ${shown} times after ${this.answered} answers`;
    if (this.runs.length) return 'the page stays covered';
    // He has read what he has won, and goes on, on the page or from the city.
    for (const { mock } of [common, wuku]) mock.lastCall?.[1]?.();
    if (!this.page.isOpen) {
      this.draw.info();
      this.page = this.draw.open();
    }
    this.draw.button().emit('click');
    return this.asked === paid + 1 ? '' : 'the button is dead';
  }

  end() {
    this.draw.result();
    this.page.close();
    pass(2);
  }

  private get runs() {
    return this.page.children.filter((child) => child instanceof DrawRun && child.visible);
  }
}

/** How far the draw has come, and how often it has been paid for by then. */
const moments: [name: string, paid: number, reach: (draw: Try) => void][] = [
  ['asked', 1, (draw) => draw.press()],
  [
    'running',
    1,
    (draw) => {
      draw.press();
      draw.answer();
      pass(0.5);
    },
  ],
  [
    'shown',
    1,
    (draw) => {
      draw.press();
      draw.answer();
      pass(LONGEST);
    },
  ],
  [
    'asked again',
    2,
    (draw) => {
      draw.press();
      draw.answer();
      pass(LONGEST);
      draw.press();
    },
  ],
];
const isAwaited = (moment: string) => moment.startsWith('asked');

/** What happens then. An answer that is on its way comes late, unless the connection has taken it. */
const events: Record<string, (draw: Try, moment: string) => void> = {
  'he waits': (draw, moment) => {
    pass(3);
    if (isAwaited(moment)) draw.answer();
  },
  'he closes the page': (draw, moment) => {
    draw.close();
    pass(0.5);
    if (isAwaited(moment)) draw.answer();
  },
  'he skips it': (draw, moment) => {
    draw.skip();
    if (isAwaited(moment)) draw.answer();
    draw.skip();
  },
  'he is refused': (draw) => {
    push('GC_BROADCAST', { text: '' });
    draw.tellAnew();
    pass(5);
  },
  'the connection is lost': (draw) => {
    const restore = cut();
    pass(3);
    draw.skip();
    restore();
    draw.tellAnew();
  },
};

test.each(Object.entries(draws))('%s is paid once and shown once, whatever happens, and goes on', (_name, draw) => {
  const faults: string[] = [];
  for (const [moment, paid, reach] of moments) {
    for (const [event, happen] of Object.entries(events)) {
      const one = new Try(draw);
      reach(one);
      happen(one, moment);
      pass(LONGEST);
      const fault = one.fault(paid);
      if (fault) faults.push(`${moment}, ${event}: ${fault}`);
      one.end();
    }
  }
  expect(faults).toEqual([]);
});

test.each(Object.entries(draws))('%s is paid once for two quick taps, and for one who taps on', (_name, draw) => {
  const one = new Try(draw);
  for (const _tap of [1, 2]) one.press();
  draw.other?.().emit('click');
  pass(3);
  one.press();
  one.answer();
  if (!timesShown()) draw.button().emit('click');
  pass(LONGEST);
  expect(one.asked).toBe(1);
  // From what he has won, too.
  for (const _tap of [1, 2]) one.press();
  pass(3);
  one.answer();
  pass(LONGEST);
  expect([one.asked, timesShown()]).toEqual([2, 2]);
  one.end();
});
