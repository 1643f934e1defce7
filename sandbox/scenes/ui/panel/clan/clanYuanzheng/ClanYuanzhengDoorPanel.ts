import { redDot } from '../../../../assistants';
import { box, frame, image, label, page, pale } from '../../../../frames';

const doors = [
  ['盂兰盆会', '每日24:00重置'],
  ['门派争锋', '每日0点至21点开启'],
  ['敬请期待', '暂未开放'],
];

export const scene = page(
  { title: '远征', back: 'btnBack' },
  ...doors.map(([title, time], index) =>
    box(
      { var: `door${index + 1}`, centerX: 0, y: 150 + index * 300, width: 640, height: 270 },
      image(`ui/com/clanYuanzheng/men_${index + 1}.jpg`, { width: 640, height: 270 }),
      frame('strip', { x: 0, y: 180, width: 640, height: 80 }),
      label(title, { centerX: 0, y: 184, fontSize: 34, font: 'MyFont', color: pale.title }),
      label(time, { centerX: 0, y: 226, color: pale.text }),
      ...(index < 2 ? [redDot(`red${index + 1}`, { x: 610, y: -6 })] : []),
    ),
  ),
);
