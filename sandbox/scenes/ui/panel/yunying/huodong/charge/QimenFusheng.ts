import { eventPage, timeLine } from '../../../../../days';
import { box, brush, button, frame, ink, label, list, pale } from '../../../../../frames';
import { inOnePlace, upTo } from '../../../../../hints';
import { slot } from '../../../../../items';
import { sideButton } from '../../../../../rewards';

const other = (_: unknown, index: number) =>
  slot({ var: `grid${index + 2}`, x: 250 + 140 * (index % 3), y: 176 + 134 * Math.floor(index / 3) });

export const scene = eventPage(
  '奇门浮生',
  'ui/cn/huodong/huiCui/bg1.jpg',
  timeLine(),
  sideButton('btnRule', '规则', 'ui/com/jiutian/btn_guize.png', { x: 632, y: 92 }),
  frame('tip', { x: 24, y: 146, width: 672, height: 304 }),
  label('终极大奖', { x: 44, y: 180, width: 180, align: 'center', font: brush, fontSize: 30, color: pale.title }),
  slot({ var: 'grid1', x: 57, y: 234, scaleX: 1.4, scaleY: 1.4 }),
  ...Array.from({ length: 6 }, other),
  frame('window', { x: 8, width: 704, top: 460, bottom: 10 }),
  list(
    { var: 'list', x: 60, width: 600, top: 504, bottom: 48, spaceY: 8, repeatX: 1 },
    box(
      { width: 600, height: 84 },
      frame('row', { width: 600, height: 84 }),
      ...inOnePlace(
        [
          upTo(
            '通关任意副本三次(10/10)',
            label('', { name: 'txtName', x: 24, y: 28, width: 390, fontSize: 24, color: ink.text, fit: true }),
          ),
          button('btnGo', '前往', { var: undefined, name: 'btnGo', x: 432, y: 13 }, { small: true, color: 'green' }),
        ],
        label('已完成', {
          name: 'imgDone',
          y: 24,
          width: 600,
          align: 'center',
          font: brush,
          fontSize: 30,
          color: ink.faint,
        }),
      ),
    ),
  ),
);
