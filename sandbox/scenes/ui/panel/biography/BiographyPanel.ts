import { element } from '../../../../../src/engine/scene/builder';
import { redDot } from '../../../assistants';
import { frame, image, label, view } from '../../../frames';
import { upTo } from '../../../hints';
import { rewardList } from '../../../rewards';

const tab = (number: number) =>
  element('Box', { var: `tab${number}`, runtime: 'module/biography/BiographyTab', x: 164 * number - 70, y: 276 });

export const scene = view(
  element(
    'Box',
    { var: 'boxCenter', x: 40, y: 120, width: 640, height: 1000, mouseThrough: true },
    frame('window', { width: 640, height: 250 }),
    element(
      'Box',
      { var: 'boxChest', x: 130, y: 10, width: 370, height: 230 },
      image('ui/com/biography/img_baoxiang.png', { var: 'imgChest', x: 120, y: 36, width: 130, height: 116 }),
      image('ui/com/stove/progress_bg.png', { x: 64, y: 160, width: 241, height: 22 }),
      image('ui/com/stove/progress.png', { var: 'imgBar', x: 64, y: 160, width: 241, height: 22 }),
      upTo(
        '120/180',
        label('', {
          var: 'txtCnt',
          x: 64,
          y: 158,
          width: 241,
          align: 'center',
          color: '#fff6dc',
          stroke: 3,
          strokeColor: '#3a2a1c',
        }),
      ),
      upTo('宝箱等级：88', label('', { var: 'txtLv', x: 64, y: 188, width: 241, align: 'center' })),
      redDot('imgRed', { x: 232, y: 30 }),
    ),
    frame('window', { var: 'imgList', y: 240, width: 640, height: 508 }),
    ...[1, 2, 3].map(tab),
    rewardList('list', { y: 394, height: 284 }),
  ),
);
