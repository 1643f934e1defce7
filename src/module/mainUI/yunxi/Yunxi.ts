import { attach } from '../../../core/Attach';
import { ActionName } from '../../../core/actor/ActionName';
import { Area, widget } from '../../../core/screen';
import type { Press } from '../../../engine/input';
import { timers } from '../../../engine/timers';
import { tweenChain, tweens } from '../../../engine/tweens';
import { CheckBox, Image, Label, Node } from '../../../engine/ui';
import { CombatManager } from '../../combat/CombatManager';

const TYPE_MS = 100;
const REST_MS = 3000;
const HEAD = { effect: '$yunxihead', action: ActionName.STAND };
const FINGER = { effect: 600001, x: 42, y: 42 };

/** A guide who sits on a screen and says what she thinks when she is tapped. */
export class Yunxi extends widget({
  scene: 'ui/panel/mainUI/yunxi/Yunxi.prefab',
  controls: { boxHead: Node, boxTalk: Area, txtTalk: Label, ckbNone: CheckBox, imgRed: Image },
}) {
  text = '你的等级太低啦，得赶紧去升级才行';

  /** Points at her. */
  set finger(isShown: boolean) {
    attach(this, 'finger', isShown && FINGER);
  }

  protected override init() {
    const { boxTalk, ckbNone } = this.ui;
    boxTalk.visible = false;
    ckbNone.visible = false;
    this.onClick = () => this.greet();
    boxTalk.onClick = (press?: Press) => {
      press?.stop();
      this.hush();
    };
    ckbNone.on('click', (press: Press) => press.stop());
    this.showHead();
  }

  protected override onEnter() {
    super.onEnter();
    if (this.isReady) this.showHead();
  }

  protected override onLeave() {
    if (this.isReady) this.hush();
    this.finger = false;
  }

  private showHead() {
    attach(this.ui.boxHead, 'head', HEAD);
  }

  private greet() {
    const { boxHead, boxTalk } = this.ui;
    const steps = [1.2, 1].map((scale) => ({ to: { scaleX: scale, scaleY: scale }, ms: 100 }));
    tweenChain(boxHead, steps, { replace: true });
    CombatManager.CG_YUNXI_AI_DO();
    if (!boxTalk.visible) this.say();
  }

  private say() {
    const { boxTalk, txtTalk } = this.ui;
    const letters = [...this.text];
    txtTalk.text = '';
    boxTalk.visible = true;
    boxTalk.setScale(0.5);
    tweenChain(boxTalk, [{ to: { scaleX: 1, scaleY: 1 }, ms: 150 }], { replace: true });
    const type = () => {
      txtTalk.text += letters.shift() ?? '';
      if (letters.length) return;
      timers.clear(this, 'type');
      timers.once(REST_MS, this, this.fallSilent);
    };
    timers.loop(TYPE_MS, this, type, { key: 'type' });
  }

  private fallSilent() {
    const end = () => this.hush();
    tweenChain(this.ui.boxTalk, [{ to: { scaleX: 0.1, scaleY: 0.1 }, ms: 200, done: end }], { replace: true });
  }

  private hush() {
    const { boxTalk, boxHead } = this.ui;
    timers.clearAll(this);
    for (const part of [boxTalk, boxHead]) tweens.stop(part);
    boxHead.setScale(1);
    boxTalk.visible = false;
  }
}
