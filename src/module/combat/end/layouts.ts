import type { Ui } from '../../../core/screen';
import { damage, damageControls, lastBlow } from './damage';
import { duel, duelControls, streak } from './duels';
import type { Outcome } from './Outcome';
import { floors, health, progressControls, stage, stars } from './progress';
import type { Shown } from './Shown';
import { cityWar, teams, warControls } from './wars';
import { waveControls, waves } from './waves';

/** What the kinds of results need of the scene. */
export const layoutControls = {
  ...progressControls,
  ...waveControls,
  ...damageControls,
  ...duelControls,
  ...warControls,
};

type LayoutUi = Ui<typeof layoutControls>;

/** The parts of the screen that belong to one kind of result or another. */
export const areas = [
  'spHeadBlood',
  'spStar',
  'spSH',
  'spBattle',
  'spHerowar',
  'spTeam',
  'spQingshi',
  'spClanBattle',
  'spXmWar',
  'spJuling',
  'spJulingExp',
  'spZhutian',
] as const;

/** What a result shows between its title and the rewards, by its `showType`. Others have nothing there, nor a title. */
export const layouts: Record<number, (ui: LayoutUi, outcome: Outcome) => Shown> = {
  1: stage,
  2: stars,
  3: damage,
  4: duel,
  5: health,
  6: duel,
  7: duel,
  9: floors,
  10: streak,
  11: lastBlow,
  12: teams,
  13: waves,
  14: duel,
  15: (ui, outcome) => ({ ...damage(ui, outcome), title: '首领挑战' }),
  16: cityWar,
};
