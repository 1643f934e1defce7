import { phaseBar } from '../../contests';
import { box, button, frame, label, pale, view } from '../../frames';
import { inOnePlace, upTo } from '../../hints';

export const scene = view(
  phaseBar({ centerX: 0, y: 96 }),
  label('本场比赛为三盘两胜制', { y: 180, centerX: 0, fontSize: 20, color: pale.faint }),
  ...inOnePlace(
    [
      box({ var: 'pair', runtime: 'module/kingWarFight/FightPair', y: 210, width: 720, height: 400 }),
      upTo('【您已止步16强】', label('', { var: 'txtOut', y: 614, centerX: 0, fontSize: 24, color: '#e0725f' })),
    ],
    box(
      { var: 'boxNotice', y: 330, width: 720, height: 130 },
      frame('tip', { x: 60, width: 600, height: 130 }),
      upTo(
        '您未能晋级本轮比赛\n可前往参与助威和竞猜玩法，赢得珍贵道具奖励',
        label('', {
          var: 'txtNotice',
          x: 80,
          y: 30,
          width: 560,
          align: 'center',
          leading: 12,
          fontSize: 22,
          color: pale.text,
        }),
      ),
    ),
  ),
  button('btnPreview', '预览阵营', { centerX: -145, y: 652, width: 230 }, { color: 'green' }),
  button('btnTeam', '我的布阵', { centerX: 145, y: 652, width: 230 }, { color: 'green' }),
  box({
    ...{ var: 'boxCheer', runtime: 'module/kingWarFight/CheerBox' },
    ...{ x: 30, top: 740, bottom: 120, width: 660 },
  }),
);
