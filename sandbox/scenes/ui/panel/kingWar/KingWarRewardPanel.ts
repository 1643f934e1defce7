import { dialogTabs } from '../../../contests';
import { box, ink, label, list, popup } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';

const tier = { runtime: 'module/comp/contest/TierRow', width: 560, height: 104 };

export const scene = popup(
  { width: 660, height: 980, title: '奖励' },
  dialogTabs(['段位任务', '赛季任务', '排名奖励']),
  upTo('我的积分：9999（赛季最高：9999）', label('', { var: 'txtScore', x: 50, y: 164, width: 560, color: ink.text })),
  upTo(
    '我的段位：至尊王者（赛季最高：至尊王者）',
    label('', { var: 'txtLv', x: 50, y: 196, width: 560, color: ink.text }),
  ),
  ...inOnePlace(
    list(
      { var: 'listTasks', x: 50, y: 234, width: 560, height: 690, spaceY: 8 },
      box({ runtime: 'module/kingWar/KingWarRewardItem', width: 560, height: 148 }),
    ),
    [
      list({ var: 'listRanks', x: 50, y: 234, width: 560, height: 530, spaceY: 8 }, box(tier)),
      box(
        { var: 'boxOwn', x: 50, y: 776, width: 560, height: 150 },
        upTo('我的排名：未上榜', label('', { var: 'txtRank', y: 6, width: 560, color: ink.title })),
        box({ var: 'own', ...tier, y: 40 }),
      ),
    ],
  ),
);
