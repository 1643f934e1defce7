/*
 * Fills the shared ranking reward scene with this arena's row module and a closing note.
 */
import { rankRewards } from '../../../arenas';
import { label } from '../../../frames';

/**
 * The note is one sentence in two colours. Thirteen characters at size 20 run from 212 to about
 * 472, and the second label starts at 478, so a new wording needs a new x.
 */
export const scene = rankRewards({
  row: 'module/arena/ArenaRewardItem',
  more: [
    label('活动结束结算后，奖励将通过', { x: 212, y: 784, fontSize: 20 }),
    label('邮件发送', { x: 478, y: 784, fontSize: 20, color: '#508769' }),
  ],
});
