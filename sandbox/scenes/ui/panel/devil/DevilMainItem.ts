import { box, image, label, pale, part } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';

const bar = { width: 160, height: 14, sizeGrid: '0,15,0,15' };

export const scene = part(
  290,
  84,
  image('ui/com/common/cm_line_tips.png', { var: 'imgLine', x: 8, y: 0, width: 274, height: 8 }),
  image('', { var: 'imgHead', x: 14, y: 12, width: 66, height: 66 }),
  image('ui/cn/devil/font_yijisha.png', { var: 'imgDead', x: 8, y: 48, width: 78, height: 32 }),
  label('', { var: 'txtName', x: 94, y: 14, width: 190, fontSize: 20, color: pale.title, fit: true }),
  ...inOnePlace(
    box(
      { var: 'boxHp', x: 94, y: 46, width: 190, height: 30 },
      image('ui/com/common/sjtj_progressbg_shuju.png', bar),
      image('ui/com/common/sjtj_progress_jiaxue.png', { var: 'imgHp', ...bar }),
      upTo('100%', label('', { var: 'txtHp', y: 14, width: 160, align: 'center', fontSize: 16, color: pale.text })),
    ),
    upTo(
      '刷新时间：23分59秒',
      label('', { var: 'txtTime', x: 94, y: 46, fontSize: 18, color: pale.text, width: 190, fit: true }),
    ),
  ),
);
