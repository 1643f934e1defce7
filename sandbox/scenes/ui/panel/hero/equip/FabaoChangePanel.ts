/*
 * Popup for choosing a hero's treasures: slots above, a filterable list below.
 */
import { popup, tickBox } from '../../../../frames';
import { heroStep, inRows, jobTabs, orNothing, pageTabs, treasureRows, treasureSlots } from '../../../../wearing';

/**
 * Shared by the popup and heroStep, so both work from the same width.
 */
const WIDTH = 700;

export const scene = popup(
  { width: WIDTH, height: 1060 },
  ...heroStep(WIDTH, 40),
  pageTabs({ centerX: 0, y: 98 }),
  ...treasureSlots(inRows(95, 158, 133, 124, 4)),
  jobTabs({ x: 50, y: 418 }),
  tickBox('ckbFull', '隐藏已满', { x: 500, y: 424 }),
  ...orNothing(treasureRows({ x: 50, y: 476, height: 530 }), '没有可佩戴的法宝', 640),
);
