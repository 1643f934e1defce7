import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { panels } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { blankWidget, showBlank } from '../../../core/ui/testing';
import { HeroData } from '../../../data/HeroData';
import { frame } from '../../../engine/frame';
import { Press } from '../../../engine/input';
import { Button } from '../../../engine/ui';
import type { FabaoDetail } from '../../../net/wire/records';
import '../../fabao/FaBaoDispatch';
import { currentHero } from '../currentHero';
import '../HeroDispatch';
import { HeroPanel } from '../HeroPanel';
import { FabaoChangePanel } from './FabaoChangePanel';
import { FabaoGrabPanel } from './FabaoGrabPanel';
import { HeroEquip } from './HeroEquip';
import { TreasureRow } from './TreasureRow';

const { sent, bring, push } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const openTip = vi.spyOn(panels.FaBaoTip, 'open').mockImplementation(() => {});
const { tab } = showBlank(HeroPanel).ui;
for (let index = 0; index < 4; index++) tab.owner.addChild(new Button());

const treasure = (id: number, more = {}) => ({
  faPaoBase: { id, color: 4, lv: 0, type: 1, name: `${id}` },
  lvUpShow: [],
  putOnMax: 1,
  putOnCnt: 0,
  ...more,
});
const slotsWith = (worn: { [position: number]: object }) =>
  Array.from({ length: 16 }, (_, index) => ({
    faBao: worn[index + 1] ?? null,
    openStar: index === 7 ? 9 : 0,
    openJie: index > 7 ? 1 : 0,
  }));

const page = showBlank(HeroEquip);
const change = showBlank(FabaoChangePanel);
const grab = showBlank(FabaoGrabPanel);
const { list } = change.ui;
list.template = () => blankWidget(TreasureRow).setSize(600, 130);
list.setSize(600, 400);

const detail = (heroUuid: string, worn = {}, faBaoLianXinJie = 1) => ({
  detail: { heroSimple: { heroUuid, star: 5, name: heroUuid }, faBaos: slotsWith(worn), faBaoLianXinJie },
  openFlag: 1,
  tabReds: 0,
  faBaoDot: 0,
  canShowFaXiang: 0,
});
const tapSlot = (slots: HeroEquip['ui'] | FabaoChangePanel['ui'], number: number) =>
  slots[`equip${number}` as 'equip1'].emit('click', new Press(list, 0, 0));
const tapRow = (id: number) => {
  const index = list.array.findIndex((entry) => (entry as FabaoDetail).faPaoBase.id === id);
  expect(index).toBeGreaterThanOrEqual(0);
  list.mouseHandler?.('click', index, new Press(list, 0, 0));
};
const requests = (name: string) => sent.filter((message) => message.name === name).map(({ fields }) => fields);
const offer = (...allFabaos: object[]) => bring('GC_FABAO_HERO_CHANGE_QUERY', { allFabaos });

function tell(told: ReturnType<typeof detail>) {
  push('GC_HERO_DETAIL', told);
  frame.tick(16);
}

/** The hero's page shows, and nothing above it. */
function begin(worn = {}, stage = 1) {
  tell(detail('a', worn, stage));
  tab.selectedIndex = 0;
}

beforeEach(() => {
  // Nobody waits for an answer to the test before.
  offer();
  for (const panel of [grab, change, page]) panel.close();
  frame.tick(4000);
  push('GC_HERO_LIST', { heroes: ['a', 'b', 'c'].map((heroUuid) => ({ heroUuid, name: heroUuid })) });
  begin();
  sent.length = 0;
  vi.clearAllMocks();
});

test('a slot leads to its treasure, to what can be worn there, or tells what opens it', () => {
  tapSlot(page.ui, 8);
  expect(tips).toHaveBeenLastCalledWith('9星解锁');
  expect([change.isOpen, sent]).toEqual([false, []]);
  tapSlot(page.ui, 1);
  expect([change.isOpen, requests('CG_FABAO_HERO_CHANGE_QUERY')]).toEqual([true, [{ heroUuid: 'a' }]]);
  change.close();
  offer();
  begin({ 2: treasure(7) });
  tapSlot(page.ui, 2);
  expect(openTip).toHaveBeenCalledWith(currentHero.detail!.faBaos[1], 'a', false);
  // Its tip asks for what can be worn instead, and the answer finds the slot.
  offer(treasure(6), treasure(7), treasure(8));
  expect([change.isOpen, list.array.map((entry) => (entry as FabaoDetail).faPaoBase.id)]).toEqual([true, [7, 8, 6]]);
});

test('a treasure is put on once however often it is tapped, and taken off by the next tap', () => {
  tapSlot(page.ui, 3);
  offer(treasure(6), treasure(7));
  tapRow(6);
  tapRow(6);
  tapRow(7);
  expect(requests('CG_FABAO_HERO_PUT_ON')).toEqual([{ heroUuid: 'a', curPos: 3, id: 6 }]);
  push('GC_FABAO_HERO_PUT_ON', { heroUuid: 'a', pos: 3, slots: [] });
  tell(detail('a', { 3: treasure(6, { putOnCnt: 1 }) }));
  tapRow(6);
  expect(requests('CG_FABAO_HERO_PUT_OFF')).toEqual([{ heroUuid: 'a', curPos: 3 }]);
  push('GC_FABAO_HERO_PUT_OFF', { heroUuid: 'a', pos: 3 });
  tell(detail('a'));
  expect(list.array.map((entry) => (entry as FabaoDetail).putOnCnt)).toEqual([0, 0]);
});

test('a list that comes when the player has left opens nothing', () => {
  tapSlot(page.ui, 1);
  change.close();
  push('GC_FABAO_HERO_CHANGE_QUERY', { allFabaos: [treasure(6)] });
  expect(change.isOpen).toBe(false);
});

test('the treasure and the place that the server names are taken from a hero, whatever is chosen by then', () => {
  tapSlot(page.ui, 4);
  offer(treasure(6, { putOnCnt: 1 }), treasure(7, { putOnCnt: 1 }));
  tapRow(6);
  frame.tick(4000);
  tapSlot(change.ui, 5);
  tapRow(7);
  bring('GC_FABAO_HERO_PUT_ON_MAX', { heroUuids: 'b|gone|c', pos: 4, id: 6 });
  expect([grab.isOpen, grab.ui.txtName.text, grab.ui.list.array]).toEqual([
    true,
    '6',
    ['b', 'c'].map((heroUuid) => HeroData.getHeroByUuid(heroUuid)),
  ]);
  expect(grab.ui.txtCount.text).toBe('穿戴人数：1/1，已达上限');
  push('GC_FABAO_HERO_PUT_ON_MAX_DO', { heroUuid: 'a', wearerHeroUuid: 'b', pos: 4, id: 6 });
  expect(grab.isOpen).toBe(false);
});

test('whoever has no second page is on the first', () => {
  page.ui.tabPages.selectedIndex = 1;
  tapSlot(page.ui, 1);
  offer(treasure(6));
  tapRow(6);
  expect(requests('CG_FABAO_HERO_PUT_ON')).toEqual([{ heroUuid: 'a', curPos: 9, id: 6 }]);
  tell(detail('b', {}, -1));
  for (const { tabPages } of [page.ui, change.ui]) {
    expect([tabPages.owner.visible, tabPages.selectedIndex]).toEqual([false, 0]);
  }
});
