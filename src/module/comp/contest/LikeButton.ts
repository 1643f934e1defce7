import { attach } from '../../../core/Attach';
import { onceAtATime } from '../../../core/screen';
import { txtNum } from '../../../core/text';
import type { Press } from '../../../engine/input';
import { set } from '../../../engine/set';
import { Image, Label, Node } from '../../../engine/ui';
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

/** Praises a player, once, and tells how many have done so. */
export class LikeButton extends Node {
  private readonly sign = this.addChild(new Image());
  private readonly count = this.addChild(new Label());

  constructor() {
    super();
    this.setSize(SIZE, SIZE + 22);
    this.sign.setSize(SIZE, SIZE);
    const look = { y: SIZE - 4, width: 80, centerX: 0, align: 'center', fontSize: 20 } as const;
    set(this.count, look, { color: '#fff3d6', stroke: 3, strokeColor: '#2b211a' });
  }

  /** Without anything to like it is hidden. */
  show(like: Like | undefined) {
    this.visible = like !== undefined;
    if (!like) return;
    const { count, isDone, hasRed = !isDone, send, answer } = like;
    this.sign.skin = `ui/com/arena/rydt_icon_zan${isDone ? 1 : 2}.png`;
    this.count.text = txtNum(count);
    attach(this, 'red', hasRed && RED);
    const ask = onceAtATime(this, send, answer);
    this.onClick = (press: Press) => {
      press.stop();
      ask();
    };
  }
}
