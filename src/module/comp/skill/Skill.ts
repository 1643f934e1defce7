import { attach } from '../../../core/Attach';
import { urlSkill, urlSkillType } from '../../../core/Skins';
import { panels, widget } from '../../../core/screen';
import type { Press } from '../../../engine/input';
import { set } from '../../../engine/set';
import { Image, Label } from '../../../engine/ui';
import type { SkillInfo } from '../../../net/wire/records';

/** What a screen tells of the skill. */
interface Told {
  gray?: boolean;
  /** The level is not to be seen. */
  hidesLevel?: boolean;
  hasBareRim?: boolean;
  hidesType?: boolean;
  frame?: string;
  picture?: string;
  lock?: boolean;
  red?: boolean;
  effect?: number | string;
  below?: string;
}

/** The round picture of a skill. A tap tells more about it. What is told of the skill goes when the next one comes. */
export class Skill extends widget({
  scene: 'ui/panel/comp/skill/Skill.prefab',
  controls: { bg: Image, icon: Image, lvDi: Image, txtLv: Label },
}) {
  /** A tap opens the skill's tip, and goes no further. */
  showTip = true;
  /** Gives the text below an outline. */
  isLockStroke = false;

  private skill: SkillInfo | null = null;
  private told: Told = {};
  private belowText: Label | undefined;
  private usualFrame = '';

  /** Without a skill there is nothing to see. */
  get data() {
    return this.skill;
  }
  set data(skill: SkillInfo | null) {
    this.skill = skill;
    this.told = {};
    this.redraw();
  }

  /** A skill that waits for a level is grey, until the screen says otherwise. */
  override get gray() {
    const { skill } = this;
    return this.told.gray ?? (skill !== null && skill.lv <= 1 && skill.needLv !== 0);
  }
  override set gray(gray: boolean) {
    this.tell({ gray });
  }

  set lvShow(isShown: boolean) {
    this.tell({ hidesLevel: !isShown });
  }

  /** Shows a bare rim in place of the level. */
  onlyLvborder() {
    this.tell({ hasBareRim: true });
  }

  /** The mark that tells the kind of skill is not to be seen. */
  hideType() {
    this.tell({ hidesType: true });
  }

  /** The picture of another frame than the usual one. */
  set frame(frame: string) {
    this.tell({ frame });
  }

  /** Shows a picture where there is no skill. */
  showPicture(picture: string) {
    this.tell({ picture });
  }

  set lock(lock: boolean) {
    this.tell({ lock });
  }

  set skillRed(red: boolean) {
    this.tell({ red });
  }

  /** The body of the light about it; "" for none. */
  set skillEff(effect: number | string) {
    this.tell({ effect });
  }

  set bottomText(below: string) {
    this.tell({ below });
  }

  protected override init() {
    this.usualFrame = this.ui.bg.skin;
    this.on('click', (press: Press) => {
      if (!this.showTip || !this.skill?.id) return;
      panels.SkillTip.open(this.skill);
      press.stop();
    });
  }

  protected override draw() {
    const { skill, ui, gray, told } = this;
    const isFilled = skill !== null || told.picture !== undefined;
    const showsLevel = skill !== null && !told.hidesLevel && !told.hasBareRim;
    ui.bg.visible = isFilled;
    ui.bg.skin = told.frame ?? this.usualFrame;
    ui.icon.skin = skill ? urlSkill(skill.icon) : (told.picture ?? '');
    ui.lvDi.visible = showsLevel || (isFilled && told.hasBareRim === true);
    ui.lvDi.skin = `ui/com/common/yxpy_frame_jineng${told.hasBareRim ? 2 : 1}.png`;
    ui.txtLv.visible = showsLevel;
    ui.txtLv.text = skill?.lv ?? '';
    for (const part of [ui.bg, ui.icon, ui.lvDi]) part.gray = gray;
    const kind = skill && !told.hidesType && skill.type > 1 && urlSkillType(skill.type);
    attach(this, 'type', kind && { skin: kind, x: 55, y: -3, scale: 0.9, above: 3 });
    attach(this, 'lock', told.lock && { skin: 'ui/com/common/icon_lock.png', x: -15, y: -15 });
    attach(this, 'red', told.red && { skin: 'ui/com/common/cm_icon_hongdian.png', x: 58, y: 2 });
    attach(this, 'eff', told.effect && { effect: told.effect, x: 37, y: 42 });
    this.drawBelow(told.below ?? '');
  }

  private drawBelow(text: string) {
    if (text) this.belowText ??= this.addBelow();
    if (this.belowText) set(this.belowText, { text, stroke: this.isLockStroke ? 2 : 0 });
  }

  private addBelow() {
    const text = this.addChild(new Label()).setPos(0, this.height + 5);
    return set(text, { centerX: 0, width: 100, fontSize: 20, color: '#bd6464', align: 'center', fit: true });
  }

  private tell(told: Told) {
    this.told = { ...this.told, ...told };
    this.redraw();
  }
}
