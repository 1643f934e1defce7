import { Global } from '../../../core/Global';
import { all, once, panel, panels, register } from '../../../core/screen';
import { HelpType } from '../../../core/tables/HelpType';
import { set } from '../../../engine/set';
import { Button, HtmlText, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { AttrPair, ItemData, LinggenInfo, SkillInfo } from '../../../net/wire/records';
import { Grid } from '../../comp/grid/Grid';
import { PanelLinks } from '../../comp/PanelLinks';
import { FigureView } from '../../comp/role/FigureView';
import { Skill } from '../../comp/skill/Skill';
import { StarStep } from '../StarStep';
import { AttrRises } from './AttrRises';
import { LinggenData } from './LinggenData';
import { LinggenPosition } from './LinggenPosition';
import type { StarUpResult } from './LinggenStarUpDialog';

interface Detail {
  root: LinggenInfo;
  attrs: readonly AttrPair[];
  nextAttrs: readonly AttrPair[];
  skill: SkillInfo;
  assistSkill: SkillInfo;
  places: readonly number[];
  cost: ItemData | null;
}

/** Of the two skills: that of the heroes who begin the fight. */
const FIRST_SKILL = 1;

/** One root, with what its next star takes and brings. */
export class LinggenPanel extends panel({
  scene: 'ui/panel/assistan/linggen/LinggenPanel.scene',
  res: ['ui/com/assistan/linggen.atlas', 'ui/cn/assistan/linggen.atlas'],
  name: 'linggen',
  full: true,
  controls: {
    figure: FigureView,
    txtName: Label,
    skill: Skill,
    ...all(HtmlText, 'txtSkill', 'txtAssist'),
    position: LinggenPosition,
    stars: StarStep,
    attrs: AttrRises,
    ...all(Node, 'boxCost', 'boxMax'),
    grid: Grid,
    ...all(Button, 'btnUp', 'btnCheck', 'btnPrev', 'btnNext', 'btnRule', 'btnBack', 'btnHome'),
  },
}) {
  private detail: Detail | undefined;
  /** A star that was gained, until somebody looks. */
  private pending: StarUpResult | undefined;

  GC_LINGGEN_DETAIL_QUERY(
    _id: number,
    root: LinggenInfo,
    attrs: readonly AttrPair[],
    nextAttrs: readonly AttrPair[],
    skill: SkillInfo,
    assistSkill: SkillInfo,
    places: readonly number[],
    cost: ItemData | null,
  ) {
    this.detail = { root, attrs, nextAttrs, skill, assistSkill, places, cost };
  }

  GC_LINGGEN_STAR_UP(...result: StarUpResult) {
    this.pending = result;
    this.redraw();
  }

  override askAgain() {
    this.withID(MsgSender.CG_LINGGEN_DETAIL_QUERY);
  }

  protected override init() {
    const { ui } = this;
    ui.figure.setPos(360, 498);
    ui.txtName.font = Global.font2;
    ui.skill.showTip = false;
    ui.grid.showBagNum = true;
    for (const text of [ui.txtSkill, ui.txtAssist]) {
      set(text, { width: 420, fontSize: 22, color: '#747372', wordWrap: true, leading: 6 });
    }
    const openSkill = () => this.withID((id) => MsgSender.CG_LINGGEN_SKILL_QUERY(id, FIRST_SKILL));
    PanelLinks.bind(ui, {
      skill: openSkill,
      btnCheck: openSkill,
      btnRule: PanelLinks.toRules(HelpType.HELP_TYPE166),
      btnBack: () => this.close(),
      btnHome: PanelLinks.toHome(),
    });
    once(ui.btnUp, () => this.withID(MsgSender.CG_LINGGEN_STAR_UP), 'GC_LINGGEN_DETAIL_QUERY');
    once(ui.btnPrev, () => this.step(-1), 'GC_LINGGEN_DETAIL_QUERY');
    once(ui.btnNext, () => this.step(1), 'GC_LINGGEN_DETAIL_QUERY');
  }

  protected override draw() {
    const { detail, ui } = this;
    if (!detail) return;
    const { root, attrs, nextAttrs, skill, assistSkill, places, cost } = detail;
    const isMax = root.maxSuipian === 0;
    ui.figure.show({ body: root.lingGenID });
    ui.txtName.text = root.name;
    ui.skill.data = skill;
    ui.txtSkill.html = skill.desc;
    ui.txtAssist.html = assistSkill.desc;
    ui.position.setData(places);
    ui.stars.show(root.star, isMax ? undefined : root.star + 1);
    ui.attrs.show(attrs, nextAttrs);
    ui.boxMax.visible = isMax;
    ui.boxCost.visible = !isMax;
    ui.grid.data = cost;
    this.drawArrows(root.lingGenID);
    this.showPending();
  }

  protected override onClose() {
    this.pending = undefined;
  }

  private drawArrows(id: number) {
    const { activeIDs } = LinggenData;
    const index = activeIDs.indexOf(id);
    this.ui.btnPrev.visible = index > 0;
    this.ui.btnNext.visible = index < activeIDs.length - 1;
  }

  private showPending() {
    const { pending } = this;
    this.pending = undefined;
    if (pending) panels.LinggenStarUpDialog.show(...pending);
  }

  private step(way: 1 | -1) {
    const { activeIDs } = LinggenData;
    this.withID((id) => {
      const next = activeIDs[activeIDs.indexOf(id) + way];
      if (next !== undefined) MsgSender.CG_LINGGEN_DETAIL_QUERY(next);
    });
  }

  private withID(act: (id: number) => void) {
    if (this.detail) act(this.detail.root.lingGenID);
  }
}

register({ LinggenPanel });
