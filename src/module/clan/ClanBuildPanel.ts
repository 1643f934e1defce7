import { all, getLang, panel, register } from '../../core/screen';
import { BagModel } from '../../data/BagModel';
import { RoleData } from '../../data/RoleData';
import { set } from '../../engine/set';
import { TextInput } from '../../engine/text/TextInput';
import { CheckBox, Label } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { ItemData } from '../../net/wire/records';
import { ClanFlagDialog } from './ClanFlagDialog';
import { clampLevel } from './clanRules';

/** Founds a clan. */
export class ClanBuildPanel extends panel(
  {
    scene: 'ui/panel/clan/ClanBuildPanel.scene',
    name: 'clanBuildPanel',
    controls: { inputLv: TextInput, txtVip: Label, ...all(CheckBox, 'ckbFree', 'ckbAsk') },
  },
  ClanFlagDialog,
) {
  protected override readonly costLook = { enough: '#66635e', short: '#974c3f' };
  private vipLv = 0;
  private needLv = 1;
  private asksFirst = false;

  GC_CREATE_UNION_ITEM(cost: ItemData, vipLv: number, banners: readonly number[]) {
    this.cost = cost;
    this.vipLv = vipLv;
    this.banners = banners;
  }

  protected override init() {
    super.init();
    const { inputLv, ckbFree, ckbAsk } = this.ui;
    inputLv.on('blur', () => {
      this.needLv = clampLevel(Number(inputLv.text));
      inputLv.text = this.needLv;
    });
    for (const box of [ckbFree, ckbAsk]) {
      box.displayOnly = true;
      box.onClick = () => {
        this.asksFirst = box === ckbAsk;
        this.redraw();
      };
    }
  }

  protected override onShow() {
    super.onShow();
    this.needLv = 1;
    this.asksFirst = false;
    this.bannerID = this.banners[0] ?? 1;
    this.ui.input.text = '';
    this.ui.inputLv.text = 1;
    this.ui.list.scrollValue = 0;
  }

  protected override draw() {
    super.draw();
    const { ckbFree, ckbAsk, txtVip } = this.ui;
    ckbFree.selected = !this.asksFirst;
    ckbAsk.selected = this.asksFirst;
    set(txtVip, { text: RoleData.vipLv < this.vipLv ? getLang('需要仙班等级{1}', [this.vipLv]) : '' });
  }

  protected override get hindrance() {
    const { cost } = this;
    if (RoleData.vipLv < this.vipLv) return '仙班等级不足';
    return cost && !BagModel.enough(cost) ? getLang('{1}不足', [cost.name]) : undefined;
  }

  protected override send(name: string) {
    MsgSender.CG_CREATE_UNION(name, this.needLv, this.bannerID, this.asksFirst ? 1 : 0);
    this.close();
  }
}

register({ ClanBuildPanel });
