import { box, button, ink, label, row } from '../../../frames';
import { upTo } from '../../../hints';
import { roleHead } from '../../../people';

export const scene = row(
  580,
  116,
  box({ var: 'rank', runtime: 'module/comp/rank/RankNum', x: 14, y: 24, width: 70, height: 71 }),
  roleHead('head', 92, { x: 88, y: 12 }),
  label('', { var: 'txtName', x: 188, y: 16, width: 160, height: 30, fontSize: 22, color: ink.title }),
  upTo('战力：38600000', label('', { var: 'txtPower', x: 188, y: 48, width: 170, fontSize: 20 })),
  upTo('已猜第一名', label('', { var: 'txtTag', x: 188, y: 78, width: 170, fontSize: 20, color: '#9b4e41' })),
  upTo('10000', label('', { var: 'txtCnt', x: 356, y: 46, width: 64, align: 'center', fontSize: 22 })),
  upTo('已竞猜', button('btnPick', '选择', { x: 422, y: 29 }, { small: true })),
);
