import { box, brush, button, frame, image, label, pale, view } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';

export const scene = view(
  image('', { var: 'imgGround', top: 92, bottom: 0, width: 720, alpha: 0.3 }),
  box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 360, y: 720, scaleX: 0.8, scaleY: 0.8 }),
  image('', { var: 'imgCamp', x: 40, y: 120, width: 110, height: 110 }),
  box(
    { bottom: 130, width: 720, height: 400 },
    frame('tip', { x: 30, width: 660, height: 280 }),
    upTo(
      '老君已根据您的最强阵容，把您分配到仙家赛区',
      label('', { var: 'txtZone', x: 60, y: 34, width: 600, align: 'center', fontSize: 24, color: pale.title }),
    ),
    upTo(
      '距离比赛开始：47:59:59',
      label('', { var: 'txtTime', x: 60, y: 82, width: 600, align: 'center', color: pale.text }),
    ),
    ...inOnePlace(
      button('btnSign', '报名', { y: 146, centerX: 0 }),
      image('ui/cn/sanjieTop/font_yibaoming.png', { var: 'imgSigned', y: 130, centerX: 0, width: 160, height: 100 }),
      label('您未达到参赛条件', { var: 'txtRefused', y: 166, centerX: 0, fontSize: 30, font: brush, color: '#e0725f' }),
    ),
    button('btnHero', '英雄排行', { x: 24, y: 304 }, { color: 'green' }),
    button('btnTeam', '布阵', { x: 257, y: 304 }, { color: 'green' }),
    button('btnReward', '奖励', { x: 490, y: 304 }, { color: 'green' }),
  ),
);
