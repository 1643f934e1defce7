import { element } from '../../../../../../src/engine/scene/builder';
import { box, brush, frame, image, label, pale, part } from '../../../../frames';

const digits = { skin: 'ui/com/common/num_huang.png', sheet: '-0123456789', y: 4, scaleX: 0.8, scaleY: 0.8 };

export const scene = part(
  566,
  60,
  box(
    { var: 'txt1', height: 46, centerX: 0 },
    image('ui/com/common/frame_zhanlitisheng.png', { var: 'bg', height: 46, sizeGrid: '8,120,8,120' }),
    label('战力', { name: 'txt1', x: 70, y: 2, font: brush, fontSize: 38, color: pale.title }),
    element('DigitClip', { var: 'txtZL', ...digits }),
    element('DigitClip', { var: 'txtAdd', ...digits, spaceX: -5 }),
  ),
  box(
    { var: 'spAct', width: 318, height: 42, centerX: 0 },
    frame('strip', { width: 318, height: 42 }),
    label('', { var: 'txtAct', centerX: 0, centerY: 0, fontSize: 24, color: pale.title }),
  ),
);
