import { box, frame, html, image, ink, label, part } from '../../../../frames';
import { upTo } from '../../../../hints';

export const scene = part(
  540,
  140,
  image('ui/com/hero/skin/bg1.png', { var: 'imgBg', width: 540, height: 140, sizeGrid: '24,24,24,24' }),
  upTo('【初始激活】', label('', { var: 'txtTitle', x: 14, y: 14, fontSize: 24, color: ink.title })),
  box(
    { var: 'boxSkill', x: 430, y: 14, width: 90, height: 32 },
    frame('field', { width: 90, height: 32 }),
    label('神通', { width: 90, height: 32, fontSize: 20, color: '#f4e9c7', align: 'center', valign: 'middle' }),
  ),
  upTo(
    '对敌方全体造成攻击180%的法术伤害，并有三成机会使其灼烧两回合，战斗开始时获得护盾',
    html({ var: 'txtDesc', x: 22, y: 56, width: 496, height: 70, fontSize: 22, fit: true }),
  ),
);
