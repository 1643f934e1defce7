import { urlTag } from '../../../core/Skins';
import { Button } from '../../../engine/controls/Button';
import { Node } from '../../../engine/node';
import type { BiaoQian } from '../../../net/wire/records';

const WIDTH = 55;
const MOST = 4;

/** What a hero or a skill is good at, as a row of coloured tags. */
export class RolePosition extends Node {
  /** The room between two tags. Set it before `data`. */
  space = 4;

  private readonly tags = Array.from({ length: MOST }, () => this.addChild(new Button()));

  constructor() {
    super();
    this.setSize(0, 34);
    this.mouseEnabled = false;
    for (const tag of this.tags) {
      tag.setSize(WIDTH, 34);
      Object.assign(tag, { labelSize: 18, labelColors: '#fff3d6', labelStroke: 2, labelStrokeColor: '#3a2a1c' });
    }
  }

  /** The first four of these. */
  set data(list: readonly BiaoQian[]) {
    const shown = list.slice(0, MOST);
    this.tags.forEach((tag, index) => {
      const { color, name } = shown[index] ?? {};
      tag.visible = name !== undefined;
      tag.x = index * (WIDTH + this.space);
      tag.label = name ?? '';
      if (tag.visible) tag.skin = urlTag(color);
    });
    this.width = shown.length ? shown.length * (WIDTH + this.space) - this.space : 0;
  }
}
