import { routes } from '../../../net/routes';

export const LiugenDrawDispatch = routes({
  GC_LIUGEN_DRAW_QUERY: ['LinggenMainPanel', 'LinggenDrawPanel'],
  GC_LIUGEN_DRAW_DO: 'LinggenDrawPanel',
  GC_LIUGEN_DRAW_SELECT_QUERY: 'LinggenDrawSelectDialog',
  GC_LIUGEN_DRAW_SELECT_DO: { close: 'LinggenDrawSelectDialog' },
  GC_LIUGEN_DRAW_LIBAO_QUERY: 'TianZunGiftPanel',
});
