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
import { LingshiStage } from './LingshiStage';
import { SaintSkill } from './SaintSkill';
import { SealSlot } from './SealSlot';

/** The scene of a spirit's own screen, which holds the parts of all its views. */
export const lingshiControls = {
  // Seen on every view
  figure: DetailFigure,
  tab: Tab,
  numEssence: ItemNum,
  ...all(Button, 'btnBack', 'btnHome', 'btnPrev', 'btnNext'),

  // Parts of several views
  boxHead: Node,
  txtName: Label,
  position: RolePosition,
  boxLevel: Node,
  ...all(Label, 'txtLv', 'txtMaxLv'),
  emblem: LingshiStage,
  stars: StarStep,
  btnAttr: Button,
  boxAttrs: Node,
  txtAttrs: Label,
  attrs: AttrSteps,
  boxSkills: Node,
  ...all(Skill, 'skill1', 'skill2'),
  ...all(Label, 'txtSkill', 'txtRise'),
  imgSkillArrow: Image,
  boxNext: Node,
  txtNext: HtmlText,
  boxSaintSkill: Node,
  saintSkill: SaintSkill,
  txtSaintSkill: Label,
  txtSaint: Label,
  boxAction: Node,
  btnAction: Button,
  redAction: Image,
  boxMax: Node,
  txtMax: Label,

  // Levels
  boxCost: Node,
  cost: CostLine,
  boxGoStar: Node,
  btnGoStar: Button,

  // Stars
  btnSkillList: Button,
  boxPieces: Node,
  gridPieces: Grid,
  txtPieces: HtmlText,

  // The stages of a saint
  boxStage: Node,
  ...all(LingshiStage, 'stageNow', 'stageNext'),
  imgStageArrow: Image,
  ...all(Label, 'txtStage', 'txtTop'),
  txtStageSkill: HtmlText,
  btnPreview: Button,
  boxRaise: Node,
  gridRaise: Grid,
  txtRaise: HtmlText,
  btnRaise: Button,
  redRaise: Image,

  // Seals
  boxSeals: Node,
  ...all(SealSlot, 'slot1', 'slot2', 'slot3', 'slot4'),
  imgLock: Node,
  /** What a saint's seals follow. */
  boxFollows: Node,
  txtFollows: Label,
  btnCompose: Button,
  redCompose: Image,
  boxQuick: Node,
  ...all(Button, 'btnPutOn', 'btnPutOff'),
  redPutOn: Image,
};

export type LingshiUi = Ui<typeof lingshiControls>;
