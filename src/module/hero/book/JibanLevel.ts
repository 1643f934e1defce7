import { getLang, once, widget } from '../../../core/screen';
import { font } from '../../../core/text';
import { FloatTip } from '../../../core/ui/FloatTip';
import { AttrSet } from '../../../data/AttrSet';
import { Button, HtmlText, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { HeroJibanInfo, HeroJibanLvInfo } from '../../../net/wire/records';

export interface BondState {
  bond: HeroJibanInfo;
  /** The stars that its heroes have together. */
  nowStar: number;
  next: HeroJibanLvInfo | undefined;
}

/** A level of a bond: what it takes and what it brings. */
export class JibanLevel extends widget({
  scene: 'client/hero/book/JibanLevel.scene',
  controls: { txtLv: Label, txtStar: HtmlText, txtAttrs: Label, imgActive: Node, btnActive: Button },
}) {
  private level: HeroJibanLvInfo | undefined;
  private state: BondState | undefined;

  show(level: HeroJibanLvInfo, state: BondState) {
    this.level = level;
    this.state = state;
    this.redraw();
  }

  protected override init() {
    once(this.ui.btnActive, () => this.activate(), 'GC_HERO_JIBAN_JIHUO');
  }

  protected override draw() {
    const { ui, level, state } = this;
    if (!level || !state) return;
    const { jiBanLv, jiBanNeedStar, attrs } = level;
    const hasStars = state.nowStar >= jiBanNeedStar;
    ui.txtLv.text = getLang('{1}级', [jiBanLv]);
    ui.txtStar.html = `${font(state.nowStar, hasStars ? '#508769' : '#9b4e41')}/${jiBanNeedStar}`;
    ui.txtAttrs.text = attrs.map((pair) => AttrSet.toString(pair)).join('\n');
    ui.imgActive.visible = state.bond.jiBanLv >= jiBanLv;
    ui.btnActive.visible = state.next === level && hasStars;
  }

  private activate() {
    const { level, state } = this;
    if (!level || !state) return;
    if (state.nowStar < level.jiBanNeedStar) FloatTip.add('星数不足');
    else MsgSender.CG_HERO_JIBAN_JIHUO(state.bond.jiBanID);
  }
}
