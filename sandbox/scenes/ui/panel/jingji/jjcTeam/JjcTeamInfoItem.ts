/*
 * Lays out one team member as a row with head, name, power and eight small heroes.
 */
import { image, ink, label, row } from '../../../../frames';
import { headRow } from '../../../../heroes';
import { upTo } from '../../../../hints';
import { roleHead } from '../../../../people';

/**
 * The captain mark is centred on the head: 38 + 28 equals 14 + 52. The power sample is a phrase,
 * so the label must have room for words too.
 */
export const scene = row(
  560,
  164,
  roleHead('head', 104, { x: 14, y: 22 }),
  image('ui/cn/jjcTeam/duizhang.png', { var: 'imgCaptain', x: 38, y: 18, width: 56, height: 28 }),
  label('', { var: 'txtName', fit: true, x: 130, y: 18, width: 200, height: 30, fontSize: 24, color: ink.title }),
  label('战力', { x: 344, y: 22, width: 54, fit: true, fontSize: 20, color: ink.faint }),
  upTo('已被天机屏蔽', label('', { var: 'txtPower', x: 402, y: 21 })),
  headRow('team', 8, { x: 130, y: 68, scaleX: 0.49, scaleY: 0.49 }),
);
