import { image, ink, label, list, popup, row } from '../../../../frames';
import { upTo } from '../../../../hints';
import { roleHead } from '../../../../people';

const member = row(
  560,
  104,
  roleHead('head', 88, { x: 14, y: 8 }),
  label('', { var: 'txtName', x: 112, y: 18, width: 190, height: 30, fit: true, fontSize: 24, color: ink.title }),
  label('战力', { x: 112, y: 58, width: 54, fit: true, fontSize: 20, color: ink.faint }),
  upTo('88888888', label('', { var: 'txtPower', x: 170, y: 58, fontSize: 20 })),
  image('', { var: 'imgPost', x: 318, y: 34, width: 90, height: 36 }),
  upTo('掌门', label('', { var: 'txtPost', x: 318, y: 40, width: 90, align: 'center', fontSize: 20 })),
  upTo('3/3', label('', { var: 'txtTeams', x: 430, y: 36, width: 110, align: 'center', fontSize: 28 })),
);

export const scene = popup(
  { width: 640, height: 930, title: '门派成员' },
  upTo('已派遣成员：30/30', label('', { var: 'txtMembers', x: 48, y: 98, width: 260 })),
  upTo('已派遣队伍：90/90', label('', { var: 'txtTeams', x: 332, y: 98, width: 260, align: 'right' })),
  list({ var: 'list', x: 40, y: 140, width: 560, height: 750, spaceY: 8 }, member),
);
