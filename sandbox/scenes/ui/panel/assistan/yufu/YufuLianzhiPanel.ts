import { pageTitle, redDot } from '../../../../assistants';
import { brush, button, frame, html, image, ink, label, list, pale, view } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { box, rules } from '../../../../roots';
import { money } from '../../../../souls';
import { item } from '../../../../yufu';

export const scene = view(
  image('ui/com/assistan/yufu/bg_yufu.jpg', { width: 720, height: 1680, centerX: 0, centerY: 0 }),
  ...pageTitle('炼制玉符'),
  money('num', 284),
  rules,
  frame('strip', { x: 0, y: 150, width: 720, height: 86 }),
  list(
    { var: 'list', x: 40, y: 162, width: 640, height: 62, repeatY: 1, spaceX: 10, direction: 'horizontal' },
    item('', 'YufuJieItem', { width: 120, height: 62 }),
  ),
  box(
    '',
    { width: 720, height: 900, centerX: 0, top: 250, mouseThrough: true },
    frame('strip', { x: 60, y: 50, width: 600, height: 50 }),
    label('赶紧选一个你 喜欢的玉符吧~', { x: 60, y: 61, width: 600, align: 'center', fontSize: 24, color: pale.title }),
    ...[1, 2, 3].map((number) =>
      item(`item${number}`, 'YufuItem', { x: 18 + 232 * (number - 1), y: 140, width: 220, height: 310 }),
    ),
    frame('window', { x: 60, y: 490, width: 600, height: 300 }),
    label('可炼制次数', { x: 150, y: 534, height: 36, valign: 'middle', fontSize: 24, color: ink.text }),
    frame('field', { x: 330, y: 534, width: 240, height: 38 }),
    upTo(
      '99',
      label('', {
        ...{ var: 'txtCnt', x: 330, y: 534, width: 240, height: 38, align: 'center', valign: 'middle' },
        ...{ font: brush, fontSize: 26, color: pale.text },
      }),
    ),
    label('消耗', { x: 150, y: 588, height: 42, valign: 'middle', fontSize: 24, color: ink.text }),
    box(
      'boxCost',
      { x: 330, y: 588, width: 240, height: 42 },
      frame('row', { width: 240, height: 42 }),
      ...inOnePlace(
        image('', { var: 'imgCost', y: 1, width: 40, height: 40 }),
        upTo('99999', label('', { var: 'txtPrice', x: 50, height: 42, valign: 'middle', fontSize: 24 })),
      ),
      redDot('redCost', { x: 214, y: -10 }),
    ),
    button('btnDo', '炼制', { x: 257, y: 660 }),
    box(
      'boxLeft',
      { x: 160, y: 800, width: 400, height: 44 },
      frame('row', { width: 400, height: 44 }),
      upTo('今日还可炼制99次', html({ var: 'txtLeft', x: 100, y: 9 })),
    ),
  ),
);
