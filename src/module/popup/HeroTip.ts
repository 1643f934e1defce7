import { ActionName } from '../../core/actor/ActionName';
import { addEff } from '../../core/actor/effects';
import { setFaxiangIcon } from '../../core/display/badges';
import { Global } from '../../core/Global';
import { ResCache, ResType } from '../../core/ResCache';
import { SAINTS, urlCampLarge, urlFigure } from '../../core/Skins';
import { SoundManager } from '../../core/SoundManager';
import { panel, panels, register } from '../../core/screen';
import { GuideEvent } from '../../core/tables/GuideEvent';
import type { Ease } from '../../engine/ease';
import type { Press } from '../../engine/input';
import { scenes } from '../../engine/scene/store';
import { set } from '../../engine/set';
import { Timeline } from '../../engine/timeline';
import { Button, Image, Label, Node } from '../../engine/ui';
import type { DrawResult, HeroSimple } from '../../net/wire/records';
import { RolePosition } from '../comp/feature/RolePosition';
import { FigureView } from '../comp/role/FigureView';
import { Skills } from '../comp/skill/Skills';
import { GuideManager } from '../guide/GuideManager';

const ENTRANCE_SOUND = 105;
const CLOUD = 601043;
/** The tags stand in the middle of this, where the scene doesn't say where. */
const TAG_ROOM = 502;
/** The badge tells what a saint can reach. */
const HIGHEST_FAXIANG = 15;
const PATIENCE_MS = 10_000;

const qualityWords: Record<number, { text: string; color: string }> = {
  5: { text: '极', color: '#ba7238' },
  6: { text: '绝', color: '#b3554e' },
};

/** What a part looks like when it comes in. */
type Pose = Partial<Record<'x' | 'y' | 'scaleX' | 'scaleY' | 'rotation' | 'alpha', number>>;

const scaled = (size: number): Pose => ({ scaleX: size, scaleY: size });

