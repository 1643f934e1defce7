/*
 * Lists the boards in one column, with a holder for another page above it and two foot tabs.
 */
import { footTabs } from '../../../assistants';
import { box, list, page } from '../../../frames';

/**
 * boxPage comes after the list, so its content covers it, and ends 104 above the bottom, short of
 * the foot.
 */
export const scene = page(
  { title: '三界榜', back: 'btnBack' },
  list(
    { var: 'list', centerX: 0, width: 672, top: 106, bottom: 116, spaceY: 10, repeatX: 1 },
    box({ runtime: 'module/billboard/BillboardMainItem', width: 672, height: 168 }),
  ),
  box({ var: 'boxPage', left: 0, right: 0, top: 0, bottom: 104 }),
  footTabs(['实力', '挑战'], 400),
);
