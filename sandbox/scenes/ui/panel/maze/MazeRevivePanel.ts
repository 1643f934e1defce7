import { encounter } from '../../../encounters';
import { button, ink, label } from '../../../frames';
import { camps, healthList } from '../../../heroes';

export const scene = encounter(
  { width: 690, height: 900, title: 'ui/cn/maze/font_fuhuoquanshui.png' },
  label('路遇一股清泉，充满了生命的气息', { centerX: 0, y: 100 }),
  label('可选择复活或完全治愈一位英雄', { centerX: 0, y: 130 }),
  camps('camps', { centerX: 0, y: 70 }),
  healthList('list', { x: 42, y: 280, width: 606, height: 470, repeatX: 4, spaceX: 28, spaceY: 12 }),
  label('选择一个需要恢复的英雄', { var: 'txtHint', centerX: 0, y: 766, fontSize: 20, color: ink.faint }),
  button('btnOK', '确定', { centerX: 0, y: 800 }),
);
