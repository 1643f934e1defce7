import { stillAwaited } from './answers';
import { addDecoders, addHandler, type Handler } from './dispatch';
import { outside } from './install';
import { knowAnswer, knowChoice, knowMessage, type Question } from './questions';
import type { Request } from './requests';
import { releaseHeld, showAsked, whenLast } from './showing';
import { Told } from './Told';
import { decoders } from './wire/decoders';
import type { Messages } from './wire/messages';

addDecoders(decoders);

/** Who can get a message: panels and scenes by class name. The panel framework adds them all. */
// biome-ignore lint/suspicious/noEmptyInterface: filled from outside
export interface Consumers {}

/** What a screen does once a message has brought what it shows. */
export interface Arriving {
  /** Calls its method of the message's name. */
  store?(message: string, fields: unknown[]): unknown;
  arrive(request: Request | undefined, opens: boolean, unasked?: boolean, panelID?: number): void;
  closeWithAnswer?(): void;
}

type Message = keyof Messages;
type Having<Methods> = { [Name in keyof Consumers]: Consumers[Name] extends Methods ? Name : never }[keyof Consumers];
/** The panels with a method of the message's name that takes its fields. */
type Taking<M extends Message> = Having<{ [Name in M]: Handler<M> }>;
type Test<M extends Message> = (...fields: Messages[M]) => boolean;

/**
 * What a screen's method may say of a message for which nothing opens and nothing is drawn:
 * - 'not yet': it is about something else than what the player waits for, or a part of it. His question stays open
 * - 'settled': he has his answer, and there is nothing to show for it
 */
export type Word = 'not yet' | 'settled';
// biome-ignore lint/suspicious/noConfusingVoidType: mostly there is nothing to say
type Said = Word | undefined | void;
/** The screens whose method of the message's name stores its fields. */
type Storing<M extends Message> = Having<Arriving & { [Name in M]: (...fields: Messages[M]) => Said }>;

interface Answering {
  /** What it answers beside the request of its own name: panels by the ids that they are asked for with, requests by name. */
  answers?: Question | readonly Question[];
}

interface Opening<M extends Message> extends Answering {
  opens: Storing<M>;
  /** The server shows it whenever it likes. */
  unasked?: boolean;
  /** Tells an answer from news, which open nothing. */
  when?: Test<M>;
}

interface Filling<M extends Message> extends Answering {
  fills: Storing<M>;
}

interface Showing<M extends Message> extends Answering {
  /** Shows something in a tip, a popup or a dialog that serves many; a panel does so by its method of the message's name. */
  shows: Handler<M> | Taking<M>;
  /** Wherever the player is, and whether he has asked or not: what was won or done, what the server tells by itself. */
  unasked?: boolean;
}

/** Several screens share a message, which tells by a number whom it is for. */
interface Choice<M extends Message> {
  by: (...fields: Messages[M]) => number;
  to: Readonly<Record<number, Row<M>>>;
  /** For all other numbers; unset, they are ignored. */
  other?: Row<M>;
}

/**
 * What happens to a message:
 * - `{ opens: 'JjcPanel' }`: the panel's method of the message's own name stores the fields, and no more. Then the panel
 *   opens, rises or draws anew, as whoever has asked for it still wants it, or where nobody has asked for anything of the
 *   kind; a `Word` of the method keeps it from that.
 *   `answers` helps to find out who has asked: whatever page comes after a press on an icon or an item opens, too
 * - `{ fills: 'JjcPanel' }`: the same, but it opens nothing
 * - `{ shows: (attrs) => panels.AttrTip.open(attrs) }`: a tip, a dialog or a popup for something that belongs to no screen
 *   of its own. It is shown unless the player has gone elsewhere since he asked, or has closed the dialog; `unasked`, for
 *   what he has won or done, wherever he is
 * - `{ shows: 'MohuPanel' }`: the same by the panel's method of the message's own name
 * - `'HeroPanel'`: the panel's method of the message's own name gets the fields, and opens nothing
 * - `{ shown: 'HeroPanel' }`: the same, but only while the panel is on the stage
 * - `{ close: 'HeroPanel' }`: the panel closes, unless the message only repeats an answer
 * - `{ by, to }`: one of several steps, chosen by the fields
 * - a function: whatever data can't say
 */
type Step<M extends Message> =
  | Opening<M>
  | Filling<M>
  | Showing<M>
  | Choice<M>
  | Taking<M>
  | { shown: Taking<M> }
  | { close: Having<{ close(): void }> }
  | Handler<M>;

/** One step or several in order; none ignores the message. */
type Row<M extends Message> = Step<M> | Step<M>[];

