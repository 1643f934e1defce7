import { encounter } from '../../../encounters';
import { box, button, frame, html, image } from '../../../frames';
import { upTo } from '../../../hints';

const card = (number: number) =>
  box(
    { var: `card${number}`, x: 50 + (number - 1) * 184, y: 110, width: 164, height: 360 },
    frame('row', { width: 164, height: 360 }),
    upTo('生命祝福', html({ name: 'txtName', x: 7, y: 30, width: 150, fontSize: 26, align: 'center' })),
    html({
      ...{ name: 'txtDesc', x: 19, y: 90, width: 126, fontSize: 20, color: '#53514b', leading: 3, wordWrap: true },
    }),
    image('ui/com/maze/maze_tianjihulu.png', { centerX: 0, y: 182, width: 84, height: 84 }),
    button('', '选择', { name: 'btnChoose', centerX: 0, y: 286, width: 140 }, { small: true }),
  );

export const scene = encounter(
  { width: 632, height: 520, title: 'ui/cn/maze/font_tianjihulu.png' },
  card(1),
  card(2),
  card(3),
);
