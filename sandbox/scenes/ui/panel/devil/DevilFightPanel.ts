import { box, brush, button, frame, image, ink, label, pale, popup, tickBox } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { slotRow } from '../../../items';
import { roleHead } from '../../../people';

const bar = { x: 199, y: 0, width: 262, height: 18, sizeGrid: '0,15,0,15' };
const rank = (number: number) =>
  box({
    var: `top${number}`,
    runtime: 'module/comp/rank/RankRow',
    x: 40,
    y: 442 + (number - 1) * 100,
    width: 580,
    height: 96,
  });

export const scene = popup(
  { width: 660, height: 1060, title: '', titleName: 'txtName' },
  frame('tip', { x: 40, y: 96, width: 580, height: 300 }),
  box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 180, y: 372 }),
  image('ui/cn/devil/font_yijisha.png', { var: 'imgKilled', x: 90, y: 220, width: 180, height: 74 }),
  label('击杀奖励', { x: 350, y: 128, font: brush, fontSize: 26, color: pale.title }),
  slotRow('rewards', 4, { x: 340, y: 184, scaleX: 0.5, scaleY: 0.5 }),
  button('btnRank', '排行', { x: 408, y: 300, width: 150 }, { small: true, color: 'green' }),
  label('伤害排行', { centerX: 0, y: 404, font: brush, fontSize: 26, color: ink.title }),
  rank(1),
  rank(2),
  rank(3),
  ...inOnePlace(
    box(
      { var: 'boxFight', y: 770, width: 660, height: 240 },
      image('ui/com/common/sjtj_progressbg_shuju.png', bar),
      image('ui/com/common/sjtj_progress_jiaxue.png', { var: 'imgHp', ...bar }),
      upTo('100%', label('', { var: 'txtHp', x: 199, y: 22, width: 262, align: 'center', fontSize: 18 })),
      tickBox('ckbSkip', '跳过战斗', { x: 130, y: 60 }),
      upTo('剩余：5次', label('', { var: 'txtLeft', x: 400, y: 64 })),
      button('btnFight', '挑战', { centerX: 0, y: 130 }),
    ),
    box(
      { var: 'boxKiller', y: 770, width: 660, height: 200 },
      label('击杀者', { centerX: 0, y: 10, color: ink.faint }),
      roleHead('killer', 110, { x: 160, y: 50 }),
      label('', { var: 'txtKiller', x: 290, y: 72, width: 300, fontSize: 28, color: ink.title }),
      upTo('战力：1288万', label('', { var: 'txtKillerPower', x: 290, y: 116 })),
    ),
  ),
);
