import { element, type Props, script } from '../../src/engine/scene/builder';
import { redDot } from './assistants';
import { box, brush, image, label, pale, tappable } from './frames';
import { upTo } from './hints';

// What the pages have in common on which heroes are drawn.

/** Something that moves behind the page, standing on its lower edge. */
export const figure = (name: string, props: Props = {}) =>
  element('Sprite', { var: name, runtime: 'module/comp/role/FigureView', x: 360, bottom: -200, ...props });

/** A button with its price above it: `imgPlate1`, `imgCost1` and `txtCost1` belong to the first. */
export const priced = (name: string, text: string, number: number, red: string, props: Props) => [
  box(
    { width: 250, height: 46, ...props, bottom: Number(props.bottom) + 86, mouseThrough: true },
    image('ui/com/drawCard/zh_frame_huobi.png', { var: `imgPlate${number}`, x: 45, width: 160, height: 40 }),
    image('', { var: `imgCost${number}`, x: 52, y: -2, width: 44, height: 44 }),
    upTo('2680', label('', { var: `txtCost${number}`, x: 75, width: 120, height: 40, align: 'center', ...middle })),
  ),
  element(
    'Button',
    {
      ...{ var: name, skin: 'ui/com/common/cm_btn_cheng1.png', sizeGrid: '20,59,20,59', width: 250, height: 78 },
      ...{ label: text, labelFont: brush, labelSize: 34, labelColors: '#fff3d6', labelStroke: 2 },
      ...{ labelStrokeColor: '#4a2c18', ...props },
    },
    ...(red ? [redDot(red, { x: 226, y: -8, mouseEnabled: false })] : []),
    script('module/comp/base/ScaleButton'),
  ),
];

const middle = { valign: 'middle', fontSize: 24, color: pale.text } as const;

export const ruleButton = (name: string) =>
  tappable({ var: name, skin: 'client/com/common/cm_btn_wenhao.png', x: 640, y: 30, width: 50, height: 50 });

export const count = (name: string, x: number) =>
  box({ var: name, runtime: 'module/comp/item/ItemNum', width: 151, height: 39, x, y: 36 });
