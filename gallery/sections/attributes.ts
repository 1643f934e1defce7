/*
 * Shows how attributes and power rise and fall, first as lines that stand still and then as
 * displays that buttons set off. `before` and `after` feed both halves. The imports without a name
 * are needed for what their modules do on loading, as their panels are reached through `panels`
 * only.
 */
import { panels } from '../../src/core/panel';
import { AttrSet } from '../../src/data/AttrSet';
import { Node } from '../../src/engine/node';
import { set } from '../../src/engine/set';
import { AttrUp } from '../../src/module/comp/attrUp/AttrUp';
import '../../src/module/comp/ZDLChangeTip';
import { ZDL_effect } from '../../src/module/comp/ZDL_effect';
import { ZhanliUpBox } from '../../src/module/hero/prefab/ZhanliUpBox';
import '../../src/module/popup/AttrTip';
import { AttrPair } from '../../src/net/wire/records';
import { button } from '../looks';
import type { Page } from '../Page';

const { HP, ATK, PHY_DEF, MAGIC_DEF, BAOJI } = AttrSet;
/**
 * `Object.entries` gives the ids as strings, hence `Number`. Whole-number keys come out in
 * ascending order, whatever order they are written in.
 */
const pairs = (values: Record<number, number>) =>
  Object.entries(values).map(([id, value]) => new AttrPair(Number(id), value));

/**
 * Against `after`, HP rises by 1500, ATK by 180, PHY_DEF by 40 and BAOJI by 150. MAGIC_DEF stays
 * at 380, which gives `hideNoAdd` a line to act on.
 */
const before = pairs({ [HP]: 12400, [ATK]: 1830, [PHY_DEF]: 420, [MAGIC_DEF]: 380, [BAOJI]: 1250 });
const after = pairs({ [BAOJI]: 1400, [MAGIC_DEF]: 380, [PHY_DEF]: 460, [ATK]: 2010, [HP]: 13900 });

function lines(change: (lines: AttrUp) => void, onDark = true) {
  const made = set(new AttrUp(), { onDark, width: 440 });
  // Must run before the ground is sized, since the height of the lines depends on the data that
  // the caller sets.
  change(made);
  const ground = new Node();
  ground.addChild(made);
  ground.setSize(440, made.height);
  // The paper reaches 10 beyond the lines on both sides and 4 above and below: from -10 to 450
  // across.
  if (!onDark) ground.graphics.rect(-10, -4, 460, made.height + 8, '#e6dcc3');
  return ground;
}

export function show(page: Page) {
  page.heading('Before and after');
  page.add(
    'what rises',
    lines((made) => {
      made.data = [before, after];
    }),
  );
  page.add(
    'all, on paper, for everybody',
    lines((made) => {
      set(made, { hideNoAdd: false, preStr: '全体' });
      made.data = [before, after];
    }, false),
  );
  page.add(
    'close together',
    lines((made) => {
      made.data = [before, after];
      made.alignAddAtr();
    }),
  );
  page.add(
    'only what there is',
    lines((made) => {
      made.data = [before];
    }),
  );

  page.heading('Power');
  const place = page.add('', new Node().setSize(660, 190));
  // One box serves the two buttons that follow, the first for a rise and the second for a fall.
  const box = place.addChild(new ZhanliUpBox()).setPos(50, 60);
  page.add(
    '',
    button('提升', () => box.setData('激活【三昧真火】', 86500, 91200, before, after)),
  );
  page.add(
    '',
    button('下降', () => box.setData2('', 91200, 86500, pairs({ [HP]: -1500, [ATK]: -180 })), 'hong'),
  );
  page.add(
    '',
    button('弹出', () => panels.ZDLChangeTip.show('', 86500, 4700, pairs({ [HP]: 1500 })), 'lan'),
  );
  const power = page.add('', new ZDL_effect().setSize(240, 40));
  power.zdl = 3572;
  page.add(
    '',
    button('计数', () => {
      // Back to zero first, so that each press counts from the same start and not from the 93572
      // that the last one left.
      power.zdl = 0;
      power.ZdlHasEff = 93572;
    }),
  );
  page.add(
    '',
    button('属性', () => panels.AttrTip.open(after)),
  );
}
