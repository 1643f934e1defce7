import { bracket, pageTabs, phaseBar } from '../../../../contests';
import { box, list, view } from '../../../../frames';
import { inOnePlace } from '../../../../hints';

export const scene = view(
  phaseBar({ runtime: 'module/jingji/zhutian/ZhuTianPhase', centerX: 0, y: 96 }),
  box({ var: 'boxTitle', x: 656, y: 150, scaleX: 0.76, scaleY: 0.76 }),
  pageTabs('kindTab', ['淘汰赛', '决赛', '积分排名'], 150, 180),
  ...inOnePlace(
    [pageTabs('tab', ['一区', '二区', '三区', '四区'], 130, 238), bracket({ top: 300, bottom: 122 })],
    box(
      { var: 'boxRank', left: 0, right: 0, top: 238, bottom: 122 },
      pageTabs('rankTab', ['战区', '个人'], 150, 0),
      list(
        { var: 'listRank', centerX: 0, top: 66, bottom: 0, width: 640, spaceY: 6 },
        box({ runtime: 'module/comp/rank/RankRow', width: 640, height: 96 }),
      ),
    ),
  ),
);
