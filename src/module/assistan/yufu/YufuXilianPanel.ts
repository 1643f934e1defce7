import { askOnce } from '../../../core/askOnce';
import { Global } from '../../../core/Global';
import { getLang, once, panel, register, seeFirst } from '../../../core/screen';
import { font, greenColor } from '../../../core/text';
import { FloatTip } from '../../../core/ui/FloatTip';
import { Button, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData } from '../../../net/wire/records';
import { YufuXianlianItem } from './YufuXianlianItem';
import { chooseReplaced, chooseWanted, linesOf, MOST_LINES, NONE, proposeSwap, type Swap } from './yufuRules';
import { yufuAtlases } from './yufuTabs';

/** Moves a line of a yufu in the bag to the one that the camp wears. */
export class YufuXilianPanel extends panel({
  scene: 'ui/panel/assistan/yufu/YufuXilianPanel.scene',
  res: yufuAtlases,
  name: 'yufuXilian',
  mask: 0.5,
  dialog: true,
  loading: true,
  controls: { txtTitle: Label, itemWorn: YufuXianlianItem, itemOther: YufuXianlianItem, btnXilian: Button },
}) {
  private worn: ItemData | null = null;
  private other: ItemData | null = null;
  private swap: Swap = { replaced: NONE, wanted: NONE };

  show(worn: ItemData, other: ItemData) {
    this.take(worn, other);
    this.open();
  }

  /** What comes after the player has left changes nothing here: the bag is told of it by itself. */
  GC_YUFU_XILIAN_DO(worn: ItemData, other: ItemData, isEmptied: number) {
    if (!this.isOpen || other.index !== this.other?.index) return;
    if (!isEmptied) {
      this.take(worn, other);
      return this.redraw();
    }
    // Nobody is asked about it who looks at another page.
    const { inSight } = this;
    this.close();
    if (inSight) this.askToTakeApart(other);
  }

  protected override init() {
    const { itemWorn, itemOther, btnXilian } = this.ui;
    itemWorn.onChoose = (row) => this.choose(chooseReplaced, row);
    itemOther.onChoose = (row) => this.choose(chooseWanted, row);
    once(btnXilian, () => this.send(), 'GC_YUFU_XILIAN_DO');
  }

  protected override draw() {
    const { worn, other, swap, ui } = this;
    ui.txtTitle.font = Global.font2;
    if (!worn || !other) return;
    seeFirst(ui.btnXilian, worn);
    ui.itemWorn.show(worn, '选择一条被替换的属性', MOST_LINES, swap.replaced);
    ui.itemOther.show(other, '选择一条想要的属性', linesOf(other).length, swap.wanted);
  }

  private take(worn: ItemData, other: ItemData) {
    this.worn = worn;
    this.other = other;
    this.swap = proposeSwap(linesOf(worn), linesOf(other));
  }

  private choose(rule: typeof chooseWanted, row: number) {
    this.swap = rule(linesOf(this.worn), linesOf(this.other), this.swap, row);
    if (this.swap.refusal) FloatTip.add(this.swap.refusal);
    this.redraw();
  }

  private send() {
    const { worn, other, swap } = this;
    const wanted = linesOf(other)[swap.wanted];
    if (swap.replaced === NONE || !wanted) return FloatTip.add('请同时选中想要和被替换的属性');
    const replaced = linesOf(worn)[swap.replaced];
    if (worn && other && wanted.key)
      MsgSender.CG_YUFU_XILIAN_DO(worn.yufu?.camp ?? 0, other.index, replaced?.key ?? 0, wanted.key);
  }

  private askToTakeApart({ index, yufu }: ItemData) {
    const takeApart = () => MsgSender.CG_YUFU_FENJIE(index, []);
    const gain = font(yufu?.fenjieGet ?? '', greenColor);
    const question = getLang('该玉符已无特殊属性，分解可得{1}，是否确认分解？', [gain]);
    askOnce('take an empty talisman apart', question, takeApart);
  }
}

register({ YufuXilianPanel });
