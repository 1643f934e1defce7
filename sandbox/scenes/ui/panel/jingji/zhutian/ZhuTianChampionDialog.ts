import { box, button, image, ink, label, popup } from '../../../../frames';
import { upTo } from '../../../../hints';

export const scene = popup(
  { width: 640, height: 820, title: '斗战封神' },
  upTo('见证时分：2026-12-31 23:59:59', label('', { var: 'txtTime', y: 96, centerX: 0, color: ink.faint })),
  image('ui/com/zhutian/bg_guanjun_dusk.png', { x: 24, y: 132, width: 592, height: 554 }),
  box({ var: 'stand', runtime: 'module/comp/contest/PlayerStand', centerX: 0, y: 130, width: 300, height: 550 }),
  button('btnThank', '感谢大佬', { y: 700, centerX: 0 }),
);
