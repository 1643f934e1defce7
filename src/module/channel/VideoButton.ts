import { Global } from '../../core/Global';
import { toClockMS } from '../../core/text/time';
import { frame } from '../../engine/frame';
import { host } from '../../engine/host';
import { set } from '../../engine/set';
import { timers } from '../../engine/timers';
import { Label } from '../../engine/ui';
import { DragButton } from './DragButton';
import { offered } from './offered';

const SIZE = 72;
/** In seconds: the time that shows goes no further. */
const LONGEST = 180;
const REDRAW = 200;
const TITLE = 'Varrowen';

/** Records what the player does, and shares the video when he has had enough. */
export class VideoButton extends DragButton {
  private readonly txtTime = this.addChild(new Label());
  private recorder: unknown;
  private isOn = false;
  private startedAt = 0;

  /** `share` is the runtime's. */
  constructor(private readonly share: (video: object) => void) {
    super(SIZE, SIZE, () => this.toggle());
    set(this.txtTime, { fontSize: 18, stroke: 2, strokeColor: '#232330', centerX: 0, y: SIZE });
    this.draw();
  }

  private toggle() {
    if (!this.isOn) return this.start();
    const { recorder } = this;
    this.end();
    offered('stop', recorder)?.();
  }

  /** Whatever the host says of it, and whenever. */
  private end() {
    this.isOn = false;
    timers.clear(this, this.draw);
    this.draw();
  }

  private start() {
    const recorder = offered('getVideoObj', host.global.sdk)?.();
    const start = offered('start', recorder);
    if (!start) return;
    this.recorder = recorder;
    this.isOn = true;
    this.startedAt = frame.now;
    // The host may end it, too, when the video has become as long as it can be.
    offered('onStop', recorder)?.((video: { videoPath?: string } = {}) => this.onStopped(recorder, video.videoPath));
    start({ duration: LONGEST });
    timers.loop(REDRAW, this, this.draw, { now: true });
  }

  private onStopped(recorder: unknown, videoPath: string | undefined) {
    if (recorder !== this.recorder) return;
    this.recorder = undefined;
    this.end();
    const { GLOBAL_DOUYIN_TEMPLATE: templateId } = Global;
    if (videoPath) this.share({ channel: 'video', templateId, title: TITLE, extra: { videoPath } });
  }

  private draw() {
    const { isOn } = this;
    const [middle, radius] = [SIZE / 2, isOn ? 14 : 20];
    this.graphics.clear().circle(middle, middle, middle, '#232330', 0.6).circle(middle, middle, radius, '#d4453c');
    const seconds = Math.min(LONGEST, Math.floor((frame.now - this.startedAt) / 1000));
    this.txtTime.text = isOn ? toClockMS(seconds) : '';
  }
}
