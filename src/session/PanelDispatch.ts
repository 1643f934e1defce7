import { panels } from '../core/panel';
import { PanelId } from '../core/tables/PanelId';
import { FloatTip } from '../core/ui/FloatTip';
import { routes } from '../net/routes';
import { hasLeft } from '../net/showing';

/** The screens that the server opens without any data. All others open with the answer that fills them. */
const openers: Record<number, (param: string) => void> = {
  [PanelId.PANEL_ID_1001]: () => panels.MenuBar.onHome(),
  [PanelId.PANEL_ID_1007]: () => panels.HeroListPanel.open(0),
  [PanelId.PANEL_ID_1031]: () => panels.CreateRolePanel.open(),
  [PanelId.PANEL_ID_1050]: () => panels.BagPanel.open(),
  [PanelId.PANEL_ID_1051]: () => panels.ClanYuanzhengDoorPanel.open(),
  [PanelId.PANEL_ID_1079]: openChat,
  [PanelId.PANEL_ID_1103]: () => panels.StovePanel.show(0),
  [PanelId.PANEL_ID_1110]: () => panels.ForgePanel.open(1),
  [PanelId.PANEL_ID_3002]: () => panels.VipServicePanel.open(),
};

/** The param names a tab; without one the player can write to the world at once. */
function openChat(param: string) {
  const { ChatPanel } = panels;
  if (!ChatPanel.isOpen) ChatPanel.open(param === '1' || param === '2' ? Number(param) : -1);
  else if (ChatPanel.isCovered) ChatPanel.comeForward();
}

/** Who has asked for a screen and gone elsewhere since is left alone. */
function toRow([id, open]: [string, (param: string) => void]) {
  const shows = (_panelID: number, param: string) => hasLeft() || open(param);
  return [id, { shows, answers: Number(id), unasked: true }] as const;
}

export const PanelDispatch = routes({
  GC_BROADCAST: (_unused, _unused2, text) => FloatTip.add(text),
  GC_PANEL_OPEN: [
    (panelID, param) => console.log('GC_PANEL_OPEN', panelID, param),
    { by: (panelID) => panelID, to: Object.fromEntries(Object.entries(openers).map(toRow)) },
  ],
  GC_PANEL_CLOSE(panelID) {
    if (panelID === PanelId.PANEL_ID_1044) panels.CombatReady.close();
  },
  GC_PANEL_CLOSE_ALL: [],
});
