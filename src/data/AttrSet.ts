import { getLang } from '../core/LangManager';
import type { AttrPair } from '../net/wire/records';
import { AttrIds } from './AttrIds';
import { AttrNames } from './AttrNames';

/** Attributes by their ids, and how an attribute is written on the screen. */
export class AttrSet extends AttrIds {
  static readonly baseAttr: readonly number[] = [
    AttrIds.HP,
    AttrIds.ATK,
    AttrIds.PHY_DEF,
    AttrIds.MAGIC_DEF,
    AttrIds.SPEED,
    AttrIds.WEIGHT,
  ];
  static readonly highAttr: readonly number[] = [
    AttrIds.JINGZHUN,
    AttrIds.SHANBI,
    AttrIds.BAOJI,
    AttrIds.BAOJI_HURT_RATE,
    AttrIds.ANTI_BAOJI,
    AttrIds.RENXING,
    AttrIds.HURT_RATE,
    AttrIds.JS_RATE,
    AttrIds.KONG_RATE,
    AttrIds.MIANKONG_RATE,
    AttrIds.POJIA,
    AttrIds.POFA,
  ];
  static readonly specialAttr: readonly number[] = [
    AttrIds.PHY_HURT_RATE,
    AttrIds.PHY_JS_RATE,
    AttrIds.MAGIC_HURT_RATE,
    AttrIds.MAGIC_JS_RATE,
    AttrIds.BAOJI_RECOVER,
    AttrIds.BAOJI_RECOVER_RATE,
    AttrIds.RECOVER_RATE,
    AttrIds.RECOVER_ADD_RATE,
    AttrIds.BUF_HURT_ADD_RATE,
    AttrIds.BUF_HURT_DEL_RATE,
    AttrIds.TRUE_HURT_ADD_RATE,
    AttrIds.TRUE_HURT_DEL_RATE,
    AttrIds.DEBUF_ADD_RATE,
    AttrIds.DEBUF_DEL_RATE,
    AttrIds.PVP_HURT_RATE,
    AttrIds.PVP_JS_RATE,
  ];
  /** Plain numbers among ids that otherwise stand for shares. */
  static readonly notRateAttr: readonly number[] = [
    AttrIds.MAGIC_DEF_CAMP1,
    AttrIds.MAGIC_DEF_CAMP2,
    AttrIds.MAGIC_DEF_CAMP3,
    AttrIds.QIWU_SPECIAL_ATTR_24,
    AttrIds.QIWU_SPECIAL_ATTR_25,
    AttrIds.QIWU_SPECIAL_ATTR_26,
    AttrIds.QIWU_SPECIAL_ATTR_27,
    AttrIds.QIWU_SPECIAL_ATTR_28,
    AttrIds.HP_CAMP1,
    AttrIds.HP_CAMP2,
    AttrIds.HP_CAMP3,
    AttrIds.ATK_CAMP1,
    AttrIds.ATK_CAMP2,
    AttrIds.ATK_CAMP3,
    AttrIds.ATK_WS_CAMP1,
    AttrIds.ATK_WS_CAMP2,
    AttrIds.ATK_WS_CAMP3,
    AttrIds.ATK_WS,
  ];

  /** The values as the server has sent them. */
  readonly data: ReadonlyMap<number, number>;

  constructor(pairs: readonly AttrPair[]) {
    super();
    this.data = new Map(pairs.map(({ key, value }) => [key, value]));
  }

  getName(id: number) {
    return AttrSet.getKey(id);
  }

  getValue(id: number) {
    return AttrSet.getValue(id, this.data.get(id));
  }

  /** The attribute's name; nothing for one that is never shown. */
  static getKey(id: number): string | undefined {
    const name = AttrNames[id];
    return name && getLang(name);
  }

  /** The value as the player reads it: 1234 is "1234" or "12.34%". What was reckoned keeps two decimals. */
  static getValue(id: number, value = 0) {
    const known = value || 0;
    return isPlain(id) ? String(Number(known.toFixed(2))) : `${Number((known / 100).toFixed(2))}%`;
  }

  /** Name and value in one: 攻击+120. */
  static override toString({ key, value }: AttrPair) {
    const name = AttrSet.getKey(key);
    return name ? name + (value > 0 ? '+' : '-') + AttrSet.getValue(key, Math.abs(value)) : '';
  }
}

function isPlain(id: number) {
  const { WEIGHT, MP_PER_SEC, ANGRY_INIT, ELEMENT_GOLD, ELEMENT_EARTH } = AttrIds;
  if (id <= WEIGHT || id === MP_PER_SEC || id === ANGRY_INIT) return true;
  return (id >= ELEMENT_GOLD && id <= ELEMENT_EARTH) || AttrSet.notRateAttr.includes(id);
}
