import { element } from '../../../../../../src/engine/scene/builder';
import { box, brush, frame, image, ink, label, list, page, pale } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { slotRow } from '../../../../items';
import { signButton } from '../../../../people';

export const scene = page(
  { title: '建设', back: 'btnBack' },
  frame('window', { left: 0, right: 0, top: 110, bottom: 112 }),
  frame('tip', { x: 34, y: 150, width: 652, height: 262 }),
  label('门派贡献', { x: 64, y: 172, fontSize: 26, font: brush, color: pale.title }),
  upTo('12800', label('', { var: 'txtLiveness', x: 190, y: 172, fontSize: 28, color: '#f0b861' })),
  signButton('btnRule', 'ui/com/common/cm_btn_wenhao.png', 56, { x: 610, y: 160 }),
  box({ var: 'bar', runtime: 'module/comp/feature/ChestBar', x: 48, y: 330, width: 590, height: 20 }),
  list(
    { var: 'list', centerX: 0, width: 632, top: 436, bottom: 144, spaceY: 12, repeatX: 1 },
    box(
      { width: 632, height: 190 },
      frame('row', { width: 632, height: 190 }),
      image('', { name: 'imgBg', x: 8, y: 8, width: 616, height: 174 }),
      label('', { name: 'txtDesc', x: 30, y: 24, width: 300, fontSize: 28, font: brush, color: ink.title }),
      slotRow('grids', 4, { x: 30, y: 74, scaleX: 0.84, scaleY: 0.84 }),
      ...inOnePlace(
        element(
          'Button',
          {
            ...{ name: 'btnDo', x: 456, y: 86, width: 150, height: 58, sizeGrid: '20,46,20,46' },
            skin: 'ui/com/common/cm_btn_cheng2.png',
          },
          image('', { name: 'imgCost', x: 22, y: 10, width: 38, height: 38 }),
          label('', {
            name: 'txtCost',
            x: 64,
            y: 16,
            width: 78,
            fontSize: 24,
            color: '#fff3d6',
            stroke: 2,
            strokeColor: '#4a2c18',
          }),
        ),
        image('ui/cn/tower/img_dacheng.png', { name: 'imgDone', x: 476, y: 66 }),
      ),
    ),
  ),
);
