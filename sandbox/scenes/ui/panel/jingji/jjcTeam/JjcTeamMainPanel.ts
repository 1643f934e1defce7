/*
 * Lays out the frame around three tabbed pages: backgrounds, title, season countdown, tabs and
 * back button.
 */
import { footTabs, redDot } from '../../../../assistants';
import { box, brush, frame, image, label, pale, view } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { signButton } from '../../../../people';

/**
 * The picture is centred, so a smaller view crops it evenly on opposite sides.
 */
const ground = (name: string, picture: string) =>
  image(`ui/com/jjcTeam/${picture}.jpg`, { var: name, width: 720, height: 1680, centerX: 0, centerY: 0 });

/**
 * The box 'right' is empty here and precedes the tabs, so whatever is put in it draws beneath
 * them. Dots stand at 255, 426 and 597, one for each tab.
 */
export const scene = view(
  ...inOnePlace(ground('bg1', 'bg_champion'), ground('bg2', 'bg_hall')),
  frame('strip', { width: 560, height: 64, centerX: 0, y: 22 }),
  label('决战神武', { centerX: 0, y: 32, fontSize: 40, font: brush, color: pale.title }),
  upTo(
    '赛季倒计时：12天23时',
    label('', { var: 'txtLeftTime', centerX: 0, y: 92, width: 340, align: 'center', color: '#f0d9a0', stroke: 3 }),
  ),
  box({ var: 'right', left: 0, right: 0, top: 0, bottom: 0, mouseThrough: true }),
  footTabs(['冠军战队', '组队大厅', '神武赛场']),
  ...[1, 2, 3].map((tab) => redDot(`red${tab}`, { x: 84 + 171 * tab, bottom: 66 })),
  signButton('btnRule', 'ui/com/common/c_btn_wenhao.png', 56, { x: 646, y: 26 }),
  signButton('btnBack', 'ui/com/common/cm_btn_fanhui.png', 84, { left: 14, bottom: 14 }),
);
