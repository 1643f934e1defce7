import { signButton } from '../../../draws';
import { box, brush, frame, image, label, pale, tappable, view } from '../../../frames';
import { upTo } from '../../../hints';
import { count, figure, priced, ruleButton } from '../../../summons';

const camp = (number: number, name: string, x: number, y: number) => [
  figure(`figure${number}`, { x: x + 85, bottom: undefined, y: y + 125, scaleX: 0.62, scaleY: 0.62 }),
  tappable({
    ...{ var: `btnCamp${number}`, skin: 'ui/com/drawCard/zh_select_sanjie.png', x, y, width: 170, height: 58 },
    ...{ label: name, labelFont: brush, labelSize: 34, labelStroke: 3 },
  }),
];

export const scene = view(
  image('ui/cn/drawCard/frame_des_3_0.png', { var: 'imgDes', centerX: 0, y: 120 }),
  ...camp(5, '妖族', 60, 700),
  ...camp(4, '仙家', 275, 560),
  ...camp(6, '众生', 490, 700),
  count('numTicket', 40),
  count('numWish', 216),
  ruleButton('btnRule'),
  signButton('btnRecommend', '推荐阵容', 'ui/com/drawCard/icon_zhenrong.png', 'redRecommend', { x: 604, y: 800 }),
  signButton('btnShop', '祈愿坊市', 'ui/com/drawGift/icon_fangshi.png', '', { x: 480, y: 800 }),
  box(
    { x: 30, y: 820, width: 210, height: 76 },
    frame('tip', { width: 210, height: 76 }),
    image('', { var: 'imgWish', x: 12, y: 10, width: 56, height: 56 }),
    upTo('100/100', label('', { var: 'txtWish', x: 76, y: 12, width: 120, color: pale.text })),
    image('ui/com/common/cm_progressbg.png', { x: 78, y: 46, width: 70, height: 12 }),
    image('ui/com/common/cm_progress.png', { var: 'imgWishBar', x: 78, y: 46, width: 70, height: 12 }),
  ),
  ...priced('btnOne', '', 1, '', { x: 70, bottom: 150 }),
  ...priced('btnTen', '', 2, 'redTen', { x: 400, bottom: 150 }),
);
