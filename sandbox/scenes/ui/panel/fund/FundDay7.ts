import { box, brush, frame, html, image, ink, label, pale, view } from '../../../frames';
import { fundPage } from '../../../funds';
import { upTo } from '../../../hints';

const heading = { y: 366, align: 'center', font: brush, fontSize: 26, color: ink.title } as const;

export const scene = view(
  ...fundPage(
    // The places that the server and the client know are counted from above the page.
    box(
      { y: -282 },
      box(
        { var: 'boxStage', x: 30, y: 482, width: 340, height: 84 },
        frame('strip', { width: 340, height: 84 }),
        upTo('已达成三个阶段', html({ var: 'txtStage', x: 16, y: 14, width: 308, color: pale.title, lineHeight: 28 })),
      ),
    ),
    upTo('等级', label('', { var: 'txtTitle', x: 44, width: 150, fit: true, ...heading })),
    label('免费奖励', { x: 200, width: 150, ...heading }),
    label('购买后可领', { x: 420, width: 180, ...heading }),
    image('ui/com/common/icon_suo.png', { var: 'imgLock', x: 604, y: 362, width: 32, height: 36 }),
    box({
      ...{ var: 'track', runtime: 'module/comp/feature/PassTrack' },
      ...{ x: 44, width: 632, top: 406, bottom: 144 },
    }),
  ),
);
