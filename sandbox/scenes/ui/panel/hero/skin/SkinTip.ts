import { box, brush, closeHint, frame, html, image, label, list, pale, part, view } from '../../../../frames';
import { upTo } from '../../../../hints';

const row = part(
  540,
  96,
  box({ var: 'stars', runtime: 'module/comp/star/HeroStars', y: 8, scaleX: 0.7, scaleY: 0.7 }),
  upTo(
    '战斗开始时获得相当于气血百分之八的护盾，护盾破碎时震退身前的敌人',
    html({ var: 'txtDesc', x: 142, y: 8, width: 380, height: 80, fit: true }),
  ),
);

export const scene = view(
  box({ var: 'boxFoot', left: 0, right: 0, top: 0, bottom: 0, mouseThrough: true }, closeHint()),
  box(
    { var: 'box', width: 600, height: 500, x: 60, y: 340 },
    frame('tip', { left: 0, right: 0, top: 0, bottom: 0 }),
    box({ var: 'skinGrid', runtime: 'module/hero/skin/SkinGrid', x: 28, y: 22, width: 130, height: 140 }),
    upTo('踏浪斗海', label('', { var: 'txtName', x: 180, y: 62, font: brush, fontSize: 36, color: pale.title })),
    image('ui/com/common/cm_line_tips.png', { x: 24, y: 168, width: 552, height: 8 }),
    list({ var: 'list', x: 30, y: 188, width: 540, height: 290, repeatX: 1 }, row),
  ),
);
