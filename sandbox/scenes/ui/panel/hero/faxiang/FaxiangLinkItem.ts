/*
 * One attribute line that compares a value before and after linking.
 */
import { image, ink, label, part } from '../../../../frames';

const line = { height: 32, valign: 'middle', align: 'center', fit: true } as const;

/**
 * The arrow, 298 to 322, keeps a gap of 12 to the values on both sides.
 */
export const scene = part(
  500,
  32,
  label('', { var: 'txtKey', ...line, width: 130, color: ink.faint }),
  label('', { var: 'txtValue', ...line, x: 136, width: 150 }),
  image('ui/com/common/cm_btn_jiantou_you.png', { x: 298, y: 4, width: 24, height: 24 }),
  label('', { var: 'txtNextValue', ...line, x: 334, width: 150, color: '#2d5f45' }),
);
