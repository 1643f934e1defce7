import { brush, closeHint, image, label, pale, view } from '../../../../frames';

const text = (words: string, x: number, y: number) =>
  label(words, { x, y, fontSize: 84, font: brush, color: pale.title, stroke: 4, strokeColor: '#4a1c18' });

export const scene = view(
  closeHint(),
  image('ui/com/clanBoss/m_xmsl_bg.jpg', { width: 720, height: 420, centerX: 0, y: 400 }),
  text('心魔', 130, 490),
  text('试炼开启', 260, 610),
);
