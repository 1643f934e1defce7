import { Countdown } from '../../core/Countdown';
import { Global } from '../../core/Global';
import { getLang, panel, register } from '../../core/screen';
import { toClockDate, toClockHMS2 } from '../../core/text';
import { Label, Node } from '../../engine/ui';

/** Counts down to the opening of the game. */
export class OpenServerTip extends panel({
  scene: 'ui/panel/login/OpenServerTip.scene',
  res: ['ui/com/common.atlas'],
  layer: 'top',
  mask: 0.7,
  controls: { title: Node, txtOpen: Label, txtTime: Label, txtCome: Label },
}) {
  /** The player has seen the end of the countdown. */
  hasEnded = false;

  private readonly countdown = new Countdown(this, {
    format: toClockHMS2,
    show: (line) => {
      this.ui.txtTime.text = line;
    },
    onEnd: () => {
      this.hasEnded = true;
      this.close();
    },
  });

  protected override onShow() {
    const { title, txtOpen, txtCome } = this.ui;
    const opening = new Date(Global.FIRST_OPEN_TIME * 1000);
    const day = getLang('{1}月{2}号', [opening.getMonth() + 1, opening.getDate()]);
    title.visible = Global.isCN;
    txtOpen.text = getLang('{1} 全平台公测', [toClockDate(Global.FIRST_OPEN_TIME, 7)]);
    txtCome.text = getLang('{1}记得来玩哦~', [day]);
    this.countdown.start(opening.getTime());
  }
}

register({ OpenServerTip });
