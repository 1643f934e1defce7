import { WebSocket } from 'ws';
import { addHandler } from '../src/net/dispatch';
import { install, type Socket } from '../src/net/install';
import { MsgSender } from '../src/net/MsgSender';
import '../src/net/routes';
import type { Messages } from '../src/net/wire/messages';
import { messageNames } from './game/catalogue';

type Name = keyof Messages;

/** The client's own connection without its screens: what it hears is kept in `heard`. */
export const heard: { name: Name; fields: unknown[] }[] = [];
let token = '';
let wake = () => {};

for (const name of messageNames('GC_') as Name[]) {
  addHandler(name, (...fields) => {
    heard.push({ name, fields });
    if (name === 'GC_ZZ_HUMAN_INFO') token = fields[10] as unknown as string;
    wake();
  });
}

install({
  openSocket: (url) => new WebSocket(url) as unknown as Socket,
  connection: {
    onConnect: (account) => MsgSender.CG_ASK_LOGIN(account, 0, '', 'cn', 'CN', '127.0.0.1', '{}', token),
    onFailed: () => wake(),
    onError: () => wake(),
    onClose: () => wake(),
  },
});

/** Waits for something to be true, which is looked at after each message. */
async function until<T>(look: () => T | undefined | false): Promise<T> {
  for (;;) {
    const found = look();
    if (found) return found;
    await new Promise<void>((resolve) => (wake = resolve));
  }
}

/** Connects and takes what comes until the message of that name. */
export async function enter(url: string, account: string, last: Name) {
  MsgSender.giveUp();
  heard.length = 0;
  MsgSender.connect(url, account);
  await answer(last);
}

/** The fields of the next message of that name. */
export async function answer<M extends Name>(name: M) {
  const found = await until(() => heard.find((message) => message.name === name));
  return found.fields as Messages[M];
}

/** Does something and returns the names of the messages up to the last that is expected. */
export async function exchange(act: () => void, last: Name) {
  heard.length = 0;
  act();
  await answer(last);
  return heard.map(({ name }) => name);
}

export const closed = () => until(() => !MsgSender.isConnect);
