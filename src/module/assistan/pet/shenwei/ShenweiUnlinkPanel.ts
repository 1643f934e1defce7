import { urlIcon } from '../../../../core/Skins';
import { all, getLang, once, panel, register } from '../../../../core/screen';
import { esc, txtNum } from '../../../../core/text';
import { Button, HtmlText, Image, Label } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { ItemData, PetBase } from '../../../../net/wire/records';
import { PetGrid } from '../PetGrid';

/** Asks whether a divine pet shall be on its own again, and what that costs. */
export class ShenweiUnlinkPanel extends panel({
  scene: 'ui/panel/assistan/pet/shenwei/ShenweiUnlinkPanel.scene',
  res: ['ui/com/assistan/pet.atlas', 'ui/com/hero.atlas', 'ui/cn/hero.atlas', 'ui/com/hero/faxiang.atlas'],
  name: 'shenweiUnlink',
  mask: 0.6,
  dialog: true,
  loading: true,
  controls: {
    ...all(PetGrid, 'pet1', 'pet2'),
    txtAsk: HtmlText,
    imgCost: Image,
    txtCost: Label,
    ...all(Button, 'btnYes', 'btnNo'),
  },
}) {
  private petBase: PetBase | undefined;
  private linkPetBase: PetBase | undefined;
  private cost: ItemData | undefined;

  show(petID: number) {
    MsgSender.CG_PET_UNLINK_DO_QUERY(petID);
  }

  GC_PET_UNLINK_DO_QUERY(petBase: PetBase, linkPetBase: PetBase, cost: ItemData) {
    this.petBase = petBase;
    this.linkPetBase = linkPetBase;
    this.cost = cost;
  }

  protected override init() {
    once(this.ui.btnYes, () => this.unlink(), 'GC_PET_UNLINK_DO');
    this.ui.btnNo.onClick = () => this.close();
  }

  protected override draw() {
    const { petBase, linkPetBase, cost, ui } = this;
    if (!petBase || !linkPetBase || !cost) return;
    ui.pet1.data = petBase;
    ui.pet2.data = linkPetBase;
    ui.txtAsk.html = getLang('是否确认与{1}解除链接？', [esc(linkPetBase.name)]);
    ui.imgCost.skin = urlIcon(cost.icon);
    ui.txtCost.text = txtNum(cost.cnt);
  }

  private unlink() {
    if (this.petBase && this.linkPetBase) MsgSender.CG_PET_UNLINK_DO(this.petBase.id, this.linkPetBase.id);
  }
}

register({ ShenweiUnlinkPanel });
