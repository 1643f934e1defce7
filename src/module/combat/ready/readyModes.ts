import { CombatType } from '../../../core/tables/CombatType';

/** What sets a kind of fight apart while its line-up is prepared. */
export interface ReadyMode {
  /** The start button promises a fight, also where the line-up is only saved. */
  fights?: boolean;
  /** Saving needs a hero in the first team, and ends the preparation. */
  leavesOnSave?: boolean;
  /** With fewer heroes the team is filled by itself. */
  leastHeroes?: number;
  /** The player is asked before he leaves. */
  asksToLeave?: boolean;
  /** The stage's star conditions decide first who is chosen. */
  choosesForStars?: boolean;
  /** Marks the heroes that the fight lends. */
  marksLent?: boolean;
  /** Only one camp and the saints can fight; of them only a few, unless it is their own tower. */
  isCampTower?: boolean;
  /** Tells which camp can fight. */
  tellsCamp?: boolean;
  /** Tells what the boss can do. */
  tellsBoss?: boolean;
  /** Tells how many can fight in a wave, in place of the count. */
  hasWaves?: boolean;
  /** Who can fight. */
  limit?: string;
}

const boss: ReadyMode = { fights: true, leavesOnSave: true };
const campOnly: ReadyMode = { tellsCamp: true };
const campTower: ReadyMode = { isCampTower: true };

/** The kinds of fight with rules of their own. */
export const readyModes: { readonly [combatType: number]: ReadyMode | undefined } = {
  [CombatType.COMBAT_TYPE2]: { choosesForStars: true },
  [CombatType.COMBAT_TYPE25]: boss,
  [CombatType.COMBAT_TYPE26]: boss,
  [CombatType.COMBAT_TYPE29]: campOnly,
  [CombatType.COMBAT_TYPE30]: campOnly,
  [CombatType.COMBAT_TYPE31]: campOnly,
  [CombatType.COMBAT_TYPE34]: { fights: true, leastHeroes: 5, asksToLeave: true },
  [CombatType.COMBAT_TYPE52]: { marksLent: true, limit: '11星及以上英雄可上阵' },
  [CombatType.COMBAT_TYPE58]: { hasWaves: true },
  [CombatType.COMBAT_TYPE60]: { tellsBoss: true },
  [CombatType.COMBAT_TYPE65]: campTower,
  [CombatType.COMBAT_TYPE66]: campTower,
  [CombatType.COMBAT_TYPE67]: campTower,
  [CombatType.COMBAT_TYPE68]: campTower,
};
