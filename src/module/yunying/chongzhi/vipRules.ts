import { getLang } from '../../../core/screen';
import { numberToChinese } from '../../../core/text';
import { ItemConst } from '../../../net/ItemConst';
import { ItemData } from '../../../net/wire/records';

/** "零级", "十五级". */
export const levelName = (level: number) => getLang('{1}级', [numberToChinese(level)]);

/** Tenths of the list price, rounded down; nothing where one of the prices is none. */
export const discountOf = (price: number, listPrice: number) =>
  price > 0 && listPrice > 0 ? Math.floor((price * 10) / listPrice) : 0;

/** So much of the premium currency. */
export const jade = (cnt: number) =>
  Object.assign(new ItemData(), { id: ItemConst.ID_ZUANSHI, icon: ItemConst.ICON_ZUANSHI, name: getLang('仙玉'), cnt });
