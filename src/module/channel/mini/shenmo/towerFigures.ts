import { SpineActor } from '../../../../core/actor/SpineActor';
import { Rect } from '../../../../engine/geometry';
import { Node } from '../../../../engine/ui';

const SCALE = 0.3;
const HERO = 505008;
const ENEMIES = [505010, 505009];
/** The numbers are what the game is about. */
const LARGE = 1.3;
/** How they are coloured. */
const [ORANGE, TEAL] = [1, 2];
/** Where a finger takes the hero, around his feet. */
const REACH = new Rect(-50, -120, 100, 160);

/** They take turns, from one board to the next. */
let enemies = 0;

function makeFigure(body: number, power: number, color: number, isMirrored = false) {
  const actor = new SpineActor();
  actor.loadBody(body);
  actor.play();
  actor.show();
  actor.scaleX = isMirrored ? -SCALE : SCALE;
  actor.scaleY = SCALE;
  actor.mouseEnabled = false;
  // Beside the body, once its size is known.
  actor.once('resize', () => actor.shenmoZhanliTxt(power, color, LARGE));
  return actor;
}

export const makeEnemy = (power: number) => makeFigure(ENEMIES[enemies++ % ENEMIES.length], power, ORANGE, true);
export const makePickup = (body: number, power: number) => makeFigure(body, power, TEAL);

/** The hero, who is dragged from floor to floor. */
export class TowerHero extends Node {
  private readonly actor: SpineActor;

  constructor(power: number) {
    super();
    this.actor = this.addChild(makeFigure(HERO, power, TEAL));
    this.hitArea = REACH;
  }

  attack() {
    this.actor.play('attack1', false);
  }

  /** His number is of another colour from then on. */
  set power(power: number) {
    this.actor.shenmoZhanliTxt(power, ORANGE);
  }
}
