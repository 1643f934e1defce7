/*
 * Popup shown for a treasure whose wearers are at their limit: the treasure and its text on top,
 * then a list of heroes, each with a button to take it over.
 */
import { box, brush, button, html, ink, label, list, popup, row } from '../../../../frames';
import { head } from '../../../../heroes';
import { upTo } from '../../../../hints';

/**
 * Row template for the list below; its width of 540 has to match the list. The name ends at 360,
 * ahead of the button at 372.
 */
const wearer = row(
  540,
  150,
  head({ var: 'head', x: 14, y: 8 }),
  label('', { var: 'txtHero', x: 160, y: 56, width: 200, font: brush, fontSize: 28, color: ink.title, fit: true }),
  button('btnGrab', '抢来穿', { x: 372, y: 46, width: 150, height: 58 }, { small: true }),
);

/**
 * With rows of 150 and a gap of 8, two fit whole (308) and a third shows in part within the 440.
 */
export const scene = popup(
  { width: 640, height: 780, title: '抢穿法宝' },
  box({ var: 'slot', runtime: 'module/comp/grid/FabaoGrid', width: 110, height: 110, x: 56, y: 104 }),
  label('', { var: 'txtName', x: 184, y: 104, width: 400, font: brush, fontSize: 30, color: ink.title, fit: true }),
  upTo(
    '普通攻击有三成机会摄取敌方怒气三十点，并使其下回合造成的伤害减少百分之十五，持续两回合',
    html({ var: 'txtDesc', x: 184, y: 146, width: 400, height: 72, fontSize: 20, fit: true }),
  ),
  upTo('穿戴人数：10/10，已达上限', label('', { var: 'txtCount', centerX: 0, y: 236, fontSize: 24, color: '#b94a3f' })),
  list({ var: 'list', x: 50, y: 282, width: 540, height: 440, spaceY: 8, repeatX: 1 }, wearer),
);
