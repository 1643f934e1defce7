import { panel, register, rows } from '../../../core/screen';
import { MsgSender } from '../../../net/MsgSender';
import type { SkillInfo } from '../../../net/wire/records';
import { FaxiangSkillItem } from './FaxiangSkillItem';

/** What every turn of a saint's faxiang brings. */
export class FaxiangSkillsPanel extends panel({
  scene: 'ui/panel/hero/faxiang/FaxiangSkillsPanel.scene',
  res: ['ui/com/hero.atlas', 'ui/com/hero/faxiang.atlas', 'ui/cn/hero.atlas'],
  mask: 0.6,
  dialog: true,
  loading: true,
  controls: { list: rows(FaxiangSkillItem) },
}) {
  /** The kind of hero that was asked for; 0 while the panel is closed. */
  heroID = 0;

  private level = 0;
  private skills: readonly SkillInfo[] = [];

  /** Opens with the answer. */
  show(heroID: number, level: number) {
    this.heroID = heroID;
    this.level = level;
    MsgSender.CG_HERO_SHENMO_FAXIANG_SKILL_QUERY(heroID, level);
  }

  GC_HERO_SHENMO_FAXIANG_SKILL_QUERY(heroID: number, level: number, skills: SkillInfo[]) {
    if (heroID !== this.heroID || level !== this.level) return 'not yet';
    this.skills = skills;
  }

  protected override init() {
    this.ui.list.renderHandler = (row, index, skill) =>
      (row as FaxiangSkillItem).setData(skill as SkillInfo, index >= this.level);
  }

  protected override onShow() {
    const { list } = this.ui;
    list.array = this.skills;
    list.scrollTo(
      Math.max(
        0,
        this.skills.findIndex(({ lv }) => lv === this.level),
      ),
    );
  }

  protected override onClose() {
    this.heroID = 0;
  }
}

register({ FaxiangSkillsPanel });
