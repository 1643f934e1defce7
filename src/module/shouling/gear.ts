import type { AttrPair, ItemData } from '../../net/wire/records';

// What the screens of the beast spirits are given. No message brings it yet.

type Attrs = readonly AttrPair[];

/** An attribute that chance has given. It is there from a strengthening level on, and may be as good as it gets. */
export interface RandomAttr {
  attr?: AttrPair | null;
  isPerfect: number | boolean;
  needLv: number;
}

export interface StrengthenDetail {
  bagIndex: number;
  attrBase: Attrs;
  attrRand: readonly RandomAttr[];
}

export interface WashDetail {
  bagIndex: number;
  shouLingID: number;
  lv: number;
  attrRand: readonly RandomAttr[];
}

export interface GearTip {
  bagIndex: number;
  heroName: string;
  attrBase: Attrs;
  /** What strengthening adds to each of them. */
  attrLvShow: readonly number[];
  attrRand: readonly RandomAttr[];
  suitList: readonly { desc: string; isActive: number | boolean }[];
}

export interface Suit {
  id: number;
  suitName: string;
  curCnt: number;
  maxCnt: number;
  totalCnt: number;
  suitIcon: string;
  desc2: string;
  desc4: string;
}

export interface PerfectAttr {
  nickName: string;
  attr: AttrPair;
}

export const slotNames = ['', '天', '地', '玄', '黄'];

/** The beast spirits' gear that the player has. */
export class ShoulingBag {
  static datas: readonly ItemData[] = [];

  static GC_SHOULING_BAG_LIST(list: readonly ItemData[]) {
    ShoulingBag.datas = list;
  }

  /** Without an item the entry goes. */
  static GC_SHOULING_CHANGE(_unused: number, index: number, item: ItemData | null) {
    const { datas } = ShoulingBag;
    const has = datas.some((held) => held.index === index);
    if (!item) ShoulingBag.datas = datas.filter((held) => held.index !== index);
    else if (has) ShoulingBag.datas = datas.map((held) => (held.index === index ? item : held));
    else ShoulingBag.datas = [...datas, item];
  }

  static getDatas() {
    return ShoulingBag.datas;
  }

  static getShoulingByIndex(index: number) {
    return ShoulingBag.datas.find((item) => item.index === index);
  }

  /** All of them for slot 0. */
  static getShoulingsBySubType(slot: number) {
    return ShoulingBag.datas.filter(({ subType }) => !slot || subType === slot);
  }

  static getShoulingBySubType(list: readonly ItemData[], slot: number) {
    return list.find(({ subType }) => subType === slot);
  }

  // Nothing tells what is worn yet

  static getDatasNotEquiped() {}
  static getShoulingsByHeroEquiped() {}
  static getShoulingsBySubTypeNotEquiped() {}
  static getShoulingsBySuitNotEquiped() {}
}
