import type { List } from '../../../engine/ui';
import type { ShenbingStarInfo } from '../../../net/wire/records';
import { showLines } from '../../comp/feature/markedLines';
import { starText } from './shenbingRules';

const look = {
  marks: ['ui/com/assistan/shenbing/cm_icon_baoshi1.png', 'ui/com/assistan/shenbing/cm_icon_baoshi2.png'],
  colors: ['#508769', '#66635e'],
} as const;

/** Shows what each star of a weapon brings, from the one that it has now on. */
export function showStars(list: List, steps: readonly ShenbingStarInfo[], star: number) {
  const lines = steps.map((step) => ({ html: starText(step), isOn: step.star === star }));
  showLines(list, lines, look);
  list.scrollTo(
    Math.max(
      0,
      lines.findIndex(({ isOn }) => isOn),
    ),
  );
}
