import { ActionName } from '../../../core/actor/ActionName';
import { EffectActor } from '../../../core/actor/EffectActor';
import { SpineActor } from '../../../core/actor/SpineActor';
import { setBarWidth } from '../../../core/display/bar';
import { set } from '../../../engine/set';
import { timers } from '../../../engine/timers';
import { tween, tweens } from '../../../engine/tweens';
import type { Label, Node } from '../../../engine/ui';
import type { HeroDetailInfo } from '../../../net/wire/records';
import { BaseComp } from '../../comp/base/BaseComp';
import type { RolePosition } from '../../comp/feature/RolePosition';

const jobs = [1, 2, 3];
const SELECTION_PLACES = [305, 437, 569];
const STAGE = { x: 500, y: 480 };
const STEP_MS = 200;

const { ATTACK, SKILL, SKILL2 } = ActionName;
const cycle: readonly string[] = [ATTACK, ATTACK, SKILL, ATTACK, ATTACK, ATTACK, SKILL2];
/** What follows the figure's blow, in the order of their bodies. */
const blows: readonly string[] = [ATTACK, SKILL, SKILL2];
const BODIES_PER_JOB = 4;

/** The effect that goes with an action of a job. */
export function jobEffect(job: number, action: string) {
  const number = (job - 1) * BODIES_PER_JOB + blows.indexOf(action) + 1;
  return `atk${String(number).padStart(3, '0')}`;
}

/** Three ways to fight, one of which the hero takes. A figure shows what each looks like. */
export class HeroJob extends BaseComp {
  private readonly figure = new SpineActor();
  private readonly effect = new EffectActor();
  private readonly bar = { width: 0 };
  private shownJob = 1;
  private step = 0;

  override onAwake() {
    for (const job of jobs) {
      const button = this.getObject(`btnJob${job}`);
      if (button) button.onClick = () => this.restart();
    }
    this.part('btnSwitch').onClick = () => this.activate();
    this.part('boxBar').visible = false;
    for (const actor of [this.effect, this.figure]) this.owner.addChild(actor).setPos(STAGE.x, STAGE.y);
  }

  override onEnable() {
    this.restart();
  }

  override onDisable() {
    this.stopBar();
    timers.clearAll(this);
    this.figure.disable();
    this.effect.disable();
  }

  set data({ heroSimple: { job, body }, biaoQian }: HeroDetailInfo) {
    (this.getObject('position') as RolePosition).data = biaoQian;
    this.figure.loadBody(body);
    this.figure.setWay(1);
    this.figure.play(ActionName.STAND);
    this.figure.show();
    this.select(job, job);
    this.restart();
  }

  private select(shown: number, own: number) {
    this.shownJob = shown;
    this.part('txtLv').visible = false;
    this.part('btnSwitch').visible = shown !== own;
    this.part('imgNow').visible = shown === own;
    this.part('imgSelect').x = SELECTION_PLACES[shown - 1] ?? SELECTION_PLACES[0];
    for (const job of jobs) {
      const [color, strokeColor] = job === shown ? ['#956f46', '#f4e4d6'] : ['#ececec', '#474f64'];
      set(this.getObject(`txtJob${job}`) as Label, { color, strokeColor });
    }
  }

  private restart() {
    this.stopBar();
    this.step = 0;
    timers.loop(STEP_MS, this, this.act);
  }

  private act() {
    const { figure, effect } = this;
    if (!this.owner.visible || !figure.bodyID || figure.action !== ActionName.STAND) return;
    const action = cycle[this.step % cycle.length];
    this.step++;
    figure.play(action, false);
    effect.loadBody(jobEffect(this.shownJob, action));
    effect.play(ActionName.ANIMATION, false);
  }

  private activate() {
    const box = this.part('boxBar');
    this.part('btnSwitch').visible = false;
    box.visible = true;
    this.bar.width = 30;
    const update = () => setBarWidth(this.part('imgBar'), this.bar.width);
    update();
    tween(this.bar, { width: 420 }, 1000, { delay: 50, update, done: () => this.stopBar() });
  }

  private stopBar() {
    tweens.stop(this.bar);
    this.part('boxBar').visible = false;
  }

  private part(name: string): Node {
    return this.getObject(name)!;
  }
}
