import { boardTiers, ownRank, ranking } from '../../../../../eventBoards';
import { closeHint, dialog, ink, label, view } from '../../../../../frames';
import { inOnePlace, upTo } from '../../../../../hints';
import { windowTabs } from '../../../../../rewards';

export const scene = view(
  closeHint(),
  dialog(
    { width: 640, height: 1060, title: '战力冲榜', titleName: 'txtTitle' },
    windowTabs('tab', ['战力排行', '排行奖励'], { y: 96, centerX: 0 }),
    ...inOnePlace(ranking({ y: 168, height: 646 }), boardTiers({ y: 168, height: 646 })),
    label('我的排名', { x: 50, y: 830 }),
    upTo('未上榜', label('', { var: 'txtRank', x: 50, y: 860, width: 110, fontSize: 24, color: ink.title })),
    ...ownRank(904),
    label('活动结算之后通过邮件发放', { var: 'txtTip', y: 1006, centerX: 0, fontSize: 18, color: ink.faint }),
  ),
);
