import { enter } from '../../../core/Entrance';
import { SoundManager } from '../../../core/SoundManager';
import { panel, panels, register } from '../../../core/screen';
import { Label, Node } from '../../../engine/ui';
import type { TutengDetail } from '../../../net/wire/records';
import { RolePosition } from '../../comp/feature/RolePosition';
import { FigureView } from '../../comp/role/FigureView';
import { Skill } from '../../comp/skill/Skill';
import { LingshiStage } from './LingshiStage';
import { isSaint } from './lingshiRules';
import { SaintSkill } from './SaintSkill';

const SOUND = 113;
const WIDTH = 640;
/** Where the skill stands alone, and beside that of a saint. */
const ALONE_X = 292;
const BESIDE_X = 256;
/** A saint is presented with what he can become. */
const HIGHEST = 15;

/** Presents a spirit that the player has just woken. */
export class LingshiGetPanel extends panel({
  scene: 'ui/panel/assistan/lingshi/LingshiGetPanel.scene',
  res: ['ui/com/assistan/lingshi.atlas', 'ui/cn/assistan/lingshi.atlas'],
  name: 'lingshiGet',
  mask: 0.5,
  dialog: true,
  controls: {
    figure: FigureView,
    txtName: Label,
    position: RolePosition,
    skill: Skill,
    saintSkill: SaintSkill,
    boxSaint: Node,
    stage: LingshiStage,
  },
}) {
  private detail: TutengDetail | undefined;

  override open(detail: TutengDetail) {
    this.detail = detail;
    if (this.inStage()) this.redraw();
    else super.open();
  }

  protected override init() {
    const { stage } = this.ui;
    stage.onClick = () => this.detail && panels.ShenweiSkillsPanel.showLingshi(this.detail.base.id, HIGHEST);
  }

  protected override onShow() {
    const { boxSaint, stage } = this.ui;
    SoundManager.playSound(SOUND);
    enter(boxSaint, { x: -300 }, { ms: 200, x: 50, ease: 'quintIn' });
    enter(stage, { x: 1020 }, { ms: 250, x: 498, ease: 'quintIn' });
  }

  protected override draw() {
    const { detail, ui } = this;
    if (!detail) return;
    const { base, biaoQian, skills, skills2 } = detail;
    ui.txtName.text = base.name;
    ui.position.data = biaoQian;
    ui.position.x = (WIDTH - ui.position.width) / 2 + 4;
    ui.figure.show({ body: base.body, first: 'show' });
    ui.skill.data = skills[0] ?? null;
    ui.skill.hideType();
    ui.skill.x = isSaint(base) ? BESIDE_X : ALONE_X;
    ui.saintSkill.show(base, skills2[0], HIGHEST);
    ui.boxSaint.visible = isSaint(base);
    ui.stage.visible = isSaint(base);
    ui.stage.stage = HIGHEST;
  }
}

register({ LingshiGetPanel });
