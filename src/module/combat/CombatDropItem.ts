import { ActionState } from '../../core/actor/ActionState';
import { LineTo, Motion } from '../../core/actor/LineTo';
import { SpineActor } from '../../core/actor/SpineActor';
import { urlIcon } from '../../core/Skins';
import { timers } from '../../engine/timers';
import { Image, type Node } from '../../engine/ui';
import type { ItemData } from '../../net/wire/records';
import { CombatObj } from './CombatObj';
import { CombatTimer } from './CombatTimer';

type Item = Pick<ItemData, 'icon'>;

const FLIGHT_MS = 600;
const FLIGHT_HEIGHT = 200;
/** Between one item and the next. */
const STEP_MS = 100;
const ICON_Y = -4;
const SHADOW = { scale: 0.6, alpha: 0.5 };

/** An item that leaps out of somebody and lies on the ground. */
export class CombatDropItem extends SpineActor {
  /** It is on its way to the player's bag. */
  flying = false;
  bornTime = 0;

  private readonly shadow = this.addChild(new Image('res/image/com/map/shadow.png')).setAnchor(0.5);
  private readonly icon = this.addChild(new Image()).setAnchor(0.5);
  private onLanded: (() => void) | undefined;

  /** On the battle field, in the fight's own time. */
  static start(items: readonly Item[], now: number, x: number, y: number, dy: number) {
    items.forEach((item, index) => {
      const drop = CombatDropItem.make(item, now + index * STEP_MS, x, y, dy);
      CombatObj.addObj(drop);
      CombatTimer.once(index * STEP_MS, drop, drop.leap);
    });
  }

  /** Anywhere else, in real time. The owner refreshes the items in every frame, and takes them away. */
  static show(items: readonly Item[], now: number, x: number, y: number, dy: number, parent: Node) {
    return items.map((item, index) => {
      const drop = CombatDropItem.make(item, now + index * STEP_MS, x, y, dy);
      drop.bornTime = now;
      parent.addChild(drop);
      timers.once(index * STEP_MS, drop, drop.leap);
      return drop;
    });
  }

  private static make(item: Item, start: number, x: number, y: number, dy: number) {
    const drop = new CombatDropItem();
    drop.setPos(x, y + dy);
    drop.setData(item);
    drop.gushing(start, x + (Math.random() - 0.5) * 160, y + 1 + Math.random() * 50);
    drop.state = ActionState.STAND;
    return drop;
  }

  setData({ icon }: Item) {
    this.shadow.setScale(SHADOW.scale).alpha = SHADOW.alpha;
    this.icon.skin = urlIcon(icon);
    this.icon.setScale(0.4).setPos(0, ICON_Y);
  }

  /** Flies to a point in a high arc. */
  gushing(start: number, x: number, y: number, onLanded?: () => void) {
    this.lineto ??= new LineTo();
    this.lineto.init(this.x, this.y, x, y, start, 1, Motion.JUMP);
    Object.assign(this.lineto, { time: FLIGHT_MS, coefficient: 1, b: FLIGHT_HEIGHT, a: -4 * FLIGHT_HEIGHT });
    this.onLanded = onLanded;
    this.state = ActionState.MOVE;
  }

  /** Sets the time at which the flight begins. */
  run(start: number) {
    if (this.lineto) this.lineto.startStamp = start;
  }

  override moveing(now: number) {
    const { lineto } = this;
    if (!lineto) return;
    const share = lineto.run(now);
    const isLanded = share >= 1;
    const height = isLanded ? 0 : lineto.vy;
    this.setPos(lineto.x, isLanded ? lineto.y : lineto.ry);
    this.shadow.setScale((1 - (height / FLIGHT_HEIGHT) * 0.5) * SHADOW.scale);
    this.shadow.alpha = 0.5 * Math.min(share, 1) + 0.1 * (1 - Math.min(share, 1));
    this.icon.y = ICON_Y - height;
    this.icon.rotation = isLanded ? 0 : lineto.rotation;
    if (!isLanded) return;
    this.state = ActionState.STAND;
    const { onLanded } = this;
    this.onLanded = undefined;
    onLanded?.();
  }

  private leap() {
    this.state = ActionState.MOVE;
  }
}
