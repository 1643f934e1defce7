import { ActionName } from '../../core/actor/ActionName';
import { SpineActor } from '../../core/actor/SpineActor';
import type { Area } from '../../core/screen';
import { tween, tweenChain, tweens } from '../../engine/tweens';
import type { Node } from '../../engine/ui';
import type { PosHero } from '../../net/wire/records';

const HERO_SCALE = 0.4;
/** The heroes look to the right, where the way goes up. */
const FORWARD = 1;

/** Where the terrace lies while the player looks at it, and where the next one lies in the same place. */
const HERE = { x: -1064, y: -159 };
const NEXT = { x: -2520, y: 354 };
const NEXT_AFTER = 200;
const NEXT_MS = 1000;

/** Where the heroes stand, where they leave, and where they come in again. */
const STAND_X = 1460;
const LEAVE_X = 2000;
const ENTER_X = 1065;
const RUN_MS = 500;

const FADE_MS = 300;
const FIRST_JUMP = 450;
const JUMP_GAP = 50;
const JUMP_MS = 250;
const JUMP_HEIGHT = 354;

/** The line-up on its terrace of the tower, and its way up to the next one. */
export class TowerClimb {
  /** From the start until it is told to `stop`. */
  isRunning = false;
  private heroes: SpineActor[] = [];

  /** `mists` go out of sight while the heroes are on their way. */
  constructor(
    private readonly terrace: Area,
    private readonly team: Area,
    private readonly mists: () => readonly Node[],
  ) {}

  /** Those further down stand in front. */
  show(heroes: readonly PosHero[]) {
    this.clear();
    const sorted = [...heroes].sort((one, other) => one.py - other.py);
    this.heroes = sorted.map(({ px, py, heroSimple }) => {
      const hero = this.team.addChild(new SpineActor()).setPos(px, py);
      hero.setScale(HERO_SCALE);
      hero.loadBodySmall(heroSimple.body);
      hero.setWay(FORWARD);
      hero.play(ActionName.SHOW, false);
      hero.show();
      return hero;
    });
    this.heroes.sort((one, other) => other.x - one.x);
  }

  /** They run off and jump while the next terrace comes into view, and run in there: then `done` runs. */
  run(done: () => void) {
    this.isRunning = true;
    for (const hero of this.heroes) hero.play(ActionName.MOVE);
    this.fadeMists(0);
    tween(this.team, { x: LEAVE_X }, RUN_MS);
    this.heroes.forEach((hero, index) => {
      const { y } = hero;
      tweenChain(hero, [
        { to: { y: y - JUMP_HEIGHT }, ms: JUMP_MS, ease: 'quartOut', delay: FIRST_JUMP + index * JUMP_GAP },
        { to: { y }, ms: JUMP_MS, ease: 'quintIn' },
      ]);
    });
    tween(this.terrace, NEXT, NEXT_MS, { ease: 'cubicInOut', delay: NEXT_AFTER, done: () => this.arrive(done) });
  }

  /** Everything is where it belongs. Whoever was on his way has to be shown anew. */
  stop() {
    this.isRunning = false;
    for (const part of [this.terrace, this.team, ...this.mists()]) tweens.stop(part);
    for (const mist of this.mists()) mist.alpha = 1;
    this.terrace.setPos(HERE.x, HERE.y);
    this.team.x = STAND_X;
  }

  clear() {
    for (const hero of this.heroes) hero.destroy();
    this.heroes = [];
  }

  /** The next terrace looks like the last one, which takes its place. */
  private arrive(done: () => void) {
    this.terrace.setPos(HERE.x, HERE.y);
    this.fadeMists(1);
    this.team.x = ENTER_X;
    const stand = () => {
      for (const hero of this.heroes) hero.play(ActionName.STAND);
      done();
    };
    tween(this.team, { x: STAND_X }, RUN_MS, { done: stand });
  }

  private fadeMists(alpha: number) {
    for (const mist of this.mists()) tween(mist, { alpha }, FADE_MS, { replace: true });
  }
}
