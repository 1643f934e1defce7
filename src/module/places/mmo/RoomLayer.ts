import { EffectActor } from '../../../core/actor/EffectActor';
import type { SpineActor } from '../../../core/actor/SpineActor';
import { frame } from '../../../engine/frame';
import { stage } from '../../../engine/stage';
import { tween } from '../../../engine/tweens';
import { Node } from '../../../engine/ui';

const FADE_MS = 500;
/** In frames. Each new order lets the renderer collect all figures anew, and nobody sees that it comes a little late. */
const ORDER_EVERY = 6;
/** How far what belongs to a figure reaches from its feet: names and bars, what it says, the halo it stands on. */
const REACH = { sideways: 220, up: 420, down: 60 };

/** Anything that stands in a room: units, and effects on the ground. */
export type RoomObj = SpineActor & { objID: number };

const inFrontLast = (one: RoomObj, other: RoomObj) =>
  one.layer - other.layer || one.sortY - other.sortY || one.objID - other.objID;

/** All that stands in a room, in the order in which it is seen. */
export class RoomLayer extends Node {
  readonly objList: RoomObj[] = [];
  private readonly objDict = new Map<number, RoomObj>();
  /** For what the server doesn't know: its own ids are never negative. */
  private tempId = -1;
  private isMixed = false;

  constructor() {
    super();
    // Collected apart: who moves in the room leaves the rest of the screen as it was drawn.
    this.view.isRenderGroup = true;
  }

  findObj(objID: number) {
    return this.objDict.get(objID);
  }

  getTempId() {
    return this.tempId--;
  }

  /** Takes the place of whatever has the same id. */
  addObj(obj: RoomObj) {
    this.delObjByID(obj.objID);
    this.objList.push(obj);
    this.objDict.set(obj.objID, obj);
    this.addChild(obj);
    this.isMixed = true;
  }

  delObjByID(objID: number, fades = false) {
    this.delObj(this.findObj(objID), fades);
  }

  delObj(obj: RoomObj | undefined, fades = false) {
    if (!obj || this.findObj(obj.objID) !== obj) return;
    if (fades) {
      tween(obj, { alpha: 0 }, FADE_MS, { done: () => this.delObj(obj) });
      return;
    }
    this.objList.splice(this.objList.indexOf(obj), 1);
    this.objDict.delete(obj.objID);
    obj.removeSelf();
    obj.disable();
  }

  createFx(objID: number, body: number | string, loop: boolean, x: number, y: number, onEnd?: () => void) {
    const effect = Object.assign(new EffectActor(), { objID });
    effect.loadBody(body);
    effect.setPos(x, y);
    effect.play(0, loop, onEnd);
    this.addObj(effect);
    return effect;
  }

  /** Plays an effect once; it goes by itself. */
  playFx(body: number | string, x: number, y: number) {
    const objID = this.getTempId();
    return this.createFx(objID, body, false, x, y, () => this.delObjByID(objID));
  }

  /** Puts whoever stands nearer in front. Gives a list of its own: units may go while it is gone through. */
  update(): readonly RoomObj[] {
    if (this.isMixed || frame.count % ORDER_EVERY === 0) {
      this.isMixed = false;
      this.objList.sort(inFrontLast);
      this.arrange(this.objList);
    }
    return [...this.objList];
  }

  /** Whoever is beyond the edges of the screen isn't drawn. To be called once all have moved, and the view with them. */
  leaveOut() {
    const { x: left, y: top } = this.fromStage({ x: 0, y: 0 });
    const { x: right, y: bottom } = this.fromStage({ x: stage.width, y: stage.height });
    for (const obj of this.objList) {
      const isBeside = obj.x < left - REACH.sideways || obj.x > right + REACH.sideways;
      obj.isBeyond = isBeside || obj.y < top - REACH.down || obj.y > bottom + REACH.up;
    }
  }

  clear() {
    for (const obj of [...this.objList]) this.delObj(obj);
    this.tempId = -1;
  }
}
