import { boardTiers, ownRank, ownTitle, ranking } from '../../../../../eventBoards';
import { ink, label, pale, popup } from '../../../../../frames';
import { inOnePlace, upTo } from '../../../../../hints';
import { windowTabs } from '../../../../../rewards';

const place = { x: 44, width: 92, align: 'center', fit: true } as const;

export const scene = popup(
  { width: 640, height: 1060, title: '战力冲榜', titleName: 'txtTitle' },
  windowTabs('tab', ['战力排行', '排行奖励'], { y: 96, centerX: 0 }),
  ...inOnePlace(ranking({ y: 168, height: 722 }), boardTiers({ y: 168, height: 646 })),
  ownTitle(904, { var: 'txtOwn' }),
  ...ownRank(904),
  label('我的排名', { ...place, y: 922, fontSize: 18, color: pale.faint }),
  upTo('未上榜', label('', { ...place, var: 'txtRank', y: 946, fontSize: 30, color: pale.title })),
  label('活动结算之后通过邮件发放', { var: 'txtTip', y: 1006, centerX: 0, fontSize: 18, color: ink.faint }),
);
