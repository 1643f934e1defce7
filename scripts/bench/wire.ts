import { complete, encode } from '../../protocol/codec';
import { addDecoders, addHandler } from '../../src/net/dispatch';
import { MsgHandler } from '../../src/net/MsgHandler';
import { decoders } from '../../src/net/wire/decoders';

export interface Figure {
  what: string;
  ratio: number;
  /** The ratio must not be above this. */
  goal: number;
}

export function benchWire(): Figure[] {
  return [{ what: 'decoding 2,000 items, of what JSON.parse takes', ratio: decodingTime(), goal: 2 / 3 }];
}

function decodingTime() {
  const items = Array.from({ length: 2000 }, (_, index) => ({
    id: index,
    name: `玄铁剑${index}`,
    desc2: '可以强化与镶嵌',
  }));
  const data = encode('GC_ITEM_LIST', { items });
  const json = JSON.stringify(complete('GC_ITEM_LIST', { items }));
  let received = 0;
  addDecoders(decoders);
  addHandler('GC_ITEM_LIST', (list) => (received += list.length));
  const ratio = medianTime(() => MsgHandler.onMessage({ data })) / medianTime(() => JSON.parse(json));
  if (received === 0) throw new Error('No item arrived');
  return ratio;
}

function medianTime(work: () => void) {
  const times = Array.from({ length: 101 }, () => {
    const start = performance.now();
    work();
    return performance.now() - start;
  });
  return times.sort((a, b) => a - b)[50];
}
