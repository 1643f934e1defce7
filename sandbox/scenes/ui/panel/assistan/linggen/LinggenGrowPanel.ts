import { element } from '../../../../../../src/engine/scene/builder';
import { pageTitle, redDot } from '../../../../assistants';
import { brush, button, frame, image, ink, label, pale, view } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { slot } from '../../../../items';
import { box, endMark, rules } from '../../../../roots';

/** Two lines of three, the middle ones further back. */
const lamps = [0, 1, 2, 3, 4, 5].map((index) =>
  box('', {
    runtime: 'module/assistan/linggen/LinggenGrowItem',
    ...{ width: 184, height: 230, x: 54 + 214 * (index % 3) },
    y: 250 * Math.floor(index / 3) + (index % 3 === 1 ? 0 : 26),
  }),
);

const currency = (name: string, x: number) =>
  element('Box', { var: name, runtime: 'module/comp/item/ItemNum', x, y: 100 });

export const scene = view(
  image('ui/com/assistan/linggen/bg_liugen.jpg', { width: 720, height: 1680, centerX: 0, centerY: 0 }),
  ...pageTitle('灵根进阶'),
  currency('numLamp', 184),
  currency('numStage', 372),
  box('boxLamps', { width: 720, height: 510, centerX: 0, centerY: -220 }, ...lamps),
  box(
    '',
    { width: 720, height: 480, centerX: 0, bottom: 116 },
    frame('strip', { x: 130, width: 460, height: 52 }),
    upTo(
      '道友六根已净',
      label('', {
        var: 'txtCaption',
        y: 10,
        width: 720,
        align: 'center',
        font: brush,
        fontSize: 30,
        color: pale.title,
      }),
    ),
    button('btnLight', '一键点亮', { x: 285, y: 60, width: 150, height: 58 }, { small: true, color: 'yellow' }),
    redDot('imgRed', { x: 418, y: 52 }),
    frame('window', { x: 20, y: 118, width: 680, height: 362 }),
    label('', { var: 'txtStage', y: 146, width: 720, align: 'center', font: brush, fontSize: 36, color: ink.title }),
    button(
      'btnPreview',
      '预览',
      { x: 524, y: 150, width: 110, height: 46, labelSize: 22 },
      { small: true, color: 'green' },
    ),
    element('Box', { var: 'attrs', runtime: 'module/comp/attrUp/AttrUp', x: 148, y: 204, width: 344, height: 120 }),
    ...inOnePlace(
      box(
        'boxCost',
        { x: 257, y: 206, width: 400, height: 240 },
        slot({ var: 'grid', x: 262 }),
        button('btnAdvance', '进阶', { y: 150 }),
      ),
      endMark('boxMax', '已达最高阶', { x: 210, y: 350 }),
    ),
  ),
  rules,
);
