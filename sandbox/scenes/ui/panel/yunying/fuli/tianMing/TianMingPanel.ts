import { redDot } from '../../../../../assistants';
import { eventPage, timeLine } from '../../../../../days';
import { box, brush, button, frame, image, ink, label } from '../../../../../frames';
import { inOnePlace, upTo } from '../../../../../hints';
import { slot, slotRow } from '../../../../../items';
import { sideButton } from '../../../../../rewards';

const outline = { stroke: 4, strokeColor: '#231a12' };
const line = { width: 190, align: 'center', ...outline } as const;

/** Up a winding path, the later ones further away. */
const places = [
  [180, 700, 1],
  [440, 640, 0.9],
  [590, 500, 0.8],
  [400, 410, 0.7],
  [210, 340, 0.65],
  [380, 240, 0.6],
];

const ball = ([x, y, scale]: number[], index: number) =>
  box(
    {
      var: `ball${index + 1}`,
      x,
      y,
      width: 190,
      height: 210,
      anchorX: 0.5,
      anchorY: 0.5,
      scaleX: scale,
      scaleY: scale,
    },
    image('ui/com/fuli/tianMing/icon_yuanqiu.png', { name: 'imgBall', width: 190, height: 190 }),
    slot({ name: 'grid', x: 45, y: 46, scaleX: 0.9, scaleY: 0.9 }),
    upTo('120级', label('', { name: 'txtLv', y: 4, font: brush, fontSize: 32, color: '#f7dc8c', ...line })),
    upTo('剩余:1280', label('', { name: 'txtLeft', y: 168, fontSize: 26, color: '#fff6dc', ...line })),
    redDot('red', { name: 'red', x: 150, y: 20 }),
  );

export const scene = eventPage(
  '天命之争',
  'ui/cn/huodong/tianMing/bg1.jpg',
  image('', { var: 'imgAd', x: 20, y: 146, width: 200, height: 118 }),
  timeLine(),
  sideButton('btnRank', '排行榜', 'ui/com/jiutian/btn_paihang.png', { x: 624, y: 120 }),
  ...places.map(ball),
  frame('window', { x: 8, width: 704, height: 270, bottom: 10 }),
  upTo(
    '等级达到120级 (120/120)',
    label('', {
      var: 'txtDesc',
      x: 96,
      bottom: 212,
      width: 550,
      fontSize: 26,
      color: ink.title,
      fit: true,
    }),
  ),
  slotRow('items', 4, { x: 50, bottom: 78, scaleX: 0.9, scaleY: 0.9 }),
  ...inOnePlace(
    box({ var: 'claim', runtime: 'module/comp/feature/ClaimButton', x: 506, bottom: 96, width: 150, height: 58 }),
    button('btnClosed', '已结束', { x: 506, bottom: 96, width: 150, height: 58 }, { small: true }),
  ),
);
