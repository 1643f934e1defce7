/*
 * Lays out the screen for choosing heroes before a fight: the hero list and its buttons fill the
 * lower part, with tabs, power, pets and helpers just above, and conditions in the upper corners.
 * The condition boxes start hidden, and code shows those a fight has. The rule and bonus boxes
 * come from one builder that makes a full frame and a narrow strip under one arrow button; folding
 * means swapping which of the two is visible.
 */
import { element, script, withProps } from '../../../../../src/engine/scene/builder';
import { box, brush, button, frame, html, image, label, pale, tappable, view } from '../../../frames';
import { camps, healthList } from '../../../heroes';
import { inOnePlace, upTo } from '../../../hints';
import { helperBar, outlined, petBar, power } from '../../../lineUp';

/**
 * The tabs have no var or name, so their order is what identifies them. Three at steps of 110 end
 * at 220 + 100 = 320, the width of their box.
 */
const tab = (text: string, index: number) =>
  element('Button', { label: text, labelFont: brush, labelSize: 30, x: index * 110, width: 100, height: 46 });

/**
 * Counts from 1, so the first star lies at 14 + 34 = 48, below the box's title, and the third ends
 * at 144 within its height of 160.
 */
const star = (number: number) => [
  image('ui/com/combat/star0.png', { var: `imgStar${number}`, x: 16, y: 14 + 34 * number, width: 28, height: 28 }),
  upTo(
    '上阵三名仙家英雄并获胜',
    label('', { var: `txtStar${number}`, x: 50, y: 16 + 34 * number, width: 270, fontSize: 20, fit: true }),
  ),
];

/** A box whose arrow folds it down to its title. */
const sideBox = (name: string, ...content: ReturnType<typeof label>[]) =>
  box(
    { var: `box${name}`, right: 8, top: 8, width: 260, height: 170, visible: false },
    box(
      { var: `img${name}Frame`, width: 260, height: 170 },
      frame('tip', { width: 260, height: 170 }),
      upTo(
        '限制条件',
        label('', { var: `txt${name}1`, centerX: 0, y: 12, font: brush, fontSize: 26, color: pale.title }),
      ),
      ...content,
    ),
    box(
      { var: `img${name}Strip`, width: 260, height: 46, visible: false },
      frame('strip', { width: 260, height: 46 }),
      upTo(
        '限制条件',
        label('', { var: `txt${name}2`, centerX: 0, y: 9, font: brush, fontSize: 26, color: pale.title }),
      ),
    ),
    element('Button', {
      var: `btn${name}`,
      skin: 'ui/com/common/cm_btn_jiantou_you.png',
      x: 216,
      y: 4,
      width: 40,
      height: 40,
    }),
  );

/**
 * Positions count from the bottom, so the controls keep their distance from it on screens of any
 * height: the bar takes 108, the list box stands on it and reaches 108 + 396 = 504, and the tabs
 * begin at 514. A change to the list's height must move everything above it. The camp, rule and
 * bonus boxes share the upper right corner, and boxCnt and htmlWave share one spot without either
 * starting hidden. boxButtons starts at 110 to stay clear of btnBack, which ends at 98, and comes
 * after boxBottom so that it lies on top.
 */
export const scene = withProps(
  view(
    box(
      { var: 'tab', left: 190, bottom: 514, width: 320, height: 46 },

      ...[1, 2, 3].map((n, i) => tab(`${n}`, i)),
      script('module/comp/base/Tab'),
    ),
    box(
      { var: 'boxStars', left: 8, top: 8, width: 330, height: 160, visible: false },
      frame('tip', { width: 330, height: 160 }),
      label('星级条件', { centerX: 0, y: 10, font: brush, fontSize: 26, color: pale.title }),
      ...[1, 2, 3].flatMap(star),
    ),
    ...inOnePlace(
      box(
        { var: 'boxCamp', right: 8, top: 8, width: 260, height: 100, visible: false },
        frame('tip', { width: 260, height: 100 }),
        label('灵界拘束', { centerX: 0, y: 12, font: brush, fontSize: 26, color: pale.title }),
        upTo('只能上阵人族英雄', label('', { var: 'txtCamp', centerX: 0, y: 54, color: pale.text })),
      ),
      sideBox('Rule', html({ var: 'htmlRule', x: 26, y: 52, width: 210, height: 100, color: '#cecdc1', fontSize: 20 })),
      sideBox(
        'Bonus',
        image('', { var: 'imgBonus', x: 20, y: 64, width: 44, height: 44 }),
        html({ var: 'htmlBonus', x: 70, y: 62, width: 170, height: 90, color: '#cecdc1', fontSize: 20 }),
      ),
    ),
    frame('strip', { left: -60, bottom: 510, width: 300, height: 90 }),
    power({ left: 16, bottom: 556 }),
    ...inOnePlace(
      box(
        { var: 'boxCnt', left: 16, bottom: 516, width: 160, height: 36 },
        label('上阵', { y: 6, width: 60, fit: true, color: pale.title, ...outlined }),
        upTo('6/6', label('', { var: 'txtCnt', x: 66, y: 0, fontSize: 28, ...outlined })),
      ),
      html({ var: 'htmlWave', left: 16, bottom: 516, width: 160, height: 30 }),
    ),
    petBar({ right: 12, bottom: 512 }),
    helperBar({ right: 108, bottom: 512 }),
    box(
      { var: 'boxList', left: 0, right: 0, bottom: 108, height: 396 },
      frame('tip', { left: 4, right: 4, top: 0, bottom: 0 }),
      healthList('heads', {
        x: 24,
        y: 86,
        width: 672,
        height: 298,
        repeatY: 2,
        spaceX: 5,
        spaceY: 6,
        direction: 'horizontal',
      }),
      camps('camps', { centerX: 0, y: -96 }),
    ),
    box(
      { var: 'boxBottom', left: 0, right: 0, bottom: 0, height: 108 },
      frame('strip', { left: 0, right: 0, top: 0, bottom: 0 }),
      tappable({
        var: 'btnBack',
        skin: 'ui/com/common/cm_btn_fanhui.png',
        width: 84,
        height: 84,
        left: 14,
        bottom: 14,
      }),
    ),
    box(
      { var: 'boxButtons', left: 110, right: 0, bottom: 14, height: 78 },
      button('btnYJ', '一键上阵', { x: 60 }, { color: 'green' }),
      button('btnStart', '开战', { x: 330 }),
    ),
  ),
  { mouseThrough: true },
);
