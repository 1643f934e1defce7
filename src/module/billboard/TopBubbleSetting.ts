import { controlsIn, once, panel, register, rows } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { set } from '../../engine/set';
import { Button, CheckBox, Label } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { BubbleInfo } from '../../net/wire/records';

const MOST = 3;

const lineControls = { box: CheckBox };

/** Whoever leads the ranking of power chooses here what his statue in the city says. */
export class TopBubbleSetting extends panel({
  scene: 'ui/panel/billboard/TopBubbleSetting.scene',
  mask: 0.6,
  dialog: true,
  controls: { list: rows(lineControls), txtCount: Label, btnSave: Button },
}) {
  /** Nothing until the server has told. */
  private lines: readonly BubbleInfo[] | undefined;
  /** Ids, in the order in which they were chosen. */
  private chosen: readonly number[] = [];

  GC_BUBBLE_QUERY(lines: readonly BubbleInfo[]) {
    if (!this.inStage()) return;
    // What the player has chosen by now stays.
    if (!this.lines) this.chosen = lines.filter(({ isChoose }) => isChoose !== 0).map(({ id }) => id);
    this.lines = lines;
    this.redraw();
  }

  GC_BUBBLE_SET() {
    FloatTip.add('设置成功');
    this.close();
  }

  protected override init() {
    const { list, btnSave } = this.ui;
    list.renderHandler = (cell, _index, { id, desc }: BubbleInfo) =>
      set(controlsIn(cell, lineControls).box, { displayOnly: true, label: desc, selected: this.chosen.includes(id) });
    list.mouseHandler = (kind, index) => kind === 'click' && this.toggle((list.array[index] as BubbleInfo).id);
    once(btnSave, () => this.lines && MsgSender.CG_BUBBLE_SET([...this.chosen]), 'GC_BUBBLE_SET');
  }

  protected override onShow() {
    MsgSender.CG_BUBBLE_QUERY();
  }

  protected override draw() {
    this.ui.list.array = this.lines;
    this.ui.txtCount.text = `(${this.chosen.length}/${MOST})`;
  }

  protected override onClose() {
    this.lines = undefined;
    this.chosen = [];
  }

  private toggle(id: number) {
    if (this.chosen.includes(id)) this.chosen = this.chosen.filter((other) => other !== id);
    else if (this.chosen.length < MOST) this.chosen = [...this.chosen, id];
    else FloatTip.add('最多只能选择3个');
    this.redraw();
  }
}

register({ TopBubbleSetting });
