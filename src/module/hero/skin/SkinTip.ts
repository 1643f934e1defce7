import { panel, panels, register } from '../../../core/panel';
import { controlsIn } from '../../../core/ui/controls';
import { List } from '../../../engine/controls/List';
import { Node } from '../../../engine/node';
import { set } from '../../../engine/set';
import { HtmlText } from '../../../engine/text/HtmlText';
import { Label } from '../../../engine/text/Label';
import { tween, tweens } from '../../../engine/tweens';
import { MsgSender } from '../../../net/MsgSender';
import type { HeroSkinDetail } from '../../../net/wire/records';
import { HeroStars } from '../../comp/star/HeroStars';
import { SkinGrid } from './SkinGrid';
import type { SkinBrief } from './skinRules';

/** The stars that bring a skill of their own. */
const GREAT_STARS = [1, 3, 5];

/** Below the tip of the item that it belongs to. */
const LOWER = 238;

/** Tells what a skin gives. */
export class SkinTip extends panel({
  scene: 'ui/panel/hero/skin/SkinTip.scene',
  res: ['ui/panel/hero/skin/SkinGrid.scene'],
  mask: 0.05,
  dialog: true,
  controls: { box: Node, boxFoot: Node, skinGrid: SkinGrid, txtName: Label, list: List },
}) {
  private detail: HeroSkinDetail | undefined;
  private restY = 0;

  /** Opens with the answer. The target comes back with it. */
  show(target: number, { skinID, star }: SkinBrief) {
    MsgSender.CG_HERO_SKIN_VIEW_QUERY(target, skinID, star);
  }

  GC_HERO_SKIN_VIEW_QUERY(detail: HeroSkinDetail) {
    this.detail = detail;
    this.open();
  }

  protected override init() {
    const { box, skinGrid, list } = this.ui;
    this.restY = box.y;
    skinGrid.showTip = false;
    list.renderHandler = (row, _index, star) => this.drawRow(row, star as number);
  }

  protected override onShow() {
    const { box, boxFoot, list } = this.ui;
    const isBelow = panels.ItemTip.inStage();
    tweens.stop(box);
    box.y = this.restY;
    boxFoot.visible = !isBelow;
    if (isBelow) tween(box, { y: this.restY + LOWER }, 200);
    list.scrollTo(0);
  }

  protected override draw() {
    const { detail, ui } = this;
    if (!detail) return;
    ui.skinGrid.data = detail.baseInfo;
    ui.txtName.text = detail.baseInfo.name;
    ui.list.array = GREAT_STARS.filter((star) => detail.skillList[star]);
  }

  protected override onClose() {
    if (panels.ItemTip.inStage()) panels.ItemTip.close();
  }

  private drawRow(row: Node, star: number) {
    const { stars, txtDesc } = controlsIn(row, { stars: HeroStars, txtDesc: HtmlText });
    const { baseInfo, skillList } = this.detail!;
    stars.data = star;
    const color = baseInfo.star >= star ? '#afa473' : '#868583';
    set(txtDesc, { fontSize: 22, width: 380, color, html: skillList[star].desc });
  }
}

register({ SkinTip });

declare module '../../../core/panel' {
  interface Panels {
    SkinTip: SkinTip;
  }
}
