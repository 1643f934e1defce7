import type { HeroSimple } from '../../../net/wire/records';
import { HeroHead } from '../head/HeroHead';
import type { HeroTeam } from '../head/HeroTeam';

/** Shows the heroes that somebody fights with, and marks those who stand by. */
export function showLineUp(team: HeroTeam, heroes: readonly HeroSimple[]) {
  team.data = heroes;
  for (const head of team.owner.children) {
    if (head instanceof HeroHead) head.marks = { backup: ((head.data as HeroSimple | null)?.backupInd ?? 0) > 0 };
  }
}
