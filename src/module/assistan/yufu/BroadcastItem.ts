import { esc, font } from '../../../core/text';
import { frame } from '../../../engine/frame';
import { set } from '../../../engine/set';
import { tweens } from '../../../engine/tweens';
import { HtmlText, Image, Node } from '../../../engine/ui';
import type { ItemData } from '../../../net/wire/records';
import { Grid } from '../../comp/grid/Grid';
import { colorOf } from './yufuTexts';

const GROUND = { skin: 'ui/com/common/f_frame_tishik.png', width: 320, height: 119 };
const SLOT = { x: 22, scale: 0.7, height: 67 };
const SLOT_ROOM = 102;

/** A line that floats over everything and tells what the player has gained. Lines are used again. */
export class BroadcastItem extends Node {
  static readonly WIDTH = GROUND.width;
  static readonly HEIGHT = GROUND.height;
  private static readonly pool: BroadcastItem[] = [];

  /** How long it stands before it fades, in ms. */
  wait = 800;
  bornAt = 0;
  isFading = false;

  private readonly text: HtmlText;
  private slot: Grid | undefined;

  constructor() {
    super();
    this.mouseEnabled = false;
    this.setSize(GROUND.width, GROUND.height);
    set(this.addChild(new Image()), GROUND);
    this.text = set(this.addChild(new HtmlText()), { fontSize: 24, color: '#ffffff', valign: 'middle' } as const);
  }

  static getInstance() {
    return set(BroadcastItem.pool.pop() ?? new BroadcastItem(), { bornAt: frame.now });
  }

  /** An item, with its name and count unless there is some markup; or markup alone. */
  show(content: ItemData | string, html = '') {
    const { text } = this;
    if (typeof content === 'string') {
      set(text, { width: GROUND.width, height: 50, x: 0 });
      text.style.align = 'center';
      text.html = content;
    } else {
      this.showSlot(content);
      set(text, { width: GROUND.width - SLOT.x - 130, height: 77, x: SLOT.x + SLOT_ROOM });
      text.style.align = 'left';
      const name = font(esc(content.name), colorOf(content.color), 24);
      text.html = html || `${name}${font(`X${content.cnt}`, '#5aa67c')}`;
    }
    text.height = text.contentHeight;
    text.y = GROUND.height / 2 - text.contentHeight / 2 + 10;
  }

  dispose() {
    tweens.stop(this);
    this.removeSelf();
    this.slot?.destroy();
    this.slot = undefined;
    this.alpha = 1;
    this.bornAt = 0;
    this.isFading = false;
    BroadcastItem.pool.push(this);
  }

  private showSlot(item: ItemData) {
    const slot = this.addChild(new Grid());
    slot.setPos(SLOT.x, (GROUND.height - SLOT.height) / 2).setScale(SLOT.scale);
    slot.mouseEnabled = false;
    slot.data = item;
    this.slot = slot;
  }
}
