/*
 * Lays out a popup with two tabs, an assist counter and a scrolling list of helper rows. The row
 * size is given as 594 by 136 and must match what the row runtime draws.
 */
import { box, html, ink, label, list, popup } from '../../../frames';
import { upTo } from '../../../hints';
import { windowTabs } from '../../../rewards';

/**
 * A row takes 146 with its gap, so four fit whole in the 620 of list height.
 */
export const scene = popup(
  { width: 690, height: 920, title: '道友助阵' },
  windowTabs('tab', ['道友助阵', '助战道友'], { centerX: 0, y: 92 }),
  label('助战次数', { x: 52, y: 166, fontSize: 20, color: ink.faint }),
  upTo('3/3', label('', { var: 'txtCount', x: 140, y: 164 })),
  list(
    { var: 'list', x: 48, y: 200, width: 594, height: 620, repeatX: 1, spaceY: 10 },
    box({ runtime: 'module/iceSword/IceSwordHelper', width: 594, height: 136 }),
  ),
  html({ var: 'txtNote', x: 60, y: 842, width: 570, align: 'center', color: '#747372' }),
);