/** Presents a hero: one whom the player has just won, or one whom he wants to know better. */
export class HeroTip extends panel({
  scene: 'ui/panel/popup/HeroTip.scene',
  rises: 'always',
  res: ['ui/com/heroTip.atlas'],
  name: 'heroTip',
  loading: true,
  controls: {
    bg: Image,
    spCould: Node,
    spRole: FigureView,
    spBody: FigureView,
    imgDi: Image,
    txtNickName: Label,
    boxName: Node,
    txtName: Label,
    imgCamp: Image,
    txtColor: Label,
    imgBiaoQian: Image,
    position: RolePosition,
    skills: Skills,
    imgFaxiang: Button,
  },
}) {
  private result: DrawResult | undefined;
  private readonly entrance = new Timeline();
  private hasEntered = false;
  private voice: { stop(): void } | undefined;

  /** `onClose` may present the next one. */
  override open(result: DrawResult, onClose?: () => void) {
    this.result = result;
    this.onceClosed(onClose);
    super.open();
  }

  /** Begins to load those who will be presented soon. */
  expect(results: readonly DrawResult[]) {
    if (!results.length) return;
    this.prepare();
    // The background is a file of its own.
    scenes.load(this.json, (scene) => scene && scenes.awaitGrounds(scene, PATIENCE_MS, () => {}));
    for (const { heroSimple } of results) {
      if (!heroSimple) continue;
      const { body } = heroSimple;
      for (const look of [body, urlFigure(body)]) ResCache.checkRes(Global.getSpineData(look), ResType.SPINE);
    }
  }

  protected override init() {
    const { txtNickName, txtName, txtColor } = this.ui;
    for (const text of [txtNickName, txtName, txtColor]) text.font = Global.font2;
    this.on('click', () => this.hasEntered && this.close());
    this.ui.imgFaxiang.onClick = (press: Press) => {
      const hero = this.result?.heroSimple;
      if (hero) panels.FaxiangSkillsPanel.show(hero.id, hero.faXiangLv);
      press.stop();
    };
  }

  protected override onShow() {
    const { result } = this;
    const hero = result?.heroSimple;
    if (!hero) {
      this.close();
      return;
    }
    this.showHero(hero);
    this.showSkills(result);
    this.present(hero);
    SoundManager.playSound(ENTRANCE_SOUND);
    GuideManager.check(GuideEvent.HEROTIP_OPEN);
  }

  protected override onClose() {
    this.entrance.destroy();
    this.ui.spRole.show(null);
    this.ui.spBody.show(null);
    this.voice?.stop();
    GuideManager.check(GuideEvent.HEROTIP_CLOSE);
  }

  private showHero({ name, camp, color, colorBiaoQian }: HeroSimple) {
    const { ui } = this;
    ui.txtNickName.text = name;
    ui.txtName.text = Global.campName[camp];
    ui.imgCamp.skin = urlCampLarge(camp);
    set(ui.txtColor, qualityWords[color] ?? { text: '' });
    ui.imgBiaoQian.skin = colorBiaoQian > 0 ? 'ui/cn/common/image_he.png' : '';
    setFaxiangIcon(ui.imgFaxiang, HIGHEST_FAXIANG, 1);
  }

  private showSkills({ biaoQian, skillList, beSkill }: DrawResult) {
    const { position, skills } = this.ui;
    position.data = biaoQian;
    if (position.centerX === undefined) position.x = (TAG_ROOM - position.width) / 2;
    skills.data = skillList.length ? [...skillList, ...beSkill] : [];
  }

  /** Everything comes in at its own time. */
  private present({ body, camp, cvSound }: HeroSimple) {
    this.entrance.destroy();
    this.voice?.stop();
    this.hasEntered = false;
    this.enterFigures(body, cvSound);
    this.enterSigns();
    this.enterNames(camp === SAINTS);
    this.entrance.play();
  }

  /** The large figure comes in over a cloud and speaks; then the small one jumps. */
  private enterFigures(body: number, voice: number) {
    const { bg, spCould, spRole, spBody } = this.ui;
    addEff(spCould.setPos(360, 1880), CLOUD, 0, 0);
    spBody.setPos(360, 1250).setScale(0.6);
    spRole.show({ body, form: 'large', first: ActionName.SHOW });
    this.appear(bg, 0, { x: -150, y: 0, rotation: -6, ...scaled(1.65) }, { x: 0, rotation: 0 }, 450);
    this.entrance.to(bg, { y: 0, ...scaled(1) }, 180).call(() => this.speak(voice));
    this.appear(spRole, 0, { x: 600, y: 1250, alpha: 0, ...scaled(1.65) }, { x: 360, alpha: 1 }, 150, 'circOut');
    this.entrance.to(spRole, { y: 835, ...scaled(1) }, 300, { at: '+200' });
    this.entrance.call(() => spBody.show({ body, first: ActionName.JUMP }), 850);
  }

  private enterSigns() {
    const { imgDi, skills, txtColor, imgBiaoQian } = this.ui;
    this.appear(imgDi, 400, { y: 1600, alpha: 0.2, ...scaled(1.3) }, { y: 940, alpha: 1, ...scaled(1) }, 300);
    this.appear(skills, 450, { x: 1200, y: 400, ...scaled(1.5) }, { x: 460, y: 800, ...scaled(1) }, 300);
    this.appear(txtColor, 650, { x: 184, y: 820, ...scaled(1.6) }, scaled(1), 250, 'backInOut');
    this.appear(imgBiaoQian, 850, { x: 66, y: 776, ...scaled(1.6) }, scaled(1), 200, 'backInOut');
  }

  /** Once the name has settled a tap closes. */
  private enterNames(isSaint: boolean) {
    const { txtNickName, boxName, imgFaxiang } = this.ui;
    imgFaxiang.visible = false;
    this.appear(txtNickName, 1200, { y: 1290, alpha: 0, ...scaled(1.3) }, { alpha: 1, ...scaled(1) }, 300, 'backInOut');
    this.entrance.call(() => {
      this.hasEntered = true;
      imgFaxiang.visible = isSaint;
    });
    this.appear(boxName, 1500, { y: 1240, alpha: 0 }, { alpha: 1 }, 400);
  }

  /** Hides a part until its time has come. */
  private appear(part: Node, at: number, from: Pose, to: Pose, ms: number, ease?: Ease) {
    part.visible = false;
    this.entrance.call(() => set(part, from, { visible: true }), at).to(part, to, ms, { ease });
  }

  private speak(sound: number) {
    this.voice = sound > 0 ? SoundManager.playSound(sound) : undefined;
  }
}

register({ HeroTip });
