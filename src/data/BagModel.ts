import { getBitBool } from '../core/bits';
import { Emitter } from '../engine/emitter';
import { ItemConst } from '../net/ItemConst';
import { ItemData } from '../net/wire/records/shared';
import { onFreshLogin } from './freshLogin';
import { RoleData } from './RoleData';
import { SessionStore } from './SessionStore';

const ITEM_CHANGE = 'itemChange';
/** The cells of a full page. */
const PAGE = 35;

const byQuality = (a: ItemData, b: ItemData) => b.color - a.color || a.order - b.order || a.id - b.id;
const byID = (a: ItemData, b: ItemData) => a.id - b.id;

/** What the player carries and wears, and the amounts of all currencies. */
export class BagModel {
  static readonly POS_BAG = 1;

  // Main types. The sub type of equipment is its slot.

  static readonly MAIN_ITEM = 1;
  static readonly MAIN_EQUIP = 2;
  static readonly MAIN_FABAO = 3;
  static readonly MAIN_BAOSHI = 4;
  static readonly MAIN_SHOULING = 5;
  static readonly MAIN_ZHANQI = 7;
  static readonly MAIN_ZHANJI = 8;
  static readonly MAIN_QIWU = 9;
  static readonly MAIN_SKIN = 10;
  static readonly MAIN_FUWEN = 11;
  static readonly MAIN_SHOUHUN = 12;
  static readonly MAIN_LONGHUN = 14;

  // Sub types of MAIN_ITEM.

  static readonly SUB_NORMAl = 1;
  static readonly SUB_2 = 2;
  /** Pieces of a hero. */
  static readonly SUB_HUNPO = 4;
  static readonly SUB_SHENQI = 5;
  static readonly SUB_5 = 5;
  static readonly SUB_6 = 6;
  static readonly SUB_PET = 7;
  static readonly SUB_TOTEM = 8;
  static readonly SUB_KUILEI = 9;
  static readonly SUB_FABAOKUILEI = 10;
  static readonly SHENBING = 11;
  static readonly MINGGE = 12;
  static readonly LINGGEN = 13;

  /** Stands in the empty cells of a page. */
  static readonly emptyData = new ItemData();

  /** What the player wears, by slot. */
  static readonly equipDict = new Map<number, ItemData>();

  /** Counts all changes: what shows items follows it. */
  static version = 0;

  private static readonly bagDict = new SessionStore((item: ItemData) => item.id);
  /** Currencies and others that are no more than a number. */
  private static readonly attrItemDict = new Map<number, number>();
  private static readonly events = new Emitter();

  static {
    onFreshLogin(() => {
      BagModel.equipDict.clear();
      BagModel.attrItemDict.clear();
      BagModel.version++;
    });
  }

  /** How many the player has. */
  static getCountByID(id: number) {
    return BagModel.getItemByID(id)?.cnt ?? BagModel.attrItemDict.get(id) ?? 0;
  }

  static getItemByID(id: number) {
    return BagModel.bagDict.get(id);
  }

  /** Whether the player can pay a cost. */
  static enough(cost: ItemData) {
    return BagModel.getCountByID(cost.id) >= cost.cnt;
  }

  /** Has `handler` told the id of each item that changes. */
  static on(caller: object, handler: (id: number) => void) {
    BagModel.events.on(ITEM_CHANGE, handler, caller);
  }

  static off(caller: object, handler: (id: number) => void) {
    BagModel.events.off(ITEM_CHANGE, handler, caller);
  }

  // What the server tells

  static initItem() {
    BagModel.version++;
    BagModel.bagDict.replace([]);
  }

  /** The server sends the item itself only when more than its count has changed. */
  static itemChange(id: number, cnt: number, item: ItemData | null) {
    if (item) BagModel.bagDict.put(inBag(item));
    const held = BagModel.getItemByID(id);
    if (cnt <= 0) BagModel.bagDict.remove(id);
    else if (held) held.cnt = cnt;
    BagModel.version++;
    BagModel.events.emit(ITEM_CHANGE, id);
  }

  static initEquip() {
    BagModel.version++;
    BagModel.equipDict.clear();
  }

  static equipChange(_id: number, index: number, item: ItemData | undefined) {
    if (item) BagModel.equipDict.set(index, inBag(item));
    else BagModel.equipDict.delete(index);
    BagModel.version++;
  }

