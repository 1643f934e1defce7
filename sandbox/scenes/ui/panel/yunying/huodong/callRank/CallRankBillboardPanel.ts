import { element } from '../../../../../../../src/engine/scene/builder';
import { ranking } from '../../../../../eventBoards';
import { closeHint, dialog, view } from '../../../../../frames';

export const scene = view(
  closeHint(),
  dialog(
    { width: 640, height: 1000, title: '排行榜' },
    ranking({ y: 96, height: 750 }),
    element('Box', { var: 'own', runtime: 'module/comp/rank/RankRow', x: 30, y: 862, width: 580, height: 96 }),
  ),
);
