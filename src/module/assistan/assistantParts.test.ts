import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import type { SpineActor } from '../../core/actor/SpineActor';
import { panel } from '../../core/screen';
import { SubPanel } from '../../core/ui/BasePanel';
import { showBlank } from '../../core/ui/testing';
import { frame } from '../../engine/frame';
import { stage } from '../../engine/stage';
import { List, Node } from '../../engine/ui';
import { AttrPair, ItemData } from '../../net/wire/records';
import { FigureView } from '../comp/role/FigureView';
import { type HostTab, StateHost } from '../comp/tabs/StateHost';
import { AttrSteps } from './AttrSteps';
import { bonusLines, sortBook } from './bookRules';
import { CostLine } from './CostLine';
import { DetailFigure } from './DetailFigure';
import { StarStep } from './StarStep';
import { showOnly } from './showOnly';

fakeServer();

class First extends panel({ scene: 'first.scene', controls: {} }, SubPanel) {}
class Second extends panel({ scene: 'second.scene', controls: {} }, SubPanel) {}

const ask = [vi.fn(), vi.fn()];

class Host extends panel({ scene: 'host.scene' }, StateHost) {
  answer(tab: number) {
    this.showTab(tab);
  }

  protected override get rows(): HostTab[] {
    return [
      { ask: ask[0], page: () => First.getInstance() },
      { ask: ask[1], page: () => Second.getInstance(), asksOnce: true },
    ];
  }
}

const openPages = () => [First, Second].map((page) => page.getInstance().isOpen);

beforeEach(() => {
  Host.getInstance().close();
  for (const asked of ask) asked.mockClear();
});

test('a host shows the tab of the last answer, and nothing before it', () => {
  const host = Host.getInstance();
  host.answer(1);
  showBlank(Host);
  expect(openPages()).toEqual([false, true]);
  const opened = vi.spyOn(Second.getInstance(), 'open');
  host.answer(1);
  expect(opened, 'a page that is shown is not opened anew').not.toHaveBeenCalled();
  host.answer(0);
  expect(openPages()).toEqual([true, false]);
  host.onRefresh();
  expect(ask.map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
  host.close();
  expect(openPages()).toEqual([false, false]);
});

test('of 60 figures in a list only those in view are alive', () => {
  const list = stage.addChild(new List()).setSize(300, 400);
  list.template = () => new Node().setSize(300, 100).addChild(new FigureView()).parent!;
  const figureOf = (cell: Node) => cell.children[0] as FigureView;
  list.renderHandler = (cell, index) => figureOf(cell).show({ body: 1000 + index });
  list.array = Array.from({ length: 60 });
  const alive = () => list.cells.map((cell) => (figureOf(cell).children[0] as SpineActor).bodyID);
  expect(alive()).toEqual([1000, 1001, 1002, 1003]);
  const [first] = list.cells.map((cell) => figureOf(cell).children[0] as SpineActor);
  list.scrollTo(30);
  expect(alive()).toEqual([1030, 1031, 1032, 1033]);
  list.removeSelf();
  expect(first.runing).toBe(false);
  list.destroy();
});

test('a figure answers one tap in three seconds', () => {
  const figure = stage.addChild(new DetailFigure());
  figure.show({ body: 7, first: 'attack' });
  const play = vi.spyOn(figure, 'play');
  for (const ms of [0, 2999, 1]) {
    frame.tick(ms);
    figure.emit('click');
  }
  expect(play.mock.calls).toEqual([['attack'], ['attack']]);
  figure.destroy();
});

test('views of one scene: what another view shows goes', () => {
  const ui = { level: new Node(), star: new Node(), cost: new Node(), other: new Node() };
  showOnly(ui, ['level', 'star', 'cost'], ['star', false]);
  expect(Object.values(ui).map(({ visible }) => visible)).toEqual([false, true, false, true]);
});

test('costs, stars and attributes keep nothing of what was shown before', () => {
  const shown = (node: Node) => node.children.filter(({ visible }) => visible).map(({ x }) => Math.round(x));
  const costs = new CostLine();
  const cost = (id: number) => Object.assign(new ItemData(), { id, cnt: 5 });
  costs.show([cost(1), cost(2)]);
  expect(shown(costs)).toEqual([0, 140]);
  costs.show([cost(1)]);
  expect(shown(costs)).toEqual([90]);

  const stars = new StarStep();
  stars.show(0, 1);
  expect(shown(stars)).toHaveLength(3);
  stars.show(3);
  expect(shown(stars)).toEqual([(420 - 180) / 2]);

  const attrs = new AttrSteps();
  const texts = () => attrs.children.flatMap((part) => ('text' in part && part.text ? [part.text] : []));
  attrs.show([new AttrPair(101, 10), new AttrPair(102, 5)], [new AttrPair(101, 12), new AttrPair(102, 6)]);
  expect(texts()).toHaveLength(6);
  attrs.show([new AttrPair(101, 10)], [new AttrPair(101, 12)], true);
  expect(texts()).toEqual([expect.any(String), '10']);
});

test('the book: what can be done first, then by quality, then by id; a bonus with its next step', () => {
  const entry = (id: number, color: number, status: number) => ({
    base: { id, color, name: '' },
    attrs: [new AttrPair(101, 10), new AttrPair(102, 5), new AttrPair(103, 1)],
    nextAttrs: [new AttrPair(101, 15)],
    needStar: 1,
    status,
  });
  const book = sortBook([entry(1, 5, 0), entry(2, 7, 2), entry(3, 7, 0), entry(4, 3, 1)]);
  expect(book.map(({ base }) => base.id)).toEqual([4, 2, 3, 1]);
  const [raised, plain, ...more] = bonusLines(book[0]).split('<br/>');
  expect([raised.includes('(+5)'), plain.includes('+'), more]).toEqual([true, false, []]);
  expect(bonusLines({ ...book[0], needStar: 0 })).not.toContain('+');
});
