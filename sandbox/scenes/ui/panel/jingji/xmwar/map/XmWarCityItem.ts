import { box, button, image, ink, label, row } from '../../../../../frames';
import { inOnePlace, upTo } from '../../../../../hints';
import { roleHead } from '../../../../../people';

const side = (number: number) => [
  image('', { var: `imgFlag${number}`, x: (number - 1) * 70, width: 56, height: 56 }),
  upTo(
    '胜',
    label('', { var: `txtWon${number}`, x: (number - 1) * 70, y: 52, width: 56, align: 'center', color: '#f7dc80' }),
  ),
];
const star = (number: number) =>
  image('ui/com/combatEnd/xxmzzs_icon_hongxin.png', {
    ...{ var: `imgStar${number}`, x: -141 + number * 23, y: 48, width: 22, height: 22 },
  });

export const scene = row(
  660,
  116,
  ...inOnePlace(
    box(
      { var: 'boxTeam', width: 660, height: 116 },
      roleHead('head', 92, { x: 14, y: 12 }),
      label('', { var: 'txtName', x: 118, y: 24, width: 200, height: 30, fontSize: 24, color: ink.title }),
      upTo('1288.25万', label('', { var: 'txtPower', x: 118, y: 62, width: 104, fontSize: 20 })),
      box(
        { var: 'boxFlags', x: 340, y: 14, width: 130, height: 90 },
        ...[1, 2].flatMap(side),
        ...[1, 2, 3, 4, 5].map((number) => star(number)),
      ),
      upTo('进攻', button('btnAct', '', { x: 506, y: 30, width: 140 }, { small: true })),
    ),
    label('', { var: 'txtEmpty', y: 42, width: 660, align: 'center', fontSize: 26, color: ink.faint }),
  ),
);
