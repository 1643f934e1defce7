import { redDot } from '../../../../assistants';
import { contestChat, phaseBar } from '../../../../contests';
import { box, button, frame, image, label, pale, view } from '../../../../frames';
import { upTo } from '../../../../hints';
import { clanFlag } from '../../../../xumiHall';

const small = { width: 216, align: 'center', fontSize: 18, color: pale.text } as const;

const clan = (number: number) =>
  box(
    { var: `boxClan${number}`, x: 20 + 232 * (number - 1), y: 320, width: 216, height: 400 },
    frame('tip', { width: 216, height: 400 }),
    ...clanFlag(8, 30, 110, 200),
    upTo('总战力：1.28亿', label('', { name: 'txtPower', y: 216, ...small })),
    upTo('报名人数：30', label('', { name: 'txtCnt', y: 242, ...small })),
    upTo('人气：12860', label('', { name: 'txtLikes', y: 268, ...small })),
    upTo('虚位以待', button('btnAnswer', '', { name: 'btnAnswer', x: 18, y: 312, width: 180 }, { small: true })),
  );

const arrow = (name: string, x: number, picture: string, red: string) => [
  image(`ui/com/xmwar/jiantou_${picture}.png`, { var: name, x, y: 216, width: 56, height: 56 }),
  redDot(red, { x: x + 38, y: 208 }),
];

export const scene = view(
  phaseBar({ centerX: 0, y: 92 }),
  button('btnRewards', '竞猜奖励', { x: 546, y: 104, width: 160 }, { small: true, color: 'green' }),
  box(
    { var: 'boxQuestion', x: 90, y: 184, width: 540, height: 124 },
    frame('tip', { width: 540, height: 124 }),
    upTo('第3题', label('', { var: 'txtNumber', y: 14, width: 540, align: 'center', fontSize: 20, color: pale.faint })),
    upTo(
      '本轮哪个门派将夺得冠军？',
      label('', {
        var: 'txtQuestion',
        x: 20,
        y: 42,
        width: 500,
        height: 34,
        fit: true,
        align: 'center',
        fontSize: 26,
        color: pale.title,
      }),
    ),
    upTo('很遗憾，错过了竞猜时间', label('', { var: 'txtVerdict', y: 84, width: 540, align: 'center', fontSize: 20 })),
  ),
  ...arrow('btnLeft', 22, 'left', 'redLeft'),
  ...arrow('btnRight', 642, 'right', 'redRight'),
  ...[1, 2, 3].map(clan),
  contestChat,
);
