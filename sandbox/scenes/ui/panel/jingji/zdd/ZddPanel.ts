import { redDot } from '../../../../assistants';
import { box, button, frame, label, page, pale } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { signButton } from '../../../../people';

/** The first seat stands alone, two below it, three below those; they grow smaller on the way. */
const places = [
  [235, 130, 1.08],
  [78, 470, 1],
  [412, 470, 1],
  [8, 800, 1],
  [245, 800, 1],
  [482, 800, 1],
];

const rank = (_: unknown, index: number) =>
  box(
    { y: 34 * index, width: 200, height: 30 },
    upTo('混元金仙', label('', { name: 'txtDesc', x: 14, fontSize: 18, color: pale.text })),
    upTo('前100名', label('', { name: 'txtRank', x: 104, width: 84, align: 'right', fontSize: 18, color: '#f0d9a0' })),
  );

export const scene = page(
  { title: '道台', back: 'btnClose', ground: 'ui/com/zdd/bg_zdd.jpg' },
  signButton('btnRule', 'ui/com/common/c_btn_wenhao.png', 56, { x: 646, y: 26 }),
  frame('tip', { x: 10, y: 100, width: 216, height: 132 }),
  box({ var: 'boxRanks', x: 18, y: 118, width: 200, height: 100 }, ...[0, 1, 2].map(rank)),
  ...inOnePlace(
    ...places.map(([x, y, scale], index) =>
      box({
        var: `seat${index + 1}`,
        runtime: 'module/jingji/zdd/ZddSeat',
        ...{ x, y, width: 230, height: 344, scaleX: scale, scaleY: scale },
      }),
    ),
  ),
  button('btnApply', '护法申请', { x: 540, bottom: 28, width: 160 }, { small: true }),
  redDot('imgRed', { x: 682, bottom: 70 }),
);
