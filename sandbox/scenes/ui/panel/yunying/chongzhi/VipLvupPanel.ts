import { box, brush, closeHint, frame, html, image, label, list, pale, view } from '../../../../frames';
import { upTo } from '../../../../hints';
import { newMark } from '../../../../shops';

const level = { font: brush, fontSize: 44, align: 'center', width: 100 } as const;

export const scene = view(
  closeHint(),
  box(
    { width: 720, height: 1000, centerX: 0, centerY: 0 },
    box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 360, y: 470, scaleX: 0.8, scaleY: 0.8 }),
    frame('strip', { x: 60, y: 480, width: 600, height: 76 }),
    label('仙班提升', { x: 60, y: 492, width: 600, align: 'center', font: brush, fontSize: 48, color: '#f7dc80' }),
    box(
      { var: 'boxLevel', x: 160, y: 566, width: 400, height: 60 },
      upTo('15', label('', { var: 'txtOld', x: 40, y: 4, ...level, color: pale.faint })),
      image('ui/com/common/cm_jiantou.png', { x: 178, y: 12, width: 44, height: 36 }),
      upTo('15', label('', { var: 'txtNew', x: 260, y: 4, ...level, color: '#f7dc80' })),
    ),
    frame('tip', { x: 60, y: 636, width: 600, height: 330 }),
    label('当前仙班等级', { x: 200, y: 650, width: 180, align: 'right', color: pale.text }),
    upTo('15', label('', { var: 'txtNow', x: 390, y: 650, width: 60, color: pale.title })),
    box(
      { var: 'boxList', x: 90, y: 684, width: 540, height: 270 },
      list(
        { var: 'list', width: 540, height: 270, repeatX: 1 },
        box(
          { width: 540, height: 54 },
          newMark({ x: 6, y: 12 }),
          upTo('每日竞技场挑战次数增加二次', html({ name: 'txtDesc', x: 64, y: 14, width: 470, color: pale.text })),
        ),
      ),
    ),
  ),
);
