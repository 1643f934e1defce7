/*
 * Builds a 720 by 960 part that shows the contest bracket under two tabs. The strip with the
 * group's name and its previous and next buttons runs from y 56 to 104, and the bracket starts
 * just below it at 110.
 */
import { bracket, pageTabs } from '../../../contests';
import { box, button, label, pale, part } from '../../../frames';
import { upTo } from '../../../hints';

export const scene = part(
  720,
  960,
  pageTabs('kindTab', ['小组赛', '八强赛'], 150, 0),
  box(
    { var: 'boxGroup', y: 56, width: 720, height: 48 },
    button('btnPrev', '＜', { x: 214, y: 2, width: 84, height: 44 }, { small: true, color: 'green' }),
    upTo('A组', label('', { var: 'txtGroup', y: 8, centerX: 0, fontSize: 28, color: pale.title })),
    button('btnNext', '＞', { x: 422, y: 2, width: 84, height: 44 }, { small: true, color: 'green' }),
    upTo('我的分组：A组', label('', { var: 'txtMine', x: 530, y: 12, width: 170, fontSize: 20, color: pale.text })),
  ),
  bracket({ top: 110, bottom: 0 }),
);
