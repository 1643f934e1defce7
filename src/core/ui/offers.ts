import type { Node } from '../../engine/node';
import { countRequests, type Request, requestsOf } from '../../net/requests';
import { renew } from './askAgain';
import { BasePanel } from './BasePanel';

interface Taking {
  requests: readonly Request[];
  /** How many requests there had been. */
  since: number;
}

/** By the record that told of it: how it was taken. */
const taken = new WeakMap<object, Taking>();

/** The server has said why not. */
const isRefused = ({ toldAt }: Request) => toldAt !== undefined;

/** Whether the page, or one that it lies on, has been told anew: a record that is still the same then still holds. */
const isToldSince = (page: Node, count: number) =>
  [...BasePanel.made].some((one) => one.wasToldSince(count) && one.contains(page));

/**
 * Takes what has another price the next time, such as what is free once. An offer is good for one time: whoever presses
 * again before the server has told anew, as after a lost answer, only has it told.
 *
 *     once(btnRefresh, () => takeOffer(this, this.offer, MsgSender.CG_CAMPTOWER_KUITAN_REFRESH), 'GC_CAMPTOWER_KUITAN_QUERY');
 */
export function takeOffer(page: Node, offer: object, send: () => unknown) {
  const former = taken.get(offer);
  const isGood = !former || former.requests.some(isRefused) || isToldSince(page, former.since);
  if (!isGood && renew(page)) return;
  const requests = requestsOf(send);
  taken.set(offer, { requests, since: countRequests() });
}
