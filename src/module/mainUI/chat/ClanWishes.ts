import { getLang, hold, panels } from '../../../core/screen';
import { onFreshLogin } from '../../../data/freshLogin';
import { set } from '../../../engine/set';
import type { Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { isAnswered, isOpen, type Request, requestsOf, unansweredOf } from '../../../net/requests';
import { type ItemData, UnionWishInfo, type UnionWishItem } from '../../../net/wire/records';

/** What the members of the clan wish for, as the clan's chat shows it. */
export class ClanWishes {
  /** How often the player can still help without paying, and what helping once more costs. */
  static donateCnt = 0;
  static donateCost: ItemData | null = null;
  /** What help the player has given since the server told that. */
  static given: readonly Request[] = [];
  /** How often others have helped the player, and how often they can. */
  static curCnt = 0;
  static maxCnt = 0;
  /** What the player wishes for: two items, or none. */
  static wishItems: readonly ItemData[] = [];
  static notices: readonly UnionWishInfo[] = [];
  /** Whether the server has told of them. */
  static isKnown = false;
  /** Counts the changes. */
  static version = 0;

  static set(wishes: Partial<Omit<typeof ClanWishes, 'prototype' | 'set' | 'clear' | 'helped' | 'version'>>) {
    Object.assign(ClanWishes, wishes);
    ClanWishes.version++;
  }

  static clear() {
    ClanWishes.set({ isKnown: false, wishItems: [], notices: [], given: [] });
  }

  /** The player has helped somebody. */
  static helped(uuid: string) {
    const notices = ClanWishes.notices.map((wish) =>
      wish.roleBaseSend.uuid === uuid ? set(new UnionWishInfo(), wish, { curCnt: wish.curCnt + 1 }) : wish,
    );
    ClanWishes.set({ notices, donateCnt: Math.max(0, ClanWishes.donateCnt - 1) });
  }
}

onFreshLogin(() => ClanWishes.clear());

/** The player has chosen what he wishes for. Only the list of wishes tells whether that was accepted. */
export function makeWish(chosen: readonly UnionWishItem[], source: number) {
  const places = chosen.map(({ index }) => index);
  MsgSender.CG_UNION_WISH_SELECTED(places, source);
  MsgSender.CG_UNION_WISH_QUERY(source);
}

/** Neither the help nor a refusal has come. */
const isUnclear = (help: Request) => !isOpen(help) && !isAnswered(help) && help.toldAt === undefined;

/** Helps a wish. Without a free help left, the player is asked first. `source` tells which screen he does it on. */
export function assistWish(uuid: string, button: Node, source: number) {
  const { donateCnt, donateCost } = ClanWishes;
  const help = () => {
    ClanWishes.given = [...ClanWishes.given, ...requestsOf(() => MsgSender.CG_UNION_WISH_DONATE(uuid, source))];
    hold(button, 'GC_UNION_WISH_DONATE');
  };
  // Help that is on its way counts, too: with the last free one spent, the next would be paid unasked.
  const underway = unansweredOf(['CG_UNION_WISH_DONATE']).length;
  if (ClanWishes.given.some(isUnclear)) MsgSender.CG_UNION_WISH_QUERY(source);
  else if (donateCnt > underway || !donateCost) help();
  else panels.Alert.open(2, getLang('是否花费{1}{2}增加1次援助', [donateCost.cnt, donateCost.name]), help);
}
