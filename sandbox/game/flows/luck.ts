import type { Flow } from '../Player';
import { activityID } from '../world/activities';
import { cardPrice, doubles, fires, freePlaces, luckDetails, luckOf } from '../world/luck';
import { prizeAt } from '../world/wheels';

export const flow: Flow = {
  CG_ABS_DRAWHERO_SELECT(player, { absID, id }) {
    luckOf(player.world).wish = id;
    const { info } = luckDetails.GC_ABS_DRAWHERO_QUERY(player.world);
    player.send('GC_ABS_DRAWHERO_QUERY', { info: { ...info, absID, panelID: absID - activityID(0) } });
  },
  CG_ABS_TIANCI_GIFT_DRAW(player, { absID }) {
    const { world } = player;
    const { blessings } = luckOf(world);
    const [index] = freePlaces(10, blessings);
    if (!index || !player.pay([{ id: 102, cnt: 20 }])) return;
    blessings.push(index);
    player.giveAll([prizeAt(world, index)]);
    player.send('GC_ABS_TIANCI_GIFT_DRAW', { absID, index, leftCnt: 10 - blessings.length, zuanshiCnt: 20 });
  },
  CG_ABS_XUANJI_BOX_OPEN(player, { id }) {
    const { world } = player;
    if (luckOf(world).boxes.includes(id) || !player.pay([cardPrice(world)])) return;
    luckOf(world).boxes.push(id);
    player.send('GC_ABS_XUANJI_BOX_QUERY', luckDetails.GC_ABS_XUANJI_BOX_QUERY(world));
    player.send('GC_ABS_XUANJI_BOX_OPEN', { text: '悄悄告诉你，右边的宝匣里也有好东西' });
    player.win([prizeAt(world, id)]);
  },
  CG_ABS_XUANJI_BOX_SHARE({ world }) {
    luckOf(world).isShared = true;
  },
  CG_ABS_MOHU_DO(player, { kind }) {
    const { world } = player;
    const count = kind === 1 ? 1 : 10;
    if (!player.pay([cardPrice(world, count)])) return;
    const color = 1 + (luckOf(world).fire % fires.length);
    luckOf(world).fire = color;
    const items = Array.from({ length: count }, (_, index) => prizeAt(world, color + index));
    player.giveAll(items);
    player.send('GC_ABS_MOHU_DO', { kind, fires: [{ name: fires[color - 1], color }], items });
  },
  CG_ABS_EGG_OPEN(player, { index }) {
    const { world } = player;
    const { shells } = luckOf(world);
    const closed = freePlaces(10, shells);
    const opened = index ? closed.filter((place) => place === index) : closed;
    if (!opened.length || !player.pay([cardPrice(world, opened.length)])) return;
    shells.push(...opened);
    player.send('GC_ABS_EGG_QUERY', luckDetails.GC_ABS_EGG_QUERY(world));
    player.win(opened.map((place) => prizeAt(world, place)));
  },
  CG_ABS_EGG_REFRESH(player) {
    luckOf(player.world).shells = [];
    player.send('GC_ABS_EGG_QUERY', luckDetails.GC_ABS_EGG_QUERY(player.world));
  },
  CG_ABS_EGG_SELECT_DO(player, { absID, itemId }) {
    luckOf(player.world).treasure = itemId;
    player.send('GC_ABS_EGG_SELECT_DO', { absID, noGoodCnt: 12, item: { ...player.world.item(itemId)!, cnt: 1 } });
  },
  CG_ABS_CAISHEN_DOUBLE_ADD_DO(player, { absID, itemId }) {
    const { world } = player;
    const index = doubles(world).findIndex(({ id }) => id === itemId);
    const item = doubles(world)[index];
    if (!item || luckOf(world).doubled >= 0 || !player.pay([item])) return;
    luckOf(world).doubled = index;
    const inputItem = { ...item, cnt: 2 * item.cnt };
    player.giveAll([inputItem]);
    player.send('GC_ABS_CAISHEN_DOUBLE_ADD_DO', { absID, item, inputItem });
  },
};
