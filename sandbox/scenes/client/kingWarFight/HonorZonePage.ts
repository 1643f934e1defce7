import { podium } from '../../contests';
import { box, label, list, pale, view } from '../../frames';
import { upTo } from '../../hints';

const rank = { runtime: 'module/comp/rank/RankRow', width: 640, height: 96 };

export const scene = view(
  box({ var: 'boxBest', width: 720, height: 620 }, ...podium(20, 90)),
  box(
    { var: 'boxSide', width: 720, top: 0, bottom: 0, mouseThrough: true },
    upTo('历史最高：未上榜', label('', { var: 'txtBest', y: 622, centerX: 0, fontSize: 24, color: pale.title })),
    list({ var: 'list', centerX: 0, top: 660, bottom: 230, width: 640, spaceY: 6 }, box(rank)),
    box({ var: 'own', ...rank, centerX: 0, bottom: 122 }),
  ),
);
