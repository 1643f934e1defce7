import { urlTag } from '../../../core/Skins';
import { set } from '../../../engine/set';
import { Button, Node } from '../../../engine/ui';
import type { BiaoQian } from '../../../net/wire/records';

const WIDTH = 55;
const MOST = 4;

/** What a hero or a skill is good at, as a row of coloured tags. */
export class RolePosition extends Node {
  /** The room between two tags. Set it before `data`. */
  space = 4;

  private tags: readonly Button[] | undefined;

  constructor() {
    super();
    this.setSize(0, 34);
    this.mouseEnabled = false;
  }

  /** The first four of these. */
  set data(list: readonly BiaoQian[]) {
    const shown = list.slice(0, MOST);
    this.tags ??= this.findTags();
    this.tags.forEach((tag, index) => {
      const { color, name } = shown[index] ?? {};
      tag.visible = name !== undefined;
      tag.x = index * (WIDTH + this.space);
      tag.label = name ?? '';
      if (tag.visible) tag.skin = urlTag(color);
    });
    this.width = shown.length ? shown.length * (WIDTH + this.space) - this.space : 0;
  }

  /** Scenes may have the tags in them, and a strip below them that isn't seen. */
  private findTags() {
    const strip = this.childByName('bg');
    if (strip) strip.visible = false;
    const own = this.children.filter((child) => child instanceof Button);
    const tags = own.length ? own : Array.from({ length: MOST }, () => this.addTag());
    for (const tag of tags) tag.labelNode.fit = true;
    return tags;
  }

  private addTag() {
    const look = { labelSize: 18, labelColors: '#fff3d6', labelStroke: 2, labelStrokeColor: '#3a2a1c' };
    return set(this.addChild(new Button()).setSize(WIDTH, 34), look);
  }
}
