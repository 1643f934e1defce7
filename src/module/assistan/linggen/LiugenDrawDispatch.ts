import { PanelId } from '../../../core/tables/PanelId';
import { routes } from '../../../net/routes';

export const LiugenDrawDispatch = routes({
  GC_LIUGEN_DRAW_QUERY: [{ opens: 'LinggenMainPanel', answers: PanelId.PANEL_ID_1124 }, 'LinggenDrawPanel'],
  GC_LIUGEN_DRAW_DO: 'LinggenDrawPanel',
  GC_LIUGEN_DRAW_SELECT_QUERY: { opens: 'LinggenDrawSelectDialog' },
  GC_LIUGEN_DRAW_SELECT_DO: { close: 'LinggenDrawSelectDialog' },
  GC_LIUGEN_DRAW_LIBAO_QUERY: { opens: 'TianZunGiftPanel' },
});
