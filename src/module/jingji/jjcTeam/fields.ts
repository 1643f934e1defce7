import type { CheckBox } from '../../../engine/ui';

/** More digits than this fit no power. */
const MOST_DIGITS = 13;

/** The whole number that a text of the player's amounts to. */
export function powerOf(text: string) {
  const [whole] = text.replace(/[^\d.]/g, '').split('.');
  return Number(whole.replace(/^0+/, '').slice(0, MOST_DIGITS));
}

/** Lets one of two boxes be ticked; a tap on either chooses it. */
export function chooseOne(boxes: readonly CheckBox[], onChoose: (index: number) => void) {
  boxes.forEach((box, index) => {
    box.displayOnly = true;
    box.onClick = () => onChoose(index);
  });
}

export function tickOne(boxes: readonly CheckBox[], chosen: number) {
  boxes.forEach((box, index) => {
    box.selected = index === chosen;
  });
}
