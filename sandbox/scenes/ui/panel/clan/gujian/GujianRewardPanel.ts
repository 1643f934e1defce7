/*
 * Lays out a reward window with five tabs above one scrolling column of GujianRewardItem entries;
 * the captions and title start empty.
 */
import { box, list, popup } from '../../../../frames';
import { windowTabs } from '../../../../rewards';

/**
 * Rows repeat every 146 + 8 = 154, so 690 shows four whole rows and part of a fifth.
 */
export const scene = popup(
  { title: '', titleName: 'txtTitle', width: 712, height: 900 },
  windowTabs('tab', ['', '', '', '', ''], { x: 46, y: 92, width: 124 }),
  list(
    { var: 'list', x: 76, y: 162, width: 560, height: 690, spaceY: 8 },
    box({ runtime: 'module/clan/gujian/GujianRewardItem', width: 560, height: 146 }),
  ),
);
