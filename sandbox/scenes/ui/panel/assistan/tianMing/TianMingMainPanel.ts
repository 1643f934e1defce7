import { element } from '../../../../../../src/engine/scene/builder';
import { homeButton, pageTitle, redDot } from '../../../../assistants';
import { bar, brush, button, frame, image, ink, label, page } from '../../../../frames';
import { upTo } from '../../../../hints';
import { box } from '../../../../roots';

const skill = (number: 1 | 2, x: number) =>
  box(`skill${number}`, { runtime: 'module/comp/skill/Skill', width: 80, height: 80, x, y: 186 });

const groups = [1, 2, 3, 4].map((number, index) =>
  element(
    'Box',
    { var: `group${number}`, width: 316, height: 300, x: 32 + 340 * (index % 2), y: 332 * Math.floor(index / 2) },
    frame('row', { width: 316, height: 300 }),
    image(`ui/com/assistan/tianMing/icon${number}.png`, { x: 22, y: 20, width: 72, height: 72 }),
    label('', {
      name: 'txtName',
      x: 108,
      y: 28,
      width: 180,
      height: 52,
      valign: 'middle',
      fit: true,
      font: brush,
      fontSize: 38,
      color: ink.title,
    }),
    label('命格灵值', { x: 30, y: 106 }),
    upTo('1234/1234', label('', { name: 'txtValue', x: 170, y: 106, width: 116, align: 'right' })),
    // The bar is filled up to a length of 151.
    ...bar('imgBar', { x: 30, y: 142, width: 151, height: 18, scaleX: 256 / 151 }),
    skill(1, 58),
    skill(2, 178),
    redDot('red', { x: 286, y: -4 }),
  ),
);

export const scene = page(
  { back: 'btnBack', ground: 'ui/com/assistan/tianMing/bg_xingkong.jpg' },
  ...pageTitle('天命'),
  box('', { width: 720, height: 632, centerX: 0, centerY: -40, mouseThrough: true }, ...groups),
  button('btnShop', '坊市', { x: 112, bottom: 130 }, { color: 'green' }),
  button('btnAttr', '属性总览', { x: 402, bottom: 130 }),
  homeButton,
);
