import { button, image, ink, label, row } from '../../../../frames';
import { upTo } from '../../../../hints';

export const scene = row(
  660,
  120,
  image('', { var: 'imgFlag', x: 28, y: 20, width: 80, height: 80 }),
  label('', { var: 'txtClan', x: 130, y: 26, width: 180, height: 32, fit: true, fontSize: 26, color: ink.title }),
  upTo('[S1288]', label('', { var: 'txtTag', x: 318, y: 32, width: 90, fontSize: 20, color: ink.faint })),
  upTo('报名人数：30', label('', { var: 'txtCnt', x: 130, y: 72, width: 200, fontSize: 20 })),
  button('btnMembers', '查看成员', { x: 410, y: 34, width: 150 }, { small: true, color: 'green' }),
);
