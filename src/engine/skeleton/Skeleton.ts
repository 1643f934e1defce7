import { type Animation, Skeleton as Armature, MixBlend, MixDirection } from '@esotericsoftware/spine-core';
import { clock } from '../clock';
import { frame } from '../frame';
import { Rect } from '../geometry';
import { guarded } from '../guard';
import { Node, type Size } from '../node';
import { Crossfade } from './Crossfade';
import { Playback, type PlayOptions } from './Playback';
import type { SkeletonTemplate } from './SkeletonTemplate';
import { SkeletonView } from './SkeletonView';

/** Every living figure, on the stage or not: one that nobody sees still ends its action in time. */
const figures = new Set<Skeleton>();

frame.on('skeletons', () => {
  for (const figure of figures) guarded(() => figure.advance());
});

/**
 * An animated body on its feet at (0, 0). It emits 'loopEnd' at the end of each round and 'stopped' when an action
 * played once has ended; that pose then stands until the next play.
 */
export class Skeleton extends Node {
  /** How long, in ms, a new action takes over from the pose before it. */
  blend = 0;

  private readonly armature: Armature;
  private readonly figure = new SkeletonView();
  private readonly playback = new Playback();
  private readonly crossfade = new Crossfade();
  private animation: Animation | undefined;
  private paused = false;
  private stamp = clock.now;
  private posedTime: number | undefined;

  constructor(readonly template: SkeletonTemplate) {
    super();
    this.armature = new Armature(template.data);
    // The format's y grows upwards.
    this.armature.scaleY = -1;
    this.setPicture(this.figure);
    this.contentChanged();
    this.pose();
    figures.add(this);
  }

  /**
   * Plays an action from its start, also the one that is playing. Of an action that the body lacks, a loop shows
   * the first one, and a single play just ends in the next frame.
   */
  play(action: string | number, options: PlayOptions = {}) {
    const { loop = true } = options;
    const animation = this.template.animation(action) ?? (loop ? this.template.animation(0) : undefined);
    if (animation) {
      this.crossfade.begin(this.armature, animation === this.animation ? 0 : this.blend);
      this.animation = animation;
      this.armature.setToSetupPose();
    }
    this.playback.start((animation?.duration ?? 0) * 1000, options);
    this.stamp = clock.now;
    this.posedTime = undefined;
  }

  /** 1 is the natural speed, 0 stands still, below 0 plays backwards. */
  get rate() {
    return this.playback.rate;
  }
  set rate(rate: number) {
    this.playback.rate = rate;
  }

  /** The place within the action, in ms. */
  get time() {
    return this.playback.time;
  }
  set time(time: number) {
    this.playback.seek(time);
  }

  pause() {
    this.paused = true;
  }

  resume() {
    this.paused = false;
  }

  /** The skin's name; one that the body lacks changes nothing. */
  get skin() {
    return this.armature.skin?.name ?? '';
  }
  set skin(name: string) {
    const skin = this.template.data.findSkin(name);
    if (!skin) return;
    this.armature.setSkin(skin);
    this.armature.setSlotsToSetupPose();
    this.posedTime = undefined;
  }

  /** What the body covers in its present pose, in its own coordinates. */
  get bounds(): Rect {
    this.pose();
    const { minX, minY, maxX, maxY } = this.figure.bounds;
    return new Rect(minX, minY, maxX - minX, maxY - minY);
  }

  /** Goes on to the present time; called once a frame. */
  advance() {
    const elapsed = clock.now - this.stamp;
    this.stamp = clock.now;
    const event = this.paused ? undefined : this.playback.advance(elapsed);
    this.crossfade.advance(elapsed);
    if (event) this.emit(event);
    if (!this.destroyed && this.inSight) this.pose();
  }

  protected override measure(): Size {
    return this.template;
  }

  protected override onDestroy() {
    figures.delete(this);
  }

  private pose() {
    const { armature, crossfade } = this;
    const time = this.playback.time;
    if (time === this.posedTime && !crossfade.running) return;
    // A pose on the way is never the last one.
    this.posedTime = crossfade.running ? undefined : time;
    if (crossfade.running) armature.setBonesToSetupPose();
    this.animation?.apply(armature, time / 1000, time / 1000, false, [], 1, MixBlend.setup, MixDirection.mixIn);
    crossfade.apply(armature);
    armature.updateWorldTransform();
    this.figure.draw(armature);
  }
}
