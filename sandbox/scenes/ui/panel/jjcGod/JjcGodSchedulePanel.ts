import { bracket, pageTabs, phaseBar } from '../../../contests';
import { box, view } from '../../../frames';

export const scene = view(
  phaseBar({ runtime: 'module/jjcGod/JjcGodPhase', centerX: 0, y: 96 }),
  pageTabs('kindTab', ['小组赛', '决赛'], 150, 180),
  pageTabs(
    'tab',
    [...'天地玄黄宇宙洪荒'].map((name) => `${name}组`),
    84,
    238,
  ),
  bracket({ top: 300, bottom: 122 }),
  box({ var: 'third', runtime: 'module/comp/contest/Bracket', ...{ right: 4, centerY: 89, width: 168, height: 372 } }),
);
