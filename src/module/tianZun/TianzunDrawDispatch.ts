import { PanelId } from '../../core/tables/PanelId';
import { routes } from '../../net/routes';
import { leaveTaskPage } from '../yunying/fuli/leaveTaskPage';

export const TianzunDrawDispatch = routes({
  GC_TIANZUNDRAW_QUERY: [leaveTaskPage, { opens: 'FaBaoMainPanel', answers: PanelId.PANEL_ID_1106 }, 'TianZunPanel'],
  GC_TIANZUNDRAW_DO: 'TianZunPanel',
  GC_TIANZUNDRAW_SELECT_QUERY: { shows: 'TianZunPanel' },
  GC_TIANZUNDRAW_SELECT_DO: [{ close: 'TianZunAutoPanel' }, 'TianZunPanel'],
  GC_TIANZUNDRAW_SELECT_2_QUERY: { opens: 'TianZunSelectPanel' },
  GC_TIANZUNDRAW_SELECT_2_DO: { close: 'TianZunSelectPanel' },
  GC_TIANZUNDRAW_LIBAO_QUERY: { opens: 'TianZunGiftPanel' },
});
