import { ActionState } from '../../../core/actor/ActionState';
import { onDrag } from '../../../engine/drag';
import type { Point } from '../../../engine/geometry';
import type { Press } from '../../../engine/input';
import type { ReadyHero } from '../../../net/wire/records';
import type { RoleActor } from '../RoleActor';
import { type Area, clampTo } from './lineUpRules';

/** The ground that a line-up stands on. */
export interface Ground {
  remove(role: RoleActor, fade: boolean): void;
  /** Shows where heroes can stand, as long as one is dragged. */
  showArea(isShown: boolean): void;
  /** A figure is tapped, which no drag ends in. */
  onTap(hero: ReadyHero): void;
  onMoved(hero: ReadyHero, x: number, y: number): void;
  onDropped?(): void;
}

/** Somebody who comes out of the list hangs from the finger by his waist. */
const IN_HAND: Point = { x: 0, y: 50 };

/** The player's own figures of a line-up, which his finger moves about within an area. */
export class DragField {
  area: Area = [0, 0, 0, 0];
  private readonly roles = new Map<string, RoleActor>();

  constructor(private readonly ground: Ground) {}

  roleOf({ heroSimple }: ReadyHero) {
    return this.roles.get(heroSimple.heroUuid);
  }

  /** A hero has come onto the ground. */
  add(hero: ReadyHero, role: RoleActor) {
    const { ground } = this;
    let grip = IN_HAND;
    this.roles.set(hero.heroSimple.heroUuid, role);
    role.on('down', (press: Press) => {
      const spot = press.at(role.parent!);
      grip = { x: role.x - spot.x, y: role.y - spot.y };
    });
    role.on('click', () => this.roleOf(hero) === role && ground.onTap(hero));
    onDrag(role, {
      begin: () => ground.showArea(true),
      move: (press) => this.roleOf(hero) === role && this.follow(hero, press, grip),
      end: () => this.drop(),
    });
  }

  remove(hero: ReadyHero, fade: boolean) {
    const role = this.roleOf(hero);
    this.roles.delete(hero.heroSimple.heroUuid);
    if (role) this.ground.remove(role, fade);
  }

  /** Moves a figure to the finger, as far as the area allows. */
  follow(hero: ReadyHero, press: Press, grip = IN_HAND) {
    const role = this.roleOf(hero);
    if (!role?.parent || role.state === ActionState.LEAVE) return;
    const spot = press.at(role.parent);
    this.move(hero, ...clampTo(this.area, spot.x + grip.x, spot.y + grip.y));
  }

  drop() {
    this.ground.showArea(false);
    this.ground.onDropped?.();
  }

  move(hero: ReadyHero, x: number, y: number) {
    this.roleOf(hero)?.setPos(x, y);
    this.ground.onMoved(hero, x, y);
  }

  /** Somebody else has cleared the ground. */
  forget() {
    this.roles.clear();
  }

  clear() {
    for (const role of this.roles.values()) this.ground.remove(role, false);
    this.forget();
  }
}
