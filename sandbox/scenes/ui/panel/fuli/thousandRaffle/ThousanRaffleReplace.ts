import { box, button, closeHint, frame, html, label, pale, view } from '../../../../frames';
import { upTo } from '../../../../hints';

const group = (place: number, x: number, y: number) =>
  box({
    ...{ var: `item${place}`, runtime: 'module/yunying/fuli/thousandRaffle/ThousandRaffleItem' },
    ...{ x, y, width: 200, height: 366, scaleX: 0.79, scaleY: 0.79 },
  });

export const scene = view(
  closeHint(),
  frame('strip', { centerX: 0, y: 80, width: 500, height: 48 }),
  label('本次召唤结果', { y: 90, width: 720, align: 'center', fontSize: 26, color: pale.title }),
  group(5, 281, 142),
  frame('strip', { centerX: 0, y: 508, width: 500, height: 48 }),
  label('已保留的结果', { y: 518, width: 720, align: 'center', fontSize: 26, color: pale.title }),
  ...[1, 2, 3, 4].map((place) => group(place, 26 + 170 * (place - 1), 572)),
  upTo(
    '剩余次数：100',
    html({ var: 'txtLeft', x: 160, y: 984, width: 400, align: 'center', fontSize: 24, color: pale.text }),
  ),
  button('btnAgain', '再次召唤', { centerX: 0, y: 1030 }),
);
