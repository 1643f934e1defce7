import { attach } from '../../core/Attach';
import { all, panel, panels, register } from '../../core/screen';
import { PanelManager } from '../../core/ui/PanelManager';
import { frame } from '../../engine/frame';
import { timers } from '../../engine/timers';
import { tween, tweens } from '../../engine/tweens';
import { MsgSender } from '../../net/MsgSender';
import type { TjmazeBuffInfo } from '../../net/wire/records';
import { CombatManager } from '../combat/CombatManager';
import { MazeBuffItem } from './MazeBuffItem';

const ROLL_MS = 500;
/** The chosen card rolls up later than the others. */
const SHINE_MS = 500;
const GLOW = { effect: 602043, x: 69, y: 216, scale: 0.85 };
/** The result of a fight may come a moment after its end. */
const QUIET_MS = 500;

/** A wish comes true: one of three buffs. */
export class MazeWishPanel extends panel({
  scene: 'ui/panel/maze/MazeWishPanel.scene',
  res: ['ui/com/maze.atlas', 'ui/cn/maze.atlas'],
  mask: 0.6,
  dialog: true,
  controls: all(MazeBuffItem, 'buff1', 'buff2', 'buff3'),
}) {
  private id = 0;
  private buffs: readonly TjmazeBuffInfo[] = [];
  private chosen: TjmazeBuffInfo | undefined;
  /** The wait for the end of a fight is none of the panel's own timers. */
  private readonly wait = {};
  private quietSince = 0;

  GC_TJMAZE_BUFF_SELECT_LIST(id: number, buffs: readonly TjmazeBuffInfo[], isAfterFight: number) {
    if (!isAfterFight && !panels.MazePanel.isOpen) return 'settled';
    // Told once more while the cards roll up: the choice stands.
    if (this.chosen && id === this.id) return 'settled';
    this.id = id;
    this.buffs = buffs;
    this.rest();
    timers.clearAll(this.wait);
    this.quietSince = frame.now;
    if (isAfterFight) timers.everyFrames(1, this.wait, () => this.openAfterFight());
  }

  protected override init() {
    this.cards.forEach((card, index) => {
      card.onClick = () => this.choose(index);
    });
  }

  protected override draw() {
    this.cards.forEach((card, index) => {
      const buff = this.buffs[index];
      card.visible = buff !== undefined;
      card.ani = 1;
      if (buff) card.setData(buff, false);
    });
  }

  /** The choice counts, even if the player hasn't waited until the cards are gone. */
  protected override onClose() {
    const { chosen, id } = this;
    this.rest();
    if (chosen && !PanelManager.isClear) MsgSender.CG_TJMAZE_BUFF_SELECT(id, chosen.id);
  }

  protected override onDestroy() {
    timers.clearAll(this.wait);
  }

  private get cards() {
    const { buff1, buff2, buff3 } = this.ui;
    return [buff1, buff2, buff3];
  }

  private openAfterFight() {
    if (CombatManager.isPlaying || CombatManager.isBusy) this.quietSince = frame.now;
    if (frame.now - this.quietSince < QUIET_MS) return;
    timers.clearAll(this.wait);
    this.open();
  }

  private choose(index: number) {
    if (this.chosen) return;
    this.chosen = this.buffs[index];
    attach(this.cards[index], 'glow', GLOW);
    this.cards.forEach((card, other) => {
      if (other !== index) tween(card, { ani: 0 }, ROLL_MS);
      else tween(card, { ani: 0 }, ROLL_MS, { delay: SHINE_MS, done: () => this.close() });
    });
  }

  private rest() {
    this.chosen = undefined;
    if (!this.isReady) return;
    for (const card of this.cards) {
      tweens.stop(card);
      attach(card, 'glow', null);
    }
  }
}

register({ MazeWishPanel });
