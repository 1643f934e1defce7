/*
 * Describes the view that celebrates a master's new stage. A title, the old and new stage, a
 * heading, the changed attributes and a speech bubble follow one another down a centred 720 by
 * 1280 box. The groups have their own vars, so each can be moved or scaled apart from the others.
 */
import { box, brush, image, label, list, pale, view } from '../../../frames';

/** Below the upper edge of the light, which begins within the box. */
const number = { y: 68, height: 84, valign: 'middle', font: brush, fontSize: 56, color: '#ffe9b0' } as const;
/**
 * Takes the height and middle line of the number, so the unit stays level with it although it is
 * smaller. The size and colour must follow the spread to replace those of the number.
 */
const unit = { ...number, fontSize: 34, color: pale.title };
/**
 * Carries a default colour, so txtRise and txtNext set theirs after the spread; put before it,
 * they would fall back to pale.text.
 */
const cell = { height: 44, valign: 'middle', fontSize: 26, fit: true, color: pale.text } as const;

/**
 * Pivots and anchors shift what x and y mean. boxStages at 360 with pivotX 240 spans 120 to 600,
 * and imgTitle, anchored at its lower right corner, spans 150 to 570 and ends at y 230. With the
 * pivot in the middle, a group scaled sideways stays centred.
 */
export const scene = view(
  box(
    { var: 'box', width: 720, height: 1280, centerX: 0, centerY: 0, mouseThrough: true },
    image('ui/cn/stove/t_image_pjzs.png', {
      var: 'imgTitle',
      x: 570,
      y: 230,
      width: 420,
      height: 110,
      anchorX: 1,
      anchorY: 1,
    }),
    box(
      { var: 'boxStages', x: 360, y: 256, width: 480, height: 152, pivotX: 240 },
      label('', { var: 'txtNow', x: 0, width: 110, align: 'right', ...number }),
      label('阶', { x: 118, ...unit }),
      image('ui/com/common/cm_btn_jiantou_you.png', { x: 212, y: 84, width: 52, height: 52 }),
      label('', { var: 'txtNext', x: 300, width: 72, align: 'left', ...number }),
      label('阶', { var: 'txtNextUnit', x: 372, ...unit }),
    ),
    box(
      { var: 'boxHeading', y: 432, width: 720, height: 40 },
      image('ui/com/common/cm_line_tips.png', { x: 110, y: 14, width: 160, height: 8 }),
      image('ui/com/common/cm_line_tips.png', { x: 450, y: 14, width: 160, height: 8 }),
      label('属性提升', { centerX: 0, fontSize: 28, color: '#f0d9a0' }),
    ),
    box(
      { var: 'boxAttrs', x: 360, y: 510, width: 600, height: 264, pivotX: 300 },
      list(
        { var: 'list', width: 600, height: 264 },
        box(
          { width: 600, height: 44 },
          image('ui/com/common/frame_shuxing_zengjia.png', { name: 'bg', x: 330, y: 8, width: 116, height: 28 }),
          label('', { name: 'txtName', x: 20, width: 150, ...cell }),
          label('', { name: 'txtNow', x: 176, width: 130, ...cell }),
          label('', { name: 'txtRise', x: 338, width: 100, align: 'center', ...cell, color: '#75e1a5' }),
          label('', { name: 'txtNext', x: 460, width: 130, align: 'right', ...cell, color: '#f0d9a0' }),
        ),
      ),
    ),
    box(
      { var: 'boxTalk', x: 360, y: 850, width: 360, height: 90, pivotX: 180, pivotY: 45 },
      image('ui/com/common/frame_qipao.png', { width: 360, height: 90, sizeGrid: '30,30,40,60' }),
      label('百炼成钢，更进一阶！', { centerX: 0, y: 24, fontSize: 24 }),
    ),
    label('点击空白处关闭', { centerX: 0, y: 960, color: pale.faint }),
  ),
);
