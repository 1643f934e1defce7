import { element } from '../../../../../src/engine/scene/builder';
import { dialogTabs } from '../../../contests';
import { closeHint, dialog, view } from '../../../frames';
import { inOnePlace } from '../../../hints';

const rank = { runtime: 'module/comp/rank/RankRow', width: 580, height: 96 };
const tier = { runtime: 'module/comp/contest/TierRow', width: 560, height: 104 };

export const scene = view(
  closeHint(),
  dialog(
    { width: 680, height: 960, title: '王者奖励' },
    dialogTabs(['排行', '奖励']),
    ...inOnePlace(
      [
        element('List', { var: 'listRanks', x: 50, y: 166, width: 580, height: 620, spaceY: 6 }, element('Box', rank)),
        element('Box', { var: 'own', ...rank, x: 50, y: 806 }),
      ],
      [
        element('List', { var: 'listTiers', x: 60, y: 166, width: 560, height: 620, spaceY: 8 }, element('Box', tier)),
        element('Box', { var: 'ownTier', ...tier, x: 60, y: 800 }),
      ],
    ),
  ),
);
