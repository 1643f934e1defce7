/*
 * Gives the battle an empty layer for towers that fills the page.
 */
import { box, page } from '../../../../../frames';

export const scene = page(
  { back: 'btnBack', ground: 'ui/com/copy/shenmo/bg_battle.jpg' },
  box({ var: 'boxTowers', left: 0, right: 0, top: 0, bottom: 0, mouseThrough: true }),
);
