import { panels } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { routes } from '../../../net/routes';
import { leaveTaskPage } from '../../yunying/fuli/leaveTaskPage';

export const LiujinDrawDispatch = routes({
  GC_LIUJINDRAW_QUERY: [
    leaveTaskPage,
    { opens: 'LingshiMainPanel', answers: PanelId.PANEL_ID_1113 },
    (_unused, ...state) => panels.TotemDrawPanel.GC_LIUJINDRAW_QUERY(...state),
  ],
  GC_LIUJINDRAW_DO: 'TotemDrawPanel',
  GC_LIUJINDRAW_SELECT_QUERY: { opens: 'TotemDrawSelectPanel' },
  GC_LIUJINDRAW_SELECT: { close: 'TotemDrawSelectPanel' },
  GC_LIUJINDRAW_ITEM_VIEW: { opens: 'TotemDrawRewardPanel' },
  GC_LIUJINDRAW_LIBAO_QUERY: { opens: 'TianZunGiftPanel' },
});
