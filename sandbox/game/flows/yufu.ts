import type { Flow, Player } from '../Player';
import {
  campOf,
  camps,
  chestOf,
  gain,
  makeTalisman,
  opOf,
  strengthInfo,
  type Talisman,
  talentOf,
  talismanDetails,
  talismanPrices,
} from '../world/talismans';

/** The kinds of changes that a client hears of. */
const [PUT, OTHER] = [1, 2];

/** What changes talismans; all that is only asked answers itself. */
export const flow: Flow = {
  CG_YUFU_PUT_DO(player, { camp, index }) {
    const chest = chestOf(player.world);
    const place = camps.indexOf(camp);
    const former = chest.worn[place];
    const [next] = take(player, (talisman) => talisman.index === index);
    if (!next) return;
    chest.worn[place] = next;
    if (former) {
      chest.bag.push(former);
      player.send('GC_YUFU_BAG_CHANGE', { item: former });
    }
    player.send('GC_YUFU_CAMP_CHANGE', { kind: PUT, camp: campOf(player.world, place) });
    player.send('GC_YUFU_QIANGHUA_DO', { camp, list: [strengthInfo(player.world, place)] });
  },
  CG_YUFU_QIANGHUA_DO(player, { camp, times }) {
    const { world } = player;
    const place = camps.indexOf(camp);
    const strength = chestOf(world).strengths[place];
    const op = opOf(strength);
    if (!op || !player.pay(talismanPrices.strength(world, place, times))) return;
    const oldTianfu = talentOf(strength.lv);
    if (op === 2) Object.assign(strength, { lv: strength.lv + 1, exp: 0 });
    else strength.exp = Math.min(100, strength.exp + 10 * times);
    const talents = { oldTianfu, newTianfu: talentOf(strength.lv) };
    player.send('GC_YUFU_QIANGHUA_DO', { unused: op, camp, list: [strengthInfo(world, place)], ...talents });
  },
  CG_YUFU_XILIAN_DO(player, { camp, index, replacedKey, wantedKey }) {
    const { worn, bag } = chestOf(player.world);
    const place = camps.indexOf(camp);
    const other = bag.find((talisman) => talisman.index === index);
    const line = other?.yufu.xilianAttrs.find(({ key }) => key === wantedKey);
    const own = worn[place];
    if (!other || !own || !line) return;
    const lines = own.yufu.xilianAttrs;
    const replaced = lines.findIndex(({ key }) => key === replacedKey);
    lines.splice(replaced < 0 ? lines.length : replaced, 1, line);
    other.yufu.xilianAttrs = other.yufu.xilianAttrs.filter((rest) => rest !== line);
    player.send('GC_YUFU_BAG_CHANGE', { item: other });
    player.send('GC_YUFU_CAMP_CHANGE', { kind: OTHER, camp: campOf(player.world, place) });
    const flag = Number(!other.yufu.xilianAttrs.length);
    player.send('GC_YUFU_XILIAN_DO', { worn: campOf(player.world, place).item!, rolled: other, flag });
  },
  /** With colours it is all of a camp, else a single one. */
  CG_YUFU_FENJIE(player, { index, colors }) {
    const isMeant = ({ yufu, color, index: own }: Talisman) =>
      colors.length ? yufu.camp === index && colors.includes(color) : own === index;
    const taken = take(player, isMeant);
    if (taken.length) player.win([gain(player.world, taken)]);
    player.send('GC_YUFU_FENJIE');
  },
  CG_YUFU_LIANZHI_DO(player, { star, camp }) {
    const chest = chestOf(player.world);
    if (chest.left < 1) return player.say('今日炼制次数已用完');
    if (!player.pay(talismanPrices.refining(player.world, star))) return;
    chest.left--;
    const item = makeTalisman(chest, camps.indexOf(camp), star);
    chest.bag.push(item);
    player.send('GC_YUFU_BAG_CHANGE', { item });
    player.send('GC_YUFU_LIANZHI_DO', { star, camp, item });
    player.send('GC_YUFU_LIANZHI_QUERY', talismanDetails.GC_YUFU_LIANZHI_QUERY(player.world, { star }));
  },
};

function take(player: Player, isMeant: (talisman: Talisman) => boolean) {
  const chest = chestOf(player.world);
  const taken = chest.bag.filter(isMeant);
  chest.bag = chest.bag.filter((talisman) => !taken.includes(talisman));
  for (const talisman of taken) player.send('GC_YUFU_BAG_CHANGE', { item: { ...talisman, cnt: 0 } });
  return taken;
}
