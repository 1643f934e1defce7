import { Area, all, getLang, widget } from '../../../core/screen';
import { txtNum } from '../../../core/text';
import { FloatTip } from '../../../core/ui/FloatTip';
import { set } from '../../../engine/set';
import { Button, Image, Label, Node } from '../../../engine/ui';
import type { TeamDetail } from '../../../net/wire/records';
import { showLineUp } from '../../comp/contest/showLineUp';
import { HeroTeam } from '../../comp/head/HeroTeam';
import { RoleHead } from '../../comp/role/RoleHead';
import { SIGNED_UP } from './JjcTeamState';
import { operate } from './operate';

/** The places of a team, in the order in which they fight. */
const places = [
  { text: '第一场出战', skin: 'cheng', color: '#f4e1a9', strokeColor: '#ab7533' },
  { text: '第二场出战', skin: 'zi', color: '#f3eee0', strokeColor: '#6c5e8a' },
  { text: '第三场出战', skin: 'lan', color: '#f1ecdf', strokeColor: '#6784a9' },
];
/** The place that other teams can't look into. */
const HIDDEN = 2;

/** What the captain does with a member. */
const kick = { operation: 1, title: '踢出队员', question: () => getLang('是否将该队员踢出战队？') };
const handOver = { operation: 2, title: '转让队长', question: () => getLang('是否将队长职位转让给该队员？') };

interface Viewer {
  isMaster: boolean;
  /** How it stands with the team. */
  state: number;
  /** Looks for somebody who may take an empty place. */
  invite?: () => void;
}

/** A place of the own team, and whoever holds it. */
export class JjcTeamHallItem extends widget({
  scene: 'ui/panel/jingji/jjcTeam/JjcTeamHallItem.scene',
  controls: {
    head: RoleHead,
    ...all(Label, 'txtName', 'txtPower', 'txtSlot', 'txtCall'),
    imgEmpty: Area,
    ...all(Node, 'boxMember', 'imgCaptain', 'btnDrag'),
    imgSlot: Image,
    team: HeroTeam,
    ...all(Button, 'btnKick', 'btnHand', 'btnInfo'),
  },
}) {
  private member: TeamDetail | undefined;
  private slot = 0;
  private viewer: Viewer = { isMaster: false, state: 0 };

  show(member: TeamDetail | undefined, slot: number, viewer: Viewer) {
    this.member = member;
    this.slot = slot;
    this.viewer = viewer;
    this.redraw();
  }

  protected override init() {
    const { ui } = this;
    ui.btnInfo.onClick = () => FloatTip.add('其他战队无法预览该队友的战力和出战阵容');
    const uuidOf = () => this.member?.roleBase.uuid ?? '';
    operate(ui.btnKick, kick, uuidOf);
    operate(ui.btnHand, handOver, uuidOf);
    for (const part of [ui.imgEmpty, ui.txtCall]) part.onClick = () => this.viewer.invite?.();
  }

  protected override draw() {
    const { ui, member, slot, viewer } = this;
    const { skin, ...look } = places[slot];
    set(ui.txtSlot, look);
    ui.imgSlot.skin = `ui/com/jjcTeam/j_frame_${skin}.png`;
    ui.btnInfo.visible = slot === HIDDEN;
    ui.boxMember.visible = member !== undefined;
    ui.imgEmpty.visible = !member;
    ui.btnDrag.visible = member !== undefined;
    ui.txtCall.visible = !member && viewer.isMaster;
    ui.head.data = member?.roleBase ?? null;
    set(ui.txtName, { raw: true, fit: true, text: member?.roleBase.name ?? '' });
    ui.txtPower.text = txtNum(member?.roleBase.zhandouli ?? 0);
    ui.imgCaptain.visible = Boolean(member?.isMaster);
    showLineUp(ui.team, member?.objList ?? []);
    const isOther = viewer.isMaster && member !== undefined && !member.isMaster;
    ui.btnKick.visible = isOther && viewer.state !== SIGNED_UP;
    ui.btnHand.visible = isOther;
  }
}
