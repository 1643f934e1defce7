/*
 * Builds a contest host with three tabs over one background.
 */
import { contestHost } from '../../../../contests';

export const scene = contestHost('三界之巅', ['展厅', '赛程', '竞猜'], 'ui/com/sanjieTop/bg_saichang_night.jpg');
