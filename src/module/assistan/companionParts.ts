import { all, several, type Ui } from '../../core/screen';
import { Button, HtmlText, Image, Label, Node } from '../../engine/ui';
import type { ItemData, SkillInfo } from '../../net/wire/records';
import { Tab } from '../comp/base/Tab';
import { RolePosition } from '../comp/feature/RolePosition';
import { Grid } from '../comp/grid/Grid';
import { Cost } from '../comp/item/Cost';
import { Skill } from '../comp/skill/Skill';
import { AttrSteps } from './AttrSteps';
import { CostLine } from './CostLine';
import { DetailFigure } from './DetailFigure';
import { StarStep } from './StarStep';

/** What the scene of a pet's own screen and that of a spirit have in common. Each holds the parts of all its views. */
export const companionControls = {
  // Seen on every view
  figure: DetailFigure,
  txtName: Label,
  tab: several(2, Tab),
  ...all(Button, 'btnBack', 'btnHome'),

  // Parts of several views
  position: RolePosition,
  stars: StarStep,
  btnAttr: Button,
  boxAttrs: Node,
  txtAttrs: Label,
  attrs: AttrSteps,
  boxSkills: Node,
  ...all(Skill, 'skill1', 'skill2'),
  imgSkillArrow: Image,
  btnAction: Button,
  redAction: Image,
  boxMax: Node,
  txtMax: Label,

  // Levels
  boxLevel: Node,
  txtLv: Label,
  boxCost: Node,
  cost: CostLine,
  boxGoStar: Node,
  btnGoStar: Button,

  // Stars
  btnSkillList: Button,
  boxPieces: Node,
  gridPieces: Grid,
  txtPieces: HtmlText,

  // Stages
  txtStageSkill: HtmlText,
  btnPreview: Button,
  boxRaise: Node,
  gridRaise: Grid,
  txtRaise: HtmlText,
  btnRaise: Button,
  redRaise: Image,
};

/** The skill now and, where the next step changes it, after that. */
export function showSkills(ui: Ui<typeof companionControls>, now: SkillInfo | undefined, next: SkillInfo | undefined) {
  ui.skill1.data = now ?? null;
  ui.skill2.data = next ?? null;
  ui.skill2.visible = next !== undefined;
  ui.imgSkillArrow.visible = next !== undefined;
}

/** The fragments that a step takes, and how many of them the player has: in the colour `enough` if those will do. */
export function showPieces(slot: Grid, text: HtmlText, cost: ItemData | undefined, enough: string) {
  slot.data = cost ?? null;
  slot.marks = { text: '' };
  text.visible = cost !== undefined;
  if (cost) Cost.show(text, cost, { enough, short: '#9b4e41' });
}
