import { once, panel, register, rows } from '../../../core/screen';
import { Button, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { JjcteamApplyInfo } from '../../../net/wire/records';
import { PlayerRow } from '../../comp/contest/PlayerRow';

const ACCEPT = 1;
const REFUSE = 0;
const EVERYBODY = '';

/** No message answers a decision: who still waits is asked anew. */
function decide(uuid: string, isAgreed: number) {
  MsgSender.CG_JJCTEAM_APPLY_AGREE(uuid, isAgreed);
  MsgSender.CG_JJCTEAM_APPLY_LIST();
}

/** Who wants to join the own team. */
export class JjcTeamApplyPanel extends panel({
  scene: 'ui/panel/jingji/jjcTeam/JjcTeamApplyPanel.scene',
  res: ['ui/com/jjcTeam.atlas', 'ui/cn/jjcTeam.atlas'],
  mask: 0.5,
  dialog: true,
  controls: { list: rows(PlayerRow), boxEmpty: Node, btnRefuse: Button },
}) {
  private applicants: readonly JjcteamApplyInfo[] = [];

  GC_JJCTEAM_APPLY_LIST(applicants: readonly JjcteamApplyInfo[]) {
    this.applicants = applicants;
  }

  protected override init() {
    const { list, btnRefuse } = this.ui;
    list.renderHandler = (row: PlayerRow, _index, { roleBase: role, objList: heroes }: JjcteamApplyInfo) => {
      const actions = [
        { label: '同意', act: () => decide(role.uuid, ACCEPT) },
        { label: '拒绝', act: () => decide(role.uuid, REFUSE) },
      ];
      row.show({ role, heroes, actions });
    };
    once(btnRefuse, () => decide(EVERYBODY, REFUSE));
  }

  protected override draw() {
    const { list, boxEmpty, btnRefuse } = this.ui;
    list.array = this.applicants;
    boxEmpty.visible = !this.applicants.length;
    btnRefuse.visible = !boxEmpty.visible;
  }
}

register({ JjcTeamApplyPanel });
