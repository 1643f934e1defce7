import { pickList } from '../../../contests';
import { box, ink, label, popup } from '../../../frames';
import { emptyHead, roleHead } from '../../../people';

const column = (text: string, x: number) => label(text, { x, y: 100, color: ink.faint });

/** The four whom the player has picked. */
const pick = (place: number) =>
  box(
    { x: 76 + (place - 1) * 136, y: 800, width: 110, height: 110 },
    emptyHead(96, 7, 7),
    roleHead(`head${place}`, 96, { x: 7, y: 7 }),
  );

export const scene = popup(
  { width: 680, height: 960, title: '猜猜谁是冠军' },
  column('排序', 72),
  column('玩家信息', 240),
  column('人气', 412),
  pickList('list', { x: 50, y: 138, height: 640 }, 'module/jjcGod/JjcGodSelectItem'),
  ...[1, 2, 3, 4].map(pick),
);
