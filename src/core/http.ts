import { frame } from '../engine/frame';
import { loader } from '../engine/loader';
import { timers } from '../engine/timers';
import { queryOf } from './query';

/** Whoever has waited this long, in ms, is told that there is no answer. */
const LONGEST_WAIT = 10_000;

/** Asks a page of the operator's services. Resolves between frames: with its text, or with nothing if it can't be had. */
export function httpGet(address: string): Promise<string | undefined> {
  return new Promise((resolve) => {
    const request = {};
    const answer = (text?: string) => {
      timers.clearAll(request);
      frame.post(() => resolve(text));
    };
    timers.once(LONGEST_WAIT, request, () => answer());
    loader.read(address).then(
      (bytes) => answer(new TextDecoder().decode(bytes as ArrayBuffer)),
      () => answer(),
    );
  });
}

/** Tells a page of the operator's services something; nobody waits for its answer. */
export function httpPost(address: string, fields: Record<string, string | number>) {
  if (typeof fetch !== 'function') return;
  const headers = { 'content-type': 'application/x-www-form-urlencoded' };
  fetch(address, { method: 'POST', headers, body: queryOf(fields) }).catch(() => {});
}
