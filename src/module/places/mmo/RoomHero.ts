import { ActionName } from '../../../core/actor/ActionName';
import { MsgSender } from '../../../net/MsgSender';
import { MmoRoom } from './MmoRoom';
import { PathFinder } from './PathFinder';
import { RoomPlayer } from './RoomPlayer';

/** The server takes no way of so many numbers. */
const TOO_LONG = 128;
/** So far from a unit the player has reached it. */
const REACH = 150;
const NOBODY = -1;

/** The player's own figure. */
export class RoomHero extends RoomPlayer {
  /** The unit that it walks to. */
  targetID = NOBODY;
  protected override nameColor = '#ccb757';
  private arriveCall: (() => void) | undefined;

  /** Asks the server for a walk to a point, or up to a unit there, and for `onArrive` to be called beside it. */
  static heroMove(x: number, y: number, targetID = NOBODY, onArrive?: () => void) {
    const { hero } = MmoRoom.instance;
    if (!(hero instanceof RoomHero) || !ActionName.canMove(hero.action)) return;
    const route = PathFinder.find(hero.x, hero.y, x, y, targetID === NOBODY ? 0 : REACH);
    if (route.length >= TOO_LONG) return;
    hero.targetID = targetID;
    hero.arriveCall = onArrive;
    MsgSender.CG_MMO_OBJ_ROUTE(route.map(Math.trunc));
  }

  override show(isAdd = false, endAlpha = 1) {
    super.show(isAdd, endAlpha);
    this.setChildIndex(this.addEffect('halo', 'fx0029', 0), 0);
  }

  protected override onArrive() {
    if (this.targetID === NOBODY || !MmoRoom.instance.findObj(this.targetID)) return;
    const { arriveCall } = this;
    this.targetID = NOBODY;
    this.arriveCall = undefined;
    arriveCall?.();
  }
}
