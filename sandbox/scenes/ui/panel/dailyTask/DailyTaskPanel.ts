import { element } from '../../../../../src/engine/scene/builder';
import { pageTitle } from '../../../assistants';
import { brush, frame, image, ink, label, view } from '../../../frames';
import { upTo } from '../../../hints';

/** Where the bar begins, and how far the chests stand apart on it. */
const START = 72;
const STEP = 577 / 5;

const chest = (number: number) =>
  element('Box', {
    var: `chest${number}`,
    runtime: 'module/dailyTtask/TaskChest',
    x: START + STEP * number - 55,
    y: 116,
    width: 110,
    height: 150,
  });

export const scene = view(
  ...pageTitle('日常', 'txtTitle'),
  label('活跃', { x: 22, y: 126, width: 90, align: 'center', font: brush, fontSize: 26, color: ink.title }),
  upTo('1280', label('', { var: 'txtLiveness', x: 22, y: 160, width: 90, align: 'center', fontSize: 30 })),
  image('ui/com/stove/progress_bg.png', { x: START, y: 212, width: 577, height: 20 }),
  image('ui/com/stove/progress.png', { var: 'imgBar', x: START, y: 212, width: 577, height: 20 }),
  ...[1, 2, 3, 4, 5].map(chest),
  frame('window', { x: 8, width: 704, top: 276, bottom: 112 }),
  element(
    'List',
    { var: 'list', x: 46, width: 628, top: 318, bottom: 152, spaceY: 8 },
    element('Box', { runtime: 'module/dailyTtask/DailyTaskItem', width: 628, height: 148 }),
  ),
);
