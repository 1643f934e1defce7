import { PanelId } from '../../../src/core/tables/PanelId';
import type { Flow, Player } from '../Player';
import { hadBy } from '../world/gifts';
import { journeyDetails, journeyOf } from '../world/journey';
import { isInCampaign, returns, tutorial } from '../world/tutorial';

/** How far the new players are in their tutorial. */
const places = new WeakMap<Player, number>();
/** Those who have left in the middle, until they go on. */
const returning = new WeakSet<Player>();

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
  hadBy(player.world).add('journey 3');
  places.set(player, place);
}

const indexOf = (id: number) => tutorial.findIndex((step) => step.id === id);

/** Goes on with the tutorial at one of its steps. An id that it doesn't have ends it. */
export function guideTo(player: Player, id: number) {
  const index = indexOf(id);
  if (index === 0) begin(player, 0);
  else places.set(player, index < 0 ? tutorial.length : index);
  tellStep(player);
}

/** A new login goes on where the player can find his way by himself. */
export function resumeTutorial(player: Player) {
  const step = stepOf(player);
  if (step && step.id in returns) places.set(player, indexOf(returns[step.id]));
  if (places.get(player)) returning.add(player);
  sendStep(player);
}

const stepOf = (player: Player) => (isInTutorial(player) ? tutorial[places.get(player)!] : undefined);

function tellStep(player: Player) {
  const step = stepOf(player);
  if (step?.opens) openers[step.opens](player);
  if (step?.says) player.send('GC_GUIDE_TALK', { talk: step.says });
  sendStep(player);
}

const openers = {
  naming: (player: Player) => player.send('GC_PANEL_OPEN', { panelID: PanelId.PANEL_ID_1031 }),
  campaign: (player: Player) =>
    player.send('GC_BATTLE_QUERY', journeyDetails.GC_BATTLE_QUERY(player.world, { panelParam: '' })),
};

function sendStep(player: Player) {
  const { says, opens, ...step } = stepOf(player) ?? {};
  const plain = { talk: null, args: [], targetPath: '', sound: 0, rotation: 0 };
  player.send('GC_GUIDE_STEP', { step: 'id' in step ? { ...plain, ...step } : null });
}

export const flow: Flow = {
  CG_GUIDE_STEP_FINISH(player, { id }) {
    // A step may be reported more than once.
    if (stepOf(player)?.id !== id) return tellStep(player);
    returning.delete(player);
    places.set(player, places.get(player)! + 1);
    tellStep(player);
  },

  CG_ENTER_SCENE_OK(player) {
    const step = returning.has(player) && stepOf(player);
    if (!step) return;
    const opens = isInCampaign(step.id) ? 'campaign' : step.opens;
    if (opens) openers[opens](player);
    if (step.says) player.send('GC_GUIDE_TALK', { talk: step.says });
  },
};
