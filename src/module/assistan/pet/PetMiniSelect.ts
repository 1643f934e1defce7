import { urlBg, urlHead } from '../../../core/Skins';
import { all, controlsIn, getLang, once, panel, register, rows } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { set } from '../../../engine/set';
import { Button, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { CombatPetInfo, PetFightPos } from '../../../net/wire/records';
import { showPart } from '../../comp/feature/FoldStrip';
import { Skill } from '../../comp/skill/Skill';
import { PetGrid } from './PetGrid';
import { assign, chosenPlace, petSort, petsFor } from './petPlaces';
import { ShenweiSiming } from './shenwei/ShenweiSiming';

const placeParts = { txtNum: Label, imgSelect: Node, ...all(Image, 'imgFrame', 'imgIcon') };
const petParts = { pet: PetGrid, txtName: Label, skill: Skill, siming: ShenweiSiming, btnChange: Button };

/** Puts guardian pets on the places of the line-up. */
export class PetMiniSelect extends panel({
  scene: 'ui/panel/assistan/pet/PetMiniSelect.scene',
  res: ['ui/com/assistan/pet.atlas', 'ui/com/assistan/petMini.atlas'],
  name: 'petMiniSelect',
  mask: 0.5,
  dialog: true,
  controls: { listPos: rows(placeParts), listPet: rows(petParts), boxEmpty: Node },
}) {
  /** The place that is shown; it stays when the dialog closes. */
  posIndex = -1;
  private places: readonly PetFightPos[] = [];
  private pets: readonly CombatPetInfo[] = [];

  GC_COMBAT_PET_QUERY(places: readonly PetFightPos[]) {
    this.places = places;
    this.redraw();
  }

  GC_COMBAT_PET_LIST(pets: readonly CombatPetInfo[]) {
    this.pets = [...pets].sort(petSort(this.places));
  }

  protected override init() {
    const { listPos, listPet } = this.ui;
    listPos.renderHandler = (cell, index) => this.drawPlace(cell, index);
    listPos.mouseHandler = (kind, index) => {
      if (kind === 'click') this.onCardSelect(index);
    };
    listPet.renderHandler = (cell, _index, info) => this.drawPet(cell, info as CombatPetInfo);
  }

  protected override draw() {
    const { listPos, listPet, boxEmpty } = this.ui;
    this.posIndex = chosenPlace(this.places, this.posIndex);
    listPos.array = this.places;
    listPet.array = petsFor(this.place, this.pets, this.places);
    boxEmpty.visible = !listPet.array.length;
  }

  private get place(): PetFightPos | undefined {
    return this.places[this.posIndex];
  }

  private onCardSelect(index: number) {
    const { needLv } = this.places[index];
    if (needLv > 0) {
      FloatTip.add(getLang('{1}级解锁', [needLv]));
      return;
    }
    this.posIndex = index;
    this.redraw();
  }

  private drawPlace(cell: Node, index: number) {
    const { pos, pet, needLv } = this.places[index];
    const { txtNum, imgSelect, imgFrame, imgIcon } = controlsIn(cell, placeParts);
    txtNum.text = pos;
    imgSelect.visible = index === this.posIndex;
    imgFrame.skin = pet ? urlBg(pet.color) : '';
    imgIcon.skin = pet ? urlHead(pet.icon) : '';
    showPart(cell, needLv > 0 ? 'imgLock' : pet ? '' : 'imgAdd');
  }

  private drawPet(cell: Node, { petBase, skill }: CombatPetInfo) {
    const { id, faxiangLv, linkPetID } = petBase;
    const isDivine = faxiangLv !== -1;
    const ui = controlsIn(cell, petParts);
    ui.pet.data = petBase;
    ui.pet.marks = { link: linkPetID !== 0 && !isDivine };
    ui.txtName.text = skill.name;
    ui.skill.data = skill;
    set(ui.siming, { visible: isDivine, showTip: true });
    if (isDivine) {
      ui.siming.setFaxiangLv(id, faxiangLv);
      ui.siming.showTxts(false);
      ui.siming.setText(getLang('{1}阶', [faxiangLv]));
    }
    const present = this.place?.pet;
    const isHere = present?.id === id;
    ui.btnChange.label = isHere ? '下阵' : present ? '更换' : '上阵';
    // Each placing says where all pets stand: a second one would throw the first one out again.
    once(ui.btnChange, () => this.onChangePet(id), ['GC_COMBAT_PET_POS_DO', 'GC_COMBAT_PET_QUERY'], this);
  }

  private onChangePet(id: number) {
    MsgSender.CG_COMBAT_PET_POS_DO(assign(this.places, this.posIndex, id));
  }
}

register({ PetMiniSelect });
