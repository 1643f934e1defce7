import { all, panel, register, rows } from '../../../../core/screen';
import { toDayHour, txtNum } from '../../../../core/text';
import { Button, Image, Label } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { QunxingInfo } from '../../../../net/wire/records';
import { ActivityPage } from '../../../comp/activity/ActivityPage';
import { RewardRow } from '../../../comp/feature/RewardRow';
import { showTasks } from '../../tasks/eventTasks';

const FOLDER = 'ui/com/fuli/hdTask/';
/** One look of the page is dark. */
const DARK = 3;
const darkLook = { colors: { short: '#f57e7f', enough: '#ffe55b' }, ground: `${FOLDER}frame_lieibiaodi3.png` };
const look = { ground: `${FOLDER}frame_lieibiaodi.png` };

/** Tasks of an event, and where they are done. */
export class HdTask2Panel extends panel(
  {
    scene: 'ui/panel/yunying/fuli/hdTask/HdTask2Panel.scene',
    controls: { ...all(Label, 'txtTime', 'txtDesc', 'txtCount'), imgBg: Image, list: rows(RewardRow), btnGo: Button },
  },
  ActivityPage<QunxingInfo>,
) {
  GC_ABS_QUNXING_QUERY(info: QunxingInfo) {
    return this.take(info);
  }

  override onRefresh() {
    this.askAgain();
  }

  protected override init() {
    this.ui.btnGo.onClick = () => MsgSender.CG_PANEL_OPEN(this.info.gotoPanel, this.info.gotoParam);
  }

  protected override onShow() {
    this.ui.list.scrollValue = 0;
  }

  protected override draw() {
    const { ui, info } = this;
    const { ad, desc, nowCnt, gotoDesc, gotoPanel } = info;
    this.drawHeader({ time: ui.txtTime }, { format: toDayHour, stays: true });
    ui.imgBg.skin = `ui/cn/fuli/hdTask/bg${ad}.jpg`;
    ui.txtDesc.text = desc;
    ui.txtCount.text = desc ? txtNum(nowCnt) : '';
    ui.btnGo.visible = gotoPanel > 0;
    ui.btnGo.label = gotoDesc;
    showTasks(ui.list, info, ad === DARK ? darkLook : look);
  }
}

register({ HdTask2Panel });
