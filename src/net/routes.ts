import { addDecoders, addHandler, type Handler } from './dispatch';
import { outside } from './install';
import { decoders } from './wire/decoders';
import type { Messages } from './wire/messages';

addDecoders(decoders);

/** Who can get a message: panels and scenes by class name. The panel framework adds them all. */
// biome-ignore lint/suspicious/noEmptyInterface: filled from outside
export interface Consumers {}

type Message = keyof Messages;
type Having<Methods> = { [Name in keyof Consumers]: Consumers[Name] extends Methods ? Name : never }[keyof Consumers];
/** The panels with a method of the message's name that takes its fields. */
type Taking<M extends Message> = Having<{ [Name in M]: Handler<M> }>;

/**
 * What happens to a message:
 * - `'HeroPanel'`: the panel's method of the message's own name gets the fields
 * - `{ shown: 'HeroPanel' }`: the same, but only while the panel is on the stage
 * - `{ open: 'HeroPanel' }`: the panel opens with the fields; on the stage, its `reflush` gets them
 * - `{ close: 'HeroPanel' }`: the panel closes
 * - a function: whatever data can't say
 */
type Step<M extends Message> =
  | Taking<M>
  | { shown: Taking<M> }
  | { open: Having<{ open: Handler<M>; reflush: Handler<M> }> }
  | { close: Having<{ close(): void }> }
  | Handler<M>;

/** One step or several in order; none ignores the message. */
type Row<M extends Message> = Step<M> | Step<M>[];

/** A dispatch namespace: whom each of its messages goes to. Making it is enough, the reader knows it from then on. */
export function routes<M extends Message>(rows: { [Name in M]: Row<Name> }): { [Name in M]: Handler<Name> } {
  const handlers = {} as { [Name in M]: Handler<Name> };
  for (const message of Object.keys(rows) as M[]) {
    const steps = [rows[message]].flat() as AnyStep[];
    handlers[message] = (...fields) => {
      for (const step of steps) take(step, message, fields);
    };
    addHandler(message, handlers[message]);
  }
  return handlers;
}

type AnyStep = string | { shown: string } | { open: string } | { close: string } | ((...fields: unknown[]) => void);
type Panel = Record<string, (...fields: unknown[]) => unknown>;

/** Panels are looked up at the call: they are made when they are first needed. */
const find = (name: string) => outside.panel(name) as Panel;

function take(step: AnyStep, message: string, fields: unknown[]) {
  if (typeof step === 'function') {
    step(...fields);
  } else if (typeof step === 'string') {
    find(step)[message](...fields);
  } else if ('shown' in step) {
    const panel = find(step.shown);
    if (panel.inStage()) panel[message](...fields);
  } else if ('open' in step) {
    const panel = find(step.open);
    if (panel.inStage()) panel.reflush(...fields);
    else panel.open(...fields);
  } else {
    find(step.close).close();
  }
}
