import { GuideEvent } from '../../../core/tables/GuideEvent';
import { PanelId } from '../../../core/tables/PanelId';
import { MsgSender } from '../../../net/MsgSender';
import { PlatformData } from '../../channel/PlatformData';
import { publisherPages } from '../../channel/publisherPages';
import { GuideManager } from '../../guide/GuideManager';
import type { YunyingData } from './YunyingManager';

/** What some activities do besides asking the server for their panel. */
const more: Record<number, () => void> = {
  [PanelId.PANEL_ID_2020]: () => GuideManager.check(GuideEvent.SHOUCHONG_CLICK),
  [PanelId.PANEL_ID_2034]: () => PlatformData.cur.clickYunyingIcon(),
  [PanelId.PANEL_ID_3004]: publisherPages.openQuestions,
  [PanelId.PANEL_ID_4004]: publisherPages.openPayment,
};

export function openActivity({ panelID, panelParm }: YunyingData) {
  MsgSender.CG_PANEL_OPEN(panelID, panelParm);
  more[panelID]?.();
}
