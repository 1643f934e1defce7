import { ActionName } from '../../../core/actor/ActionName';
import { EffectActor } from '../../../core/actor/EffectActor';
import { SpineActor } from '../../../core/actor/SpineActor';
import { enter } from '../../../core/Entrance';
import { Global } from '../../../core/Global';
import { urlFigure } from '../../../core/Skins';
import type { Picture } from '../../../core/screen';
import { set } from '../../../engine/set';
import { timers } from '../../../engine/timers';
import { Image, Label } from '../../../engine/ui';
import type { HeroCombatStat } from '../../../net/wire/records';
import { ownHeroes, type Praised, shownTeam, standOut } from './endRules';
import type { Outcome } from './Outcome';

const MIDDLE = 360;
const GROUND = 840;
/** The effects stand on the lower edge of the background. */
const EDGE = 1680;

/** Where the heroes run in, in steps from the middle; the first is the one who stands out. */
const places = [0, -1, 1, -2, 2, -3];
const STEP = 100;
/** When they have arrived, and he shows himself. */
const ARRIVAL = 700;
const FEET = 650;
const AIR = 40;
const NAME_TIME = 1250;

const GLORY = 600025;
const GLINTS = 600026;
const HONOUR = 600027;
const GLOOM = 600029;
const STAMP = 'ui/cn/combatEnd/img_zaijiezaili.png';

const groundOf = (result: number) => `ui/com/combatEnd/bg${result}.jpg`;

/** What the scene after a fight needs whoever has fought, so that it can be there in time. */
export const endLooks = (result: number) => ({
  bodies: result > 0 ? [GLORY, GLINTS, HONOUR] : [GLOOM],
  ground: groundOf(result),
});

/** The player's heroes after a fight: they run in and one shows himself, or one lies on the ground. */
export class EndScene {
  private readonly light = new EffectActor();
  private readonly figure = new SpineActor();
  private readonly glints = new EffectActor();
  private readonly runners = places.map(() => new SpineActor());
  private readonly fallen = new Image().setPos(260, 473);
  private readonly honour = new EffectActor();
  private readonly txtName = new Label().setAnchor(0.5).setPos(488, 808);
  private readonly imgQJ = new Image(STAMP).setAnchor(0.5).setPos(395, 575);

  constructor(private readonly bg: Picture) {
    const { light, figure, glints, runners, fallen, honour, txtName, imgQJ } = this;
    const above = bg.parent!.childIndex(bg) + 1;
    const cast = [light, figure, glints, ...runners, fallen, honour, txtName, imgQJ];
    for (const [index, node] of cast.entries()) bg.parent!.addChildAt(node, above + index).mouseEnabled = false;
    for (const effect of [light, glints, honour]) effect.setPos(MIDDLE, EDGE);
    set(txtName, { font: Global.font2, fontSize: 40, color: '#fff0c8', stroke: 4, strokeColor: '#5a2f14', raw: true });
    bg.setAnchor(0.5);
    figure.on('resize', () => this.keepHead());
  }

  show({ data }: Outcome) {
    this.clear();
    const heroes = ownHeroes(shownTeam(data.teamList));
    const hasWon = data.result > 0;
    this.bg.skin = groundOf(data.result);
    const praised = standOut(heroes, hasWon);
    if (hasWon) this.celebrate(heroes, praised);
    else this.mourn(praised);
  }

  /** A large result covers where the heroes stand: only the figure above them stays. */
  makeRoom() {
    for (const actor of [...this.runners, this.honour]) actor.disable();
    enter(this.txtName, { alpha: 0 });
  }

  clear() {
    const { light, figure, glints, runners, honour } = this;
    timers.clearAll(this);
    for (const actor of [light, figure, glints, honour, ...runners]) actor.disable();
    this.fallen.skin = '';
    for (const node of [this.txtName, this.imgQJ]) enter(node, { alpha: 0 });
  }

  private celebrate(heroes: readonly HeroCombatStat[], praised: Praised | undefined) {
    enter(
      this.bg,
      { x: MIDDLE + 150, y: GROUND + 400, scale: 1.6 },
      { ms: 450, x: MIDDLE, ease: 'cubicOut' },
      { ms: 250, y: GROUND, scale: 1, ease: 'cubicOut' },
    );
    playOn(this.light, GLORY);
    playOn(this.glints, GLINTS);
    if (!praised) return;
    const { hero, kind } = praised;
    playOn(this.honour, HONOUR, kind);
    const team = [hero, ...heroes.filter((other) => other !== hero)].slice(0, places.length);
    for (const [place, runner] of team.entries()) this.runIn(place, runner);
    this.present(hero);
  }

  private runIn(place: number, { heroSimple }: HeroCombatStat) {
    const runner = this.runners[place];
    const x = MIDDLE + places[place] * STEP;
    runner.setWay(1);
    runner.loadBodySmall(heroSimple.body);
    runner.play(ActionName.MOVE);
    runner.show();
    enter(
      runner,
      { x: x - STEP, y: 1280, scale: 0.6 },
      { ms: 450, x, ease: 'cubicOut' },
      { ms: 200, wait: 50, y: 905, scale: 0.5, ease: 'cubicIn' },
      { ms: 150, scale: place ? 0.3 : 0.5 },
    );
  }

  /** His large figure is asked for at once, so that it is there when its time comes. */
  private present({ heroSimple: { body, name } }: HeroCombatStat) {
    const { figure, txtName } = this;
    figure.visible = false;
    this.keepHead();
    figure.loadBody(urlFigure(body));
    figure.show();
    timers.once(ARRIVAL, this, () => {
      this.runners[0].play(ActionName.SHOW);
      figure.visible = true;
      figure.play(ActionName.SHOW, false);
      const rise = { ms: 250, y: FEET, scale: 1, ease: 'cubicOut' } as const;
      enter(figure, { x: MIDDLE, y: 900, scale: 0.5 }, rise);
    });
    txtName.text = name;
    enter(txtName, { alpha: 0, scale: 2 }, { wait: NAME_TIME, ms: 100, alpha: 1, scale: 1 });
  }

  /** A figure that is too tall for the screen gets smaller. */
  private keepHead() {
    const { figure, bg } = this;
    const top = bg.parent!.fromStage({ x: 0, y: Global.STAGE_PY }).y + AIR;
    figure.setScale(Math.min(1, (FEET - top) / (figure.height || 1)));
  }

  private mourn(praised: Praised | undefined) {
    const { bg, fallen, imgQJ, light } = this;
    const rise = { ms: 700, y: GROUND, scale: 1, ease: 'cubicOut' } as const;
    enter(bg, { x: MIDDLE, y: GROUND + 120, scale: 1.6 }, rise);
    playOn(light, GLOOM);
    if (praised) fallen.skin = `res/image/com/dead/${praised.hero.heroSimple.body}.png`;
    enter(fallen, { alpha: 0 }, { wait: 600, ms: 100, alpha: 1 });
    enter(imgQJ, { alpha: 0, scale: 0.3 }, { wait: 800, ms: 250, alpha: 1, scale: 1, ease: 'backInOut' });
  }
}

/** Plays the opening of an effect and then what it goes on with; some have several, by number. */
function playOn(effect: EffectActor, body: number, kind: number | '' = '') {
  effect.loadBody(body);
  effect.play(ActionName.SHOW + kind, false, () => effect.play(ActionName.STAND + kind));
}
