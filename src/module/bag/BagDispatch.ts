import { panels } from '../../core/screen';
import { shouchongPay } from '../../core/shouchongPay';
import { FloatTip } from '../../core/ui/FloatTip';
import { FloatTipStack } from '../../core/ui/FloatTipStack';
import { PopupQueue } from '../../core/ui/PopupQueue';
import { BagModel } from '../../data/BagModel';
import { ItemDescCache } from '../../data/ItemDescCache';
import { timers } from '../../engine/timers';
import { ItemConst } from '../../net/ItemConst';
import { routes } from '../../net/routes';
import { ItemNum } from '../comp/item/ItemNum';

/** Lets the new count of a sold item arrive. */
const SOLD_MS = 10;

const PREVIEW = 0;
const USE = 1;

const FOR_TIP = 1;
const FOR_ICON = 2;

export const BagDispatch = routes({
  // What the player has

  GC_ITEM_LIST(items) {
    BagModel.initItem();
    for (const item of items) BagModel.itemChange(item.id, item.cnt, item);
  },
  GC_ITEM_CHANGE: (id, cnt, item) => BagModel.itemChange(id, cnt, item),
  GC_TIEM_DIGIT: (id, value) => BagModel.attrItemChange(id, value),
  GC_EQUIP_LIST(items) {
    BagModel.initEquip();
    for (const item of items) BagModel.equipChange(item.id, item.index, item);
  },
  GC_EQUIP_CHANGE: (id, index, [item]) => BagModel.equipChange(id, index, item),
  GC_ITEM_DESC_QUERY: (...texts) => ItemDescCache.GC_ITEM_DESC_QUERY(...texts),

  // What the player gets

  GC_ITEM_ROLL: (item) => FloatTipStack.showSingle('', '', item),
  GC_ITEM_GET_LIST: {
    shows: (items) => PopupQueue.ins.push(() => panels.CommonRewardPanel.show(items)),
    unasked: true,
  },
  GC_ITEM_GET_LIST_SPEC: { shows: (items, text) => panels.CommonRewardPanel.show(items, null, text), unasked: true },
  GC_BAG_BOX_ONEKEY_DO: { shows: (items) => panels.CommonRewardPanel.show(items), unasked: true },
  /** The heroes among what comes next. */
  GC_SUIPIAN_HERO_FENBAO(heroes) {
    panels.CommonRewardPanel.listShowHero = heroes;
  },
  GC_SUIPIAN_HERO_USE: {
    shows(items) {
      const heroes = takeHeroes();
      PopupQueue.ins.push(() => panels.CommonRewardPanel.showHero(heroes, items));
    },
    unasked: true,
  },
  GC_SUIPIAN_SUMMON_ONEKEY: {
    shows: (items) => panels.CommonRewardPanel.showHero(takeHeroes(), items),
    unasked: true,
  },

  // Use, sale and purchase

  GC_ITEM_USE: () => FloatTip.add('使用成功'),
  GC_BAG_ITEM_SELL(id, _count, gain) {
    timers.once(SOLD_MS, BagDispatch, () => closeTipOfSold(id), { key: `sold ${id}` });
    FloatTip.add('出售成功');
    FloatTipStack.showSingle('', '', gain);
  },
  GC_BAG_NORMB: {
    shows: () => panels.Alert.open(2, '您的仙玉不足，是否选择最便捷的、最<br/>实惠的获取仙玉途径？', shouchongPay),
  },
  GC_ITEM_COMMON_BUY_QUERY: {
    shows: (item, price) => panels.CommonBuyPanel.open(null, null, item, ItemConst.ID_ZUANSHI, price),
  },
  GC_ITEM_HANG_QUERY: 'CommonUsePanel',

  // What the player asks about

  GC_BOX_SELECT_QUERY: {
    by: (_box, mode) => mode,
    to: { [PREVIEW]: { shows: 'ItemGiftPreview' }, [USE]: { opens: 'ItemGiftUse' } },
  },
  GC_SUIPIAN_HERO_QUERY: { shows: (...fragment) => panels.HeroSuipianUse.open(...fragment) },
  GC_ITEM_PATH: { opens: 'ItemGetWay' },
  GC_ITEM_CHECK: {
    by: (kind) => kind,
    to: {
      [FOR_TIP]: { shows: (_kind, item) => panels.ItemTip.open(item) },
      [FOR_ICON]: (_kind, item) => ItemNum.fillIcon(item),
    },
  },
  GC_BAG_SHARE_DATA: { shows: ({ item }) => panels.ItemTip.open(item) },
  GC_ITEM_FABAO_QUERY: 'FaBaoTip',
  GC_ROLE_CHANGE_NAME_QUERY: { opens: 'ChangeNameDialog', answers: 'CG_ITEM_USE' },
});

function closeTipOfSold(id: number) {
  if (!BagModel.getCountByID(id) && panels.ItemTip.isAbout(id)) panels.ItemTip.close();
}

/** The heroes that belong to a message. By the time it shows, others may have been told. */
function takeHeroes() {
  const heroes = panels.CommonRewardPanel.listShowHero;
  panels.CommonRewardPanel.listShowHero = [];
  return heroes;
}
