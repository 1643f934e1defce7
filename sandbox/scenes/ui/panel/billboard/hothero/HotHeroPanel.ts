import { element } from '../../../../../../src/engine/scene/builder';
import { brush, button, closeHint, frame, image, ink, label, view } from '../../../../frames';

const player = (place: number, x: number) =>
  element('Box', {
    ...{ var: `player${place}`, runtime: 'module/billboard/hothero/HotPlayerHead' },
    ...{ x, y: 640, width: 150, height: 170 },
  });

export const scene = view(
  closeHint(),
  element(
    'Box',
    { centerX: 0, centerY: 0, width: 720, height: 960 },
    frame('window', { width: 720, height: 960 }),
    label('热度英雄', { centerX: 0, y: 34, font: brush, fontSize: 38, color: ink.title }),
    element(
      'Box',
      { y: 200, width: 720, height: 400, mouseThrough: true },
      element('Box', { var: 'boxHero2', x: 44, y: 26, width: 190, height: 360 }),
      element('Box', { var: 'boxHero3', x: 486, y: 26, width: 190, height: 360 }),
      image('ui/com/billboard/hothero/frame_dizuo1.png', { x: 230, y: 306, width: 260, height: 84 }),
      element('Box', { var: 'boxHero1', x: 240, y: -96, width: 240, height: 440 }),
    ),
    label('最强玩家', { centerX: 0, y: 604, fontSize: 24, color: ink.faint }),
    player(1, 285),
    player(2, 90),
    player(3, 480),
    button('btnLook', '查看', { centerX: 0, y: 836 }),
  ),
);
