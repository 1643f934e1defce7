/*
 * Runs a shared room against a fake server in the same program. The server pushes the entry, the
 * other figures and the boss, and a timer answers the route requests that the room has sent. A tap
 * becomes a request, comes back as a pushed route and only then concerns the hero. The order
 * matters: server and handlers first, then the room, then the first messages.
 */
import { fakeServer } from '../../protocol/fakeServer';
import { type Panels, panels } from '../../src/core/panel';
import { Rect } from '../../src/engine/geometry';
import { Image } from '../../src/engine/Image';
import { loader } from '../../src/engine/loader';
import { Node } from '../../src/engine/node';
import { timers } from '../../src/engine/timers';
import { install } from '../../src/net/install';
import { DevilBossEntry, MmoObjInfo } from '../../src/net/wire/records';
import '../../src/module/places/mmo/MmoDispatch';
import { MmoRoom } from '../../src/module/places/mmo/MmoRoom';
import { PathFinder } from '../../src/module/places/mmo/PathFinder';
import { RoomBoss } from '../../src/module/places/mmo/RoomBoss';
import { RoomHero } from '../../src/module/places/mmo/RoomHero';
import { RoomPlayer } from '../../src/module/places/mmo/RoomPlayer';
import type { Page } from '../Page';

const VIEW = { width: 672, height: 820 };
const TILE = 1000;
const OWN = 1;
const BOSS = 100;
const names = '云中君 醉卧沙场 月下独酌 一剑霜寒 小桃红 听雨 南山客 白衣卿相 不知火 半盏清茶'.split(' ');

/**
 * A pair of x from 200 to 1100 and y from 300 to 1500, in the order that a route expects.
 */
const anywhere = () => [200 + Math.round(Math.random() * 900), 300 + Math.round(Math.random() * 1200)];

/**
 * Derives looks from the id, so a figure is the same on each run: 12 gets the third name, body 104
 * and args [0]. The given fields are spread last and win, as the fixed position of the own figure
 * does.
 */
const info = (objID: number, fields: Partial<MmoObjInfo> = {}) => {
  const [x, y] = anywhere();
  const name = names[objID % names.length];
  const body = 101 + (objID % 9);
  return Object.assign(new MmoObjInfo(), {
    objID,
    type: 1,
    name,
    body,
    x,
    y,
    speed: 200,
    args: [objID % 4],
    ...fields,
  });
};

function makeUnit(data: MmoObjInfo, isSelf: boolean) {
  // The boss is known by its id, which is tested before isSelf. Its extra data follows the common
  // data.
  const unit = data.objID === BOSS ? new RoomBoss() : isSelf ? new RoomHero() : new RoomPlayer();
  unit.setData(data);
  if (unit instanceof RoomBoss) {
    unit.setBossData(Object.assign(new DevilBossEntry(), { bossID: 1, name: '饕餮', lv: 60, hpRate: 64 }));
  }
  return unit;
}

/** A room with fifty others; a tap on the ground sends the own figure there. */
export function show(page: Page) {
  page.heading('A shared room');
  const view = page.add('tap the ground', new Node().setSize(VIEW.width, VIEW.height));
  view.clip = new Rect(0, 0, VIEW.width, VIEW.height);
  const map = view.addChild(new Node());
  for (let tile = 0; tile < 6; tile++) {
    // Six tiles in two rows of three: tile 4 is row 1, column 1 and lies at 1000, 1000.
    const [row, column] = [Math.floor(tile / 3), tile % 3];
    map.addChild(new Image(`res/image/com/devil/${row}_${column}.jpg`)).setPos(column * TILE, row * TILE);
  }
  const server = fakeServer();
  install({ panel: (name) => panels[name as keyof Panels] });
  // The path data comes later, and init is skipped if the file could not be loaded.
  loader.load('res/image/com/devil/config.dat', (file) => file && PathFinder.init(file as Uint8Array));

  MmoRoom.start({
    onCreateUnit: (_stamp, data, isSelf) => makeUnit(data, isSelf),
    onFrame() {
      const { hero } = MmoRoom.instance;
      // Moves the map against the hero to keep him in the middle. At 600, 700 that gives -264,
      // -290; at x 200 it would be 136, and Math.min holds it at 0 so no gap opens on the left or
      // at the top.
      if (hero) map.setPos(Math.min(0, VIEW.width / 2 - hero.x), Math.min(0, VIEW.height / 2 - hero.y));
    },
  });
  map.addChild(MmoRoom.instance);
  MmoRoom.instance.onShow();
  const stamp = Date.now();
  // Enters before anyone is added. The objects below carry the same stamp as this entry.
  server.push('GC_MMO_SCENE_ENTER', { enterStamp: stamp, self: info(OWN, { x: 600, y: 700 }) });
  for (let objID = 2; objID < 52; objID++) server.push('GC_MMO_OBJ_ADD', { stamp, obj: info(objID) });
  const boss = { x: 800, y: 900, args: [1, 60, 400], height: 330, body: 9001 };
  server.push('GC_MMO_OBJ_ADD', { stamp, obj: info(BOSS, boss) });

  view.on('click', ({ stageX, stageY }) => {
    // The map is shifted, so the tap has to be turned into map coordinates before it can be a
    // goal.
    const { x, y } = map.fromStage({ x: stageX, y: stageY });
    RoomHero.heroMove(x, y);
  });
  timers.loop(100, view, () => {
    // splice(0) empties the list as it reads, so no request is answered twice. A route request
    // goes back under the own id with its fields unchanged.
    for (const { name, fields } of server.sent.splice(0)) {
      if (name === 'CG_MMO_OBJ_ROUTE') server.push('GC_MMO_OBJ_ROUTE', { stamp: Date.now(), objID: OWN, ...fields });
    }
    // Picks an id from 2 to 51, which leaves out the hero and the boss.
    const objID = 2 + Math.floor(Math.random() * 50);
    server.push('GC_MMO_OBJ_ROUTE', { stamp: Date.now(), objID, route: [...anywhere(), ...anywhere()] });
    const speaker = MmoRoom.instance.findObj(3);
    // The instanceof test also covers the case that no object was found.
    if (speaker instanceof RoomPlayer) speaker.say('诸位道友，同去<同去>');
  });
  // Closes the room when the view leaves, since the instance is shared and not owned by this page.
  view.on('leave', () => MmoRoom.instance.close());
}
