import { enter } from '../../../core/Entrance';
import { urlTag } from '../../../core/Skins';
import { SoundManager } from '../../../core/SoundManager';
import { Area, getLang, panel, register } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Button, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { BiaoQian, PetDetailInfo } from '../../../net/wire/records';
import { FigureView } from '../../comp/role/FigureView';
import { Skill } from '../../comp/skill/Skill';
import { isDivine } from './petRules';
import { ShenweiSiming } from './shenwei/ShenweiSiming';

const SOUND = 113;
const TAG_STEP = 66;
const FIGURE_SCALE = 0.8;
/** Where what comes from below starts. */
const BELOW = 1300;

/** Presents a guardian pet: one that the player has just woken, or anybody's. */
export class PetNewPanel extends panel({
  scene: 'ui/panel/assistan/pet/PetNewPanel.scene',
  res: ['ui/com/assistan/pet.atlas'],
  name: 'petNew',
  mask: 0.1,
  full: true,
  controls: {
    figure: FigureView,
    imgPlate: Node,
    txtName: Label,
    skill: Skill,
    boxTags: Area,
    boxDivine: Node,
    siming: ShenweiSiming,
  },
}) {
  private detail: PetDetailInfo | undefined;

  override open(detail: PetDetailInfo) {
    this.detail = detail;
    super.open();
  }

  /** Presents the pet of any player. */
  query(uuid: string, server: number, petID: number) {
    MsgSender.CG_PET_PLAYER_INFO(uuid, server, petID);
  }

  protected override init() {
    const { siming } = this.ui;
    siming.showTip = true;
    siming.showTxts(false);
    this.onClick = () => this.close();
  }

  protected override onShow() {
    const { figure, imgPlate, txtName, skill, boxTags, boxDivine, siming } = this.ui;
    SoundManager.playSound(SOUND);
    const arrive = (node: Node, from: number, y: number, ms: number) =>
      enter(node, { y: from }, { ms, y, ease: 'quintIn' });
    arrive(figure, 0, 886, 200);
    arrive(imgPlate, BELOW, 821, 180);
    arrive(txtName, BELOW, 937, 200);
    arrive(skill, BELOW, 1080, 220);
    arrive(boxTags, BELOW, 1029, 240);
    arrive(boxDivine, BELOW, 742, 200);
    arrive(siming, 1500, 1195, 250);
  }

  protected override draw() {
    const { detail, ui } = this;
    if (!detail) return;
    const { petBase: pet, skill } = detail;
    ui.txtName.text = pet.name;
    ui.skill.data = skill;
    showTags(ui.boxTags, skill.biaoQian);
    ui.figure.setScale((pet.bodyRate / 100) * FIGURE_SCALE);
    ui.figure.show({ body: pet.body, first: 'attack' });
    ui.boxDivine.visible = isDivine(pet);
    ui.siming.visible = isDivine(pet);
    ui.siming.setFaxiangLv(pet.id, pet.faxiangLv);
    ui.siming.setText(getLang('{1}阶', [pet.faxiangLv]));
  }
}

function showTags(row: Node, tags: readonly BiaoQian[]) {
  for (const old of row.children.slice()) old.destroy();
  tags.forEach(({ color, name }, index) => {
    const tag = row.addChild(new Button(urlTag(color))).setPos(index * TAG_STEP, 0);
    set(tag, { label: name, labelColors: '#eae4d1', labelSize: 22 });
  });
  row.width = Math.max(0, tags.length * TAG_STEP - 4);
}

register({ PetNewPanel });
