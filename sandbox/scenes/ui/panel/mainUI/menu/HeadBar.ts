import { withProps } from '../../../../../../src/engine/scene/builder';
import { box, brush, frame, image, label, pale, view } from '../../../../frames';
import { inOnePlace } from '../../../../hints';

const outlined = { stroke: 3, strokeColor: '#2b211b' };
const dot = (name: string, x: number, y: number) => image('ui/com/common/cm_icon_hongdian.png', { var: name, x, y });
const currency = (name: string, x: number) => {
  return box({ var: name, x, y: 6, runtime: 'module/comp/item/ItemNum' });
};

const role = [
  image('ui/com/common/frame_dengjidi.png', { x: 92, y: 0, width: 170, height: 34 }),
  label('', { var: 'txtName', x: 102, y: 4, width: 162, fontSize: 22, color: '#fff6e0', ...outlined }),
  image('ui/com/common/cm_progressbg_shuliang.png', { x: 100, y: 36, width: 144, height: 12 }),
  image('ui/com/common/cm_progress_shuliang.png', { var: 'imgExp', x: 102, y: 38, width: 140, height: 8 }),
];

export const scene = withProps(
  view(
    // Lets the texts stand out from a light sky.
    image('ui/com/common/cm_mask9_tanchuangdi1.png', { width: 720, height: 160, y: 160, scaleY: -1, alpha: 0.7 }),
    box(
      { left: 15, top: 11, width: 690, height: 100, mouseThrough: true },
      ...role,
      // The head's own level is too small to be read here.
      ...inOnePlace(box({ var: 'head', scaleX: 0.62, scaleY: 0.62, runtime: 'module/comp/role/RoleHead' }), [
        frame('field', { x: 22, y: 76, width: 56, height: 26 }),
        label('', { var: 'txtLv', x: 22, y: 78, width: 56, fontSize: 20, color: '#fff1cf', align: 'center' }),
      ]),
      dot('redHead', 76, 0),
      box(
        { var: 'boxVip', x: 300, y: 46, width: 130, height: 60 },
        image('ui/com/common/cm_btn_hong2.png', { y: 10, width: 130, height: 36, sizeGrid: '20,46,20,46' }),
        ...inOnePlace(
          label('仙班 ', { var: 'txtVip', y: 15, font: brush, fontSize: 24, color: '#ffe9b0' }),
          label('', { var: 'txtVipLv', y: 15, fontSize: 24, color: '#ffe9b0' }),
        ),
      ),
      image('ui/com/common/f_frame_tishikuang.png', { var: 'imgPower', x: 92, y: 54, height: 34 }),
      label('', { var: 'txtPower', x: 104, y: 58, fontSize: 24, color: pale.title, ...outlined }),
      currency('numJade', 266),
      currency('numGold', 421),
      dot('redGold', 560, 0),
    ),
  ),
  { mouseThrough: true },
);
