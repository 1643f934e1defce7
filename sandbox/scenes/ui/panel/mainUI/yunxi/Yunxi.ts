import { redDot } from '../../../../assistants';
import { box, frame, image, label, pale, part, tickBox } from '../../../../frames';
import { upTo } from '../../../../hints';

export const scene = part(
  85,
  85,
  image('ui/com/common/cm_frame_touxiang1.png', { width: 85, height: 85 }),
  box({ var: 'boxHead', x: 42, y: 42, width: 85, height: 85, pivotX: 42, pivotY: 42 }),
  box(
    { var: 'boxTalk', x: 92, y: 0, width: 200, height: 104, visible: false },
    frame('tip', { width: 200, height: 104 }),
    upTo(
      '你的等级太低啦，得赶紧去升级才行',
      label('', {
        var: 'txtTalk',
        x: 14,
        y: 12,
        width: 172,
        height: 84,
        wordWrap: true,
        fontSize: 20,
        color: pale.text,
      }),
    ),
  ),
  tickBox('ckbNone', '不再显示', { x: 92, y: 110, visible: false }),
  redDot('imgRed', { x: 62, y: -4, visible: false }),
);
