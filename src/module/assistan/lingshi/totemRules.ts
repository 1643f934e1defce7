import type { LiujinDrawSlot } from '../../../net/wire/records';

const BIG = 1;
const RARE = 'ui/cn/common/font_xiyou.png';

/** The mark on a card that has been turned: of a big prize, a rare one, or none. */
export const cardMark = (isBig: number) => markOf(isBig, 'ui/cn/totemDraw/fong_dajiang.png');

/** The same in the list of all prizes. */
export const prizeMark = (jiaoBiao: number) => markOf(jiaoBiao, 'ui/cn/common/font_dajiang.png');

const markOf = (mark: number, big: string) => (mark === BIG ? big : mark ? RARE : '');

/** A board with prizes left isn't given up unasked, once its big prize has shown itself. */
export const asksBeforeReset = (cards: readonly LiujinDrawSlot[]) =>
  cards.some(({ item }) => !item) && cards.some(({ isBig }) => isBig === BIG);
