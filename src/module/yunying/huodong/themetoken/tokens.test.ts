import { beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../../protocol/fakeServer';
import { panels } from '../../../../core/screen';
import { FloatTip } from '../../../../core/ui/FloatTip';
import { PanelManager } from '../../../../core/ui/PanelManager';
import { showBlank, tap } from '../../../../core/ui/testing';
import { frame } from '../../../../engine/frame';
import type { List } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import { PlatformData } from '../../../channel/PlatformData';
import { Grid } from '../../../comp/grid/Grid';
import '../../../gcld/GcldDispatch';
import '../../../popup/CommonBuyPanel';
import '../../chongzhi/PayHelper';
import { ThemetokenGetPanel } from './ThemetokenGetPanel';
import { ThemetokenJHSPanel } from './ThemetokenJHSPanel';
import { ThemetokenPanel } from './ThemetokenPanel';
import { ThemetokenRewardPanel } from './ThemetokenRewardPanel';
import './ThemetokenTaskPanel';
import './ThemeTokenDispatch';
import { firstSeen, listLength, reachedLength } from './trackRules';

PlatformData.cur = new PlatformData();
const { sent, bring, push, said, cut } = fakeServer();
const tiersOf = (...needs: number[]) => needs.map((needProcess) => ({ needProcess }));

test.each([
  [[100, 200, 300], 0, 0, 0],
  [[100, 200, 300], 50, 28, 28],
  [[100, 200, 300], 150, 128, 128],
  [[100, 200, 300], 300, 317, 315],
  [[100, 300, 300], 300, 317, 315],
  [[], 50, 0, -63],
])('tiers of %j with %i points: a bar of %i, and of %i in the list', (needs, points, length, inList) => {
  const tiers = tiersOf(...needs);
  expect([reachedLength(tiers, points), listLength(tiers, points)]).toEqual([length, inList]);
});

test('the list opens three tiers before the next one', () => {
  const tiers = tiersOf(1, 2, 3, 4, 5, 6);
  expect([0, 3, 9].map((points) => firstSeen(tiers, points))).toEqual([0, 0, 2]);
});

describe('the pass', () => {
  const page = ThemetokenPanel.getInstance();
  const reward = { id: 7 };
  const tiers = (status: number) => [{ needProcess: 100, status, rewardFree: [reward], rewardLock: [reward] }];
  const track = (more = {}) => ({
    ad: 1,
    list: tiers(1),
    nowProcess: 150,
    startTime: 0,
    endTime: 50,
    buyJHS: 0,
    ...more,
  });
  const asked = (type: number) => `CG_THEMETOKEN_QUERY ${type}`;
  const openWith = (more = {}) => {
    MsgSender.CG_THEMETOKEN_QUERY(1);
    bring('GC_THEMETOKEN_REWARD_QUERY', track(more));
    showBlank(ThemetokenPanel);
    showBlank(ThemetokenRewardPanel).ui.track.setSize(600, 400);
    page.redraw();
    said();
  };
  const slots = () => {
    const [tier] = (ThemetokenRewardPanel.getInstance().ui.track.children[0] as List).cells;
    return tier.children.filter((part) => part instanceof Grid);
  };

  beforeEach(() => {
    for (const panel of [page, ThemetokenJHSPanel.getInstance(), ThemetokenGetPanel.getInstance()]) panel.close();
    sent.length = 0;
  });

  test('opens with the answer, which is not asked for again', () => {
    MsgSender.CG_THEMETOKEN_QUERY(1);
    bring('GC_THEMETOKEN_REWARD_QUERY', track());
    expect([page.isOpen, said()]).toEqual([true, ['CG_THEMETOKEN_QUERY 1']]);
  });

  test('a claim takes everything once, offers the rest, and asks for the track anew', () => {
    openWith();
    const [free, paid] = slots();
    for (const slot of [free, free, paid]) tap(slot);
    expect(said()).toEqual(['CG_THEMETOKEN_REWARD_GET']);
    push('GC_THEMETOKEN_REWARD_GET', { items: [reward], moreItems: [reward], buyItems: [{ buyID: 5 }] });
    expect([ThemetokenGetPanel.getInstance().isOpen, said()]).toEqual([true, ['CG_THEMETOKEN_QUERY 1']]);
    tap(showBlank(ThemetokenGetPanel).ui.btnBuy);
    expect(said()).toEqual(['CG_THEMETOKEN_QUERY 4']);
  });

  test('paid rewards are claimed once the pass is unlocked', () => {
    openWith({ list: tiers(2), buyJHS: 0 });
    tap(slots()[1]);
    expect(said()).toEqual([]);
    push('GC_THEMETOKEN_REWARD_QUERY', track({ list: tiers(2), buyJHS: 1 }));
    tap(slots()[1]);
    expect(said()).toEqual(['CG_THEMETOKEN_REWARD_GET']);
  });

  test('what was paid for while the line was down is offered no more', () => {
    const dialog = showBlank(ThemetokenJHSPanel);
    dialog.close();
    openWith();
    ThemetokenRewardPanel.getInstance().onBuy();
    push('GC_THEMETOKEN_JHS_QUERY');
    expect(said(), 'the press may have replaced what the pass had just asked').toEqual([4, 1].map(asked));
    push('GC_THEMETOKEN_REWARD_QUERY', track());
    expect(dialog.isOpen).toBe(true);
    cut()();
    expect(said(), 'only the pass knows').toEqual([asked(1)]);
    push('GC_THEMETOKEN_REWARD_QUERY', track({ buyJHS: 1 }));
    push('GC_THEMETOKEN_JHS_QUERY');
    expect([page.track.isUnlocked, dialog.isOpen]).toEqual([true, false]);
  });

  test('nor is it to whoever asks for it before he hears that it is paid', () => {
    openWith();
    ThemetokenRewardPanel.getInstance().onBuy();
    push('GC_THEMETOKEN_REWARD_QUERY', track({ buyJHS: 1 }));
    push('GC_THEMETOKEN_JHS_QUERY');
    const dialog = showBlank(ThemetokenJHSPanel);
    push('GC_THEMETOKEN_REWARD_QUERY', track({ buyJHS: 1 }));
    expect([dialog.isOpen, dialog.ui.price.visible]).toEqual([true, false]);
  });

  test('what comes for the pass of the war does not disturb that of the event', () => {
    openWith();
    push('GC_GCLD_FLAG_REWARD_QUERY', { ad: 9, list: [] });
    expect([page.actType, page.track.ad]).toEqual([1, 1]);
  });

  test('the war has a fourth tab, and its own page to unlock it', () => {
    MsgSender.CG_GCLD_FLAG_QUERY(4);
    bring('GC_GCLD_FLAG_TASK_QUERY', {
      type: 4,
      taskList: [
        { id: 2, status: 0 },
        { id: 1, status: 1 },
      ],
    });
    showBlank(ThemetokenPanel);
    expect([page.tabType, page.tasks.get(4)?.map(({ id }) => id)]).toEqual([4, [1, 2]]);
    push('GC_GCLD_FLAG_TASK_GET', { type: 3, id: 1 });
    expect(page.tasks.get(4)?.[0].status).toBe(1);
    push('GC_GCLD_FLAG_TASK_GET', { type: 4, id: 1 });
    expect(page.tasks.get(4)?.[0].status).toBe(2);
    expect(said().at(-1)).toBe('CG_GCLD_FLAG_QUERY 1');
    ThemetokenRewardPanel.getInstance().onBuy();
    expect(said()).toEqual(['CG_GCLD_FLAG_QUERY 5']);
  });

  test('points that were bought show on the track', () => {
    openWith();
    const open = vi.spyOn(panels.CommonBuyPanel, 'open').mockImplementation((_goods, onBuy) => onBuy?.(20));
    bring('GC_THEMETOKEN_BUY_PROCESS_QUERY', { price: { id: 102, cnt: 10 }, maxCnt: 30 });
    expect([open.mock.lastCall?.slice(3), said()]).toEqual([[102, 10, 0, 30], ['CG_THEMETOKEN_BUY_PROCESS_DO 20 1']]);
    PanelManager.checkRefresh();
    expect(said()).toEqual(['CG_THEMETOKEN_QUERY 1']);
    const tip = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
    bring('GC_THEMETOKEN_BUY_PROCESS_QUERY', { price: { id: 102, cnt: 10 }, maxCnt: 0 });
    expect([open.mock.calls.length, tip.mock.lastCall]).toEqual([1, ['超出可购买上限']]);
  });

  test('its first tab has a name as soon as the track has told which pass it is', () => {
    const name = () => page.act.tabs(page.track.ad)[0];
    openWith();
    page.close();
    MsgSender.CG_GCLD_FLAG_QUERY(2);
    bring('GC_GCLD_FLAG_TASK_QUERY', { type: 2 });
    page.close();
    MsgSender.CG_THEMETOKEN_QUERY(2);
    bring('GC_THEMETOKEN_TASK_QUERY', { type: 2 });
    frame.tick();
    const early = name();
    bring('GC_THEMETOKEN_REWARD_QUERY', track({ ad: 2 }));
    frame.tick();
    expect([early, name()]).toEqual(['', '太乙仙令']);
  });
});
