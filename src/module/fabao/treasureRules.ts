import { BagModel } from '../../data/BagModel';
import {
  FabaoDetail,
  type FabaoInfo,
  type FabaoListEntry,
  type FabaoLvShow,
  FabaoSlot,
  type ItemData,
} from '../../net/wire/records';

/** The lowest quality that is collected; there are four. */
export const LOWEST_COLOR = 4;
export const COLOR_TABS = ['卓品法宝', '极品法宝', '绝品法宝', '圣品法宝'];

const FROM_XUMI = 2;

/** How strong a treasure is, as it is written behind its name; nothing before it is strengthened. */
export const levelMark = (lv: number) => (lv > 0 ? `+${lv}` : '');

export const urlTreasure = (icon: number) => `res/image/com/fabao/${icon}.png`;
export const urlTreasureGround = (color: number) => `ui/com/fabao/frame_fabaodi${color}.png`;
export const urlTreasureJob = (type: number) => `ui/com/fabao/icon_job${type}.png`;

/** What the label of a treasure says; 0 has none. */
export function urlTreasureLabel(label: number) {
  if (!label) return '';
  return label === FROM_XUMI ? 'ui/cn/common/image_xumi.png' : 'ui/cn/common/image_xianding.png';
}

/** A treasure as it is pictured, whether it is an item or one of the collection. */
export interface TreasureLook {
  icon: number;
  name: string;
  color: number;
  job: number;
  label: number;
  /** -1 without a level to tell. */
  lv: number;
}

export function lookOf({ icon, name, color, type, biaoQian, lv }: FabaoInfo): TreasureLook {
  return { icon, name, color, job: type, label: biaoQian, lv };
}

const lookOfItem = ({ icon, name, color, subType, faBaoBiaoQian }: ItemData): TreasureLook => ({
  icon,
  name,
  color,
  job: subType,
  label: faBaoBiaoQian,
  lv: -1,
});

export interface Tip {
  id: number;
  look: TreasureLook;
  /** Unset for an item: the server has to be asked for them. */
  levels?: readonly FabaoLvShow[];
  /** The level to highlight. */
  current?: number;
  /** Who wears it, if it can be changed from here. */
  hero?: string;
}

/** What a tip tells of an item, of the treasure that a hero wears, or of one of the collection. */
export function tipOf(thing: ItemData | FabaoSlot | FabaoDetail, more?: unknown): Tip | undefined {
  if (thing instanceof FabaoSlot) {
    if (!thing.faBao) return undefined;
    const { faPaoBase: base, lvUpShow: levels } = thing.faBao;
    const hero = typeof more === 'string' && more ? more : undefined;
    return { id: base.id, look: lookOf(base), levels, current: base.lv, hero };
  }
  if (thing instanceof FabaoDetail) {
    const { faPaoBase: base, lvUpShow: levels } = thing;
    return { id: base.id, look: { ...lookOf(base), lv: -1 }, levels, current: more ? base.lv : undefined };
  }
  return { id: thing.id, look: lookOfItem(thing) };
}

export type TreasureState = 'activate' | 'strengthen' | 'missing' | undefined;

/** What can be done with a treasure of the collection. `ready` are those that can be strengthened. */
export function stateOf({ faPaoBase, activeCost }: FabaoListEntry, ready: readonly number[]): TreasureState {
  if (faPaoBase.lv >= 0) return ready.includes(faPaoBase.id) ? 'strengthen' : undefined;
  return activeCost && BagModel.enough(activeCost) ? 'activate' : 'missing';
}

export const calls = (state: TreasureState) => state === 'activate' || state === 'strengthen';

export const ofColor = (entries: readonly FabaoListEntry[], color: number) =>
  entries.filter(({ faPaoBase }) => faPaoBase.color === color).sort((a, b) => a.faPaoBase.order - b.faPaoBase.order);
