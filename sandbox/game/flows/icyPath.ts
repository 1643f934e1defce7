import type { Flow, Player } from '../Player';
import { iceDetails, passIce, trialOf } from '../world/icyPath';
import { ANY_HERO, JADE } from '../world/items';

const [TOLD, OPENED] = [1, 0];

const tell = <Name extends keyof typeof iceDetails>(player: Player, name: Name) =>
  player.send(name, iceDetails[name](player.world, {}) as never);

/** The icy path: its treasures open, and friends help. Fights are told of in `world/dungeons.ts`. */
export const flow: Flow = {
  CG_ICESWORD_DIFF_DO(player, { diff }) {
    trialOf(player.world).diff = diff;
    player.send('GC_ICESWORD_DIFF_DO', { diff });
    tell(player, 'GC_ICESWORD_QUERY');
  },
  CG_ICESWORD_BOX_DO(player, { id }) {
    const items = [102, 501, 122].map((item) => ({ ...player.world.item(item)!, cnt: 10 }));
    const isNext = id === trialOf(player.world).passed + 1;
    if (isNext) {
      passIce(player.world, id);
      player.giveAll(items);
    }
    player.send('GC_ICESWORD_BOX_DO', { id, kind: isNext ? OPENED : TOLD, items });
  },
  CG_ICESWORD_COPY_TOUXI(player, { id }) {
    if (!player.pay([{ id: ANY_HERO, cnt: 2 }])) return;
    trialOf(player.world).sneaked = true;
    player.send('GC_ICESWORD_COPY_TOUXI', { id });
  },
  CG_ICESWORD_CURE_DO(player, { heroUuids }) {
    const chosen = heroUuids.split('|');
    if (!player.pay([{ id: JADE, cnt: 20 * chosen.length }])) return;
    for (const uuid of chosen) trialOf(player.world).cured.add(uuid);
    player.send('GC_ICESWORD_CURE_DO', { heroUuids });
  },
  CG_ICESWORD_HELP_FRIEND_DO(player, { ownUuid }) {
    trialOf(player.world).borrowed = ownUuid;
    tell(player, 'GC_ICESWORD_HELP_FRIEND_LIST');
    tell(player, 'GC_ICESWORD_HELP_FRIEND_QUERY');
  },
  CG_ICESWORD_HELP_MY_DO(player, { heroUuid }) {
    trialOf(player.world).lent = heroUuid;
    player.send('GC_ICESWORD_HELP_MY_DO', { heroUuid });
  },
};
