import { button, frame, label, pale, tickBox } from '../../../../frames';
import { headRow } from '../../../../heroes';
import { upTo } from '../../../../hints';
import { faint, seatDialog } from '../../../../thrones';

export const scene = seatDialog(
  '道台挑战',
  830,
  frame('tip', { x: 344, y: 190, width: 236, height: 130 }),
  upTo(
    '全体攻击:+120',
    label('', {
      var: 'txtAttr1',
      fit: true,
      x: 364,
      y: 222,
      width: 196,
      height: 28,
      align: 'center',
      color: pale.text,
    }),
  ),
  upTo(
    '全体气血:+1200',
    label('', {
      var: 'txtAttr2',
      fit: true,
      x: 364,
      y: 262,
      width: 196,
      height: 28,
      align: 'center',
      color: pale.text,
    }),
  ),
  upTo(
    '已进阶12次',
    label('', { var: 'txtEvolve', x: 364, y: 386, width: 196, align: 'center', color: pale.title, stroke: 3 }),
  ),
  upTo('试道大会排名前100名', label('', { var: 'txtNeed', x: 52, y: 446, width: 270, fit: true, height: 28 })),
  label('我的排名', { x: 52, y: 482, ...faint }),
  upTo('未上榜', label('', { var: 'txtRank', x: 142, y: 480, fontSize: 24 })),
  button('btnArena', '前往试道', { x: 434, y: 450, width: 160 }, { small: true, color: 'green' }),
  label('挑战次数', { x: 52, y: 536 }),
  ...[1, 5, 10].map((count, index) => tickBox(`ckb${count}`, `${count}次`, { x: 180 + 130 * index, y: 530 })),
  headRow('team', 8, { x: 50, y: 594, scaleX: 0.52, scaleY: 0.52 }),
  button('btnRecord', '挑战记录', { x: 92, y: 716 }, { color: 'green' }),
  button('btnFight', '挑战', { x: 342, y: 716 }),
);
