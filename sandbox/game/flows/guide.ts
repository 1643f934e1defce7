import type { Flow, Player } from '../Player';
import { journeyDetails, journeyOf } from '../world/journey';
import { tutorial } from '../world/tutorial';

/** How far the new players are in their tutorial. */
const places = new WeakMap<Player, number>();

/** Accounts that begin with "new" begin with the opening story. */
const isNew = ({ account }: Player) => /^(\d+-)?new/.test(account);

export function isInTutorial(player: Player) {
  if (isNew(player) && !places.has(player)) begin(player, 0);
  return (places.get(player) ?? tutorial.length) < tutorial.length;
}

/** One fight ends his first chapter. */
function begin(player: Player, place: number) {
  const journey = journeyOf(player.world);
  journey.passed = 4;
  journey.claimed.add('goal 3');
  places.set(player, place);
}

/** Goes on with the tutorial at one of its steps. An id that it doesn't have ends it. */
export function guideTo(player: Player, id: number) {
  const index = tutorial.findIndex((step) => step.id === id);
  if (index === 0) begin(player, 0);
  else places.set(player, index < 0 ? tutorial.length : index);
  tellStep(player);
}

export function tellStep(player: Player) {
  if (!isInTutorial(player)) return player.send('GC_GUIDE_STEP', { step: null });
  const { says, opensCampaign, ...step } = tutorial[places.get(player)!];
  if (opensCampaign) player.send('GC_BATTLE_QUERY', journeyDetails.GC_BATTLE_QUERY(player.world, { panelParam: '' }));
  if (says) player.send('GC_GUIDE_TALK', { talk: says });
  player.send('GC_GUIDE_STEP', { step: { talk: null, args: [], targetPath: '', sound: 0, rotation: 0, ...step } });
}

export const flow: Flow = {
  CG_GUIDE_STEP_FINISH(player, { id }) {
    const place = places.get(player);
    // A step may be reported more than once.
    if (place === undefined || tutorial[place]?.id !== id) return;
    places.set(player, place + 1);
    tellStep(player);
  },
};
