import { setBarWidth, setBarWidthRight } from '../../../core/display/bar';
import { all, type Ui } from '../../../core/screen';
import { Image, Node } from '../../../engine/ui';
import type { PetIcon } from '../../../net/wire/records';
import { CPetHead } from '../CPetHead';
import { PET_BAR, petBarWidth } from './hudRules';

type Side = 1 | 2;

const places = [1, 2, 3, 4] as const;
const heads = (side: Side) => all(CPetHead, ...places.map((place) => `pet${side}_${place}` as const));

export const petControls = {
  ...all(Node, 'boxPet1', 'boxPet2'),
  ...all(Image, 'imgPet1', 'imgPet2'),
  ...heads(1),
  ...heads(2),
};

/** The guardian pets of both sides, and how soon they strike again. */
export class PetBars {
  /** What the record adds to the time of each side. */
  private past = { 1: 0, 2: 0 };

  constructor(private readonly ui: Ui<typeof petControls>) {}

  show(own: readonly PetIcon[], others: readonly PetIcon[]) {
    this.past = { 1: 0, 2: 0 };
    this.showSide(1, own);
    this.showSide(2, others);
    this.draw(0);
  }

  add(side: number, seconds: number) {
    this.past[side === 1 ? 1 : 2] += seconds;
  }

  draw(second: number) {
    setBarWidth(this.ui.imgPet1, petBarWidth(second + this.past[1]));
    setBarWidthRight(this.ui.imgPet2, petBarWidth(second + this.past[2]), PET_BAR);
  }

  private showSide(side: Side, pets: readonly PetIcon[]) {
    this.ui[`boxPet${side}`].visible = pets.length > 0;
    for (const place of places) {
      const head = this.ui[`pet${side}_${place}`];
      head.visible = place <= pets.length;
      if (head.visible) head.setData(pets[place - 1]);
    }
  }
}
