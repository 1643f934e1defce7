import { panels } from '../../core/screen';
import { SubPanel } from '../../core/ui/BasePanel';
import type { Vars } from '../../engine/scene/build';
import { timers } from '../../engine/timers';
import { tween, tweens } from '../../engine/tweens';
import type { Node } from '../../engine/ui';
import { currentHero } from './currentHero';

/** What the hero screen and its pages have in common. */
export const heroFiles = [
  'ui/com/hero.atlas',
  'ui/com/hero/faxiang.atlas',
  'ui/cn/hero.atlas',
  'ui/panel/hero/starUp/HeroStarCostContainer.scene',
  'ui/panel/hero/starUp/HeroStarCostItem.scene',
  'ui/panel/comp/role/RoleNameBar.scene',
];

/** Between the end of the exit and the closing. */
const REST_MS = 100;

/** A part of a page, which slides in from one side and out to one. */
export interface SlidingPart {
  node: Node;
  /** The field that places it. */
  along: 'x' | 'centerX';
  /** Where it stands, comes from and goes to. */
  rest: number;
  from: number;
  to: number;
  /** How long it takes to fade; unset, as long as it slides. */
  fadeInMs?: number;
  fadeOutMs?: number;
}

export interface Slides {
  parts: readonly SlidingPart[];
  inMs: number;
  outMs: number;
}

/** Whether the hero screen has gone on to another hero, so that what comes about this one comes too late. */
export const isPast = (heroUuid: string) => panels.HeroPanel.inStage() && currentHero.heroUuid !== heroUuid;

/**
 * A page of the hero screen. The screen places it; the page says what slides, and asks the server about a hero:
 *
 *     export class HeroUpStar extends panel({ scene, controls: { boxTop: Node } }, HeroPage) {
 *       override ask(heroUuid: string) {
 *         MsgSender.CG_HERO_STAR_QUERY(heroUuid, 0);
 *       }
 *       protected override get slides() {
 *         const top = { node: this.ui.boxTop, along: 'centerX', rest: 0, from: 400, to: 1500 } as const;
 *         return { parts: [top], inMs: 400, outMs: 800 };
 *       }
 *     }
 */
export abstract class HeroPage extends SubPanel {
  /** The next showing begins with the entrance. */
  private showTween = false;
  /** The exit plays. */
  private isTweenHide = false;

  constructor() {
    super();
    this.mouseThrough = true;
  }

  protected abstract get slides(): Slides;

  /** Asks for what the page shows of a hero beside his detail. */
  ask(_heroUuid: string) {}

  override askAgain() {
    this.ask(currentHero.heroUuid);
  }

  show() {
    this.showTween ||= !this.inStage() || this.isTweenHide;
    this.open();
  }

  /** Slides out, then closes. Nothing on it can be pressed meanwhile. */
  tweenHide() {
    if (!this.inStage()) return this.close();
    const { parts, outMs } = this.slides;
    this.isTweenHide = true;
    this.mouseEnabled = false;
    for (const { node, along, to, fadeOutMs = outMs } of parts) {
      tween(node, { [along]: to }, outMs, { ease: 'cubicOut', replace: true });
      tween(node, { alpha: 0 }, fadeOutMs, { ease: 'cubicOut' });
    }
    timers.once(outMs + REST_MS, this, this.close);
  }

  override close() {
    super.close();
    this.settle();
  }

  protected override runShow() {
    super.runShow();
    if (this.showTween) this.tweenShow();
  }

  protected override bind(vars: Vars) {
    super.bind(vars);
    if (this.body) this.body.mouseThrough = true;
  }

  /** Also calls off an exit that plays. */
  protected tweenShow() {
    this.settle();
    const { parts, inMs } = this.slides;
    for (const { node, along, rest, from, fadeInMs = inMs } of parts) {
      node[along] = from;
      node.alpha = 0;
      tween(node, { [along]: rest }, inMs, { ease: 'cubicOut' });
      tween(node, { alpha: 1 }, fadeInMs, { ease: 'cubicOut' });
    }
    timers.once(inMs, this, this.onEntered);
  }

  /** Everything has come to its place. */
  protected onEntered() {}

  /** The hero who is seen. */
  protected get detailData() {
    return currentHero.detail;
  }

  protected override onShow() {
    this.ask(currentHero.heroUuid);
  }

  /** Puts everything where it belongs. */
  private settle() {
    this.showTween = false;
    this.isTweenHide = false;
    this.mouseEnabled = undefined;
    timers.clear(this, this.close);
    timers.clear(this, this.onEntered);
    if (!this.isReady) return;
    for (const { node, along, rest } of this.slides.parts) {
      tweens.stop(node);
      node[along] = rest;
      node.alpha = 1;
    }
  }
}
