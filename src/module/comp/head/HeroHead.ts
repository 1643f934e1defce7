import { attach } from '../../../core/Attach';
import { headFrame, urlCamp, urlHead, urlQualitySmall } from '../../../core/Skins';
import { widget } from '../../../core/screen';
import { HeroData } from '../../../data/HeroData';
import { Image, Label } from '../../../engine/ui';
import { Marks } from '../Marks';
import { HeroStars } from '../star/HeroStars';
import { type HeadEntry, type HeadLook, type HeadMarks, lookOf, marksOf } from './headLook';

/** Where the stars end. */
const RIGHT = 128;

/** Players' own portraits, which have the smaller ids, are narrower. A head that looks the other way is mirrored. */
const portraitX = (icon: number, isMirrored: boolean) => (isMirrored ? 116 : icon < 1000 ? 14 : 10);

const PORTRAIT_Y = 12;

/** Lies round a head that can be tapped for something. */
const GLOW = { effect: 600002, scale: 1, x: 65, y: 65 };

/**
 * Everywhere a hero is shown small, he is shown as one of these: a fighter and a pet, too. What is told of him goes when
 * the next one comes:
 *
 *     head.data = hero;
 *     head.marks = { lock: hero.isLock === 1, red: canRise(hero) };
 */
export class HeroHead extends widget({
  scene: 'ui/panel/comp/head/HeroHead.scene',
  controls: {
    imgBg: Image,
    imgIcon: Image,
    imgCamp: Image,
    imgKuang: Image,
    imgColor: Image,
    txtLv: Label,
    _stars: HeroStars,
    imgSelect: Image,
  },
}) {
  static readonly WIDTH = 130;
  static readonly HEIGHT = 140;

  // How the head shows heroes. Set these before `data`.

  isLV = true;
  /** Marks core heroes with "合". */
  isHeart = false;
  /** Shows the faxiang level of saints. */
  isQuality = true;

  private entry: HeadEntry | null = null;
  /** What the screen shows in place of what the entry says, until the next entry comes. */
  private own: Partial<HeadLook> = {};
  private told: HeadMarks = {};
  private readonly layer = new Marks();

  /** Without anybody the head is empty. A lock and the like are then those of the place, and stay. */
  get data() {
    return this.entry;
  }
  set data(entry: HeadEntry | null) {
    this.entry = entry;
    this.own = {};
    this.told = entry ? {} : { ...this.told, link: false, level: undefined, text: undefined };
    this.redraw();
  }

  /** All that the screen tells of whoever is shown. What isn't named goes. */
  get marks() {
    return this.told;
  }
  set marks(marks: HeadMarks) {
    this.told = marks;
    this.redraw();
  }

  // One mark at a time

  get select() {
    return this.told.select ?? false;
  }
  set select(select: boolean) {
    this.marks = { ...this.told, select };
  }

  override get gray() {
    return this.told.gray ?? false;
  }
  override set gray(gray: boolean) {
    this.marks = { ...this.told, gray };
  }

  set isBackUp(backup: boolean) {
    this.marks = { ...this.told, backup };
  }

  set isHelpHero(help: boolean) {
    this.marks = { ...this.told, help };
  }

  set setIsTask(task: boolean) {
    this.marks = { ...this.told, task };
  }

  setLink(link: boolean) {
    this.marks = { ...this.told, link };
  }

  setLock(lock: boolean) {
    this.marks = { ...this.told, lock };
  }

  setRed(red: boolean) {
    this.marks = { ...this.told, red };
  }

  // Parts of the look, also of a head without a hero

  setIcon(icon: number) {
    this.change({ icon });
  }

  setCamp(camp: number) {
    this.change({ camp });
  }

  /** The frame that so many stars have. */
  setBg(stars: number) {
    this.change({ frame: HeroData.getHeroStar(stars) });
  }

  setStar(stars: number) {
    this.change({ stars, frame: HeroData.getHeroStar(stars) });
  }

  setFaxiangInfo(faxiang: number) {
    this.change({ faxiang });
  }

  /** The "合" mark, whatever `isHeart` says. */
  setHeard(isHeard: boolean) {
    this.change({ isHeard });
  }

  protected override init() {
    const { _stars, imgSelect } = this.ui;
    // Some scenes have a ground for the level, which heads don't show.
    this.childByName('imgLv')?.destroy();
    _stars.align = 'left';
    this.addChildAt(this.layer, this.childIndex(imgSelect));
  }

  protected override draw() {
    const { ui, told } = this;
    const look = this.look;
    const { ground, border } = headFrame(look.frame);
    ui.imgBg.skin = look.frame ? ground : '';
    ui.imgKuang.skin = look.frame ? border : '';
    ui.imgIcon.skin = look.icon ? urlHead(look.icon) : '';
    ui.imgIcon.setPos(portraitX(look.icon, ui.imgIcon.scaleX !== 1), PORTRAIT_Y);
    ui.imgCamp.skin = look.camp > 0 ? urlCamp(look.camp) : '';
    ui.imgColor.skin = look.color ? urlQualitySmall(look.color) : '';
    ui.txtLv.text = told.text ?? told.level ?? (look.lv || '');
    ui.txtLv.color = look.isShared ? '#D6D4C5' : '#DAA849';
    ui.imgSelect.visible = told.select ?? false;
    this.layer.show(marksOf(look, told));
    this.drawStars(look.stars);
    attach(this, 'glow', told.glow && GLOW);
    super.gray = told.gray ?? false;
  }

  private get look(): HeadLook {
    const look = lookOf(this.entry);
    const { isLV, isHeart, isQuality } = this;
    return {
      ...look,
      lv: isLV ? look.lv : 0,
      isHeard: isHeart && look.isHeard,
      faxiang: isQuality ? look.faxiang : 0,
      ...this.own,
    };
  }

  protected change(part: Partial<HeadLook>) {
    this.own = { ...this.own, ...part };
    this.redraw();
  }

  private drawStars(stars: number) {
    const { _stars } = this.ui;
    _stars.data = stars;
    if (stars > 20) _stars.setPos(RIGHT - 4 - (stars > 21 ? 110 : 60) * _stars.scaleX, 97);
    else _stars.setPos(RIGHT - _stars.sumWidth * _stars.scaleX, 101);
    const effect = stars > 15 ? '600102' : '600101';
    attach(this, 'starFx', stars > 10 && { effect, x: 65, y: 65, above: 2 });
  }
}