  static attrItemChange(id: number, cnt: number) {
    BagModel.attrItemDict.set(id, cnt);
    BagModel.version++;
  }

  // The pages of the bag, each a new list

  static get items2() {
    const { SUB_NORMAl, SUB_2, SUB_6, SUB_KUILEI, MAIN_SKIN } = BagModel;
    const isOrdinary = ofSubType(SUB_NORMAl, SUB_2, SUB_6, SUB_KUILEI);
    return BagModel.pick((item) => isOrdinary(item) || item.mainType === MAIN_SKIN);
  }
  static get hunpos() {
    return [...BagModel.heroHunpos, ...BagModel.petHunpos, ...BagModel.totems];
  }
  static get heroHunpos() {
    return BagModel.pick(ofSubType(BagModel.SUB_HUNPO));
  }
  static get petHunpos() {
    return BagModel.pick(ofSubType(BagModel.SUB_PET));
  }
  /** Without those of the highest quality. */
  static get petHunpos1() {
    return BagModel.petHunpos.filter((item) => item.color !== 8);
  }
  static get bagHunpos() {
    return BagModel.pick(ofSubType(BagModel.SUB_HUNPO, BagModel.SUB_SHENQI));
  }
  static get totems() {
    return BagModel.pick(ofSubType(BagModel.SUB_TOTEM));
  }
  static get shenbing() {
    return BagModel.pick(ofSubType(BagModel.SHENBING));
  }
  static get mingge() {
    return BagModel.pick(ofSubType(BagModel.MINGGE));
  }
  static get linggen() {
    return BagModel.pick(ofSubType(BagModel.LINGGEN));
  }
  static get shouhun() {
    return BagModel.pick(ofType(BagModel.MAIN_SHOUHUN));
  }
  static get qiwus() {
    return fillEmpty(BagModel.pick(ofType(BagModel.MAIN_QIWU)));
  }
  static get fabaos() {
    return BagModel.pick(ofType(BagModel.MAIN_FABAO), byID);
  }
  /** With their puppets. */
  static get fabaos1() {
    const isPuppet = ofSubType(BagModel.SUB_FABAOKUILEI);
    return BagModel.pick((item) => isPuppet(item) || item.mainType === BagModel.MAIN_FABAO, byID);
  }
  static get equips() {
    return BagModel.pick(ofType(BagModel.MAIN_EQUIP), byQuality);
  }
  static getEquipsByPos(slot: number) {
    return BagModel.equips.filter((item) => item.subType === slot);
  }
  /** Gems of every colour: nobody asks for one alone. */
  static getGemsByColor(_color: number) {
    return BagModel.pick(ofType(BagModel.MAIN_BAOSHI));
  }
  /** The bag keeps no war banners: an empty page. */
  static get zhanqis() {
    return fillEmpty([]);
  }

  /** The order of the bag: heroes that can be put together from their pieces come first. */
  static itemSort(a?: ItemData, b?: ItemData) {
    if (!a || !b) return 0;
    return Number(isComplete(b)) - Number(isComplete(a)) || byQuality(a, b);
  }

  private static pick(isWanted: (item: ItemData) => boolean, order = BagModel.itemSort) {
    return BagModel.bagDict.list.filter(isWanted).sort(order);
  }
}

function inBag(item: ItemData) {
  item.posType = BagModel.POS_BAG;
  return item;
}

RoleData.told.jade = () => BagModel.getCountByID(ItemConst.ID_LINGYU);

function fillEmpty(items: ItemData[]) {
  while (items.length < PAGE) items.push(BagModel.emptyData);
  return items;
}

function ofType(mainType: number) {
  return (item: ItemData) => item.mainType === mainType;
}

function ofSubType(...subTypes: number[]) {
  return (item: ItemData) => item.mainType === BagModel.MAIN_ITEM && subTypes.includes(item.subType);
}

/** Whether there are enough pieces for the whole hero. */
function isComplete({ mainType, subType, opflag, cnt, suipian }: ItemData) {
  if (mainType !== BagModel.MAIN_ITEM || subType !== BagModel.SUB_HUNPO || !suipian) return false;
  return getBitBool(opflag, ItemConst.ITEM_OP_HECHENG) && cnt >= suipian.fullcnt;
}
