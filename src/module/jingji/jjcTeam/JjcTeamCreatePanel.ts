import { all, panel, register } from '../../../core/screen';
import { set } from '../../../engine/set';
import { TextInput } from '../../../engine/text/TextInput';
import { Button, CheckBox } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { chooseOne, powerOf, tickOne } from './fields';
import { sendText } from './sendText';

/** Founds a team: its name, and who can join. It closes when the server tells of the new team. */
export class JjcTeamCreatePanel extends panel({
  scene: 'ui/panel/jingji/jjcTeam/JjcTeamCreatePanel.scene',
  res: ['ui/com/jjcTeam.atlas', 'ui/cn/jjcTeam.atlas'],
  mask: 0.5,
  dialog: true,
  controls: {
    ...all(TextInput, 'txtName', 'txtPower'),
    ...all(CheckBox, 'ckbFree', 'ckbVerify'),
    btnOK: Button,
  },
}) {
  /** 1 if the captain decides about everybody who wants to join. */
  private verify = 0;

  protected override init() {
    const { txtPower, txtName, ckbFree, ckbVerify, btnOK } = this.ui;
    txtPower.restrict = '0-9';
    txtPower.on('change', () => set(txtPower, { text: String(powerOf(txtPower.text)) }));
    chooseOne([ckbFree, ckbVerify], (index) => {
      this.verify = index;
      this.redraw();
    });
    const create = (name: string) => MsgSender.CG_JJCTEAM_CREATE(name, String(powerOf(txtPower.text)), this.verify);
    sendText(this, btnOK, txtName, create, 'GC_JJCTEAM_QUERY');
  }

  protected override onShow() {
    this.ui.txtName.text = '';
    this.ui.txtPower.text = '0';
    this.verify = 0;
  }

  protected override draw() {
    tickOne([this.ui.ckbFree, this.ui.ckbVerify], this.verify);
  }
}

register({ JjcTeamCreatePanel });
