import { getBitBool } from '../../../core/bits';
import { enter } from '../../../core/Entrance';
import { Area, all, Picture, widget } from '../../../core/screen';
import type { Point } from '../../../engine/geometry';
import { set } from '../../../engine/set';
import { Image, Label } from '../../../engine/ui';
import type { MagicseaLevel } from '../../../net/wire/records';
import { placeOf } from './starPlaces';

const plate = (number: number) => `ui/com/jiutian/jtxg_frame_mingzi${number}.png`;

const looks = {
  open: { skin: plate(0), color: '#d5d2b8' },
  selected: { skin: plate(1), color: '#322925' },
  locked: { skin: plate(2), color: '#98b6be' },
};

const POP_MS = 100;
const POP = 0.8;

/** A level of the star map. */
export class JiuTianItem extends widget({
  scene: 'ui/panel/copy/jiutian/JiuTianItem.scene',
  controls: {
    ...all(Area, 'imgLock', 'imgGlow'),
    ...all(Picture, 'imgSign', 'imgStar1', 'imgStar2', 'imgStar3'),
    imgPlate: Image,
    txtName: Label,
    boxStars: Area,
  },
}) {
  /** Its place in the constellation, from 0 on. */
  slot = 0;

  private level: MagicseaLevel | undefined;
  private isSelected = false;

  setData(level: MagicseaLevel) {
    const { x, y } = placeOf(level);
    this.setPos(x, y);
    this.level = level;
    this.isSelected = false;
    this.redraw();
  }

  setSelected(isSelected: boolean) {
    this.isSelected = isSelected;
    this.redraw();
  }

  /** The middle of its name, in the constellation: lines lead there. */
  get joint(): Point {
    if (!this.isReady) return { x: this.x, y: this.y };
    const { imgPlate } = this.ui;
    return { x: this.x + imgPlate.x + imgPlate.width / 2, y: this.y + imgPlate.y + imgPlate.height / 2 };
  }

  /** Shrinks about its middle and comes back to its place, also if it is on its way from the last time. */
  pop() {
    if (!this.level) return;
    const { width, height } = this;
    const { x, y } = placeOf(this.level);
    const shift = (1 - POP) / 2;
    const rest = { x, y, scale: 1 };
    enter(this, { x: x + width * shift, y: y + height * shift, scale: POP }, { ...rest, ms: POP_MS, ease: 'backOut' });
  }

  protected override draw() {
    const { ui, slot, level, isSelected } = this;
    if (!level) return;
    const isOpen = level.isOpen === 1;
    const { skin, color } = !isOpen ? looks.locked : isSelected ? looks.selected : looks.open;
    ui.imgSign.skin = `ui/com/jiutian/jtxg_image_${isSelected ? 2 : 1}xingzuo${slot}.png`;
    ui.imgPlate.skin = skin;
    set(ui.txtName, { text: level.name, color });
    ui.imgLock.visible = !isOpen;
    ui.imgGlow.visible = isOpen && isSelected;
    ui.boxStars.visible = isOpen;
    [ui.imgStar1, ui.imgStar2, ui.imgStar3].forEach((star, index) => {
      star.skin = `ui/com/jiutian/star${getBitBool(level.stars, index + 1) ? 1 : 0}.png`;
    });
  }
}
