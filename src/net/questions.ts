import type { ClientFields } from './wire/messages';

/** What the server is asked: a request by its name, a panel by its id. */
export type Question = keyof ClientFields | number;

/** By message: the questions that it answers, first that of its own name. */
const answersOf = new Map<string, readonly Question[]>();
/** Questions whose answers are known, so that nothing else is taken for one. */
const known = new Set<Question>();

const nameOf = (message: string) => `CG${message.slice(2)}` as Question;

/** Tells what a message answers beside the question of its own name. */
export function knowAnswer(message: string, questions: readonly Question[]) {
  const all = [...questionsOf(message), ...questions];
  answersOf.set(message, all);
  for (const question of all) known.add(question);
}

/** The messages that fill a screen. */
export const gated = () => [...answersOf.keys()];

export const questionsOf = (message: string) => answersOf.get(message) ?? [nameOf(message)];

export const hasKnownAnswer = (question: Question) => known.has(question);

/** It brings only what another message shows, if that comes at all. */
export const isPart = (message: string) => !answersOf.has(message) && known.has(nameOf(message));
