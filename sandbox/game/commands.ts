import type { ClientMessage } from '../../protocol/codec';
import { messageOf } from './catalogue';
import type { ServerMessage } from './fill';
import { startFight } from './flows/combat';
import { guideTo } from './flows/guide';
import { deliver } from './flows/payment';
import { endMatch } from './flows/tournaments';
import type { Player } from './Player';
import { show } from './pages';
import { respond } from './rules';
import { makeIcons } from './world/activities';

interface Command {
  /** What stands behind the name. */
  usage: string;
  run(player: Player, ...words: string[]): void;
}

/** A page that is pushed without its fields is what its panel opens with. */
const opening: ClientMessage = { name: 'CG_PANEL_OPEN', fields: { panelID: 0, panelParam: '', flag: 0 } };

/** The panel of each contest, which is sent again when its phase changes. */
const contests: Record<string, number> = {
  season: 1021,
  team: 2230,
  peak: 2215,
  realms: 2239,
  heavens: 2240,
  god: 2233,
  city: 2226,
  sumeru: 2249,
  throne: 2228,
  union: 2232,
  hunt: 2241,
  dragon: 2213,
  quiz: 1015,
};

/** What can be typed into the sandbox's console, or into the chat behind a "/". */
const commands: Record<string, Command> = {
  push: {
    usage: '<message> [fields as JSON]',
    run(player, name, ...json) {
      const message = name.startsWith('GC_') ? name : `GC_${name}`;
      if (!messageOf(message)) throw new Error(`there is no message ${message}`);
      if (json.length) player.send(message as ServerMessage, JSON.parse(json.join(' ')));
      else show(player, message as ServerMessage, opening);
    },
  },
  phase: {
    usage: `<${Object.keys(contests).join('|')}> <n>`,
    run(player, contest, phase) {
      if (!Object.hasOwn(contests, contest)) throw new Error(`there is no contest ${contest}`);
      endMatch(player, contest);
      player.world.phases[contest] = Number(phase);
      const fields = { panelID: contests[contest], panelParam: '', flag: 0 };
      respond(player, { name: 'CG_PANEL_OPEN', fields });
    },
  },
  give: { usage: '<item> <count>', run: (player, item, count) => player.give(Number(item), Number(count)) },
  lv: {
    usage: '<level>',
    run(player, level) {
      player.world.me.lv = Number(level);
      player.send('GC_ROLE_ATTR', { attrs: [{ key: 1, value: Number(level) }] });
    },
  },
  red: {
    usage: '<system> <state>',
    run(player, id, state) {
      const system = player.world.systems.find((entry) => entry.id === Number(id));
      if (!system) throw new Error(`there is no system ${id}`);
      system.state = Number(state);
      player.send('GC_ROLESYSTEM_LIST', { list: [system] });
    },
  },
  guide: {
    usage: '<step from 100 on, 0 for none>',
    run: (player, id) => guideTo(player, Number(id)),
  },
  feast: {
    usage: '(all activities at once)',
    run: (player) => player.send('GC_YUNYING_LIST', { icons: makeIcons(true) }),
  },
  clan: {
    usage: 'in|out',
    run(player, where) {
      const { me, clans } = player.world;
      const [clan] = clans;
      me.unionUuid = where === 'in' ? clan.unionUuid : '';
      if (where === 'in') player.send('GC_JION_UNION_MSG', { unionUuid: clan.unionUuid, unionName: clan.unionName });
      else player.send('GC_UNION_LEAVE');
    },
  },
  paid: {
    usage: '[buyID]',
    run(player, buyID = '1') {
      if (player.world.canPay) deliver(player, Number(buyID));
      else player.say('支付已取消');
    },
  },
  pay: { usage: 'on|off', run: ({ world }, state) => (world.canPay = state !== 'off') },

  fight: {
    usage: '[kind] [back: in the background]',
    run: (player, kind = '1', where = '') => startFight(player, { combatType: Number(kind) }, where === 'back' ? 1 : 0),
  },
  win: { usage: '(the next fights)', run: ({ world }) => (world.fight.isWon = true) },
  lose: { usage: '(the next fights)', run: ({ world }) => (world.fight.isWon = false) },
  teams: { usage: '<1 to 3, in the next fights>', run: ({ world }, count) => (world.fight.teams = Number(count)) },

  // Troubles
  delay: {
    usage: '<ms> [beats: heartbeats are answered at once]',
    run({ faults }, ms, beats) {
      faults.delay = Number(ms);
      faults.beatsAtOnce = beats === 'beats';
    },
  },
  drop: { usage: '(all answers, until it is said again)', run: ({ faults }) => (faults.drop = !faults.drop) },
  refuse: {
    usage: '(the next request) [norm: for want of jade]',
    run: ({ faults }, why) => (faults.refuse = why === 'norm' ? 'GC_BAG_NORMB' : 'GC_BROADCAST'),
  },
  complaints: { usage: '(what was done twice)', run: ({ complaints }) => complaints.splice(0).join(', ') || 'none' },
  split: { usage: '(every answer in parts)', run: ({ faults }) => (faults.split = !faults.split) },
  cut: { usage: '(the connection)', run: (player) => player.cut() },
  kick: { usage: '<code>', run: (player, code = '1') => player.kick(Number(code), '您已与服务器断开连接') },
  version: {
    usage: '(a newer one)',
    run(player) {
      player.protocolVersion++;
      player.token = '';
      player.cut();
    },
  },
};

/** Runs a line for some players and tells what came of it. */
export function runCommand(players: readonly Player[], line: string) {
  const [name, ...words] = line.trim().split(/\s+/);
  if (!Object.hasOwn(commands, name)) {
    return Object.entries(commands)
      .map(([known, { usage }]) => `${known} ${usage}`)
      .join('\n');
  }
  if (!players.length) return 'Nobody is in the game yet: enter it in the browser first.';
  try {
    const said = players
      .map((player) => commands[name].run(player, ...words))
      .filter((text) => typeof text === 'string');
    return `${line.trim()} ${said.join(', ') || '✓'}`;
  } catch (error) {
    return `${line.trim()}: ${(error as Error).message}`;
  }
}
