import { all, getLang, panel, register } from '../../../core/screen';
import { font } from '../../../core/text';
import { FloatTip } from '../../../core/ui/FloatTip';
import { set } from '../../../engine/set';
import { Button, HtmlText, Node } from '../../../engine/ui';
import type { ItemData } from '../../../net/wire/records';
import { GridList } from '../../comp/grid/GridList';
import { countOf, splitStacks } from './shenbingRules';

type Answer = (chosen: readonly ItemData[]) => void;

/** Chooses the fragments that a star takes, stack by stack. */
export class ShenbingItemSelectDialog extends panel({
  scene: 'ui/panel/assistan/shenbing/ShenbingItemSelectDialog.scene',
  res: ['ui/com/assistan/shenbing.atlas', 'ui/cn/assistan/shenbing.atlas'],
  name: 'shenbingItemSelect',
  mask: 0.5,
  dialog: true,
  controls: { list: GridList, boxEmpty: Node, txtCount: HtmlText, ...all(Button, 'btnFill', 'btnYes') },
}) {
  private need = 0;
  private offer: readonly ItemData[] = [];
  private chosen: readonly ItemData[] = [];
  private answer: Answer | undefined;

  show(need: number, fragments: readonly ItemData[], answer: Answer) {
    this.need = need;
    this.offer = splitStacks(fragments);
    this.chosen = [];
    this.answer = answer;
    this.open();
  }

  protected override init() {
    const { list, txtCount, btnFill, btnYes } = this.ui;
    list.showTip = false;
    list.marksOf = (stack) => ({ select: this.chosen.includes(stack) });
    list.onTap = (stack) => this.choose(stack);
    set(txtCount, { fontSize: 22, color: '#5f5c56', wordWrap: false });
    btnFill.onClick = () => this.fill();
    btnYes.onClick = () => {
      this.answer?.(this.chosen);
      this.close();
    };
  }

  protected override onShow() {
    this.ui.list.data = this.offer;
  }

  protected override draw() {
    const { need, offer, chosen, ui } = this;
    const count = countOf(chosen);
    ui.list.refresh();
    ui.boxEmpty.visible = !offer.length;
    ui.txtCount.html = `${getLang('已选择：')}${font(count, count >= need ? '#508769' : '#9b4e41', 22)}/${need}`;
  }

  /** The stack that reaches the need is taken whole; the rest of it stays in the bag. */
  private choose(stack: ItemData) {
    const { chosen, need } = this;
    if (chosen.includes(stack)) this.chosen = chosen.filter((other) => other !== stack);
    else if (countOf(chosen) < need) this.chosen = [...chosen, stack];
    else FloatTip.add('数量已足够');
    this.redraw();
  }

  private fill() {
    const chosen: ItemData[] = [];
    for (const stack of this.offer) if (countOf(chosen) < this.need) chosen.push(stack);
    this.chosen = chosen;
    this.redraw();
  }
}

register({ ShenbingItemSelectDialog });
