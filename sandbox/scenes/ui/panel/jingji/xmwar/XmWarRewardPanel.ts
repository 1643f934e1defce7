import { rowList } from '../../../../arenas';
import { dialogTabs } from '../../../../contests';
import { html, popup } from '../../../../frames';
import { upTo } from '../../../../hints';

export const scene = popup(
  { width: 640, height: 930, title: '晋级奖励', titleName: 'txtTitle' },
  dialogTabs(['须弥冠军', '须弥亚军', '须弥季军']),
  upTo('比赛结束后，奖励邮件发送', html({ var: 'txtNote', x: 60, y: 162, width: 520, align: 'center' })),
  rowList('list', 'module/comp/contest/TierRow', 104, { y: 204, height: 686 }),
);
