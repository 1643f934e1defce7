/*
 * Sets up small games with data made by hand, so that they can be tried on a page. Marbles are
 * split in two: a run that holds the rules' input, and a field that shows the run and hears from
 * it through callbacks. The bird needs no such pair and simply begins again whenever a flight is
 * over.
 */
import { Node } from '../../src/engine/node';
import { set } from '../../src/engine/set';
import { BirdField } from '../../src/module/copy/flappybird/BirdField';
import { FruitNinjaTrail } from '../../src/module/copy/fruitninja/FruitNinjaTrail';
import { FruitNinjaWeapon } from '../../src/module/copy/fruitninja/FruitNinjaWeapon';
import { Ball2048 } from '../../src/module/copy/game2048/Ball2048';
import { SixRuyiGrid } from '../../src/module/copy/game2048/SixRuyiGrid';
import { MarbleField } from '../../src/module/copy/marble/MarbleField';
import { MarbleRun } from '../../src/module/copy/marble/MarbleRun';
import { FruitNinjaInfo, MarbleGameInfo, MarbleUnitInfo, SixRuyiLvInfo } from '../../src/net/wire/records';
import type { Page } from '../Page';

/**
 * `more` is spread last, so the unit with a scale of 70 replaces the usual 26.
 */
const unit = (unitType: number, x: number, more: Partial<MarbleUnitInfo>) =>
  set(new MarbleUnitInfo(), { unitType, x, y: 130, curHp: 9, maxHp: 9, bodyRadius: 42, scale: 26, ...more });

export function show(page: Page) {
  page.heading('Marbles: drag the ball, and let go');
  const monster = { body: 505010, bodyPy: 36, bodyHeight: 104 };
  const list = [unit(2, 130, monster), unit(2, 420, monster), unit(3, 280, { icon: 3, effect: 2, scale: 70 })];
  const info = set(new MarbleGameInfo(), { x: 278, y: 420, maxCnt: 99, list });
  const field = page.add('', new MarbleField().setSize(556, 780));
  // The field must exist before the run, whose callbacks reach into it, and the run before
  // `field.show`. Nothing happens here on `rest` and `over`.
  const run = new MarbleRun(info, {
    hit: (met) => field.hit(met),
    pick: (met) => field.pick(met),
    rest: () => {},
    over: () => {},
  });
  field.show(run, () => {});

  page.heading('Balls that merge');
  // The levels are given to the class before the first ball is made. Keep them in step with the
  // levels in the loop below.
  SixRuyiGrid.GC_SIXRUYI_INFO([1, 2, 3].map((lv) => set(new SixRuyiLvInfo(), { lv, icon: lv })));
  for (const level of [1, 2, 3]) page.add(`level ${level}`, new Ball2048(level));

  page.heading('Fruit: the weapons, and the light of a blade');
  const weapon = set(new FruitNinjaInfo(), { weaponID: 1, weaponIcon: 1, pointRate: 15_000, price: 50 });
  for (const isChosen of [false, true]) {
    page.add(isChosen ? 'chosen' : '', new FruitNinjaWeapon().setSize(200, 260)).show(weapon, isChosen);
  }
  const layer = page.add('draw a line', new Node().setSize(640, 200));
  layer.graphics.rect(0, 0, 640, 200, '#2f4558');
  layer.addScript(new FruitNinjaTrail()).enabled = true;

  page.heading('A bird: tap to lift it');
  const sky = page.add('', new BirdField().setSize(640, 900));
  sky.graphics.rect(0, 0, 640, 900, '#a98290');
  // `over` is this same function, so the end of a flight starts the next one on the same field.
  const fly = () => sky.begin({ gaps: [{ weight: 1, y: 0 }], score: () => {}, over: fly });
  fly();
}
