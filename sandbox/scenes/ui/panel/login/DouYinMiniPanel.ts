import { element, script } from '../../../../../src/engine/scene/builder';
import { frame, image, label, pale, view } from '../../../frames';

const place = (index: number) =>
  element('Box', {
    ...{ var: `item${index + 1}`, runtime: 'module/yunying/fuli/thousandRaffle/ThousandRaffleItem' },
    ...{ x: 34 + 154 * index, y: 440, width: 200, height: 366, scaleX: 0.75, scaleY: 0.75 },
  });

export const scene = view(
  element(
    'Box',
    { width: 680, height: 900, centerX: 0, centerY: -30 },
    frame('window', { width: 680, height: 900 }),
    image('ui/cn/fuli/thousandRaffle/tmqc_bg.png', { x: 18, y: 18, width: 644, height: 864 }),
    ...[0, 1, 2, 3].map(place),
    element(
      'Button',
      {
        ...{ var: 'btnDraw', skin: 'ui/com/fuli/thousandRaffle/qmtc_anniu.png', label: '召唤', x: 220, y: 786 },
        ...{
          width: 240,
          height: 84,
          labelSize: 36,
          labelColors: '#fff3d6',
          labelStroke: 2,
          labelStrokeColor: '#4a2c18',
        },
      },
      script('module/comp/base/ScaleButton'),
    ),
  ),
  label('点击空白处关闭', { centerX: 0, bottom: 110, color: pale.text }),
);
