import { panels } from '../../core/panel';
import { PanelId } from '../../core/tables/PanelId';
import { BagModel } from '../../data/BagModel';
import type { ItemData } from '../../net/wire/records';
import { PanelLinks } from '../comp/PanelLinks';
import { makeHeroes, type OneKeyUse, openBoxes } from './bagRules';

interface PageButton {
  label: string;
  skin: string;
  /** Gets what the page shows. */
  press(items: ItemData[]): void;
}

/** One list of the bag. */
interface Page {
  /** Where a tab has several pages. */
  label?: string;
  items(): ItemData[];
  button?: PageButton;
  /** Leads to where things are taken apart. */
  canDecompose?: boolean;
}

interface Tab {
  pages: readonly Page[];
  /** Room between the rows, for what hangs out of the slots. */
  spaceY?: number;
}

const useAll = (use: OneKeyUse) => (items: ItemData[]) => panels.BagOneKeyUse.show(use, items);

/** What the bag shows, tab by tab. */
export const bagTabs: readonly Tab[] = [
  {
    pages: [
      {
        items: () => BagModel.items2,
        button: { label: '一键开启', skin: 'ui/com/bag/bb_btn_yjkq.png', press: useAll(openBoxes) },
      },
    ],
  },
  {
    pages: [
      { label: '装备', items: () => BagModel.equips, canDecompose: true },
      { label: '法宝', items: () => BagModel.fabaos1 },
      {
        label: '灵印',
        items: () => BagModel.shouhun,
        button: {
          label: '灵印合成',
          skin: 'ui/com/bag/bb_btn_lyhc.png',
          press: PanelLinks.toPanel(PanelId.PANEL_ID_1100),
        },
      },
    ],
  },
  {
    pages: [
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
    spaceY: 20,
  },
  { pages: [{ items: () => BagModel.mingge }] },
];
