import { box, button, frame, html, image, ink, label, page, pale } from '../../../frames';
import { upTo } from '../../../hints';
import { warItems } from '../../../war';

const outline = { stroke: 3, strokeColor: '#231a2a' };
const line = { fontSize: 20, color: ink.faint };
const text = { x: 160, width: 490, fontSize: 20, wordWrap: true };
const slot = (index: number) =>
  box({
    ...{ var: `slot${index + 1}`, runtime: 'module/gcld/GcldCityItem', width: 210, height: 250 },
    ...{ x: 30 + (index % 3) * 225, y: 446 + Math.floor(index / 3) * 286 },
  });

export const scene = page(
  { title: '', titleName: 'txtTitle', back: 'btnBack', ground: 'ui/com/gcld/bg_chengchi.jpg' },
  ...warItems(100),
  frame('row', { x: 30, y: 172, width: 660, height: 250 }),
  label('城池所属：', { x: 60, y: 198, ...line }),
  upTo('【轩辕】', label('', { var: 'txtOwner', x: 160, y: 198, fontSize: 20, color: ink.title })),
  upTo('交战中：23:59:59', label('', { var: 'txtState', x: 440, y: 198, width: 210, align: 'right', fontSize: 20 })),
  label('城池属性：', { x: 60, y: 236, ...line }),
  html({ var: 'txtBonus', y: 236, ...text }),
  label('城池收益：', { x: 60, y: 294, ...line }),
  html({ var: 'txtIncome', y: 294, ...text }),
  label('特殊收益：', { x: 60, y: 352, ...line }),
  html({ var: 'txtSpecial', y: 352, ...text }),
  ...[0, 1, 2, 3, 4, 5].map(slot),
  button('btnLeft', '上一页', { x: 130, y: 1020, width: 150 }, { small: true, color: 'green' }),
  upTo(
    '88/88',
    label('', { var: 'txtPage', x: 300, y: 1036, width: 120, align: 'center', color: pale.title, ...outline }),
  ),
  button('btnRight', '下一页', { x: 440, y: 1020, width: 150 }, { small: true, color: 'green' }),
  button('btnCall', '派兵', { x: 140, bottom: 24 }, { color: 'green' }),
  button('btnAct', '进攻', { x: 396, bottom: 24 }),
  image('ui/com/gcld/icon_jingong.png', { var: 'imgAct', x: 604, bottom: 32, width: 56, height: 56 }),
);
