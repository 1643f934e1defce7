/*
 * Draws one biography tab: the button, and below it a progress bar with its count.
 */
import { element } from '../../../../../src/engine/scene/builder';
import { image, ink, label, part } from '../../../frames';

/**
 * The third label colour is for the pressed or selected state. The bar starts at y 63, just under
 * the 60 high button, and its red mark hangs over the right edge.
 */
export const scene = part(
  152,
  104,
  element('Button', {
    var: 'btn',
    skin: 'ui/com/biography/tab_yeqian.png',
    stateNum: 3,
    width: 152,
    height: 60,
    labelSize: 26,
    labelColors: '#53514b,#53514b,#e5e4d0',
  }),
  image('ui/com/common/sjtj_progressbg_shuju.png', { x: 27, y: 63, width: 98, height: 12 }),
  image('ui/com/common/sjtj_progress_shuju.png', { var: 'bar', x: 27, y: 63, width: 98, height: 12 }),
  label('0/0', { var: 'txtCnt', y: 77, centerX: 0, fontSize: 20, color: ink.text }),
  image('ui/com/common/cm_icon_hongdian.png', { var: 'imgRed', x: 128, y: -4 }),
);
