import { script } from '../../../../../../src/engine/scene/builder';
import { brush, image, label, pale, part } from '../../../../frames';

export const scene = part(
  110,
  96,
  image('ui/com/mainUI/tiangong/icon_liaotian.png', { x: 21, width: 68, height: 68 }),
  label('快捷聊天', {
    y: 64,
    width: 110,
    align: 'center',
    font: brush,
    fontSize: 24,
    color: pale.title,
    stroke: 4,
    strokeColor: '#3b2a21',
  }),
  script('module/comp/base/ScaleButton'),
);
