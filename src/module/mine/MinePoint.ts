import { setBarWidth } from '../../core/display/bar';
import { Global } from '../../core/Global';
import { all, getLang, widget } from '../../core/screen';
import { toDateTwo2 } from '../../core/text';
import { RoleData } from '../../data/RoleData';
import { set } from '../../engine/set';
import { timers } from '../../engine/timers';
import { HtmlText, Image, Label, Node } from '../../engine/ui';
import type { MineInfo } from '../../net/wire/records';
import { beganAt, countUp, placesText } from './mineRules';

const SIZE = { width: 232, height: 237 };
const BAR = 150;
const refining = { skin: 'client/com/mine/frame_jindu.png', color: '#ae3539' };
const finished = { skin: 'client/com/mine/frame_jinduman.png', color: '#3c7b5a' };

/** A furnace on the map: who refines in it, or how long the player has. */
export class MinePoint extends widget({
  scene: 'ui/panel/mine/MinePoint.scene',
  controls: {
    ...all(Image, 'imgMine', 'imgBar'),
    ...all(Label, 'txtName', 'txtLock', 'txtTime'),
    txtCount: HtmlText,
    ...all(Node, 'boxTime', 'imgBest'),
  },
}) {
  private mine: MineInfo | undefined;
  private since = 0;
  private isBest = false;

  /** `isBest` recommends it. */
  setData(mine: MineInfo, isBest: boolean) {
    if (mine !== this.mine) this.since = beganAt(mine.ownerInfo?.nowTime ?? 0);
    this.mine = mine;
    this.isBest = isBest;
    this.setPos(mine.x - SIZE.width / 2, mine.y - SIZE.height);
    this.redraw();
  }

  protected override init() {
    this.ui.txtName.font = Global.font2;
  }

  protected override draw() {
    const { ui, mine } = this;
    if (!mine) return;
    const { mineID, name, openLv, ownerInfo } = mine;
    const isLocked = (RoleData.data?.lv ?? 0) < openLv;
    ui.imgMine.skin = `ui/com/mine/mine_icon${mineID}${isLocked ? '_0' : ''}.png`;
    ui.txtName.text = name;
    ui.imgBest.visible = this.isBest;
    ui.txtLock.text = isLocked ? getLang('{1}级解锁', [openLv]) : '';
    ui.boxTime.visible = ownerInfo !== null;
    ui.txtCount.html = ownerInfo ? '' : getLang('炼制人数：{1}', [placesText(mine, ['', '', '#3c7b5a'])]);
    timers.clearAll(this);
    if (ownerInfo) countUp(this, this.since, ownerInfo.maxTime, (seconds) => this.showTime(seconds, ownerInfo.maxTime));
  }

  private showTime(seconds: number, most: number) {
    const { imgBar, txtTime } = this.ui;
    const { skin, color } = seconds < most ? refining : finished;
    imgBar.skin = skin;
    setBarWidth(imgBar, most ? (BAR * seconds) / most : BAR);
    set(txtTime, { color, text: seconds < most ? getLang('炼制中：') + toDateTwo2(seconds) : '炼制完成' });
  }
}
