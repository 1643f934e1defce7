import { SoundManager } from '../../../../core/SoundManager';
import { all, panel, register } from '../../../../core/screen';
import type { PetBase, SkillInfo } from '../../../../net/wire/records';
import { Skill } from '../../../comp/skill/Skill';
import { HeroStars } from '../../../comp/star/HeroStars';
import { PetGrid } from '../PetGrid';
import { showStars } from '../petRules';

type Result = [
  pet: PetBase,
  linked: PetBase,
  oldStar: number,
  newStar: number,
  oldSkill: SkillInfo,
  newSkill: SkillInfo,
];

const SOUND = 150;

/** Celebrates that a divine pet has been linked to an ordinary one. */
export class ShenweiLinkRetPanel extends panel({
  scene: 'ui/panel/assistan/pet/shenwei/ShenweiLinkRetPanel.scene',
  res: ['ui/com/hero.atlas', 'ui/com/hero/faxiang.atlas', 'ui/cn/hero.atlas'],
  name: 'shenweiLinkRet',
  mask: 0.8,
  full: true,
  loading: true,
  controls: {
    ...all(PetGrid, 'pet1', 'pet2'),
    ...all(HeroStars, 'stars1', 'stars2'),
    ...all(Skill, 'skill1', 'skill2'),
  },
}) {
  private result: Result | undefined;

  override open(...result: Result) {
    this.result = result;
    super.open();
  }

  protected override init() {
    this.onClick = () => this.close();
  }

  protected override onShow() {
    SoundManager.playSound(SOUND);
  }

  protected override draw() {
    const { result, ui } = this;
    if (!result) return;
    const [pet, linked, oldStar, newStar, oldSkill, newSkill] = result;
    ui.pet1.data = pet;
    ui.pet2.data = linked;
    showStars(ui.stars1, oldStar);
    showStars(ui.stars2, newStar);
    ui.skill1.data = oldSkill;
    ui.skill2.data = newSkill;
  }
}

register({ ShenweiLinkRetPanel });
