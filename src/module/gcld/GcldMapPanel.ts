import { panel, register } from '../../core/panel';
import { urlHead } from '../../core/Skins';
import { RoleData } from '../../data/RoleData';
import { Image } from '../../engine/Image';
import { Node } from '../../engine/node';
import { set } from '../../engine/set';
import { Label } from '../../engine/text/Label';
import type { CityConfInfo } from '../../net/wire/records';
import { GcldData } from './GcldData';

const SCALE = 0.42;
const NEUTRAL = 5;
const SIZE = { width: 74, height: 76 };

/** Those whom nobody holds lie lowest, then others' cities, the own camp's and the one that the player stands in. */
function layerOf({ id }: CityConfInfo) {
  const camp = GcldData.cityListDatas.get(id)?.camp ?? 0;
  if (id === GcldData.myId) return 3;
  return camp === GcldData.myCamp ? 2 : Number(camp !== 0);
}

function makeMark({ id, lv }: CityConfInfo) {
  const look = GcldData.cityListDatas.get(id)?.camp || NEUTRAL;
  const mark = new Node().setSize(SIZE.width, SIZE.height);
  mark
    .addChild(new Image(`ui/com/gcld/icon_jianzhu${look}.png`))
    .setSize(56, 56)
    .setPos(9, 16);
  mark
    .addChild(new Image(`ui/com/gcld/icon_qizi${look}.png`))
    .setSize(30, 34)
    .setPos(42, 0);
  const text = {
    text: String(lv),
    y: 54,
    width: SIZE.width,
    align: 'center',
    fontSize: 18,
    color: '#fff3d6',
    stroke: 3,
  } as const;
  set(mark.addChild(new Label()), text);
  if (id === GcldData.myId)
    mark
      .addChild(new Image(urlHead(RoleData.data?.head ?? 0)))
      .setSize(40, 40)
      .setPos(17, -24);
  return mark;
}

/** The whole map of the war, small; a tap leads to a city. */
export class GcldMapPanel extends panel({
  scene: 'ui/panel/gcld/GcldMapPanel.scene',
  res: ['ui/com/gcld.atlas'],
  mask: 0.6,
  dialog: true,
  controls: { boxMap: Node },
}) {
  private move: (city: CityConfInfo) => void = () => {};

  show(move: (city: CityConfInfo) => void) {
    this.move = move;
    this.open();
  }

  protected override draw() {
    this.clear();
    const cities = [...GcldData.cityBaseDatas.values()].sort((one, other) => layerOf(one) - layerOf(other));
    for (const city of cities) {
      const mark = this.ui.boxMap.addChild(makeMark(city));
      mark.setPos(city.x * SCALE - SIZE.width / 2, city.y * SCALE - SIZE.height / 2);
      mark.onClick = () => {
        this.move(city);
        this.close();
      };
    }
  }

  protected override onClose() {
    this.clear();
  }

  private clear() {
    for (const mark of [...this.ui.boxMap.children]) mark.destroy();
  }
}

register({ GcldMapPanel });

declare module '../../core/panel' {
  interface Panels {
    GcldMapPanel: GcldMapPanel;
  }
}
