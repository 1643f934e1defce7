import { headFrame, urlHead } from '../../../core/Skins';
import { Area, once, widget } from '../../../core/screen';
import type { Press } from '../../../engine/input';
import { set } from '../../../engine/set';
import { Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { PetFightPos, PetListEntry } from '../../../net/wire/records';
import { Stars } from '../../comp/star/Stars';
import { canWake, hasRed, isInLineUp, piecesOf } from './petRules';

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
    boxWake: Area,
    txtPieces: Label,
    txtWake: Label,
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
    const { boxWake } = this.ui;
    boxWake.on('click', (press: Press) => this.entry && canWake(this.entry) && press.stop());
    once(boxWake, () => this.wake(), 'GC_PET_ACTIVE');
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
    ui.boxWake.visible = activeCost !== null;
    if (!activeCost) return;
    const isEnough = canWake(entry);
    set(ui.txtPieces, { text: `${piecesOf(entry)}/${activeCost.cnt}`, color: isEnough ? '#ebd28f' : '#9b4e41' });
    ui.txtWake.text = isEnough ? '激活' : '未获得';
  }

  private wake() {
    if (this.entry && canWake(this.entry)) MsgSender.CG_PET_ACTIVE(this.entry.petBase.id);
  }
}
