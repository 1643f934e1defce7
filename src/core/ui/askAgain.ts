import type { Question } from '../../net/questions';
import { lostQuestions, type Request } from '../../net/requests';
import { repeat } from '../../net/socket';
import type { BasePanel } from './BasePanel';

/** By page and kind: the last question that its messages have answered. */
const answered = new Map<BasePanel, Map<Question, Request>>();

/** A message has filled the page. */
export function noteAnswer(page: BasePanel, request: Request | undefined) {
  if (request?.kind !== 'asks') return;
  const questions = answered.get(page) ?? new Map<Question, Request>();
  answered.set(page, questions.set(request.question, request));
}

/** The page has closed: it asks anew when it comes back. */
export function forgetAnswers(page: BasePanel) {
  answered.delete(page);
}

/**
 * After a lost connection nobody knows what has become of the last deeds. Every page asks for what it shows, in the order
 * in which that was asked for, so that it keeps its tab and what was chosen; and whatever had no answer yet gets one.
 */
export function askAgain() {
  const lost = lostQuestions();
  const shown = [...answered].filter(([page]) => page.isOpen).flatMap(([, questions]) => [...questions.values()]);
  const isReplaced = ({ question }: Request) => lost.some((later) => later.question === question);
  const all = new Set([...lost, ...shown.filter((request) => !isReplaced(request))]);
  for (const request of [...all].sort((one, other) => one.number - other.number)) repeat(request);
}
