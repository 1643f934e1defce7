import { setTimeout as wait } from 'node:timers/promises';
import { type ClientMessage, encode, type Given, inParts } from '../../protocol/codec';
import type { ClientFields, ServerFields } from '../../src/net/wire/messages';
import { messageOf } from './catalogue';
import { fill, type ServerMessage } from './fill';
import type { Stack } from './world/items';
import { World } from './world/World';

/** What is needed of a WebSocket. */
export interface Connection {
  send(frame: ArrayBuffer): void;
  close(): void;
}

/** Requests whose answers depend on state or order. */
export type Flow = { [Name in keyof ClientFields]?: (player: Player, fields: ClientFields[Name]) => void };

/** In ms: the second of two quick taps may come so late, what is sent at once lies closer together. */
const DOUBLE_TAP = 300;
/** One press has these follow each other. */
const runs = ['CG_ABS_SHENMIAO_FANPAI'];
const AT_ONCE = 30;

/** One account: its world, and the connection that it plays over at the moment. */
export class Player {
  connection?: Connection;
  /** Proves on a new connection that the client may go on where it was. */
  token = '';
  leftAt = 0;
  /** Since the dots were told last. */
  hasWon = true;
  protocolVersion = 1;

  /** When each request came last in this login. */
  readonly heard = new Map<keyof ClientFields, number>();
  /** What the client has asked last in this login, by the page that answers. */
  readonly shown = new Map<ServerMessage, ClientMessage>();

  /** Troubles that commands bring about. */
  readonly faults = {
    delay: 0,
    beatsAtOnce: false,
    drop: false,
    refuse: undefined as 'GC_BROADCAST' | 'GC_BAG_NORMB' | undefined,
    split: false,
  };
  private sending = Promise.resolve();
  /** Deeds whose answers are still on their way. */
  private readonly open = new Set<string>();
  /** By name, the last deed and when it came. */
  private readonly lastDeeds = new Map<string, { said: string; time: number }>();
  /**
   * What the client should not have done: a deed once more before it could know of the first time, or the same to
   * something else so soon that the second of two quick taps must have hit it.
   */
  readonly complaints: string[] = [];

  constructor(
    readonly account: string,
    private readonly everybody: Iterable<Player> = [],
    readonly world = new World(),
  ) {}

  /** Everybody else who plays at the moment. */
  others() {
    return [...this.everybody].filter((player) => player !== this && player.connection);
  }

  /** Whoever plays under that uuid; the people of the world are nobody's. */
  find(uuid: string) {
    return this.others().find(({ world }) => world.me.uuid === uuid);
  }

  begin(token: string) {
    this.token = token;
    this.heard.clear();
    this.shown.clear();
  }

  left(connection: Connection) {
    if (this.connection !== connection) return;
    this.connection = undefined;
    this.leftAt = Date.now();
  }

  send<Name extends ServerMessage>(name: Name, given?: Given<ServerFields[Name]>) {
    const frame = encode(name, fill(this.world, name, given));
    if (this.faults.drop) return;
    if (name === 'GC_HEART_BEAT' && this.faults.beatsAtOnce) return this.connection?.send(frame);
    const isLong = frame.byteLength > 30_000;
    for (const part of isLong || this.faults.split ? inParts(frame) : [frame]) {
      this.afterwards((connection) => connection.send(part));
    }
  }

  /** A line of text that floats over the client's screen. */
  say(text: string) {
    this.send('GC_BROADCAST', { text });
  }

  /** Ends the login; the client says why. Code 0 lets it come back by itself. */
  kick(code: number, text: string) {
    if (code !== 0) this.token = '';
    this.send('GC_DISCONNECT', { code, text });
    this.cut();
  }

  /** Closes the connection once everything is sent. */
  cut() {
    this.afterwards((connection) => connection.close());
  }

  /** Puts items into the bag, or takes them out, and tells the client. */
  give(id: number, count: number) {
    const item = this.world.item(id);
    if (!item) return;
    item.cnt = Math.max(0, item.cnt + count);
    if (this.world.currencies.has(id)) this.send('GC_TIEM_DIGIT', { id, value: item.cnt });
    else this.send('GC_ITEM_CHANGE', { id, cnt: item.cnt, item: item.cnt ? item : null });
  }

  /** Takes what something costs, or says that there is too little. Where nothing is asked for, nothing is to be had. */
  pay(prices: readonly (Stack | null)[]) {
    const due = prices.filter((price) => price !== null);
    const canPay = due.some(({ cnt }) => cnt > 0) && due.every(({ id, cnt }) => (this.world.item(id)?.cnt ?? 0) >= cnt);
    if (!canPay) this.say('道具数量不足');
    else for (const { id, cnt } of due) this.give(id, -cnt);
    return canPay;
  }

  giveAll(items: readonly Stack[]) {
    this.hasWon = true;
    for (const { id, cnt } of items) this.give(id, cnt);
  }

  /** Each request passes here: with a slow network, an impatient player must not pay twice for the same. */
  watch({ name, fields }: ClientMessage) {
    if (messageOf(name)?.kind !== 'does') return;
    const said = `${name} ${JSON.stringify(fields)}`;
    const time = Date.now();
    if (this.open.has(said)) this.complaints.push(`${said} again before its answer`);
    this.open.add(said);
    this.afterwards(() => this.open.delete(said));
    const last = this.lastDeeds.get(name);
    const pause = time - (last?.time ?? 0);
    if (last && last.said !== said && !runs.includes(name) && pause > AT_ONCE && pause < DOUBLE_TAP) {
      this.complaints.push(`${said} again ${pause} ms after ${last.said}`);
    }
    this.lastDeeds.set(name, { said, time });
  }

  /** The same, and the client shows them in its popup. */
  win(items: readonly Stack[]) {
    if (!items.length) return;
    this.giveAll(items);
    const sums = new Map<number, Stack>();
    for (const item of items) sums.set(item.id, { ...item, cnt: item.cnt + (sums.get(item.id)?.cnt ?? 0) });
    this.send('GC_ITEM_GET_LIST', { items: [...sums.values()] });
  }

  /** Everything goes out in order; another delay counts at once, also for what is on its way. */
  private afterwards(act: (connection: Connection) => void) {
    const { connection } = this;
    const since = Date.now();
    this.sending = this.sending.then(async () => {
      while (Date.now() < since + this.faults.delay) await wait(10);
      if (connection) act(connection);
    });
  }
}
