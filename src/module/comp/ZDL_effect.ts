import { addEff } from '../../core/actor/effects';
import { Global } from '../../core/Global';
import { set } from '../../engine/set';
import { timers } from '../../engine/timers';
import { tweenChain, tweens } from '../../engine/tweens';
import { Label, Node } from '../../engine/ui';

const FLASH = 600007;
const DIGIT_WIDTH = 15;
const COUNT_MS = 80;

/** A hero's power, whose digits count up when it has risen. */
export class ZDL_effect extends Node {
  private readonly lblZdl = this.addText('战力', '#e8d6a4', 60, 20);
  private digits: Label[] = [];
  private power = 0;

  /** Shows a power as it is. */
  set zdl(power: number) {
    if (power === this.power) return;
    this.power = power;
    timers.clearAll(this);
    for (const digit of this.digits) digit.destroy();
    this.digits = [...String(power)].map((text, index) => this.addText(text, '#fff6dc', 123 + index * DIGIT_WIDTH, 20));
  }

  /** Counts up to a power. */
  set ZdlHasEff(power: number) {
    if (power === this.power) return;
    this.zdl = power;
    pop(this.lblZdl, 0);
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

  private addText(text: string, color: string, x: number, y: number) {
    const label = this.addChild(new Label(text)).setAnchor(0.5).setPos(x, y);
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
