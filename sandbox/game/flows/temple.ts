import type { Flow } from '../Player';
import { claim } from '../world/gifts';
import { bigOf, boardOf, hidden, piece, priceOf, templeDetails } from '../world/temple';

export const flow: Flow = {
  CG_ABS_SHENMIAO_FANPAI(player, { index }) {
    const { world } = player;
    const board = boardOf(world);
    const price = priceOf(world);
    if (!hidden(board).includes(index) || !player.pay([price])) return;
    board.found.push(index);
    const { item } = piece(world, index);
    player.giveAll([item]);
    const costCnt = world.item(price.id)!.cnt;
    player.send('GC_ABS_SHENMIAO_FANPAI', { index, item, isBig: index === bigOf(board) ? 1 : 0, costCnt });
  },
  CG_ABS_SHENMIAO_GONEXT(player, { absID }) {
    const board = boardOf(player.world);
    if (!board.found.includes(bigOf(board))) return;
    const list = hidden(board).map((index) => piece(player.world, index));
    Object.assign(board, { level: board.level + 1, found: [] });
    player.send('GC_ABS_SHENMIAO_GONEXT', { absID, list });
  },
  CG_ABS_SHENMIAO_DABIAO_GET(player, { absID, lvDaBiao }) {
    const { world } = player;
    claim(player, `temple ${lvDaBiao}`);
    player.send('GC_ABS_SHENMIAO_DABIAO_QUERY', { absID, ...templeDetails.GC_ABS_SHENMIAO_DABIAO_QUERY(world) });
  },
};
