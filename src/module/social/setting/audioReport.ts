import { Global } from '../../../core/Global';
import { httpGet } from '../../../core/http';
import { parseJson } from '../../../core/json';
import { queryOf } from '../../../core/query';
import { timers } from '../../../engine/timers';

export interface Switches {
  sound: boolean;
  music: boolean;
}

const TAKEN = 1;
/** Before the second report, in ms. Each further one comes after twice the time. */
const FIRST_PAUSE = 100;
const MOST_REPORTS = 8;

const reporter = {};

/** Tells the operator which kinds of audio the player has switched on, again if the answer is that it wasn't taken. */
export function reportAudio(switches: () => Switches) {
  timers.clearAll(reporter);
  report(switches, 1);
}

async function report(switches: () => Switches, count: number) {
  const { sound, music } = switches();
  const query = queryOf({ audio: Number(sound), music: Number(music), ac: Global.getAccount() });
  const answer = parseJson(await httpGet(`${Global.GLOBAL_ENTRY_DOMAIN}game/audio.php?${query}`));
  const isRefused = typeof answer === 'object' && answer !== null && Reflect.get(answer, 'result') !== TAKEN;
  if (!isRefused || count === MOST_REPORTS) return;
  timers.once(FIRST_PAUSE * 2 ** (count - 1), reporter, () => report(switches, count + 1), { key: 'again' });
}
