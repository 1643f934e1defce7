import type { Flow, Player } from '../Player';
import { shownPage } from '../pages';
import { fightsLeft, hide, spendFight } from '../world/eventBoards';
import { JADE } from '../world/items';

/** A fight with the festival's boss pays as long as there are attempts. */
function payFight(player: Player, answer: 'GC_SPRING_BOSS_FIGHT_QUICK' | 'GC_SPRING_BOSS_GET_FIGHT_REWARD') {
  const isPaid = fightsLeft(player.world) > 0;
  spendFight(player.world);
  player.send(answer, { leftCnt: fightsLeft(player.world) });
  if (isPaid) player.win([{ id: JADE, cnt: 120 }]);
}

export const flow: Flow = {
  CG_DYSHARE_SHARE(player) {
    const page = shownPage(player, 'GC_DYSHARE_QUERY');
    if (page) page.nowCnt++;
    player.send('GC_DYSHARE_SHARE');
  },
  /** The page tells by bits what is claimed. */
  CG_DYSHARE_GET(player, { type }) {
    const page = shownPage(player, 'GC_DYSHARE_QUERY');
    if (!page || page.daBiaoGet & (1 << type)) return player.say('奖励已领取');
    page.daBiaoGet |= 1 << type;
    player.send('GC_DYSHARE_QUERY', page);
    player.win(type ? page.daBiaoItem.slice(type - 1, type) : page.dailyItem);
  },
  CG_SPRING_BOSS_FIGHT_QUICK: (player) => payFight(player, 'GC_SPRING_BOSS_FIGHT_QUICK'),
  CG_SPRING_BOSS_GET_FIGHT_REWARD: (player) => payFight(player, 'GC_SPRING_BOSS_GET_FIGHT_REWARD'),
  CG_DAILYTOPUP_NOSHOW_SET(player, { isHidden }) {
    hide(player.world, isHidden === 1);
    player.send('GC_DAILYTOPUP_NOSHOW_SET', { checkHide: isHidden });
  },
};
