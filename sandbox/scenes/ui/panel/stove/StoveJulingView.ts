/*
 * Describes the dialog for an instant round of idle income: the items it gives, one of three
 * buttons, and a line for the count.
 */
import { element, script } from '../../../../../src/engine/scene/builder';
import { brush, button, frame, html, image, ink, label, popup } from '../../../frames';
import { inOnePlace } from '../../../hints';
import { slotList } from '../../../items';

/**
 * Gives the paid button the place and skin it needs: 207 + 226 + 207 = 640, so it is centred in
 * the dialog.
 */
const look = {
  x: 207,
  y: 506,
  width: 226,
  height: 74,
  skin: 'ui/com/common/cm_btn_cheng1.png',
  sizeGrid: '20,59,20,59',
};

/**
 * The free, paid and privilege buttons overlap, so only one should be visible at a time. The paid
 * one is assembled by hand because it holds an icon and a cost, and therefore brings its own
 * ScaleButton script.
 */
export const scene = popup(
  { width: 640, height: 680, title: '快速挂机' },
  label('立即获得一次挂机收益', { centerX: 0, y: 94, color: ink.faint }),
  frame('row', { x: 40, y: 136, width: 560, height: 330 }),
  slotList('list', { x: 62, y: 152, width: 520, height: 300, spaceX: 26, spaceY: 10 }, { height: 140 }),
  ...inOnePlace(
    button('btnFree', '免费', { x: 217, y: 506 }),
    element(
      'Button',
      { var: 'btnPaid', ...look },
      image('', { var: 'imgCost', x: 34, y: 8, scaleX: 0.52, scaleY: 0.52 }),
      label('', { var: 'txtCost', x: 98, y: 18, width: 110, font: brush, fontSize: 32, color: '#fff3d6', fit: true }),
      script('module/comp/base/ScaleButton'),
    ),
    button('btnPrivilege', '开通特权', { x: 217, y: 506 }, { color: 'green' }),
  ),
  html({ var: 'txtCount', x: 170, y: 592, width: 300, height: 28 }),
);
