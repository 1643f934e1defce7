import { box, html, ink, label, row } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';

export const scene = row(
  640,
  180,
  box({ var: 'stars', runtime: 'module/comp/star/HeroStars', x: 20, y: 12, width: 240, height: 36 }),
  ...inOnePlace(
    [
      box({ var: 'skill', runtime: 'module/comp/skill/Skill', x: 24, y: 72, width: 80, height: 80 }),
      label('', { var: 'txtName', x: 280, y: 16, fontSize: 26, color: ink.title }),
      html({ var: 'txtDesc', x: 120, y: 66, width: 500, height: 98, fontSize: 26, color: '#85847f' }),
    ],
    upTo(
      '英雄达到【觉醒5星】解锁',
      label('', { var: 'txtNone', y: 96, width: 640, fontSize: 24, align: 'center', color: ink.text }),
    ),
  ),
);
