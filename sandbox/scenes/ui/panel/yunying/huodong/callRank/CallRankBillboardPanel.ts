import { ownPlace, ranking } from '../../../../../eventBoards';
import { box, popup } from '../../../../../frames';

export const scene = popup(
  { width: 640, height: 1000, title: '排行榜' },
  ranking({ y: 96, height: 750 }),
  box({ var: 'own', runtime: 'module/comp/rank/RankRow', x: 30, y: 862, width: 580, height: 96 }),
  ...ownPlace(862),
);
