import { phaseBar } from '../../contests';
import { bar, box, button, frame, image, label, pale, view } from '../../frames';
import { upTo } from '../../hints';

const bet = (side: number, x: number) => [
  button(`btnBet${side}`, '竞猜', { x, y: 86 }),
  image('client/com/common/img_gou.png', { var: `imgBet${side}`, x: x - 10, y: 74, width: 44, height: 44 }),
  label('赔率：', { x: x + 40, y: 18, fontSize: 24, color: pale.text }),
  upTo('19.99', label('', { var: `txtOdds${side}`, x: x + 108, y: 18, width: 90, fontSize: 24, color: pale.title })),
];

export const scene = view(
  phaseBar({ centerX: 0, y: 96 }),
  label('本场比赛为三盘两胜制', { y: 180, centerX: 0, fontSize: 20, color: pale.faint }),
  box({ var: 'pair', runtime: 'module/kingWarFight/FightPair', y: 222, width: 720, height: 400 }),
  box(
    { var: 'boxBets', x: 30, y: 626, width: 660, height: 176 },
    frame('tip', { width: 660, height: 176 }),
    ...bet(1, 40),
    ...bet(2, 414),
    ...bar('imgBar', { x: 200, y: 56, width: 261, height: 20 }),
  ),
  button('btnPreview', '预览阵营', { x: 100, y: 816, width: 230 }, { color: 'green' }),
  button('btnMine', '竞猜记录', { x: 390, y: 816, width: 230 }, { color: 'green' }),
  box({
    ...{ var: 'boxCheer', runtime: 'module/kingWarFight/CheerBox' },
    ...{ x: 30, top: 900, bottom: 120, width: 660 },
  }),
);
