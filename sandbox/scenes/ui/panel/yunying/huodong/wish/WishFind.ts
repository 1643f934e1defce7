import { box, brush, frame, image, label, pale } from '../../../../../frames';
import { upTo } from '../../../../../hints';
import { advert } from '../../../../../wheels';

const middle = { x: 136, width: 468, align: 'center', mouseEnabled: false } as const;

export const scene = advert(
  'res/image/com/huodong/wishFind/1.png',
  ['前往召唤', '今日内不再提示'],
  label('圣尊降临', { ...middle, x: 40, width: 560, y: 34, font: brush, fontSize: 56, color: pale.title, stroke: 5 }),
  frame('tip', { x: 126, y: 124, width: 488, height: 176 }),
  image('ui/com/common/cm_type1.png', { var: 'imgCamp', x: 150, y: 146, width: 44, height: 44 }),
  label('', { var: 'txtName', x: 204, y: 148, font: brush, fontSize: 34, color: pale.title }),
  box({ var: 'tags', runtime: 'module/comp/feature/RolePosition', x: 400, y: 150 }),
  upTo('提升全体英雄的攻击与生命', label('', { var: 'txtDesc', ...middle, y: 208, color: pale.text, fit: true })),
  label('在英雄界面进行链接，可立即提升圣尊星级和等级', { ...middle, y: 250, fontSize: 20, color: pale.faint }),
);
