import { MsgSender } from '../net/MsgSender';
import type { ItemData } from '../net/wire/records';

type Texts = Pick<ItemData, 'desc1' | 'desc2' | 'desc3'>;

interface Request {
  item: ItemData;
  callback: (item: ItemData) => void;
}

/** The long descriptions of items, which the server is asked for once each. */
export class ItemDescCache {
  private static readonly known = new Map<number, Texts>();
  /** What each asking screen waits for. */
  private static readonly pending = new Map<number, Request>();

  /** Calls back at once with what there is and, when the server has to be asked, again with its answer. */
  static request(item: ItemData, key: number, callback: (item: ItemData) => void) {
    const texts = ItemDescCache.known.get(item.id);
    ItemDescCache.pending.delete(key);
    callback(Object.assign(item, texts));
    if (texts) return;
    ItemDescCache.pending.set(key, { item, callback });
    MsgSender.CG_ITEM_DESC_QUERY(item.id, key);
  }

  /** The answer for an item that the screen has turned away from is kept for later. */
  static GC_ITEM_DESC_QUERY(key: number, id: number, desc1: string, desc2: string, desc3: string) {
    const texts = { desc1, desc2, desc3 };
    ItemDescCache.known.set(id, texts);
    const request = ItemDescCache.pending.get(key);
    if (request?.item.id !== id) return;
    ItemDescCache.pending.delete(key);
    request.callback(Object.assign(request.item, texts));
  }
}
