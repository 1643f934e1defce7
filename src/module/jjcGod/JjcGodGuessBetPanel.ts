import { urlItem } from '../../core/Skins';
import { all, once, panel, panels, register } from '../../core/screen';
import { set } from '../../engine/set';
import { Button, Image, Label } from '../../engine/ui';
import type { JjcGodJingcaiInfo } from '../../net/wire/records';
import { showPlayer } from '../combat/end/duels';
import { NumberStepper2 } from '../comp/numberStepper/NumberStepper2';
import { RoleHead } from '../comp/role/RoleHead';
import { JjcGodState } from './JjcGodState';

const ICON = 36;

/** What a stake may bring; nobody wins a part of a coin. */
export const gainOf = (stake: number, odds: number) => Math.floor(Number((stake * odds).toFixed(4)) || 0);

/** How many coins shall be staked on a player? */
export class JjcGodGuessBetPanel extends panel({
  scene: 'ui/panel/jjcGod/JjcGodGuessBetPanel.scene',
  mask: 0.5,
  dialog: true,
  controls: {
    head: RoleHead,
    ...all(Label, 'txtName', 'txtPower', 'txtStake', 'txtGain'),
    ...all(Image, 'imgCoin1', 'imgCoin2'),
    numStep: NumberStepper2,
    ...all(Button, 'btnMax', 'btnYes', 'btnNo'),
  },
}) {
  private info: JjcGodJingcaiInfo | undefined;
  private side = 0;

  show(info: JjcGodJingcaiInfo, side: number) {
    this.info = info;
    this.side = side;
    this.open();
  }

  /** What can be bet on by now; nothing if it is too late. Nobody stakes on somebody of another match. */
  keepTo(info: JjcGodJingcaiInfo | undefined) {
    if (!this.isOpen || info === this.info) return;
    if (info?.teamInfos[this.side]?.roleBase.uuid !== this.role?.uuid) return this.close();
    this.info = info;
    this.redraw();
  }

  protected override init() {
    const { head, numStep, btnMax, btnYes, btnNo } = this.ui;
    head.queryType = JjcGodState.QUERY;
    numStep.change = () => this.drawStake();
    numStep.callBack = () => this.drawStake();
    btnMax.onClick = () => numStep.setCount(numStep.getMaxCount());
    btnNo.onClick = () => this.close();
    once(btnYes, () => this.stake(), 'GC_JJCGOD_JINGCAI_QUERY');
  }

  protected override onShow() {
    const { numStep } = this.ui;
    numStep.setMinCount(1);
    numStep.setMaxCount(this.held);
  }

  protected override draw() {
    const { ui, role, info } = this;
    showPlayer(role, ui.head, ui.txtName, ui.txtPower);
    for (const coin of [ui.imgCoin1, ui.imgCoin2]) {
      set(coin, { skin: urlItem(info?.jingCaiItem.icon ?? 0), width: ICON, height: ICON });
    }
    ui.btnYes.disabled = !this.held;
    this.drawStake();
  }

  private get held() {
    return this.info?.jingCaiItem.cnt ?? 0;
  }

  private get role() {
    return this.info?.teamInfos[this.side]?.roleBase;
  }

  private drawStake() {
    const { txtStake, txtGain, numStep } = this.ui;
    const stake = numStep.getCount();
    txtStake.text = `${stake}/${this.held}`;
    txtGain.text = String(gainOf(stake, this.info?.jingCaiWinRate ?? 0));
  }

  /** Nothing at all might count as the player's only bet. */
  private stake() {
    const stake = this.ui.numStep.getCount();
    const { role } = this;
    if (stake > 0 && role) panels.JjcGodGuessInGamePage.stake(role.uuid, stake);
    this.close();
  }
}

register({ JjcGodGuessBetPanel });
