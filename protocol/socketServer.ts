import type { AddressInfo } from 'node:net';
import { type WebSocket, WebSocketServer } from 'ws';
import type { ServerFields } from '../src/net/wire/messages';
import { type ClientMessage, decode, encode, type Given, inParts } from './codec';

type Login = Extract<ClientMessage, { name: 'CG_ASK_LOGIN' }>['fields'];

/** A game server behind a real WebSocket, for tests: `received` holds what clients have said, oldest first. */
export class SocketServer {
  readonly received: ClientMessage[] = [];
  /** Answers a login. */
  onLogin: (login: Login) => void = () => {};
  /** What a client hears when it knocks; it waits as long as this is pending. */
  door: Promise<void> = Promise.resolve();
  knocks = 0;
  /** It hears everything and says nothing by itself, not even that it is alive. */
  isSilent = false;

  private socket: WebSocket | undefined;

  private constructor(private readonly server: WebSocketServer) {
    server.on('connection', (socket) => {
      this.socket = socket;
      socket.on('message', (frame: Buffer) => this.hear(decode(frame)));
    });
  }

  static async open() {
    const server: WebSocketServer = new WebSocketServer({
      host: '127.0.0.1',
      port: 0,
      verifyClient: (_client, letIn) => {
        made.knocks++;
        void made.door.then(() => letIn(true));
      },
    });
    const made = new SocketServer(server);
    await new Promise((resolve) => server.once('listening', resolve));
    return made;
  }

  get url() {
    return `ws://127.0.0.1:${(this.server.address() as AddressInfo).port}`;
  }

  push<Name extends keyof ServerFields>(name: Name, fields?: Given<ServerFields[Name]>) {
    this.socket?.send(encode(name, fields));
  }

  pushInParts<Name extends keyof ServerFields>(name: Name, fields?: Given<ServerFields[Name]>, most?: number) {
    for (const part of inParts(encode(name, fields), 100).slice(0, most)) this.socket?.send(part);
  }

  /** Ends the connection without a word, as a dead network does. */
  cut() {
    this.socket?.terminate();
  }

  close() {
    this.cut();
    this.server.close();
  }

  private hear(message: ClientMessage) {
    this.received.push(message);
    if (message.name === 'CG_ASK_LOGIN') this.onLogin(message.fields);
    if (message.name === 'CG_HEART_BEAT' && !this.isSilent) this.push('GC_HEART_BEAT');
  }
}
