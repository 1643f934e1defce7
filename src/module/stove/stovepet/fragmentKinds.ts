import { BagModel } from '../../../data/BagModel';
import { ItemConst } from '../../../net/ItemConst';
import type { ItemData } from '../../../net/wire/records';

// The kinds of fragments, by the tab of the furnace that refines them.
export const PET = 2;
export const LINGSHI = 3;
export const LINGGEN = 4;

interface FragmentKind {
  /** What most of them turn into. */
  currency: number;
  /** What the furnace does with them. */
  verb: string;
  /** Whose fragments they are. */
  name: string;
  /** Asks for a fragment; the verb stands out. */
  ask: string;
  /** Says that there is none chosen. */
  none: string;
  title: string;
  talk: string;
  items(): ItemData[];
}

const kinds: Record<number, FragmentKind> = {
  [PET]: {
    currency: 123,
    verb: '度化',
    name: '守护',
    ask: '请选择要{1}的守护碎片',
    none: '请选择要度化的守护碎片',
    title: '度化后可获得以下材料',
    talk: '化本归源，度化众生~',
    items: () => BagModel.petHunpos1,
  },
  [LINGSHI]: {
    currency: 124,
    verb: '炼化',
    name: '灵侍',
    ask: '请选择要{1}的灵侍碎片',
    none: '请选择要炼化的灵侍碎片',
    title: '炼化后可获得以下材料',
    talk: '灵识散尽，复归紫晶~',
    items: () => BagModel.totems,
  },
  [LINGGEN]: {
    currency: ItemConst.ID_ITEM_517,
    verb: '归化',
    name: '灵根',
    ask: '请选择要{1}的灵根碎片',
    none: '请选择要归化的灵根碎片',
    title: '归化后可获得以下材料',
    talk: '无欲无求，六根清净~',
    items: () => BagModel.linggen,
  },
};

export const kindOf = (mode: number) => kinds[mode] ?? kinds[PET];

/** The plainest come first. */
export const fragmentsOf = (mode: number) =>
  kindOf(mode)
    .items()
    .sort((a, b) => a.color - b.color || a.id - b.id);
