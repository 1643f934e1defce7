import { panels } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { BagModel } from '../../data/BagModel';
import type { ItemData } from '../../net/wire/records';
import { PanelLinks } from '../comp/PanelLinks';
import type { TabRow } from '../comp/tabs/TabHost';
import { makeHeroes, type OneKeyUse, openBoxes } from './BagOneKeyUse';
import { hasRed } from './bagRules';

interface PageButton {
  label: string;
  skin: string;
  /** Gets what the page shows. */
  press(items: ItemData[]): void;
}

/** One list of the bag. */
export interface BagPage extends TabRow {
  items(): ItemData[];
  button?: PageButton;
  /** Leads to where things are taken apart. */
  canDecompose?: boolean;
  /** Whoever comes back from its items finds the first page. */
  returnsToFirst?: boolean;
}

export interface BagTab extends TabRow {
  pages: readonly BagPage[];
  /** Room between the rows, for what hangs out of the slots. */
  spaceY?: number;
}

const useAll = (use: OneKeyUse) => (items: ItemData[]) => panels.BagOneKeyUse.show(use, items);

/** A tab calls the player when one of its pages does. */
function tab(pages: readonly BagPage[], spaceY?: number): BagTab {
  const callingPages = pages.map((page) => ({ ...page, red: () => page.items().some(hasRed) }));
  return { pages: callingPages, spaceY, red: () => callingPages.some(({ red }) => red()) };
}

/** What the bag shows, tab by tab. */
export const bagTabs: readonly BagTab[] = [
  tab([
    {
      items: () => BagModel.items2,
      button: { label: '一键开启', skin: 'ui/com/bag/bb_btn_yjkq.png', press: useAll(openBoxes) },
    },
  ]),
  tab([
    { label: '装备', items: () => BagModel.equips, canDecompose: true },
    { label: '法宝', items: () => BagModel.fabaos1, returnsToFirst: true },
    {
      label: '灵印',
      items: () => BagModel.shouhun,
      button: {
        label: '灵印合成',
        skin: 'ui/com/bag/bb_btn_lyhc.png',
        press: PanelLinks.toPanel(PanelId.PANEL_ID_1100),
      },
    },
  ]),
  tab(
    [
      {
        label: '英雄',
        items: () => BagModel.bagHunpos,
        button: { label: '一键合成', skin: 'ui/com/bag/bb_btn_yjhc.png', press: useAll(makeHeroes) },
      },
      {
        label: '守护',
        items: () => BagModel.petHunpos,
        button: {
          label: '前往激活',
          skin: 'ui/com/bag/bb_btn_qwjh.png',
          press: PanelLinks.toPanel(PanelId.PANEL_ID_1071),
        },
      },
      { label: '灵侍', items: () => BagModel.totems },
      { label: '神兵', items: () => BagModel.shenbing },
      { label: '灵根', items: () => BagModel.linggen },
    ],
    20,
  ),
  tab([{ items: () => BagModel.mingge }]),
];
