import { expect, test, vi } from 'vitest';
import { stage } from '../../../engine/stage';
import { List, Node } from '../../../engine/ui';
import { HeroSimple, ReadyHero } from '../../../net/wire/records';
import { HeroHeadBlood } from './HeroHeadBlood';
import { HeroHeadListBlood } from './HeroHeadListBlood';

function hero(hp: number, hpMax: number) {
  return Object.assign(new HeroSimple(), { hp, hpMax });
}

function makeHead() {
  const owner = new Node().setSize(130, 146);
  for (const name of ['herohead', 'jinduDi', 'jindu']) owner.addChild(new Node()).name = name;
  Object.assign(owner.children[0], { setLink: vi.fn(), setLock: vi.fn() });
  owner.addScript(new HeroHeadBlood());
  return owner;
}

const barOf = (owner: Node) => {
  const { width, visible } = owner.childByName('jindu')!;
  return { width, visible };
};

test('the bar shows the health, but no stump of it', () => {
  const owner = makeHead();
  const head = owner.getComponent(HeroHeadBlood)!;
  const bars = [hero(5, 100), hero(6, 100), hero(9, 9), hero(0, 0), null].map((shown) => {
    head.data = shown;
    return barOf(owner);
  });
  expect(bars).toEqual([
    { width: 5, visible: false },
    { width: 6, visible: true },
    { width: 110, visible: true },
    { width: 0, visible: false },
    { width: 0, visible: false },
  ]);
  expect(head.showJinDu).toBe(false);
});

test('a list fills its cells, unless the panel does so itself', () => {
  const ready = Object.assign(new ReadyHero(), { heroSimple: hero(1, 2) });
  for (const own of [undefined, vi.fn()]) {
    const list = new List().setSize(520, 560);
    list.template = makeHead;
    const script = list.addScript(new HeroHeadListBlood());
    if (own) script.renderHandler = own;
    stage.addChild(list);
    script.dataSource = [hero(9, 9), ready];
    expect(list.cells.map((cell) => barOf(cell).width)).toEqual(own ? [0, 0] : [110, 55]);
    list.removeSelf();
    expect(list.array).toEqual([]);
  }
});
