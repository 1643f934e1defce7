import { all, once, panel, register, rows } from '../../../../core/screen';
import { FloatTip } from '../../../../core/ui/FloatTip';
import { Button, Image, Label } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { PetBase, PetDetailInfo, SkillInfo } from '../../../../net/wire/records';
import { CommonSelectItem } from '../../../comp/heroSelect/CommonSelectItem';
import { Skill } from '../../../comp/skill/Skill';
import { HeroStars } from '../../../comp/star/HeroStars';
import { PetGrid } from '../PetGrid';
import { showStars } from '../petRules';

/** Lets the player choose the ordinary pet that a divine one is linked to, and shows what comes of it. */
export class ShenweiLinkPanel extends panel({
  scene: 'ui/panel/assistan/pet/shenwei/ShenweiLinkPanel.scene',
  res: ['ui/com/assistan/pet.atlas', 'ui/com/hero.atlas', 'ui/cn/hero.atlas', 'ui/com/hero/faxiang.atlas'],
  name: 'shenweiLink',
  mask: 0.6,
  dialog: true,
  loading: true,
  controls: {
    list: rows(CommonSelectItem),
    ...all(PetGrid, 'pet1', 'pet2'),
    ...all(HeroStars, 'stars1', 'stars2'),
    ...all(Label, 'txtName1', 'txtName2'),
    ...all(Skill, 'skill1', 'skill2'),
    ...all(Image, 'imgLink', 'imgArrow1', 'imgArrow2'),
    ...all(Button, 'btnLink', 'btnCancel'),
  },
}) {
  private data: PetDetailInfo | undefined;
  private lists: readonly PetBase[] = [];
  private target: PetBase | undefined;
  /** The skill that comes of the link; the server tells it for each choice. */
  private newSkill: SkillInfo | null = null;

  show(detail: PetDetailInfo) {
    this.data = detail;
    MsgSender.CG_PET_LINK_SELECT_LIST(detail.petBase.id);
  }

  GC_PET_LINK_SELECT_LIST(petID: number, candidates: readonly PetBase[]) {
    if (petID !== this.data?.petBase.id) return 'not yet';
    this.lists = candidates;
  }

  GC_PET_LINK_DO_QUERY(
    pet: PetBase,
    target: PetBase,
    _oldStar: number,
    _newStar: number,
    _oldSkill: SkillInfo,
    newSkill: SkillInfo,
  ) {
    if (!this.inStage() || pet.id !== this.data?.petBase.id || target.id !== this.target?.id) return;
    this.newSkill = newSkill;
    this.redraw();
  }

  protected override init() {
    const { list, btnLink, btnCancel } = this.ui;
    list.renderHandler = (cell: CommonSelectItem, _index, pet: PetBase) => {
      cell.setData(pet);
      cell.setLink(pet.linkPetID !== 0);
      cell.setSelected(pet.id === this.target?.id);
    };
    list.mouseHandler = (kind, index) => kind === 'click' && this.choose(this.lists[index]);
    once(btnLink, () => this.link(), 'GC_PET_LINK_DO');
    btnCancel.onClick = () => this.close();
  }

  protected override onShow() {
    this.ui.list.scrollValue = 0;
    this.setTarget(undefined);
  }

  protected override draw() {
    const { data, target, ui } = this;
    if (!data) return;
    const { petBase: pet, skill } = data;
    ui.list.array = this.lists;
    ui.pet1.data = pet;
    showStars(ui.stars1, pet.star);
    ui.txtName1.text = pet.name;
    ui.skill1.data = skill;
    ui.pet2.data = target ?? null;
    if (target) showStars(ui.stars2, target.star);
    else ui.stars2.data = 0;
    ui.txtName2.text = target?.name ?? '';
    ui.skill2.data = this.newSkill;
    ui.skill2.visible = this.newSkill !== null;
    ui.imgLink.gray = !target;
    for (const arrow of [ui.imgArrow1, ui.imgArrow2]) arrow.visible = target !== undefined;
  }

  private choose(pet: PetBase | undefined) {
    if (!pet || !this.data) return;
    if (pet.linkPetID) return FloatTip.add('不能选择其它链接守护');
    if (pet.id === this.target?.id) return this.setTarget(undefined);
    this.setTarget(pet);
    MsgSender.CG_PET_LINK_DO_QUERY(this.data.petBase.id, pet.id);
  }

  private setTarget(target: PetBase | undefined) {
    this.target = target;
    this.newSkill = null;
    this.redraw();
  }

  private link() {
    if (this.data && this.target) MsgSender.CG_PET_LINK_DO(this.data.petBase.id, this.target.id);
  }
}

register({ ShenweiLinkPanel });
