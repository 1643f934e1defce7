import { attach } from '../../../core/Attach';
import { panels } from '../../../core/panel';
import { urlSkill, urlSkillType } from '../../../core/Skins';
import { widget } from '../../../core/widget';
import { Image } from '../../../engine/Image';
import type { Press } from '../../../engine/input';
import { Label } from '../../../engine/text/Label';
import type { SkillInfo } from '../../../net/wire/records';

/** The round picture of a skill. A tap tells more about it. */
export class Skill extends widget({
  scene: 'ui/panel/comp/skill/Skill.scene',
  controls: { bg: Image, icon: Image, imgType: Image, lvDi: Image, txtLv: Label },
}) {
  /** A tap opens the skill's tip, and goes no further. */
  showTip = true;
  /** Gives the text below an outline. */
  isLockStroke = false;

  private skill: SkillInfo | null = null;
  private ownGray: boolean | undefined;
  private showsLevel = true;
  private hasBareRim = false;
  private isLocked = false;
  private hasRed = false;
  private effect: number | string = '';
  private below = '';
  private belowText: Label | undefined;

  get data() {
    return this.skill;
  }
  set data(skill: SkillInfo | null) {
    this.skill = skill;
    Object.assign(this, { ownGray: undefined, showsLevel: true, hasBareRim: false });
    this.redraw();
  }

  /** A skill that waits for a level is grey, until the screen says otherwise. */
  override get gray() {
    const { skill } = this;
    return this.ownGray ?? (skill !== null && skill.lv <= 1 && skill.needLv !== 0);
  }
  override set gray(isGray: boolean) {
    this.ownGray = isGray;
    this.redraw();
  }

  /** Shows or hides the level, until the next `data`. */
  set lvShow(isShown: boolean) {
    this.showsLevel = isShown;
    this.redraw();
  }

  /** Shows a bare rim in place of the level, until the next `data`. */
  onlyLvborder() {
    this.hasBareRim = true;
    this.redraw();
  }

  set lock(isLocked: boolean) {
    this.isLocked = isLocked;
    this.redraw();
  }

  set skillRed(hasRed: boolean) {
    this.hasRed = hasRed;
    this.redraw();
  }

  /** The body of the light about it; "" for none. */
  set skillEff(effect: number | string) {
    this.effect = effect;
    this.redraw();
  }

  set bottomText(text: string) {
    this.below = text;
    this.redraw();
  }

  protected override init() {
    this.on('click', (press: Press) => {
      if (!this.showTip || !this.skill?.id) return;
      panels.SkillTip.open(this.skill);
      press.stop();
    });
  }

  protected override draw() {
    const { skill, ui, gray } = this;
    ui.icon.skin = skill ? urlSkill(skill.icon) : '';
    ui.imgType.skin = skill && skill.type > 1 ? urlSkillType(skill.type) : '';
    ui.lvDi.visible = skill !== null && (this.showsLevel || this.hasBareRim);
    ui.lvDi.skin = `ui/com/common/yxpy_frame_jineng${this.hasBareRim ? 2 : 1}.png`;
    ui.txtLv.visible = this.showsLevel && !this.hasBareRim;
    ui.txtLv.text = skill?.lv ?? '';
    for (const part of [ui.bg, ui.icon, ui.lvDi]) part.gray = gray;
    attach(this, 'lock', this.isLocked && { skin: 'ui/com/common/icon_lock.png', x: -15, y: -15 });
    attach(this, 'red', this.hasRed && { skin: 'ui/com/common/cm_icon_hongdian.png', x: 58, y: 2 });
    attach(this, 'eff', this.effect && { effect: this.effect, x: 37, y: 42 });
    this.drawBelow();
  }

  private drawBelow() {
    if (this.below) this.belowText ??= this.addBelow();
    if (!this.belowText) return;
    this.belowText.text = this.below;
    this.belowText.stroke = this.isLockStroke ? 2 : 0;
  }

  private addBelow() {
    const text = this.addChild(new Label()).setPos(0, this.height + 5);
    return Object.assign(text, { centerX: 0, width: 100, fontSize: 20, color: '#bd6464', align: 'center' } as const);
  }
}
