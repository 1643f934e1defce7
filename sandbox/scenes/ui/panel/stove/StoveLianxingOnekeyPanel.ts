/*
 * Describes the dialog for raising many heroes' stars at once: a list pairing each result with the
 * heroes it consumes.
 */
import { box, button, image, ink, label, list, popup } from '../../../frames';
import { inOnePlace } from '../../../hints';

/**
 * Rows advance by 142 + 8 = 150, so 630 shows four and the edge of a fifth. boxEmpty takes the
 * list's place.
 */
export const scene = popup(
  { width: 660, height: 900, title: '一键升星' },
  label('升星后', { x: 132, y: 98, color: ink.faint }),
  label('消耗的英雄', { x: 396, y: 98, color: ink.faint }),
  ...inOnePlace(
    list(
      { var: 'list', x: 44, y: 134, width: 572, height: 630, spaceY: 8 },
      box({ runtime: 'module/stove/LianxingRow', width: 572, height: 142 }),
    ),
    box(
      { var: 'boxEmpty', width: 400, height: 200, centerX: 0, y: 330 },
      image('ui/com/common/img_kongbai.png', { centerX: 0 }),
      label('这里空荡荡哎~', { centerX: 0, y: 176, fontSize: 24 }),
    ),
  ),
  button('btnDo', '一键升星', { centerX: 0, y: 784 }),
);
