import { stage } from '../../engine/stage';
import { timers } from '../../engine/timers';
import { Label } from '../../engine/ui';

/** A quick line never gets to see it. */
const QUIET_MS = 2000;

/** Tells on the black stage why the first screen is not there yet. It needs no file. */
export class FirstNotice extends Label {
  constructor() {
    super();
    this.mouseEnabled = false;
    this.width = 720;
    this.color = '#beb8a6';
    this.fontSize = 26;
    this.align = 'center';
  }

  loading() {
    if (this.parent) return;
    timers.once(QUIET_MS, this, () => this.say('正在加载...'));
  }

  failed() {
    this.say('加载失败，请检查网络');
  }

  end() {
    timers.clearAll(this);
    this.removeSelf();
  }

  private say(text: string) {
    this.text = text;
    stage.addChild(this).setPos((stage.width - this.width) / 2, stage.height / 2);
  }
}
