import { guarded } from '../engine/guard';
import { lateCode } from '../engine/lateCode';
import { answerWith } from './answers';
import { LongMessage } from './LongMessage';
import { int8, int16, rest, startReading, uint32 } from './reader';
import { noteHeard } from './requests';
import type { Messages } from './wire/messages';

/** By message id: the message's name, and what reads its fields. */
export type Decoders = Record<number, [name: keyof Messages, read: () => unknown[]]>;
export type Handler<M extends keyof Messages> = (...fields: Messages[M]) => void;
type AnyHandler = (...fields: unknown[]) => void;

const PART_ID = 2;
const FIRST_PART = 0;
const LAST_PART = 2;

const decoders: Decoders = {};
const handlers = new Map<string, AnyHandler>();
const longMessage = new LongMessage();
const reported = new Set<string>();
let reading = '';
/** What waits for the answer to a login; nothing while none is awaited. */
let early: (() => void)[] | undefined;
let urgent: readonly string[] = [];

/** The decoders of all messages are many: they come with the features, not with the login screen. */
export function addDecoders(more: Decoders) {
  Object.assign(decoders, more);
}

export function addHandler<M extends keyof Messages>(message: M, handler: Handler<M>) {
  if (handlers.has(message)) console.error(`${message} has two handlers`);
  handlers.set(message, handler as AnyHandler);
}

/**
 * From here on all messages but those named wait for `letIn`: a server may tell of a new login before it confirms it,
 * and nobody could say whether that belongs to the former one. What still waits from earlier is forgotten.
 */
export function holdBack(except: readonly (keyof Messages)[]) {
  early = [];
  urgent = except;
}

/** Hands on what has waited, in order; all else comes at once again. */
export function letIn() {
  const calls = early ?? [];
  early = undefined;
  for (const call of calls) guarded(call);
}

/** Reads one frame and calls its handler. What can't be read is dropped, and the connection stays. */
export function receive(data: ArrayBuffer) {
  let call: (() => void) | undefined;
  noteHeard();
  reading = 'A frame';
  try {
    startReading(data);
    int16(); // the length of the rest, which the frame's own size tells better
    call = readMessage();
  } catch (error) {
    console.warn(`${reading} cannot be read and is dropped:`, error);
  }
  call?.();
}

/** Reads a message to its end; what it returns hands the fields on. */
function readMessage(): (() => void) | undefined {
  const bytes = rest();
  const id = int16();
  if (id === PART_ID) return readPart();
  const decoder = decoders[id];
  if (!decoder) return reportOnce(`No message has the id ${id}`);
  const [name, read] = decoder;
  reading = name;
  const fields = read();
  const handle = () => answerWith(name, fields, bytes, () => handlerOf(name)?.(...fields));
  const call = () => (mustWait(name) ? lateCode.await(handle) : handle());
  return early && !urgent.includes(name) ? () => early?.push(call) : call;
}

/** The fields of a message that has been read before. */
export function readAgain(bytes: Uint8Array) {
  startReading(bytes.slice().buffer);
  return decoders[int16()][1]();
}

const mustWait = (name: string) => !handlers.has(name) || (lateCode.isOrdered && !urgent.includes(name));

function handlerOf(name: string) {
  return handlers.get(name) ?? reportOnce(`${name} has no handler`);
}

function readPart() {
  const place = int8();
  if (place === FIRST_PART) longMessage.start(2 + uint32());
  if (!longMessage.add(rest()) || place !== LAST_PART) return undefined;
  const whole = longMessage.finish();
  if (!whole) return undefined;
  startReading(whole);
  return readMessage();
}

function reportOnce(problem: string) {
  if (!reported.has(problem)) console.warn(problem);
  reported.add(problem);
  return undefined;
}
