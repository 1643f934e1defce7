import { ActionName } from '../../core/actor/ActionName';
import { Countdown } from '../../core/Countdown';
import { setBarWidth } from '../../core/display/bar';
import { Area, all, getLang, panels, widget } from '../../core/screen';
import { CombatType } from '../../core/tables/CombatType';
import { tweenChain, tweens } from '../../engine/tweens';
import { Button, Image, Label } from '../../engine/ui';
import { FigureView } from '../comp/role/FigureView';

export interface Boss {
  /** The side that he fights for, 1 or 2. */
  readonly clan: number;
  readonly name: string;
  /** His health in percent: 0 is dead, -1 not in the battle. */
  readonly hpRate: number;
}

const AWAY = -1;
const BAR = 262;
const STEP_MS = 500;
const looks = {
  first: { body: 9005, mirrored: true, x: 240 },
  second: { body: 9002, mirrored: false, x: 182 },
};
const FEET = 320;

/** The boss of one side of the fierce war, with his health and the way to challenge him. */
export class FierceWarBoss extends widget({
  scene: 'ui/panel/fierceWar/FierceWarBoss.scene',
  controls: {
    boxFight: Area,
    boxBar: Area,
    ...all(Image, 'imgTrough', 'imgBar'),
    ...all(Label, 'txtName', 'txtRate'),
    btnFight: Button,
  },
}) {
  private readonly figure = new FigureView();
  /** What the bar shows, from 0 to 1. */
  private readonly shown = { share: 0 };
  private boss: Boss | undefined;
  private isOwn = false;
  private isEntering = false;
  private readonly rest = new Countdown(this, { show: (line, left) => this.showFight(line, left > 0) });

  /** `side` is the player's. */
  setData(boss: Boss, side: number) {
    this.isEntering = this.boss?.hpRate === AWAY && boss.hpRate > 0;
    this.boss = boss;
    this.isOwn = boss.clan === side;
    this.redraw();
  }

  /** He can't be challenged before `stamp`, in ms. */
  setFightTime(stamp: number) {
    this.rest.start(stamp);
  }

  clear() {
    this.rest.stop();
    this.stopTweens();
    this.figure.show(null);
    this.boss = undefined;
  }

  protected override init() {
    const { btnFight } = this.ui;
    this.mouseThrough = true;
    this.figure.mouseEnabled = false;
    this.addChildAt(this.figure, 0);
    btnFight.label = '挑战';
    btnFight.onClick = () => panels.CombatReady.show(CombatType.COMBAT_TYPE26, '');
  }

  protected override draw() {
    const { ui, boss, figure } = this;
    if (!boss) return;
    const { clan, name, hpRate } = boss;
    const { body, mirrored, x } = clan === 1 ? looks.first : looks.second;
    figure.setPos(x, FEET).show({ body, mirrored, isDead: hpRate === 0 });
    if (clan !== 1) {
      ui.imgBar.skin = 'ui/com/fierceWar/tdaz_bar2_jindutiao.png';
      ui.imgTrough.skin = 'ui/com/fierceWar/tdaz_bar1_jindutiaodi.png';
    }
    ui.txtName.text = name;
    ui.txtRate.text = `${hpRate}%`;
    ui.boxFight.visible = hpRate > 0;
    this.stopTweens();
    if (this.isEntering) this.comeIn(hpRate / 100);
    else this.settle(hpRate / 100);
    this.isEntering = false;
  }

  private comeIn(share: number) {
    const { boxBar, btnFight } = this.ui;
    this.figure.play(ActionName.ATTACK);
    btnFight.visible = false;
    boxBar.alpha = 0;
    this.fill(0);
    const fill = () =>
      tweenChain(this.shown, [{ to: { share }, ms: STEP_MS, done: () => this.settle(share) }], {
        update: () => this.fill(this.shown.share),
      });
    tweenChain(boxBar, [{ to: { alpha: 1 }, ms: STEP_MS, done: fill }]);
  }

  private settle(share: number) {
    const { boxBar, btnFight } = this.ui;
    boxBar.alpha = 1;
    btnFight.visible = !this.isOwn;
    this.fill(share);
  }

  private fill(share: number) {
    this.shown.share = share;
    setBarWidth(this.ui.imgBar, BAR * share);
  }

  private stopTweens() {
    tweens.stop(this.shown);
    if (this.isReady) tweens.stop(this.ui.boxBar);
  }

  private showFight(line: string, isResting: boolean) {
    if (!this.isReady) return;
    this.ui.btnFight.disabled = isResting;
    this.ui.btnFight.label = isResting ? line : getLang('挑战');
  }
}
