import { element } from '../../../../../../src/engine/scene/builder';
import { bar, box, brush, frame, image, ink, label, list, popup } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { slot } from '../../../../items';
import { signButton } from '../../../../people';
import { windowTabs } from '../../../../rewards';

export const scene = popup(
  { title: '争锋商店', width: 680, height: 1000 },
  signButton('btnBack', 'ui/com/common/cm_btn_fanhui.png', 60, { x: 40, y: 24 }),
  box({ var: 'numJade', runtime: 'module/comp/item/ItemNum', x: 470, y: 96, width: 160, height: 40 }),
  upTo('等级：12', label('', { var: 'txtLv', x: 48, y: 102, fontSize: 24, color: ink.title })),
  ...bar('imgExp', { x: 160, y: 104, width: 271, height: 22 }),
  upTo(
    '1200/3600',
    label('', {
      var: 'txtExp',
      x: 160,
      y: 104,
      width: 271,
      align: 'center',
      fontSize: 18,
      color: '#fff3d6',
      stroke: 3,
    }),
  ),
  windowTabs('tab', ['每周限购', '终身限购'], { x: 160, y: 146 }),
  list(
    { var: 'list', x: 38, y: 214, width: 604, height: 740, spaceX: 12, spaceY: 12, repeatX: 3 },
    box(
      { width: 193, height: 270 },
      frame('row', { name: 'imgBg', width: 193, height: 270 }),
      label('', { name: 'txtName', x: 8, y: 14, width: 177, height: 28, align: 'center', color: ink.title }),
      slot({ name: 'grid', x: 41, y: 48 }),
      box(
        { name: 'boxDiscount', x: 0, y: 44, width: 64, height: 34 },
        frame('strip', { width: 64, height: 34 }),
        upTo(
          '8折',
          label('', { name: 'txtDiscount', y: 6, width: 64, align: 'center', fontSize: 20, color: '#f5e6c2' }),
        ),
      ),
      upTo('每周兑换:10/10', label('', { name: 'txtLimit', x: 6, y: 168, width: 181, align: 'center', fontSize: 20 })),
      ...inOnePlace(
        element(
          'Button',
          {
            ...{ name: 'btnBuy', x: 22, y: 200, width: 150, height: 58, sizeGrid: '20,46,20,46' },
            skin: 'ui/com/common/cm_btn_cheng2.png',
          },
          image('', { name: 'imgPrice', x: 22, y: 10, width: 38, height: 38 }),
          label('', { name: 'txtPrice', x: 64, y: 16, width: 78, fontSize: 24, color: '#fff3d6', stroke: 2 }),
        ),
        box(
          { name: 'boxSoldOut', x: 22, y: 200, width: 150, height: 58 },
          label('已售罄', { centerX: 0, y: 14, fontSize: 28, font: brush, color: '#ae3539' }),
        ),
      ),
    ),
  ),
);
