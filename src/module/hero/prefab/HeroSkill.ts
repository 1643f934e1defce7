import { getLang, panels } from '../../../core/screen';
import { HeroData } from '../../../data/HeroData';
import { MsgSender } from '../../../net/MsgSender';
import type { QianNengInfo, SkillInfo } from '../../../net/wire/records';
import { BaseComp } from '../../comp/base/BaseComp';
import type { Skill } from '../../comp/skill/Skill';

const names = ['skill1', 'skill2', 'skill3', 'skill4', 'skill5'];
const TOP = 5;

/** Where the slots stand; three skills have more room between them. */
const places = [0, 85, 169, 254, 339].map((x) => ({ x, y: TOP }));
const threePlaces = [0, 101, 202].map((x) => ({ x, y: TOP }));
const HIDDEN = { x: 0, y: 0 };

const STAR_FRAME = 'ui/com/common/frame_qiannengndi.png';
const FREE_PICTURE = 'ui/com/hero/jx_frame_jinengwu.png';

/** A row of up to five skills: those that a hero has, or those that his stars have brought and will bring. */
export class HeroSkill extends BaseComp {
  /** Whose star skills are shown. Set it before `starData`. */
  heroUuid = '';

  /** Each skill in its own place; a tap tells more about it. */
  set data(skills: readonly SkillInfo[]) {
    this.layOut(skills.length);
    this.slots.forEach((slot, index) => {
      const skill = skills.find(({ pos }) => pos === index + 1) ?? null;
      slot.data = skill;
      slot.visible = skill !== null;
      slot.showTip = true;
      slot.onClick = undefined;
      if (!skill?.needLv) return;
      slot.lock = true;
      slot.bottomText = getLang('{1}级解锁', [skill.needLv]);
    });
  }

  /** In the order of their stars; a tap leads to where a skill is chosen. */
  set starData(entries: readonly QianNengInfo[]) {
    const star = HeroData.getHeroByUuid(this.heroUuid)?.star ?? 0;
    this.layOut(entries.length);
    this.slots.forEach((slot, index) => {
      const entry = entries[index];
      slot.visible = entry !== undefined;
      if (entry) this.showStarSkill(slot, entry, star < entry.needStar);
    });
  }

  private get slots() {
    return this.getListByName('/', names) as Skill[];
  }

  private layOut(count: number) {
    const row = count === 3 ? threePlaces : places;
    this.slots.forEach((slot, index) => {
      const { x, y } = row[index] ?? HIDDEN;
      slot.setPos(x, y);
    });
  }

  private showStarSkill(slot: Skill, { skill }: QianNengInfo, isLocked: boolean) {
    slot.showTip = false;
    slot.data = skill;
    if (!skill) slot.showPicture(isLocked ? STAR_FRAME : FREE_PICTURE);
    slot.frame = STAR_FRAME;
    slot.lock = isLocked;
    // One can be chosen now.
    slot.skillRed = !isLocked && !skill;
    slot.onlyLvborder();
    slot.hideType();
    slot.onClick = () => {
      panels.HeroStarSkillPanel.starSkillID = skill?.id ?? 0;
      MsgSender.CG_HERO_STAR_SKILL_QUERY(this.heroUuid);
    };
  }
}
