import type { Point } from '../../../engine/geometry';
import { Ribbon } from '../../../engine/Ribbon';
import { Script } from '../../../engine/script';
import { stage } from '../../../engine/stage';
import { timers } from '../../../engine/timers';
import { bladeLine, KNOWN, POINTS } from './bladeLine';

const WIDTH = 8;

/** The light that a blade leaves behind, on the layer that it is put on. */
export class FruitNinjaTrail extends Script {
  private ribbon: Ribbon | undefined;
  private places: Point[] = [];
  private isEnabled = false;

  /** Only while it is enabled a press draws it. */
  set enabled(value: boolean) {
    this.isEnabled = value;
    if (!value) this.end();
  }

  override onEnable() {
    this.ribbon ??= this.owner.addChild(new Ribbon('ui/com/copy/fruitninja/tuo.png', POINTS, WIDTH));
    stage.on('capture:down', this.begin, this).on('capture:up', this.end, this).on('out', this.end, this);
  }

  override onDisable() {
    stage.offAll(this);
    this.enabled = false;
  }

  private begin() {
    if (this.isEnabled) timers.everyFrames(1, this, this.follow, { now: true });
  }

  private follow() {
    this.places = [this.owner.fromStage(stage.input.pointer), ...this.places].slice(0, KNOWN);
    this.ribbon?.show(bladeLine(this.places));
  }

  private end() {
    timers.clear(this, this.follow);
    this.places = [];
    this.ribbon?.show([]);
  }
}
