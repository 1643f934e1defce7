/*
 * Lets the player tick bubbles in a list and save the choice.
 */
import { box, button, ink, label, list, popup, tickBox } from '../../../frames';

/**
 * Rows are 44 high with 14 between, so 370 shows six and the top of a seventh.
 */
export const scene = popup(
  { width: 640, height: 640, title: '专属气泡' },
  label('', { var: 'txtCount', x: 0, y: 90, width: 640, align: 'center', fontSize: 24, color: ink.faint }),
  list(
    { var: 'list', x: 56, y: 134, width: 528, height: 370, spaceY: 14, repeatX: 1 },
    box({ width: 528, height: 44 }, tickBox('box', '')),
  ),
  button('btnSave', '保存', { centerX: 0, y: 520 }),
);
