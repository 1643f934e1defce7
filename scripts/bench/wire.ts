import { complete, encode } from '../../protocol/codec';
import { addDecoders, addHandler } from '../../src/net/dispatch';
import { install, type Socket } from '../../src/net/install';
import { MsgHandler } from '../../src/net/MsgHandler';
import { MsgSender } from '../../src/net/MsgSender';
import { decoders } from '../../src/net/wire/decoders';

export interface Figure {
  what: string;
  ratio: number;
  /** The ratio must not be above this. */
  goal: number;
}

export function benchWire(): Figure[] {
  return [
    { what: 'decoding 2,000 items, of what JSON.parse takes', ratio: decodingTime(), goal: 2 / 3 },
    { what: 'memory that a sender takes, of its frame alone', ratio: sendingMemory(), goal: 1.1 },
  ];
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

function sendingMemory() {
  const socket = { readyState: 1, send() {}, close() {} } as unknown as Socket;
  install({ openSocket: () => socket });
  MsgSender.connect('', '');
  socket.onopen?.call(socket as WebSocket, {} as Event);
  const frame = new ArrayBuffer(1024);
  const send = () => MsgSender.CG_HERO_STAR_DO('hero-1', ids, ids, 1);
  const ids = [1, 2, 3];
  return memoryOf(send) / memoryOf(() => frame.slice(0, 35));
}

/** Few enough runs that nothing is collected between them. */
function memoryOf(work: () => void) {
  const run = () => {
    for (let count = 0; count < 5000; count++) work();
  };
  const samples = Array.from({ length: 9 }, () => {
    const before = process.memoryUsage().heapUsed;
    run();
    return process.memoryUsage().heapUsed - before;
  });
  return samples.sort((a, b) => a - b)[4];
}
