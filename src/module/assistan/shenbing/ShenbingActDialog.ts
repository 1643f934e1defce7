import { attach } from '../../../core/Attach';
import { enter } from '../../../core/Entrance';
import { Global } from '../../../core/Global';
import { ResCache, ResType } from '../../../core/ResCache';
import { SoundManager } from '../../../core/SoundManager';
import { all, panel, panels, register } from '../../../core/screen';
import { CommonUpType } from '../../../core/tables/CommonUpType';
import { Image, Label, Node } from '../../../engine/ui';
import type { ShenbingInfo, ShenbingStarInfo, SkillInfo } from '../../../net/wire/records';
import { enterNotes } from '../../comp/feature/triumph';
import { Stars } from '../../comp/star/Stars';
import { urlWeapon } from './ShenbingItem';
import { starText } from './shenbingRules';

/** What has happened to the weapon: the title's picture, and what is said to it. */
const deeds = {
  woken: { title: 'jihuochenggong', speech: '恭喜，恭喜，激活成功了~' },
  risen: { title: 'shengxingchenggong', speech: '恭喜，恭喜，升星成功了~' },
};
type Deed = keyof typeof deeds;

/** A group's skill that has risen with its weapons. */
type SkillRise = [
  icon: number,
  oldLv: number,
  newLv: number,
  skill: SkillInfo,
  group: readonly ShenbingInfo[],
  star: number,
];

const SOUND = 112;
const GROUND = 601024;

/** Celebrates a weapon that has woken or gained a star, and after it the skill that has risen with it. */
export class ShenbingActDialog extends panel({
  scene: 'ui/panel/assistan/shenbing/ShenbingActDialog.scene',
  res: ['ui/com/assistan/shenbing.atlas', 'ui/cn/assistan/shenbing.atlas'],
  name: 'shenbingAct',
  mask: 0.5,
  dialog: true,
  queued: true,
  controls: {
    ...all(Image, 'imgTitle', 'imgIcon'),
    ...all(Label, 'txtName', 'txtStar', 'txtSpeech'),
    stars: Stars,
    ...all(Node, 'box', 'boxWeapon', 'boxStars', 'boxStar', 'boxSpeech'),
  },
}) {
  private deed: Deed = 'woken';
  private weapon: ShenbingInfo | undefined;
  private step: ShenbingStarInfo | undefined;
  private skillRise: SkillRise | undefined;

  GC_SHENBING_ACTIVE(weapon: ShenbingInfo, step: ShenbingStarInfo) {
    this.celebrate('woken', weapon, step);
  }

  GC_SHENBING_STAR_UP(weapon: ShenbingInfo, step: ShenbingStarInfo) {
    this.celebrate('risen', weapon, step);
  }

  /** It is shown when this dialog closes next. */
  GC_SHENBING_SKILL_UP_NOTIFY(...rise: SkillRise) {
    this.skillRise = rise;
  }

  override prepare() {
    ResCache.checkRes(Global.getSpineData(GROUND), ResType.SPINE);
    return super.prepare();
  }

  protected override onShow() {
    SoundManager.playSound(SOUND);
    this.playEntrance();
  }

  protected override draw() {
    const { deed, weapon, step, ui } = this;
    if (!weapon || !step) return;
    const { title, speech } = deeds[deed];
    ui.imgTitle.skin = `ui/cn/assistan/shenbing/image_${title}.png`;
    ui.imgIcon.skin = urlWeapon(weapon.icon);
    ui.txtName.text = weapon.name;
    ui.stars.data = weapon.star;
    ui.txtStar.text = starText(step);
    ui.txtSpeech.text = speech;
  }

  protected override onClose() {
    const { skillRise } = this;
    this.skillRise = undefined;
    if (skillRise) panels.CommonUpPanel.open(CommonUpType.SHENBING, ...skillRise);
  }

  /** Whoever looks at one weapon goes on doing so. */
  private celebrate(deed: Deed, weapon: ShenbingInfo, step: ShenbingStarInfo) {
    this.deed = deed;
    this.weapon = weapon;
    this.step = step;
    if (!this.inStage()) this.open();
  }

  private playEntrance() {
    const { box, imgTitle, boxWeapon, boxStars, boxStar, boxSpeech } = this.ui;
    attach(box, 'fx', { effect: GROUND, first: 1, action: 0, x: 350, y: 1330, above: 0 });
    imgTitle.x = 564;
    enter(
      imgTitle,
      { alpha: 0, scale: 0.5, y: 282 },
      { wait: 300, ms: 60, alpha: 1, y: 115, scale: 1.2 },
      { ms: 120, y: 121, scale: 1.18 },
      { ms: 90, y: 186, scale: 1.05 },
      { ms: 210, y: 188, scale: 1, ease: 'backOut' },
    );
    boxWeapon.x = 350;
    enter(
      boxWeapon,
      { alpha: 0, scale: 0.5, y: 281 },
      { wait: 240, ms: 90, alpha: 1, y: 216, scale: 1.08 },
      { ms: 90, y: 196, scale: 1.25 },
      { ms: 150, y: 198, scale: 1.2 },
      { ms: 120, y: 201, scale: 0.98 },
      { ms: 90, y: 202, scale: 1 },
    );
    enterNotes(boxStars, boxStar, boxSpeech);
  }
}

register({ ShenbingActDialog });
