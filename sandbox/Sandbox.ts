import { createHash } from 'node:crypto';
import type { EventEmitter } from 'node:events';
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Duplex } from 'node:stream';
import { text } from 'node:stream/consumers';
import { type WebSocket, WebSocketServer } from 'ws';
import type { GameServer } from './game/GameServer';

/** Loads one of the sandbox's modules in its present state. */
export type Load = <Module>(path: string) => Promise<Module>;

export interface File {
  type: string;
  body: string | Uint8Array;
}

/** Every module that answers addresses exports this. */
export type Answer = (address: URL, load: Load) => Promise<File | undefined> | File | undefined;

const areas: [addresses: RegExp, module: string][] = [
  [/^\/config\.js$/, 'pages/settings.ts'],
  [/^\/+(game|api)\//, 'pages/pages.ts'],
  [/^\/(res|ui|client)\//, 'resources/resources.ts'],
];

const gamePath = '/ws';
/** The game that a page plays in: `http://mine.localhost:5173` has one of its own. */
const gameOf = (host = '') => /^(.+)\.localhost\b/.exec(host)?.[1] ?? '';

const isFromHere = ({ socket }: IncomingMessage) => /^(::1|(::ffff:)?127\.)/.test(socket.remoteAddress ?? '');

/** All that the operator owns, behind one server: service pages, resource tree, game server. For this computer only. */
export class Sandbox {
  private readonly sockets = new WebSocketServer({ noServer: true });
  private readonly games = new Map<string, Promise<GameServer>>();

  constructor(private readonly load: Load) {
    this.sockets.on('connection', (socket, { headers }) => this.play(socket, gameOf(headers.host)));
  }

  /** Lets the game server take the connections of a server that others use too. */
  attach(server: EventEmitter) {
    server.on('upgrade', (request: IncomingMessage, socket: Duplex, head: Buffer) => {
      if (new URL(request.url ?? '', 'http://x').pathname !== gamePath || !isFromHere(request)) return;
      this.sockets.handleUpgrade(request, socket, head, (opened) => this.sockets.emit('connection', opened, request));
    });
  }

  /** Does what the first player would wait for. */
  async prepare() {
    const { usedPictures } = await this.load<typeof import('./resources/usage')>('resources/usage.ts');
    await Promise.all([usedPictures(this.load), this.running('')]);
  }

  /** Answers a request, or leaves it to `next` when it is none of the sandbox's. */
  async handle(request: IncomingMessage, response: ServerResponse, next: () => void) {
    const address = new URL(`http://${request.headers.host}${request.url}`);
    const isCommand = address.pathname === '/command' && request.method === 'POST';
    const [, module] = areas.find(([addresses]) => addresses.test(address.pathname)) ?? [];
    if (!isFromHere(request) || !(isCommand || module)) return next();
    try {
      if (isCommand) {
        const account = address.searchParams.get('account') ?? undefined;
        return response.end(await this.command(await text(request), account, gameOf(address.host)));
      }
      const { answer } = await this.load<{ answer: Answer }>(module!);
      send(request, response, await answer(address, this.load));
    } catch (error) {
      console.error(`Sandbox: ${address.pathname}`, error);
      response.writeHead(500).end(String(error));
    }
  }

  /** Runs a command of the game server; see `game/commands.ts`. */
  async command(line: string, account?: string, name = '') {
    const game = await this.running(name);
    return game.command(line, account);
  }

  /** Ends all games; clients that come back find new ones. */
  restart() {
    this.games.clear();
    for (const socket of this.sockets.clients) socket.close();
  }

  private running(name: string) {
    const game = this.games.get(name) ?? this.start();
    this.games.set(name, game);
    return game;
  }

  private async start() {
    const { startGame } = await this.load<typeof import('./game/start')>('game/start.ts');
    return startGame(this.load);
  }

  /** Frames may come before the game has started; they wait. */
  private play(socket: WebSocket, name: string) {
    const player = this.running(name).then((game) => game.accept(socket));
    player.catch((error) => {
      console.error('Sandbox: the game does not start.', error);
      this.restart();
    });
    const act = (action: (listener: Awaited<typeof player>) => void) => player.then(action, () => {});
    socket.on('message', (frame: Uint8Array) => act(({ receive }) => receive(frame)));
    socket.on('close', () => act(({ closed }) => closed()));
  }
}

function send(request: IncomingMessage, response: ServerResponse, file: File | undefined) {
  if (!file) {
    response.writeHead(404).end();
    return;
  }
  const etag = `"${createHash('sha1').update(file.body).digest('base64url')}"`;
  const isKnown = request.headers['if-none-match'] === etag;
  response.writeHead(isKnown ? 304 : 200, { 'content-type': file.type, 'cache-control': 'no-cache', etag });
  response.end(isKnown ? undefined : file.body);
}
