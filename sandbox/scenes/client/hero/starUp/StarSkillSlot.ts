import { box, image, label, part, tickBox } from '../../../frames';
import { upTo } from '../../../hints';

export const scene = part(
  160,
  150,
  box({ var: 'skill', runtime: 'module/comp/skill/Skill', x: 40, width: 80, height: 80 }),
  image('client/com/common/cm_icon_gou.png', { var: 'imgUsed', x: 100, y: -4, width: 34, height: 34 }),
  upTo('觉醒5星解锁', label('', { var: 'txtState', y: 88, width: 160, fontSize: 20, align: 'center' })),
  tickBox('ckbUse', '', { x: 64, y: 116, width: 32, height: 32 }),
);
