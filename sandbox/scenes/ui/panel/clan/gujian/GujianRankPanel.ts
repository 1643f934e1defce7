/*
 * Lays out a ranking window: a row of tabs with empty captions, column headings, a list of
 * BillboardItem rows and, below it, boxMine with one board line of its own. The list and the
 * "nobody" notice share the same space, so the notice belongs to an empty list.
 */
import { boardLine } from '../../../../boards';
import { box, frame, ink, label, list, pale, popup } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { nobody } from '../../../../people';
import { windowTabs } from '../../../../rewards';

/**
 * The list ends at 196 + 650 = 846, 16 above boxMine; if one of them changes height, the other has
 * to move.
 */
export const scene = popup(
  { title: '', titleName: 'txtTitle', width: 712, height: 1010 },
  windowTabs('tab', ['', '', '', '', ''], { x: 61, y: 92, width: 118 }),
  label('排名', { x: 60, y: 162, color: ink.faint }),
  label('玩家', { x: 238, y: 162, color: ink.faint }),
  upTo('贡献', label('', { var: 'txtValueName', x: 472, y: 162, width: 188, align: 'right', color: ink.faint })),
  ...inOnePlace(
    list(
      { var: 'list', x: 36, y: 196, width: 640, height: 650, spaceY: 6, repeatX: 1 },
      box({ runtime: 'module/billboard/BillboardItem', width: 640, height: 96 }),
    ),
    nobody('虚位以待', { y: 380 }),
  ),
  box(
    { var: 'boxMine', x: 36, y: 862, width: 640, height: 96 },
    frame('tip', { width: 640, height: 96 }),
    ...boardLine(pale.title, pale.text),
  ),
);
