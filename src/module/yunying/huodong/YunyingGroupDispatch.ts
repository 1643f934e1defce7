import { Global } from '../../../core/Global';
import { panels } from '../../../core/screen';
import { ChannelId } from '../../../core/tables/ChannelId';
import { PanelId } from '../../../core/tables/PanelId';
import { routes } from '../../../net/routes';
import { PlatformData } from '../../channel/PlatformData';
import { YunyingManager } from '../../mainUI/Yunying/YunyingManager';

/** The screens whose pages the server lists, with the ids that it has for them. */
const hubs = {
  FuliPanel: [2100, 2392, 2394, 2395, 2396, 2397, 2398, 2399, 2403, 2404, 2407, 2408, 2409, 2410, 2412, 2700],
  ChongzhiMainPanel: [2000],
  HuodongPanel: [2391, 2401, 2402, 2411],
  DailyTaskMainPanel: [2900],
  HDEntrancePanel: [2405],
};
type Hub = keyof typeof hubs;

const hubOf = new Map(Object.entries(hubs).flatMap(([hub, ids]) => ids.map((id) => [id, hub as Hub])));

const toHubs = Object.fromEntries([...hubOf].map(([id, opens]) => [id, { opens, answers: id }]));

export const YunyingGroupDispatch = routes({
  GC_YUNYING_GROUP_LIST: [
    { by: (hubID) => hubID, to: toHubs },
    () => Global.GLOBAL_PF === ChannelId.DOUYIN_BWK && PlatformData.cur.onYunyingList(),
  ],
  GC_YUNYING_GROUP_UPDATE(hubID, tab) {
    const hub = hubOf.get(hubID);
    if (hub) panels[hub].refreshData(tab);
  },
  GC_YUNYING_LIST: YunyingManager.GC_YUNYING_LIST,
  GC_YUNYING_UPDATE: YunyingManager.GC_YUNYING_UPDATE,
  GC_YUNYING_DEL: YunyingManager.GC_YUNYING_DEL,
  GC_YUNYING_SHOWBTN(panelID, icon) {
    const isFromTask = panels.HdTask2Panel.inStage();
    if (panelID === PanelId.PANEL_ID_1107) {
      if (isFromTask) panels.PetMainPanel.close();
      panels.PetDrawCardPanel.GC_YUNYING_SHOWBTN(icon);
    } else if (panelID === PanelId.PANEL_ID_1106) {
      if (isFromTask) panels.FaBaoMainPanel.close();
      panels.TianZunPanel.GC_YUNYING_SHOWBTN(icon);
    } else if (panelID === PanelId.PANEL_ID_1113) panels.TotemDrawPanel.GC_YUNYING_SHOWBTN(icon);
  },
});
