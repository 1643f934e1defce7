import { randomUUID } from 'node:crypto';
import { type ClientMessage, decode } from '../../protocol/codec';
import { runCommand } from './commands';
import { tellDots } from './dots';
import { catchUp, welcome } from './flows/login';
import { type Connection, type Flow, Player } from './Player';
import { respond } from './rules';
import { playerName } from './world/names';
import { makeClans } from './world/people';
import { World } from './world/World';

/** As long as a client keeps trying to come back to where it was. */
const RESUME_TIME = 300_000;

/** Stands in for the game server. It knows no rule of the game: most answers are made up from their names. */
export class GameServer {
  private readonly players = new Map<string, Player>();
  private readonly clans = makeClans();
  private readonly unanswered = new Set<string>();

  constructor(private readonly flow: Flow) {}

  /** Takes a new connection and returns who hears what comes over it. */
  accept(connection: Connection) {
    let player: Player | undefined;
    return {
      receive: (frame: Uint8Array) => {
        try {
          const message = decode(frame);
          if (message.name === 'CG_ASK_LOGIN') player = this.login(connection, message.fields);
          else if (player) this.answer(player, message);
        } catch (error) {
          console.error('Sandbox: a message has no answer.', error);
        }
      },
      closed: () => player?.left(connection),
    };
  }

  /** Runs a command for everybody who is connected, or for one account, and tells what came of it. */
  command(line: string, account?: string) {
    const connected = [...this.players.values()].filter(({ connection }) => connection);
    // A client puts the server's number before the account.
    const isMeant = (player: Player) => !account || player.account.replace(/^\d+-/, '') === account;
    return runCommand(connected.filter(isMeant), line);
  }

  private login(connection: Connection, { account, loginToken }: { account: string; loginToken: string }) {
    const player = this.players.get(account) ?? this.admit(account);
    const isInTime = player.connection || Date.now() - player.leftAt < RESUME_TIME;
    const isBack = loginToken !== '' && loginToken === player.token && isInTime;
    if (isBack) player.cut();
    else player.kick(1, '您的帐号已在别处登录');
    player.connection = connection;
    if (isBack) {
      player.send('GC_RECONNECT');
      catchUp(player);
    } else {
      player.begin(randomUUID());
      welcome(player);
    }
    return player;
  }

  /** Whoever isn't the first has a uuid and a name of his own: the others can talk to him. */
  private admit(account: string) {
    const { players } = this;
    const world = new World(this.clans);
    const player = new Player(account, { [Symbol.iterator]: () => players.values() }, world);
    if (players.size)
      Object.assign(player.world.me, { uuid: `p${players.size + 1}`, name: playerName(79 + players.size) });
    players.set(account, player);
    tellDots(player);
    return player;
  }

  /** As if it had come over the connection. */
  answer(player: Player, message: ClientMessage) {
    const { name, fields } = message;
    player.watch(message);
    if (name === 'CG_CHAT' && fields.text.startsWith('/')) {
      player.say(runCommand([player], fields.text.slice(1)));
      player.send('GC_CHAT_OK');
      return;
    }
    const { refuse } = player.faults;
    if (refuse && name !== 'CG_HEART_BEAT') {
      player.faults.refuse = undefined;
      player.send(refuse, refuse === 'GC_BROADCAST' ? { text: '操作失败，请稍后再试' } : {});
      return;
    }
    const handler = this.flow[name] as ((player: Player, fields: unknown) => void) | undefined;
    if (handler) handler(player, fields);
    else if (!respond(player, message)) this.miss(player, message);
    player.heard.set(name, Date.now());
    tellDots(player);
  }

  /** Says so once on the console; a button that opens nothing says so to the player too. */
  private miss(player: Player, { name, fields }: ClientMessage) {
    const what = name === 'CG_PANEL_OPEN' ? `${name} ${fields.panelID}` : name;
    if (name === 'CG_PANEL_OPEN') player.say('暂未开启');
    if (!this.unanswered.has(what)) console.log(`Sandbox: nothing answers ${what}`);
    this.unanswered.add(what);
  }
}
