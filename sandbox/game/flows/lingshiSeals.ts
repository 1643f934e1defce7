import type { Flow, Player } from '../Player';
import type { Item } from '../world/items';
import { detailOf, findSpirit, growthOf, makeable, lingshiDetails as pages, SEAL_PRICE } from '../world/lingshi';
import { SEALS_EACH, sealIDs } from '../world/seals';

/** Seals change places between the bag and the spirits, and better ones are made. */
export const flow: Flow = {
  CG_TUTENG_SHOUHUN_PUTON(player, { tuTengID, subType, id }) {
    wear(player, tuTengID, subType, id);
    player.send('GC_TUTENG_SHOUHUN_PUTON', { tuTengID, subType, item: player.world.item(id) });
    player.send('GC_TUTENG_BASE_QUERY', pages.GC_TUTENG_BASE_QUERY(player.world, { tuTengID }));
  },
  CG_TUTENG_SHOUHUN_EXCHANGE(player, { tuTengID, wearerTuTengID, subType }) {
    const [own, other] = [tuTengID, wearerTuTengID].map((id) => growthOf(findSpirit(player.world, id)).seals);
    const place = subType - 1;
    [own[place], other[place]] = [other[place], own[place]];
    player.send('GC_TUTENG_SHOUHUN_EXCHANGE', { tuTengID, wearerTuTengID, subType });
    player.send('GC_TUTENG_SHOUHUN_QUERY', { ...pages.GC_TUTENG_SHOUHUN_QUERY(player.world, { tuTengID }), subType });
    player.send('GC_TUTENG_BASE_QUERY', pages.GC_TUTENG_BASE_QUERY(player.world, { tuTengID }));
  },
  CG_TUTENG_SHOUHUN_PUTON_QUICK(player, { tuTengID }) {
    const { seals } = growthOf(findSpirit(player.world, tuTengID));
    seals.forEach((worn, place) => {
      const best = sealIDs(place + 1).reduce((last, id) => (player.world.item(id)!.cnt > 0 ? id : last), 0);
      if (best > worn) wear(player, tuTengID, place + 1, best);
    });
    tellSeals(player, 'GC_TUTENG_SHOUHUN_PUTON_QUICK', tuTengID);
  },
  CG_TUTENG_SHOUHUN_PUTOFF_QUICK(player, { tuTengID }) {
    for (const subType of [1, 2, 3, 4]) wear(player, tuTengID, subType, 0);
    tellSeals(player, 'GC_TUTENG_SHOUHUN_PUTOFF_QUICK', tuTengID);
  },
  CG_TUTENG_HECHENG_DO(player, { id, nowCnt }) {
    const better = player.world.item(id);
    if (!better || !player.pay(priceOf(player, id, nowCnt))) return;
    player.give(id, nowCnt);
    player.send('GC_TUTENG_HECHENG_DO', { item: { ...better, cnt: nowCnt } });
  },
  CG_TUTENG_HECHENG_QUICK_DO(player, { equipPos }) {
    const items = makeable(player.world, equipPos);
    if (!player.pay(items.flatMap(({ id, cnt }) => priceOf(player, id, cnt)))) return;
    player.giveAll(items);
    player.send('GC_TUTENG_HECHENG_QUICK_DO', { items });
  },
};

const priceOf = ({ world }: Player, id: number, cnt: number): Item[] => [
  { ...world.item(id - 1)!, cnt: SEALS_EACH * cnt },
  { ...world.item(101)!, cnt: SEAL_PRICE * cnt },
];

/** What the place has had goes back into the bag. */
function wear(player: Player, tuTengID: number, subType: number, id: number) {
  const { seals } = growthOf(findSpirit(player.world, tuTengID));
  const worn = seals[subType - 1];
  seals[subType - 1] = id;
  if (id) player.give(id, -1);
  if (worn) player.give(worn, 1);
}

function tellSeals(
  player: Player,
  name: 'GC_TUTENG_SHOUHUN_PUTON_QUICK' | 'GC_TUTENG_SHOUHUN_PUTOFF_QUICK',
  tuTengID: number,
) {
  player.send(name, { tuTengID, tuTeng: detailOf(player.world, findSpirit(player.world, tuTengID)) });
}
