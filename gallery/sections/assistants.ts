/*
 * Fills a page with the widgets of the assistant screens, fed with records made up on the spot.
 * `show` runs through steps, figures and roots and then builds the pets itself. `page.add` returns
 * the very node it was given, so a widget is usually placed first and filled afterwards; if that
 * changes its size, the resize event makes the sample and the page arrange themselves anew.
 */
import { List } from '../../src/engine/controls/List';
import { Node } from '../../src/engine/node';
import { set } from '../../src/engine/set';
import { AttrSteps } from '../../src/module/assistan/AttrSteps';
import { BookCard } from '../../src/module/assistan/BookCard';
import { CostLine } from '../../src/module/assistan/CostLine';
import { DetailFigure } from '../../src/module/assistan/DetailFigure';
import { AttrRises } from '../../src/module/assistan/linggen/AttrRises';
import { LinggenGrid } from '../../src/module/assistan/linggen/LinggenGrid';
import { LinggenPosition } from '../../src/module/assistan/linggen/LinggenPosition';
import { PetGrid } from '../../src/module/assistan/pet/PetGrid';
import { ShenweiSiming } from '../../src/module/assistan/pet/shenwei/ShenweiSiming';
import { StarStep } from '../../src/module/assistan/StarStep';
import { FigureView } from '../../src/module/comp/role/FigureView';
import { AttrPair, ItemData, LinggenInfo, PetBase } from '../../src/net/wire/records';
import type { Page } from '../Page';

/**
 * The value falls with the position: `attrs(0)` gives 900, 450 and 300 for the keys 101 to 103,
 * and `attrs(25)` gives 925, 475 and 325. Two calls thus differ by the same amount in each
 * attribute.
 */
const attrs = (more: number) => [101, 102, 103].map((key, index) => new AttrPair(key, 900 / (index + 1) + more));
const cost = (id: number, cnt: number) => Object.assign(new ItemData(), { id, icon: id, cnt });

function showSteps(page: Page) {
  page.heading('The next step');
  // The entry `[0]` leaves `next` undefined, which shows the widget with a present step and none
  // to follow.
  for (const [now, next] of [[0], [3, 4], [12, 13]]) page.add('stars', new StarStep()).show(now, next);
  page.add('attributes', set(new AttrSteps(), { color: '#d8d0bd' })).show(attrs(0), attrs(25));
  page.add('the last one', set(new AttrSteps(), { color: '#d8d0bd' })).show(attrs(0));
  page.add('one cost', new CostLine()).show([cost(281, 5)]);
  page.add('two costs', new CostLine()).show([cost(281, 5), cost(101, 24_000)]);
}

/** The list holds sixty, of whom only those in view are alive. */
function showFigures(page: Page) {
  page.heading('Figures');
  const figure = new DetailFigure().setPos(150, 240);
  // The figure goes into a node of fixed size, because the sample measures the node it is given.
  // At 150, 240 the figure stands in the middle, just above the lower edge of 250.
  page.add('answers a tap', new Node().setSize(300, 250)).addChild(figure);
  figure.setScale(0.4);
  figure.show({ body: 7614, first: 'attack' });
  const list = page.add('sixty', new List()).setSize(640, 480);
  // Cells of 160 fit four across and three down into 640 by 480. The handler below takes the
  // cell's first child for the figure, so nothing may be added before it.
  list.template = () => {
    const cell = new Node().setSize(160, 160);
    cell.addChild(new FigureView()).setPos(80, 140).setScale(0.22);
    return cell;
  };
  // Works from the index alone, so the array needs only a length and its entries may stay
  // undefined. Each third figure, from index 0 on, is still.
  list.renderHandler = (cell, index) =>
    (cell.children[0] as FigureView).show({ body: 7601 + index, still: index % 3 === 0 });
  list.array = Array.from({ length: 60 });
}

/** Six roots, one of them yet to come, and the places that each of them reaches. */
function showRoots(page: Page) {
  page.heading('Roots');
  // The position serves as the star, from 0 to 5, and star 0 is the gray one. The colour runs
  // along with it from 2 to 7.
  [7801, 7802, 7803, 7804, 7805, 7806].forEach((icon, star) => {
    const slot = page.add('', new LinggenGrid());
    slot.setData(Object.assign(new LinggenInfo(), { icon, star, color: 2 + star }));
    slot.gray = star === 0;
    // Both numbers stay within 1 to 8. The second goes 1, 4, 7, 2, 5, 8 over the six roots, so
    // that no two of them show the same places.
    page.add('', new LinggenPosition()).setData([1 + star, 1 + ((star * 3) % 8)]);
  });
  page.add('what the next star adds', new AttrRises().setSize(260, 0)).show(attrs(0), attrs(25));
}

export function show(page: Page) {
  showSteps(page);
  showFigures(page);
  showRoots(page);
  page.heading('Pets');
  // `fields` comes last and so wins over the defaults. Each call makes a new record, which keeps
  // one sample's changes out of the next.
  const pet = (fields: Partial<PetBase>) =>
    Object.assign(
      new PetBase(),
      { id: 7614, icon: 7614, color: 6, lv: 41, star: 6, faxiangLv: -1, name: '玄武' },
      fields,
    );
  for (const fields of [{}, { faxiangLv: 0 }, { faxiangLv: 12, star: 25, color: 7 }]) {
    page.add('', new PetGrid()).data = pet(fields);
  }
  for (const stage of [1, 4, 6, 9, 15]) page.add('', new ShenweiSiming()).setFaxiangLv(7611, stage);
  [0, 1, 2].forEach((status) => {
    // The three cards differ in `status`, which also serves as the needed star and as the number
    // in the caption. The next attributes are 40 higher each: 940, 490 and 340.
    const entry = { base: pet({}), attrs: attrs(0), nextAttrs: attrs(40), needStar: status, status };
    const picture = 'res/image/com/assistan/pet/7614.png';
    const look = {
      picture,
      saint: '',
      caption: `${status}星加成`,
      rise: () => {},
      answer: 'GC_PET_TUJIAN_UP',
    } as const;
    page.add('', new BookCard()).show(entry, look);
  });
}
