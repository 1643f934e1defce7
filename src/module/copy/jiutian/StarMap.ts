import { timers } from '../../../engine/timers';
import { tween, tweens } from '../../../engine/tweens';
import type { Label, ScrollPanel } from '../../../engine/ui';
import type { MagicseaInfo } from '../../../net/wire/records';
import type { JiuTianContainer } from './JiuTianContainer';

const TURN_MS = 600;
/** How far a name and a constellation move while the player turns to another chapter. */
const NAME_WAY = 120;
const STARS_WAY = 220;
/** The first level keeps its distance from the edge. */
const MARGIN = 100;

interface Parts {
  /** Holds `stars`, and `starsIn` while they come. */
  map: ScrollPanel;
  stars: JiuTianContainer;
  starsIn: JiuTianContainer;
  starsOut: JiuTianContainer;
  txtName: Label;
  txtNameIn: Label;
  txtNameOut: Label;
}

/** The constellation of a chapter, and how one goes and the next one comes. */
export class StarMap {
  isTurning = false;
  /** The marked level. */
  private lv = 0;
  /** Of the chapter in sight, or of the one that comes. */
  private name = '';
  /** The level that the map has been scrolled to. */
  seen = '';

  constructor(private readonly ui: Parts) {
    const { map, starsIn, starsOut } = ui;
    map.direction = 'horizontal';
    for (const stars of [starsIn, starsOut]) stars.mouseEnabled = false;
    this.stop();
  }

  show({ name, list }: MagicseaInfo) {
    const { stars, txtName } = this.ui;
    stars.setLevels(list);
    stars.select(this.lv);
    this.name = name;
    if (!this.isTurning) txtName.text = name;
  }

  /** Marks a level, and scrolls to the one before it unless that has been done. */
  select(lv: number) {
    const { stars, map } = this.ui;
    this.lv = lv;
    stars.select(lv);
    const seen = `${this.name} ${lv}`;
    if (seen === this.seen) return;
    this.seen = seen;
    const scroll = () => {
      const before = stars.itemOf(Math.max(1, lv - 1));
      if (before) map.scrollValue = before.x - (before.slot ? 0 : MARGIN);
    };
    timers.frames(1, this, scroll, { key: 'scroll' });
  }

  /** The former chapter leaves to one side, the new one comes in from the other. */
  turn(former: MagicseaInfo, next: MagicseaInfo) {
    this.stop();
    this.isTurning = true;
    const { map, stars, starsIn, starsOut, txtName, txtNameIn, txtNameOut } = this.ui;
    const way = next.chapterID > former.chapterID ? 1 : -1;
    txtName.text = '';
    txtNameOut.text = former.name;
    txtNameIn.text = next.name;
    move(txtNameOut, txtName.x, txtName.x - NAME_WAY * way, 0);
    move(txtNameIn, txtName.x + NAME_WAY * way, txtName.x, 1);
    // Out of sight, they still keep their room: the map scrolls to where they will be.
    stars.alpha = 0;
    starsOut.visible = starsIn.visible = true;
    starsOut.setLevels(former.list);
    starsOut.select(this.lv);
    starsIn.setLevels(next.list);
    move(starsOut, -map.scrollValue, -map.scrollValue - STARS_WAY * way, 0);
    move(starsIn, STARS_WAY * way, 0, 1);
    timers.once(TURN_MS, this, () => this.stop(), { key: 'turn' });
  }

  stop() {
    const { stars, starsIn, starsOut, txtName, txtNameIn, txtNameOut } = this.ui;
    this.isTurning = false;
    txtName.text = this.name;
    timers.clearAll(this);
    for (const part of [starsIn, starsOut, txtNameIn, txtNameOut]) tweens.stop(part);
    for (const name of [txtNameIn, txtNameOut]) name.text = '';
    starsIn.visible = starsOut.visible = false;
    stars.alpha = 1;
  }
}

/** Fades out on its way, or in. */
function move(part: Label | JiuTianContainer, from: number, x: number, alpha: number) {
  part.x = from;
  part.alpha = 1 - alpha;
  tween(part, { x, alpha }, TURN_MS, { ease: 'cubicOut' });
}
