import { element } from '../../../../../../src/engine/scene/builder';
import { homeButton, redDot } from '../../../../assistants';
import { bar, brush, button, frame, image, ink, label, list, page, pale, part } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { box, rules } from '../../../../roots';

const middle = { align: 'center', valign: 'middle' } as const;

const tabs = [1, 2, 3, 4].map((number, index) =>
  element(
    'Box',
    { var: `tab${number}`, x: 24 + 170 * index, y: 78, width: 160, height: 74 },
    frame('quietRow', { width: 160, height: 74 }),
    box('', { name: 'imgSelect', width: 160, height: 74 }, frame('row', { width: 160, height: 74 })),
    image('', { name: 'imgIcon', x: 10, y: 12, width: 50, height: 50 }),
    label('', {
      name: 'txtName',
      x: 64,
      y: 16,
      width: 88,
      height: 42,
      valign: 'middle',
      fit: true,
      font: brush,
      fontSize: 26,
      color: ink.title,
    }),
    redDot('red', { x: 132, y: -4 }),
  ),
);

const skill = (number: 1 | 2, x: number) => [
  box(`skill${number}`, { runtime: 'module/comp/skill/Skill', width: 80, height: 80, x, y: 44 }),
  upTo(
    '所需命格值:1234',
    label('', { var: `txtSkill${number}`, x: x - 55, y: 132, width: 190, fontSize: 20, align: 'center' }),
  ),
];

const small = { small: true, color: 'green' } as const;

export const scene = page(
  { back: 'btnBack' },
  box('num', { runtime: 'module/comp/item/ItemNum', width: 151, height: 39, x: 284, y: 22 }),
  rules,
  ...tabs,
  box(
    '',
    { x: 20, y: 164, width: 680, height: 172, mouseThrough: true },
    frame('row', { width: 680, height: 172 }),
    label('命格灵值', { x: 28, y: 20, font: brush, fontSize: 26, color: ink.title }),
    upTo('1234/1234', label('', { var: 'txtValue', x: 150, y: 22, width: 118, align: 'right' })),
    ...bar('imgBar', { x: 28, y: 62, width: 240, height: 20 }),
    button('btnReset', '重置', { x: 73, y: 98 }, small),
    label('天命技能', { x: 300, y: 10, width: 380, align: 'center', font: brush, fontSize: 26, color: ink.title }),
    ...skill(1, 350),
    ...skill(2, 550),
  ),
  button('btnFilter', '全部', { x: 20, y: 346, width: 240, labelSize: 22 }, small),
  list(
    { var: 'list', x: 20, width: 680, top: 414, bottom: 118, repeatX: 1, spaceY: 10 },
    box('', { runtime: 'module/assistan/tianMing/TianMingItem', width: 680, height: 300 }),
  ),
  button('btnShop', '坊市', { x: 174, bottom: 26 }, small),
  button('btnAttr', '属性总览', { x: 394, bottom: 26 }, small),
  homeButton,
  ...inOnePlace(
    box(
      'boxFilter',
      { left: 0, right: 0, top: 0, bottom: 0, visible: false },
      box('boxCatch', { left: 0, right: 0, top: 0, bottom: 0 }),
      frame('tip', { x: 20, y: 406, width: 300, height: 520 }),
      list(
        { var: 'listFilter', x: 36, y: 422, width: 268, height: 488, repeatX: 1 },
        part(268, 48, label('', { name: 'txtName', width: 268, height: 48, fit: true, color: pale.text, ...middle })),
      ),
    ),
  ),
);
