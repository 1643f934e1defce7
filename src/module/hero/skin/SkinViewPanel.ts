import { attach } from '../../../core/Attach';
import { ActionName } from '../../../core/actor/ActionName';
import { enter } from '../../../core/Entrance';
import { SoundManager } from '../../../core/SoundManager';
import { all, panel, panels, register } from '../../../core/screen';
import type { Press } from '../../../engine/input';
import { timers } from '../../../engine/timers';
import { Button, Label, Node } from '../../../engine/ui';
import type { HeroSkinDetail } from '../../../net/wire/records';
import { FigureView } from '../../comp/role/FigureView';
import { Skill } from '../../comp/skill/Skill';
import { HeroStars } from '../../comp/star/HeroStars';

const SOUND = 119;
const CURTAIN = { effect: 601134, first: 'show', action: 'idle', x: 0, y: 0 };
const STARS_AT = 500;
const MODEL_AT = 700;

/** Reveals a skin that has just become the player's. */
export class SkinViewPanel extends panel({
  scene: 'ui/panel/hero/skin/SkinViewPanel.scene',
  res: ['ui/com/hero.atlas', 'ui/com/hero/skin.atlas'],
  full: true,
  mask: 1,
  controls: {
    ...all(Node, 'boxCurtain', 'boxNick', 'boxName', 'boxSkill'),
    ...all(Label, 'txtName', 'txtNick'),
    ...all(FigureView, 'figure', 'model'),
    stars: HeroStars,
    skill: Skill,
    btnView: Button,
  },
}) {
  private detail: HeroSkinDetail | undefined;
  private hasSound = false;
  /** Where what moves in comes to rest. */
  private rest = { nick: 0, figure: 0, name: 0 };

  show(detail: HeroSkinDetail, hasSound = false) {
    this.detail = detail;
    this.hasSound = hasSound;
    this.open();
  }

  protected override init() {
    const { boxNick, figure, boxName, skill, btnView } = this.ui;
    this.rest = { nick: boxNick.y, figure: figure.y, name: boxName.y };
    this.onClick = () => this.close();
    skill.showTip = false;
    const instead = (open: (detail: HeroSkinDetail) => void) => (press: Press) => {
      press.stop();
      if (this.detail) open(this.detail);
    };
    skill.onClick = instead((detail) => panels.SkinSkillPanel.show(detail));
    btnView.onClick = instead(({ baseInfo }) => panels.SkinRolesPanel.show(baseInfo));
  }

  protected override onShow() {
    if (this.hasSound) SoundManager.playSound(SOUND);
    this.playEntrance();
  }

  protected override draw() {
    const { detail, ui } = this;
    if (!detail) return;
    const { body, name, nickName, star } = detail.baseInfo;
    const skill = detail.skillList[star] ?? null;
    ui.figure.show({ body, form: 'large' });
    ui.model.show({ body });
    ui.txtName.text = name;
    ui.txtNick.text = nickName;
    ui.boxSkill.visible = skill !== null;
    ui.skill.data = skill;
    ui.stars.data = star || 1;
    ui.stars.grey(star === 0);
  }

  protected override onClose() {
    attach(this.ui.boxCurtain, 'curtain', null);
  }

  private playEntrance() {
    const { boxCurtain, boxNick, figure, boxName, boxSkill, stars, btnView, model } = this.ui;
    const { rest } = this;
    const fadeIn = (node: Node, wait: number) => enter(node, { alpha: 0 }, { wait, ms: 200, alpha: 1 });
    attach(boxCurtain, 'curtain', null);
    attach(boxCurtain, 'curtain', CURTAIN);
    enter(boxNick, { alpha: 0, scale: 0.6, y: rest.nick + 200 }, { ms: 200, alpha: 1, scale: 1, y: rest.nick });
    enter(figure, { alpha: 0, y: rest.figure + 200 }, { wait: 200, ms: 200, alpha: 1, y: rest.figure });
    enter(
      boxName,
      { alpha: 0, scale: 1, y: rest.name + 140 },
      { wait: 400, ms: 200, alpha: 1, scale: 1.2, y: rest.name - 30 },
      { ms: 100, scale: 1, y: rest.name },
    );
    fadeIn(boxSkill, 400);
    fadeIn(btnView, STARS_AT);
    fadeIn(model, MODEL_AT);
    stars.alpha = 0;
    timers.once(STARS_AT, this, () => {
      stars.alpha = 1;
      stars.tweenShow();
    });
    timers.once(MODEL_AT, this, () => model.play(ActionName.JUMP));
  }
}

register({ SkinViewPanel });
