import { eventPage, timeLine } from '../../../../../days';
import { box, frame, html } from '../../../../../frames';
import { upTo } from '../../../../../hints';
import { amount, goodsList } from '../../../../../shops';

export const scene = eventPage(
  '活动兑换',
  'ui/cn/fuli/hdExchage/bg1.jpg',
  timeLine(),
  box(
    { var: 'boxFigure', x: 150, y: 420, width: 1, height: 1 },
    box({ var: 'figure', runtime: 'module/comp/role/FigureView', scaleX: 0.7, scaleY: 0.7 }),
  ),
  box(
    { var: 'boxDesc', x: 300, y: 210, width: 396, height: 130 },
    frame('tip', { width: 396, height: 130 }),
    upTo(
      '活动期间完成任务可获得兑换币，每种物品数量有限，兑完即止',
      html({ var: 'txtDesc', x: 24, y: 22, width: 348, lineHeight: 30 }),
    ),
  ),
  amount('num', { x: 545, y: 152 }),
  goodsList(430),
);
