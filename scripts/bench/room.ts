import { frame } from '../../src/engine/frame';
import type { Node } from '../../src/engine/node';
import { set } from '../../src/engine/set';
import { MmoRoom } from '../../src/module/places/mmo/MmoRoom';
import { RoomPlayer } from '../../src/module/places/mmo/RoomPlayer';
import { MmoObjInfo } from '../../src/net/wire/records';
import { ServerClock } from '../../src/session/ServerClock';

const PLAYERS = 64;
const WALKS_EVERY = 15;

/** A room in which all players crowd round one place: every quarter of a second a few set out. The returned function ends it. */
export function benchRoom(parent: Node) {
  MmoRoom.start({
    onCreateUnit(_stamp, data) {
      const unit = new RoomPlayer();
      unit.setData(data);
      return unit;
    },
  });
  const room = MmoRoom.instance;
  parent.addChild(room);
  room.onShow();
  const placeOf = (turn: number) => ({ x: 60 + ((turn * 137) % 600), y: 300 + ((turn * 211) % 900) });
  for (let index = 0; index < PLAYERS; index++) {
    const player = { objID: index + 1, name: `道友${index}`, body: 101 + (index % 9), speed: 200, args: [index % 4] };
    room.GC_MMO_OBJ_ADD(0, set(new MmoObjInfo(), { ...player, type: 1, ...placeOf(index) }), 0);
  }
  const stop = frame.on('update', () => {
    if (frame.count % WALKS_EVERY) return;
    for (let walker = 0; walker < 4; walker++) {
      const turn = frame.count + walker;
      const { x, y } = placeOf(turn);
      room.GC_MMO_OBJ_MOVE(ServerClock.getServerTime(), 1 + (turn % PLAYERS), x, y);
    }
  });
  return () => {
    stop();
    room.close();
  };
}
