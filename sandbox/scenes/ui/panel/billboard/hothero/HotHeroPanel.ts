/*
 * Shows the three hottest heroes on stands, with the three strongest players below and a button to
 * look further. Place 1 is in the middle in both rows, place 2 on the left and place 3 on the
 * right.
 */
import { box, brush, button, closeHint, frame, image, ink, label, view } from '../../../../frames';

/**
 * The size repeats that of the HotPlayerHead scene.
 */
const player = (place: number, x: number) =>
  box({
    ...{ var: `player${place}`, runtime: 'module/billboard/hothero/HotPlayerHead' },
    ...{ x, y: 704, width: 150, height: 170 },
  });

/**
 * Height follows width at 0.32, so 180 gives 57.6 and 260 gives 83.2.
 */
const stand = (place: number, x: number, y: number, width: number) =>
  image(`ui/com/billboard/hothero/frame_dizuo${place}.png`, { x, y, width, height: width * 0.32 });

/**
 * The stands come before the hero boxes so that the figures are drawn over them.
 */
export const scene = view(
  closeHint(),
  box(
    { centerX: 0, centerY: 0, width: 720, height: 1020 },
    frame('window', { width: 720, height: 1020 }),
    label('热度英雄', { centerX: 0, y: 34, font: brush, fontSize: 38, color: ink.title }),
    box(
      { y: 230, width: 720, height: 470, mouseThrough: true },
      stand(2, 40, 384, 180),
      stand(3, 500, 384, 180),
      stand(1, 230, 306, 260),
      box({ var: 'boxHero2', x: 34, y: -10, width: 206, height: 450 }),
      box({ var: 'boxHero3', x: 480, y: -10, width: 206, height: 450 }),
      box({ var: 'boxHero1', x: 240, y: -96, width: 240, height: 440 }),
    ),
    label('最强玩家', { centerX: 0, y: 660, fontSize: 24, color: ink.faint }),
    player(1, 285),
    player(2, 90),
    player(3, 480),
    button('btnLook', '查看', { centerX: 0, y: 888 }),
  ),
);
