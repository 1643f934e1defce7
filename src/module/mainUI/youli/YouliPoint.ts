import { urlHead } from '../../../core/Skins';
import { Area, Picture, widget } from '../../../core/screen';
import { RoleData } from '../../../data/RoleData';
import { Image, Label, Node } from '../../../engine/ui';
import { PosInfo } from '../../../net/wire/records';

/** How places look. The smallest have no name, and the player's head never stands on the last kind. */
const NAMED = [2, 3];
const UNMARKED = 3;
const HEAD = { middle: 25, radius: 23 };

/** A place on the map of the chapter. */
export class YouliPoint extends widget({
  scene: 'ui/panel/mainUI/youli/YouliPoint.scene',
  controls: { imgIcon: Image, txtName: Label, imgMark: Area, boxHead: Area, imgHead: Picture },
}) {
  private place = new PosInfo();
  private isPassed = false;
  private isNext = false;

  setData(place: PosInfo, isPassed: boolean) {
    this.place = place;
    this.isPassed = isPassed;
    this.isNext = false;
    this.setPos(place.posX, place.posY);
    this.redraw();
  }

  /** The player stands before it. */
  setSelected(isNext: boolean) {
    this.isNext = isNext;
    this.redraw();
  }

  protected override init() {
    const opening = new Node();
    opening.graphics.circle(HEAD.middle, HEAD.middle, HEAD.radius, '#ffffff');
    this.ui.boxHead.mask = opening;
  }

  protected override draw() {
    const { imgIcon, txtName, imgMark, imgHead } = this.ui;
    const { icon, name } = this.place;
    imgIcon.skin = `ui/com/mainUI/youli/yl_icon_ditudian_${this.isPassed ? 'open' : 'closed'}${icon}.png`;
    txtName.text = NAMED.includes(icon) ? name : '';
    imgMark.visible = this.isNext && icon !== UNMARKED;
    imgHead.skin = RoleData.data ? urlHead(RoleData.data.body) : '';
  }
}
