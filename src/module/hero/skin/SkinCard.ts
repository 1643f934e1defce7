import { attach } from '../../../core/Attach';
import { setBarWidth } from '../../../core/display/bar';
import { urlCard } from '../../../core/Skins';
import { all, onceAtATime, panels, widget } from '../../../core/screen';
import type { Press } from '../../../engine/input';
import { Button, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { HeroSkinInfo } from '../../../net/wire/records';
import { HeroHead } from '../../comp/head/HeroHead';
import { HeroStars } from '../../comp/star/HeroStars';
import { isReady, urlCardFlag } from './skinRules';

const BAR = 154;
const WORN = 600200;
const SKILLS = 2;

/** A skin on its card: one of the bag's, which can be tapped, or one that a hero can wear. */
export class SkinCard extends widget({
  scene: 'ui/panel/hero/skin/SkinCard.scene',
  controls: {
    ...all(Node, 'boxSkin', 'boxProgress', 'boxMask', 'boxWorn'),
    ...all(Image, 'imgCard', 'imgFlag', 'imgBar', 'imgState', 'imgSelect', 'red'),
    ...all(Label, 'txtName', 'txtNick', 'txtBar', 'txtMissing', 'txtWorn'),
    stars: HeroStars,
    head: HeroHead,
    btnEye: Button,
  },
}) {
  private isBag = false;
  private info: HeroSkinInfo | null = null;
  private hasCoreHero = 0;
  private isSelected = false;

  setBag(isBag: boolean) {
    this.isBag = isBag;
    this.redraw();
  }

  /** With a core hero, 1, a skin that nobody wears has a red dot. */
  setData(info: HeroSkinInfo | null, hasCoreHero = 0) {
    this.info = info;
    this.hasCoreHero = hasCoreHero;
    this.redraw();
  }

  setSelect(isSelected: boolean) {
    this.isSelected = isSelected;
    if (this.isReady) this.ui.imgSelect.visible = isSelected;
  }

  protected override init() {
    this.ui.head.isLV = false;
    this.ui.btnEye.onClick = (press: Press) => {
      if (this.info) MsgSender.CG_HERO_SKIN_DETAIL_QUERY(this.info.skinID, SKILLS);
      press.stop();
    };
    // A second request would pay for a star.
    const activate = () => this.info && MsgSender.CG_HERO_SKIN_STAR_UP(this.info.skinID);
    const activateOnce = onceAtATime(this, activate, 'GC_HERO_SKIN_STAR_UP');
    this.on('click', () => this.isBag && this.info && openSkin(this.info, activateOnce));
  }

  protected override draw() {
    const { info, isBag, ui } = this;
    ui.imgSelect.visible = this.isSelected;
    ui.boxSkin.visible = info !== null;
    ui.txtWorn.visible = !isBag;
    ui.btnEye.visible = !isBag;
    if (!info) return;
    ui.imgCard.skin = urlCard(info.head);
    ui.imgFlag.skin = urlCardFlag(info.label);
    ui.txtName.text = info.name;
    ui.txtNick.text = info.nickName;
    ui.stars.data = info.star;
    ui.red.visible = isBag && info.isActive !== 0 && !info.hero && this.hasCoreHero === 1;
    this.drawProgress(info);
    this.drawMask(info);
    ui.boxWorn.visible = info.hero !== null;
    ui.head.data = info.hero;
    attach(ui.head, 'worn', info.hero && { effect: WORN, x: 65, y: 65 });
  }

  private drawProgress({ curCnt, maxCnt }: HeroSkinInfo) {
    const { boxProgress, txtBar, imgBar } = this.ui;
    boxProgress.visible = this.isBag && maxCnt !== 0;
    txtBar.text = `${curCnt}/${maxCnt}`;
    setBarWidth(imgBar, maxCnt ? Math.min(BAR, (BAR * curCnt) / maxCnt) : 0);
  }

  /** Tells what can be had, or that the skin is missing. */
  private drawMask(info: HeroSkinInfo) {
    const { boxMask, imgState, txtMissing } = this.ui;
    const isOwned = info.isActive !== 0;
    const state = isReady(info) && (isOwned ? 'keshengxing' : 'kejihuo');
    boxMask.visible = this.isBag && (!isOwned || state !== false);
    imgState.skin = state ? `ui/cn/hero/skin/icon_${state}.png` : '';
    txtMissing.visible = state === false;
  }
}

function openSkin(info: HeroSkinInfo, activate: () => void) {
  if (info.isActive) panels.SkinPanel.show(info.skinID);
  else if (isReady(info)) activate();
  else panels.ItemTip.open(info.activeItem);
}
