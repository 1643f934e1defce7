import { ActionName } from '../../../core/actor/ActionName';
import { ActionState } from '../../../core/actor/ActionState';
import { RoleData } from '../../../data/RoleData';
import { frame } from '../../../engine/frame';
import { set } from '../../../engine/set';
import { timers } from '../../../engine/timers';
import type { Node } from '../../../engine/ui';
import type { BattleHangFightInfo } from '../../../net/wire/records';
import { RoleActor } from '../../combat/RoleActor';
import { LEG, MOST_MONSTERS, monsterSpots, nextGroup } from './campaignRules';
import { Discs } from './Discs';
import { Encounter } from './Encounter';
import { addTotem, appear, playTotem } from './figures';
import { Loot } from './Loot';

/** Where it plays. */
export interface Ground {
  /** The discs: what lies far off, and what the figures walk on. */
  readonly boxBack: Node;
  readonly boxMap: Node;
  /** In front of them; it does not turn. */
  readonly boxRole: Node;
  readonly boxBottom: Node;
  /** What is won flies here. */
  readonly btnHang: Node;
}

/** In degrees a ms. */
export const WALK_SPEED = 0.008;
const HERO_Y = 145;
const LOOT_MS = 400;
const BOAST_MS = [700, 300];
const LONGEST_ACTION = 4000;

/**
 * The campaign as it goes on by itself: the hero walks while his world turns below him, meets monsters, and what they
 * leave flies into the gourd. The opening story uses it as its stage.
 */
export class Campaign {
  attackers: readonly BattleHangFightInfo[] = [];
  monsters: readonly BattleHangFightInfo[] = [];
  /** The bodies of the turning layers. */
  looks = { back: 0, front: 0 };
  /** The figures are the story's, and so is what happens. */
  isStory = false;
  speed = WALK_SPEED;
  onLegEnd: (() => void) | undefined;
  onLoot: (() => void) | undefined;

  private readonly discs: Discs;
  private readonly hero = new RoleActor();
  /** What the hero looks like. */
  private record: BattleHangFightInfo | undefined;
  private readonly encounter: Encounter;
  private readonly loot: Loot;
  private lefts: RoleActor[] = [];
  private rights: RoleActor[] = [];
  /** Monsters that can come again. */
  private readonly spare: RoleActor[] = [];
  private leg: { from: number; since: number } | undefined;
  private isFighting = false;

  constructor(
    private readonly ground: Ground,
    private readonly heroX: number,
    onTaken: () => void,
  ) {
    const { boxBack, boxMap, boxRole, boxBottom, btnHang } = ground;
    this.discs = new Discs(boxBack, boxMap);
    this.encounter = new Encounter(
      boxRole,
      (actor) => this.die(actor),
      () => playTotem(this.hero, ActionName.STAND),
    );
    this.loot = new Loot(boxRole, boxBottom, btnHang, () => {
      onTaken();
      if (this.isStory) this.onLoot?.();
    });
  }

  /** Sets out from where the world began to turn. */
  start() {
    if (this.isStory) timers.clearAll(this);
    else this.clear();
    this.discs.turnTo(0);
    this.discs.show(this.looks);
    if (!this.isStory) this.addHero();
    this.walk();
    this.run();
  }

  /** Goes on from frame to frame. */
  run() {
    timers.everyFrames(1, this, this.step);
  }

  /** Leaves an empty world. */
  stop() {
    this.clear();
    this.discs.turnTo(0);
    this.discs.show(this.looks);
  }

  clear() {
    timers.clearAll(this);
    this.leg = undefined;
    this.isFighting = false;
    this.encounter.clear();
    this.loot.clear();
    for (const actor of this.rights.splice(0)) this.discard(actor);
    for (const actor of this.lefts.splice(0)) actor.dispose();
    this.discs.clear();
  }

  // Figures

  addLeft(body: number | string, x: number, y: number, rotation: number) {
    const actor = appear(new RoleActor(), body, this.ground.boxRole, x, y, rotation);
    actor.way = 1;
    this.lefts.push(actor);
    return actor;
  }

  /** Rides on the disc until that stands still. */
  addRight(body: number | string, x: number, y: number, rotation: number) {
    const actor = appear(new RoleActor(), body, this.ground.boxMap, x, y, rotation);
    actor.name = String(this.rights.length);
    this.rights.push(actor);
    return actor;
  }

