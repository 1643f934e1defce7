import { getLang, panels } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { RoleSystemId } from '../../core/tables/RoleSystemId';
import { FloatTip } from '../../core/ui/FloatTip';
import { routes } from '../../net/routes';
import type { StoveInfo } from '../../net/wire/records';
import { DECOMPOSE } from './gearRules';

const OPEN = 1;

export const StoveDispatch = routes({
  // The forge
  GC_STOVE_JINGDUAN_UP_QUERY: [
    (stage, list, materials) => panels.StoveQianghua2.reflush_qianghua(list, stage, materials),
    { opens: 'ForgePanel' },
  ],
  GC_STOVE_JINGDUAN_UP: { shown: 'ForgePanel' },
  GC_STOVE_JINGDUAN_UP_QUICK: { shown: 'ForgePanel' },
  GC_JINGDUAN_REDS: (redBits) => panels.ForgePanel.reflushRed(redBits),
  GC_STOVE_JINGDUAN_ATTRS: { shows: (attrs) => panels.AttrTip.open(attrs), unasked: true },
  GC_STOVE_OPEN_LIST: {
    by: (_systems, panelID) => panelID,
    to: { [PanelId.PANEL_ID_1099]: { shows: openForge, answers: PanelId.PANEL_ID_1099 } },
  },

  // Its masters
  GC_STOVE_JINGDUAN_BIG_QUERY: { opens: 'StoveQHMaster' },
  GC_STOVE_JINGDUAN_BIG_UP: (stage) => panels.StoveQianghuaMaster.GC_STOVE_JINGDUAN_BIG_UP(stage, 'qianghua'),

  // What is gathered while the player is away
  GC_STOVE_JULING_QUERY: { opens: 'StoveJuling', answers: PanelId.PANEL_ID_1020 },
  GC_STOVE_JULING_LIAN_QUERY: { opens: 'StoveJulingView' },
  GC_STOVE_JULING_QINGBAO_FULL: [{ opens: 'StoveAlert', unasked: true }, 'StoveJulingView'],
  GC_STOVE_JULING_GET: { opens: 'StoveRewardPanel', unasked: true },
  GC_STOVE_JULING_DO: { shows: (...gain) => panels.StoveUpPanel.open(...gain), unasked: true },
  GC_STOVE_JULING_TIP(_adID, isShown, isFull, idleSeconds, _unused, advert) {
    if (isShown) panels.TiangongPanel.popPanel = ['juling', advert, isFull, idleSeconds];
  },
  GC_STOVE_TEQUAN_EXPIRE_TIP: { opens: 'StoveHangOverPanel', unasked: true },
  // What comes of these is told by the others.
  GC_STOVE_JULING_LIAN: [],
  GC_STOVE_JULING_VIEW: [],
});

/** Where equipment is taken apart, once the player has come that far. */
function openForge(systems: readonly StoveInfo[]) {
  const system = systems.find(({ sysID }) => sysID === RoleSystemId.ROLE_SYS_ID_10074);
  if (!system) FloatTip.add('暂未开启');
  else if (system.state === OPEN) panels.ForgePanel.open(DECOMPOSE);
  else FloatTip.add(whenOpen(system));
}

function whenOpen({ lv, openSvrDay: day }: StoveInfo) {
  if (!lv && day) return getLang('开服第{1}天开放', [day]);
  if (lv && !day) return getLang('修行者等级{1}级开放', [lv]);
  return getLang('开服第{1}天且修行者等级{2}级开放', [day, lv]);
}
