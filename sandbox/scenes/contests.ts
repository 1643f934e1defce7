import { element, type Props } from '../../src/engine/scene/builder';
import type { SceneEntry } from '../../src/engine/scene/format';
import { brush, button, image, label, pale, view } from './frames';
import { upTo } from './hints';
import { roleHead } from './people';

// What the pages of tournaments share. They stand in a host, below its title and above its tabs.

/** The phase of a contest, for a `PhaseBar`. */
export const phaseBar = (props: Props = {}) =>
  element('Box', { var: 'phase', runtime: 'module/comp/contest/PhaseBar', width: 480, height: 76, ...props });

/** The talk about a contest, at the foot of its page. */
export const contestChat = element('Box', {
  var: 'chat',
  runtime: 'module/comp/jjcChat/JjcChatItem',
  x: 16,
  bottom: 118,
  width: 688,
  height: 360,
});

/** A tournament's tree, for a `Bracket`. */
export const bracket = (props: Props) =>
  element('Box', { var: 'bracket', runtime: 'module/comp/contest/Bracket', width: 700, centerX: 0, ...props });

/** One of two players who fight, at his edge of the screen. */
export function fighter(side: 1 | 2) {
  const align = side === 1 ? 'left' : 'right';
  const x = side === 1 ? 124 : 386;
  const look = { x, width: 210, align } as const;
  return [
    roleHead(`head${side}`, 96, { x: side === 1 ? 20 : 604, y: 0 }),
    label('', { var: `txtName${side}`, ...look, y: 16, fontSize: 24, color: pale.title }),
    upTo('38600000', label('', { var: `txtPower${side}`, ...look, y: 52, fontSize: 22, color: pale.text })),
  ];
}

const bet = (side: 1 | 2) => [
  upTo('猜他赢', button(`btnBet${side}`, '猜他赢', { x: side === 1 ? 24 : 490, y: 36 })),
  image('ui/com/common/img_gou.png', { var: `imgBet${side}`, x: side === 1 ? 16 : 660, y: 26, width: 44, height: 44 }),
];

/** The page of a `BettingPage`. `split` shows how the bets are shared out, within the 720 x 30 above the buttons. */
export const bettingPage = (split: SceneEntry[], ...content: SceneEntry[]) =>
  view(
    phaseBar({ x: 24, y: 98 }),
    button('btnRecord', '竞猜记录', { x: 540, y: 106 }, { small: true, color: 'green' }),
    element(
      'Box',
      { var: 'spFight', y: 186, width: 720, height: 590 },
      ...fighter(1),
      ...fighter(2),
      label('VS', { y: 22, centerX: 0, fontSize: 44, font: brush, color: '#e0a35a', stroke: 3 }),
      ...([1, 2] as const).map((side) =>
        element('Box', {
          var: `lineUp${side}`,
          runtime: 'module/comp/contest/LineUpView',
          x: side === 1 ? 10 : 370,
          y: 100,
          width: 340,
          height: 330,
        }),
      ),
      element(
        'Box',
        { var: 'spJingcai', y: 436, width: 720, height: 150 },
        ...split,
        ...bet(1),
        ...bet(2),
        image('', { var: 'imgReward', x: 250, y: 36, width: 40, height: 40 }),
        upTo('竞猜成功可获得：x2000', label('', { var: 'txtReward', x: 292, y: 44, width: 180, color: pale.text })),
        button('btnWatch', '观战', { x: 285, y: 84 }, { small: true, color: 'yellow' }),
      ),
      ...content,
    ),
    element(
      'Box',
      { var: 'sp3', y: 380, width: 720, height: 200 },
      label('赛中竞猜开始倒计时', { y: 0, centerX: 0, fontSize: 28, font: brush, color: pale.text }),
      upTo('23时59分', label('', { var: 'txtWait', y: 60, centerX: 0, fontSize: 64, font: brush, color: pale.title })),
    ),
    contestChat,
  );

/** How the bets are shared out, as a bar of 386 pixels. */
export const splitBar = [
  image('ui/com/common/cm_progressbg.png', { x: 167, y: 6, width: 386, height: 20, sizeGrid: '0,7,0,7' }),
  image('ui/com/common/cm_progress.png', { var: 'imgBar', x: 167, y: 6, width: 386, height: 20, sizeGrid: '0,7,0,7' }),
];
