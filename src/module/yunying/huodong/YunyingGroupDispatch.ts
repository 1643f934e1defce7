import { Global } from '../../../core/Global';
import { panels } from '../../../core/panel';
import { ChannelId } from '../../../core/tables/ChannelId';
import { PanelId } from '../../../core/tables/PanelId';
import { routes } from '../../../net/routes';
import type { Messages } from '../../../net/wire/messages';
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

const hubOf = (panelID: number) => (Object.keys(hubs) as Hub[]).find((hub) => hubs[hub].includes(panelID));

/** What each of them is given. */
const openers: Record<Hub, (...list: Messages['GC_YUNYING_GROUP_LIST']) => void> = {
  FuliPanel: (panelID, tabs, firstPage) => panels.FuliPanel.open(panelID, tabs, firstPage),
  ChongzhiMainPanel: (_panelID, tabs, firstPage, param) => panels.ChongzhiMainPanel.open(tabs, firstPage, param),
  HuodongPanel: (panelID, tabs, firstPage) => panels.HuodongPanel.open(panelID, tabs, firstPage),
  DailyTaskMainPanel: (_panelID, tabs, firstPage) => panels.DailyTaskMainPanel.open(tabs, firstPage),
  HDEntrancePanel: (_panelID, tabs, firstPage, _param, feast) => panels.HDEntrancePanel.open(tabs, firstPage, feast),
};

export const YunyingGroupDispatch = routes({
  GC_YUNYING_GROUP_LIST(...list) {
    const hub = hubOf(list[0]);
    if (hub) openers[hub](...list);
    if (Global.GLOBAL_PF === ChannelId.DOUYIN_BWK) PlatformData.cur.onYunyingList();
  },
  GC_YUNYING_GROUP_UPDATE(panelID, tab) {
    const hub = hubOf(panelID);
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
