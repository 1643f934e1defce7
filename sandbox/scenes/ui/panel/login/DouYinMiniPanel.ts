/*
 * Shows four raffle items in a row on a window, with one draw button below them. Each item is a
 * box run by the ThousandRaffleItem module and is reached as item1 to item4.
 */
import { box, frame, image, label, pale, tappable, view } from '../../../frames';

/**
 * Scaled by 0.75, an item is 150 wide, so a step of 154 leaves 4 between them. The last ends at 34
 * + 462 + 150 = 646, which leaves 34 on the right of the window as well.
 */
const place = (index: number) =>
  box({
    ...{ var: `item${index + 1}`, runtime: 'module/yunying/fuli/thousandRaffle/ThousandRaffleItem' },
    ...{ x: 34 + 154 * index, y: 440, width: 200, height: 366, scaleX: 0.75, scaleY: 0.75 },
  });

export const scene = view(
  box(
    { width: 680, height: 900, centerX: 0, centerY: -30 },
    frame('window', { width: 680, height: 900 }),
    image('ui/cn/fuli/thousandRaffle/tmqc_bg.png', { x: 18, y: 18, width: 644, height: 864 }),
    ...[0, 1, 2, 3].map(place),
    tappable({
      ...{ var: 'btnDraw', skin: 'ui/com/fuli/thousandRaffle/qmtc_anniu.png', label: '召唤', x: 220, y: 786 },
      ...{ width: 240, height: 84, labelSize: 36, labelColors: '#fff3d6', labelStroke: 2, labelStrokeColor: '#4a2c18' },
    }),
  ),
  label('点击空白处关闭', { centerX: 0, bottom: 110, color: pale.text }),
);
