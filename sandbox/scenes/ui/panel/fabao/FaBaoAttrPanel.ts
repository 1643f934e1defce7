import { element, script } from '../../../../../src/engine/scene/builder';
import { box, brush, image, ink, label, list, part, popup } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';

const tabs = ['图鉴等级', '图鉴总览'].map((text, index) =>
  element('Button', { label: text, labelFont: brush, labelSize: 28, x: 190 * index, width: 190, height: 56 }),
);

const attr = (number: number, x: number) =>
  upTo('攻击 888888', label('', { name: `txtAttr${number}`, x, width: 200, height: 60, valign: 'middle', fit: true }));

const level = part(
  560,
  60,
  image('ui/com/fabao/frame_tujianpailie.png', { name: 'imgBg', sizeGrid: '24,24,24,24', width: 560, height: 60 }),
  upTo('100级', label('', { name: 'txtLv', x: 20, width: 90, height: 60, valign: 'middle', color: ink.title })),
  attr(1, 124),
  attr(2, 340),
);

const pair = part(
  270,
  50,
  label('', { name: 'txtKey', x: 10, width: 100, height: 50, valign: 'middle', fit: true }),
  label('', { name: 'txtValue', x: 116, width: 150, height: 50, valign: 'middle', color: ink.title, fit: true }),
);

const line = part(
  560,
  50,
  upTo('天宝炼星气血 +12.5%', label('', { name: 'txtKey', x: 10, width: 540, height: 50, valign: 'middle' })),
);

export const scene = popup(
  { width: 660, height: 860, title: '法宝图鉴' },
  box({ var: 'tab', x: 140, y: 96, width: 380, height: 56 }, ...tabs, script('module/comp/base/Tab')),
  upTo('100级', label('', { var: 'txtLv', centerX: 0, y: 170, font: brush, fontSize: 36, color: ink.title })),
  ...inOnePlace(
    list({ var: 'list', x: 50, y: 230, width: 560, height: 560, spaceY: 8, repeatX: 1 }, level),
    box(
      { var: 'boxTotals', x: 50, y: 230, width: 560, height: 560 },
      label('全体英雄属性', { x: 10, fontSize: 24, color: ink.title }),
      list({ var: 'attrs', y: 44, width: 560, height: 110, repeatX: 2, spaceX: 20, spaceY: 10 }, pair),
      label('额外加成', { x: 10, y: 190, fontSize: 24, color: ink.title }),
      list({ var: 'attrs2', y: 234, width: 560, height: 220, repeatX: 1 }, line),
    ),
  ),
);
