import { addEff } from '../../../core/actor/effects';
import { getLang, widget } from '../../../core/screen';
import { font, SPACE } from '../../../core/text';
import { AttrSet } from '../../../data/AttrSet';
import { set } from '../../../engine/set';
import { DigitClip } from '../../../engine/text/DigitClip';
import { tweenChain, tweens } from '../../../engine/tweens';
import { HtmlText, Image, Label, Node } from '../../../engine/ui';
import type { AttrPair } from '../../../net/wire/records';
import { diffAttrs } from '../../comp/attrUp/compareAttrs';

const RISEN = 600012;
/** How far everything floats up before it fades. */
const FLIGHT = 56;
const FIRST_LINE = 70;
const LINE_HEIGHT = 25;

/** Tells how somebody's power has changed, and which of his attributes. It floats up and is gone. */
export class ZhanliUpBox extends widget({
  scene: 'ui/panel/hero/prefab/ZhanliUpBox.prefab',
  controls: {
    txt1: Node,
    bg: Image,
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
    if (newPower > oldPower) addEff(this.ui.txt1, RISEN, this.ui.txt1.width / 2, this.ui.txt1.height / 2);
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
    const { txt1, spAct } = this.ui;
    for (const part of [txt1, spAct]) {
      tweens.stop(part);
      part.visible = false;
    }
    this.showLines([]);
  }

  protected override init() {
    const { txtZL, txtAdd } = this.ui;
    this.mouseEnabled = false;
    // Scenes have a sample of the lines that come and go here.
    this.childByName('txtAttrs')?.destroy();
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
    const { txt1, txtZL, txtAdd } = this.ui;
    const hasRisen = newPower > oldPower;
    const hasChanged = newPower !== 0 && newPower !== oldPower;
    txtZL.value = oldPower;
    txtAdd.skin = `ui/com/common/num_${hasRisen ? 'lv' : 'hong'}.png`;
    txtAdd.sheet = hasRisen ? '+0123456789' : '-0123456789';
    txtAdd.value = hasChanged ? `${hasRisen ? '+' : '-'}${Math.abs(newPower - oldPower)}` : '';
    this.layOut();
    if (oldPower || newPower) floatUp(txt1, 0);
    else txt1.visible = false;
  }

  private layOut() {
    const { txt1, bg, txtZL, txtAdd } = this.ui;
    // The title has the name of the box that holds it.
    const title = txt1.childByName('txt1');
    const margin = title?.x ?? 0;
    txtZL.x = margin + (title?.width ?? 0) + 8;
    txtAdd.x = txtZL.x + txtZL.width * txtZL.scaleX + 4;
    txt1.width = txtAdd.x + txtAdd.width * txtAdd.scaleX + margin;
    txt1.centerX = 0;
    bg.setPos(0, bg.y).width = txt1.width;
  }

  private showLines(changes: readonly AttrPair[], prefix = '') {
    for (const line of this.lines) line.destroy();
    const named = changes.filter(({ key }) => AttrSet.getKey(key));
    this.lines = named.map(({ key, value }, index) => {
      const sign = value > 0 ? '+' : '';
      const text = `${prefix}${AttrSet.getKey(key)}${SPACE}${sign}${AttrSet.getValue(key, value)}`;
      const line = this.addChild(new HtmlText());
      set(line, { html: font(text, value > 0 ? '#75e1a5' : '#ff0000'), fontSize: 22, stroke: 3, centerX: 0 });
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
