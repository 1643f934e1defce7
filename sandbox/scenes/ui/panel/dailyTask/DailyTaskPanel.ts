import { pageTitle } from '../../../assistants';
import { box, brush, frame, ink, label, list, view } from '../../../frames';
import { upTo } from '../../../hints';

export const scene = view(
  ...pageTitle('日常', 'txtTitle'),
  label('活跃', { x: 22, y: 126, width: 90, align: 'center', font: brush, fontSize: 26, color: ink.title }),
  upTo('1280', label('', { var: 'txtLiveness', x: 22, y: 160, width: 90, align: 'center', fontSize: 30 })),
  box({ var: 'chests', runtime: 'module/comp/feature/ChestBar', x: 88, y: 212, width: 577, height: 18 }),
  frame('window', { x: 8, width: 704, top: 276, bottom: 112 }),
  list(
    { var: 'list', x: 46, width: 628, top: 318, bottom: 152, spaceY: 8 },
    box({ runtime: 'module/dailyTtask/DailyTaskItem', width: 628, height: 148 }),
  ),
);
