import { panels } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { routes } from '../../net/routes';
import { GcldData } from './GcldData';

/** Asks for any page of the war's pass. */
const FLAG = 'CG_GCLD_FLAG_QUERY';

export const GcldDispatch = routes({
  // The war

  GC_GCLD_ENTER: [
    (info) => GcldData.GC_GCLD_ENTER(info),
    { opens: 'GcldMainPanel', answers: [PanelId.PANEL_ID_2226, 'CG_GCLD_QUERY'] },
  ],
  GC_GCLD_CITY: [
    (cities) => GcldData.GC_GCLD_CITY(cities),
    () => panels.GcldMainPanel.redraw(),
    (cities) => panels.GcldCityPanel.GC_GCLD_CITY(cities),
  ],
  GC_GCLD_ITEM: [
    (items) => GcldData.GC_GCLD_ITEM(items),
    () => panels.GcldMainPanel.redraw(),
    () => panels.GcldCityPanel.redraw(),
    () => panels.GcldCityCallPanel.redraw(),
  ],
  GC_GCLD_ITEM_QUERY: { shows: 'GcldMainPanel' },
  GC_GCLD_ITEM_BUY: [],
  GC_GCLD_ONEKEY_LEFTTIME: { fills: 'GcldMainPanel', answers: 'CG_GCLD_ONE_KEY' },
  GC_GCLD_FLAG_RED: { fills: 'GcldMainPanel' },
  GC_GCLD_CAMP_CONFIRM: [{ fills: 'GcldCampPanel' }, { fills: 'GcldMainPanel' }],

  // Cities

  GC_GCLD_CITY_QUERY: { opens: 'GcldCityPanel' },
  GC_GCLD_CITY_DEFEND: { fills: 'GcldCityPanel' },
  GC_GCLD_DISPATCH_QUERY: { opens: 'GcldCityCallPanel' },
  GC_GCLD_DISPATCH: [
    (uuid, city, camps) => GcldData.GC_GCLD_DISPATCH(uuid, city, camps),
    () => panels.GcldCityPanel.askLater(),
    { fills: 'GcldCityCallPanel' },
    () => panels.GcldMainPanel.redraw(),
  ],
  GC_GCLD_DISPATCH_STATE: [
    (flag) => GcldData.GC_GCLD_DISPATCH_STATE(flag),
    () => panels.GcldCityCallPanel.redraw(),
    () => panels.GcldLogPanel.redraw(),
  ],

  // What goes with it

  GC_GCLD_CAMP_BUFF: { opens: 'GcldBuffTip' },
  GC_GCLD_LOG: { fills: 'GcldLogPanel' },
  GC_GCLD_SHOP_QUERY: { opens: 'GcldMarketPanel' },
  GC_GCLD_SHOP_BUY: { shows: 'GcldMarketPanel', unasked: true },
  GC_GCLD_BOARD_REWARD_QUERY: { opens: 'GcldRewardPanel' },
  GC_GCLD_SIGN_QUERY: { opens: 'GcldEnrollPanel', answers: PanelId.PANEL_ID_2226 },
  GC_GCLD_SIGN: { fills: 'GcldEnrollPanel' },
  GC_GCLD_TIP(...values) {
    panels.TiangongPanel.popPanel = ['GcldEnroll', ...values];
  },
  GC_GCLD_BOARD_QUERY: [],
  GC_GCLD_BOARD_CAMP_QUERY: [],
  GC_GCLD_COMBAT_POS_CONFIRM: [],
  GC_GCLD_MOBAI: [],

  // Its pass

  GC_GCLD_FLAG_TASK_QUERY: { opens: 'ThemetokenPanel', answers: FLAG },
  GC_GCLD_FLAG_TASK_GET: { fills: 'ThemetokenPanel' },
  GC_GCLD_FLAG_REWARD_QUERY: { opens: 'ThemetokenPanel', answers: FLAG },
  GC_GCLD_FLAG_REWARD_GET: { shows: 'ThemetokenPanel', unasked: true },
  GC_GCLD_FLAG_BUY_PROCESS_QUERY: { shows: 'ThemetokenPanel' },
  GC_GCLD_FLAG_JHS_QUERY: { opens: 'ThemetokenJHSPanel', answers: FLAG },
  GC_GCLD_FLAG_JHS_BUY: 'ThemetokenJHSPanel',
});
