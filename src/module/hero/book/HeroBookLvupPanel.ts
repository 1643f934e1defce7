import { SAINTS, urlIcon } from '../../../core/Skins';
import { all, getLang, once, panel, panels, register } from '../../../core/screen';
import { txtNum } from '../../../core/text';
import { HeroData } from '../../../data/HeroData';
import { set } from '../../../engine/set';
import { Button, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { AttrPair, HeroSimple, ItemData } from '../../../net/wire/records';
import { AttrUp } from '../../comp/attrUp/AttrUp';
import { BookState } from '../../comp/card/HeroCard';
import { HeroHead } from '../../comp/head/HeroHead';
import { nextToRaise } from './bookRules';

const { CAN_ACTIVATE, CAN_RISE, OWNED } = BookState;

/** Activates a hero of the book, and raises his entry level by level. What it brings is for all heroes. */
export class HeroBookLvupPanel extends panel({
  scene: 'ui/panel/hero/book/HeroBookLvupPanel.scene',
  res: ['ui/com/hero.atlas'],
  mask: 0.5,
  dialog: true,
  controls: {
    ...all(Label, 'txtTitle', 'txtNeed', 'txtCost'),
    ...all(Node, 'boxOne', 'boxTwo', 'boxCost', 'boxMax'),
    ...all(HeroHead, 'headOne', 'headNow', 'headNext'),
    imgCost: Image,
    ...all(AttrUp, 'attrUp', 'attrAll'),
    ...all(Button, 'btnUp', 'btnNext'),
  },
}) {
  private hero!: HeroSimple;
  private leftStar = 0;
  private rightStar = 0;
  private leftAttr: readonly AttrPair[] = [];
  private rightAttr: readonly AttrPair[] = [];
  private state = 0;
  private item: ItemData | null = null;

  GC_HERO_TUJIAN_UP_QUERY(
    hero: HeroSimple,
    leftStar: number,
    rightStar: number,
    leftAttr: readonly AttrPair[],
    rightAttr: readonly AttrPair[],
    state: number,
    item: ItemData | null,
  ) {
    HeroData.GC_HERO_TUJIAN_UP(hero.id, state);
    this.hero = hero;
    this.leftStar = leftStar;
    this.rightStar = rightStar;
    this.leftAttr = leftAttr;
    this.rightAttr = rightAttr;
    this.state = state;
    this.item = item;
  }

  /** The entry as it is now comes by itself. */
  GC_HERO_TUJIAN_UP(_heroID: number) {}

  protected override init() {
    const { attrUp, attrAll, btnUp, btnNext, headOne, headNow, headNext } = this.ui;
    for (const lines of [attrUp, attrAll]) lines.preStr = getLang('全体');
    for (const head of [headOne, headNow, headNext]) head.isLV = false;
    once(btnUp, () => MsgSender.CG_HERO_TUJIAN_UP(this.hero.id), 'GC_HERO_TUJIAN_UP_QUERY');
    once(btnNext, () => this.showNext(), 'GC_HERO_TUJIAN_UP_QUERY');
  }

  protected override draw() {
    const { ui, state, leftAttr, rightAttr, item } = this;
    const isNew = state <= CAN_ACTIVATE;
    const isTop = state > OWNED;
    const isWaiting = !isTop && state !== CAN_ACTIVATE && state !== CAN_RISE;
    const hasNext = (isTop || isWaiting) && nextToRaise(HeroData.allTuJians, this.hero.id) !== undefined;
    ui.txtTitle.text = isNew ? '图鉴激活' : '图鉴升级';
    set(ui.btnUp, { label: isNew ? '激活' : '升级', visible: !isTop, disabled: isWaiting });
    ui.btnNext.visible = hasNext;
    ui.boxMax.visible = isTop && !hasNext;
    ui.boxCost.visible = isNew && item !== null;
    ui.imgCost.skin = item ? urlIcon(item.icon) : '';
    ui.txtCost.text = txtNum(item?.cnt ?? 0);
    ui.txtNeed.text = isNew || isTop ? '' : this.needText;
    set(ui.attrUp, { visible: !isTop, data: isTop ? [[]] : [isNew ? [] : leftAttr, rightAttr] });
    set(ui.attrAll, { visible: isTop, data: [isTop ? leftAttr : []] });
    this.drawHeads(isNew, isTop);
  }

  protected override onClose() {
    if (panels.HeroListPanel.inStage()) panels.HeroListPanel.onRefresh();
  }

  private drawHeads(isNew: boolean, isTop: boolean) {
    const { boxOne, boxTwo, headOne, headNow, headNext } = this.ui;
    boxOne.visible = isNew || isTop;
    boxTwo.visible = !boxOne.visible;
    this.showHead(headOne, this.rightStar, isNew ? this.hero.star : this.rightStar);
    this.showHead(headNow, this.leftStar);
    this.showHead(headNext, this.rightStar);
  }

  /** Levels of the book are a hero's stars, once it is activated; those of a saint are the turns of his faxiang. */
  private showHead(head: HeroHead, level: number, stars = level) {
    const isSaint = this.hero.camp === SAINTS;
    head.data = this.hero;
    head.setStar(isSaint ? 5 : stars);
    if (isSaint) head.setFaxiangInfo(level);
  }

  private get needText() {
    const { hero, rightStar } = this;
    return getLang(hero.camp === SAINTS ? '{1}命魂达到{2}转' : '{1}升级到{2}星 ', [hero.name, rightStar]);
  }

  private showNext() {
    const next = nextToRaise(HeroData.allTuJians, this.hero.id);
    if (next) MsgSender.CG_HERO_TUJIAN_UP_QUERY(next.hero.id);
  }
}

register({ HeroBookLvupPanel });
