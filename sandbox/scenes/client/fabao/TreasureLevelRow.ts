import { html, image, label, part } from '../../frames';
import { upTo } from '../../hints';

export const scene = part(
  540,
  130,
  image('ui/com/fabao/frame_jihuodi.png', { var: 'imgBg', sizeGrid: '24,24,24,24', width: 540, height: 130 }),
  label('', { var: 'txtLv', x: 12, width: 96, height: 130, align: 'center', valign: 'middle', fit: true }),
  upTo(
    '图鉴值+100，法宝穿戴人数上限：6',
    label('', { var: 'txtGain', x: 116, y: 20, width: 400, fontSize: 20, fit: true }),
  ),
  upTo(
    '普通攻击有三成机会摄取敌方怒气三十点，并使其下回合造成的伤害减少百分之十五，持续两回合',
    html({ var: 'txtSkill', x: 116, y: 50, width: 404, height: 70, fontSize: 20, fit: true }),
  ),
);
