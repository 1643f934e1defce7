/*
 * Builds a rank reward popup with season rewards first, plus a delivery note.
 */
import { rankRewards } from '../../../../arenas';
import { html } from '../../../../frames';
import { upTo } from '../../../../hints';

export const scene = rankRewards({
  tabs: ['赛季奖励', '每日奖励'],
  more: [upTo('赛季结束后通过邮件发送', html({ var: 'txtNote', x: 296, y: 782, width: 300, align: 'right' }))],
});
