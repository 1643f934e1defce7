import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { panels } from '../../../core/screen';
import { blankWidget } from '../../../core/ui/testing';
import { Press } from '../../../engine/input';
import { set } from '../../../engine/set';
import { List, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { routes } from '../../../net/routes';
import { ItemData } from '../../../net/wire/records';
import { Grid } from '../grid/Grid';
import { type BarScale, chestPlaces, filledLength } from './chestPlaces';
import { claimSlot } from './claimSlot';
import { CLAIMED, OPEN, READY } from './claims';
import { type Goal, showGoals } from './goals';
import type { RewardLine, RewardRow } from './RewardRow';

const { sent, push } = fakeServer();
routes({ GC_CDK() {} });
const item = set(new ItemData(), { id: 7, cnt: 1 });

beforeEach(() => {
  sent.length = 0;
});

test('a slot claims once until the answer, and its tap leaves the row around it alone', () => {
  const openTip = vi.spyOn(panels.ItemTip, 'open').mockImplementation(() => {});
  const slot = blankWidget(Grid);
  const day = new Node();
  day.addChild(slot);
  const onDay = vi.fn();
  const tap = () => {
    const press = new Press(slot, 0, 0);
    for (const node of [slot, day]) if (!press.isStopped) node.emit('click', press);
  };
  const refuse = vi.fn();
  const show = (state: number, lock?: () => void) =>
    claimSlot(slot, item, state, { claim: () => MsgSender.CG_LOGINSIGN_GET(1), answer: 'GC_CDK', lock });
  day.onClick = onDay;

  show(READY);
  tap();
  show(READY);
  tap();
  expect(sent).toHaveLength(1);
  push('GC_CDK');
  tap();
  expect(sent).toHaveLength(2);
  show(READY, refuse);
  expect(slot.marks).toMatchObject({ glow: false, lock: true });
  tap();
  expect(refuse).toHaveBeenCalledOnce();
  show(OPEN);
  tap();
  expect([sent.length, openTip.mock.calls.length, onDay.mock.calls.length]).toEqual([2, 1, 0]);
});

test('goals: claimable first, then by key; the way on closes the hub before it asks', () => {
  const list = new List();
  const goal = (key: number, state: number, panelID = 0): Goal => ({ key, state, panelID, text: 'x', items: [] });
  const hub = { close: vi.fn(() => expect(sent).toHaveLength(0)) };
  showGoals(list, [goal(4, CLAIMED), goal(3, OPEN, 1061), goal(2, OPEN), goal(1, READY)], { claim() {}, from: hub });
  expect(list.array.map((shown) => (shown as Goal).key)).toEqual([1, 2, 3, 4]);

  const lineOf = (shown: Goal) => {
    const show = vi.fn<(line: RewardLine) => void>();
    list.renderHandler?.({ show } as unknown as RewardRow, 0, shown);
    return show.mock.calls[0][0];
  };
  expect(lineOf(goal(2, OPEN)).go).toBeUndefined();
  lineOf(goal(3, OPEN, 1061)).go?.();
  expect(hub.close).toHaveBeenCalledOnce();
  expect(sent).toMatchObject([{ name: 'CG_PANEL_OPEN', fields: { panelID: 1061 } }]);
});

const chests = (needs: number[], states: number[] = []) => needs.map((need, i) => ({ need, state: states[i] ?? OPEN }));

test.each<[string, number, ReturnType<typeof chests>, BarScale, number[], number]>([
  ['where its goal is', 150, chests([100, 300]), {}, [200, 600], 300],
  ['never beyond the last', 999, chests([100, 300]), { inset: [10, 90] }, [176.7, 510], 510],
  ['up to its 0 from the start', 0, chests([100, 300]), { inset: [10, 90] }, [176.7, 510], 10],
  ['evenly between uneven goals', 53, chests([6, 100]), { stretches: [42, 100] }, [42, 142], 92],
  ['as far as the server says', 0, chests([6, 100], [READY]), { stretches: [42, 100] }, [42, 142], 42],
  ['equal goals', 5, chests([5, 5]), {}, [600, 600], 600],
  ['goals of nothing', 0, chests([0, 0]), {}, [0, 0], 0],
  ['no chests', 7, [], {}, [], 0],
])('chests on a bar: %s', (_, value, shown, scale, places, length) => {
  const found = chestPlaces(shown, 600, scale);
  expect(found.map((place) => Math.round(place * 10) / 10)).toEqual(places);
  expect(filledLength(value, shown, found, scale.inset?.[0])).toBeCloseTo(length);
});
