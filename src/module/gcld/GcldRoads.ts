import { Image, Node } from '../../engine/ui';
import type { CityConfInfo } from '../../net/wire/records';
import { GcldData } from './GcldData';
import { bob } from './GcldMainItem';

const PIECE = { width: 44, height: 11 };
/** How high above the middle of a city it says that it can be attacked. */
const ABOVE = 80;
/** Where the camps begin; nobody attacks them. */
const HOMES = 4;

/** The cities that the player's own can attack. */
export function targetsOf(home: CityConfInfo | undefined): CityConfInfo[] {
  return (home?.link ?? []).flatMap((id) => {
    const city = GcldData.cityBaseDatas.get(id);
    const camp = GcldData.cityListDatas.get(id)?.camp ?? 0;
    return city && id > HOMES && camp !== GcldData.myCamp && !GcldData.isFriend(camp) ? [city] : [];
  });
}

/** Dotted roads from the player's city to those that he can attack; they lie beneath the cities, the marks above. */
export class GcldRoads {
  readonly roads = new Node();
  readonly marks = new Node();
  private shown = '';

  constructor() {
    this.marks.mouseEnabled = false;
  }

  draw() {
    const home = GcldData.cityBaseDatas.get(GcldData.myId);
    const targets = targetsOf(home);
    const shown = [GcldData.myId, ...targets.map(({ id }) => id)].join();
    if (shown === this.shown) return;
    this.clear();
    this.shown = shown;
    for (const city of targets) {
      this.addRoad(home!, city);
      const mark = this.marks.addChild(new Image('ui/cn/gcld/icon_kejinggong.png')).setAnchor(0.5, 1);
      mark.x = city.x;
      bob(mark, city.y - ABOVE);
    }
  }

  clear() {
    this.shown = '';
    for (const part of [...this.roads.children, ...this.marks.children]) part.destroy();
  }

  private addRoad(from: CityConfInfo, to: CityConfInfo) {
    const [dx, dy] = [to.x - from.x, to.y - from.y];
    const count = Math.ceil(Math.hypot(dx, dy) / PIECE.width);
    const road = this.roads
      .addChild(new Node())
      .setSize(count * PIECE.width, PIECE.height)
      .setAnchor(0.5);
    road.setPos((from.x + to.x) / 2, (from.y + to.y) / 2).rotation = (Math.atan2(dy, dx) * 180) / Math.PI;
    for (let piece = 0; piece < count; piece++) {
      road.addChild(new Image('ui/com/gcld/frame_xian.png')).x = piece * PIECE.width;
    }
  }
}
