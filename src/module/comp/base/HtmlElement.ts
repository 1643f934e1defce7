import { Script } from '../../../engine/script';
import { set } from '../../../engine/set';
import type { HtmlText } from '../../../engine/ui';

/** Gives a rich text the look that its scene says. */
export class HtmlElement extends Script {
  declare owner: HtmlText;

  width = 100;
  height = 100;
  fontSize = 20;
  color = '#ffffff';
  letterSpacing = 0;
  leading = 0;
  /** 0 for no outline. */
  stroke = 0;
  strokeColor = '#000000';

  override onAwake() {
    const { width, height, fontSize, color, letterSpacing, leading, stroke, strokeColor } = this;
    set(this.owner.style, { width, height, fontSize, color, letterSpacing, leading });
    if (stroke > 0) set(this.owner.style, { stroke, strokeColor });
  }
}
