import { attach } from '../../core/Attach';
import { SoundManager } from '../../core/SoundManager';
import { panel, register, rows } from '../../core/screen';
import { set } from '../../engine/set';
import { timers } from '../../engine/timers';
import { tweenChain, tweens } from '../../engine/tweens';
import { Node } from '../../engine/ui';
import type { HeroSimple, ItemData } from '../../net/wire/records';
import { EntryCell } from '../comp/feature/EntryCell';

type Entry = HeroSimple | ItemData;

const RESULT_SOUND = '104';
/** The effects come first. */
const LIST_MS = 400;

/** The room for the entries: up to three stand in the middle of one row. */
export function sizeFor(count: number) {
  const width = count > 3 ? 520 : count * 110 + (count - 1) * 20;
  return { width, height: count > 8 ? 400 : count > 4 ? 300 : 120 };
}

/** What the furnace has given: heroes, then items. */
export class StoveHeroHuituiResult extends panel({
  scene: 'ui/panel/stove/StoveHeroHuituiResult.scene',
  res: ['res/spine/600010.png', 'res/spine/600011.png'],
  name: 'stoveResult',
  mask: 0.8,
  queued: true,
  controls: { spFx: Node, list: rows(EntryCell) },
}) {
  private entries: readonly Entry[] = [];

  show(entries: readonly Entry[]) {
    this.entries = entries;
    this.open();
  }

  protected override init() {
    const { spFx, list } = this.ui;
    const middle = { x: 250, y: 1020 };
    attach(spFx, 'ground', { effect: 600010, first: 0, action: 'idle', rate: 1.5, ...middle });
    attach(spFx, 'title', { effect: 600011, first: 0, action: null, rate: 1.5, ...middle });
    attach(spFx, 'sparks', { effect: 600003, delay: 300, ...middle });
    list.renderHandler = (cell, _, entry) => (cell as EntryCell).setData(entry as Entry);
    this.onClick = () => this.close();
  }

  protected override onShow() {
    SoundManager.playSoleSound(RESULT_SOUND);
    this.ui.list.visible = false;
    timers.once(LIST_MS, this, this.showList);
  }

  protected override draw() {
    const { list } = this.ui;
    const { width, height } = sizeFor(this.entries.length);
    list.setSize(width, height).setPos(250 - width / 2, 140 - height / 2);
    list.array = this.entries;
    list.scrollValue = 0;
  }

  private showList() {
    const { list } = this.ui;
    list.visible = true;
    list.comeIn((cell, index) => {
      tweens.stop(cell);
      set(cell, { alpha: 0, scaleX: 0.2, scaleY: 0.8 });
      tweenChain(cell, [
        { to: { alpha: 1, scaleX: 1.2, scaleY: 1.2 }, ms: 50, delay: 25 * index },
        { to: { scaleX: 1, scaleY: 1 }, ms: 50 },
      ]);
    });
  }
}

register({ StoveHeroHuituiResult });
