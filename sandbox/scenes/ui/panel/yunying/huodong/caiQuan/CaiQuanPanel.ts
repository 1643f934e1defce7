import { eventPage, timeLine } from '../../../../../days';
import { box, brush, button, frame, image, label, pale } from '../../../../../frames';
import { inOnePlace, upTo } from '../../../../../hints';
import { signButton } from '../../../../../people';

const hands = Object.entries({ btnScissors: 'jiandao', btnRock: 'shitou', btnPaper: 'bu' }).map(
  ([button, name], index) =>
    box(
      { var: button, x: 220 * index, width: 180, height: 230 },
      image('ui/com/common/cm_select_yuan.png', { width: 180, height: 180 }),
      image(`ui/com/huodong/caiQuan/icon_${name}.png`, { x: 30, y: 30, width: 120, height: 120 }),
      image('', { name: 'imgCost', x: 46, y: 188, width: 36, height: 36 }),
      upTo('100', label('', { name: 'txtCost', x: 90, y: 194, width: 80, color: pale.title, stroke: 3 })),
    ),
);

export const scene = eventPage(
  '猜拳',
  'res/image/com/huodong/guoQing/6.jpg',
  box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 360, y: 700 }),
  timeLine(),
  signButton('btnRules', 'ui/com/common/cm_btn_wenhao.png', 56, { x: 648, y: 24 }),
  button('btnRewards', '奖励预览', { x: 546, y: 150 }, { small: true, color: 'yellow' }),
  frame('tip', { x: 30, y: 150, width: 270, height: 110 }),
  upTo(
    '来和我比试一番吧，看谁更胜一筹',
    label('', { var: 'txtBubble', x: 56, y: 172, width: 218, height: 68, wordWrap: true, color: pale.title }),
  ),
  frame('strip', { x: 0, y: 716, width: 720, height: 260 }),
  ...inOnePlace(
    box({ var: 'hands', x: 50, y: 730, width: 620, height: 230 }, ...hands),
    box(
      { var: 'boxOutcome', x: 210, y: 726, width: 300, height: 240 },
      image('', { var: 'imgHand', x: 70, width: 160, height: 160 }),
      upTo(
        '胜利',
        label('', {
          var: 'txtOutcome',
          y: 172,
          width: 300,
          align: 'center',
          font: brush,
          fontSize: 52,
          color: pale.title,
          stroke: 4,
        }),
      ),
    ),
  ),
  button('btnChat', '聊天', { x: 130, y: 1000 }, { color: 'green' }),
  button('btnShare', '分享', { x: 384, y: 1000 }),
);
