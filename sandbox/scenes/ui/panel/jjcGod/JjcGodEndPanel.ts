import { podium } from '../../../contests';
import { button, image, ink, label, popup } from '../../../frames';
import { upTo } from '../../../hints';

export const scene = popup(
  { width: 700, height: 800, title: '车迟斗法' },
  upTo('斗法时间：2026-12-31 23:59:59', label('', { var: 'txtTime', y: 96, centerX: 0, color: ink.faint })),
  image('ui/com/jjcGod/bg_guanjun_crimson.png', { x: 24, y: 136, width: 652, height: 530 }),
  ...podium(50, 146, 'module/jjcGod/JjcGodEndItem', 193),
  button('btnGo', '前往膜拜', { y: 680, centerX: 0 }),
);
