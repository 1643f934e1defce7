import { redDot } from '../../../assistants';
import { signButton } from '../../../draws';
import { box, brush, frame, image, label, pale, tickBox, view } from '../../../frames';
import { upTo } from '../../../hints';
import { count, figure, priced, ruleButton } from '../../../summons';

export const scene = view(
  image('ui/com/drawCard/icon_jianzhu2.png', { centerX: 0, y: 330, width: 440, height: 560 }),
  ...['figure1', 'figure2', 'figure3'].map((name) => figure(name)),
  image('ui/cn/drawCard/frame_des_1.png', { var: 'imgDes', centerX: 0, y: 120 }),
  count('numTicket', 40),
  count('numJade', 216),
  ruleButton('btnRule'),
  signButton('btnRecommend', '推荐阵容', 'ui/com/drawCard/icon_zhenrong.png', 'redRecommend', { x: 604, y: 300 }),
  signButton('btnOffer', '特惠', 'ui/com/drawCard/icon_libao.png', '', { x: 604, y: 434 }),
  box(
    { var: 'boxScore', x: 20, y: 300, width: 116, height: 272 },
    frame('tip', { width: 116, height: 272 }),
    label('积分召唤', { width: 116, y: 24, align: 'center', fontSize: 20, color: pale.title }),
    image('ui/com/common/cm_progressbg.png', { x: 49, y: 58, width: 18, height: 143, sizeGrid: '7,0,7,0' }),
    // The bar shows its upper part, and fills from below.
    image('ui/com/drawCard/progress_jifen.png', {
      ...{ var: 'imgScore', x: 49, y: 201, width: 18, height: 143, scaleY: -1 },
    }),
    upTo('400/400', label('', { var: 'txtScore', x: 4, y: 212, width: 108, align: 'center', color: pale.text })),
    redDot('redScore', { x: 94, y: -6 }),
    box(
      { var: 'boxFull', x: 58, y: 128, width: 84, height: 40, pivotX: 42, pivotY: 20 },
      image('ui/com/common/cm_btn_hong2.png', { width: 84, height: 40, sizeGrid: '20,46,20,46' }),
      label('已满', { width: 84, height: 40, align: 'center', valign: 'middle', font: brush, color: '#fff3d6' }),
    ),
  ),
  upTo(
    '免费:01:59:59',
    label('', { var: 'txtFree', x: 70, bottom: 306, width: 250, align: 'center', color: '#3f7450' }),
  ),
  ...priced('btnOne', '召唤一次', 1, 'redOne', { x: 70, bottom: 170 }),
  ...priced('btnTen', '召唤十次', 2, 'redTen', { x: 400, bottom: 170 }),
  box(
    { x: 275, bottom: 116, width: 170, height: 40, mouseThrough: true },
    frame('field', { width: 170, height: 40 }),
    tickBox('ckbSkip', '跳过动画', { x: 16, y: 4, labelColors: pale.text }),
  ),
);
