import { all, once, panel, register, rows, seeFirst } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { TextInput } from '../../../engine/text/TextInput';
import { Button, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { InviteInfo, JjcTeamInfo } from '../../../net/wire/records';
import { PlayerRow } from '../../comp/contest/PlayerRow';
import { sendText } from './sendText';

/** Players who may be asked into the own team. */
export class JjcTeamCallPanel extends panel({
  scene: 'ui/panel/jingji/jjcTeam/JjcTeamCallPanel.scene',
  res: ['ui/com/jjcTeam.atlas', 'ui/cn/jjcTeam.atlas'],
  mask: 0.5,
  dialog: true,
  controls: { txtFind: TextInput, ...all(Button, 'btnFind', 'btnFresh'), list: rows(PlayerRow), boxEmpty: Node },
}) {
  private players: readonly InviteInfo[] = [];

  show(players: readonly InviteInfo[]) {
    this.players = players;
    this.open();
  }

  GC_JJCTEAM_QUERY({ inviteList }: JjcTeamInfo) {
    this.players = inviteList;
  }

  GC_JJCTEAM_FIND_MEMBER(players: readonly InviteInfo[]) {
    this.players = players;
    if (!players.length && this.inStage()) FloatTip.add('查无此人');
  }

  GC_JJCTEAM_MEMBER_REFRESH(players: readonly InviteInfo[]) {
    this.players = players;
  }

  protected override init() {
    const { txtFind, btnFind, btnFresh, list } = this.ui;
    sendText(this, btnFind, txtFind, (name) => MsgSender.CG_JJCTEAM_FIND_MEMBER(name));
    once(btnFresh, () => MsgSender.CG_JJCTEAM_MEMBER_REFRESH());
    list.renderHandler = (row: PlayerRow, _index, { roleBase: role, objList: heroes, isInvite }: InviteInfo) => {
      const act = () => MsgSender.CG_JJCTEAM_INVITE(role.uuid);
      const actions = [{ label: '邀请', act, answer: 'GC_JJCTEAM_QUERY' }] as const;
      row.show({ role, heroes, actions, done: isInvite ? '已邀请' : '' });
    };
  }

  protected override onShow() {
    this.ui.txtFind.text = '';
  }

  protected override draw() {
    const { list, boxEmpty, btnFresh } = this.ui;
    list.array = this.players;
    seeFirst(btnFresh, this.players);
    boxEmpty.visible = !this.players.length;
  }
}

register({ JjcTeamCallPanel });
