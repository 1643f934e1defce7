import { eventPage, timeLine } from '../../../../../days';
import { button, frame, html, ink, label } from '../../../../../frames';
import { upTo } from '../../../../../hints';
import { slot } from '../../../../../items';
import { sideButton } from '../../../../../rewards';

/** Round the wishing tree. */
const places = [
  [305, 330],
  [120, 400],
  [490, 400],
  [70, 560],
  [540, 560],
  [200, 680],
  [410, 680],
];

const middle = { x: 60, width: 600, align: 'center' } as const;

export const scene = eventPage(
  '许愿灵树',
  'ui/com/huodong/qiYuan/qy_bg_gaoji.jpg',
  timeLine(),
  sideButton('btnRule', '规则', 'ui/com/jiutian/btn_guize.png', { x: 632, y: 110 }),
  frame('row', { x: 150, y: 168, width: 420, height: 84 }),
  upTo(
    '诚心许愿，七件宝物必得其一，集齐之后另换新的',
    label('', {
      var: 'txtBubble',
      x: 170,
      y: 182,
      width: 380,
      height: 58,
      align: 'center',
      valign: 'middle',
      wordWrap: true,
      fontSize: 20,
      color: ink.text,
    }),
  ),
  ...places.map(([x, y], index) => slot({ var: `grid${index + 1}`, x, y })),
  frame('row', { x: 60, y: 816, width: 600, height: 128 }),
  upTo('每日累充648元可获1次许愿机会', html({ var: 'txtRule', y: 836, ...middle })),
  upTo('剩余许愿次数：12', html({ var: 'txtLeft', y: 872, ...middle })),
  upTo('当前轮次：10/10', html({ var: 'txtRound', y: 904, ...middle })),
  button('btnWish', '许愿', { x: 257, y: 966 }),
);
