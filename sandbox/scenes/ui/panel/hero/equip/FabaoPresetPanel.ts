/*
 * Popup for a hero's treasure plans: current slots on top, the saved plans below, and buttons to
 * create or use one.
 */
import { box, button, frame, ink, label, list, popup } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { heroStep, inRows, orNothing, pageTabs, treasureSlots } from '../../../../wearing';

const WIDTH = 700;

/**
 * Two rows fit whole: 2 × 250 + 8 = 508 of 510. The cell size repeats that of FabaoPresetItem and
 * must change with it.
 */
const presets = list(
  { var: 'list', x: 50, y: 434, width: 600, height: 510, spaceY: 8, repeatX: 1 },
  box({ runtime: 'module/hero/equip/FabaoPresetItem', width: 600, height: 250 }),
);

/**
 * The foot shows either a lone create button or a create and use pair. The two create buttons have
 * different var names, so both need a handler.
 */
export const scene = popup(
  { width: WIDTH, height: 1120 },
  ...heroStep(WIDTH, 40),
  pageTabs({ centerX: 0, y: 98 }),
  ...treasureSlots(inRows(112, 156, 126, 108, 4), 98),
  frame('strip', { centerX: 0, y: 380, width: 420, height: 44 }),
  upTo('预设方案（10/10）', label('', { var: 'txtCount', centerX: 0, y: 388, fontSize: 26, color: '#f4e9c7' })),
  ...orNothing(presets, '还没有预设方案', 590),
  ...inOnePlace(button('btnCreate1', '新建方案', { centerX: 0, y: 960 }), [
    button('btnCreate2', '新建方案', { x: 118, y: 960 }, { color: 'green' }),
    button('btnUse', '使用', { x: 376, y: 960 }),
  ]),
  label('点选方案后使用，英雄将换上其中的法宝', { centerX: 0, y: 1042, fontSize: 20, color: ink.faint }),
);
