import { box, brush, button, image, ink, label, view } from '../../../../frames';
import { upTo } from '../../../../hints';
import { slot } from '../../../../items';

const line = (number: number) =>
  box(
    { var: `row${number}`, x: 240, y: 52 * number - 26, width: 480, height: 44, pivotX: 240 },
    upTo('法术防御', label('', { var: `txtName${number}`, x: 20, y: 8, fontSize: 24 })),
    upTo('+12000', label('', { var: `txtNow${number}`, x: 170, y: 8, fontSize: 24 })),
    image('ui/com/common/cm_jiantou.png', { x: 290, y: 8, width: 40, height: 28 }),
    upTo('+12000', label('', { var: `txtNext${number}`, x: 360, y: 8, fontSize: 24, color: '#48765f' })),
  );

const chapter = (name: string, x: number) => [
  upTo('第一百卦', label('', { var: `txt${name}`, x, y: 16, width: 220, align: 'center', color: ink.faint })),
  upTo(
    '黄风岭上',
    label('', {
      var: `txt${name}Name`,
      x,
      y: 46,
      width: 220,
      align: 'center',
      font: brush,
      fontSize: 38,
      color: ink.title,
      fit: true,
    }),
  ),
];

export const scene = view(
  box({ var: 'boxLight' }),
  box(
    { var: 'box', width: 620, height: 760, centerX: 0, centerY: 0 },
    image('ui/com/common/cm_frame_tanchuang2.png', { width: 620, height: 760, sizeGrid: '90,90,90,90' }),
    box(
      { var: 'boxTitle', x: 310, y: 84, width: 400, height: 70, pivotX: 200, pivotY: 35 },
      label('新章开启', { width: 400, align: 'center', font: brush, fontSize: 56, color: '#9a4a2c' }),
    ),
    box(
      { x: 50, y: 130, width: 520, height: 100 },
      ...chapter('Old', 0),
      image('ui/com/common/cm_jiantou.png', { x: 238, y: 46, width: 44, height: 32 }),
      ...chapter('New', 300),
    ),
    box({ var: 'boxRows', x: 70, y: 236, width: 480, height: 240 }, ...[1, 2, 3, 4].map(line)),
    slot({ var: 'item1', x: 180, y: 488 }),
    slot({ var: 'item2', x: 330, y: 488 }),
    image('ui/com/common/icon_suo.png', { var: 'imgLock', x: 334, y: 492, width: 36, height: 40 }),
    button('btnGet', '查看奖励', { x: 207, y: 628 }),
  ),
);
