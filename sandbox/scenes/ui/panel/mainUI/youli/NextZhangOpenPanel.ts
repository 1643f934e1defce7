import { box, closeHint, image, label, view } from '../../../../frames';
import { upTo } from '../../../../hints';

const ink = '#3b2a1c';

const letter = (number: number) =>
  box(
    { var: `txtBox${number}`, x: 360, y: 392 + 98 * number, width: 100, height: 100, pivotX: 50, pivotY: 50 },
    upTo(
      '洞',
      label('', {
        var: `txtName${number}`,
        x: -20,
        width: 140,
        height: 100,
        align: 'center',
        fontSize: 84,
        color: ink,
      }),
    ),
  );

export const scene = view(
  closeHint(),
  box(
    { var: 'box', width: 720, height: 1280, centerX: 0, centerY: 0 },
    image('ui/com/mainUI/youli/yl_juanzhou.png', { var: 'imgBg', x: 180, y: 300, width: 360, height: 640 }),
    upTo(
      '第一百二十回',
      label('', { var: 'txtChapter', x: 210, y: 372, width: 300, align: 'center', fontSize: 36, color: '#7a4a2c' }),
    ),
    ...[1, 2, 3, 4].map(letter),
    image('ui/cn/youli/yl_yinzhang_wan.png', {
      var: 'imgWan',
      x: 260,
      y: 616,
      width: 90,
      height: 90,
      anchorX: 0.5,
      anchorY: 0.5,
      visible: false,
    }),
  ),
);
