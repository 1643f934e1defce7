import { contestHost } from '../../../contests';

export const scene = contestHost(
  '王者巅峰赛',
  ['我的比赛', '互动竞猜', '当前赛程'],
  'ui/com/kingWarFight/bg_saichang_dusk.jpg',
);
