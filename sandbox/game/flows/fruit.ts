import type { Flow, Player } from '../Player';
import { claimChests, gameDetails, gamesOf, nextOf } from '../world/games';
import { JADE } from '../world/items';

const tell = (player: Player) => player.send('GC_FRUIT_NINJA_QUERY', gameDetails.GC_FRUIT_NINJA_QUERY(player.world));

/** Eight kinds to cut, and one that had better be left alone. */
const kinds = Array.from({ length: 9 }, (_, index) => {
  const id = index + 1;
  const isBad = id === 9;
  const halves = { icon1: 100 + id, icon2: 200 + id };
  return { id, type: isBad ? 2 : 1, score: isBad ? -20 : 2 + (index % 4), icon: id, ...halves, weight: 10, radius: 80 };
});

/** A run lies with the client, which tells its score. */
export const flow: Flow = {
  CG_FRUIT_NINJA_GAME_START(player, { weaponID }) {
    const { weapons } = gameDetails.GC_FRUIT_NINJA_QUERY(player.world);
    const price = weapons.find((weapon) => weapon.weaponID === weaponID)?.price;
    const games = gamesOf(player.world);
    const run = `fruit ${weaponID}`;
    if (price && !games.runs.has(run) && !player.pay([{ id: JADE, cnt: price }])) return;
    games.runs.add(run);
    games.weapon = weaponID;
    player.send('GC_FRUIT_NINJA_GAME_START', { nowWeaponID: weaponID, scoreLianji: 2, fruitConfs: kinds });
  },
  CG_FRUIT_NINJA_GAME_STOP(player, { nowScore }) {
    const { runs, weapon: weaponID, days } = gamesOf(player.world);
    if (runs.delete(`fruit ${weaponID}`)) days.fruit.point += nowScore;
    const { need: nextPoint, items: nextRewards } = nextOf(player.world, 'fruit');
    player.send('GC_FRUIT_NINJA_GAME_STOP', {
      weaponID,
      curPoint: nowScore,
      newRecord: 1,
      nextPoint,
      nextRewards,
    });
    tell(player);
  },
  CG_FRUIT_NINJA_DAILY_REWARD_GET(player) {
    claimChests(player, 'fruit');
    tell(player);
  },
};
