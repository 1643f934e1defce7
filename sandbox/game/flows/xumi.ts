import type { Flow, Player } from '../Player';
import { JADE } from '../world/items';
import { signUpRewards, sumeruDetails } from '../world/sumeru';
import { ATTEMPT_PRICE, xumiOf } from '../world/xumi';

const tellHall = (player: Player) =>
  player.send('GC_XMWAR_HALL_QUERY', sumeruDetails.GC_XMWAR_HALL_QUERY(player.world) as never);

/** The clans' war for Sumeru: who has signed up, and which team stands in which city. */
export const flow: Flow = {
  CG_XMWAR_HALL_SIGN(player) {
    xumiOf(player.world).hasSigned = 1;
    tellHall(player);
  },
  CG_XMWAR_HALL_SIGN_GET(player) {
    xumiOf(player.world).hasReward = 1;
    player.win(signUpRewards(player.world));
    tellHall(player);
  },
  CG_XMWAR_JINGCAI_DO(player, { jingCaiType, answer }) {
    xumiOf(player.world).guesses[jingCaiType - 1] = answer;
    player.send('GC_XMWAR_JINGCAI_DO', { jingCaiType, selectIndex: answer });
  },
  /** One that is there already leaves. Without a name all free ones go. */
  CG_XMWAR_MEMBER_ON(player, { uuid, teamIndex, cityID }) {
    const { roles } = player.world;
    const chosen = xumiOf(player.world).teams.filter(({ role, index, city, beatenBy }) =>
      uuid ? roles[role].uuid === uuid && index === teamIndex : !city && !beatenBy,
    );
    for (const team of chosen) team.city = team.city === cityID ? 0 : cityID;
    player.send('GC_XMWAR_MEMBER_ON');
    player.send('GC_XMWAR_COMBAT_UPDATE');
  },
  CG_XMWAR_BUY(player, { count }) {
    if (!player.pay([{ id: JADE, cnt: ATTEMPT_PRICE * count }])) return;
    const war = xumiOf(player.world);
    Object.assign(war, { attempts: war.attempts + count, bought: war.bought + count });
    player.send('GC_XMWAR_COMBAT_UPDATE');
  },
  CG_XMWAR_GATHER(player, { id }) {
    const { rallies } = xumiOf(player.world);
    if (!rallies.delete(id)) rallies.add(id);
    player.send('GC_XMWAR_GATHER', { cityID: id });
    player.send('GC_XMWAR_COMBAT_UPDATE');
  },
};
