import type { List } from '../../src/engine/controls/List';
import { element, type Props, script } from '../../src/engine/scene/builder';
import type { SceneEntry } from '../../src/engine/scene/format';
import { footTabs, homeButton } from './assistants';
import { box, brush, button, dialog, image, ink, label, list, page, pale, popup, view } from './frames';
import { bubble } from './furnace';
import { inOnePlace, upTo } from './hints';
import { slot, slotRow } from './items';
import { nobody, roleHead, signButton } from './people';

// What the pages of tournaments share. They stand in a host, below its title and above its tabs.

/** The phase of a contest, for a `PhaseBar`. */
export const phaseBar = (props: Props = {}) =>
  box({ var: 'phase', runtime: 'module/comp/contest/PhaseBar', width: 480, height: 76, ...props });

/** The talk about a contest, at the foot of its page. */
export const contestChat = box({
  var: 'chat',
  runtime: 'module/comp/jjcChat/JjcChatItem',
  x: 16,
  bottom: 118,
  width: 688,
  height: 360,
});

/** A tournament's tree, for a `Bracket`. */
export const bracket = (props: Props) =>
  box({ var: 'bracket', runtime: 'module/comp/contest/Bracket', width: 700, centerX: 0, ...props });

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
  image('client/com/common/img_gou.png', {
    var: `imgBet${side}`,
    x: side === 1 ? 16 : 660,
    y: 26,
    width: 44,
    height: 44,
  }),
];

/** Leads to what the player has bet on, at the right edge beside the phase. */
export const recordButton = (text: string, x: number) =>
  button('btnRecord', text, { x, y: 106, width: 172, labelSize: 24 }, { small: true, color: 'green' });

/** The page of a `BettingPage`. `split` shows how the bets are shared out, within the 720 x 30 above the buttons. */
export const bettingPage = (split: SceneEntry[], { record = '竞猜记录' } = {}, ...content: SceneEntry[]) =>
  view(
    phaseBar({ x: 24, y: 98 }),
    recordButton(record, 528),
    box(
      { var: 'spFight', y: 186, width: 720, height: 590 },
      ...fighter(1),
      ...fighter(2),
      label('VS', { y: 22, centerX: 0, fontSize: 44, font: brush, color: '#e0a35a', stroke: 3 }),
      ...([1, 2] as const).map((side) =>
        box({
          var: `lineUp${side}`,
          runtime: 'module/comp/contest/LineUpView',
          x: side === 1 ? 10 : 370,
          y: 100,
          width: 340,
          height: 330,
        }),
      ),
      box(
        { var: 'spJingcai', y: 436, width: 720, height: 150 },
        ...split,
        ...bet(1),
        ...bet(2),
        image('', { var: 'imgReward', x: 238, y: 40, width: 34, height: 34 }),
        upTo(
          '竞猜成功可获得：x2000',
          label('', {
            var: 'txtReward',
            x: 274,
            y: 46,
            width: 208,
            height: 26,
            fit: true,
            fontSize: 19,
            color: pale.text,
          }),
        ),
        button('btnWatch', '观战', { x: 285, y: 84 }, { small: true, color: 'yellow' }),
      ),
    ),
    box(
      { var: 'sp3', y: 380, width: 720, height: 200 },
      label('赛中竞猜开始倒计时', { y: 0, centerX: 0, fontSize: 28, font: brush, color: pale.text }),
      upTo('23时59分', label('', { var: 'txtWait', y: 60, centerX: 0, fontSize: 64, font: brush, color: pale.title })),
    ),
    ...content,
    contestChat,
  );

/** How the bets are shared out, as a bar of 386 pixels. */
export const splitBar = [
  image('client/com/common/cm_progressbg.png', { x: 167, y: 6, width: 386, height: 20, sizeGrid: '0,7,0,7' }),
  image('client/com/common/cm_progress.png', {
    var: 'imgBar',
    x: 167,
    y: 6,
    width: 386,
    height: 20,
    sizeGrid: '0,7,0,7',
  }),
];

const duelRow = (props: Props = {}) =>
  box({ runtime: 'module/comp/contest/DuelRow', width: 560, height: 148, ...props });

const note = (width: number, props: Props) =>
  element('HtmlText', {
    var: 'txtNote',
    width,
    height: 30,
    centerX: 0,
    fontSize: 22,
    color: ink.faint,
    align: 'center',
    ...props,
  });

/** Fights or bets one below the other, for a `DuelDialog`. */
export const duelDialog = (title: string, top = 0, ...content: SceneEntry[]) =>
  popup(
    { width: 660, height: 940, title },
    note(560, { y: 96 + top }),
    ...inOnePlace(
      list({ var: 'list', x: 50, y: 136 + top, width: 560, height: 750 - top, spaceY: 8 }, duelRow()),
      nobody('暂无记录', { y: 340 }),
    ),
    ...content,
  );

