import { hasIdeographs } from '../../../core/text';
import { set } from '../../../engine/set';
import type { Label } from '../../../engine/ui';

/** How many characters a column holds whose scene says nothing of its height. */
const USUAL_LENGTH = 4;

/** A name that is written from top to bottom. One in letters lies on its side, and either stays in its place. */
export class NameColumn {
  private readonly place: { x: number; width: number; height: number };

  constructor(private readonly label: Label) {
    const { x, width, height, fontSize } = label;
    const least = USUAL_LENGTH * fontSize;
    this.place = { x, width: width || fontSize, height: Math.max(height, least) };
  }

  show(name: string) {
    const { x, width, height } = this.place;
    const { label } = this;
    if (!name || hasIdeographs(name)) set(label, { x, width, height, rotation: 0, wordWrap: true, fit: true });
    else set(label, { x: x + width, width: height, height: width, rotation: 90, wordWrap: false, fit: 'whole' });
    label.text = name;
  }
}
