/*
 * Shows one hero of the book in full: a large figure between background and front picture, a
 * smaller figure beside it, arrows to both sides, and a plate at the foot with level, power and
 * four attributes. Small factories make the arrows, figures and attribute pairs, and scene places
 * them in drawing order.
 */
import { element } from '../../../../../../src/engine/scene/builder';
import { box, frame, image, label, pale, tappable, view } from '../../../../frames';
import { upTo } from '../../../../hints';

/**
 * A scaleX of -1 mirrors the picture for the left side; 72 and 648 add up to 720, so both stand
 * equally far in.
 */
const arrow = (name: string, x: number, scaleX: number) =>
  tappable({ var: name, skin: 'ui/com/common/cm_btn_jiantou.png', x, y: 560, width: 60, height: 80, scaleX });

/**
 * Returns two nodes, the name and its value 120 further right, which is why scene joins the
 * results with flatMap.
 */
const attr = (number: number) => {
  // Turns a number counted from 1 into two columns and rows: 1 gives (40, 96), 2 gives (350, 96),
  // 3 gives (40, 138) and 4 gives (350, 138). Starting from 0 would break the column, as -1 % 2 is
  // -1.
  const [x, y] = [40 + 310 * ((number - 1) % 2), 96 + 42 * Math.floor((number - 1) / 2)];
  return [
    label('', { var: `txtAttr${number}`, x, y, width: 110, color: pale.faint, fit: true }),
    upTo('12800', label('', { var: `txtValue${number}`, x: x + 120, y, width: 150, color: pale.text, fit: true })),
  ];
};

const figure = (name: string, x: number, y: number, scale: number) =>
  element('Sprite', { var: name, runtime: 'module/comp/role/FigureView', x, y, scaleX: scale, scaleY: scale });

/**
 * imgFront must follow figureLarge to cover its lower part, and the small figure comes after both
 * so it isn't covered.
 */
export const scene = view(
  image('', { var: 'imgBg', width: 720, height: 1680, centerX: 0, centerY: 0 }),
  figure('figureLarge', 330, 860, 1),
  image('', { var: 'imgFront', width: 720, height: 220, bottom: 240 }),
  box({ var: 'nameBar', runtime: 'module/comp/role/RoleNameBar', x: 24, y: 60, width: 100, height: 420 }),
  box({ var: 'skills', runtime: 'module/comp/skill/Skills', x: 616, y: 150, scaleX: 0.8, scaleY: 0.8 }),
  tappable({ var: 'btnHelp', skin: 'ui/com/common/cm_btn_wenhao.png', x: 640, y: 30, width: 50, height: 50 }),
  image('', { var: 'imgFaxiang', x: 560, y: 760, width: 100, height: 100 }),
  arrow('btnLeft', 72, -1),
  arrow('btnRight', 648, 1),
  figure('figure', 600, 1010, 0.6),
  box(
    { x: 30, bottom: 60, width: 660, height: 190, mouseThrough: true },
    frame('tip', { width: 660, height: 190 }),
    label('等级', { x: 40, y: 26, color: pale.faint }),
    upTo('200/200', label('', { var: 'txtLv', x: 100, y: 22, fontSize: 28, color: pale.title })),
    label('战力', { x: 350, width: 56, fit: true, y: 26, color: pale.faint }),
    upTo('128.5万', label('', { var: 'txtPower', x: 410, y: 22, fontSize: 28, color: pale.title })),
    ...[1, 2, 3, 4].flatMap(attr),
  ),
  box({ var: 'stars', runtime: 'module/comp/star/HeroStars', x: 50, bottom: 262, width: 200, height: 36 }),
  box({ var: 'position', runtime: 'module/comp/feature/RolePosition', x: 280, bottom: 262 }),
);
