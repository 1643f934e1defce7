import { addEff } from '../../core/actor/effects';
import { Global } from '../../core/Global';
import { set } from '../../engine/set';
import { timers } from '../../engine/timers';
import { tweenChain, tweens } from '../../engine/tweens';
import { Label, Node } from '../../engine/ui';

const FLASH = 600007;
const DIGIT_WIDTH = 15;
const COUNT_MS = 80;

/** A hero's power, whose digits count up when it changes. */
export class ZDL_effect extends Node {
  /** The word before the digits. */
  private word: Label | undefined;
  private digits: Label[] = [];
  private power = 0;

  /** Shows a power as it is. */
  set zdl(power: number) {
    if (power === this.power) return;
    this.power = power;
    timers.clearAll(this);
    for (const digit of this.digits) digit.destroy();
    this.word ??= this.known('lblZdl') ?? this.addText('战力', '#e8d6a4', 60);
    this.digits = [...String(power)].map((text, index) => this.addDigit(text, index));
  }

  /** Counts up to a power. */
  set ZdlHasEff(power: number) {
    if (power === this.power) return;
    this.zdl = power;
    if (this.word) pop(this.word, 0);
    addEff(this, FLASH, 20, 20);
    this.digits.forEach((digit, index) => {
      digit.text = '0';
      digit.alpha = 0;
      pop(digit, 50 * index + 150);
    });
    timers.loop(COUNT_MS, this, this.count);
  }

  private count() {
    const goal = String(this.power);
    this.digits.forEach((digit, index) => {
      if (digit.text < goal[index]) digit.text = Number(digit.text) + 1;
    });
    if (this.digits.map((digit) => digit.text).join('') === goal) timers.clear(this, this.count);
  }

  /** What the scene has of its own. */
  private known(name: string) {
    const found = this.childByName(name);
    return found instanceof Label ? found : undefined;
  }

  /** They look like the sample in the scene, if there is one. */
  private addDigit(text: string, index: number) {
    const digit = this.addText(text, '#fff6dc', 123 + index * DIGIT_WIDTH);
    const sample = this.known('txtZL');
    if (!sample) return digit;
    sample.visible = false;
    const { y, fontSize, color, stroke, strokeColor } = sample;
    return set(digit, { y, fontSize, color, stroke, strokeColor });
  }

  private addText(text: string, color: string, x: number) {
    const label = this.addChild(new Label(text)).setAnchor(0.5).setPos(x, 20);
    return set(label, { font: Global.font2, fontSize: 30, color, stroke: 3, strokeColor: '#4a2c18' });
  }
}

/** Grows for a moment. */
function pop(text: Label, delay: number) {
  tweens.stop(text);
  text.setScale(1);
  tweenChain(text, [
    { to: { alpha: 1, scaleX: 1.4, scaleY: 1.4 }, ms: 200, delay },
    { to: { scaleX: 1, scaleY: 1 }, ms: 10 },
  ]);
}
