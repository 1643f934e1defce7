import { image, view } from '../../../../../frames';
import { rewardList } from '../../../../../rewards';

export const scene = view(
  image('res/image/com/huodong/themetoken/taskBg_2.jpg', {
    ...{ var: 'imgBg', width: 720, height: 1680, centerX: 0, centerY: 0 },
  }),
  rewardList('list', { x: 80, top: 150, bottom: 130 }),
);
