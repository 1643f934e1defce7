import { Global } from '../../../../core/Global';
import { all, getLang, panel, register, rows } from '../../../../core/screen';
import { getStamp, toDayHour } from '../../../../core/text';
import { set } from '../../../../engine/set';
import { Label } from '../../../../engine/ui';
import type { ShanghailingInfo } from '../../../../net/wire/records';
import { drawHeader } from '../../../comp/activity/header';
import { CLAIMED, READY } from '../../../comp/feature/claims';
import { HubPage } from '../../../comp/tabs/HubPage';
import { ChargeTier, type Way } from './ChargeTier';

type Cell = ShanghailingInfo | null;

/** Two a row; a last one that is alone stands on the right. */
export function cellsOf(tiers: readonly ShanghailingInfo[]): Cell[] {
  return tiers.length % 2 ? [...tiers.slice(0, -1), null, tiers[tiers.length - 1]] : [...tiers];
}

/** The way winds: to the right, down, to the left, and down again. */
export function wayFrom(cells: readonly Cell[], index: number): Way | undefined {
  const isEven = Math.floor(index / 2) % 2 === 0;
  const isAtEnd = (index % 2 === 1) === isEven;
  const to = isAtEnd ? 'down' : isEven ? 'right' : 'left';
  const next = cells[index + { down: 2, right: 1, left: -1 }[to]];
  return cells[index] && next ? { to, isLit: next.state === READY } : undefined;
}

/** Rewards for what the player has paid today. */
export class TotalChargePanel extends panel(
  {
    scene: 'ui/panel/yunying/fuli/totalCharge/TotalChargePanel.scene',
    controls: { ...all(Label, 'txtTime', 'txtTotal'), list: rows(ChargeTier) },
  },
  HubPage,
) {
  private total = 0;
  private end = -1;
  private cells: readonly Cell[] = [];

  GC_SHANGHAILING_QUERY(
    chargeTotal: number,
    _unused: string,
    _unused2: number,
    leftTime: number,
    list: readonly ShanghailingInfo[],
  ) {
    this.total = chargeTotal;
    this.end = getStamp(leftTime);
    this.cells = cellsOf(list);
  }

  protected override init() {
    set(this.ui.txtTime, { color: '#f3d66e', fontSize: 22 });
  }

  protected override onShow() {
    const next = this.cells.findIndex((tier) => tier && tier.state !== CLAIMED);
    this.ui.list.array = this.cells;
    this.ui.list.scrollTo(Math.max(0, next));
  }

  protected override draw() {
    const { ui, cells, total, end } = this;
    drawHeader({ time: ui.txtTime }, {}, end, { format: toDayHour, stays: true });
    ui.txtTotal.text = getLang(Global.isCN ? '今日累充：{1}' : '今日累储：{1}', [total]);
    ui.list.renderHandler = (cell: ChargeTier, index, tier: Cell) =>
      cell.show(tier, index === 0, wayFrom(cells, index));
    ui.list.array = cells;
  }
}

register({ TotalChargePanel });
