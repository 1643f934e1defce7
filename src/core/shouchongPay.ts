import { MsgSender } from '../net/MsgSender';
import { Global } from './Global';
import { PanelId } from './tables/PanelId';

/** Leads to what a player can buy first: the first-charge offer or, after the first payment, the daily offers. */
export function shouchongPay() {
  if (Global.isPay) MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2700, String(PanelId.PANEL_ID_1055));
  else MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2020, '');
}
