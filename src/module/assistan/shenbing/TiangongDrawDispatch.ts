import { routes } from '../../../net/routes';

export const TiangongDrawDispatch = routes({
  GC_TIANGONG_DRAW_QUERY: ['ShenbingMainPanel', 'TianGongDrawPanel'],
  GC_TIANGONG_DRAW_DO: 'TianGongDrawPanel',
  GC_TIANGONG_DRAW_SELECT_QUERY: 'TianGongSelectPanel',
  GC_TIANGONG_DRAW_SELECT_DO: { close: 'TianGongSelectPanel' },
  GC_TIANGONG_DRAW_LIBAO_QUERY: 'TianZunGiftPanel',
});
