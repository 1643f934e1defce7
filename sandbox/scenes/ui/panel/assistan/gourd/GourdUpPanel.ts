import { arrowRight, homeButton, redDot } from '../../../../assistants';
import { brush, button, frame, html, image, ink, label, list, pale, tickBox, view } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { box, rules, signButton } from '../../../../roots';

const middle = { align: 'center', valign: 'middle' } as const;
const heading = { font: brush, fontSize: 27, color: ink.title } as const;

const line = (number: 1 | 2) => [
  ...inOnePlace(
    upTo('气血+12345', label('', { var: `txtNow${number}`, x: 30, y: 62 + 34 * number - 34 })),
    arrowRight(`imgNext${number}`, { x: 250, y: 64 + 34 * number - 34, width: 30, height: 26 }),
    upTo('气血+12345', label('', { var: `txtNext${number}`, x: 330, y: 62 + 34 * number - 34, color: '#508769' })),
  ),
];

export const scene = view(
  image('', { var: 'imgBg', width: 720, height: 1680, centerX: 0, centerY: 0 }),
  box('num', { runtime: 'module/comp/item/ItemNum', width: 151, height: 39, x: 284, y: 22 }),
  rules,
  image('', { var: 'imgTitle', x: 180, y: 84, width: 360, height: 76 }),
  label('', {
    var: 'txtName',
    x: 190,
    y: 90,
    width: 340,
    height: 60,
    fit: true,
    font: brush,
    fontSize: 40,
    color: pale.title,
    ...middle,
  }),
  image('', { var: 'imgPhase', x: 60, y: 190, width: 150, height: 56 }),
  upTo(
    '圣品三阶',
    label('', { var: 'txtPhase', x: 60, y: 194, width: 150, height: 48, fontSize: 25, fit: true, ...middle }),
  ),
  image('', { var: 'imgLv', x: 510, y: 190, width: 150, height: 56 }),
  upTo('60级', label('', { var: 'txtLv', x: 510, y: 194, width: 150, height: 48, fontSize: 27, ...middle })),
  image('', { var: 'imgIcon' }),
  box(
    '',
    { width: 720, height: 440, centerX: 0, bottom: 126, mouseThrough: true },
    frame('window', { x: 8, width: 704, height: 440 }),
    box(
      '',
      { x: 60, y: 34, width: 600, height: 250, mouseThrough: true },
      label('等级属性', { x: 0, y: 12, ...heading }),
      ...line(1),
      ...line(2),
      label('品质属性', { x: 0, y: 140, ...heading }),
      signButton('btnQuality', 'fangda', { x: 122, y: 132, width: 44, height: 44 }),
      upTo(
        '战斗开始时，收走敌方怒气最高者五十点怒气。',
        html({ var: 'txtQuality', x: 30, y: 184, width: 560, height: 66, fit: true, color: '#685031', leading: 6 }),
      ),
    ),
    ...inOnePlace(
      box(
        '',
        { x: 60, y: 296, width: 600, height: 120, mouseThrough: true },
        box(
          'boxCost',
          { x: 230, y: 0, width: 150, height: 40 },
          image('', { var: 'imgCost', width: 40, height: 40 }),
          upTo('9999万', label('', { var: 'txtPrice', x: 46, height: 40, valign: 'middle', fontSize: 24 })),
        ),
        tickBox('ckbMore', '连升多级', { x: 430, y: 62 }),
        button('btnUp', '连升5级', { x: 197, y: 44 }),
        redDot('redUp', { x: 382, y: 38 }),
      ),
      upTo(
        '同类葫芦提升至60级后才可升级',
        label('', { var: 'txtTip', x: 60, y: 316, width: 600, height: 60, color: '#9b4e41', ...middle }),
      ),
    ),
  ),
  signButton('btnBack', 'fanhui', { x: 14, bottom: 14, width: 84, height: 84 }),
  list(
    { var: 'list', x: 276, width: 331, height: 114, bottom: 6, repeatY: 1, spaceX: 11, direction: 'horizontal' },
    box('', { runtime: 'module/assistan/gourd/GourdUpItem', width: 103, height: 114 }),
  ),
  homeButton,
);
