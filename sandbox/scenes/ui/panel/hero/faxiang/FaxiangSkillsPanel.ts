/*
 * Popup listing skills in one column; five rows take 5 × 150 + 4 × 10 = 790 of its 800.
 */
import { box, list, popup } from '../../../../frames';

export const scene = popup(
  { width: 680, height: 960, title: '命魂技能' },
  list(
    { var: 'list', x: 45, y: 104, width: 590, height: 800, repeatX: 1, spaceY: 10 },
    box({ runtime: 'module/hero/faxiang/FaxiangSkillItem', width: 590, height: 150 }),
  ),
);
