import { box, image, label, pale, part } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';

const text = { x: -2, width: 76, fit: true, align: 'center', stroke: 3, strokeColor: '#2b211a' } as const;

export const scene = part(
  72,
  96,
  image('ui/com/common/cm_frame_touxiangkuangyuan.png', { x: 6, y: 8, width: 60, height: 60, alpha: 0.7 }),
  box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 36, y: 68, scaleX: 0.16, scaleY: 0.16 }),
  ...inOnePlace(
    upTo('诸葛流云九', label('', { var: 'txtName', y: 70, height: 22, fontSize: 15, color: '#f5e6bd', ...text })),
    upTo('自荐护法', label('', { var: 'txtFree', y: 70, height: 22, fontSize: 15, color: pale.text, ...text })),
  ),
  image('ui/com/common/cm_icon_hongdian.png', { var: 'imgHint', x: 48, y: 0, visible: false }),
);
