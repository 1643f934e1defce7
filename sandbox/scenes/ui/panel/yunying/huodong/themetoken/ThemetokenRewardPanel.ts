import { box, button, frame, image, label, pale, view } from '../../../../../frames';
import { inOnePlace, upTo } from '../../../../../hints';

/** Above the rewards that it is about. */
const heading = { x: 14, width: 220, fontSize: 20, color: pale.title, stroke: 4, fit: true };

export const scene = view(
  image('res/image/com/huodong/themetoken/bg_1.jpg', {
    ...{ var: 'imgBg', width: 720, height: 1680, centerX: 0, centerY: 0 },
  }),
  frame('strip', { x: 390, y: 108, width: 400, height: 40 }),
  upTo(
    '剩余时间：23天23时',
    label('', { var: 'txtTime', x: 420, y: 116, width: 276, align: 'right', color: pale.title }),
  ),
  frame('tip', { x: -20, width: 760, height: 500, bottom: 300 }),
  box({
    ...{ var: 'track', runtime: 'module/comp/feature/PassTrack' },
    ...{ x: 50, width: 660, height: 450, bottom: 326 },
  }),
  label('普通奖励', { ...heading, bottom: 656 }),
  upTo('仙令奖励', label('', { var: 'txtPaid', ...heading, bottom: 538 })),
  box({ var: 'bar', runtime: 'module/comp/feature/Rail', x: 11, width: 698, height: 12, bottom: 282 }),
  ...inOnePlace(button('btnUnlock', '解锁仙令', { centerX: 0, bottom: 170 })),
);