  remove(actor: RoleActor) {
    this.lefts = this.lefts.filter((other) => other !== actor);
    this.rights = this.rights.filter((other) => other !== actor);
    this.discard(actor);
  }

  die(actor: RoleActor) {
    if (actor.parent === this.ground.boxMap) this.stepOff(actor);
    const { x, y, height } = actor;
    timers.once(LOOT_MS, this, () => this.loot.fall(frame.now, x, y, height), { replace: false });
    this.act(actor, ActionState.DEAD, ActionName.DEAD, () => this.remove(actor));
  }

  private addHero() {
    const { hero } = this;
    const [record] = this.attackers;
    this.record = record;
    const { body = 0, tuTengBody = 0 } = record ?? RoleData.data ?? {};
    if (!this.lefts.includes(hero)) this.lefts.push(hero);
    appear(hero, body, this.ground.boxRole, this.heroX, HERO_Y, 0, record);
    hero.way = 1;
    addTotem(hero, tuTengBody, ActionName.MOVE);
  }

  private addMonsters() {
    const { boxMap } = this.ground;
    const spots = monsterSpots[nextGroup(this.discs.turned)];
    const met = this.monsters.slice(0, MOST_MONSTERS).map((record, index) => {
      const { x, y } = spots[index];
      // Upright when it has come round.
      const actor = appear(
        this.spare.pop() ?? new RoleActor(),
        record.body,
        boxMap,
        x,
        y,
        LEG - this.discs.turned,
        record,
      );
      set(actor, { name: String(index), way: 0 });
      if (Math.random() < 0.5) this.boast(actor);
      return actor;
    });
    this.rights.push(...met);
    this.encounter.prepare(met);
  }

  private boast(actor: RoleActor) {
    const [least, more] = BOAST_MS;
    const show = () => actor.state === ActionState.STAND && actor.play(ActionName.SHOW, false);
    timers.once(least + Math.random() * more, this, show, { replace: false });
  }

  private discard(actor: RoleActor) {
    actor.dispose();
    if (!this.isStory && actor !== this.hero && this.spare.length < MOST_MONSTERS) this.spare.push(actor);
  }

  private stepOff(actor: RoleActor) {
    actor.reparent(this.ground.boxRole);
    actor.rotation = 0;
  }

  // What happens

  private step() {
    const now = frame.now;
    this.turn(now);
    this.loot.run(now);
    this.encounter.run(now, this.hero, this.attackers[0]?.skills ?? []);
    if (this.isFighting && !this.rights.length) this.endFight();
  }

  /** Whoever has been told of meanwhile comes from here on. */
  private walk() {
    this.leg = { from: this.discs.turned, since: frame.now };
    if (!this.isStory && this.attackers[0] !== this.record) this.addHero();
    for (const actor of this.lefts) actor.playState(ActionState.MOVE, ActionName.MOVE, true);
    if (!this.isStory) this.addMonsters();
  }

  private turn(now: number) {
    const { leg } = this;
    if (!leg) return;
    const way = (now - leg.since) * this.speed;
    this.discs.turnTo(leg.from - Math.min(way, LEG));
    if (way >= LEG) this.arrive();
  }

  private arrive() {
    this.leg = undefined;
    for (const actor of this.lefts) actor.playState(ActionState.STAND, ActionName.STAND, true);
    for (const actor of this.rights) {
      actor.playState(ActionState.STAND, ActionName.STAND, true);
      if (actor.parent === this.ground.boxMap) this.stepOff(actor);
    }
    if (this.isStory) return this.onLegEnd?.();
    this.isFighting = true;
    this.encounter.begin();
  }

  private endFight() {
    this.isFighting = false;
    this.encounter.end();
    const goOn = () => {
      playTotem(this.hero, ActionName.MOVE);
      this.walk();
    };
    if (Math.random() < 0.5) return goOn();
    playTotem(this.hero, ActionName.SHOW);
    this.act(this.hero, ActionState.STAND, ActionName.SHOW, goOn);
  }

  /** Goes on when an action is over, or when the body that was to show it is still on its way. */
  private act(actor: RoleActor, state: number, action: string, done: () => void) {
    let isOver = false;
    const end = () => {
      if (!isOver) done();
      isOver = true;
    };
    actor.playState(state, action, false, end);
    timers.once(LONGEST_ACTION, this, end, { replace: false });
  }
}
