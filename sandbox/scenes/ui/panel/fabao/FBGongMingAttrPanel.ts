import { element } from '../../../../../src/engine/scene/builder';
import { closeHint, dialog, image, label, part, view } from '../../../frames';
import { upTo } from '../../../hints';

const level = part(
  540,
  46,
  image('ui/com/fabao/icon_mark1.png', { name: 'imgMark', x: 4, y: 11, width: 24, height: 24 }),
  upTo(
    '【共鸣法宝均强化+10】气血+888888',
    label('', { name: 'txtAttr', x: 40, width: 496, height: 46, valign: 'middle', fontSize: 22, fit: true }),
  ),
);

export const scene = view(
  closeHint(),
  dialog(
    { width: 640, height: 700, title: '共鸣属性' },
    element('List', { var: 'list', x: 50, y: 108, width: 540, height: 530, repeatX: 1 }, level),
  ),
);
