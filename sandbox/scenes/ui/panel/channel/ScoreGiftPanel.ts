/*
 * Adds five star buttons to the shared gift popup.
 */
import { gift } from '../../../client/channel/ChannelGift';
import { tappable } from '../../../frames';

/**
 * Scores 1 to 5 stand at x 102 to 422, 24 apart.
 */
const stars = [1, 2, 3, 4, 5].map((score) =>
  tappable({
    var: `btnStar${score}`,
    skin: 'ui/com/channel/img_star.png',
    x: 80 * score + 22,
    y: 146,
    width: 56,
    height: 56,
  }),
);

export const scene = gift(480, ...stars);
