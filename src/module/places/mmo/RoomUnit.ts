import { addEff } from '../../../core/actor/effects';
import { SpineActor } from '../../../core/actor/SpineActor';
import type { SpineBody } from '../../../core/actor/SpineBody';
import type { MmoObjInfo } from '../../../net/wire/records';

/** Whatever stands in a room. */
export class RoomUnit extends SpineActor {
  /** Its id in the room; -1 for none yet. */
  objID = -1;
  data: MmoObjInfo | undefined;

  /** Plays an effect once on a unit; it goes by itself. */
  static addEff = addEff;

  static dispose(unit: SpineBody) {
    unit.dispose();
  }

  setData(data: MmoObjInfo) {
    this.data = data;
    this.objID = data.objID;
    this.setPos(data.x, data.y);
  }
}
