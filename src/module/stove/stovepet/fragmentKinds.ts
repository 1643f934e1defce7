import { getLang } from '../../../core/LangManager';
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
  talk: string;
  items(): ItemData[];
}

const kinds: Record<number, FragmentKind> = {
  [PET]: {
    currency: 123,
    verb: '度化',
    name: '守护',
    talk: '化本归源，度化众生~',
    items: () => BagModel.petHunpos1,
  },
  [LINGSHI]: {
    currency: 124,
    verb: '炼化',
    name: '灵侍',
    talk: '灵识散尽，复归紫晶~',
    items: () => BagModel.totems,
  },
  [LINGGEN]: {
    currency: ItemConst.ID_ITEM_517,
    verb: '归化',
    name: '灵根',
    talk: '无欲无求，六根清净~',
    items: () => BagModel.linggen,
  },
};

export const kindOf = (mode: number) => kinds[mode] ?? kinds[PET];

const requests: Record<number, string> = {
  [PET]: '请选择要{1}的守护碎片',
  [LINGSHI]: '请选择要{1}的灵侍碎片',
  [LINGGEN]: '请选择要{1}的灵根碎片',
};

/** Asks for a fragment; `verb` may be marked up. */
export const requestFor = (mode: number, verb = getLang(kindOf(mode).verb)) =>
  getLang(requests[mode] ?? requests[PET], [verb]);

const results: Record<number, string> = {
  [PET]: '度化后可获得以下材料',
  [LINGSHI]: '炼化后可获得以下材料',
  [LINGGEN]: '归化后可获得以下材料',
};

export const resultOf = (mode: number) => results[mode] ?? results[PET];

/** The plainest come first. */
export const fragmentsOf = (mode: number) =>
  kindOf(mode)
    .items()
    .sort((a, b) => a.color - b.color || a.id - b.id);
