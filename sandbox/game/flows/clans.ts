import type { Flow, Player } from '../Player';
import * as life from '../world/clanLife';
import { JADE } from '../world/items';
import type { Clan } from '../world/people';

const { clanDetails: details, ownLife, ELDER, LEADER, MEMBER } = life;

/** Clans belong to everybody who plays: what one does in them the others see. */
export const flow: Flow = {
  CG_CREATE_UNION(player, { name: unionName, needLv, bannerID, isApproved }) {
    const { world } = player;
    if (world.clans.some((clan) => clan.unionName === unionName)) return player.say('门派名称已被使用');
    if (!player.pay([{ id: JADE, cnt: 500 }])) return;
    const unionUuid = `c${world.clans.length + 1}`;
    const clan = { unionUuid, unionName, presidentName: world.me.name, curCnt: 1, maxCnt: 30, bannerID, unionLV: 1 };
    world.clans.push(clan);
    enter(player, clan, LEADER);
    Object.assign(ownLife(world)!, { needLv, asksFirst: isApproved });
    player.send('GC_UNION_MSG', details.GC_UNION_MSG(world));
    player.send('GC_UNION_CHANGE_LIMIT_QUERY', details.GC_UNION_CHANGE_LIMIT_QUERY(world));
  },
  CG_UNION_FIND: (player, { name }) =>
    player.send('GC_UNION_FIND', {
      list: details.GC_UNION_QUERY(player.world).list.filter(({ unionBase }) => unionBase.unionName.includes(name)),
    }),
  CG_UNION_APPLY_JOIN(player, { unionUuid }) {
    const clan = player.world.clans.find((one) => one.unionUuid === unionUuid);
    if (!clan) return player.say('门派不存在');
    const { asksFirst, applicants } = life.lifeOf(player.world, clan);
    applicants.set(player.world.me.uuid, player.world.me);
    player.send('GC_UNION_APPLY_JOIN', { unionUuid });
    if (!asksFirst) enter(player, clan, MEMBER);
  },
  CG_UNION_AGREE_JOIN(player, { uuid, isAgreed }) {
    const { world } = player;
    const clan = lifeFor(player);
    if (!clan) return;
    const role = clan.applicants.get(uuid);
    clan.applicants.delete(uuid);
    if (role && isAgreed) {
      life.join(world, world.myClan!, role);
      tellClan(player.find(uuid), world.myClan!);
    }
    player.send('GC_UNION_APPLY_MSG', details.GC_UNION_APPLY_MSG(world));
  },
  CG_UNION_HALL_QUERY: showHall,
  CG_UNION_MEMBER_MAN(player, { op, memberID }) {
    const clan = lifeFor(player);
    if (!clan) return;
    const { posts, members } = clan;
    const other = player.find(memberID);
    if (op === 1) {
      life.leave(player.world, player.world.myClan!, members.get(memberID)!);
      other?.send('GC_UNION_LEAVE');
    } else if (op === 2) {
      posts.set(memberID, posts.get(memberID) === ELDER ? MEMBER : ELDER);
    } else {
      posts.set(player.world.me.uuid, MEMBER).set(memberID, LEADER);
    }
    for (const one of [player, other]) if (one?.world.myClan) showHall(one);
  },
  CG_UNION_LEAVE(player) {
    if (player.world.myClan) life.leave(player.world, player.world.myClan, player.world.me);
    player.send('GC_UNION_LEAVE');
  },
  CG_UNION_CHANGE_LIMIT(player, { needLv, isApproved }) {
    const clan = lifeFor(player);
    if (!clan) return;
    Object.assign(clan, { needLv, asksFirst: isApproved });
    player.send('GC_UNION_CHANGE_LIMIT_QUERY', details.GC_UNION_CHANGE_LIMIT_QUERY(player.world));
  },
  CG_UNION_CHANGE_NAME(player, { name, bannerID }) {
    if (!lifeFor(player) || !player.pay([{ id: JADE, cnt: 300 }])) return;
    Object.assign(player.world.myClan!, { unionName: name, bannerID });
    player.send('GC_UNION_CHANGE_NAME', { name, bannerID });
  },

  CG_UNION_WISH_SELECTED(player, { indexes, source }) {
    life.makeWish(player.world, indexes);
    showWishes(player, source);
    for (const other of fellows(player)) other.send('GC_UNION_WISH_MSG_ADD');
  },
  CG_UNION_WISH_QUERY: (player, { source }) => showWishes(player, source),
  CG_UNION_WISH_DONATE(player, { uuid }) {
    if (!life.help(player.world, uuid)) return player.say('祈愿已圆满');
    player.send('GC_UNION_WISH_DONATE', { uuid });
  },
  CG_UNION_HONGBAO_SEND_DO(player, { id }) {
    const packet = life.sendPacket(player.world, id);
    player.send('GC_UNION_HONGBAO_QUERY_SEND', details.GC_UNION_HONGBAO_QUERY_SEND(player.world));
    for (const other of fellows(player)) other.send('GC_UNION_HONGBAO_ICON', { idx: packet?.index });
  },
  CG_UNION_HONGBAO_GET_DO(player, { index, isRefresh }) {
    const { world } = player;
    const zuanshi = life.grab(world, index);
    if (!zuanshi) return player.say('红包已被领完');
    player.give(JADE, zuanshi);
    player.send('GC_UNION_HONGBAO_GET_DO', { zuanshi });
    player.send('GC_UNION_HONGBAO_DETAIL_QUERY', details.GC_UNION_HONGBAO_DETAIL_QUERY(world, { index }));
    if (isRefresh) player.send('GC_UNION_HONGBAO_QUERY_GET', details.GC_UNION_HONGBAO_QUERY_GET(world));
  },
};

/** The others of his clan who play at the moment. */
const fellows = (player: Player) =>
  player.others().filter(({ world }) => world.me.unionUuid === player.world.me.unionUuid);

/** How things stand in the player's clan. Whoever has left it, or was made to, is told so. */
function lifeFor(player: Player) {
  const clan = ownLife(player.world);
  if (!clan) player.say('您不在门派中');
  return clan;
}

function enter(player: Player, clan: Clan, post: number) {
  life.join(player.world, clan, player.world.me, post);
  tellClan(player, clan);
}

function tellClan(player: Player | undefined, { unionUuid, unionName }: Clan) {
  player?.send('GC_JION_UNION_MSG', { unionUuid, unionName });
}

function showHall(player: Player) {
  player.send('GC_UNION_HALL_QUERY', details.GC_UNION_HALL_QUERY(player.world));
  player.send('GC_UNION_UPDATE_MEMBER_MSG', details.GC_UNION_UPDATE_MEMBER_MSG(player.world));
}

function showWishes(player: Player, source: number) {
  player.send('GC_UNION_WISH_QUERY', { source, ...details.GC_UNION_WISH_QUERY(player.world) });
}
