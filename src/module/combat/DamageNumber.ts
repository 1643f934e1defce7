import { Global } from '../../core/Global';
import { PictureRow } from '../../engine/PictureRow';
import { Node } from '../../engine/ui';
import { glyphsOf, lookOfHit } from './damageGlyphs';

/** It shows its size first and then flies off. */
const SCALE_MS = 300;
const FLY_MS = 500;
export const LIFE_MS = SCALE_MS + FLY_MS;

const BUMP = 20;
const FADE_FROM = 0.9;

const scales = { critical: { first: 1.275, last: 0.85 }, plain: { first: 0.65, last: 0.455 } };

/** What a blow took, over the head of whoever was hit. */
export class DamageNumber extends Node {
  private readonly sp = this.addChild(new PictureRow());
  private startStamp = 0;
  private ox = 0;
  private oy = 0;
  private dx = 0;
  private dy = 0;
  private scaleOrigin = 1;
  private scaleFinal = 1;

  setData(value: number, flags: number, facing: number, x: number, y: number, start: number, side: number) {
    const look = lookOfHit(flags);
    const { first, last } = look.isCritical ? scales.critical : scales.plain;
    const { glyphs, width } = glyphsOf(value, look, side, PictureRow.widthOf);
    this.sp.clear();
    for (const glyph of glyphs) this.sp.add(glyph.path, glyph.x, glyph.y);
    this.sp.x = width / 2;
    this.width = width;
    this.startStamp = start;
    this.ox = x;
    this.oy = y;
    // Away from whoever struck.
    this.dx = (20 + Math.random() * 20) * (facing === 1 ? -1 : 1);
    this.dy = 50 - Math.random() * 20;
    this.scaleOrigin = first;
    this.scaleFinal = last;
    this.setPos(x, y).setScale(first);
    this.alpha = 1;
    this.visible = false;
  }

  /** Whoever is hit at the edge of the screen has a number that isn't cut. */
  keepInSight() {
    const edge = (x: number) => this.parent!.fromStage({ x: Global.STAGE_PX + x, y: 0 }).x;
    const half = (this.width * this.scaleFinal) / 2;
    const [left, right] = [edge(0) + half, edge(Global.STAGE_WIDTH) - half];
    const within = (x: number) => Math.min(Math.max(x, left), right);
    const end = within(this.ox + this.dx);
    this.ox = within(this.ox);
    this.dx = end - this.ox;
    this.x = this.ox;
  }

  /** Goes to where it is at `now`; true when its time is over. */
  run(now: number) {
    const elapsed = now - this.startStamp;
    if (elapsed > LIFE_MS) return true;
    this.visible = true;
    if (elapsed <= SCALE_MS) this.setScale(this.scaleAt((elapsed / SCALE_MS) ** 2));
    else this.fly((elapsed - SCALE_MS) / FLY_MS);
    return false;
  }

  private scaleAt(share: number) {
    return this.scaleOrigin * (1 - share) + this.scaleFinal * share;
  }

  private fly(share: number) {
    const bump = BUMP - 4 * BUMP * (share - 0.5) ** 2;
    this.setScale(this.scaleFinal);
    this.setPos(this.ox + share * this.dx, this.oy + share * this.dy - bump);
    if (share > FADE_FROM) this.alpha = 1 - share / 2;
  }
}
