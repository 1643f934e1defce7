import { attach } from '../../core/Attach';
import { all, getLang, panel, register, rows } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { MsgSender } from '../../net/MsgSender';
import type { JjcgodPrejingcaiRoleInfo } from '../../net/wire/records';
import type { PickRow } from '../comp/contest/PickRow';
import { RoleHead } from '../comp/role/RoleHead';
import { JjcGodSelectItem } from './JjcGodSelectItem';
import { JjcGodState } from './JjcGodState';

/** Round the head of the place that the player is picking for. */
const CHOSEN = { skin: 'client/com/common/cm_select.png', x: -12, y: -12, width: 184, height: 184 };

/** Whom the player has placed comes first, by place, then whom most have picked, then the strongest. */
export function byFavour(one: JjcgodPrejingcaiRoleInfo, other: JjcgodPrejingcaiRoleInfo) {
  const placeOf = ({ rank }: JjcgodPrejingcaiRoleInfo) => rank || Number.POSITIVE_INFINITY;
  if (one.rank !== other.rank) return placeOf(one) < placeOf(other) ? -1 : 1;
  return other.cnt - one.cnt || other.roleBase.zhandouli - one.roleBase.zhandouli;
}

/** Who will have a place in the end? */
export class JjcGodSelectPanel extends panel({
  scene: 'ui/panel/jjcGod/JjcGodSelectPanel.scene',
  mask: 0.5,
  dialog: true,
  controls: { list: rows(JjcGodSelectItem), ...all(RoleHead, 'head1', 'head2', 'head3', 'head4') },
}) {
  private candidates: readonly JjcgodPrejingcaiRoleInfo[] = [];

  GC_JJCGOD_PREJINGCAI_ROLE_LIST(rank: number, list: readonly JjcgodPrejingcaiRoleInfo[]) {
    // Another place begins at the top of its list.
    if (JjcGodState.selectRank !== rank && this.isReady) this.ui.list.scrollValue = 0;
    JjcGodState.selectRank = rank;
    this.candidates = [...list].sort(byFavour);
  }

  protected override init() {
    this.ui.list.renderHandler = (row: PickRow, index, { rank, roleBase, cnt }: JjcgodPrejingcaiRoleInfo) =>
      row.show({
        place: index + 1,
        role: roleBase,
        count: cnt,
        tag: rank ? getLang('已猜{1}', [JjcGodState.titles[rank]]) : '',
        label: '选择',
        pick: () => this.pick(roleBase.uuid),
        queryType: JjcGodState.QUERY,
      });
    for (const [index, head] of this.heads.entries()) {
      head.onHeadFun = () => MsgSender.CG_JJCGOD_PREJINGCAI_ROLE_LIST(index + 1);
    }
  }

  protected override draw() {
    this.ui.list.array = this.candidates;
    for (const [index, head] of this.heads.entries()) {
      head.data = JjcGodState.myGuessList[index]?.roleBase ?? null;
      attach(head, 'chosen', index + 1 === JjcGodState.selectRank && CHOSEN);
    }
  }

  /** Nothing answers a pick: both lists are asked for anew. */
  private pick(uuid: string) {
    const rank = JjcGodState.selectRank;
    MsgSender.CG_JJCGOD_PREJINGCAI_DO(rank, uuid);
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2235, '1');
    MsgSender.CG_JJCGOD_PREJINGCAI_ROLE_LIST(rank);
  }

  private get heads() {
    const { head1, head2, head3, head4 } = this.ui;
    return [head1, head2, head3, head4];
  }
}

register({ JjcGodSelectPanel });
