/*
 * Lays out the overlay of a running fight: the clock, a pet bar for each side, the boss, the team
 * results, the wave notice and the round buttons at the lower right. Small builders turn a side or
 * number into both a position and a var, so code can find the parts by names such as pet2_3. Boxes
 * for teams and waves start hidden and have to be shown when a fight uses them.
 */
import { type Props, withProps } from '../../../../../src/engine/scene/builder';
import { box, brush, frame, html, image, label, pale, tappable, view } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { slot } from '../../../items';

const outlined = { stroke: 3, strokeColor: '#2b1d14' } as const;
/**
 * Four is what fits: a fifth head would begin at 248 and end at 304, beyond the bar's width of
 * 275.
 */
const places = [1, 2, 3, 4];

/**
 * The props come last, so a caller can override the size or skin; the grid keeps 15 at either end
 * from stretching.
 */
const bar = (name: string, props: Props = {}) =>
  image('ui/com/common/sjtj_progress_jiaxue.png', {
    var: name,
    width: 275,
    height: 12,
    sizeGrid: '0,15,0,15',
    ...props,
  });

/** The guardian pets of a side, and how soon they strike again. */
function pets(side: 1 | 2) {
  // A head is 80 * 0.7 = 56 wide and steps by 62, leaving gaps of 6. Side 1 fills from the left at
  // 0, 62, 124 and 186; side 2 mirrors it from the right at 219, 157, 95 and 33.
  const head = (place: number) =>
    box({
      var: `pet${side}_${place}`,
      runtime: 'module/combat/CPetHead',
      width: 80,
      height: 80,
      scaleX: 0.7,
      scaleY: 0.7,
      x: side === 1 ? (place - 1) * 62 : 275 - 56 - (place - 1) * 62,
      y: 18,
    });
  // The background comes before the bar, which has the same size and would otherwise be hidden
  // beneath it.
  return box(
    { var: `boxPet${side}`, y: 12, width: 275, height: 76, ...(side === 1 ? { left: 12 } : { right: 12 }) },
    image('ui/com/common/sjtj_progressbg_shuju.png', { width: 275, height: 12, sizeGrid: '0,15,0,15' }),
    bar(`imgPet${side}`),
    ...places.map(head),
  );
}

/**
 * The three boss bars made here share skin, size and place, so only their order and what code does
 * to them tells them apart; imgBossHp is last and lies on top.
 */
const bossBar = (name: string) =>
  image('ui/com/common/sjtj_progress_jiaxue.png', { var: name, width: 440, height: 22, sizeGrid: '0,15,0,15' });

const boss = box(
  { var: 'boxBoss', y: 150, width: 620, height: 96, centerX: 0 },
  frame('strip', { x: 40, y: 8, width: 560, height: 84 }),
  box({ var: 'spBoss', x: 16, y: -14, width: 116, height: 104 }),
  // The second name is the shadow of the first.
  ...inOnePlace(
    label('', { var: 'txtBossName2', x: 136, y: 14, font: brush, fontSize: 30, color: '#2b1d14' }),
    label('', { var: 'txtBossName', x: 134, y: 12, font: brush, fontSize: 30, color: pale.title }),
  ),
  box(
    { x: 134, y: 54, width: 440, height: 22 },
    image('ui/com/common/sjtj_progressbg_shuju.png', { width: 440, height: 22, sizeGrid: '0,15,0,15' }),
    ...inOnePlace(bossBar('imgBossNext'), bossBar('imgBossTrail'), bossBar('imgBossHp')),
    upTo('x99', label('', { var: 'txtBossCnt', right: 10, y: -2, fontSize: 22, color: '#ffffff', ...outlined })),
  ),
);

/**
 * Teams count from 1: they sit at 0, 124 and 248, and the third ends at 358, the width of
 * boxTeams. The result text and the "fighting now" mark share a spot, so the mark starts hidden.
 */
const team = (number: number) =>
  box(
    { x: (number - 1) * 124, width: 110, height: 44 },
    image('ui/com/combat/zd_frame_duiwu.png', { var: `imgTeam${number}`, width: 110, height: 44 }),
    ...inOnePlace(
      upTo('胜', label('', { var: `txtTeam${number}`, centerX: 0, y: 4, font: brush, fontSize: 32, stroke: 3 })),
      box(
        { var: `nowTeam${number}`, width: 110, height: 44, visible: false },
        label('战', { centerX: 0, y: 4, font: brush, fontSize: 32, color: '#ffffff', ...outlined }),
      ),
    ),
  );

/**
 * The props are spread last, which lets the scene hide btnWaveBuff without a separate builder.
 */
const roundButton = (name: string, text: string, props: Props = {}) =>
  tappable({
    var: name,
    skin: 'ui/com/combat/zd_btn_yuan2.png',
    width: 84,
    height: 84,
    label: text,
    labelFont: brush,
    labelSize: 28,
    labelColors: '#fff3d6',
    labelStroke: 3,
    labelStrokeColor: '#2b1d14',
    ...props,
  });

/** Where a hero waits until he is called. */
const waiting = (side: 1 | 2, place: number) =>
  box({ var: `spZhuZhen${side}_${place}`, x: side === 1 ? 20 + place * 50 : 700 - place * 50, bottom: 250 });

const wave = box(
  { var: 'boxWave', y: 282, width: 720, height: 160, visible: false },
  frame('strip', { width: 620, height: 76, centerX: 0 }),
  slot({ var: 'gridWave', x: 78, y: 8, scaleX: 0.55, scaleY: 0.55 }),
  html({ var: 'htmlWave', x: 150, y: 8, width: 420, color: pale.text, align: 'center' }),
  html({ var: 'htmlWaveLeft', x: 150, y: 40, width: 420, color: pale.text, align: 'center' }),
  upTo(
    '第10波来袭',
    label('', { var: 'txtWave', y: 82, centerX: 0, font: brush, fontSize: 64, color: '#f3d88c', ...outlined }),
  ),
);

/**
 * The root and spButton let the mouse through because they cover more than they draw: three
 * buttons of 84 with gaps of 14 fill the 280 of spButton. The waiting places mirror each other
 * about the middle of a 720 wide screen, at 70 and 120 against 650 and 600.
 */
export const scene = withProps(
  view(
    frame('strip', { width: 180, height: 48, centerX: 0, y: 12 }),
    upTo('99:59', label('', { var: 'txtTime', centerX: 0, y: 16, font: brush, fontSize: 34, color: pale.title })),
    pets(1),
    pets(2),
    box({ var: 'boxTeams', y: 96, width: 358, height: 44, centerX: 0, visible: false }, ...[1, 2, 3].map(team)),
    boss,
    wave,
    upTo(
      '首领每损失一成气血便狂暴一次',
      label('', { var: 'txtTip', centerX: 0, y: 250, fontSize: 22, color: pale.title, ...outlined }),
    ),
    upTo('第3队', label('', { var: 'txtTeamLabel', centerX: 0, y: 446, font: brush, fontSize: 60, ...outlined })),
    ...[1, 2].flatMap((place) => [waiting(1, place), waiting(2, place)]),
    box(
      { var: 'spButton', right: 16, bottom: 140, width: 84, height: 280, mouseThrough: true },
      roundButton('btnWaveBuff', '增益', { y: 0, visible: false }),
      roundButton('btnBack', '跳过', { y: 98 }),
      roundButton('btnSpeed', 'X1', { y: 196 }),
    ),
  ),
  { mouseThrough: true },
);
