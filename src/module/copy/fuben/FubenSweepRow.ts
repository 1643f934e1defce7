import { all, getLang, widget } from '../../../core/screen';
import { esc, font } from '../../../core/text';
import { set } from '../../../engine/set';
import { HtmlText, Label, Node } from '../../../engine/ui';
import type { FubenSaodangInfo } from '../../../net/wire/records';
import { showDrops } from '../../comp/feature/drops';
import { Grids } from '../../comp/grid/Grids';
import { NumberStepper } from '../../comp/numberStepper/NumberStepper';

const NOT_CLEARED = 0;
const BONUS_MARGIN = 10;

/** What the clan's book adds to the sweeps of a chapter. */
export function bonusText(bonuses: FubenSaodangInfo['gujian']) {
  const added = (value: number) => font(`+${value}`, '#508769');
  const [first] = bonuses;
  if (!first) return '';
  if (bonuses.length === 1) {
    return getLang('（{1}加成：{2}{3}）', [esc(first.gujianName), esc(first.effName), added(first.gujianAdd)]);
  }
  const list = bonuses.map(({ effName, gujianAdd }) => esc(effName) + added(gujianAdd)).join('，');
  return `${getLang('（门派灵册加成：')}${list}）`;
}

/** A chapter that can be swept, as often as the player chooses. */
export class FubenSweepRow extends widget({
  scene: 'client/copy/fuben/FubenSweepRow.scene',
  controls: {
    ...all(HtmlText, 'txtTitle', 'txtBonus'),
    grids: Grids,
    stepper: NumberStepper,
    ...all(Node, 'boxCost', 'imgLimit'),
    txtCost: Label,
  },
}) {
  /** Gets each count that the player chooses. */
  onChoose: ((count: number) => void) | undefined;

  private row: FubenSaodangInfo | undefined;
  private count = 0;
  private cost = 0;

  /** Begins with the count chosen so far. */
  show(row: FubenSaodangInfo, count: number, cost: number) {
    this.row = row;
    this.count = count;
    this.cost = cost;
    this.redraw();
  }

  /** The count has changed. */
  showCount(count: number, cost: number) {
    this.count = count;
    this.cost = cost;
    this.drawCount();
  }

  protected override draw() {
    const { ui, row, count } = this;
    if (!row) return;
    this.drawCount();
    const { name, diffName, state, gujian, defaultCnt, leftCnt, leftBuyCnt } = row;
    const stage = state === NOT_CLEARED ? getLang('未通关') : diffName;
    const text = { fontSize: 22, color: '#66635e' };
    set(ui.txtTitle, text, { html: `${name}(${stage})` });
    set(ui.txtBonus, text, { html: bonusText(gujian) });
    ui.txtBonus.x = this.width - BONUS_MARGIN - ui.txtBonus.layout.width;
    const canSweep = state !== NOT_CLEARED && defaultCnt !== 0;
    for (const part of [ui.stepper, ui.boxCost]) part.visible = canSweep;
    ui.imgLimit.visible = state !== NOT_CLEARED && !canSweep;
    if (!canSweep) return;
    ui.stepper.change = undefined;
    ui.stepper.setMinCount(0);
    ui.stepper.setMaxCount(leftCnt + leftBuyCnt);
    ui.stepper.setCount(count);
    ui.stepper.change = (chosen) => this.onChoose?.(chosen);
  }

  private drawCount() {
    this.ui.txtCost.text = this.cost;
    if (this.row) showDrops(this.ui.grids, this.row.showItems, Math.max(this.count, 1));
  }
}
