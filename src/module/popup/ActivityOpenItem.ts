import { getLang, widget } from '../../core/screen';
import { Image, Label } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';

export interface Reminder {
  icon: number;
  name: string;
  /** 0 while the activity is about to start; then it is about to end. */
  state: number;
  /** The moment in ms when it does. */
  leftTime: number;
  panelID: number;
  panelParam: string;
}

interface Owner {
  removeItem(item: ActivityOpenItem): void;
}

const looks = {
  start: { color: '#86c7ab', lines: ['{1}小时后开始', '{1}分钟后开始', '{1}秒后开始'] },
  end: { color: '#d27171', lines: ['{1}小时后结束', '{1}分钟后结束', '{1}秒后结束'] },
};

/** Reminds the player that an activity starts or ends soon. Its owner ticks it, and removes it when the time has come. */
export class ActivityOpenItem extends widget({
  scene: 'ui/panel/popup/ActivityOpenItem.scene',
  controls: { imgIcon: Image, txtName: Label, txtDesc: Label },
}) {
  private owner!: Owner;
  private data!: Reminder;

  setData(owner: Owner, data: Reminder) {
    this.owner = owner;
    this.data = data;
    this.redraw();
  }

  onTimer(now: number) {
    const seconds = Math.floor((this.data.leftTime - now) / 1000);
    if (seconds <= 0) return this.owner.removeItem(this);
    const [hours, minutes, rest] = this.look.lines;
    if (seconds >= 3600) this.tell(hours, seconds / 3600);
    else if (seconds >= 60) this.tell(minutes, seconds / 60);
    else this.tell(rest, seconds);
  }

  protected override init() {
    this.onClick = () => MsgSender.CG_PANEL_OPEN(this.data.panelID, this.data.panelParam);
  }

  protected override draw() {
    const { imgIcon, txtName, txtDesc } = this.ui;
    imgIcon.skin = `res/image/com/activity/icon_open_${this.data.icon}.png`;
    txtName.text = this.data.name;
    txtDesc.color = this.look.color;
    this.onTimer(Date.now());
  }

  private get look() {
    return this.data.state === 0 ? looks.start : looks.end;
  }

  private tell(line: string, amount: number) {
    this.ui.txtDesc.text = getLang(line, [Math.floor(amount)]);
  }
}
