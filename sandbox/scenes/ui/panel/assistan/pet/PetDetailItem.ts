/*
 * Draws one pet cell of 136 by 136, with its level, name, selection frame and red dot. Over the
 * head lie either stars and the line-up mark, or the box with pieces and the wake text.
 */
import { redDot } from '../../../../assistants';
import { box, frame, image, label, pale, part } from '../../../../frames';
import { inOnePlace } from '../../../../hints';

/**
 * As wide as the cell, so centred text meets its middle; the line-up label overrides the width
 * with the 108 of its own box.
 */
const middle = { width: 136, align: 'center' } as const;

/**
 * The array makes stars and line-up mark one alternative, as both may show at once. imgSelect
 * starts hidden.
 */
export const scene = part(
  136,
  136,
  image('', { var: 'imgBg', x: 10, y: 4 }),
  image('', { var: 'imgHead', x: 14, y: 8, width: 108, height: 108 }),
  image('', { var: 'imgBottom', x: 10, bottom: 16 }),
  label('', { var: 'txtLv', x: 76, y: 8, width: 44, align: 'right', stroke: 3, color: '#DAA849' }),
  ...inOnePlace(
    [
      box({ var: 'stars', runtime: 'module/comp/star/Stars', x: 26, y: 82, scaleX: 0.5, scaleY: 0.5 }),
      box(
        { var: 'boxLineUp', x: 14, y: 50, width: 108, height: 26 },
        label('上阵中', { ...middle, width: 108, color: '#8fc99a', stroke: 3 }),
      ),
    ],
    box(
      { var: 'boxWake', x: 10, y: 40, width: 116, height: 64 },
      frame('field', { width: 116, height: 64 }),
      label('', { var: 'txtPieces', y: 6, width: 116, align: 'center', fontSize: 20 }),
      label('', { var: 'txtWake', y: 32, width: 116, align: 'center', fontSize: 22, color: pale.title }),
    ),
  ),
  label('', { var: 'txtName', y: 112, ...middle, fontSize: 20, height: 24, fit: true }),
  image('ui/com/common/cm_select_wuping.png', {
    var: 'imgSelect',
    x: 10,
    y: 4,
    width: 116,
    height: 116,
    visible: false,
  }),
  redDot('imgRed', { x: 108, y: 0 }),
);
