import type { ClientFields } from './wire/messages';

/** What the server is asked: a request by its name, a panel by its id. */
export type Question = keyof ClientFields | number;

/**
 * A question may be asked again at any time. A deed isn't repeated before its answer, unless it may be said freely: a
 * setting that can be turned back, words to other players, the end of something. The catalogue tells which is which.
 */
export type Kind = 'asks' | 'freely' | 'does';

/** By message: the questions that it answers, first that of its own name. */
const answersOf = new Map<string, readonly Question[]>();
const choices = new Map<string, (fields: unknown[]) => readonly Question[]>();
/** Questions whose answers are known beside that of their own name. */
const known = new Set<Question>();
/** Those that have an answer of their own name. */
const namesakes = new Set<Question>();

const nameOf = (message: string) => `CG${message.slice(2)}` as Question;

export const isNamesake = (message: string, question: Question) => nameOf(message) === question;

/** Tells that there is a message, which may answer the request of its name. */
export function knowMessage(message: string) {
  namesakes.add(nameOf(message));
}

/** Tells what a message answers beside the question of its own name. */
export function knowAnswer(message: string, questions: readonly Question[]) {
  const all = [...questionsOf(message), ...questions];
  answersOf.set(message, all);
  for (const question of all) known.add(question);
}

/** Tells what a message answers that says by its fields whom it is for. */
export function knowChoice(message: string, choose: (fields: unknown[]) => readonly Question[]) {
  choices.set(message, choose);
}

/** The questions that one message answers. */
export function answeredBy(message: string, fields: unknown[]) {
  const choose = choices.get(message);
  return choose ? [nameOf(message), ...choose(fields)] : questionsOf(message);
}

/** The messages that fill a screen. */
export const gated = () => [...answersOf.keys()];

export const questionsOf = (message: string) => answersOf.get(message) ?? [nameOf(message)];

export const canBeAnswered = (question: Question) => known.has(question) || namesakes.has(question);

/** By these a server says why not, or what is still missing. They answer whatever waits for an answer. */
const words: readonly string[] = ['GC_BROADCAST', 'GC_BAG_NORMB', 'GC_JJCTEAM_TIP'];
export const isWord = (message: string) => words.includes(message);

/** What opens behind an icon or an item is the server's to say: any page may be the answer. */
export const opensAny = (question: Question) => typeof question === 'number' || question === 'CG_ITEM_USE';

/** Messages of a feature begin with its word; some words are so broad that another one follows. */
const featureOf = (name: string) => /^(?:CG|GC)_((?:(?:ABS|COMBAT|HERO|ITEM|ROLE|UNION)_)?[A-Z\d]+)/.exec(name)?.[1];

/** Whether a message may tell what has come of a request, though it is not called like it. */
export const isKin = (message: string, question: Question) =>
  typeof question === 'string' && featureOf(message) === featureOf(question);
