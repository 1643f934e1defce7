import { register } from '../../../core/screen';
import { onFreshLogin } from '../../../data/freshLogin';
import { timers } from '../../../engine/timers';
import { Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { MmoObjInfo } from '../../../net/wire/records';
import { ServerClock } from '../../../session/ServerClock';
import { RoomLayer } from './RoomLayer';
import { RoomMover } from './RoomMover';

/** The screen that a room belongs to: it makes the units, and hears of what it wants to. */
export interface RoomOwner {
  /** Nothing comes back for what the room doesn't show. */
  onCreateUnit(stamp: number, data: MmoObjInfo, isSelf: boolean, isEntering: boolean): RoomMover | undefined;
  onEnterOK?(stamp: number, hero: RoomMover | undefined, area: readonly number[]): void;
  onStatusChange?(stamp: number, unit: RoomMover, status: number, value: number): void;
  onBodyChange?(unit: RoomMover): void;
  onDelUnit?(stamp: number, unit: RoomMover): void;
  onHitFlyEnd?(stamp: number, unit: RoomMover): void;
  onCollectStart?(unit: RoomMover, value: number): void;
  onCollectFinish?(unit: RoomMover): void;
  /** Every frame, after all units have moved. */
  onFrame?(): void;
}

interface Entry {
  stamp: number;
  self: MmoObjInfo;
  area: readonly number[];
}

/**
 * A room that players share in real time: the server says who is there and who goes where, and the units follow at its
 * times. There is one at a time.
 */
export class MmoRoom extends Node {
  /** Before the first start a room that nobody sees, and that takes no notice of anything. */
  static instance = new MmoRoom({ onCreateUnit: () => undefined });

  static getInstance() {
    return MmoRoom.instance;
  }

  /** Makes a new room in place of the present one. */
  static start(owner: RoomOwner) {
    MmoRoom.instance.close();
    MmoRoom.instance = new MmoRoom(owner);
  }

  /** The player's own unit. */
  hero: RoomMover | undefined;
  private layer: RoomLayer | undefined;
  private isShown = false;
  /** What the server has let the player in with. */
  private entry: Entry | undefined;

  private constructor(readonly ui: RoomOwner) {
    super();
  }

  get objList() {
    return this.layer?.objList ?? [];
  }

  get self() {
    return this.entry?.self;
  }

  /** To be called when the owner's screen shows. */
  onShow() {
    this.isShown = true;
    ServerClock.setOffsetApply();
    this.layer?.clear();
    this.layer ??= this.addChild(new RoomLayer());
    timers.everyFrames(1, this, this.step);
    this.tryEnter();
  }

  /** To be called when the owner's screen closes. */
  close() {
    this.isShown = false;
    this.entry = undefined;
    this.hero = undefined;
    timers.clearAll(this);
    this.layer?.clear();
    this.removeSelf();
  }

  findObj(objID: number) {
    return this.layer?.findObj(objID);
  }

  findObjByUuid(uuid: string) {
    return this.units.find((unit) => unit.data?.uuid === uuid);
  }

  /** Adds a unit that the owner has made; one that the server doesn't know gets an id of the room's own. */
  addUnit(unit: RoomMover, isTemporary = false) {
    if (!this.layer) return;
    if (isTemporary) unit.objID = this.layer.getTempId();
    this.layer.addObj(unit);
  }

  delUnit(unit: RoomMover, fades = false) {
    this.layer?.delObj(unit, fades);
  }

  // What the server tells

  GC_MMO_SCENE_ENTER(stamp: number, self: MmoObjInfo, area: readonly number[]) {
    // Let in anew, after a lost connection: those who are still there are told anew, too.
    if (this.hero) this.layer?.clear();
    this.entry = { stamp, self, area };
    this.tryEnter();
  }

  GC_MMO_OBJ_ADD(stamp: number, data: MmoObjInfo, isEntering: number) {
    if (!this.isShown) return;
    const unit = this.ui.onCreateUnit(stamp, data, false, isEntering === 1);
    if (unit) this.addUnit(unit);
  }

  GC_MMO_OBJ_DEL(stamp: number, objID: number) {
    this.with(objID, (unit) => {
      this.ui.onDelUnit?.(stamp, unit);
      this.delUnit(unit);
    });
  }

  GC_MMO_OBJ_MOVE(stamp: number, objID: number, x: number, y: number) {
    this.with(objID, (unit) => unit.moveTo(stamp, x, y));
  }

  GC_MMO_OBJ_ROUTE(stamp: number, objID: number, route: readonly number[]) {
    this.with(objID, (unit) => unit.moveToRoute(stamp, route));
  }

  /** The new speed comes with the next moves. */
  GC_MMO_OBJ_SPEED_CHANGE(_stamp: number, _objID: number, _speed: number) {}

  GC_MMO_STATUS_CHANGE(stamp: number, objID: number, status: number, value: number) {
    this.with(objID, (unit) => this.ui.onStatusChange?.(stamp, unit, status, value));
  }

  GC_MMO_OBJ_BODY_CHANGE(objID: number, body: number) {
    this.with(objID, (unit) => {
      unit.loadBody(body);
      this.ui.onBodyChange?.(unit);
    });
  }

  /** Somebody is thrown back, at once or when it is time. */
  GC_MMO_SHIFT(stamp: number, objID: number, x: number, y: number) {
    if (!this.isShown) return;
    const fly = () =>
      this.with(objID, (unit) => unit.hitFly(stamp, x, y, (...landing) => this.ui.onHitFlyEnd?.(...landing)));
    const wait = stamp - ServerClock.getServerTime();
    if (wait > 0) timers.once(wait, this, fly, { replace: false });
    else fly();
  }

  GC_MMO_COLLECT_START(objID: number, value: number) {
    this.with(objID, (unit) => this.ui.onCollectStart?.(unit, value));
  }

  GC_MMO_COLLECT_FINISH(objID: number) {
    this.with(objID, (unit) => this.ui.onCollectFinish?.(unit));
  }

  private get units() {
    return this.objList.filter((obj) => obj instanceof RoomMover);
  }

  /** Messages about somebody who isn't there are too late or too early. */
  private with(objID: number, act: (unit: RoomMover) => void) {
    const unit = this.findObj(objID);
    if (this.isShown && unit instanceof RoomMover) act(unit);
  }

  /** The player is in once the screen shows and the server has let him in, whichever comes first. */
  private tryEnter() {
    if (!this.isShown || !this.entry) return;
    const { stamp, self, area } = this.entry;
    this.hero = this.ui.onCreateUnit(stamp, self, true, true);
    if (this.hero) this.addUnit(this.hero);
    MsgSender.CG_MMO_SCENE_ENTER_OK();
    this.ui.onEnterOK?.(stamp, this.hero, area);
  }

  private step() {
    const layer = this.layer!;
    const objects = layer.update();
    const now = ServerClock.verifyClock();
    for (const obj of objects) if (obj.parent) obj.refresh(now);
    this.ui.onFrame?.();
    layer.leaveOut();
  }
}

/** The server has forgotten who was in a room. */
onFreshLogin(() => MmoRoom.instance.close());

register({ MmoRoom });
