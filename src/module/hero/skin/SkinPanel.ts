import { ActionName } from '../../../core/actor/ActionName';
import { Area, all, hold, once, panel, panels, register, several } from '../../../core/screen';
import { CommonUpType } from '../../../core/tables/CommonUpType';
import { FloatTip } from '../../../core/ui/FloatTip';
import { BagModel } from '../../../data/BagModel';
import { HeroData } from '../../../data/HeroData';
import { set } from '../../../engine/set';
import { Button, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { HeroSimple, HeroSkinDetail, ItemData } from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { heroOf } from '../../comp/head/headLook';
import { PanelLinks } from '../../comp/PanelLinks';
import { FigureView } from '../../comp/role/FigureView';
import { TabHost } from '../../comp/tabs/TabHost';
import { SkinTalk } from './SkinTalk';
import { bodyOf, coreHeroes, isFull, urlFlag, whyNotPutOn } from './skinRules';
import { drawSkin, drawStarUp, drawWearer, skinControls, starControls } from './skinViews';

const SCREEN = 1;
const SHOWN = 1;

const putOnLooks = {
  worn: { label: '替换', skin: 'ui/com/common/cm_btn_lv1.png', labelColors: '#d5dac1' },
  free: { label: '幻化', skin: 'ui/com/common/cm_btn_huang1.png', labelColors: '#e2dbca' },
};

/** One skin: how it looks, who wears it, and how it gains stars. */
export class SkinPanel extends panel({
  scene: 'ui/panel/hero/skin/SkinPanel.scene',
  res: ['ui/com/hero.atlas', 'ui/com/hero/skin.atlas'],
  name: 'skinPanel',
  full: true,
  loading: true,
  controls: {
    ...skinControls,
    ...starControls,
    ...all(FigureView, 'figure', 'model'),
    ...all(Node, 'boxSkin', 'boxStar'),
    boxTalk: Area,
    ...all(Label, 'txtName', 'txtNick'),
    ...all(Image, 'imgFlag', 'redPutOn', 'redStar'),
    ...all(Button, 'btnPutOn', 'btnStar', 'btnView', 'btnBack', 'btnHome'),
    tab: several(2, Tab),
  },
}) {
  private skinID = 0;
  private data: HeroSkinDetail | undefined;
  private itemPrice: ItemData | null = null;
  /** Whom the player has chosen to wear it; "" for nobody. */
  private heroUuid = '';
  private tabs!: TabHost;
  private talk!: SkinTalk;

  /** Opens with the answer. */
  show(skinID: number) {
    if (skinID !== this.skinID) this.itemPrice = null;
    this.skinID = skinID;
    MsgSender.CG_HERO_SKIN_DETAIL_QUERY(skinID, SCREEN);
  }

  GC_HERO_SKIN_DETAIL_QUERY(detail: HeroSkinDetail, itemPrice: ItemData | null) {
    if (detail.baseInfo.skinID !== this.skinID) return 'not yet';
    this.data = detail;
    this.itemPrice = itemPrice ?? this.itemPrice;
  }

  /** The skin that is shown has changed: it shows off once more. */
  private change(detail: HeroSkinDetail) {
    if (!this.inStage() || this.GC_HERO_SKIN_DETAIL_QUERY(detail, null)) return;
    this.redraw();
    this.ui.figure.play(ActionName.SHOW);
    this.ui.model.play(ActionName.JUMP);
    this.talk.start(this.skinID);
  }

  GC_HERO_SKIN_PUTON(detail: HeroSkinDetail) {
    if (detail.baseInfo.hero) panels.CommonUpPanel.open(CommonUpType.SKIN_EQUIP, detail);
    else FloatTip.add('幻化已脱下');
    this.change(detail);
  }

  GC_HERO_SKIN_STAR_UP(detail: HeroSkinDetail) {
    this.change(detail);
    panels.CommonUpPanel.open(CommonUpType.SKIN_STAR, detail);
  }

  GC_TALK_HERO_QUERY(id: number, _isTapped: number, talkId: number, text: string, soundID: number) {
    if (this.inStage()) this.talk.answer(id, talkId, text, soundID);
  }

  protected override init() {
    const { ui } = this;
    this.tabs = new TabHost(ui.tab, { rows: [{}, {}], look: 'row', onSelect: () => this.redraw() });
    this.talk = new SkinTalk(ui.boxTalk);
    ui.head.isLV = false;
    // His head leads to another wearer, his skills to all skills of the skin.
    for (const skill of [ui.skillNow, ui.skillLeft, ui.skillRight, ui.skillFull]) skill.showTip = false;
    once(ui.btnStar, () => MsgSender.CG_HERO_SKIN_STAR_UP(this.skinID), 'GC_HERO_SKIN_STAR_UP');
    PanelLinks.bind(ui, {
      btnPutOn: () => this.chooseWearer(),
      boxWearer: () => this.chooseWearer(),
      btnView: () => this.data && panels.SkinRolesPanel.show(this.data.baseInfo),
      skillNow: () => this.openSkills(0),
      skillLeft: () => this.openSkills(0),
      skillRight: () => this.openSkills(1),
      skillFull: () => this.openSkills(0),
      model: () => {
        ui.model.play(ActionName.SHOW);
        this.talk.ask();
      },
      btnBack: () => this.close(),
      btnHome: PanelLinks.toHome(),
    });
    this.redrawOn(() => BagModel.version + HeroData.version);
  }

  protected override onShow() {
    if (this.tabs.index < 0) this.tabs.show(0);
    this.talk.start(this.skinID);
  }

  protected override draw() {
    const { data, itemPrice, ui, tabs } = this;
    if (!data) return;
    const { baseInfo: skin } = data;
    const body = bodyOf(skin);
    ui.figure.show({ body, form: 'large', first: ActionName.SHOW });
    ui.model.show({ body, first: ActionName.JUMP });
    ui.imgFlag.skin = urlFlag(skin.label);
    ui.txtName.text = skin.name;
    ui.txtNick.text = skin.nickName;
    ui.boxSkin.visible = tabs.index === 0;
    ui.boxStar.visible = tabs.index === 1;
    drawSkin(ui, data);
    this.choose(skin.hero);
    drawStarUp(ui, data, itemPrice);
    set(ui.btnPutOn, skin.hero ? putOnLooks.worn : putOnLooks.free);
    ui.redPutOn.visible = !skin.hero && coreHeroes().length > 0;
    ui.btnStar.visible = !isFull(skin);
    ui.redStar.visible = !isFull(skin) && itemPrice !== null && BagModel.getCountByID(itemPrice.id) >= itemPrice.cnt;
  }

  protected override onClose() {
    this.talk.stop();
    this.skinID = 0;
    this.data = undefined;
  }

  /** `stars` more than the skin has are lit up. */
  private openSkills(stars: 0 | 1) {
    if (this.data) panels.SkinSkillPanel.show(this.data, this.data.baseInfo.star + stars);
  }

  private chooseWearer() {
    const heroes = coreHeroes();
    if (!heroes.length) return FloatTip.add('没有核心英雄');
    const { HeroSelectPanel: picker } = panels;
    picker.hideCamp6 = false;
    const chosen = heroes.filter(({ heroUuid }) => heroUuid === this.heroUuid);
    const hint = '选择后可随意更改（长按查看英雄详情）';
    picker.show(heroes, chosen, 1, ([hero]) => this.putOn(hero ? heroOf(hero) : null), hint);
  }

  private choose(hero: HeroSimple | null) {
    this.heroUuid = hero?.heroUuid ?? '';
    drawWearer(this.ui, hero);
  }

  private putOn(hero: HeroSimple | null) {
    const { data, ui } = this;
    if (!data) return;
    this.choose(hero);
    const { heroUuid } = this;
    const refusal = whyNotPutOn(data.baseInfo.hero, heroUuid);
    if (refusal) return FloatTip.add(refusal);
    MsgSender.CG_HERO_SKIN_PUTON(data.baseInfo.skinID, heroUuid, SHOWN);
    hold(ui.btnPutOn, 'GC_HERO_SKIN_PUTON');
  }
}

register({ SkinPanel });
