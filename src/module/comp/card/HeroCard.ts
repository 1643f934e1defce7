import { attach } from '../../../core/Attach';
import { Global } from '../../../core/Global';
import { cardFrame, faxiangPlate, SAINTS, urlCampLarge, urlCard, urlIcon, urlQuality } from '../../../core/Skins';
import { getLang, panels, widget } from '../../../core/screen';
import { txtNum } from '../../../core/text';
import { HeroData } from '../../../data/HeroData';
import type { Press } from '../../../engine/input';
import { Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { HeroBagDotsInfo, HeroSimple, ItemData } from '../../../net/wire/records';
import type { EntryMarks } from '../entryMarks';
import { HeroStars } from '../star/HeroStars';

/** How the hero book has a hero; from 3 on he is the player's, and above that there is nothing left to raise. */
export const BookState = { MISSING: 0, CAN_ACTIVATE: 1, CAN_RISE: 2, OWNED: 3 } as const;

/** A card that can be tapped for something glows. */
const GLOW = { effect: 600002, scale: 2.2, x: 100, y: 183 };
const SELECTION = { skin: 'ui/com/common/cm_select_wuping.png' };

/**
 * The tall card of a hero in the hero list and the hero book. What is told of the hero, his state in the book included,
 * goes when the next one comes.
 */
export class HeroCard extends widget({
  scene: 'ui/panel/comp/card/HeroCard2.scene',
  controls: {
    bg: Image,
    iconBg: Image,
    spFX: Node,
    icon: Image,
    di: Image,
    job: Image,
    iconColor: Image,
    imgLvBg: Node,
    txtLV: Label,
    txtName: Label,
    stars: HeroStars,
    imgFaxiang: Image,
    imgFxlvBg: Image,
    txtStage: Label,
    imgCore: Image,
    paiming: Node,
    txtHead: Label,
    spFight: Node,
    imgGrey: Node,
    lblNotGet: Label,
    spAct: Node,
    spUpgrade: Node,
    spActCnt: Node,
    iconActCost: Image,
    txtActCostCnt: Label,
    spRed: Image,
  },
}) {
  // How the card shows heroes. Set these before `data`.

  hideLv = false;
  /** A tap opens the hero's page in the book, or activates him. */
  isBookCard = false;
  /** What activating him costs. */
  activeItem: ItemData | null = null;

  private hero: HeroSimple | null = null;
  private bookState: number = BookState.OWNED;
  /** What the server tells of a hero in the line-up. */
  private fight: HeroBagDotsInfo | undefined;
  private told: EntryMarks = {};
  private hasStarLights = true;

  /** All that a list knows of a hero, drawn at once. */
  show(hero: HeroSimple, marks: EntryMarks, lineUp: ReadonlyMap<string, HeroBagDotsInfo>) {
    this.hero = hero;
    this.bookState = BookState.OWNED;
    this.told = marks;
    this.setFightRed(lineUp);
  }

  get data() {
    return this.hero;
  }
  set data(hero: HeroSimple | null) {
    this.hero = hero;
    this.bookState = BookState.OWNED;
    this.fight = undefined;
    this.told = {};
    this.redraw();
  }

  /** All that the screen tells of the hero. What isn't named goes. */
  get marks() {
    return this.told;
  }
  set marks(marks: EntryMarks) {
    this.told = marks;
    this.redraw();
  }

  override get gray() {
    return this.told.gray ?? false;
  }
  override set gray(gray: boolean) {
    this.marks = { ...this.told, gray };
  }

  set state(state: number) {
    this.bookState = state;
    this.redraw();
  }

  /** Marks the hero if he is one of those in the line-up. */
  setFightRed(lineUp: ReadonlyMap<string, HeroBagDotsInfo>) {
    this.fight = this.hero ? lineUp.get(this.hero.heroUuid) : undefined;
    this.redraw();
  }

  setRed(red: boolean) {
    this.marks = { ...this.told, red };
  }

  setOpenStarEffect(isOpen: boolean) {
    this.hasStarLights = isOpen;
    this.redraw();
  }

  protected override init() {
    this.ui.txtStage.font = Global.font2;
    this.ui.txtName.fit = true;
    this.on('click', this.onTap, this);
  }

  protected override draw() {
    const { ui, hero, fight, told } = this;
    attach(ui.spFX, 'starFx', hero && hero.star > 15 && { effect: 600121, x: 108, y: 228 });
    attach(this, 'select', told.select && SELECTION);
    attach(this, 'lock', told.lock && { skin: 'ui/com/common/icon_suo.png' });
    attach(this, 'glow', told.glow && GLOW);
    super.gray = told.gray ?? false;
    if (!hero?.id) return;
    const { ground, border } = cardFrame(HeroData.getHeroStar(hero.star));
    ui.bg.skin = ground;
    ui.iconBg.skin = ground;
    ui.di.skin = border;
    ui.icon.skin = urlCard(hero.body);
    ui.job.skin = urlCampLarge(hero.camp);
    ui.iconColor.skin = urlQuality(hero.color);
    ui.txtName.text = hero.name;
    ui.stars.setOpenStarEffect(this.hasStarLights);
    ui.stars.data = hero.lv > 0 ? hero.star : 0;
    ui.spFight.visible = fight !== undefined;
    ui.spRed.visible = told.red || fight?.isDot === 1;
    ui.paiming.visible = fight !== undefined && fight.rank > 0;
    ui.txtHead.text = getLang('本服第{1}', [fight?.rank]);
    this.drawLevel(hero);
    this.drawCorner(hero);
    this.drawBookState();
  }

  private drawLevel({ lv, isGongming }: HeroSimple) {
    const { imgLvBg, txtLV } = this.ui;
    imgLvBg.visible = !this.hideLv;
    txtLV.text = this.told.text ?? this.told.level ?? lv;
    txtLV.color = isGongming ? '#D6D4C5' : '#DAA849';
  }

  private drawCorner({ camp, faXiangLv, isHuanHua, colorBiaoQian }: HeroSimple) {
    const { imgFaxiang, imgFxlvBg, txtStage, imgCore } = this.ui;
    const { skin, strokeColor } = faxiangPlate(faXiangLv);
    imgFaxiang.visible = camp === SAINTS && faXiangLv > 0;
    imgFaxiang.skin = '';
    imgFxlvBg.skin = skin;
    txtStage.text = faXiangLv;
    txtStage.strokeColor = strokeColor;
    if (isHuanHua) imgCore.skin = 'ui/cn/common/icon_huanhua.png';
    else
      imgCore.skin = (this.told.heart ?? (colorBiaoQian !== 0 && this.hideLv)) ? 'ui/cn/common/hero_color_he.png' : '';
  }

  private drawBookState() {
    const { ui, bookState, activeItem } = this;
    const isMissing = bookState === BookState.MISSING;
    ui.imgGrey.visible = isMissing;
    ui.lblNotGet.visible = isMissing;
    ui.spAct.visible = bookState === BookState.CAN_ACTIVATE || bookState === BookState.CAN_RISE;
    ui.spUpgrade.visible = bookState === BookState.CAN_RISE;
    ui.spActCnt.visible = bookState === BookState.CAN_ACTIVATE;
    ui.iconActCost.skin = activeItem ? urlIcon(activeItem.icon) : '';
    ui.txtActCostCnt.text = activeItem ? txtNum(activeItem.cnt) : '';
  }

  private onTap(press: Press) {
    const { hero, bookState } = this;
    if (!this.isBookCard || !hero) return;
    press.stop();
    const isWaiting = bookState === BookState.CAN_ACTIVATE || bookState === BookState.CAN_RISE;
    if (isWaiting) MsgSender.CG_HERO_TUJIAN_UP_QUERY(hero.id);
    else panels.HeroBookPanel.show(hero.id);
  }
}
