/*
 * Describes one row of the pet shop: the item, its name, the number owned and a button with the
 * price.
 */
import { element, script } from '../../../../../../src/engine/scene/builder';
import { image, ink, label, row } from '../../../../frames';
import { upTo } from '../../../../hints';
import { slot } from '../../../../items';

/**
 * The button leaves 36 above and below it in the height of 146. It is built by hand to hold the
 * price icon, so it adds the ScaleButton script itself.
 */
export const scene = row(
  560,
  146,
  slot({ var: 'grid', x: 18, y: 18 }),
  upTo('九尾灵狐残魂', label('', { var: 'txtName', x: 146, y: 32, width: 200, fontSize: 26, color: ink.title })),
  upTo('拥有数量：1234', label('', { var: 'txtOwned', x: 146, y: 80, width: 200, color: ink.faint })),
  element(
    'Button',
    {
      var: 'btnBuy',
      skin: 'ui/com/common/cm_btn_cheng1.png',
      sizeGrid: '20,59,20,59',
      x: 350,
      y: 36,
      width: 190,
      height: 74,
    },
    image('', { var: 'imgPrice', x: 30, y: 10, scaleX: 0.46, scaleY: 0.46 }),
    label('', { var: 'txtPrice', x: 84, y: 20, fontSize: 30, color: '#fff3d6' }),
    script('module/comp/base/ScaleButton'),
  ),
);
