import type { SceneEntry } from '../../src/engine/scene/format';
import { box, brush, frame, image, ink, label, pale, popup } from './frames';
import { upTo } from './hints';

/** A dialog about a seat of the throne: whoever holds it stands in its upper half, 640 wide. */
export const seatDialog = (title: string, height: number, ...content: SceneEntry[]) =>
  popup(
    { width: 640, height, title },
    image('ui/com/zdd/zzz_img_beijing0.png', { var: 'imgBg', x: 40, y: 92, width: 560, height: 330 }),
    box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 190, y: 366, scaleX: 0.5, scaleY: 0.5 }),
    frame('strip', { x: 70, y: 376, width: 240, height: 40 }),
    label('', {
      var: 'txtName',
      fit: true,
      x: 80,
      y: 382,
      width: 220,
      height: 30,
      align: 'center',
      fontSize: 24,
      color: pale.title,
    }),
    ...content,
  );

/** What its title is called and brings. */
export const seatTitle = [
  frame('tip', { x: 344, y: 180, width: 236, height: 160 }),
  upTo(
    '混元金仙',
    label('', {
      var: 'txtTitle',
      x: 364,
      y: 200,
      width: 196,
      align: 'center',
      fontSize: 30,
      font: brush,
      color: '#f0d9a0',
    }),
  ),
  upTo(
    '全体攻击+120',
    label('', {
      var: 'txtAttr1',
      fit: true,
      x: 364,
      y: 250,
      width: 196,
      height: 28,
      align: 'center',
      color: pale.text,
    }),
  ),
  upTo(
    '全体气血+1200',
    label('', {
      var: 'txtAttr2',
      fit: true,
      x: 364,
      y: 286,
      width: 196,
      height: 28,
      align: 'center',
      color: pale.text,
    }),
  ),
];

export const faint = { fontSize: 20, color: ink.faint };
