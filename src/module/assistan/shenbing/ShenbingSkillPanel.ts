import { Global } from '../../../core/Global';
import { panel, register, rows, several } from '../../../core/screen';
import { HelpType } from '../../../core/tables/HelpType';
import { SubPanel } from '../../../core/ui/BasePanel';
import { HeroData } from '../../../data/HeroData';
import { Button, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ShenbingSkillInfo } from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { PanelLinks } from '../../comp/PanelLinks';
import { TabHost } from '../../comp/tabs/TabHost';
import { ShenbingData } from './ShenbingData';
import { ShenbingSkillItem } from './ShenbingSkillItem';
import { bySkillLevel, grades } from './shenbingRules';

/** What the groups of weapons can do, and which heroes carry it. */
export class ShenbingSkillPanel extends panel(
  {
    scene: 'ui/panel/assistan/shenbing/ShenbingSkillPanel.scene',
    res: ['ui/com/assistan/shenbing.atlas', 'ui/cn/assistan/shenbing.atlas'],
    name: 'shenbingSkill',
    controls: { txtTitle: Label, tab: several(grades.length, Tab), list: rows(ShenbingSkillItem), btnRule: Button },
  },
  SubPanel,
) {
  private color = grades[0];
  private skills: readonly ShenbingSkillInfo[] = [];
  private tabs!: TabHost;

  GC_SHENBING_SKILL_LIST_QUERY(color: number, skills: readonly ShenbingSkillInfo[]) {
    this.color = color;
    this.skills = [...skills].sort(bySkillLevel);
    this.redraw();
  }

  protected override init() {
    const { txtTitle, tab, btnRule } = this.ui;
    txtTitle.font = Global.font2;
    const rows = grades.map((color, grade) => ({
      ask: () => MsgSender.CG_SHENBING_SKILL_LIST_QUERY(color),
      red: () => ShenbingData.isRed('skills', grade),
    }));
    this.tabs = new TabHost(tab, { rows, look: 'strip' });
    btnRule.onClick = PanelLinks.toRules(HelpType.HELP_TYPE238);
    this.redrawOn(() => HeroData.version + ShenbingData.version);
  }

  protected override draw() {
    const { list } = this.ui;
    const { heros } = HeroData;
    this.tabs.show(grades.indexOf(this.color));
    list.renderHandler = (row: ShenbingSkillItem, _index, skill: ShenbingSkillInfo) => {
      const carriers = heros.filter(({ shenBingGroupID }) => shenBingGroupID === skill.skillGroupID);
      row.show(skill, carriers);
    };
    list.array = this.skills;
  }
}

register({ ShenbingSkillPanel });
