import { frame } from '../../src/engine/frame';
import type { Node } from '../../src/engine/node';
import { set } from '../../src/engine/set';
import { GcldData } from '../../src/module/gcld/GcldData';
import { GcldMainItem } from '../../src/module/gcld/GcldMainItem';
import { GcldRoads } from '../../src/module/gcld/GcldRoads';
import { PointLayer } from '../../src/module/places/PointLayer';
import { TileMapView } from '../../src/module/places/TileMapView';
import { CityConfInfo, CityInfo, GcldEnterInfo, ItemData } from '../../src/net/wire/records';

const MAP = 10002;
const [COLUMNS, CITIES, CAMPS] = [6, 60, 5];
const STEP = { x: 240, y: 190 };
/** Every sixth city is fought over, one half of them with a steady fire. */
const fights = [4, 0, 0, 4 + 16, 0, 0];
/** In pixels a frame. */
const SPEED = { x: 7, y: 13 };

const cities = Array.from({ length: CITIES }, (_, index) =>
  set(new CityConfInfo(), {
    ...{ id: index + 1, lv: 1 + (index % 3), name: `城池${index}`, scale: 360, link: [index, index + 2, index + 7] },
    ...{ x: 150 + STEP.x * (index % COLUMNS), y: 120 + STEP.y * Math.floor(index / COLUMNS) },
  }),
);

/** A finger drags the map of a war with 60 cities. The returned function ends it. */
export function benchMap(parent: Node) {
  const income = [set(new ItemData(), { id: 102, icon: 102 })];
  const cityList = cities.map(({ id }, index) =>
    set(new CityInfo(), { id, camp: index % CAMPS, flag: fights[index % fights.length], leftTime: 600, item: income }),
  );
  GcldData.GC_GCLD_ENTER(
    set(new GcldEnterInfo(), { cityConfList: cities, cityList, camp: 1, id: 27, campList: [2, 3], itemList: [] }),
  );
  const roads = new GcldRoads();
  const layer = new PointLayer<CityConfInfo, GcldMainItem>({
    key: ({ id }) => id,
    make: () => new GcldMainItem(),
    draw: (item, city) => item.setData(city, GcldData.cityListDatas.get(city.id)),
  });
  const map = TileMapView.getInstance();
  parent.setSize(720, 1280);
  map.moveInto(parent, MAP, [roads.roads, layer, roads.marks]);
  layer.show(cities);
  roads.draw();
  const stop = frame.on('update', () => {
    const way = (speed: number, room: number) => Math.abs(((frame.count * speed) % (2 * room)) - room);
    map.watch(way(SPEED.x, map.width), way(SPEED.y, map.height));
  });
  return () => {
    stop();
    layer.clear();
    roads.clear();
    map.moveOutOf(parent);
  };
}
