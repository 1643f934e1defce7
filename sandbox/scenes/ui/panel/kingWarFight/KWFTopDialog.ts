import { podium } from '../../../contests';
import { frame, ink, label, popup } from '../../../frames';
import { upTo } from '../../../hints';

export const scene = popup(
  { width: 700, height: 720, title: '巅峰赛三强' },
  upTo('比赛时间：2026-12-28-2026-12-31', label('', { var: 'txtTime', y: 96, centerX: 0, color: ink.faint })),
  frame('tip', { x: 24, y: 136, width: 652, height: 552 }),
  ...podium(50, 160, undefined, 193),
);
