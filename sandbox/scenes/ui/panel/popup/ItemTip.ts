import { element } from '../../../../../src/engine/scene/builder';
import { brush, button, frame, html, image, label, pale, view } from '../../../frames';
import { slot } from '../../../items';

const WIDTH = 560;

const numbers = (count: number) => Array.from({ length: count }, (_, index) => index + 1);

/** A title over a block of attributes, with a mark before it. */
const title = (name: string, text: string) =>
  label(text, { var: name, x: 28, fontSize: 22, color: pale.title, visible: false });

/** Name and value of an attribute. */
const attr = (name: string, value: string) => [
  label('', { var: name, x: 44, fontSize: 22, color: pale.text, visible: false }),
  label('', { var: value, x: 44, fontSize: 22, color: '#8fc99a', visible: false }),
];

export const scene = view(
  element(
    'Box',
    { var: 'box', width: WIDTH, height: 400, centerX: 0, y: 314 },
    frame('tip', { var: 'bg', left: 0, right: 0, top: 0, bottom: 0 }),
    slot({ var: 'grid', x: 30, y: 28 }),
    label('', { var: 'txtName', x: 164, y: 32, font: brush, fontSize: 34, color: pale.title }),
    label('', { var: 'txtType', x: 164, y: 78, fontSize: 22, color: pale.faint }),
    label('', { var: 'txtZDL', x: 164, y: 110, fontSize: 22, color: '#f0b861' }),
    image('ui/com/common/cm_line_tips.png', { x: 24, y: 150, width: WIDTH - 48, height: 8 }),
    element(
      'Panel',
      { var: 'attrSp', x: 12, y: 166, width: WIDTH - 24, height: 140 },
      element(
        'Box',
        { var: 'container', width: WIDTH - 24 },
        title('txtBase', '基础属性'),
        ...numbers(4).flatMap((number) => attr(`txtB${number}`, `txtBV${number}`)),
        title('txtRandom', '附加属性'),
        ...numbers(5).flatMap((number) => attr(`txtR${number}`, `txtRV${number}`)),
        html({ var: 'txtInfo', x: 28, visible: false }),
      ),
    ),
    ...numbers(3).map((number) => button(`btn${number}`, '', {}, { small: true })),
  ),
);
