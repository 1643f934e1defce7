import { timers } from '../../engine/timers';
import { Global } from '../Global';
import { CenterItemTipSingle, type TipItem } from './CenterItemTipSingle';

const STAY_MS = 1200;
const FADE_STEP_MS = 50;
const LINE_HEIGHT = 30;
/** How far above its start the newest line comes to rest. */
const RISE = 100;

/** Floating lines above the middle of the screen, the newest at the bottom. They fade together. */
export class TipStack {
  /** The lines of all stacks, which share the middle of the screen. */
  private static lines: CenterItemTipSingle[] = [];

  /** Those of this stack that show, oldest first. */
  itemList: CenterItemTipSingle[] = [];

  constructor(private readonly most = Number.POSITIVE_INFINITY) {}

  push(text: string, color: string, item?: TipItem) {
    const start = Global.STAGE_HEIGHT / 2 - 45;
    const line = new CenterItemTipSingle(text, color, item).setPos(Global.STAGE_WIDTH / 2, start);
    Global.uiroot.addChild(line);
    const oldest = this.itemList.length < this.most ? undefined : this.itemList.shift();
    oldest?.destroySelf();
    this.itemList.push(line);
    TipStack.lines = [...TipStack.lines.filter((other) => other !== oldest), line];
    let y = start - RISE + LINE_HEIGHT;
    for (const shown of [...TipStack.lines].reverse()) {
      y -= LINE_HEIGHT + shown.surplus;
      shown.stepMove(y);
    }
    timers.once(STAY_MS, this, this.fade);
  }

  private fade() {
    this.itemList.forEach((line, place) => {
      line.destroySelf(FADE_STEP_MS * (place + 1));
    });
    TipStack.lines = TipStack.lines.filter((line) => !this.itemList.includes(line));
    this.itemList = [];
  }
}
