import { all, type Ui } from '../../../core/ui/controls';
import { Button } from '../../../engine/controls/Button';
import { Image } from '../../../engine/Image';
import { Node } from '../../../engine/node';
import { HtmlText } from '../../../engine/text/HtmlText';
import { Label } from '../../../engine/text/Label';
import { Tab } from '../../comp/base/Tab';
import { RolePosition } from '../../comp/feature/RolePosition';
import { Grid } from '../../comp/grid/Grid';
import { ItemNum } from '../../comp/item/ItemNum';
import { Skill } from '../../comp/skill/Skill';
import { AttrSteps } from '../AttrSteps';
import { CostLine } from '../CostLine';
import { DetailFigure } from '../DetailFigure';
import { StarStep } from '../StarStep';
import { PetGrid } from './PetGrid';
import { ShenweiSiming } from './shenwei/ShenweiSiming';

/** The scene of a pet's own screen, which holds the parts of all its views. */
export const petDetailControls = {
  // Seen on every view
  imgGround: Image,
  figure: DetailFigure,
  txtName: Label,
  tab: Tab,
  ...all(ItemNum, 'numFood', 'numFruit', 'numGold'),
  ...all(Button, 'btnBack', 'btnHome'),

  // Parts of several views
  imgStarGround: Image,
  position: RolePosition,
  txtCaption: Label,
  stars: StarStep,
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
  boxPieces: Node,
  gridPieces: Grid,
  txtPieces: HtmlText,

  // Levels
  btnAttr: Button,
  boxLevel: Node,
  ...all(Label, 'txtLv', 'txtNextLv'),
  imgLvArrow: Image,
  boxBreak: Node,
  attrs2: AttrSteps,
  boxCost: Node,
  cost: CostLine,
  boxGoStar: Node,
  btnGoStar: Button,

  // Stars
  btnSkillList: Button,

  // The link of a divine pet
  boxDivine: Node,
  boxLink: Node,
  ...all(PetGrid, 'petOwn', 'petLinked'),
  ...all(Image, 'imgLink', 'imgAdd', 'redLink'),

  // The stages of a divine pet
  boxSiming: Node,
  txtStage: HtmlText,
  txtStageSkill: HtmlText,
  btnPreview: Button,
  boxSiming1: Node,
  boxSiming2: Node,
  ...all(ShenweiSiming, 'siming', 'simingNow', 'simingNext'),
  boxRaise: Node,
  gridRaise: Grid,
  txtRaise: HtmlText,
  btnRaise: Button,
  redRaise: Image,
  imgTop: Node,
};

export type PetDetailUi = Ui<typeof petDetailControls>;
