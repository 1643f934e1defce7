import { setBarWidth } from '../../../core/display/bar';
import type { Label, Node } from '../../../engine/ui';
import type { HeroHead } from '../../comp/head/HeroHead';
import { deedsOf, type Fighter } from './endRules';

const BAR = 108;

/** A row of the statistics: who it is, and his share of what his side has done. */
export function drawFighter(row: Node, fighter: Fighter, totals: readonly number[]) {
  const { hero, isBackUp = false } = fighter;
  const head = row.childByName('herohead1') as HeroHead;
  head.visible = hero !== undefined;
  row.childByName('yishouHead')!.visible = hero === undefined;
  head.data = hero ?? null;
  head.isBackUp = isBackUp;
  for (const [index, value] of deedsOf(fighter).entries()) {
    const column = index + 1;
    const bar = row.childByName(`jindu${column}`)!;
    const length = totals[index] ? Math.floor((value / totals[index]) * BAR) : 0;
    bar.visible = length > 0;
    setBarWidth(bar, length);
    // The bar is cut by itself; a scene's own mask would only lie on it.
    row.childByName(`jinduMask${column}`)!.visible = false;
    (row.childByName(`txtDataNum${column}`) as Label).text = String(value);
  }
}
