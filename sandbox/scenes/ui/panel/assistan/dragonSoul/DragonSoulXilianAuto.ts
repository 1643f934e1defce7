/*
 * Builds the settings popup for automatic refining: the present attributes, a target quality, a
 * multiple and a start button. The two choices open drop-down menus that start hidden. The menus
 * come last in the popup because they unfold over the controls below their buttons.
 */
import { element, type Props } from '../../../../../../src/engine/scene/builder';
import { button, frame, image, ink, label, popup, tappable, tickBox } from '../../../../frames';
import { inOnePlace } from '../../../../hints';
import { box, soulCost, soulLines } from '../../../../souls';

/**
 * A single state means the skin is one picture and not a strip of button states.
 */
const plate = { skin: 'ui/com/common/cm_frame_rongqi3.png', sizeGrid: '24,24,24,24', stateNum: 1 };
/**
 * Both the choice buttons and the menu entries use this, which keeps a menu as wide as its button.
 */
const option = { ...plate, width: 200, height: 52, labelSize: 24, labelColors: ink.text };

/**
 * The order counts, since an entry's position gives its var and its row: the first is color1 at y
 * 0, the sixth color6 at y 260.
 */
const colors: [text: string, labelColors: string][] = [
  ['凡品', '#508769'],
  ['良品', '#4F6C91'],
  ['卓品', '#7E558C'],
  ['极品', '#9D6B3E'],
  ['绝品', '#D45D55'],
  ['圣品', '#BD942D'],
];

/**
 * Counts start at 1, so the first entry sits at y 0 and the fifth at 208, filling the menu's
 * height of 260.
 */
const rate = (count: number) =>
  element(
    'Button',
    { ...option, var: `rate${count}`, label: `${count}倍`, y: 52 * (count - 1) },
    image('ui/com/assistan/dragonSoul/l_icon_suo1.png', { name: 'imgLock', x: 158, y: 10, width: 32, height: 32 }),
  );

/**
 * In the button, var and x follow the spread props, so the button goes to 330 while the caption
 * keeps the caller's x. The props must hold a y, or the arrow's place becomes NaN. The arrow
 * picture points right, and the rotation of 90 turns it down.
 */
const choice = (name: string, text: string, props: Props) => [
  label(text, { ...props, width: 130, height: 52, valign: 'middle', fontSize: 24 }),
  tappable({ ...option, ...props, var: name, x: 330 }),
  image('ui/com/common/cm_btn_jiantou_you.png', {
    x: 514,
    y: Number(props.y) + 16,
    width: 22,
    height: 20,
    rotation: 90,
  }),
];

/**
 * Menus open directly under their buttons: 396 + 52 = 448 and 460 + 52 = 512. In the colour menu,
 * labelColors follows the option spread so that it replaces the common text colour. The running
 * image is anchored at its middle, so its x and y name its centre.
 */
export const scene = popup(
  { width: 640, height: 800, title: '自动淬魂' },
  frame('quietRow', { x: 48, y: 88, width: 544, height: 286 }),
  ...soulLines('now', 170, 104),
  ...choice('btnColor', '目标品质', { x: 110, y: 396 }),
  ...choice('btnRate', '淬魂倍数', { x: 110, y: 460 }),
  tickBox('ckbGood', '仅在总战力提升时停止', { x: 110, y: 532 }),
  label('每次消耗', { x: 206, y: 596, height: 40, valign: 'middle', fontSize: 22, color: ink.faint }),
  soulCost('cost', { x: 306, y: 596 }),
  image('ui/com/hero/image_taiji.png', {
    ...{ var: 'imgRun', x: 164, y: 699, width: 64, height: 64, anchorX: 0.5, anchorY: 0.5 },
  }),
  button('btnStart', '开始', { x: 217, y: 662 }),
  ...inOnePlace(
    box(
      'menuColor',
      { x: 330, y: 448, width: 200, height: 312, visible: false },
      ...colors.map(([text, labelColors], index) =>
        element('Button', { ...option, labelColors, var: `color${index + 1}`, label: text, y: 52 * index }),
      ),
    ),
    box('menuRate', { x: 330, y: 512, width: 200, height: 260, visible: false }, ...[1, 2, 3, 4, 5].map(rate)),
  ),
);
