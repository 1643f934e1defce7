import { phaseBar } from '../../../../contests';
import { box, button, label, list, view } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';

export const scene = view(
  phaseBar({ runtime: 'module/jingji/zhutian/ZhuTianPhase', centerX: 0, y: 96 }),
  list(
    { var: 'list', centerX: 0, top: 196, bottom: 210, width: 560, spaceY: 8 },
    box({ runtime: 'module/comp/contest/DuelRow', width: 560, height: 148 }),
  ),
  ...inOnePlace(
    button('btnTeam', '布阵', { bottom: 120, centerX: 0 }, { color: 'green' }),
    box(
      { var: 'boxOut', bottom: 134, width: 720, height: 40 },
      upTo(
        '很遗憾，您已止步于[第一战区16强]!',
        label('', { var: 'txtOut', width: 720, align: 'center', fontSize: 24, color: '#e0725f' }),
      ),
    ),
  ),
);
