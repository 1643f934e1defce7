import { urlHead } from '../../../core/Skins';
import { panels, widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { PetListEntry } from '../../../net/wire/records';
import { Stars } from '../../comp/star/Stars';
import { hasRed } from './petRules';
import { bindWake, showWake, wakeControls } from './wakePet';

/** Where the head's portrait lies on its round plate. */
const RADIUS = 52;

/** A pet in the player's list. One that he hasn't woken yet tells how many fragments that takes. */
export class PetListItem extends widget({
  scene: 'client/assistan/pet/PetListItem.scene',
  controls: {
    imgBg: Image,
    imgHead: Image,
    txtName: Label,
    txtLv: Label,
    stars: Stars,
    boxDivine: Node,
    txtStage: Label,
    imgRed: Image,
    boxLineUp: Node,
    ...wakeControls,
  },
}) {
  private entry: PetListEntry | undefined;
  private isInLineUp = false;

  show(entry: PetListEntry, isInLineUp: boolean) {
    this.entry = entry;
    this.isInLineUp = isInLineUp;
    this.redraw();
  }

  /** What the pet is about, or how to come by it. */
  press() {
    const { petBase, activeCost } = this.entry ?? {};
    if (activeCost) panels.ItemTip.open(activeCost);
    else if (petBase) MsgSender.CG_PET_LV_UP_QUERY(petBase.id);
  }

  protected override init() {
    const { imgHead, stars } = this.ui;
    const round = new Node();
    round.graphics.circle(imgHead.width / 2, imgHead.height / 2, RADIUS, '#ffffff');
    imgHead.mask = round;
    stars.spaceX = -6;
    bindWake(this.ui, () => this.entry);
  }

  protected override draw() {
    const { entry, ui } = this;
    if (!entry) return;
    const { petBase: pet, activeCost } = entry;
    const isOwn = !activeCost;
    ui.imgBg.skin = `ui/com/assistan/pet/s_frame_list_${pet.color}.png`;
    ui.imgHead.skin = urlHead(pet.icon);
    ui.txtName.text = pet.name;
    ui.boxDivine.visible = pet.faxiangLv !== -1;
    ui.txtStage.text = pet.faxiangLv > 0 ? pet.faxiangLv : '';
    set(ui.txtLv, { visible: isOwn, text: pet.lv ? String(pet.lv) : '' });
    set(ui.stars, { visible: isOwn && pet.star > 0, data: pet.star });
    ui.boxLineUp.visible = isOwn && this.isInLineUp;
    ui.imgRed.visible = isOwn && hasRed(pet);
    showWake(ui, entry);
  }
}
