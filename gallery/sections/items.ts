/*
 * Shows counters, costs, rows, grids and places for treasures inside one scene that is loaded by
 * name, then buttons that open the panels of a single item. The bag is filled first, as counters
 * and costs are about what is owned. When the scene arrives, building it fills a map of named
 * nodes, from which four functions pick theirs and hand them data. Taps, the stick and the panels'
 * answers all report through one function to one line of text.
 */
import { panels } from '../../src/core/panel';
import { BagModel } from '../../src/data/BagModel';
import { Node } from '../../src/engine/node';
import { buildScene, type Vars } from '../../src/engine/scene/build';
import { scenes } from '../../src/engine/scene/store';
import type { Script } from '../../src/engine/script';
import type { FabaoGrid } from '../../src/module/comp/grid/FabaoGrid';
import { GridList } from '../../src/module/comp/grid/GridList';
import { Grids } from '../../src/module/comp/grid/Grids';
import type { Line2Grids } from '../../src/module/comp/grid/Line2Grids';
import type { ItemNum } from '../../src/module/comp/item/ItemNum';
import { ItemView } from '../../src/module/comp/item/ItemView';
import { NeedItem } from '../../src/module/comp/item/NeedItem';
import { NeedItem2 } from '../../src/module/comp/item/NeedItem2';
import type { Joystick } from '../../src/module/comp/joystick/Joystick';
import '../../src/module/popup/CommonBuyPanel';
import '../../src/module/popup/CommonUsePanel';
import '../../src/module/popup/ItemTip';
import { AttrPair, EquipData, FabaoDetail, FabaoInfo, FabaoSlot } from '../../src/net/wire/records';
import { button, text } from '../looks';
import type { Page } from '../Page';
import { item } from './slots';

const owned = { 101: 8_640_000, 102: 26_800, 103: 123_456, 501: 58, 503: 2 };

/**
 * Ids run from 400 to 899, colours from 1 to 8 and counts from 1 to 900. Index 30, for example,
 * gives id 430, color 7 and a count of 211.
 */
const manyItems = Array.from({ length: 500 }, (_, index) =>
  item({ id: 400 + index, icon: 400 + index, color: 1 + (index % 8), cnt: 1 + ((index * 37) % 900), name: '灵物' }),
);

function showCounts(vars: Vars) {
  // The cast checks nothing at run time: a name that the scene lacks fails at the first use of the
  // result.
  const counter = (name: string) => vars.get(name) as ItemNum;
  counter('jade').btnShowHide = true;
  counter('jade').data = 102;
  counter('gold').data = 101;
  counter('draws').data = 501;
  // Comes after the data, so that '3/5' is the last thing written to this counter.
  counter('draws').setText('3/5');
  // Chosen against `owned` to show both cases: 58 of item 501 cover the 10 needed, but 2 of item
  // 503 fall short of 5.
  const costs = [item({ id: 501, icon: 501, cnt: 10 }), item({ id: 503, icon: 503, cnt: 5 })];
  vars.get('need')!.getComponent(NeedItem)!.data = costs;
  vars.get('costs')!.getComponent(NeedItem2)!.data = costs;
  const joined = vars.get('costs2')!.getComponent(NeedItem2)!;
  joined.sumBG = true;
  // Spreads into a new array, because `costs` is already in use by the two views above.
  joined.data = [...costs, item({ id: 101, icon: 101, cnt: 120_000 })];
}

