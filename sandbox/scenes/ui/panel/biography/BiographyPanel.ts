/*
 * Lays out the biography page: a reward chest with its progress above, three tabs and a reward
 * list below.
 */
import { pageTitle, redDot } from '../../../assistants';
import { box, frame, image, label, view } from '../../../frames';
import { upTo } from '../../../hints';
import { rewardList } from '../../../rewards';

/**
 * Top of the lower window inside boxCenter; the upper window, the tabs and the list are measured
 * from it, so they move together.
 */
const HEAD = 537;

/**
 * Numbers start at 1, giving x 80, 244 and 408; tabs of 152 leave gaps of 12.
 */
const tab = (number: number) =>
  box({ var: `tab${number}`, runtime: 'module/biography/BiographyTab', x: 164 * number - 84, y: HEAD + 40 });

/**
 * Matches the bar's x and width to centre text on it; as const keeps align a literal type, not a
 * plain string.
 */
const middle = { x: 64, width: 241, align: 'center' } as const;
/**
 * Places the count over the bar, outlined to stay readable.
 */
const counter = { y: 156, fontSize: 18, color: '#fff6dc', stroke: 3, strokeColor: '#3a2a1c' };

/**
 * At a scale of 1.6 the chest box takes 592 by 352, which centres it in the 640 width. imgBar
 * comes after its background and covers the same area.
 */
export const scene = view(
  ...pageTitle('传记'),
  box(
    { var: 'boxCenter', x: 40, width: 640, height: 1000, mouseThrough: true },
    frame('window', { y: 96, width: 640, height: HEAD - 106 }),
    box(
      { var: 'boxChest', x: 24, y: 132, width: 370, height: 220, scaleX: 1.6, scaleY: 1.6 },
      image('ui/com/biography/img_baoxiang.png', { var: 'imgChest', x: 119, y: 20, width: 132, height: 132 }),
      image('ui/com/stove/progress_bg.png', { x: 64, y: 158, width: 241, height: 20 }),
      image('ui/com/stove/progress.png', { var: 'imgBar', x: 64, y: 158, width: 241, height: 20 }),
      upTo('120/180', label('', { var: 'txtCnt', ...middle, ...counter })),
      upTo('宝箱等级：88', label('', { var: 'txtLv', ...middle, y: 184, fontSize: 17 })),
      redDot('imgRed', { x: 232, y: 20 }),
    ),
    frame('window', { var: 'imgList', y: HEAD, width: 640, height: 628 }),
    ...[1, 2, 3].map(tab),
    rewardList('list', { y: HEAD + 162, height: 404 }),
  ),
);
