import { box, brush, button, frame, image, ink, label, popup } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { slotList } from '../../../items';

const door = (number: number, name: string) =>
  box(
    { var: `door${number}`, x: 40, y: 104 + (number - 1) * 226, width: 610, height: 214 },
    frame('row', { width: 610, height: 214 }),
    image(`ui/com/iceSword/l_frame_diff${number}.png`, { x: 28, y: 36, width: 96, height: 96 }),
    label(name, { x: 28, y: 146, width: 96, align: 'center', font: brush, fontSize: 32, color: ink.title }),
    label('奖励预览', { x: 152, y: 20, fontSize: 20, color: ink.faint }),
    slotList('', {
      ...{ name: 'rewards', x: 150, y: 50, width: 516, height: 110, scaleX: 0.84, scaleY: 0.84 },
      ...{ repeatY: 1, direction: 'horizontal', spaceX: 16 },
    }),
    ...inOnePlace(
      button('', '前往', { name: 'btnGo', x: 436, y: 150, width: 150 }, { small: true }),
      upTo(
        '战力达到128888888后解锁',
        label('', { name: 'txtLock', x: 152, y: 168, width: 430, align: 'right', color: '#9b4e41' }),
      ),
    ),
  );

export const scene = popup(
  { width: 690, height: 846, title: '灵山问道' },
  door(1, '行者'),
  door(2, '入圣'),
  door(3, '齐天'),
);
