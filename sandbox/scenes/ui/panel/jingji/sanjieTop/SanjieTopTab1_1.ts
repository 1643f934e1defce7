import { podium } from '../../../../contests';
import { button, frame, image, label, pale, view } from '../../../../frames';
import { upTo } from '../../../../hints';

const camp = (place: number, x: number, y: number) =>
  image('', { var: `imgCamp${place}`, x, y, width: 56, height: 56 });

export const scene = view(
  ...podium(20, 300),
  camp(2, 102, 820),
  camp(1, 332, 760),
  camp(3, 562, 820),
  frame('strip', { bottom: 300, centerX: 0, width: 520, height: 96 }),
  label('下届开启时间', { bottom: 350, centerX: 0, fontSize: 24, color: pale.text }),
  upTo('12月31日 23:59', label('', { var: 'txtTime', bottom: 308, centerX: 0, fontSize: 30, color: pale.title })),
  button('btnReward', '奖励', { bottom: 180, centerX: 0 }),
);
