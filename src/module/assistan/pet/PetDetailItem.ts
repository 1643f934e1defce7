import { headFrame, urlHead } from '../../../core/Skins';
import { widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Image, Label, Node } from '../../../engine/ui';
import type { PetFightPos, PetListEntry } from '../../../net/wire/records';
import { Stars } from '../../comp/star/Stars';
import { hasRed, isInLineUp } from './petRules';
import { bindWake, showWake, wakeControls } from './wakePet';

/** A small form of a pet in a list, for operators' scenes. */
export class PetDetailItem extends widget({
  scene: 'ui/panel/assistan/pet/PetDetailItem.scene',
  controls: {
    imgBg: Image,
    imgHead: Image,
    imgBottom: Image,
    txtName: Label,
    txtLv: Label,
    stars: Stars,
    boxLineUp: Node,
    imgRed: Image,
    imgSelect: Image,
    ...wakeControls,
  },
}) {
  private entry: PetListEntry | undefined;
  private places: readonly PetFightPos[] = [];
  private isSelected = false;

  setData(entry: PetListEntry, places: readonly PetFightPos[], isSelected = false) {
    this.entry = entry;
    this.places = places;
    this.isSelected = isSelected;
    this.redraw();
  }

  protected override init() {
    bindWake(this.ui, () => this.entry);
  }

  protected override draw() {
    const { entry, ui } = this;
    if (!entry) return;
    const { petBase: pet, activeCost } = entry;
    const { ground, border } = headFrame(pet.color);
    ui.imgBg.skin = ground;
    ui.imgBottom.skin = border;
    ui.imgHead.skin = urlHead(pet.icon);
    ui.txtName.text = pet.name;
    ui.txtLv.text = pet.lv || '';
    ui.imgSelect.visible = this.isSelected;
    set(ui.stars, { visible: !activeCost && pet.star > 0, data: pet.star });
    ui.boxLineUp.visible = !activeCost && isInLineUp(pet, this.places);
    ui.imgRed.visible = !activeCost && hasRed(pet);
    showWake(ui, entry, '#ebd28f');
  }
}
