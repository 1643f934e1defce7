import { element } from '../../../../../src/engine/scene/builder';
import { box, brush, button, closeHint, frame, image, label, pale, view } from '../../../frames';
import { inOnePlace } from '../../../hints';
import { itemTexts, slot } from '../../../items';

const WIDTH = 560;

export const scene = view(
  closeHint(),
  box(
    { var: 'box', width: WIDTH, height: 400, centerX: 0, y: 314 },
    frame('tip', { var: 'bg', left: 0, right: 0, top: 0, bottom: 0 }),
    slot({ var: 'grid', x: 30, y: 28 }),
    label('', { var: 'txtName', x: 164, y: 32, width: 370, font: brush, fontSize: 34, color: pale.title, fit: true }),
    label('', { var: 'txtType', x: 164, y: 78, color: pale.faint }),
    label('', { var: 'txtZDL', x: 164, y: 110, color: '#f0b861' }),
    image('ui/com/common/cm_line_tips.png', { x: 24, y: 150, width: WIDTH - 48, height: 8 }),
    element('Panel', { var: 'attrSp', x: 12, y: 166, width: WIDTH - 24, height: 140 }, itemTexts(4, 5)),
    ...inOnePlace(...[1, 2, 3].map((number) => button(`btn${number}`, '', {}, { small: true }))),
  ),
);
