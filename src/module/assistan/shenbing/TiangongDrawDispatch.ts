import { PanelId } from '../../../core/tables/PanelId';
import { routes } from '../../../net/routes';

export const TiangongDrawDispatch = routes({
  GC_TIANGONG_DRAW_QUERY: [{ opens: 'ShenbingMainPanel', answers: PanelId.PANEL_ID_1119 }, 'TianGongDrawPanel'],
  GC_TIANGONG_DRAW_DO: 'TianGongDrawPanel',
  GC_TIANGONG_DRAW_SELECT_QUERY: { opens: 'TianGongSelectPanel' },
  GC_TIANGONG_DRAW_SELECT_DO: { close: 'TianGongSelectPanel' },
  GC_TIANGONG_DRAW_LIBAO_QUERY: { opens: 'TianZunGiftPanel' },
});
