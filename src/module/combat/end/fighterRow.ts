import { setBarWidth } from '../../../core/display/bar';
import { all, controlsIn } from '../../../core/screen';
import { Label, Node } from '../../../engine/ui';
import { HeroHead } from '../../comp/head/HeroHead';
import { deedsOf, type Fighter } from './endRules';

const BAR = 108;

export const fighterParts = {
  herohead1: HeroHead,
  ...all(Node, 'yishouHead', 'jindu1', 'jindu2', 'jindu3', 'jinduMask1', 'jinduMask2', 'jinduMask3'),
  ...all(Label, 'txtDataNum1', 'txtDataNum2', 'txtDataNum3'),
};

/** A row of the statistics: who it is, and his share of what his side has done. */
export function drawFighter(row: Node, fighter: Fighter, totals: readonly number[]) {
  const { hero, isBackUp = false } = fighter;
  const ui = controlsIn(row, fighterParts);
  const bars = [ui.jindu1, ui.jindu2, ui.jindu3];
  const texts = [ui.txtDataNum1, ui.txtDataNum2, ui.txtDataNum3];
  ui.herohead1.visible = hero !== undefined;
  ui.yishouHead.visible = hero === undefined;
  ui.herohead1.data = hero ?? null;
  ui.herohead1.isBackUp = isBackUp;
  // The bars are cut by themselves; a scene's own masks would only lie on them.
  for (const mask of [ui.jinduMask1, ui.jinduMask2, ui.jinduMask3]) mask.visible = false;
  for (const [index, value] of deedsOf(fighter).entries()) {
    const bar = bars[index];
    const length = totals[index] ? Math.floor((value / totals[index]) * BAR) : 0;
    bar.visible = length > 0;
    setBarWidth(bar, length);
    texts[index].text = value;
  }
}
