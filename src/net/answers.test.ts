import { expect, test } from 'vitest';
import { decode, encode } from '../../protocol/codec';
import { once } from '../core/once';
import { panel, register } from '../core/screen';
import { askAgain } from '../core/ui/askAgain';
import { showBlank, tap } from '../core/ui/testing';
import { frame } from '../engine/frame';
import { asPartOf, presses } from '../engine/presses';
import { Button } from '../engine/ui';
import { install, nobody, type Socket } from './install';
import { MsgHandler } from './MsgHandler';
import { MsgSender } from './MsgSender';
import { isOpen, type Request, requests, unansweredOf } from './requests';
import { routes } from './routes';
import { connect, giveUp } from './socket';
import type { ServerFields } from './wire/messages';

// Thousands of deeds on lines of all kinds, by a player who presses whatever he sees as fast as he likes. The server knows
// whom its messages answer; the client has to find out.

const [GOLD, SHOP] = [9801, 9802];

class GoldPage extends panel({ scene: 'gold.scene', full: true, controls: {} }) {
  GC_JINBI_EXCHANGE_QUERY() {}
}
class ShopPage extends panel({ scene: 'shop.scene', full: true, controls: {} }) {
  GC_SHOP_LIST() {}
  GC_SHOP_QUERY() {}
}
register({ GoldPage, ShopPage } as object);
routes({
  GC_JINBI_EXCHANGE_QUERY: { opens: 'GoldPage' as never, answers: GOLD },
  GC_JINBI_EXCHANGE_DO: () => {},
  GC_SHOP_LIST: { opens: 'ShopPage' as never, answers: SHOP },
  GC_SHOP_QUERY: { opens: 'ShopPage' as never, answers: SHOP },
  GC_SHOP_BUY: () => {},
  GC_BROADCAST: () => {},
  GC_HEART_BEAT: () => {},
});

/** What the server says to each request, all at once. */
const answers: { [name: string]: (keyof ServerFields)[] } = {
  [GOLD]: ['GC_JINBI_EXCHANGE_QUERY'],
  [SHOP]: ['GC_SHOP_LIST', 'GC_SHOP_QUERY'],
  CG_SHOP_QUERY: ['GC_SHOP_QUERY'],
  CG_SHOP_REFRESH: ['GC_SHOP_QUERY'],
  CG_SHOP_BUY: ['GC_SHOP_BUY'],
  CG_JINBI_EXCHANGE_DO: ['GC_JINBI_EXCHANGE_DO', 'GC_JINBI_EXCHANGE_QUERY'],
  CG_HEART_BEAT: ['GC_HEART_BEAT'],
};

let seed = 3;
function random() {
  seed = Math.imul(seed ^ (seed >>> 15), 0x2c1b3c6d) + 0x9e3779b9;
  return ((seed ^ (seed >>> 13)) >>> 0) / 2 ** 32;
}
const pick = <Kind>(kinds: readonly Kind[]) => kinds[Math.floor(random() * kinds.length)];

/** `news` and `refusals`: how many a second, and how often. Some servers answer no heartbeats. */
interface Line {
  latency: number;
  news?: number;
  refusals?: number;
  beats?: false;
}

let line: Line;
let onTheWay: { due: number; message: keyof ServerFields; request?: Request }[] = [];
const say = (message: keyof ServerFields, request?: Request) =>
  onTheWay.push({ due: frame.now + line.latency, message, request });

/** Deeds without an answer so far. */
const unanswered = new Set<Request>();
const found = { deeds: 0, twice: 0, waits: [] as number[] };

function hear(data: ArrayBuffer) {
  const { name } = decode(data);
  if (name === 'CG_HEART_BEAT' && line.beats === false) return;
  const request = requests.find((one) => one.frame === data) ?? requests.at(-1)!;
  if (request.kind === 'does') {
    found.deeds++;
    const bytes = String(new Uint8Array(data));
    if ([...unanswered].some((one) => String(new Uint8Array(one.frame)) === bytes)) found.twice++;
    unanswered.add(request);
  }
  const isRefused = name !== 'CG_HEART_BEAT' && random() < (line.refusals ?? 0);
  for (const message of isRefused ? ['GC_BROADCAST' as const] : (answers[request.question] ?? answers[name]))
    say(message, request);
}

