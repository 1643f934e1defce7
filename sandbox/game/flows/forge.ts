import type { Flow, Player } from '../Player';
import { costOf, EQUIPMENT, forgeDetails, levelsOf, masterStage, stageData, wornAt } from '../world/forge';

export const flow: Flow = {
  CG_ZHUZHAN_EQUIP_PUTON(player, { id }) {
    const piece = wear(player, id);
    if (piece) player.send('GC_ZHUZHAN_EQUIP_PUTON', { info: { pos: piece.subType, equip: piece } });
    tellReds(player);
  },

  CG_ZHUZHAN_EQUIP_PUTOFF(player, { equipPos }) {
    takeOff(player, equipPos);
    player.send('GC_ZHUZHAN_EQUIP_PUTOFF', { pos: equipPos });
    tellReds(player);
  },

  CG_ZHUZHAN_EQUIP_PUTON_QUICK(player, { itemIDs }) {
    for (const id of itemIDs) wear(player, id);
    player.send('GC_ZHUZHAN_EQUIP_PUTON_QUICK', { ids: itemIDs });
    player.send('GC_ZHUZHAN_EQUIP', forgeDetails.GC_ZHUZHAN_EQUIP(player.world));
    tellReds(player);
  },

  CG_ZHUZHAN_EQUIP_PUTOFF_QUICK(player) {
    for (let place = 1; place <= 12; place++) takeOff(player, place);
    player.send('GC_ZHUZHAN_EQUIP', forgeDetails.GC_ZHUZHAN_EQUIP(player.world));
    tellReds(player);
  },

  CG_STOVE_JINGDUAN_UP(player, { nowPos }) {
    const stage = masterStage(player.world);
    if (!strengthen(player, nowPos)) return player.say('材料不足');
    player.send('GC_STOVE_JINGDUAN_UP', { pos: nowPos });
    player.send('GC_STOVE_JINGDUAN_UP_QUERY', forgeDetails.GC_STOVE_JINGDUAN_UP_QUERY(player.world));
    celebrate(player, stage);
  },

  /** Once round, one level each. */
  CG_STOVE_JINGDUAN_UP_QUICK(player, { nowPos }) {
    const stage = masterStage(player.world);
    const run = Array.from({ length: 12 }, (_, step) => ((nowPos - 1 + step) % 12) + 1);
    const done = run.filter((place) => strengthen(player, place));
    if (!done.length) return player.say('材料不足');
    player.send('GC_STOVE_JINGDUAN_UP_QUICK', { startPos: nowPos, endPos: done.at(-1), isEndDone: 1 });
    celebrate(player, stage);
  },
};

const tellReds = (player: Player) => player.send('GC_JINGDUAN_REDS', forgeDetails.GC_JINGDUAN_REDS(player.world));

function wear(player: Player, id: number) {
  const { items, equipment } = player.world;
  const piece = items.get(id);
  if (piece?.mainType !== EQUIPMENT || !piece.cnt) return undefined;
  takeOff(player, piece.subType!);
  player.give(id, -1);
  equipment.push({ ...piece, cnt: 1, index: piece.subType });
  return equipment.at(-1);
}

function takeOff(player: Player, place: number) {
  const { items, equipment } = player.world;
  const piece = wornAt(player.world, place);
  if (!piece) return;
  equipment.splice(equipment.indexOf(piece), 1);
  if (!items.has(piece.id)) items.set(piece.id, { ...piece, cnt: 0 });
  player.give(piece.id, 1);
}

function strengthen(player: Player, place: number) {
  const levels = levelsOf(player.world);
  const cost = costOf(player.world, levels[place - 1]);
  if (cost.some(({ id, cnt }) => player.world.item(id)!.cnt < cnt)) return false;
  for (const { id, cnt } of cost) player.give(id, -cnt);
  levels[place - 1]++;
  return true;
}

function celebrate(player: Player, before: number) {
  const stage = masterStage(player.world);
  if (stage > before) player.send('GC_STOVE_JINGDUAN_BIG_UP', { upData: stageData(before) });
}
