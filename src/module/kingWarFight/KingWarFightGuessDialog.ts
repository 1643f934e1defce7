import { urlItem } from '../../core/Skins';
import { all, once, panel, register } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { set } from '../../engine/set';
import { Button, Image, Label } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { ItemData, RoleBase } from '../../net/wire/records';

const MOST = 3500;
const STEP = 10;
const ICON = 36;

/** What a stake brings; odds are told in hundredths. */
export const payout = (stake: number, odds: number) => Math.floor((stake * odds) / 100);

/** How many coins shall be staked on a player of the tournament? */
export class KingWarFightGuessDialog extends panel({
  scene: 'ui/panel/kingWarFight/KingWarFightGuessDialog.scene',
  res: ['ui/com/kingWarFight.atlas'],
  mask: 0.5,
  dialog: true,
  controls: {
    ...all(Label, 'txtName', 'txtHeld', 'txtStake', 'txtGain'),
    ...all(Image, 'imgCoin1', 'imgCoin2'),
    ...all(Button, 'btnAdd', 'btnReduce', 'btnMax', 'btnMin', 'btnYes', 'btnNo'),
  },
}) {
  private role: RoleBase | undefined;
  private coin: ItemData | undefined;
  private odds = 0;
  private stake = 0;

  show(role: RoleBase, coin: ItemData, odds: number) {
    this.role = role;
    this.coin = coin;
    this.odds = odds;
    this.stake = 0;
    this.open();
  }

  /** The odds of a player have changed. */
  setPeiLv(uuid: string, odds: number) {
    if (uuid !== this.role?.uuid) return;
    this.odds = odds;
    if (this.isOpen) this.redraw();
  }

  /** Only these can be bet on now. */
  keepTo(uuids: readonly string[]) {
    if (this.isOpen && !uuids.includes(this.role?.uuid ?? '')) this.close();
  }

  protected override init() {
    const { btnAdd, btnReduce, btnMax, btnMin, btnYes, btnNo } = this.ui;
    btnAdd.onClick = () => this.choose(this.stake + STEP);
    btnReduce.onClick = () => this.choose(this.stake - STEP);
    btnMax.onClick = () => this.choose(MOST);
    btnMin.onClick = () => this.choose(0);
    btnNo.onClick = () => this.close();
    once(btnYes, () => this.bet(), 'GC_KINGWAR_GOD_JINGCAI_DO');
  }

  protected override draw() {
    const { ui, role, coin, stake, odds } = this;
    if (!role || !coin) return;
    set(ui.txtName, { raw: true, fit: true, text: role.name });
    ui.txtHeld.text = String(coin.cnt);
    ui.txtStake.text = String(stake);
    ui.txtGain.text = String(payout(stake, odds));
    for (const image of [ui.imgCoin1, ui.imgCoin2]) set(image, { skin: urlItem(coin.icon), width: ICON, height: ICON });
  }

  private choose(stake: number) {
    this.stake = Math.max(0, Math.min(stake, this.coin?.cnt ?? 0, MOST));
    this.redraw();
  }

  /** Nothing at all might count as the player's only bet. */
  private bet() {
    if (!this.stake || !this.role) FloatTip.add('请选择投注数量');
    else MsgSender.CG_KINGWAR_GOD_JINGCAI_DO(this.role.uuid, this.stake);
  }
}

register({ KingWarFightGuessDialog });
