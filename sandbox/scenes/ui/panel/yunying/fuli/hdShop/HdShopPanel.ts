import { element } from '../../../../../../../src/engine/scene/builder';
import { redDot } from '../../../../../assistants';
import { eventPage, timeLine } from '../../../../../days';
import { box, frame, label, list, pale } from '../../../../../frames';
import { bubble } from '../../../../../furnace';

export const scene = eventPage(
  '活动市集',
  'res/image/cn/fuli/hdShop/99.png',
  timeLine(),
  element(
    'Image',
    { var: 'btnGift', skin: 'ui/com/fuli/hdShop/icon_meirizengli.png', x: 598, y: 100, width: 84, height: 84 },
    frame('strip', { x: -28, y: 88, width: 140, height: 28 }),
    label('每日赠礼', { x: -28, y: 92, width: 140, align: 'center', fontSize: 20, color: pale.title }),
    redDot('redGift', { x: 68, y: -4 }),
  ),
  list(
    { var: 'list', x: 16, width: 688, top: 232, bottom: 10, spaceY: 8, repeatX: 1 },
    box({ width: 688, height: 215 }),
  ),
  bubble('boxBubble', { x: 500, y: 150, width: 160, height: 60, visible: false }, [
    label('强烈推荐！', { y: 12, width: 160, align: 'center', fontSize: 20, color: '#b04a3a' }),
  ]),
);
