import { starStep } from '../../../../assistants';
import { brush, button, frame, html, image, label, tappable, view } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { slot } from '../../../../items';
import { arrow, box, endMark, places, signButton } from '../../../../roots';

// What lies in the middle counts from the top of a ground that is 1680 high; a phone shows at least 200 to 1480 of it.

const effect = (name: string, caption: string, y: number) => [
  label(caption, { x: 56, y, fontSize: 22, color: '#998b6b' }),
  html({ var: name, x: 150, y, width: 420, height: 118, fit: true, fontSize: 22 }),
];

export const scene = view(
  image('ui/com/assistan/linggen/bg_xiangqing.jpg', { width: 720, height: 1680, centerX: 0, centerY: 0 }),
  box(
    '',
    { width: 720, height: 1680, centerX: 0, centerY: 0, mouseThrough: true },
    // Roots are small beings: here they are seen larger than in the places that know their size.
    box(
      '',
      { x: -180, y: -50, width: 720, height: 498, scaleX: 1.5, scaleY: 1.5, mouseThrough: true },
      box('figure', { runtime: 'module/comp/role/FigureView' }),
    ),
    upTo(
      '九窍莲根',
      label('', {
        ...{ var: 'txtName', x: 92, y: 290, width: 44, height: 270, wordWrap: true, fit: true },
        ...{ font: brush, fontSize: 42, color: '#f7ecd0', stroke: 4, strokeColor: '#3a2a1c' },
      }),
    ),
    arrow('btnPrev', { x: 84, y: 590, width: 60, height: 60, scaleX: -1 }),
    arrow('btnNext', { x: 636, y: 590, width: 60, height: 60 }),
    frame('window', { x: 8, y: 736, width: 704, height: 634 }),
    starStep('stars', { x: 150, y: 772 }),
    signButton('btnRule', 'wenhao', { x: 606, y: 764 }),
    box('attrs', { runtime: 'module/assistan/linggen/AttrRises', x: 56, y: 832, width: 330, height: 170 }),
    ...inOnePlace(
      box(
        'boxCost',
        { x: 396, y: 832, width: 270, height: 150 },
        slot({ var: 'grid' }),
        button('btnUp', '升星', { x: 122, y: 28, width: 146, height: 58 }, { small: true }),
      ),
      endMark('boxMax', '已达最高星', { x: 400, y: 860, width: 250 }),
    ),
    image('ui/com/common/cm_line_tips.png', { x: 50, y: 1000, width: 620, height: 8 }),
    box('skill', { runtime: 'module/comp/skill/Skill', x: 60, y: 1052, width: 80, height: 80 }),
    ...effect('txtSkill', '首发效果', 1022),
    places({ x: 576, y: 1206, scaleX: 0.84, scaleY: 0.84 }),
    button(
      'btnCheck',
      '查看',
      { x: 50, y: 1140, width: 100, height: 44, labelSize: 22 },
      { small: true, color: 'green' },
    ),
    ...effect('txtAssist', '助阵效果', 1202),
  ),
  tappable({ var: 'btnBack', skin: 'ui/com/common/cm_btn_fanhui.png', width: 84, height: 84, left: 14, bottom: 14 }),
  tappable({ var: 'btnHome', skin: 'ui/com/common/cm_btn_zhuye.png', width: 84, height: 84, right: 10, bottom: 14 }),
);
