import { panels } from '../../../core/panel';
import { routes } from '../../../net/routes';
import { leaveTaskPage } from '../../yunying/fuli/leaveTaskPage';

export const LiujinDrawDispatch = routes({
  GC_LIUJINDRAW_QUERY: [
    leaveTaskPage,
    'LingshiMainPanel',
    (_unused, ...state) => panels.TotemDrawPanel.GC_LIUJINDRAW_QUERY(...state),
  ],
  GC_LIUJINDRAW_DO: 'TotemDrawPanel',
  GC_LIUJINDRAW_SELECT_QUERY: 'TotemDrawSelectPanel',
  GC_LIUJINDRAW_SELECT: { close: 'TotemDrawSelectPanel' },
  GC_LIUJINDRAW_ITEM_VIEW: { opens: 'TotemDrawRewardPanel' },
  GC_LIUJINDRAW_LIBAO_QUERY: 'TianZunGiftPanel',
});
