import { pageTitle } from '../../../../assistants';
import { bar, brush, button, frame, html, image, ink, label, pale, view } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { slotList } from '../../../../items';
import { box, emptyMark, endMark, rules, signButton } from '../../../../roots';
import { money } from '../../../../souls';
import { item } from '../../../../yufu';

const camps = [1, 2, 3].map((number) =>
  item(`camp${number}`, 'YufuGrid', { x: 8, y: 150 * number - 128, width: 230, height: 140 }),
);

const middle = { align: 'center', valign: 'middle' } as const;

const price = (name: string, x: number) => [
  image('', { var: `imgCost${name}`, x, y: 0, width: 40, height: 40 }),
  upTo('9999万', label('', { var: `txtPrice${name}`, x: x + 46, height: 40, valign: 'middle', fontSize: 24 })),
];

const strength = box(
  'boxQianghua',
  { width: 720, height: 500, bottom: 124, mouseThrough: true },
  frame('window', { x: 8, width: 704, height: 500 }),
  upTo('等级:100', label('', { var: 'txtLv', x: 60, y: 44, height: 36, font: brush, fontSize: 28, color: ink.title })),
  ...bar('imgExp', { x: 222, y: 50, width: 423, height: 24 }),
  upTo(
    '123456/123456',
    label('', {
      ...{ var: 'txtExp', x: 222, y: 47, width: 423, height: 30, ...middle },
      ...{ fontSize: 20, color: '#fff6dc', stroke: 2, strokeColor: '#4a3a2a' },
    }),
  ),
  box('attrUp', { runtime: 'module/comp/attrUp/AttrUp', x: 90, y: 104, width: 540, height: 130 }),
  image('ui/com/common/cm_line_tips.png', { x: 60, y: 250, width: 600, height: 10 }),
  ...inOnePlace(
    upTo('100级天赋:气血+123456,物理防御+1234', html({ var: 'txtTianfu', x: 60, y: 276, color: '#928f8a' })),
    signButton('btnTianfu', 'wenhao', { x: 620, y: 268, width: 44, height: 44 }),
  ),
  ...inOnePlace(
    box(
      'boxPair',
      { y: 336, width: 720, height: 124 },
      ...price('1', 154),
      button('btnUp1', '强化', { x: 112, y: 46 }, { color: 'green' }),
      ...price('10', 444),
      button('btnUp10', '强化十次', { x: 402, y: 46 }),
    ),
    box(
      'boxSingle',
      { y: 336, width: 720, height: 124 },
      box('boxPriceUp', { x: 300, width: 130, height: 40 }, ...price('Up', 0)),
      button('btnSingle', '前往炼制', { x: 257, y: 46 }),
    ),
    endMark('boxMax', '已满级', { x: 210, y: 356 }),
  ),
);

const bag = box(
  'boxBag',
  { width: 720, height: 500, bottom: 124, mouseThrough: true },
  frame('window', { x: 8, width: 704, height: 500 }),
  ...inOnePlace(
    slotList('list', { x: 66, y: 42, width: 590, height: 350, repeatX: 5, spaceX: 9, spaceY: 10 }),
    emptyMark('暂无玉符，快去炼制吧', { var: 'txtNone', x: 160, y: 170 }),
  ),
  ...inOnePlace(
    button('btnFenjie', '分解', { x: 112, y: 404 }, { color: 'green' }),
    button('btnLianzhi', '前往炼制', { x: 398, y: 404 }),
  ),
);

export const scene = view(
  image('ui/com/assistan/yufu/bg_yufu.jpg', { width: 720, height: 1680, centerX: 0, centerY: 0 }),
  ...pageTitle('玉符'),
  money('num1', 200),
  money('num2', 382),
  rules,
  box(
    '',
    { width: 720, height: 480, centerY: -250, mouseThrough: true },
    ...camps,
    box(
      '',
      { x: 240, width: 460, height: 480, mouseThrough: true },
      ...inOnePlace(
        box(
          'boxWorn',
          { width: 460, height: 480 },
          image('', { var: 'imgColor', x: 24, y: 20, width: 64, height: 64 }),
          image('', { var: 'imgIcon', x: 230, y: 239, anchorX: 0.5, anchorY: 0.5, width: 230, height: 230 }),
          image('', { var: 'imgCamp', x: 380, y: 24, width: 56, height: 56 }),
          signButton('btnView', 'fangda', { x: 384, y: 330 }),
          frame('strip', { x: 50, y: 396, width: 360, height: 72 }),
          label('', {
            var: 'txtName',
            x: 60,
            y: 398,
            width: 340,
            height: 36,
            ...middle,
            fontSize: 30,
            color: pale.title,
          }),
          upTo(
            '12阶 100级',
            label('', {
              var: 'txtPhase',
              x: 60,
              y: 434,
              width: 340,
              height: 30,
              ...middle,
              fontSize: 24,
              color: pale.text,
            }),
          ),
        ),
        box(
          'boxEmpty',
          { width: 460, height: 480 },
          image('res/image/com/assistan/yufu/btn/g1.png', { x: 130, y: 120, width: 200, height: 200, alpha: 0.6 }),
          frame('strip', { x: 50, y: 396, width: 360, height: 60 }),
          label('尚未佩戴玉符', { x: 60, y: 398, width: 340, height: 56, ...middle, fontSize: 28, color: pale.title }),
        ),
      ),
    ),
  ),
  ...inOnePlace(strength, bag),
);
