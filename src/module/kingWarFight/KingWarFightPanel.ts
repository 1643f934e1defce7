import { attach } from '../../core/Attach';
import { countDown } from '../../core/Countdown';
import { all, getLang, panel, panels, register } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { ShopId } from '../../core/tables/ShopId';
import { endOfPhase } from '../../core/text';
import { set } from '../../engine/set';
import { Button, Label } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { KingwarGodState } from '../../net/wire/records';
import { PanelLinks } from '../comp/PanelLinks';
import { spanOf } from './KingWarFightADDialog';
import { KingWarFightHelper } from './KingWarFightHelper';

const THIS_SERVER = 1;
const RED = { skin: 'ui/com/common/cm_icon_hongdian.png', x: 180, y: -6 };

/** The door to the peak tournament. */
export class KingWarFightPanel extends panel({
  scene: 'ui/panel/kingWarFight/KingWarFightPanel.scene',
  res: ['ui/com/kingWarFight.atlas'],
  full: true,
  controls: {
    ...all(Label, 'txtTitle', 'txtSpan', 'txtTime', 'txtDesc'),
    ...all(Button, 'btnGo', 'btnPlan', 'btnHonor', 'btnReward', 'btnShop', 'btnBack'),
  },
}) {
  private state: KingwarGodState | undefined;
  private end = -1;
  private hasHonorRed = false;

  GC_KINGWAR_GOD_DOOR_QUERY(state: KingwarGodState, isMingRen: number, _isKingRed: number) {
    this.state = state;
    this.end = endOfPhase(state.stateLeftTS);
    this.hasHonorRed = isMingRen === 1;
  }

  GC_KINGWAR_GOD_RED(redList: readonly number[]) {
    KingWarFightHelper.redList = redList;
  }

  override onRefresh() {
    this.ask();
  }

  protected override init() {
    PanelLinks.bind(this.ui, {
      btnGo: () => panels.KingWarFightDetailPanel.open(),
      btnPlan: () => MsgSender.CG_KINGWAR_SAICHENG_QUERY(),
      btnHonor: () => MsgSender.CG_KINGWAR_MINGREN_QUERY(THIS_SERVER),
      btnReward: () => panels.KingGodReward.open(),
      btnShop: PanelLinks.toShop(ShopId.TYPE_KINGWAR),
      btnBack: () => this.close(),
    });
  }

  protected override draw() {
    const { ui, state } = this;
    if (!state) return;
    const isWaiting = state.state === KingWarFightHelper.STATE_WAIT;
    ui.txtTitle.text = state.stateName;
    ui.txtSpan.text = getLang('阶段时间：') + spanOf(state);
    const format = KingWarFightHelper.toClockHMS;
    countDown(ui.txtTime, this.end, { text: '剩余时间：{1}', format, onEnd: () => this.ask() });
    set(ui.txtDesc, { text: state.stateDesc, color: isWaiting ? '#c06062' : '#a49f9b' });
    ui.btnGo.visible = !isWaiting;
    attach(ui.btnGo, 'red', KingWarFightHelper.hasBetRed && RED);
    attach(ui.btnHonor, 'red', this.hasHonorRed && RED);
  }

  private ask() {
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2215, '');
  }
}

register({ KingWarFightPanel });
