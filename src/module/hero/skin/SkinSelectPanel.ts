import { all, getLang, panel, panels, register, rows } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { Button, CheckBox, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { HeroSimple, HeroSkinInfo } from '../../../net/wire/records';
import { SkinCard } from './SkinCard';
import { SkinChoice } from './SkinChoice';
import { changeOf, skinOrder } from './skinRules';

const FOR_HERO = 2;
const OWN_LOOK = 2;
const ASK = 2;
const KEEP = '勾选后，幻化的英雄将保持原有形象，但依然可以享受幻化效果，是否确认';

/** Lets the player choose the skin that a hero wears, and whether it shows. */
export class SkinSelectPanel extends panel({
  scene: 'ui/panel/hero/skin/SkinSelectPanel.scene',
  res: ['ui/com/hero.atlas', 'ui/com/hero/skin.atlas'],
  mask: 0.6,
  dialog: true,
  controls: {
    list: rows(SkinCard),
    txtNow: Label,
    imgNone: Node,
    ckbKeep: CheckBox,
    ...all(Button, 'btnPutOn', 'btnReplace'),
  },
}) {
  private hero: HeroSimple | undefined;
  private datas: readonly HeroSkinInfo[] = [];
  /** The skin that the hero wore when the list came; 0 for none. */
  private initSkinID = 0;
  private keepsLook = false;
  private choice!: SkinChoice;

  /** Opens with the answer. */
  show(hero: HeroSimple | undefined) {
    if (!hero) return;
    this.hero = hero;
    MsgSender.CG_HERO_SKIN_LIST_QUERY(FOR_HERO);
  }

  GC_HERO_SKIN_LIST_QUERY(_target: number, list: readonly HeroSkinInfo[]) {
    const { hero } = this;
    if (!hero || this.isToldAgain) return 'settled';
    this.datas = list.filter(({ isActive }) => isActive !== 0).sort(skinOrder);
    this.initSkinID = this.datas.find((skin) => skin.hero?.heroUuid === hero.heroUuid)?.skinID ?? 0;
    if (this.inStage()) this.begin();
  }

  protected override init() {
    const { list, ckbKeep, btnPutOn, btnReplace } = this.ui;
    this.choice = new SkinChoice(list, () => this.redraw());
    // It is ticked when the player has been asked.
    ckbKeep.displayOnly = true;
    ckbKeep.onClick = () => this.toggleLook();
    for (const button of [btnPutOn, btnReplace]) button.onClick = () => this.putOn();
  }

  protected override onShow() {
    this.begin();
  }

  private begin() {
    const { datas, initSkinID, ui } = this;
    this.keepsLook = this.hero?.isHuanHua === OWN_LOOK;
    this.choice.show(datas, ({ skinID }) => skinID === initSkinID);
    ui.imgNone.visible = datas.length === 0;
    ui.btnPutOn.visible = initSkinID === 0;
    ui.btnReplace.visible = initSkinID !== 0;
  }

  protected override draw() {
    const { ui, choice } = this;
    ui.txtNow.text = choice.skin ? getLang('当前幻化：{1}', [choice.skin.name]) : '当前幻化：暂无';
    ui.btnReplace.label = choice.skin ? '替换' : '卸下';
    ui.ckbKeep.selected = this.keepsLook;
  }

  private putOn() {
    const { hero, initSkinID: worn, choice, keepsLook } = this;
    if (!hero) return;
    const change = changeOf({ worn, chosen: choice.skin?.skinID ?? 0, heroUuid: hero.heroUuid });
    if (!change) return;
    if ('tip' in change) return FloatTip.add(change.tip);
    MsgSender.CG_HERO_SKIN_PUTON(change.skinID, change.heroUuid, keepsLook ? 0 : 1);
    this.close();
  }

  /** While the hero wears nothing, the choice goes with the next skin. */
  private toggleLook() {
    const { hero, keepsLook } = this;
    if (!hero) return;
    const skinID = this.choice.skin?.skinID ?? this.initSkinID;
    const isWorn = hero.isHuanHua !== 0;
    if (isWorn && !skinID) return;
    const keep = (keepsLook: boolean) => {
      if (isWorn) MsgSender.CG_HERO_SKIN_SHOWSKIN(skinID, keepsLook ? 0 : 1);
      else this.keepsLook = keepsLook;
      this.redraw();
    };
    if (keepsLook) keep(false);
    else panels.Alert.open(ASK, KEEP, () => keep(true));
    if (isWorn) this.close();
  }
}

register({ SkinSelectPanel });
