import { brush, button, image, ink, label, part } from '../../../../frames';
import { head } from '../../../../heroes';
import { inOnePlace, upTo } from '../../../../hints';
import { box } from '../../../../roots';

const carrier = (index: number) =>
  box(
    `carrier${index + 1}`,
    { x: 306 + 108 * index, y: 30, width: 104, height: 112 },
    ...inOnePlace(
      image('ui/com/hero/grid_bg_add.png', { y: 4, width: 104, height: 104 }),
      head({ var: `head${index + 1}`, scaleX: 0.8, scaleY: 0.8 }),
    ),
  );

export const scene = part(
  690,
  176,
  image('', { var: 'imgBg', width: 690, height: 176 }),
  image('', { var: 'imgSkill', x: 26, y: 34, width: 104, height: 104 }),
  upTo('10', label('', { var: 'txtLv', x: 26, y: 136, width: 104, align: 'center', fontSize: 24, color: '#508769' })),
  upTo(
    '开天辟地',
    label('', { var: 'txtName', x: 148, y: 36, width: 144, font: brush, fontSize: 34, color: ink.title, fit: true }),
  ),
  ...inOnePlace(
    [carrier(0), carrier(1)],
    [
      label('（未激活神兵共鸣）', { var: 'boxAsleep', x: 140, y: 82, width: 350, fontSize: 20, color: '#c25648' }),
      upTo(
        '激活当前组合所有神兵可激活技能',
        label('', { var: 'txtNote', x: 148, y: 116, width: 360, height: 28, fontSize: 22, fit: true }),
      ),
    ],
  ),
  button(
    'btnGo',
    '前往提升',
    { x: 528, y: 60, width: 146, height: 56, labelSize: 24 },
    { small: true, color: 'green' },
  ),
);
