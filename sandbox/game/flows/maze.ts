import type { Flow, Player } from '../Player';
import { shownPage } from '../pages';
import { campOf, mazeBuffs, mazeChanges, mazeDetails, mazeKind, nextOf, Place, passPlace, walkOf } from '../world/maze';
import { cardDetails } from '../world/skins';

const tell = <Name extends keyof typeof mazeDetails>(player: Player, name: Name) =>
  player.send(name, mazeDetails[name](player.world) as never);

const offerWish = (player: Player, id: number, flag: number) =>
  player.send('GC_TJMAZE_BUFF_SELECT_LIST', { id, buffs: mazeBuffs([1, 3, 4]), flag });

/** What the player meets where he has come to. */
const encounters: Record<number, (player: Player, id: number) => void> = {
  [Place.CAMP]: (player) => tell(player, 'GC_TJMAZE_HELP_QUERY'),
  [Place.SPRING]: (player) => tell(player, 'GC_TJMAZE_RECOVER_QUERY'),
  [Place.GOURD]: (player) => tell(player, 'GC_TJMAZE_HULU_QUERY'),
  [Place.MERCHANT]: (player) => tell(player, 'GC_TJMAZE_SHOP_QUERY'),
  [Place.WISH]: (player, id) => offerWish(player, id, 0),
};

/** A walk through the maze; monsters give the way free once they are beaten. */
export const flow: Flow = {
  CG_TJMAZE_SAODANG_DO(player) {
    player.win(shownPage(player, 'GC_TJMAZE_SAODANG_QUERY')?.items ?? []);
    player.send('GC_TJMAZE_QUERY', mazeDetails.GC_TJMAZE_QUERY(player.world));
  },
  CG_TJMAZE_TOUCH(player, { id }) {
    const pointType = mazeKind(id);
    const { here } = walkOf(player.world);
    if (id !== here && !nextOf(here).includes(id)) return player.say('此处尚无法到达');
    if (pointType <= Place.KING && id !== here) {
      const heroList = player.world.heroes.slice(4, 9);
      return player.send('GC_TJMAZE_MONSTER_QUERY', { id, heroList, pointType, type: 1, isJump: 0, posTip: 0 });
    }
    passPlace(player.world, id);
    player.send('GC_TJMAZE_UPDATE', mazeChanges(player.world));
    encounters[pointType]?.(player, id);
  },
  CG_TJMAZE_UPDATE(player, { touchId }) {
    const changes = mazeChanges(player.world);
    player.send('GC_TJMAZE_UPDATE', changes);
    const kind = mazeKind(touchId);
    if (changes.nowID !== touchId) return;
    if (kind === Place.LEADER && !walkOf(player.world).granted.has(touchId)) offerWish(player, touchId, 1);
    if (kind === Place.KING && changes.list?.length) player.send('GC_TJMAZE_FINISH');
  },
  CG_TJMAZE_BUFF_SELECT(player, { id, buffID }) {
    const { buffs, granted } = walkOf(player.world);
    if (granted.has(id)) return;
    granted.add(id);
    buffs.set(buffID, (buffs.get(buffID) ?? 0) + 1);
  },
  CG_TJMAZE_SHOP_GO: (player) => visit(player, true),
  CG_TJMAZE_SHOP_LEAVE: (player) => visit(player, false),
  CG_TJMAZE_SHOP_BUY(player, { index }) {
    const { itemData, needItem } = mazeDetails.GC_TJMAZE_SHOP_QUERY(player.world).list[index - 1];
    if (!player.pay([needItem])) return;
    walkOf(player.world).merchant.sold.add(index);
    tell(player, 'GC_TJMAZE_SHOP_QUERY');
    player.win([itemData]);
  },
  CG_TJMAZE_REVIVE_DO(player) {
    player.pay([{ id: 111, cnt: 1 }]);
  },
  CG_TJMAZE_RECOVER_DO: (player) => player.say('英雄已恢复'),
  CG_TJMAZE_HELP_HERO_QUERY(player, { index }) {
    const { heroUuid } = campOf(player.world)[index - 1];
    player.send('GC_HERO_SHARE_DATA', cardDetails.GC_HERO_SHARE_DATA(player.world, { heroUuid }));
  },
  CG_TJMAZE_HELP_SELECT: (player) => player.say('英雄已加入队伍'),
  CG_TJMAZE_HULU_SELECT: (player) => player.say('祝福已生效'),
};

function visit(player: Player, isThere: boolean) {
  walkOf(player.world).merchant.isThere = isThere;
  tell(player, 'GC_TJMAZE_SHOP_QUERY');
}
