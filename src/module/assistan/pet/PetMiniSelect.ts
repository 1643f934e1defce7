import { urlBg, urlHead } from '../../../core/Skins';
import { getLang, once, panel, register } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { set } from '../../../engine/set';
import { type Button, type Image, type Label, List, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { CombatPetInfo, PetFightPos } from '../../../net/wire/records';
import { showPart } from '../../comp/feature/FoldStrip';
import type { Skill } from '../../comp/skill/Skill';
import type { PetGrid } from './PetGrid';
import { assign, chosenPlace, petSort, petsFor } from './petPlaces';
import type { ShenweiSiming } from './shenwei/ShenweiSiming';

/** Puts guardian pets on the places of the line-up. */
export class PetMiniSelect extends panel({
  scene: 'ui/panel/assistan/pet/PetMiniSelect.scene',
  res: ['ui/com/assistan/pet.atlas', 'ui/com/assistan/petMini.atlas'],
  name: 'petMiniSelect',
  mask: 0.5,
  dialog: true,
  controls: { listPos: List, listPet: List, boxEmpty: Node },
}) {
  /** The place that is shown; it stays when the dialog closes. */
  posIndex = -1;
  private places: readonly PetFightPos[] = [];
  private pets: readonly CombatPetInfo[] = [];

  override onFreshLogin() {
    this.posIndex = -1;
    this.places = [];
    this.pets = [];
  }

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
    (cell.childByName('txtNum') as Label).text = pos;
    cell.childByName('imgSelect')!.visible = index === this.posIndex;
    (cell.childByName('imgFrame') as Image).skin = pet ? urlBg(pet.color) : '';
    (cell.childByName('imgIcon') as Image).skin = pet ? urlHead(pet.icon) : '';
    showPart(cell, needLv > 0 ? 'imgLock' : pet ? '' : 'imgAdd');
  }

  private drawPet(cell: Node, { petBase, skill }: CombatPetInfo) {
    const { id, faxiangLv, linkPetID } = petBase;
    const isDivine = faxiangLv !== -1;
    const head = cell.childByName('pet') as PetGrid;
    head.data = petBase;
    head.marks = { link: linkPetID !== 0 && !isDivine };
    (cell.childByName('txtName') as Label).text = skill.name;
    (cell.childByName('skill') as Skill).data = skill;
    const stage = cell.childByName('siming') as ShenweiSiming;
    set(stage, { visible: isDivine, showTip: true });
    if (isDivine) {
      stage.setFaxiangLv(id, faxiangLv);
      stage.setText(getLang('{1}阶', [faxiangLv]));
    }
    const present = this.place?.pet;
    const isHere = present?.id === id;
    const button = cell.childByName('btnChange') as Button;
    button.label = isHere ? '下阵' : present ? '更换' : '上阵';
    once(button, () => this.onChangePet(id), ['GC_COMBAT_PET_POS_DO', 'GC_COMBAT_PET_QUERY']);
  }

  private onChangePet(id: number) {
    MsgSender.CG_COMBAT_PET_POS_DO(assign(this.places, this.posIndex, id));
  }
}

register({ PetMiniSelect });
