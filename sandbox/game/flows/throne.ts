import type { Flow, Player } from '../Player';
import { seatOf, throneDetails, throneOf } from '../world/throne';

const tell = <Name extends keyof typeof throneDetails>(player: Player, name: Name) =>
  player.send(name, throneDetails[name](player.world, {}) as never);

/** Decides about those who want to protect the player's seat; without a uuid about all of them. */
function decide(player: Player, isAgreed: boolean, uuid?: string) {
  const throne = throneOf(player.world);
  const chosen = throne.applicants.filter((role) => !uuid || role.uuid === uuid);
  throne.applicants = throne.applicants.filter((role) => !chosen.includes(role));
  const seat = throne.seats[seatOf(player.world) - 1];
  if (isAgreed && seat) seat.protectors.push(...chosen);
  tell(player, 'GC_THRONE_HUFA_APPLY_LIST');
  tell(player, 'GC_THRONE_QUERY');
}

function dismiss({ world }: Player, id: number, uuid: string) {
  const seat = throneOf(world).seats[id - 1];
  seat.protectors = seat.protectors.filter((role) => role.uuid !== uuid);
}

/** Seats of the throne and those who protect them. */
export const flow: Flow = {
  CG_THRONE_HUFA_AGREE: (player, { uuid }) => decide(player, true, uuid),
  CG_THRONE_HUFA_REFUSE: (player, { uuid }) => decide(player, false, uuid),
  CG_THRONE_HUFA_REFUSE_ALL: (player) => decide(player, false),
  CG_THRONE_HUFA_APPLY(player, { id }) {
    throneOf(player.world).applied.add(id);
    player.send('GC_THRONE_HUFA_APPLY', { id });
  },
  CG_THRONE_HUFA_KICK(player, { id, uuid }) {
    dismiss(player, id, uuid);
    player.send('GC_THRONE_HUFA_KICK', { id, uuid });
    tell(player, 'GC_THRONE_QUERY');
  },
  CG_THRONE_HUFA_ABANDON(player, { id }) {
    dismiss(player, id, player.world.me.uuid);
    player.send('GC_THRONE_HUFA_ABANDON', { id });
    tell(player, 'GC_THRONE_QUERY');
  },
};
