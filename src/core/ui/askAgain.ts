import type { Node } from '../../engine/node';
import { type Question, questionsOf } from '../../net/questions';
import {
  countRequests,
  isQuestion,
  lostQuestions,
  noteRepeated,
  type Request,
  requestsOf,
  unansweredOf,
} from '../../net/requests';
import { repeat } from '../../net/socket';
import type { BasePanel } from './BasePanel';

/** What a page has been asked for: the last question of each kind that its messages have answered. */
interface Answered {
  questions: Map<Question, Request>;
  /** The one that the page opens with. Another one, such as that of another tab, takes its place. */
  opening?: Question;
}

const pages = new Map<BasePanel, Answered>();
/** By page: how many requests there had been when it closed. What answers them comes too late for it. */
const closings = new WeakMap<BasePanel, number>();

/** A message has filled the page, or `opens` it: the answer to a question, or to a deed, or news. */
export function noteAnswer(page: BasePanel, request?: Request, opens = false) {
  if (request && !page.isOpen && request.number <= (closings.get(page) ?? 0)) return;
  const answered: Answered = pages.get(page) ?? { questions: new Map() };
  pages.set(page, answered);
  if (request?.kind !== 'asks') return;
  const { question } = request;
  if (opens && answered.opening !== undefined) answered.questions.delete(answered.opening);
  if (opens) answered.opening = question;
  answered.questions.set(question, request);
}

/** Asks for what a page shows, but keeps in a store: it is asked for again with the page. */
export function askFor(page: BasePanel, ask: () => unknown) {
  for (const request of requestsOf(ask)) noteAnswer(page, request);
}

/** The page has closed, or leaves it to the page within it to ask. */
export function forgetAnswers(page: BasePanel) {
  pages.delete(page);
  closings.set(page, countRequests());
}

/**
 * Asks anew for what a page shows, in the order in which that was asked for, so that it keeps its tab and what was chosen.
 * After a lost connection all pages do so, for nobody knows what has become of the last deeds; and whatever had no answer
 * yet gets one. Those that no question has opened ask by their own `askAgain`.
 */
export function askAgain(...some: BasePanel[]) {
  const lost = some.length ? [] : lostQuestions();
  const all = some.length ? some : [...pages.keys()].filter(({ isOpen }) => isOpen);
  const shown = all.flatMap((page) => [...(pages.get(page)?.questions.values() ?? [])]);
  const due = new Set([...lost, ...shown.filter((one) => !isReplaced(one))]);
  for (const request of [...due].sort((one, other) => one.number - other.number)) repeat(request);
  for (const page of all) if (!pages.get(page)?.opening) noteRepeated(requestsOf(() => page.askAgain()));
}

/** The same is on its way, or what the player has asked to see in its place, such as another tab. */
const isReplaced = ({ question, parts: [answer] = [] }: Request) =>
  unansweredOf([question, ...questionsOf(answer ?? '')]).some(isQuestion);

/** Has the pages told anew that the player sees, and has asked for. */
export function tellAnew() {
  const seen = [...pages].filter(([page, { opening }]) => opening !== undefined && page.inSight);
  if (seen.length) askAgain(...seen.map(([page]) => page));
}

/** Has a page told anew, and those that it lies on. False if nobody has asked for what they show. */
export function renew(page: Node) {
  const shown = [...pages.keys()].filter((one) => one.contains(page));
  if (shown.length) askAgain(...shown);
  return shown.length > 0;
}
