import { attach } from '../../../core/Attach';
import { ActionName } from '../../../core/actor/ActionName';
import { Global } from '../../../core/Global';
import { all, getLang, widget } from '../../../core/screen';
import type { Press } from '../../../engine/input';
import { set } from '../../../engine/set';
import { Image, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { LinggenInfo, LinggenPeidaiInfo } from '../../../net/wire/records';
import { FigureView } from '../../comp/role/FigureView';
import { Skill } from '../../comp/skill/Skill';
import { isAssistPlace, isWorn } from './linggenRules';

const skillNames = ['skill1', 'skill2', 'skill3'] as const;
const LOCK = 'ui/com/common/f_icon_suobai1.png';
const NUMBER_GAP = 4;

/** A place of the line-up: the hero who stands there, and the skills of roots that reach it. */
export class LinggenPutonPosItem extends widget({
  scene: 'ui/panel/assistan/linggen/LinggenPutonPosItem.scene',
  controls: {
    imgBg: Image,
    figure: FigureView,
    ...all(Label, 'txtPlace', 'txtAssist', 'txtEmpty'),
    ...all(Skill, ...skillNames),
  },
}) {
  place: LinggenPeidaiInfo | undefined;
  private slots: readonly LinggenInfo[] = [];

  show(place: LinggenPeidaiInfo | undefined, slots: readonly LinggenInfo[]) {
    this.place = place;
    this.slots = slots;
    this.visible = place !== undefined;
    this.redraw();
  }

  protected override init() {
    const { imgBg, figure, txtPlace, txtAssist } = this.ui;
    for (const text of [txtPlace, txtAssist]) text.font = Global.font2;
    figure.setPos(imgBg.x + imgBg.width / 2 + 10, imgBg.y + 92).setScale(0.35);
    // Whoever is carried is carried by his place.
    figure.mouseEnabled = false;
    skillNames.forEach((name, index) => {
      const skill = this.ui[name];
      skill.showTip = false;
      // A press on a skill is about the skill.
      skill.on('down', (press: Press) => press.stop());
      skill.onClick = () => this.openSkill(index);
    });
  }

  protected override draw() {
    const { place, ui } = this;
    if (!place) return;
    const { indexHero, hero } = place;
    const isAssist = isAssistPlace(indexHero);
    ui.figure.show(hero && { body: hero.body, action: ActionName.FIGHT, mirrored: true });
    ui.txtEmpty.visible = !hero;
    ui.imgBg.visible = !isAssist;
    set(ui.txtPlace, { text: isAssist ? getLang('助') : String(indexHero), color: isAssist ? '#ae4a43' : '#000000' });
    ui.txtAssist.text = isAssist ? indexHero - 6 : '';
    ui.txtAssist.x = ui.txtPlace.x + ui.txtPlace.textWidth + NUMBER_GAP;
    skillNames.forEach((name, index) => {
      this.drawSkill(ui[name], place, index);
    });
  }

  private drawSkill(slot: Skill, { skillList, lingGenIDList }: LinggenPeidaiInfo, index: number) {
    const skill = skillList[index];
    slot.visible = skill !== undefined;
    if (!skill) return;
    const isLocked = skill.lv === 0 || !isWorn(this.slots, lingGenIDList[index] ?? 0);
    slot.data = skill;
    slot.gray = isLocked;
    if (isLocked) slot.hideType();
    attach(slot, 'closed', isLocked && { skin: LOCK, x: 55, y: -3, width: 30, height: 30 });
  }

  private openSkill(index: number) {
    const id = this.place?.lingGenIDList[index];
    if (this.place && id) MsgSender.CG_LINGGEN_SKILL_QUERY(id, isAssistPlace(this.place.indexHero) ? 0 : 1);
  }
}
