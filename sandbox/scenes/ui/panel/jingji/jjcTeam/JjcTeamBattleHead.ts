/*
 * Stacks a role head over an equally large empty one, which shows when the head is hidden.
 */
import { image, part } from '../../../../frames';
import { emptyHead, roleHead } from '../../../../people';

export const scene = part(
  110,
  110,
  emptyHead(110, 0, 0),
  roleHead('head', 110),
  image('ui/cn/jjcTeam/duizhang.png', { var: 'imgCaptain', x: 27, y: -4, width: 56, height: 28 }),
);
