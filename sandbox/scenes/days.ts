import type { List } from '../../src/engine/controls/List';
import type { Props } from '../../src/engine/scene/builder';
import type { SceneEntry } from '../../src/engine/scene/format';
import type { Label } from '../../src/engine/text/Label';
import { pageTitle } from './assistants';
import { box, brush, frame, image, ink, label, list, pale, view } from './frames';
import { upTo } from './hints';
import { rewardList } from './rewards';

// What the pages of hubs have in common that give something for days, tasks and payments.

/** A hub's page on a ground that its event chooses. */
export const eventPage = (title: string, ground: string, ...content: SceneEntry[]) =>
  view(
    image(ground, { var: 'imgBg', width: 720, height: 1740, centerX: 0, centerY: 0 }),
    ...pageTitle(title),
    ...content,
  );

/** The time that is left, on a strip of its own: it has to be read on any ground. */
export const timeLine = (y = 96, longest = '剩余时间：23天23时') =>
  box(
    { name: 'timeStrip', centerX: 0, y, width: 400, height: 36 },
    frame('strip', { width: 400, height: 36 }),
    upTo(longest, label('', { var: 'txtTime', y: 7, width: 400, align: 'center', fontSize: 20, color: pale.title })),
  );

const heading = { font: brush, fontSize: 26, color: ink.title } as const;

/** How many days there have been, and what comes for them, above the days themselves. */
export const calendar = (title: string, days: Props<Label>, rewards: Props<Label>, ...content: SceneEntry[]) =>
  view(
    ...pageTitle(title),
    frame('tip', { x: 24, y: 104, width: 672, height: 232 }),
    label('', { x: 72, y: 128, ...heading, color: pale.title, ...rewards }),
    upTo(
      '28',
      label('', {
        var: 'txtCount',
        x: 500,
        y: 120,
        width: 110,
        align: 'right',
        ...heading,
        fontSize: 36,
        color: '#f0b861',
      }),
    ),
    label('天', { x: 618, y: 130, color: pale.text }),
    box({ var: 'rewards', runtime: 'module/comp/feature/ChestBar', x: 64, y: 266, width: 577, height: 16 }),
    frame('window', { x: 8, width: 704, top: 346, bottom: 10 }),
    label('', { x: 96, y: 382, ...heading, ...days }),
    list(
      { var: 'list', x: 45, width: 630, top: 428, bottom: 48, spaceX: 10, spaceY: 10, repeatX: 5 },
      box({ runtime: 'module/comp/feature/DayCell', width: 118, height: 146 }),
    ),
    ...content,
  );

/** Steps on both sides of a rail, in a window that begins at `top`. */
export const ladder = (top: number) => [
  frame('window', { x: 8, width: 704, top, bottom: 10 }),
  list(
    { var: 'list', x: 40, width: 640, top: top + 40, bottom: 48, spaceY: -30, repeatX: 1 },
    box({ runtime: 'module/yunying/ladder/LadderStep', width: 640, height: 178 }),
  ),
];

/** Cards of tasks, three side by side, in a window that begins at `top`. */
export const taskCards = (top: number) => [
  frame('window', { x: 8, width: 704, top, bottom: 10 }),
  list(
    { var: 'list', x: 35, width: 650, top: top + 40, bottom: 48, spaceX: 10, spaceY: 10, repeatX: 3 },
    box({ runtime: 'module/yunying/tasks/TaskCard', width: 210, height: 292 }),
  ),
];

/** A window with rewards, or goals, that begins at `top`. */
export const goalList = (top: number) => [
  frame('window', { x: 8, width: 704, top, bottom: 10 }),
  rewardList('list', { x: 80, top: top + 40, bottom: 48 }),
];

/** Days side by side. */
export const dayCells = (props: Props<List>) => [
  list(
    { var: 'list', spaceX: 20, spaceY: 16, ...props },
    box({ runtime: 'module/comp/feature/DayCell', width: 118, height: 146 }),
  ),
];
