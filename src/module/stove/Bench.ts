import type { HeroSimple } from '../../net/wire/records';
import type { HeadMarks } from '../comp/head/headLook';

/** What the furnace does with the heroes of a list, one at a time. */
export interface Bench {
  /** What it says before a hero lies in the furnace, when one does, and when there is none to choose. */
  readonly words: { invite: string; proud: string; none: string };
  /** Who lies in the furnace. */
  readonly hero: HeroSimple | undefined;
  readonly heroes: readonly HeroSimple[];
  marksOf(hero: HeroSimple): HeadMarks;
  choose(hero: HeroSimple): void;
  clear(): void;
  /** Whether the chosen one is he who has just changed, and not somebody chosen since. */
  awaits(heroUuid: string): boolean;
  /** Its tab has been entered. */
  enter(): void;
  draw(isShown: boolean): void;
}
