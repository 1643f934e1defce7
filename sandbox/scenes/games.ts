import type { SceneEntry } from '../../src/engine/scene/format';
import { timeLine } from './days';
import { box, brush, button, frame, html, image, ink, label, popup } from './frames';
import { upTo } from './hints';
import { slotRow } from './items';
import { rewardList, windowTabs } from './rewards';

// What the games for a daily score share.

export const outline = { stroke: 3, strokeColor: '#231a2a' };

/** The bar with the chests of the day, the score, and the time that is left. Chests rise 70 above the bar. */
export const scoreBar = (width: number, y: number) => [
  timeLine(88),
  box({ var: 'chests', runtime: 'module/comp/feature/ChestBar', centerX: 0, y, width, height: 18 }),
];

/** How a run has ended: somebody tells it, and offers the next one. */
export const gameEnd = (again: string, ...more: SceneEntry[]) => endOf(again, {}, more);

/** The same, told by somebody of another size or who doesn't stand on the ground, or in fewer words. */
export const endOf = (again: string, { scale = 1, height = 640, y = 556 }, more: SceneEntry[] = []) =>
  popup(
    { width: 660, height },
    box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 132, y, scaleX: scale, scaleY: scale }),
    frame('row', { x: 228, y: 60, width: 392, height: height - 180 }),
    upTo(
      '再接再厉',
      label('', {
        var: 'txtVerdict',
        x: 228,
        y: 84,
        width: 392,
        align: 'center',
        font: brush,
        fontSize: 48,
        color: ink.title,
      }),
    ),
    html({ var: 'txtLines', x: 252, y: 156, width: 350 }),
    html({ var: 'txtNote', x: 252, y: height - 356, width: 350 }),
    slotRow('grids', 3, { x: 252, y: height - 310 }),
    ...more,
    button('btnAgain', again, { x: 307, y: height - 108 }),
  );

export const taskDialog = popup(
  { width: 640, height: 760, title: '任务', titleName: 'txtTitle' },
  windowTabs('tab', ['任务', '成就'], { centerX: 0, y: 100 }),
  rewardList('list', { y: 172, height: 530 }),
);

/** All chests of the day once more, for money. */
export const resetDialog = popup(
  { width: 640, height: 420, title: '重置宝箱' },
  label('购买后即可再次领取今日全部宝箱', { centerX: 0, y: 104 }),
  slotRow('grids', 4, { centerX: 0, y: 156 }),
  upTo('88888元', button('btnBuy', '', { centerX: 0, y: 306 })),
);

const lesson = (picture: string, text: string, x: number) => [
  image(`ui/com/copy/flappybird/${picture}.png`, { x, y: 178, width: 90, height: 88 }),
  label(text, { x: x - 20, y: 272, width: 130, align: 'center', font: brush, fontSize: 26, color: '#9b4e41' }),
];

/** How the bird is played, before each run. */
export const birdStart = (...more: SceneEntry[]) =>
  box(
    { var: 'boxStart', centerX: 0, centerY: 60, width: 560, height: 560 },
    frame('window', { left: 0, right: 0, top: 0, bottom: 0 }),
    label('点击即可上升', { centerX: 0, y: 56, font: brush, fontSize: 40, color: ink.title }),
    label('每通过一个柱子则积分+1', { centerX: 0, y: 118, fontSize: 24 }),
    ...lesson('1', '积分+5', 140),
    ...lesson('2', '积分+10', 330),
    label('有概率出现额外奖励哦~', { centerX: 0, y: 326, fontSize: 22, color: ink.faint }),
    ...more,
  );
