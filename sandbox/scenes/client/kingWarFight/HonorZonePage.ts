import { element } from '../../../../src/engine/scene/builder';
import { podium } from '../../contests';
import { label, pale, view } from '../../frames';
import { upTo } from '../../hints';

const rank = { runtime: 'module/comp/rank/RankRow', width: 640, height: 96 };

export const scene = view(
  element('Box', { var: 'boxBest', width: 720, height: 620 }, ...podium(20, 90)),
  element(
    'Box',
    { var: 'boxSide', width: 720, top: 0, bottom: 0, mouseThrough: true },
    upTo('历史最高：未上榜', label('', { var: 'txtBest', y: 622, centerX: 0, fontSize: 24, color: pale.title })),
    element('List', { var: 'list', centerX: 0, top: 660, bottom: 230, width: 640, spaceY: 6 }, element('Box', rank)),
    element('Box', { var: 'own', ...rank, centerX: 0, bottom: 122 }),
  ),
);
