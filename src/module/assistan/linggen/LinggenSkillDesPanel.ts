import { panel, register, several } from '../../../core/screen';
import { Label, ScrollPanel } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { SkillInfo } from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { Skill } from '../../comp/skill/Skill';
import { TabHost } from '../../comp/tabs/TabHost';
import { stackBlocks } from '../StepBlock';
import { LinggenPosition } from './LinggenPosition';
import { tierAt } from './linggenRules';
import { SkillTier } from './SkillTier';

/** What the tabs ask for: the skill of those who begin a fight, and of those who assist. */
const kinds = [1, 0];
const GAP = 8;

/** What the stars of a root make of its two skills. */
export class LinggenSkillDesPanel extends panel({
  scene: 'ui/panel/assistan/linggen/LinggenSkillDesPanel.scene',
  res: ['ui/com/assistan/linggen.atlas'],
  name: 'linggenSkillDes',
  mask: 0.5,
  dialog: true,
  controls: {
    tab: several(kinds.length, Tab),
    skill: Skill,
    txtName: Label,
    position: LinggenPosition,
    panel: ScrollPanel,
  },
}) {
  private id = 0;
  private kind = kinds[0];
  private star = 0;
  private places: readonly number[] = [];
  private tiers: readonly SkillInfo[] = [];
  private needed: readonly number[] = [];
  private tabs!: TabHost;

  GC_LINGGEN_SKILL_QUERY(
    id: number,
    kind: number,
    star: number,
    places: readonly number[],
    tiers: readonly SkillInfo[],
    needed: readonly number[],
  ) {
    this.id = id;
    this.kind = kind;
    this.star = star;
    this.places = places;
    this.tiers = tiers;
    this.needed = needed;
  }

  protected override init() {
    const { tab, skill } = this.ui;
    const rows = kinds.map((kind) => ({ ask: () => MsgSender.CG_LINGGEN_SKILL_QUERY(this.id, kind) }));
    this.tabs = new TabHost(tab, { rows, look: 'strip' });
    skill.showTip = false;
  }

  protected override draw() {
    const { kind, star, places, tiers, needed, ui } = this;
    const tier = tiers[tierAt(needed, star)];
    this.tabs.show(kinds.indexOf(kind));
    ui.skill.data = tier ?? null;
    ui.txtName.text = tier?.name ?? '';
    ui.position.setData(places);
    this.drawTiers();
  }

  private drawTiers() {
    const { star, tiers, needed } = this;
    const { panel: area } = this.ui;
    const blocks = tiers.map((tier, index) => {
      const need = needed[index] ?? 0;
      return new SkillTier(tier, need, star >= need, area.width);
    });
    stackBlocks(area, blocks, GAP);
  }
}

register({ LinggenSkillDesPanel });
