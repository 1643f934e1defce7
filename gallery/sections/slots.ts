import { urlItem } from '../../src/core/Skins';
import { BagModel } from '../../src/data/BagModel';
import { set } from '../../src/engine/set';
import type { EntryMarks } from '../../src/module/comp/entryMarks';
import { CLAIMED, claimMarks, READY } from '../../src/module/comp/feature/claims';
import { Grid } from '../../src/module/comp/grid/Grid';
import { CampStarInfo, ItemData, LonghunData, SuipianInfo, YufuInfo } from '../../src/net/wire/records';
import type { Page } from '../Page';

export const item = (fields: Partial<ItemData>): ItemData =>
  set(new ItemData(), { id: 501, icon: 501, mainType: 1, subType: 1, color: 3, cnt: 1, name: '聚灵丹' }, fields);

const pieces = (fields: Partial<SuipianInfo>) => Object.assign(new SuipianInfo(), fields);

const soul = (fields: Partial<LonghunData>) => Object.assign(new LonghunData(), { suit: 2, suitName: '苍龙' }, fields);

function slot(fields: Partial<ItemData>, settings: Partial<Grid> = {}, marks: EntryMarks = {}) {
  const made = set(new Grid(), settings);
  made.data = item(fields);
  made.marks = marks;
  return made.setSize(110, 110);
}

export function show(page: Page) {
  page.heading('Qualities');
  for (let color = 1; color <= 8; color++)
    page.add(String(color), slot({ color, icon: 500 + color, cnt: 10 ** color }));
  page.add('empty', new Grid().setSize(110, 110));

  page.heading('Kinds');
  const { SUB_HUNPO, SUB_PET, SHENBING, MAIN_FABAO, MAIN_ZHANJI, MAIN_LONGHUN } = BagModel;
  const hero = { subType: SUB_HUNPO, icon: 1004, color: 5, cnt: 30 };
  page.add('pieces of a hero', slot({ ...hero, suipian: pieces({ star: 5, camp: 4, color: 5, fullcnt: 50 }) }));
  const inBag = { ...hero, posType: BagModel.POS_BAG, suipian: pieces({ star: 3, camp: 5, fullcnt: 50 }) };
  page.add('in the bag', slot(inBag));
  page.add('of a pet', slot({ subType: SUB_PET, icon: 8007, color: 4, cnt: 12 }));
  page.add('of a weapon', slot({ subType: SHENBING, icon: 812, color: 6, cnt: 5 }));
  page.add('a treasure', slot({ mainType: MAIN_FABAO, subType: 2, color: 7, icon: 803, faBaoBiaoQian: 1 }));
  page.add('a skill', slot({ mainType: MAIN_ZHANJI, color: 4, icon: 1001 }));
  page.add(
    'a dragon soul',
    slot({ mainType: MAIN_LONGHUN, color: 6, icon: 809, longhun: soul({ qianghuaLv: 12, star: 3 }) }),
  );
  page.add('with levels', slot({ color: 5, level: 4, grade: 3, icon: 808 }));
  page.add('a talisman', slot({ color: 6, icon: 782, yufu: Object.assign(new YufuInfo(), { star: 7 }) }));
  page.add('of any camp', slot({ subType: SUB_HUNPO, color: 5, cnt: 5, campStarInfo: new CampStarInfo(0, 6) }));

  page.heading('Corner marks');
  for (let jiaobiao = 1; jiaobiao <= 5; jiaobiao++) page.add(String(jiaobiao), slot({ jiaobiao, color: jiaobiao + 2 }));

  page.heading('States');
  page.add('selected', slot({ color: 4 }, {}, { select: true }));
  page.add('grey', slot({ color: 6 }, {}, { gray: true, select: true }));
  page.add('locked', slot({ color: 2 }, {}, { lock: true }));
  page.add('to be claimed', slot({ color: 5, cnt: 200 }, {}, claimMarks(READY)));
  page.add('claimed', slot({ color: 5, cnt: 200 }, {}, claimMarks(CLAIMED)));
  page.add('a level', slot({ color: 5, cnt: 200 }, {}, { level: 12, heart: true }));
  page.add('a text', slot({ color: 5, cnt: 200 }, {}, { text: '第3天' }));
  page.add('without an item', new Grid().setSize(110, 110)).showPicture(urlItem(803), 6);
  page.add('an effect of its own', slot({ color: 7, effect: '600101' }));
  page.add('named', slot({ color: 5, name: '九转还魂丹' }, { showName: true }));
  page.add('a cost', slot({ color: 5, cnt: 12500 }, { showBagNum: true }));
  BagModel.attrItemChange(777, 123_456_789);
  page.add('a large one', slot({ id: 777, color: 5, cnt: 98_765_432 }, { showBagNum: true }));
  page.add('both', slot({ color: 5, cnt: 30 }, { showBagNum: true, showName: true }));
}
