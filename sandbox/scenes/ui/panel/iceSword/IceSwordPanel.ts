/*
 * Lays out a full-screen map view, with the map box at the back and the title, difficulty badge,
 * time line and buttons above it. Order matters, because later children draw over earlier ones.
 */
import { timeLine } from '../../../days';
import { box, button, frame, image, tappable, view } from '../../../frames';
import { sideButton } from '../../../rewards';

/**
 * Builds a button picture path from its short name: 'huifu' gives 'ui/com/iceSword/btn_huifu.png'.
 */
const sign = (name: string) => `ui/com/iceSword/btn_${name}.png`;

/**
 * The right-hand buttons stand 100 apart from bottom 130 upward. The initially hidden btnPass is
 * topmost at 430, so hiding it leaves no gap in the stack.
 */
export const scene = view(
  box({ var: 'boxMap', left: 0, right: 0, top: 0, bottom: 0 }),
  box(
    { var: 'boxPass', width: 720, height: 1680, centerX: 0, centerY: 0, visible: false },
    image('ui/com/maze/bg_heimu.png', { width: 720, height: 1680 }),
  ),
  frame('strip', { width: 560, height: 64, centerX: 0, y: 22 }),
  image('ui/cn/iceSword/font_lingshanwendao.png', { centerX: 0, y: 30, width: 220, height: 48 }),
  image('ui/com/iceSword/l_frame_diff1.png', { var: 'imgDiffBg', x: 18, y: 104, width: 84, height: 84 }),
  image('ui/cn/iceSword/font_diff1.png', { var: 'imgDiff', x: 14, y: 172, width: 92, height: 42 }),
  timeLine(92),
  sideButton('btnRule', '规则', 'ui/com/qingshi/btn_guize.png', { right: 18, y: 110 }),
  sideButton('btnCure', '玉露琼浆', sign('huifu'), { right: 18, bottom: 330 }),
  sideButton('btnFriend', '道友助阵', sign('chengyuan'), { right: 18, bottom: 230 }),
  sideButton('btnShop', '坊市', sign('fangshi'), { right: 18, bottom: 130 }),
  sideButton('btnPass', '问道令', sign('qizi'), { right: 18, bottom: 430, visible: false }, 'redPass'),
  button('btnGo', '前往', { centerX: 0, bottom: 34 }),
  tappable({ var: 'btnBack', skin: 'ui/com/common/cm_btn_fanhui.png', width: 84, height: 84, left: 14, bottom: 14 }),
);
