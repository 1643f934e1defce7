import { element } from '../../../../../../src/engine/scene/builder';
import { countBadge } from '../../../../chat';
import { box, frame, part } from '../../../../frames';

export const scene = part(
  315,
  65,
  frame('field', { width: 315, height: 65 }),
  box({ var: 'chatPanel', x: 8, y: 6, width: 250, height: 54 }),
  element('Button', {
    var: 'btnChat',
    skin: 'ui/com/mainUI/tiangong/icon_liaotian.png',
    x: 262,
    y: 8,
    width: 48,
    height: 48,
  }),
  countBadge('iconRed', 'txtRed', { x: 278, y: -6 }),
);
