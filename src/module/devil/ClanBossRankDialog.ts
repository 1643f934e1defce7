import { panel, register, rows } from '../../core/screen';
import type { Node } from '../../engine/ui';
import type { DevilBossBoardInfo, DevilBossRankReward } from '../../net/wire/records';
import { type Tier, tierOf } from '../comp/contest/TierRow';
import { damageParts, drawDamage } from './damageRow';

const PLACES = 10;

/** Who has struck a demon boss hardest. */
export class ClanBossRankDialog extends panel({
  scene: 'ui/panel/clan/clanBoss/ClanBossRankDialog.scene',
  res: ['ui/com/clan.atlas'],
  mask: 0.6,
  dialog: true,
  controls: { list: rows(damageParts), boxMy: damageParts },
}) {
  /** What the ranks get, by boss: the server tells it once. */
  private readonly tiers = new Map<number, readonly Tier[]>();
  private bossID = 0;
  private board: readonly DevilBossBoardInfo[] = [];
  private mine: DevilBossBoardInfo | undefined;

  GC_DEVIL_BOSS_BOARD(
    bossID: number,
    rewards: readonly DevilBossRankReward[],
    board: readonly DevilBossBoardInfo[],
    mine: DevilBossBoardInfo,
  ) {
    this.bossID = bossID;
    this.board = board;
    this.mine = mine;
    const tiers = rewards.map(({ minRank, maxRank, items }) => ({ min: minRank, max: maxRank, items }));
    if (tiers.length) this.tiers.set(bossID, tiers);
  }

  protected override init() {
    this.ui.list.renderHandler = (row, _index, entry: Partial<DevilBossBoardInfo>) => this.drawRow(row, entry);
  }

  protected override draw() {
    const { board } = this;
    const length = Math.max(PLACES, board.length);
    this.ui.list.array = Array.from({ length }, (_, index) => board[index] ?? { rank: index + 1 });
    this.drawRow(this.ui.boxMy, this.mine ?? {});
  }

  private drawRow(row: Node, entry: Partial<DevilBossBoardInfo>) {
    drawDamage(row, entry, tierOf(this.tiers.get(this.bossID) ?? [], entry.rank ?? 0)?.items ?? []);
  }
}

register({ ClanBossRankDialog });
