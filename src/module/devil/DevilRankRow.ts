import { getLang, widget } from '../../core/screen';
import type { DevilBossBoardInfo, ItemData } from '../../net/wire/records';
import { Grids } from '../comp/grid/Grids';
import { RankRow } from '../comp/rank/RankRow';

/** How hard somebody has struck a demon boss, and what his rank gets for it. */
export class DevilRankRow extends widget({
  scene: 'client/devil/DevilRankRow.scene',
  controls: { row: RankRow, rewards: Grids },
}) {
  private entry: Partial<DevilBossBoardInfo> = {};
  private items: readonly ItemData[] = [];

  setData(entry: Partial<DevilBossBoardInfo>, items: readonly ItemData[]) {
    this.entry = entry;
    this.items = items;
    this.redraw();
  }

  protected override draw() {
    const { rank = 0, roleBase: role, clanName, value = 0 } = this.entry;
    const name = role && role.name + (clanName ? `(${clanName})` : '');
    const server = role ? getLang('战力：') + role.zhandouli : '';
    this.ui.row.show({ rank: Math.max(0, rank), unranked: '虚位以待', role, name, server, value: role ? value : '' });
    this.ui.rewards.data = this.items;
  }
}