function showSlots(vars: Vars, tell: (line: string) => void) {
  // Finds a script by the node's name and its class, and returns it with that class as its type.
  // Both assertions demand that the scene has the node and the script.
  const script = <Kind extends Script>(name: string, type: new () => Kind) => vars.get(name)!.getComponent(type)!;
  const row = script('row', Grids);
  row.data = [501, 503, 101, 102].map((id, index) => item({ id, icon: id, color: 3 + index, name: '灵物' }));
  row.selectOnce = 1;
  // The selection starts at index 1, the second item, and each tap moves it to the item tapped.
  row.clickHandler = (index) => {
    row.selectOnce = index;
  };
  row.longClickHandler = (_index, { name }, count) => tell(`${count} ${name}`);
  const prices = script('prices', Grids);
  prices.showBagNum = true;
  prices.showName = true;
  prices.data = [
    item({ id: 501, icon: 501, cnt: 10, name: '唤灵符' }),
    item({ id: 503, icon: 503, cnt: 5, name: '天尊符' }),
  ];
  (vars.get('block') as Line2Grids).setDatas(manyItems.slice(20, 23));
  const list = script('list', GridList);
  // Marks ids that divide by 7, the first being 406. The handlers are in place before the data, so
  // the first rows drawn can use them.
  list.checkRed = ({ id }) => id % 7 === 0;
  list.onItemClick = ({ id }) => tell(`item ${id}`);
  list.data = manyItems;
}

function showPlaces(vars: Vars) {
  const treasure = Object.assign(new FabaoInfo(), { icon: 803, color: 6, lv: 12, type: 2, biaoQian: 1 });
  const contents = [new FabaoDetail(treasure), null, null];
  for (const [index, content] of contents.entries()) {
    const place = vars.get(`place${index + 1}`) as FabaoGrid;
    place.heroStar = 5;
    // Names in the scene count from 1, the index from 0. The third slot gets 9, above the
    // `heroStar` of 5, and the other two get 0.
    place.posData = new FabaoSlot(content, index === 2 ? 9 : 0);
  }
}

function showView(vars: Vars) {
  const attr = [new AttrPair(101, 1200), new AttrPair(102, 86), new AttrPair(103, 42)];
  const equip = Object.assign(new EquipData(), { attr, extraAttr: [new AttrPair(109, 1250)], zhandouli: 12_860 });
  const view = vars.get('view')!.getComponent(ItemView)!;
  view.data = item({ id: 2602, icon: 2602, name: '玄铁重铠', mainType: 2, color: 5, level: 4, desc1: '衣甲', equip });
  view.setQHAttr([new AttrPair(102, 30)]);
}

export function show(page: Page) {
  // Object keys are strings, so the ids are turned back into numbers.
  for (const [id, count] of Object.entries(owned)) BagModel.attrItemChange(Number(id), count);
  const heard = page.add('heard', text('-'));
  const tell = (line: string) => {
    heard.text = line;
  };
  const place = page.add(
    'counters, costs, rows, places for treasures, 500 slots, a stick',
    new Node().setSize(672, 1390),
  );
  scenes.load('ui/gallery/Items', (scene) => {
    // The answer may come after the page is gone, or bring no scene, and then nothing may be
    // added.
    if (!scene || page.destroyed) return;
    // Empty until `buildScene` fills it, so the four functions below can only run after that call.
    const vars: Vars = new Map();
    place.addChild(buildScene(scene, vars));
    showCounts(vars);
    showSlots(vars, tell);
    showPlaces(vars);
    showView(vars);
    // Turns radians into whole degrees: half of pi is told as 90°.
    (vars.get('stick') as Joystick).onJoystick = (angle) => tell(`${Math.round((angle * 180) / Math.PI)}°`);
  });
  const one = item({
    cnt: 45,
    name: '唤灵符',
    desc1: '道具',
    desc2: '在三界碑前焚此符，可唤来一位英雄。',
    opflag: 66,
    price: 5,
  });
  const open = (caption: string, run: () => void) => page.add(caption, button('打开', run));
  open('tip', () => panels.ItemTip.open(one));
  open('tip in the bag', () => panels.ItemTip.open(one, true));
  open('use', () => panels.CommonUsePanel.open(one, (count) => tell(`use ${count}`)));
  open('buy', () => panels.CommonBuyPanel.open(null, (count) => tell(`buy ${count}`), one, 102, 150, 1, 20));
}
