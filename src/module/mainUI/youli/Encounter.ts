import { ActionName } from '../../../core/actor/ActionName';
import { ActionState } from '../../../core/actor/ActionState';
import { EffectActor } from '../../../core/actor/EffectActor';
import { getAngle, getLen } from '../../../core/display/place';
import { frame } from '../../../engine/frame';
import { timers } from '../../../engine/timers';
import { tween } from '../../../engine/tweens';
import type { Node } from '../../../engine/ui';
import { SkillConfig } from '../../../net/wire/records';
import { DamageNumberLayer } from '../../combat/DamageNumberLayer';
import { OVER_HEAD, type RoleActor } from '../../combat/RoleActor';
import { blowTimes, lengthOf } from './campaignRules';

/** Somebody who can't be told apart from his fellows but by how much he bears. */
interface Foe {
  readonly actor: RoleActor;
  hits: number;
}

const MOST_HITS = 5;
const MOST_DAMAGE = 100;
/** The monsters don't strike in step. */
const ATTACK_WAIT = 400;
/** Between two shots. */
const SHOT_MS = 1500;
/** Even the fastest blows can be told apart. */
const LEAST_MS = 300;
const SHOT_SPEED = 900;
const SHOT_SCALE = 0.5;
const REACH = 30;
/** The numbers of the player's blows. */
const FOES = 2;

/** A hero whose skills nobody has told strikes all the same. */
const plainBlows = [Object.assign(new SkillConfig(), { action: 1, delayTime: 300, hardTime: 500 })];

/** The hero against those who wait for him. Nobody decides it: it only looks like a fight. */
export class Encounter {
  private foes: Foe[] = [];
  private readonly shots = new Set<EffectActor>();
  private isOn = false;
  private struckAt = 0;

  constructor(
    private readonly ground: Node,
    private readonly onDeath: (actor: RoleActor) => void,
    private readonly onAttack: () => void,
  ) {}

  /** Some who are still to come. */
  prepare(actors: readonly RoleActor[]) {
    this.foes = actors.map((actor) => ({ actor, hits: Math.ceil((1 - Math.random()) * MOST_HITS) }));
  }

  begin() {
    this.isOn = true;
    this.struckAt = Number.NEGATIVE_INFINITY;
    this.foes.forEach((foe, index) => {
      if (index) this.after(Math.random() * ATTACK_WAIT, () => foe.hits && attackOn(foe.actor));
      else attackOn(foe.actor);
    });
  }

  end() {
    this.isOn = false;
  }

  clear() {
    // Once it is over the numbers may be those of a real fight.
    if (this.foes.length) DamageNumberLayer.clear();
    this.isOn = false;
    this.foes = [];
    timers.clearAll(this);
    for (const shot of this.shots) shot.destroy();
    this.shots.clear();
  }

  /** Once a frame. */
  run(now: number, hero: RoleActor, known: readonly SkillConfig[]) {
    DamageNumberLayer.run(now);
    if (!this.isOn) return;
    const skills = known.length ? known : plainBlows;
    const pause = skills[0].flyEffect ? SHOT_MS : Math.max(lengthOf(skills), LEAST_MS);
    if (now - this.struckAt <= pause) return;
    const living = this.foes.filter(({ hits }) => hits > 0);
    if (!living.length) return;
    this.struckAt = now;
    this.strike(hero, living[Math.floor(Math.random() * living.length)], skills);
  }

  private strike(hero: RoleActor, foe: Foe, skills: readonly SkillConfig[]) {
    const [first] = skills;
    const { fireEffect, firePos, delayTime } = first;
    hero.playState(ActionState.ATTACK, ActionName.getActionByID(first.action) ?? ActionName.ATTACK, false);
    this.onAttack();
    fireEffect.forEach((body, index) => {
      hero.addFx(body, false, firePos[index] ?? firePos[0]);
    });
    if (first.flyEffect) this.after(delayTime, () => this.shoot(hero, foe, first));
    else
      blowTimes(skills).forEach((ms, index) => {
        this.after(ms, () => this.hit(foe, skills[index]));
      });
  }

  private shoot(hero: RoleActor, foe: Foe, skill: SkillConfig) {
    const { actor } = foe;
    const from = {
      x: hero.x + (hero.getBodyScaleX() < 0 ? REACH : -REACH),
      y: hero.y - (hero.height * 2) / 3 + skill.flyDy + hero.getFxDy(hero.action),
    };
    const to = { x: actor.x - REACH, y: actor.y - actor.height / 2 };
    const shot = new EffectActor();
    shot.loadBody(skill.flyEffect);
    shot.setScale(SHOT_SCALE);
    shot.play();
    shot.rotation = getAngle(from.x, from.y, to.x, to.y);
    this.shots.add(this.ground.addChild(shot).setPos(from.x, from.y));
    const land = () => {
      this.shots.delete(shot);
      shot.destroy();
      this.hit(foe, skill);
    };
    const seconds = getLen(from.x, from.y, to.x, to.y) / (skill.speed > 0 ? skill.speed : SHOT_SPEED);
    tween(shot, to, seconds * 1000 * (3 + Math.random() * 0.5), { done: land });
  }

  private hit(foe: Foe, { hitEffect, hitPos }: SkillConfig) {
    if (!foe.hits) return;
    foe.hits--;
    const { actor } = foe;
    actor.addFx(hitEffect, false, hitPos[0]);
    const y = actor.y - actor.height - OVER_HEAD;
    const damage = Math.floor(Math.random() * MOST_DAMAGE);
    const number = DamageNumberLayer.showNum(damage, 0, actor.way, actor.x, y, frame.now, frame.now, FOES);
    if (number) this.ground.addChild(number);
    if (foe.hits) actor.playState(ActionState.HIT, ActionName.HIT, false, () => attackOn(actor));
    else this.onDeath(actor);
  }

  private after(ms: number, act: () => void) {
    timers.once(ms, this, act, { replace: false });
  }
}

const attackOn = (actor: RoleActor) => actor.playState(ActionState.ATTACK, ActionName.ATTACK, true);
