import { all, type Ui } from '../../../core/screen';
import { Button, HtmlText, Image, Label, Node } from '../../../engine/ui';
import { ItemNum } from '../../comp/item/ItemNum';
import { companionControls } from '../companionParts';
import { LingshiStage } from './LingshiStage';
import { SaintSkill } from './SaintSkill';
import { SealSlot } from './SealSlot';

/** The scene of a spirit's own screen. */
export const lingshiControls = {
  ...companionControls,
  numEssence: ItemNum,
  ...all(Button, 'btnPrev', 'btnNext'),

  // Parts of several views
  boxHead: Node,
  txtMaxLv: Label,
  emblem: LingshiStage,
  ...all(Label, 'txtSkill', 'txtRise'),
  boxNext: Node,
  txtNext: HtmlText,
  boxSaintSkill: Node,
  saintSkill: SaintSkill,
  ...all(Label, 'txtSaintSkill', 'txtSaint'),
  boxAction: Node,

  // The stages of a saint
  boxStage: Node,
  ...all(LingshiStage, 'stageNow', 'stageNext'),
  imgStageArrow: Image,
  ...all(Label, 'txtStage', 'txtTop'),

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
