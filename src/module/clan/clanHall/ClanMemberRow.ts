import { all, getLang, once, seeFirst, widget } from '../../../core/screen';
import { font, toClockHMSBefore } from '../../../core/text';
import { RoleData } from '../../../data/RoleData';
import type { Press } from '../../../engine/input';
import { set } from '../../../engine/set';
import { Button, HtmlText, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { RoleBase, UnionApplyMsgInfo, UnionUpdateMemberMsgInfo } from '../../../net/wire/records';
import { RoleHead } from '../../comp/role/RoleHead';
import { postName } from '../clanRules';

const here = { text: '在线', color: '#5a8b79' };
const AWAY = '#9f9c91';

/** The plates that the posts have, and the outline of the text on them. */
const plates: Record<number, { skin: string; strokeColor: string } | undefined> = {
  1: { skin: 'ui/com/clanHall/m_frame_zmdi.png', strokeColor: '#8a4a2e' },
  2: { skin: 'ui/com/clanHall/m_frame_zldi.png', strokeColor: '#3f6a62' },
};

/** A member of the clan, or somebody who wants to become one. */
export class ClanMemberRow extends widget({
  scene: 'client/clan/clanHall/ClanMemberRow.scene',
  controls: {
    head: RoleHead,
    ...all(Label, 'txtName', 'txtPower', 'txtState', 'txtPost'),
    txtGiven: HtmlText,
    imgPost: Image,
    ...all(Node, 'boxMember', 'boxApplicant'),
    ...all(Button, 'btnManage', 'btnRefuse', 'btnAgree'),
  },
}) {
  /** `manage` is what the player may do with him, if anything. */
  showMember(member: UnionUpdateMemberMsgInfo, manage: ((press: Press) => void) | undefined) {
    const { ui } = this;
    const { roleBase, post, lastLogoutTime, livenessDaily: today, livenessSum: ever } = member;
    this.showRole(roleBase, lastLogoutTime <= 0 ? here : { text: toClockHMSBefore(lastLogoutTime), color: AWAY });
    if (roleBase.uuid === RoleData.data?.uuid) ui.txtName.text = getLang('我');
    this.turnTo(ui.boxMember);
    const given = `${font(today, today >= ever ? '#747372' : '#9b4e41')}/${ever}`;
    set(ui.txtGiven, { wordWrap: false, fit: 'whole', html: given });
    const plate = plates[post];
    ui.imgPost.skin = plate?.skin ?? '';
    set(ui.txtPost, {
      text: postName[post] ?? '',
      color: plate ? '#f6ead0' : '#747372',
      stroke: plate ? 3 : 0,
      strokeColor: plate?.strokeColor ?? '',
    });
    set(ui.btnManage, { visible: manage !== undefined, onClick: manage });
  }

  showApplicant({ roleBase, isOnline }: UnionApplyMsgInfo) {
    const { boxApplicant, btnRefuse, btnAgree } = this.ui;
    this.showRole(roleBase, isOnline > 0 ? here : { text: '离线', color: AWAY });
    this.turnTo(boxApplicant);
    // Whoever has his answer leaves the list, and the next ones move up: nobody gets the answer of another.
    for (const button of [btnRefuse, btnAgree]) seeFirst(button, roleBase.uuid);
    const answer = (isAgreed: number) => () => MsgSender.CG_UNION_AGREE_JOIN(roleBase.uuid, isAgreed);
    once(btnRefuse, answer(0), 'GC_UNION_APPLY_MSG', this);
    once(btnAgree, answer(1), 'GC_UNION_APPLY_MSG', this);
  }

  private showRole(role: RoleBase, state: { text: string; color: string }) {
    const { head, txtName, txtPower, txtState } = this.ui;
    head.data = role;
    set(txtName, { raw: true, fit: true, text: role.name });
    txtPower.text = role.zhandouli;
    set(txtState, state);
  }

  private turnTo(box: Node) {
    for (const part of [this.ui.boxMember, this.ui.boxApplicant]) part.visible = part === box;
  }
}
