/*
 * Shows the small helpers that screens are built from: tabs, bars, presses, countdowns, shakes,
 * lists that move and the foot of a dialog. Much of it works on plain nodes from outside, as a
 * script added to a node or as a function that is handed one. The builders at the top make the
 * samples that need several parts, and `show` places them and wires the buttons that set them off.
 */
import { Countdown } from '../../src/core/Countdown';
import { setBarHeight, setBarWidth, setBarWidthRight } from '../../src/core/display/bar';
import { effect1List } from '../../src/core/display/list';
import { setShake, setShakeY } from '../../src/core/display/shake';
import { setLongPress } from '../../src/core/display/touch';
import { getStamp } from '../../src/core/text';
import { List } from '../../src/engine/controls/List';
import { Rect } from '../../src/engine/geometry';
import { Node } from '../../src/engine/node';
import type { Label } from '../../src/engine/text/Label';
import { CycleList } from '../../src/module/comp/base/CycleList';
import { DialogBottom } from '../../src/module/comp/base/DialogBottom';
import { ScaleButton } from '../../src/module/comp/base/ScaleButton';
import { Tab } from '../../src/module/comp/base/Tab';
import { TabStyle } from '../../src/module/comp/base/TabStyle';
import { box, button, colors, common, picture, text } from '../looks';
import type { Page } from '../Page';

function tabRow() {
  const owner = new Node().setSize(450, 64);
  // The buttons are there before the script is added, so it finds them as children of its owner.
  // Three steps of 150 fill the width of 450.
  for (const [place, label] of ['全部', '装备', '道具'].entries()) owner.addChild(button(label)).setPos(place * 150, 0);
  const tab = owner.addScript(new Tab());
  tab.init('#71716f', '#e6e0c3', common('cm_tab_yeqian1_2'), common('cm_tab_yeqian1_1'));
  tab.selectedIndex = 0;
  return owner;
}

function tabStrip() {
  const strip = new TabStyle().setSize(372, 64);
  // The order of the children is the order of drawing: the ground, then the half-width picture
  // that slides, then the labels, which so stay readable above it.
  strip.addChild(box(372, 64));
  strip.addChild(box(186, 64, colors.line));
  for (const [place, label] of ['今日挑战', '门派战绩'].entries()) {
    strip.addChild(text(label, { width: 186, align: 'center' })).setPos(place * 186, 18);
  }
  // Set before the first index is forced, so that a handler is there by then.
  strip.setSelectCall(() => {});
  strip.forceIndex(0);
  return strip;
}

function textList(lines: readonly string[], height: number) {
  const list = new List().setSize(300, height);
  list.spaceY = 6;
  list.template = () => {
    const row = box(300, 34);
    row.addChild(text('', { fontSize: 20 })).setPos(10, 5);
    return row;
  };
  // Reads `list.array` and not `lines`, because the list that rolls is made with no lines and gets
  // the prizes from `CycleList` later. The cast holds as long as the label is the row's first
  // child.
  list.renderHandler = (row, index) => {
    (row.children[0] as Label).text = list.array[index] as string;
  };
  list.array = lines;
  return list;
}

const prizes = ['青云获得仙玉x50', '听雨获得玄铁x8', '长歌获得朱砂x20', '无尘获得丹炉x1', '听雪获得符纸x99'];

/** What screens are made of, beside the widgets with scenes of their own. */
export function show(page: Page) {
  page.heading('Tabs');
  page.add('of any buttons', tabRow());
  page.add('a picture slides under the labels', tabStrip());

  page.heading('Bars');
  const [left, right, top] = [box(280, 22, colors.accent), box(280, 22, colors.accent), box(40, 90, colors.accent)];
  let share = 0;
  const fill = () => {
    // Runs through 0 to 4 quarters and then back to 0. At 3 the two wide bars measure 210 of 280
    // and the upright one 67.5 of 90.
    share = (share + 1) % 5;
    setBarWidth(left, (280 * share) / 4);
    setBarWidthRight(right, (280 * share) / 4, 280);
    setBarHeight(top, (90 * share) / 4);
  };
  page.add('from the left', left);
  page.add('from the right', right);
  page.add('from the top', top);
  page.add('a quarter more, then empty again', button('增加', fill));
  // Three calls bring the bars to three quarters, so that they do not start out full.
  for (let quarter = 0; quarter < 3; quarter++) fill();

  page.heading('Presses');
  page.add('grows a little', button('按下')).addScript(new ScaleButton());
  const held = page.add('hold it', button('长按'));
  setLongPress(held, () => {
    held.label = '已长按';
  });

  page.heading('Movement and time');
  const left75 = page.add('75 seconds', text('-', { width: 300 }));
  new Countdown(page, {
    text: '剩余时间：{1}',
    show: (line) => {
      left75.text = line;
    },
  }).start(getStamp(75));
  // The picture shakes inside a holder of fixed size, so the holder keeps its place on the page.
  // Both buttons below work on this one picture.
  const shaken = page.add('two ways to shake', new Node().setSize(110, 110)).addChild(picture('cm_frame_daoju4'));
  page.add(
    'a blow',
    button('震动', () => setShake(shaken)),
  );
  page.add(
    'up and down',
    button('摇晃', () => setShakeY(shaken, 20, 20)),
  );
  // Five rows of 34 and four gaps of 6 make 194, so all the prizes are in view at once.
  const sliding = page.add('comes in row by row', textList(prizes, 194));
  page.add(
    'again',
    button('进场', () => effect1List(sliding, true)),
  );
  // Three rows and two gaps make 114, fewer than the five prizes, which leaves some to roll in.
  page.add('rolls on without end', textList([], 114)).addScript(new CycleList()).start(prizes);

  page.heading('The foot of a dialog');
  const foot = page.add('over whatever lies beneath', box(660, 160, colors.text));
  // Keeps whatever the foot draws within the sample, so it cannot spill over its neighbours.
  foot.clip = new Rect(0, 0, 660, 160);
  foot.addChild(new DialogBottom());
}
