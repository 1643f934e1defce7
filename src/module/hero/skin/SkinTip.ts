import { controlsIn, panel, register, rows } from '../../../core/screen';
import { set } from '../../../engine/set';
import { HtmlText, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { HeroSkinDetail } from '../../../net/wire/records';
import { HeroStars } from '../../comp/star/HeroStars';
import { CompanionTip } from '../../popup/CompanionTip';
import { SkinGrid } from './SkinGrid';
import type { SkinBrief } from './skinRules';

/** The stars that bring a skill of their own. */
const GREAT_STARS = [1, 3, 5];

/** Below the tip of the item that it belongs to. */
const LOWER = 238;

const rowParts = { stars: HeroStars, txtDesc: HtmlText };

/** Tells what a skin gives. */
export class SkinTip extends panel(
  {
    scene: 'ui/panel/hero/skin/SkinTip.scene',
    controls: { boxFoot: Node, skinGrid: SkinGrid, txtName: Label, list: rows(rowParts) },
  },
  CompanionTip,
) {
  private detail: HeroSkinDetail | undefined;
  private restY = 0;

  protected override get heights() {
    return { alone: this.restY, below: this.restY + LOWER };
  }

  /** Opens with the answer. The target comes back with it. */
  show(target: number, { skinID, star }: SkinBrief) {
    MsgSender.CG_HERO_SKIN_VIEW_QUERY(target, skinID, star);
  }

  GC_HERO_SKIN_VIEW_QUERY(_target: number, detail: HeroSkinDetail) {
    this.detail = detail;
  }

  protected override init() {
    const { box, skinGrid, list } = this.ui;
    this.restY = box.y;
    skinGrid.showTip = false;
    list.renderHandler = (row, _index, star) => this.drawRow(row, star as number);
  }

  protected override onShow() {
    super.onShow();
    this.ui.boxFoot.visible = !this.isBelowItem;
    this.ui.list.scrollTo(0);
  }

  protected override draw() {
    const { detail, ui } = this;
    if (!detail) return;
    ui.skinGrid.data = detail.baseInfo;
    ui.txtName.text = detail.baseInfo.name;
    ui.list.array = GREAT_STARS.filter((star) => detail.skillList[star]);
  }

  private drawRow(row: Node, star: number) {
    const { stars, txtDesc } = controlsIn(row, rowParts);
    const { baseInfo, skillList } = this.detail!;
    stars.data = star;
    const color = baseInfo.star >= star ? '#afa473' : '#868583';
    set(txtDesc, { fontSize: 22, width: 380, color, html: skillList[star].desc });
  }
}

register({ SkinTip });
