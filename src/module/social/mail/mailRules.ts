import type { MailInfo } from '../../../net/wire/records';

/** The tabs, as the server knows them. */
export const [MAILS, NEWS] = [1, 2];

/** Which tab the red flag is about. */
const BOTH = 3;
const flags = { [MAILS]: 2, [NEWS]: 1 };

export const hasRed = (flag: number, tab: number) => flag === BOTH || flag === flags[tab];

/** Unread ones first, among those alike the ones with something to claim. */
export function byState(entries: readonly MailInfo[]) {
  return [...entries].sort((a, b) => Number(a.read !== 0) - Number(b.read !== 0) || a.get - b.get);
}

/** The newest first; of those sent together the unread ones. */
export function byDate(entries: readonly MailInfo[]) {
  return byState(entries).sort((a, b) => b.sendTime - a.sendTime);
}

const hasGifts = ({ flag, get }: MailInfo) => flag === 1 && get === 0;

/** What is left when the server has deleted read mails. It may name them; gifts that wait are none of those it takes. */
export function withoutDeleted(entries: readonly MailInfo[], uuids: string) {
  const named = new Set(uuids.split(/[|,;\s]+/));
  const isNamed = entries.some(({ uuid }) => named.has(uuid));
  const isDeleted = (mail: MailInfo) => (isNamed ? named.has(mail.uuid) : mail.read !== 0 && !hasGifts(mail));
  return entries.filter((mail) => !isDeleted(mail));
}
