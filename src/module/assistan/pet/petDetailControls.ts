import { all, type Ui } from '../../../core/screen';
import { Button, HtmlText, Image, Label, Node } from '../../../engine/ui';
import { ItemNum } from '../../comp/item/ItemNum';
import { AttrSteps } from '../AttrSteps';
import { companionControls } from '../companionParts';
import { PetGrid } from './PetGrid';
import { ShenweiSiming } from './shenwei/ShenweiSiming';

/** The scene of a pet's own screen. */
export const petDetailControls = {
  ...companionControls,
  ...all(ItemNum, 'numFood', 'numFruit', 'numGold'),
  ...all(Image, 'imgGround', 'imgStarGround'),
  txtCaption: Label,

  // Levels
  txtNextLv: Label,
  imgLvArrow: Image,
  boxBreak: Node,
  attrs2: AttrSteps,

  // The link of a divine pet
  ...all(Node, 'boxDivine', 'boxLink'),
  ...all(PetGrid, 'petOwn', 'petLinked'),
  ...all(Image, 'imgLink', 'redLink'),
  imgAdd: Button,

  // The stages of a divine pet
  ...all(Node, 'boxSiming', 'boxSiming1', 'boxSiming2', 'imgTop'),
  txtStage: HtmlText,
  ...all(ShenweiSiming, 'siming', 'simingNow', 'simingNext'),
};

export type PetDetailUi = Ui<typeof petDetailControls>;
