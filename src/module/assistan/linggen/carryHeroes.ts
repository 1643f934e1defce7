import { FloatTip } from '../../../core/ui/FloatTip';
import { Drag } from '../../../engine/drag';
import type { Press } from '../../../engine/input';
import type { Node } from '../../../engine/ui';
import type { FigureView } from '../../comp/role/FigureView';
import { Skill } from '../../comp/skill/Skill';
import { LinggenPutonPosItem } from './LinggenPutonPosItem';
import { isAssistPlace } from './linggenRules';

/** The finger must not hide the feet. */
const ABOVE_FINGER = 10;

const isAssist = ({ place }: LinggenPutonPosItem) => place !== undefined && isAssistPlace(place.indexHero);
const tellAssist = () => FloatTip.add('请前往布阵调整助战英雄');

/** The place that a finger lets go over. The skills on it are none of its ground. */
function placeAt(node: Node | null): LinggenPutonPosItem | undefined {
  if (!node || node instanceof Skill) return undefined;
  return node instanceof LinggenPutonPosItem ? node : placeAt(node.parent);
}

/**
 * Lets the player carry heroes from one place to another. Only a place with a hero begins it, and it ends with the finger
 * or the page, whichever goes first. `hand` shows who is carried.
 */
export function carryHeroes(
  places: readonly LinggenPutonPosItem[],
  hand: FigureView,
  move: (from: number, to: number) => void,
) {
  const follow = (press: Press) => {
    const { x, y } = press.at(hand.parent!);
    hand.setPos(x, y - ABOVE_FINGER);
  };
  for (const start of places) {
    let carried = '';
    const begin = (press: Press) => {
      const { hero } = start.place!;
      carried = hero!.heroUuid;
      hand.show({ body: hero!.body });
      follow(press);
    };
    const release = (press: Press | undefined, wasCarried: boolean) => {
      hand.show(null);
      const end = wasCarried && press ? placeAt(press.target) : undefined;
      if (!end?.place || end === start) return;
      // Whoever stands there by now was not carried.
      if (isAssist(end)) tellAssist();
      else if (start.place?.hero?.heroUuid === carried) move(start.place.indexHero, end.place.indexHero);
    };
    const hold = () => isAssist(start) && tellAssist();
    const takes = () => !isAssist(start) && start.place?.hero != null;
    new Drag(start, { hold, takes, begin, move: follow, release }).listen(true);
  }
}
