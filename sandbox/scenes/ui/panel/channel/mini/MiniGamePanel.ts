/*
 * Shows the start screen of the mini game, with its background picture set at run time.
 */
import { button, html, image, tappable, view } from '../../../../frames';

/**
 * The 1680 high background is centred, so a shorter view cuts top and bottom evenly.
 */
export const scene = view(
  image('', { var: 'imgBg', width: 720, height: 1680, centerX: 0, centerY: 0 }),
  image('res/image/com/logo/1.png', { centerX: 0, y: 170, width: 560, height: 240 }),
  tappable({ var: 'btnAge', skin: 'ui/com/server/btn_age.png', x: 24, y: 30, width: 80, height: 104 }),
  button('btnStart', '开始游戏', { centerX: 0, bottom: 260 }),
  html({ var: 'txtTips', bottom: 24, height: 90, width: 720 }),
);
