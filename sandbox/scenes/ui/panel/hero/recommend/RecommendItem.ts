import { element, script } from '../../../../../../src/engine/scene/builder';
import { redDot } from '../../../../assistants';
import { box, brush, frame, html, image, ink, label, list, part } from '../../../../frames';
import { head } from '../../../../heroes';
import { upTo } from '../../../../hints';
import { slot } from '../../../../items';

const hero = box(
  { width: 94, height: 130 },
  head({ name: 'head', scaleX: 0.7, scaleY: 0.7 }),
  image('ui/cn/common/hero_color_he.png', { name: 'imgCore', x: 60, y: -2, width: 34, height: 34 }),
  upTo('奔波儿灞', label('', { name: 'txtName', y: 98, width: 92, fontSize: 20, align: 'center', fit: true })),
);

export const scene = part(
  638,
  501,
  frame('row', { left: 0, right: 0, top: 0, bottom: 8 }),
  upTo(
    '三坛海会',
    label('', { var: 'txtTitle', x: 26, y: 18, width: 380, font: brush, fontSize: 32, color: ink.title, fit: true }),
  ),
  label('集齐英雄可领取奖励', { x: 26, y: 68, fontSize: 20, color: ink.faint }),
  upTo('6/6', label('', { var: 'txtCnt', x: 26, y: 104, fontSize: 28 })),
  slot({ var: 'reward', x: 430, y: 18 }),
  element(
    'Button',
    { var: 'btnFold', x: 590, y: 76, width: 60, height: 60, pivotX: 30, pivotY: 30 },
    image('ui/com/common/cm_icon_jiantou.png', { x: 12, y: 50, width: 40, height: 36, rotation: -90 }),
    script('module/comp/base/ScaleButton'),
  ),
  redDot('red', { x: 606, y: -4 }),
  box(
    { var: 'boxMore', y: 156, width: 638, height: 330 },
    list({ var: 'list', x: 22, width: 594, height: 134, spaceX: 4, repeatY: 1, direction: 'horizontal' }, hero),
    html({ var: 'txtDesc', x: 26, y: 150, width: 587, height: 160 }),
  ),
);
