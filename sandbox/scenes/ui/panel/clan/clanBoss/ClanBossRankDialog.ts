import { box, brush, frame, image, ink, label, list, popup } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { slotRow } from '../../../../items';

const badge = { x: 22, y: 28, width: 72, height: 72 };
const number = { x: 16, width: 84, align: 'center', font: brush } as const;

const row = () => [
  frame('row', { width: 600, height: 130 }),
  ...inOnePlace(
    image('ui/com/common/ph_image_paiming1.png', { var: 'iconRankFir', ...badge }),
    image('', { var: 'iconRankEls', ...badge }),
    upTo(3, label('', { var: 'txtRank1', ...number, y: 42, fontSize: 34, color: '#fff6dc' })),
    upTo(10, label('', { var: 'txtRank2', ...number, y: 45, fontSize: 28, color: ink.title })),
  ),
  label('', { var: 'txtName', x: 116, y: 14, width: 180, fontSize: 24 }),
  label('', { var: 'txtClanName', x: 296, y: 14, fontSize: 24, color: ink.faint }),
  label('', { var: 'txtDamage', x: 450, y: 48, width: 130, fontSize: 24, align: 'right', color: ink.title }),
  label('', { var: 'txtZhanli', x: 380, y: 84, width: 200, fontSize: 20, align: 'right', color: ink.faint }),
  slotRow('rewards', 4, { x: 112, y: 52, scaleX: 0.6, scaleY: 0.6 }),
];

export const scene = popup(
  { width: 690, height: 1060, title: '伤害排行' },
  list(
    { var: 'list', x: 45, y: 96, width: 600, height: 770, repeatX: 1, spaceY: 6 },
    box({ width: 600, height: 130 }, ...row()),
  ),
  image('ui/com/common/cm_line_tips.png', { x: 45, y: 874, width: 600, height: 8 }),
  box({ var: 'boxMy', x: 45, y: 890, width: 600, height: 130 }, ...row()),
);
