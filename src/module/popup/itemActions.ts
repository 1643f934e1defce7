import { getBitBool } from '../../core/bits';
import { panels } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { FloatTip } from '../../core/ui/FloatTip';
import { BagModel } from '../../data/BagModel';
import { ItemConst } from '../../net/ItemConst';
import { MsgSender } from '../../net/MsgSender';
import type { ItemData } from '../../net/wire/records';
import { GuideManager } from '../guide/GuideManager';

/** Something that the player can do with an item. */
export interface ItemAction {
  label(item: ItemData): string;
  isOffered(item: ItemData): boolean;
  /** Only `STAYS` keeps the tip open. */
  run(item: ItemData): unknown;
}

export const STAYS = 'stays';

/** The tip has room for so many. */
const MOST = 3;
/** The tutorial's steps for newcomers have smaller ids. */
const FIRST_LATER_STEP = 2000;

/** What a request with a mode wants: to see, or to do. */
const SHOW = 0;
const DO = 1;

const { MAIN_ITEM, SUB_5, SUB_PET, SUB_TOTEM, SHENBING, LINGGEN } = BagModel;

const can =
  (bit: number) =>
  ({ opflag }: ItemData) =>
    getBitBool(opflag, bit);

const isWorn = ({ equip }: ItemData) => equip !== null;

const openPanel = (panelID: number, param = '') => MsgSender.CG_PANEL_OPEN(panelID, param);

const SALE: ItemAction = {
  label: ({ suipian }) => (suipian ? '炼化' : '出售'),
  isOffered: ({ price }) => price > 0,
  run(item) {
    if (item.suipian) openPanel(PanelId.PANEL_ID_1033, '2');
    else panels.CommonUsePanel.open(item, (count: number) => MsgSender.CG_BAG_ITEM_SELL(item.id, count), null, '出售');
  },
};

const USE: ItemAction = {
  label: () => '使用',
  isOffered: (item) => can(ItemConst.ITEM_OP_USE)(item) || item.panelID !== 0,
  run(item) {
    if (item.panelID) openPanel(item.panelID);
    else panels.CommonUsePanel.open(item, (count: number) => MsgSender.CG_ITEM_USE(item.id, count));
  },
};

/** Where to get more. */
const LAIYUAN: ItemAction = {
  label: () => '来源',
  isOffered: can(ItemConst.ITEM_OP_PATH),
  run({ id }) {
    if (GuideManager.data && GuideManager.data.id < FIRST_LATER_STEP) {
      FloatTip.add('新手引导期间不能执行此操作');
      return STAYS;
    }
    MsgSender.CG_ITEM_PATH(id);
  },
};

const DETAIL: ItemAction = {
  label: () => '详情',
  isOffered: can(ItemConst.ITEM_OP_DETAIL),
  run: askForDetail,
};

const WEAPON: ItemAction = {
  ...DETAIL,
  isOffered: ({ mainType, subType }) => mainType === MAIN_ITEM && subType === SHENBING,
};

/** What is in a chest. */
const YULAN: ItemAction = {
  label: () => '预览',
  isOffered: can(ItemConst.ITEM_OP_YULAN),
  run: ({ id }) => MsgSender.CG_BOX_SELECT_QUERY(id, SHOW),
};

const TOBE: ItemAction = {
  label: () => '合成',
  isOffered: can(ItemConst.ITEM_OP_HECHENG),
  run({ id, cnt, suipian }) {
    if (suipian && cnt < suipian.fullcnt) {
      FloatTip.add('数量不足');
      return STAYS;
    }
    MsgSender.CG_BOX_SELECT_QUERY(id, DO);
  },
};

const GEM_MERGE: ItemAction = {
  label: () => '合成',
  isOffered: can(ItemConst.ITEM_OP_GEM_HECHENG),
  run: () => openPanel(PanelId.PANEL_ID_1083),
};

const HERO: ItemAction = {
  label: () => '合成',
  isOffered: can(ItemConst.ITEM_OP_HERO),
  run: ({ id }) => MsgSender.CG_SUIPIAN_HERO_QUERY(id, DO),
};

const FENJIE: ItemAction = {
  label: () => '分解',
  isOffered: isWorn,
  run: () => openPanel(PanelId.PANEL_ID_1099, '1'),
};

const EQUIP: ItemAction = {
  label: () => '装备',
  isOffered: isWorn,
  run: () => openPanel(PanelId.PANEL_ID_1098, '1'),
};

const inBag = [SALE, USE, LAIYUAN, DETAIL, YULAN, TOBE, GEM_MERGE, HERO, FENJIE, EQUIP, WEAPON];
const elsewhere = [YULAN, LAIYUAN, DETAIL, WEAPON];
/** Where there are too many, these make room first: what else the item is for counts more. */
const spare = [LAIYUAN, SALE];

/** What a tip offers to do with its item, at most three things. */
export function actionsFor(item: ItemData, isBag: boolean): ItemAction[] {
  let offered = (isBag ? inBag : elsewhere).filter((action) => action.isOffered(item));
  for (const action of spare) if (offered.length > MOST) offered = offered.filter((other) => other !== action);
  return offered.slice(0, MOST);
}

/** What an item stands for is shown below its tip, or takes the tip's place. */
function askForDetail({ id, mainType, subType, suipian }: ItemData) {
  const kind = mainType === MAIN_ITEM ? subType : 0;
  if (suipian) {
    if (kind === SUB_PET) MsgSender.CG_PET_MAX_PREVIEW(1, suipian.petID);
    else if (kind === SUB_TOTEM) MsgSender.CG_TUTENG_DETAIL_QUERY(id, 0, 15, '');
    else return MsgSender.CG_SUIPIAN_HERO_QUERY(id, SHOW);
  } else if (kind === SUB_5) MsgSender.CG_HERO_SKIN_VIEW_QUERY(1, id, 0);
  else if (kind === SHENBING) MsgSender.CG_SHENBING_DETAIL_QUERY(id);
  else if (kind === LINGGEN) MsgSender.CG_LINGGEN_VIEW_QUERY(1, id, 0);
  return STAYS;
}
