import { all, once, panel, register } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { TextInput } from '../../../engine/text/TextInput';
import { Button, CheckBox, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { chooseOne, powerOf, tickOne } from './fields';

const OF_TEAM = 1;
/** Who may challenge, box by box: the captain alone, or everybody. */
const permits = [2, 1];

/** What the captain decides: who can join, or who may challenge other teams. */
export class JjcTeamSetPanel extends panel({
  scene: 'ui/panel/jingji/jjcTeam/JjcTeamSetPanel.scene',
  res: ['ui/com/jjcTeam.atlas', 'ui/cn/jjcTeam.atlas'],
  mask: 0.5,
  dialog: true,
  controls: {
    ...all(Node, 'boxTeam', 'boxPermit'),
    txtPower: TextInput,
    ...all(CheckBox, 'ckbFree', 'ckbVerify', 'btnBan', 'btnOpen'),
    ...all(Button, 'btnClose', 'btnOK'),
  },
}) {
  private form = OF_TEAM;
  private isMaster = false;
  private power = 0;
  private verify = 0;
  private permit = permits[0];

  /** In one of its two forms: 1 for the team, 2 for the permission to challenge. */
  show(form: number, isMaster: boolean) {
    this.form = form;
    this.isMaster = isMaster;
    MsgSender.CG_JJCTEAM_SET_QUERY();
  }

  GC_JJCTEAM_SET_QUERY(_state: number, power: number, verify: number, permit: number) {
    // What the player has changed by now stays.
    if (this.isOpen) return;
    this.power = power;
    this.verify = verify;
    this.permit = permit;
  }

  protected override init() {
    const { ui } = this;
    ui.txtPower.restrict = '0-9';
    ui.txtPower.on('change', () => {
      this.power = powerOf(ui.txtPower.text);
      this.redraw();
    });
    chooseOne([ui.ckbFree, ui.ckbVerify], (index) => {
      this.verify = index;
      this.redraw();
    });
    chooseOne([ui.btnBan, ui.btnOpen], (index) => {
      if (!this.isMaster) return FloatTip.add('仅队长可以操作哦');
      this.permit = permits[index];
      this.redraw();
    });
    ui.btnClose.onClick = () => this.close();
    once(ui.btnOK, () => MsgSender.CG_JJCTEAM_SET(this.power, this.verify, this.permit));
  }

  protected override draw() {
    const { ui, form, power, verify, permit, isMaster } = this;
    const isOfTeam = form === OF_TEAM;
    ui.boxTeam.visible = isOfTeam;
    ui.boxPermit.visible = !isOfTeam;
    ui.txtPower.text = String(power);
    tickOne([ui.ckbFree, ui.ckbVerify], verify);
    tickOne([ui.btnBan, ui.btnOpen], permits.indexOf(permit));
    for (const button of [ui.btnClose, ui.btnOK]) button.visible = isOfTeam || isMaster;
  }
}

register({ JjcTeamSetPanel });
