import { all, getLang, rows, type Ui } from '../../../core/screen';
import { Button, Label, Node, ScrollPanel } from '../../../engine/ui';
import type { HeroStarInfo } from '../../../net/wire/records';
import { AttrUp } from '../../comp/attrUp/AttrUp';
import { NeedItem2 } from '../../comp/item/NeedItem2';
import { Skill } from '../../comp/skill/Skill';
import { HeroStars } from '../../comp/star/HeroStars';
import { HeroSkill } from '../prefab/HeroSkill';
import { HeroStarCostContainer } from './HeroStarCostContainer';
import { StageNode } from './StageNode';
import { shownParts, skillChange, stageName, stageNote, stepLabel } from './starSteps';

const STAR_SKILL_FRAME = 'ui/com/common/frame_qiannengndi.png';

/** What a star info is shown in. Those that `shownParts` names come and go. */
export const stepControls = {
  ...all(Node, 'boxStep', 'boxStages', 'boxSkill', 'boxLevel', 'boxMax', 'imgActive'),
  ...all(Label, 'txtNoSkill', 'txtLink', 'txtMax', 'txtLevel', 'txtStage', 'txtNextStage', 'txtStageNote'),
  ...all(HeroStars, 'stars', 'nextStars', 'maxStars'),
  ...all(Skill, 'skillOld', 'skillNew'),
  ...all(AttrUp, 'attrs', 'allAttrs'),
  attrPanel: ScrollPanel,
  listStages: rows(StageNode),
  skills: HeroSkill,
  costs: HeroStarCostContainer,
  cost: NeedItem2,
  btnUp: Button,
};

type StepUi = Ui<typeof stepControls>;

export function drawStarStep(ui: StepUi, info: HeroStarInfo, playerLv: number) {
  const parts = shownParts(info, playerLv);
  for (const [name, isShown] of Object.entries(parts)) {
    const part = ui[name as keyof typeof parts];
    (part instanceof Node ? part : part.owner).visible = isShown;
  }
  const { heroSimple } = info.hero;
  ui.txtLevel.text = getLang('玩家{1}级开启入圣', [info.needLv]);
  ui.btnUp.label = stepLabel(heroSimple.star, parts.boxStages);
  ui.cost.data = info.costItem;
  drawSkills(ui.skills, info);
  if (parts.boxMax) drawMax(ui, info, parts.txtLink);
  else drawNext(ui, info, parts.costs);
}

/** Those that the hero has; from some star on, those that his stars have brought. */
function drawSkills(skills: HeroSkill, { hero, qianNeng, qianNengShow }: HeroStarInfo) {
  skills.heroUuid = hero.heroSimple.heroUuid;
  if (hero.heroSimple.star < qianNengShow) skills.data = [...hero.skillList, ...hero.beSkill];
  else skills.starData = [...qianNeng].sort((a, b) => a.needStar - b.needStar);
}

/** What the hero is now, and what he will be. Where no step can be made only what he is. */
function drawNext(ui: StepUi, info: HeroStarInfo, hasStep: boolean) {
  const { heroSimple, stage } = info.hero;
  const { star } = heroSimple;
  const { leftAttr, rightAttr } = info.upData[0];
  ui.stars.data = star;
  ui.nextStars.data = star + 1;
  ui.attrs.data = hasStep ? [leftAttr, rightAttr] : [leftAttr];
  ui.txtStage.text = stageName(star, stage);
  ui.txtNextStage.text = stageName(star, stage + 1);
  ui.txtStageNote.text = stageNote(star);
  const change = skillChange(info);
  if (!change) return;
  const { before, after, isStarSkill } = change;
  ui.skillOld.data = before;
  ui.skillNew.data = after;
  if (!isStarSkill) return;
  for (const slot of [ui.skillOld, ui.skillNew]) {
    slot.frame = STAR_SKILL_FRAME;
    slot.lvShow = false;
  }
  ui.skillOld.lock = true;
  ui.skillOld.gray = true;
}

/** There is no further star. Saints of the sixth camp have the attributes of somebody else. */
function drawMax(ui: StepUi, { hero }: HeroStarInfo, isLinked: boolean) {
  ui.maxStars.data = hero.heroSimple.star;
  ui.allAttrs.data = [isLinked ? [] : hero.attrs];
  ui.attrPanel.scrollValue = 0;
}
