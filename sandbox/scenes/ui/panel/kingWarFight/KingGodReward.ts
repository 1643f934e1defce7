import { dialogTabs } from '../../../contests';
import { box, list, popup } from '../../../frames';
import { inOnePlace } from '../../../hints';

const rank = { runtime: 'module/comp/rank/RankRow', width: 580, height: 96 };
const tier = { runtime: 'module/comp/contest/TierRow', width: 560, height: 104 };

export const scene = popup(
  { width: 680, height: 960, title: '王者奖励' },
  dialogTabs(['排行', '奖励']),
  ...inOnePlace(
    [
      list({ var: 'listRanks', x: 50, y: 166, width: 580, height: 620, spaceY: 6 }, box(rank)),
      box({ var: 'own', ...rank, x: 50, y: 806 }),
    ],
    [
      list({ var: 'listTiers', x: 60, y: 166, width: 560, height: 620, spaceY: 8 }, box(tier)),
      box({ var: 'ownTier', ...tier, x: 60, y: 800 }),
    ],
  ),
);
