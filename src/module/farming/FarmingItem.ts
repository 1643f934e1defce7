import { addEff } from '../../core/actor/effects';
import { Area, all, getLang, widget } from '../../core/screen';
import { toDateTwo } from '../../core/text';
import { FloatTip } from '../../core/ui/FloatTip';
import { tween, tweens } from '../../engine/tweens';
import { Label, Node } from '../../engine/ui';
import type { ShoucaiInfo } from '../../net/wire/records';

const HARVEST = 601021;
const RISE = 20;
const RISE_MS = 1500;
/** How far the bubble swings, and how long that takes at least. */
const SWING = 5;
const SWING_MS = 2000;
const RADIUS = 39;

const isOpen = ({ state }: ShoucaiInfo) => state > 0;

/** Whether there is something to harvest. */
export const isRipe = (plot: ShoucaiInfo) => isOpen(plot) && plot.cnt > 0;

/** A plot of the farm. What has grown on it hangs above it in a bubble. */
export class FarmingItem extends widget({
  scene: 'ui/panel/farming/FarmingItem.scene',
  controls: {
    ...all(Area, 'imgLock', 'imgGrass', 'boxBubble', 'imgBubble'),
    imgRing: Area,
    ...all(Label, 'txtCnt', 'txtTime'),
  },
}) {
  /** One request harvests all plots. */
  harvest: () => void = () => {};
  private plot: ShoucaiInfo | undefined;
  private restY = 0;
  /** What of the ring is seen. */
  private readonly share = new Node();

  setData(plot: ShoucaiInfo) {
    this.plot = plot;
    this.redraw();
  }

  /** Something grows here until `end`, and takes so many seconds in all. */
  onTimer(end: number, total: number) {
    const { plot, ui } = this;
    if (!plot || !this.isReady) return;
    const left = end - Date.now();
    const grows = left > 0;
    ui.txtTime.visible = grows;
    if (!grows) return;
    this.clearEvent();
    ui.boxBubble.visible = true;
    ui.boxBubble.y = this.restY - SWING;
    ui.imgRing.visible = true;
    ui.txtTime.text = toDateTwo(left);
    const angle = Math.ceil((360 * (total - Math.floor(left / 1000))) / Math.max(total, 1));
    const middle = ui.imgRing.width / 2;
    this.share.graphics.clear().sector(middle, middle, RADIUS, -90, -90 + Math.min(angle, 360), '#ff0000');
  }

  /** What has grown leaves the plot. */
  playGet() {
    const { boxBubble } = this.ui;
    this.clearEvent();
    addEff(boxBubble, HARVEST, boxBubble.width / 2, boxBubble.height / 2);
    tween(boxBubble, { y: this.restY - RISE, alpha: 0 }, RISE_MS);
  }

  clearEvent() {
    const { boxBubble } = this.ui;
    tweens.stop(boxBubble);
    boxBubble.y = this.restY;
    boxBubble.alpha = 1;
  }

  protected override init() {
    const { boxBubble, imgRing } = this.ui;
    this.restY = boxBubble.y;
    imgRing.mask = this.share;
    this.onClick = () => this.press();
  }

  protected override draw() {
    const { plot, ui } = this;
    if (!plot) return;
    const ripe = isRipe(plot);
    this.clearEvent();
    ui.imgLock.visible = !isOpen(plot);
    ui.txtCnt.text = plot.cnt || '';
    for (const part of [ui.boxBubble, ui.imgBubble, ui.imgGrass]) part.visible = ripe;
    for (const part of [ui.imgRing, ui.txtTime]) part.visible = false;
    if (ripe) this.swing(-1, 200);
  }

  protected override onLeave() {
    super.onLeave();
    if (this.isReady) this.clearEvent();
  }

  private swing(way: -1 | 1, delay = 0) {
    const ms = SWING_MS + 1 + Math.random() * 359;
    const done = () => this.swing(way === -1 ? 1 : -1);
    tween(this.ui.boxBubble, { y: this.restY + (way === -1 ? -SWING : 0) }, ms, { delay, done });
  }

  private press() {
    const { plot } = this;
    if (!plot) return;
    if (isOpen(plot)) this.harvest();
    else FloatTip.add(getLang('仙班{1}或等级{2}级开启', [plot.vipLv, plot.lv]));
  }
}