/** What ranks get, for a `TierDialog`. `top` is the room that tabs take. */
export const tierDialog = (title: string, top = 0, ...content: SceneEntry[]) =>
  popup(
    { width: 660, height: 900, title },
    ...content,
    note(560, { y: 98 + top }),
    list(
      { var: 'list', x: 50, y: 140 + top, width: 560, height: 710 - top, spaceY: 8 },
      box({ runtime: 'module/comp/contest/TierRow', width: 560, height: 104 }),
    ),
  );

/** How a match has ended, for a `MatchResult`. */
export const matchResult = view(
  dialog(
    { width: 660, height: 520, title: '比赛结果', titleName: 'txtTitle' },
    duelRow({ var: 'duel', x: 50, y: 108 }),
    upTo('2:1', label('', { var: 'txtScore', y: 262, centerX: 0, fontSize: 40, font: brush, color: ink.title })),
    upTo(
      '押注成功,你获得了车迟宝钱*100000',
      element('HtmlText', { var: 'txtText', x: 50, y: 318, width: 560, height: 32, fontSize: 24, align: 'center' }),
    ),
    ...inOnePlace(
      button('btnYes', '确定', { y: 366, centerX: 0 }, { color: 'green' }),
      button('btnGo', '前往', { y: 366, centerX: 120 }),
    ),
    upTo('5秒后自动关闭界面', label('', { var: 'txtTime', y: 454, centerX: 0, fontSize: 20, color: ink.faint })),
  ),
);

/** Calls to the bets of a contest, for a `BetTip`. */
export const betTip = (title: string, ...content: SceneEntry[]) =>
  popup(
    { width: 620, height: 560, title },
    box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 130, y: 300, scaleX: 0.58, scaleY: 0.58 }),
    bubble('boxTalk', { x: 214, y: 106, width: 356, height: 176 }, [
      element('HtmlText', {
        var: 'txtTalk',
        ...{ x: 30, y: 26, width: 300, height: 130, fontSize: 22, lineHeight: 30, color: ink.text, wordWrap: true },
      }),
    ]),
    slotRow('grids', 5, { y: 328, centerX: 0, scaleX: 0.8, scaleY: 0.8 }),
    button('btnGo', '立即前往', { y: 446, centerX: content.length ? 130 : 0 }),
    ...content,
  );

/** The main screen of a tournament, for a `ContestHost`. Its pages lie between the title and the tabs. */
export const contestHost = (title: string, tabs: readonly string[], ground = 'ui/com/common/bg_dark.jpg') =>
  page(
    { title, back: 'btnBack', ground },
    box({ var: 'box', left: 0, right: 0, top: 0, bottom: 0, mouseThrough: true }),
    footTabs(tabs),
    homeButton,
    signButton('btnHelp', 'client/com/common/cm_btn_wenhao.png', 56, { x: 648, y: 24 }),
  );

/** What is guessed before the matches, for a `GuessPage`. The reward stands between the lowest places. */
export const guessPage = (phase: Props, ...content: SceneEntry[]) =>
  view(
    phaseBar({ y: 98, ...phase }),
    box({ var: 'guesses', runtime: 'module/comp/contest/GuessSlots', x: 20, y: 188, width: 680, height: 530 }),
    label('猜中奖励', { x: 280, y: 560, width: 160, align: 'center', fontSize: 24, font: brush, color: pale.title }),
    slot({ var: 'grid', x: 262, y: 604, scaleX: 0.7, scaleY: 0.7 }),
    upTo(
      '1次：1000\n2次：2000\n3次：3000\n4次：5000',
      label('', { var: 'txtReward', x: 348, y: 594, width: 120, fontSize: 18, leading: 6, color: pale.text }),
    ),
    ...content,
    contestChat,
  );

/** A list of `PickRow`s. */
export const pickList = (name: string, props: Props<List>, runtime = 'module/comp/contest/PickRow') =>
  list({ var: name, width: 580, spaceY: 8, ...props }, box({ runtime, width: 580, height: 116 }));

/** Tabs below a dialog's title. */
export const dialogTabs = (labels: readonly string[]) =>
  box(
    { var: 'tab', centerX: 0, y: 94, width: 170 * labels.length, height: 56 },
    ...labels.map((text, index) =>
      element('Button', { label: text, labelSize: 24, x: 170 * index, width: 164, height: 56 }),
    ),
    script('module/comp/base/Tab'),
  );

/** The first three, side by side, the best in the middle, each a `PlayerStand`. */
export const podium = (x: number, y: number, runtime = 'module/comp/contest/PlayerStand', width = 220) =>
  [2, 1, 3].map((place, index) =>
    box({
      ...{ var: `stand${place}`, runtime, width, height: 460 },
      ...{ x: x + (width + 10) * index, y: place === 1 ? y : y + 60 },
    }),
  );

/** Tabs within a page of a contest, each so many pixels wide. */
export const pageTabs = (name: string, labels: readonly string[], width: number, y: number) =>
  box(
    { var: name, centerX: 0, y, width: labels.length * width, height: 52 },
    ...labels.map((text, index) =>
      element('Button', { label: text, labelSize: 22, x: index * width, width: width - 4, height: 52 }),
    ),
    script('module/comp/base/Tab'),
  );
