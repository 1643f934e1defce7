import { all, getLang, panel, register, rows } from '../../core/screen';
import { SubPanel } from '../../core/ui/BasePanel';
import { RoleData } from '../../data/RoleData';
import { Label, Node } from '../../engine/ui';
import type { RoleBase } from '../../net/wire/records';
import { PlayerStand } from '../comp/contest/PlayerStand';
import { RankRow } from '../comp/rank/RankRow';
import { enterHall } from './enterHall';
import { KingWarFightHelper } from './KingWarFightHelper';

const rankRow = (role: RoleBase, rank: number) => ({ rank, role, value: role.zhandouli, title: getLang('战力') });

/** The best of the player's zone. */
export class HonorZonePage extends panel(
  {
    scene: 'client/kingWarFight/HonorZonePage.scene',
    controls: {
      ...all(Node, 'boxBest', 'boxSide'),
      ...all(PlayerStand, 'stand1', 'stand2', 'stand3'),
      list: rows(RankRow),
      own: RankRow,
      txtBest: Label,
    },
  },
  SubPanel,
) {
  private roles: readonly RoleBase[] = [];
  private best = 0;

  GC_KINGWAR_MINGREN_MIDDLE(roles: readonly RoleBase[], best: number) {
    this.roles = roles;
    this.best = best;
  }

  protected override init() {
    this.ui.own.isOwn = true;
    this.ui.list.renderHandler = (row: RankRow, index, role: RoleBase) => row.show(rankRow(role, index + 1));
  }

  protected override onShow() {
    enterHall(this.ui);
  }

  protected override draw() {
    const { ui, roles, best } = this;
    ui.txtBest.text = getLang('历史最高：{1}', [best || getLang('未上榜')]);
    ui.list.array = roles;
    for (const [index, stand] of [ui.stand1, ui.stand2, ui.stand3].entries()) {
      const role = roles[index];
      const lines = role && [getLang('战力：') + role.zhandouli];
      stand.show(role, { place: index + 1, lines, scale: 0.5, queryType: KingWarFightHelper.QUERY });
    }
    const me = RoleData.data;
    const rank = roles.findIndex(({ uuid }) => uuid === me?.uuid) + 1;
    if (me) ui.own.show(rankRow(roles[rank - 1] ?? me, rank));
  }
}

register({ HonorZonePage });
