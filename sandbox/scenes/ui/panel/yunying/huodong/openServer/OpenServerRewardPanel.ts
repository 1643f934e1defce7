import { boardTiers, ownPlace, ownRank, ownTitle, ranking } from '../../../../../eventBoards';
import { ink, label, popup } from '../../../../../frames';
import { inOnePlace } from '../../../../../hints';
import { windowTabs } from '../../../../../rewards';

export const scene = popup(
  { width: 640, height: 1060, title: '战力冲榜', titleName: 'txtTitle' },
  windowTabs('tab', ['战力排行', '排行奖励'], { y: 96, centerX: 0 }),
  ...inOnePlace(ranking({ y: 168, height: 722 }), boardTiers({ y: 168, height: 646 })),
  ownTitle(904, { var: 'txtOwn' }),
  ...ownRank(904),
  ...ownPlace(904),
  label('活动结算之后通过邮件发放', { var: 'txtTip', y: 1006, centerX: 0, fontSize: 18, color: ink.faint }),
);
