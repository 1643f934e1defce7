/*
 * Describes the pet shop's dialog: a currency counter above a single column of goods.
 */
import { box, list, popup } from '../../../../frames';

/**
 * The cell size 560 by 146 must match the row that its runtime path names.
 */
export const scene = popup(
  { title: '灵宠商店', titleName: 'txtTitle', width: 640, height: 920 },
  box({ var: 'num', runtime: 'module/comp/item/ItemNum', x: 440, y: 96, width: 151, height: 39 }),
  list(
    { var: 'list', x: 40, y: 150, width: 560, height: 720, spaceY: 8, repeatX: 1 },
    box({ runtime: 'module/stove/stovepet/StovePetShopItem', width: 560, height: 146 }),
  ),
);