/** A dispatch namespace: whom each of its messages goes to. Making it is enough, the reader knows it from then on. */
export function routes<M extends Message>(rows: { [Name in M]: Row<Name> }): { [Name in M]: Handler<Name> } {
  const handlers = {} as { [Name in M]: Handler<Name> };
  for (const message of Object.keys(rows) as M[]) {
    const steps = [rows[message]].flat() as AnyStep[];
    knowMessage(message);
    learn(message, steps);
    handlers[message] = (...fields) => {
      releaseHeld();
      run(steps, message, fields);
    };
    addHandler(message, handlers[message]);
  }
  return handlers;
}

type Panel = Record<string, (...fields: unknown[]) => unknown>;
type AnyRow = AnyStep | readonly AnyStep[];
interface AnyGate extends Answering {
  opens?: string;
  fills?: string;
  unasked?: boolean;
  when?: (...fields: unknown[]) => boolean;
}
interface AnyShowing extends Answering {
  shows: string | ((...fields: unknown[]) => void);
  unasked?: boolean;
}
interface AnyChoice {
  by: (...fields: unknown[]) => number;
  to: Readonly<Record<number, AnyRow>>;
  other?: AnyRow;
}
type AnyStep =
  string | AnyGate | AnyShowing | AnyChoice | { shown: string } | { close: string } | ((...fields: unknown[]) => void);

/** Panels are looked up at the call: they are made when they are first needed. */
const find = (name: string) => outside.panel(name) as Panel;

const isGate = (step: AnyStep): step is AnyGate => typeof step === 'object' && ('opens' in step || 'fills' in step);

const isAnswer = (step: AnyStep): step is AnyGate | AnyShowing =>
  isGate(step) || (typeof step === 'object' && 'shows' in step);

const isChoice = (step: AnyStep): step is AnyChoice => typeof step === 'object' && 'by' in step;

const rowOf = ({ by, to, other }: AnyChoice, fields: unknown[]) => [to[by(...fields)] ?? other ?? []].flat();

const answersOf = ({ answers = [] }: Answering) => [answers].flat();

/** What one message answers: of a choice, only what its fields choose. */
function answersIn(steps: readonly AnyStep[], fields: unknown[]): readonly Question[] {
  return steps.flatMap((step) => {
    if (isChoice(step)) return answersIn(rowOf(step, fields), fields);
    return isAnswer(step) ? answersOf(step) : [];
  });
}

/** Takes down which questions the messages answer that fill a screen. */
function learn(message: Message, steps: readonly AnyStep[]) {
  for (const step of steps) {
    if (isAnswer(step)) knowAnswer(message, answersOf(step));
    else if (isChoice(step))
      for (const row of [...Object.values(step.to), step.other ?? []]) learn(message, [row].flat());
  }
  if (steps.some(isChoice)) knowChoice(message, (fields) => answersIn(steps, fields));
}

/** A fault in one consumer must not keep the message from the others. */
function run(steps: readonly AnyStep[], message: string, fields: unknown[]) {
  const faults: unknown[] = [];
  for (const step of steps) {
    try {
      take(step, message, fields);
    } catch (fault) {
      faults.push(fault);
    }
  }
  if (faults.length) throw faults[0];
}

/** By step: what it has shown or closed something for. It does so once, however often that is told. */
const done = new WeakMap<object, Told>();

function isDone(step: object) {
  const told = done.get(step) ?? new Told(true);
  done.set(step, told);
  return told.repeats();
}

function take(step: AnyStep, message: string, fields: unknown[]) {
  if (typeof step === 'function') {
    step(...fields);
  } else if (typeof step === 'string') {
    tell(find(step), message, fields);
  } else if (isGate(step)) {
    whenLast(message, step, step.opens !== undefined, (request) => arrive(step, message, fields, request));
  } else if ('shows' in step) {
    // What was won or done is told each time, whatever has been asked since.
    const unasked = step.unasked ?? false;
    const show = () => isDone(step) || take(step.shows, message, fields);
    whenLast(message, step, !unasked, (request) => showAsked(request, unasked, show));
  } else if (isChoice(step)) {
    run(rowOf(step, fields), message, fields);
  } else if ('shown' in step) {
    const panel = find(step.shown);
    if (panel.inStage()) tell(panel, message, fields);
  } else if (!isDone(step)) {
    const panel = find(step.close);
    (panel.closeWithAnswer ?? panel.close).call(panel);
  }
}

const tell = (screen: Panel & Partial<Arriving>, message: string, fields: unknown[]) =>
  screen.store ? screen.store(message, fields) : screen[message](...fields);

function arrive(step: AnyGate, message: string, fields: unknown[], request?: Request) {
  const { opens, fills, unasked, when } = step;
  const panel = find((opens ?? fills)!) as Panel & Arriving;
  const said = tell(panel, message, fields);
  if (said === 'not yet') stillAwaited(request, message);
  else if (request) request.hasPage = true;
  if (said) return;
  const mayOpen = opens !== undefined && (when?.(...fields) ?? true);
  const panelID = answersOf(step).find((question) => typeof question === 'number');
  panel.arrive(request, mayOpen, unasked, panelID);
}
