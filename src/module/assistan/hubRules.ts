import { lastIndexOf } from '../../core/lists';
import { PanelId } from '../../core/tables/PanelId';
import { RoleSystemId } from '../../core/tables/RoleSystemId';

const {
  ROLE_SYS_ID_10045: PETS,
  ROLE_SYS_ID_10049: LINGSHI,
  ROLE_SYS_ID_10067: YUFU,
  ROLE_SYS_ID_10076: GOURDS,
  ROLE_SYS_ID_10080: TREASURES,
  ROLE_SYS_ID_10088: DRAGON_SOULS,
  ROLE_SYS_ID_10094: SHENBING,
  ROLE_SYS_ID_10097: TIANMING,
  ROLE_SYS_ID_10099: LINGGEN,
} = RoleSystemId;

/** What the hub leads to. */
export const hubSystems = [
  { id: TREASURES, caption: '法宝', button: 'btnFaBao', panelID: PanelId.PANEL_ID_1105 },
  { id: LINGSHI, caption: '灵侍', button: 'btnFL', panelID: PanelId.PANEL_ID_1032 },
  { id: YUFU, caption: '玉符', button: 'btnYuFu', panelID: PanelId.PANEL_ID_1108 },
  { id: GOURDS, caption: '葫芦', button: 'btnGour', panelID: PanelId.PANEL_ID_1104 },
  { id: PETS, caption: '守护', button: 'btnPet', panelID: PanelId.PANEL_ID_1071 },
  { id: TIANMING, caption: '天命', button: 'btnTM', panelID: PanelId.PANEL_ID_1123 },
  { id: DRAGON_SOULS, caption: '龙魂', button: 'btnDragon', panelID: PanelId.PANEL_ID_1118 },
  { id: SHENBING, caption: '神兵', button: 'btnShenBing', panelID: PanelId.PANEL_ID_1121 },
  { id: LINGGEN, caption: '灵根', button: 'btnLG', panelID: PanelId.PANEL_ID_1126 },
] as const;

/** Systems that are open flash one after the other. */
export const flashing: readonly number[] = [
  TREASURES,
  LINGSHI,
  YUFU,
  GOURDS,
  TIANMING,
  DRAGON_SOULS,
  SHENBING,
  LINGGEN,
];

const always: readonly number[] = [YUFU, TREASURES, GOURDS, PETS];
/** These come into sight step by step. */
const chain: readonly number[] = [PETS, DRAGON_SOULS, LINGSHI, SHENBING, TIANMING, LINGGEN];

/** What a player sees: all up to the last one that is open to him, and what comes next. */
export function shownSystems(isOpen: (id: number) => boolean) {
  const last = lastIndexOf(chain, isOpen);
  return new Set([...always, ...(last < 0 ? [] : chain.slice(0, last + 2))]);
}
