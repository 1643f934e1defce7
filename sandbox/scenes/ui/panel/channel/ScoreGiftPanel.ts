import { element, script } from '../../../../../src/engine/scene/builder';
import { gift } from '../../../client/channel/ChannelGift';

const stars = [1, 2, 3, 4, 5].map((score) =>
  element(
    'Button',
    { var: `btnStar${score}`, skin: 'ui/com/channel/img_star.png', x: 80 * score + 22, y: 146, width: 56, height: 56 },
    script('module/comp/base/ScaleButton'),
  ),
);

export const scene = gift(480, ...stars);
