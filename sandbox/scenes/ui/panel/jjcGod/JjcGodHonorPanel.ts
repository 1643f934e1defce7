import { podium } from '../../../contests';
import { box, brush, button, frame, label, pale, view } from '../../../frames';
import { upTo } from '../../../hints';

const line = (name: string, longest: string, y: number) =>
  upTo(longest, label('', { var: name, x: 60, y, width: 600, align: 'center', fontSize: 22, color: pale.text }));

export const scene = view(
  box({ var: 'boxFx', x: 360, y: 470 }),
  ...podium(20, 200, 'module/jjcGod/JjcGodHonorItem'),
  box(
    { bottom: 130, width: 720, height: 390 },
    frame('tip', { x: 30, width: 660, height: 300 }),
    upTo('赛前竞猜', label('', { var: 'txtState', y: 24, centerX: 0, fontSize: 34, font: brush })),
    line('txtTime', '剩余时间：23时59分', 76),
    line('txtLast', '上届排名：第100名（历史最高：100）', 116),
    line('txtCond', '参赛条件：本服【试道大会】前64名自动参赛', 150),
    line('txtMine', '当前第100名，未达到参赛条件', 184),
    upTo('前往试道大会>', button('btnLink', '', { y: 224, centerX: 0, width: 260, height: 62 }, { small: true })),
    button('btnReward', '奖励', { x: 90, y: 312 }),
    button('btnTeam', '布阵 >', { x: 424, y: 312 }, { color: 'green' }),
  ),
);
