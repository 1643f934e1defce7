import { attach } from '../../../core/Attach';
import { once } from '../../../core/screen';
import { txtNum } from '../../../core/text';
import { Rect } from '../../../engine/geometry';
import type { Press } from '../../../engine/input';
import { set } from '../../../engine/set';
import { Button } from '../../../engine/ui';
import type { Messages } from '../../../net/wire/messages';

const SIZE = 54;
const RED = { skin: 'ui/com/common/cm_icon_hongdian.png', x: 36, y: -6 };

export interface Like {
  /** How many there have been. */
  count: number;
  /** The player has given his already. */
  isDone: boolean;
  /** A red dot calls for it; unless told, as long as it is not done. */
  hasRed?: boolean;
  send: () => void;
  answer?: keyof Messages;
}

/** Makes a button praise a player, once, and tell how many have done so. Without anything to like it is hidden. */
export function showLike(button: Button, like: Like | undefined, skin: (isDone: boolean) => string) {
  button.visible = like !== undefined;
  if (!like) return;
  const { count, isDone, hasRed = !isDone, send, answer } = like;
  set(button, { skin: skin(isDone), label: txtNum(count) });
  attach(button, 'red', hasRed && RED);
  once(button, send, answer);
}

/** The same where the scene has none. */
export class LikeButton extends Button {
  constructor() {
    super();
    this.setSize(SIZE, SIZE);
    this.hitArea = new Rect(0, 0, SIZE, SIZE + 22);
    const look = { labelSize: 20, labelColors: '#fff3d6', labelStroke: 3, labelStrokeColor: '#2b211a' };
    set<Button>(this, look, { labelPadding: `${SIZE - 8},-20,-20,-20` });
    this.on('click', (press: Press) => press.stop());
  }

  show(like: Like | undefined) {
    showLike(this, like, (isDone) => `ui/com/arena/rydt_icon_zan${isDone ? 1 : 2}.png`);
  }
}
