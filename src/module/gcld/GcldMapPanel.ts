import { urlHead } from '../../core/Skins';
import { Area, panel, register } from '../../core/screen';
import { RoleData } from '../../data/RoleData';
import { Rect } from '../../engine/geometry';
import { set } from '../../engine/set';
import { Image, Label, Node } from '../../engine/ui';
import type { CityConfInfo } from '../../net/wire/records';
import { TileMapView } from '../places/TileMapView';
import { GcldData } from './GcldData';

const SCALE = 0.42;
const NEUTRAL = 5;
const SIZE = { width: 74, height: 76 };
const level = { y: 54, width: SIZE.width, align: 'center', fontSize: 18, color: '#fff3d6', stroke: 3 } as const;

/** Those whom nobody holds lie lowest, then others' cities, the own camp's and the one that the player stands in. */
function layerOf({ id }: CityConfInfo) {
  const camp = GcldData.cityListDatas.get(id)?.camp ?? 0;
  if (id === GcldData.myId) return 3;
  return camp === GcldData.myCamp ? 2 : Number(camp !== 0);
}

function makeMark({ id, lv, x, y }: CityConfInfo) {
  const look = GcldData.cityListDatas.get(id)?.camp || NEUTRAL;
  const mark = new Node().setSize(SIZE.width, SIZE.height);
  const add = (skin: string, size: number, left: number, top: number) =>
    mark.addChild(new Image(skin)).setSize(size, size).setPos(left, top);
  add(`ui/com/gcld/icon_jianzhu${look}.png`, 56, 9, 6);
  add(`ui/com/gcld/icon_qizi${look}.png`, 34, 42, -8);
  set(mark.addChild(new Label()), { ...level, text: String(lv) });
  if (id === GcldData.myId) add(urlHead(RoleData.data?.head ?? 0), 40, 17, -32);
  return mark.setPos(x * SCALE - SIZE.width / 2, y * SCALE - SIZE.height / 2);
}

/** The whole map of the war, small; a tap leads to a city. */
export class GcldMapPanel extends panel({
  scene: 'ui/panel/gcld/GcldMapPanel.scene',
  res: ['ui/com/gcld.atlas'],
  mask: 0.6,
  dialog: true,
  controls: { boxMap: Area },
}) {
  /** The war's own map, which the small one moves. */
  private readonly war = TileMapView.getInstance();

  protected override init() {
    const { boxMap } = this.ui;
    boxMap.clip = new Rect(0, 0, boxMap.width, boxMap.height);
  }

  protected override draw() {
    this.clear();
    const { war } = this;
    const map = this.ui.boxMap.addChild(war.inSmall(SCALE));
    const cities = [...GcldData.cityBaseDatas.values()].sort((one, other) => layerOf(one) - layerOf(other));
    for (const city of cities) {
      map.addChild(makeMark(city)).onClick = () => {
        war.lookAt(city);
        this.close();
      };
    }
    map.watch(war.tx * SCALE, war.ty * SCALE);
  }

  protected override onClose() {
    this.clear();
  }

  private clear() {
    for (const map of [...this.ui.boxMap.children]) map.destroy();
  }
}

register({ GcldMapPanel });
