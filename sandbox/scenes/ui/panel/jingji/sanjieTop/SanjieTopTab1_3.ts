import { box, brush, button, image, label, list, pale, view } from '../../../../frames';
import { headRow } from '../../../../heroes';
import { inOnePlace, upTo } from '../../../../hints';
import { roleHead } from '../../../../people';

/** One of the two who fight for points, with his heroes and pets. */
const fighter = (name: string, x: number) =>
  box(
    { var: name, x, y: 10, width: 330, height: 230 },
    roleHead('head', 92, { x: 0, y: 0 }),
    upTo('第100名', label('', { name: 'txtRank', x: 104, y: 0, width: 110, fontSize: 20, color: '#f0d9a0' })),
    label('', { name: 'txtName', fit: true, x: 104, y: 28, width: 186, height: 30, fontSize: 24, color: pale.title }),
    upTo('38600000', label('', { name: 'txtPower', x: 104, y: 62, width: 220, fontSize: 20, color: pale.text })),
    headRow('team', 6, { x: 0, y: 106, scaleX: 0.42, scaleY: 0.42 }),
    box({ name: 'pets', runtime: 'module/comp/contest/PetRow', x: 0, y: 176, width: 200, height: 46 }),
  );

const selection = box(
  { var: 'boxSelect', top: 196, left: 0, right: 0, bottom: 200 },
  fighter('boxLeft', 16),
  fighter('boxRight', 374),
  ...inOnePlace(
    upTo(
      '战斗',
      label('', {
        var: 'txtStamp',
        x: 342,
        y: 78,
        width: 60,
        align: 'center',
        fontSize: 28,
        font: brush,
        color: '#e0a35a',
        stroke: 3,
        pivotX: 30,
        pivotY: 18,
      }),
    ),
    label('已结束', {
      var: 'txtDone',
      x: 312,
      y: 60,
      width: 60,
      align: 'center',
      fontSize: 20,
      font: brush,
      color: pale.faint,
    }),
  ),
  box(
    { var: 'boxCd', x: 312, y: 190, width: 60, height: 40 },
    upTo('3599', label('', { var: 'txtCd', width: 60, align: 'center', fontSize: 24, color: pale.title })),
  ),
  upTo('我的战绩：10胜10负', label('', { var: 'txtScore', x: 40, y: 254, width: 300, color: pale.title })),
  upTo('第10/10轮', label('', { var: 'txtRound', x: 480, y: 254, width: 200, align: 'right', color: pale.title })),
  list(
    { var: 'listBoard', x: 40, top: 292, bottom: 110, width: 640, spaceY: 6 },
    box({ runtime: 'module/comp/rank/RankRow', width: 640, height: 96 }),
  ),
  box({ var: 'own', runtime: 'module/comp/rank/RankRow', x: 40, bottom: 0, width: 640, height: 96 }),
);

const knockout = box(
  { var: 'boxFights', top: 196, left: 0, right: 0, bottom: 200 },
  list(
    { var: 'listFights', x: 80, top: 50, bottom: 0, width: 560, spaceY: 8 },
    box({ runtime: 'module/comp/contest/DuelRow', width: 560, height: 148 }),
  ),
  box(
    { var: 'boxOut', width: 720, height: 40 },
    upTo(
      '很遗憾，您已止步于[仙家赛区16强]!',
      label('', { var: 'txtOut', width: 720, align: 'center', fontSize: 24, color: '#e0725f' }),
    ),
  ),
);

export const scene = view(
  image('', { var: 'imgZone', y: 96, centerX: 0, width: 520, height: 84 }),
  image('', { var: 'imgCamp', x: 112, y: 106, width: 60, height: 60 }),
  upTo(
    '仙家预选赛第一轮',
    label('', { var: 'txtZone', y: 104, centerX: 0, fontSize: 28, font: brush, color: pale.title }),
  ),
  upTo('准备阶段：23:59:59', label('', { var: 'txtPhase', y: 142, centerX: 0, fontSize: 20, color: pale.text })),
  ...inOnePlace(selection, knockout),
  ...inOnePlace(button('btnTeam', '布阵', { bottom: 118, centerX: 0 }, { color: 'green' }), [
    button('btnRecord', '战斗记录', { bottom: 118, x: 110 }, { color: 'green' }),
    button('btnReward', '奖励', { bottom: 118, x: 404 }),
  ]),
);
