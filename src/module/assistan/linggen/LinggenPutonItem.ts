import { Area, getLang, once, widget } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { Image, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { LinggenInfo } from '../../../net/wire/records';
import { LinggenGrid } from './LinggenGrid';

interface Slot {
  root: LinggenInfo | undefined;
  /** The stage from which on it can be used, and the one that the player has. */
  needed: number;
  stage: number;
  /** From 0 on. */
  index: number;
}

/** One of the slots in which roots are worn. A tap asks what could be in it. */
export class LinggenPutonItem extends widget({
  scene: 'ui/panel/assistan/linggen/LinggenPutonItem.scene',
  controls: { imgFrame: Image, grid: LinggenGrid, boxLock: Area, txtLock: Label, imgRed: Image },
}) {
  private slot: Slot | undefined;
  private hasRed = false;

  show(slot: Slot, hasRed = false) {
    this.slot = slot;
    this.hasRed = hasRed;
    this.redraw();
  }

  protected override init() {
    once(this, () => this.press(), 'GC_LINGGEN_PEIDAI_CHANGE_LINGGEN_QUERY');
  }

  protected override draw() {
    const { slot, isLocked, ui } = this;
    if (!slot) return;
    const { root, needed } = slot;
    const isFilled = root !== undefined && root.lingGenID !== 0;
    ui.imgFrame.skin = `ui/com/assistan/linggen/frame_${isLocked ? 'kong' : 'jia'}.png`;
    ui.boxLock.visible = isLocked;
    ui.txtLock.text = isLocked ? getLang('{1}阶解锁', [needed]) : '';
    ui.grid.visible = isFilled;
    if (isFilled) ui.grid.setData(root);
    ui.imgRed.visible = this.hasRed && !isLocked && !isFilled;
  }

  private get isLocked() {
    return this.slot !== undefined && this.slot.needed > this.slot.stage;
  }

  private press() {
    if (this.isLocked) FloatTip.add('佩戴位未解锁');
    else if (this.slot) MsgSender.CG_LINGGEN_PEIDAI_CHANGE_LINGGEN_QUERY(this.slot.index + 1);
  }
}