const press = (work: () => void) => asPartOf(++presses.count, work, true);
const open = (id: number) => press(() => MsgSender.CG_PANEL_OPEN(id, ''));

function play(kind: Line, buttons: readonly Button[]) {
  line = kind;
  Object.assign(found, { deeds: 0, twice: 0, waits: [] });
  const done = new Map<Request, number>();
  // Whoever comes into the game is told a lot before he presses anything.
  open(GOLD);
  for (let next = frame.now + 2 * line.latency, step = 0; step < 20_000; step++, frame.tick(40)) {
    const arriving = onTheWay.filter(({ due }) => due <= frame.now);
    onTheWay = onTheWay.filter(({ due }) => due > frame.now);
    for (const { message, request } of arriving) {
      MsgHandler.onMessage({ data: encode(message) });
      if (request && unanswered.delete(request)) done.set(request, frame.now);
    }
    for (const [request, at] of done) if (!isOpen(request) && done.delete(request)) found.waits.push(frame.now - at);
    if (random() < 0.04 * (line.news ?? 0)) say(random() < 0.01 ? 'GC_SHOP_LIST' : 'GC_BROADCAST');
    if (frame.now < next) continue;
    next = frame.now + pick([40, 120, 240, 400, 800, 1500, 3000]);
    if (random() < 0.75) press(() => tap(pick(buttons)));
    else if (random() < 0.3) press(() => MsgSender.CG_SHOP_QUERY(pick([1, 2, 3])));
    else open(pick([GOLD, SHOP]));
  }
  const { deeds, twice, waits } = found;
  return { deeds, twice: twice / deeds, wait: waits.sort((one, other) => one - other)[Math.floor(waits.length * 0.8)] };
}

const buttons = [
  ['GC_JINBI_EXCHANGE_QUERY', () => MsgSender.CG_JINBI_EXCHANGE_DO(1)],
  ['GC_SHOP_QUERY', () => MsgSender.CG_SHOP_REFRESH(1)],
  ['GC_SHOP_BUY', () => MsgSender.CG_SHOP_BUY(1, 1, 1, 1)],
] as const;

const lines = [100, 700, 1500, 3000].flatMap((latency) => [
  { latency },
  { latency, news: 3 },
  { latency, refusals: 0.3 },
  { latency, beats: false as const },
  { latency, beats: false as const, news: 0.3 },
]);

test.each(lines)('%o: next to nothing is paid twice, and the button is free with the answer', (kind) => {
  const socket = { readyState: 1, send: hear, close() {} } as unknown as Socket;
  let beatAt = 0;
  const beat = () => {
    if (frame.now - beatAt < 1000 || unansweredOf(['CG_HEART_BEAT']).length) return;
    beatAt = frame.now;
    MsgSender.CG_HEART_BEAT();
  };
  giveUp();
  install({ openSocket: () => socket, renew: askAgain, connection: { ...nobody, beat } });
  connect('ws://test', 'test');
  socket.onopen?.call(socket as WebSocket, new Event('open'));
  showBlank(GoldPage);
  showBlank(ShopPage);
  const { deeds, twice, wait } = play(
    kind,
    buttons.map(([answer, deed]) => onceButton(deed, answer)),
  );
  expect(deeds).toBeGreaterThan(50);
  expect(twice).toBeLessThan(0.005);
  // After a refusal the pages are told anew first.
  expect(wait).toBeLessThan(kind.refusals ? kind.latency + 200 : 100);
});

function onceButton(deed: () => void, answer: keyof ServerFields) {
  const button = new Button();
  once(button, deed, answer);
  return button;
}
