import { attach } from '../../core/Attach';
import { all, getLang, widget } from '../../core/screen';
import { set } from '../../engine/set';
import { Image, Label, Node } from '../../engine/ui';
import { campTower } from './campTowers';

const currentLook = { skin: 'ui/com/towerCamp/frame_cengshudi.png', color: '#fff7db', strokeColor: '#82370a' };
const nextLook = { skin: 'ui/com/towerCamp/frame_cengshud2i.png', color: '#786249', strokeColor: '#fbeede' };

/** A floor of a camp's tower, with whoever guards it. */
export class TowerCampItem extends widget({
  scene: 'ui/panel/towerCamp/TowerCampItem.scene',
  controls: { imgBase: Image, ...all(Label, 'txtFloor', 'txtLock'), ...all(Node, 'imgArrow', 'imgCleared') },
}) {
  private floor = { tower: 1, lv: 0, body: 0, isPassed: false, isCurrent: false };

  setData(tower: number, lv: number, body: number, isPassed = false, isCurrent = false) {
    this.floor = { tower, lv, body, isPassed, isCurrent };
    this.redraw();
  }

  /** The guardian goes. */
  roleDispose() {
    this.floor.body = 0;
    this.redraw();
  }

  protected override draw() {
    const { imgBase, txtFloor, txtLock, imgArrow, imgCleared } = this.ui;
    const { tower, lv, body, isPassed, isCurrent } = this.floor;
    const { skin, color, strokeColor } = isCurrent ? currentLook : nextLook;
    imgBase.skin = skin;
    set(txtFloor, { text: getLang(campTower(tower).floor, [lv]), color, strokeColor });
    imgArrow.visible = isCurrent;
    txtLock.visible = !isCurrent;
    imgCleared.visible = isPassed;
    attach(imgBase, 'guardian', body && { effect: body, action: 'idle', x: 108, y: -10, scale: 0.6 });
  }
}
