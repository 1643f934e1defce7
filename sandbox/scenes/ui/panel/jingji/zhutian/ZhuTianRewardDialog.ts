import { dialogTabs, tierDialog } from '../../../../contests';

export const scene = tierDialog('奖励', 64, dialogTabs(['排名奖励', '战区奖励']));
