import { encounter } from '../../../encounters';
import { brush, button, frame, ink, label, tickBox } from '../../../frames';
import { headList } from '../../../heroes';
import { slotRow } from '../../../items';

const heading = { font: brush, fontSize: 28, color: ink.title, centerX: 0 };

export const scene = encounter(
  { width: 690, height: 684, title: 'ui/cn/maze/font_xiaoyao.png', titleName: 'imgTitle' },
  label('敌方阵容', { ...heading, y: 104 }),
  frame('quietRow', { x: 40, y: 146, width: 610, height: 124 }),
  headList('monsters', {
    ...{ x: 54, y: 161, width: 734, height: 120, scaleX: 0.8, scaleY: 0.8 },
    ...{ repeatY: 1, direction: 'horizontal', spaceX: 14 },
  }),
  label('战胜奖励', { ...heading, y: 302 }),
  slotRow('rewards', 5, { centerX: 0, y: 350, scaleX: 0.8, scaleY: 0.8 }),
  tickBox('ckbSkip', '跳过战斗', { centerX: 0, y: 484 }),
  button('btnGo', '前往', { centerX: 0, y: 554 }),
);
