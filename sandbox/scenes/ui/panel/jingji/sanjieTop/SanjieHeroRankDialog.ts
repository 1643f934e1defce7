/*
 * Lays out a popup with three columns side by side, each with a total and a list of heroes.
 */
import { box, brush, frame, image, ink, label, list, popup } from '../../../../frames';
import { head } from '../../../../heroes';
import { upTo } from '../../../../hints';

/**
 * Columns step by 196, so they stand at 44, 240 and 436 with gaps of 8. The selection frame
 * reaches 4 beyond the column on each side and lies on top, so it ignores the mouse to let the
 * list below be scrolled.
 */
const column = (number: number, name: string) =>
  box(
    { x: 44 + (number - 1) * 196, y: 100, width: 188, height: 740 },
    frame('quietRow', { width: 188, height: 740 }),
    label(name, { y: 18, centerX: 0, fontSize: 28, font: brush, color: ink.title }),
    upTo('8888万', label('', { var: `txtPower${number}`, y: 58, centerX: 0 })),
    list(
      { var: `list${number}`, x: 14, y: 96, width: 160, height: 624, spaceY: 8 },
      box(
        { width: 160, height: 172 },
        head({ name: 'head', x: 15 }),
        upTo('九尾灵狐', label('', { name: 'txtName', y: 142, width: 160, align: 'center', fontSize: 22, fit: true })),
      ),
    ),
    image('ui/com/common/cm_select.png', {
      ...{
        var: `imgBest${number}`,
        x: -4,
        y: -4,
        width: 196,
        height: 748,
        sizeGrid: '24,24,24,24',
        mouseEnabled: false,
      },
    }),
  );

/**
 * Numbers start at 1, hence at + 1.
 */
export const scene = popup(
  { width: 660, height: 890, title: '英雄排行' },
  ...['仙家', '妖族', '众生'].map((name, at) => column(at + 1, name)),
);
