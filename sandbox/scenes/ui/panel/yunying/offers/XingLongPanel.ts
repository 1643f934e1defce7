import { pageTitle } from '../../../../assistants';
import { goalList, timeLine } from '../../../../days';
import { box, brush, button, frame, image, label, pale, view } from '../../../../frames';
import { upTo } from '../../../../hints';
import { slot } from '../../../../items';
import { signButton } from '../../../../people';

const title = { font: brush, color: pale.title, stroke: 3, strokeColor: '#3a2a1c' };

export const scene = view(
  image('ui/com/common/bg_page.jpg', { width: 720, height: 1740, centerX: 0, centerY: 0 }),
  // Whatever the hero reaches for, the words stay in front.
  box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 190, y: 520, scaleX: 0.68, scaleY: 0.68 }),
  ...pageTitle('兴隆之礼'),
  timeLine(96, '23天23时后结束'),
  frame('tip', { x: 380, y: 150, width: 316, height: 390 }),
  image('', { var: 'imgCamp', x: 404, y: 172, width: 44, height: 44 }),
  upTo('仙家', label('', { var: 'txtCamp', x: 456, y: 182, width: 70, color: pale.text })),
  upTo('绝', label('', { var: 'txtQuality', x: 612, y: 172, width: 60, align: 'center', ...title, fontSize: 40 })),
  upTo('九尾灵狐', label('', { var: 'txtHero', x: 404, y: 226, width: 270, ...title, fontSize: 34, fit: true })),
  box({ var: 'position', runtime: 'module/comp/feature/RolePosition', x: 404, y: 278 }),
  slot({ var: 'grid', x: 404, y: 328 }),
  upTo('10/10', label('', { var: 'txtProgress', x: 530, y: 364, width: 140, align: 'center', ...title, fontSize: 34 })),
  box({ var: 'claim', runtime: 'module/comp/feature/ClaimButton', x: 404, y: 460 }),
  button('btnHero', '查看', { x: 566, y: 460, width: 110 }, { small: true, color: 'green' }),
  ...goalList(556),
  signButton('btnBack', 'ui/com/common/cm_btn_fanhui.png', 72, { x: 14, y: 16 }),
);
