import { box, brush, button, ink, label, list, row } from '../../../frames';
import { upTo } from '../../../hints';
import { roleHead } from '../../../people';

const member = box(
  { width: 137, height: 114 },
  upTo(
    '8',
    label('', { name: 'txtPlace', x: 4, y: 16, width: 26, font: brush, fontSize: 32, align: 'center', stroke: 2 }),
  ),
  roleHead('head', 68, { x: 34 }),
  label('', { name: 'txtName', fit: true, y: 69, width: 137, height: 24, align: 'center', fontSize: 18 }),
  label('', { name: 'txtPower', fit: true, y: 92, width: 137, height: 22, align: 'center', fontSize: 16 }),
);

export const scene = row(
  580,
  330,
  box({ var: 'rank', runtime: 'module/comp/rank/RankNum', x: 14, y: 14, width: 70, height: 71 }),
  upTo('[s.100-s.101]', label('', { var: 'txtName', x: 96, y: 18, width: 190, fontSize: 24, color: ink.title })),
  upTo('战力：3860万', label('', { var: 'txtPower', x: 96, y: 52, width: 160, fontSize: 20 })),
  upTo('人气：10000', label('', { var: 'txtCnt', x: 270, y: 52, width: 140, fontSize: 20 })),
  upTo('已竞猜', button('btnPick', '竞猜', { x: 418, y: 20 }, { small: true })),
  upTo(8, list({ var: 'list', x: 16, y: 92, width: 548, height: 232, spaceY: 4, repeatX: 4 }, member)),
);
