import { addEff } from '../../../core/actor/effects';
import { getLang } from '../../../core/LangManager';
import { font, SPACE } from '../../../core/text';
import { widget } from '../../../core/widget';
import { AttrSet } from '../../../data/AttrSet';
import { Image } from '../../../engine/Image';
import { Node } from '../../../engine/node';
import { DigitClip } from '../../../engine/text/DigitClip';
import { HtmlText } from '../../../engine/text/HtmlText';
import { Label } from '../../../engine/text/Label';
import { tweenChain, tweens } from '../../../engine/tweens';
import type { AttrPair } from '../../../net/wire/records';
import { diffAttrs } from '../../comp/attrUp/compareAttrs';

const RISEN = 600012;
/** How far everything floats up before it fades. */
const FLIGHT = 56;
const FIRST_LINE = 70;
const LINE_HEIGHT = 25;

/** Tells how somebody's power has changed, and which of his attributes. It floats up and is gone. */
export class ZhanliUpBox extends widget({
  scene: 'ui/panel/hero/prefab/ZhanliUpBox.scene',
  controls: {
    boxZL: Node,
    bg: Image,
    txtTitle: Label,
    txtZL: DigitClip,
    txtAdd: DigitClip,
    spAct: Node,
    txtAct: Label,
  },
}) {
  private lines: HtmlText[] = [];

  /** `text` tells what has been activated, "" for nothing. `changes` are the differences. */
  setData2(text: string, oldPower: number, newPower: number, changes: readonly AttrPair[]) {
    this.showActivation(text);
    this.showPower(oldPower, newPower);
    if (newPower > oldPower) addEff(this.ui.boxZL, RISEN, this.ui.boxZL.width / 2, this.ui.boxZL.height / 2);
    this.showLines(changes.filter(({ value }) => value));
  }

  /** The same from the attributes before and after. With `isForAll` they are those of all heroes. */
  setData(
    text: string,
    oldPower: number,
    newPower: number,
    before: readonly AttrPair[],
    after: readonly AttrPair[],
    isForAll = false,
  ) {
    this.showActivation(text);
    this.showPower(oldPower, newPower);
    this.showLines(diffAttrs(before, after), isForAll ? getLang('全体') : '');
  }

  clear() {
    const { boxZL, spAct } = this.ui;
    for (const part of [boxZL, spAct]) {
      tweens.stop(part);
      part.visible = false;
    }
    this.showLines([]);
  }

  protected override init() {
    const { txtZL, txtAdd } = this.ui;
    this.mouseEnabled = false;
    // The digits know their size when their picture has come.
    for (const digits of [txtZL, txtAdd]) digits.on('resize', this.layOut, this);
    this.clear();
  }

  private showActivation(text: string) {
    const { spAct, txtAct } = this.ui;
    txtAct.text = text;
    if (text) floatUp(spAct, -44);
  }

  private showPower(oldPower: number, newPower: number) {
    const { boxZL, txtZL, txtAdd } = this.ui;
    const hasRisen = newPower > oldPower;
    const hasChanged = newPower !== 0 && newPower !== oldPower;
    txtZL.value = oldPower;
    txtAdd.skin = `ui/com/common/num_${hasRisen ? 'lv' : 'hong'}.png`;
    txtAdd.sheet = hasRisen ? '+0123456789' : '-0123456789';
    txtAdd.value = hasChanged ? `${hasRisen ? '+' : '-'}${Math.abs(newPower - oldPower)}` : '';
    this.layOut();
    if (oldPower || newPower) floatUp(boxZL, 0);
    else boxZL.visible = false;
  }

  private layOut() {
    const { boxZL, bg, txtTitle, txtZL, txtAdd } = this.ui;
    txtZL.x = txtTitle.x + txtTitle.width + 8;
    txtAdd.x = txtZL.x + txtZL.width * txtZL.scaleX + 4;
    boxZL.width = txtAdd.x + txtAdd.width * txtAdd.scaleX + txtTitle.x;
    bg.width = boxZL.width;
  }

  private showLines(changes: readonly AttrPair[], prefix = '') {
    for (const line of this.lines) line.destroy();
    this.lines = changes.map(({ key, value }, index) => {
      const sign = value > 0 ? '+' : '';
      const text = `${prefix}${AttrSet.getKey(key)}${SPACE}${sign}${AttrSet.getValue(key, value)}`;
      const line = this.addChild(new HtmlText());
      Object.assign(line, { html: font(text, value > 0 ? '#75e1a5' : '#ff0000'), fontSize: 22, stroke: 3, centerX: 0 });
      floatUp(line, FIRST_LINE + LINE_HEIGHT * index, 100 * index);
      return line;
    });
  }
}

function floatUp(part: Node, from: number, delay = 0) {
  part.visible = true;
  part.alpha = 0;
  part.y = from;
  tweenChain(
    part,
    [
      { to: { alpha: 1 }, ms: 0, delay },
      { to: { y: from - FLIGHT }, ms: 1000 },
      { to: { alpha: 0 }, ms: 300 },
    ],
    { replace: true },
  );
}
