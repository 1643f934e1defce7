import { all, controlsIn, getLang, panel, register, rows } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Image, Label } from '../../../engine/ui';
import type { XmwarHallCheckMemberInfo } from '../../../net/wire/records';
import { RoleHead } from '../../comp/role/RoleHead';
import { posts } from '../XmWarState';

const frames: Record<number, string | undefined> = { 1: 'm_frame_zmdi', 2: 'm_frame_zldi' };
const parts = { head: RoleHead, imgPost: Image, ...all(Label, 'txtName', 'txtPower', 'txtPost', 'txtTeams') };

/** Whoever has sent nobody comes first, then by post and power. */
export function byNeed(one: XmwarHallCheckMemberInfo, other: XmwarHallCheckMemberInfo) {
  const hasSent = Number(one.curCnt > 0) - Number(other.curCnt > 0);
  return hasSent || one.post - other.post || other.roleBase.zhandouli - one.roleBase.zhandouli;
}

const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);

/** The clan's members, and how many teams each has sent to the war. */
export class XmWarMemberPanel extends panel({
  scene: 'ui/panel/jingji/xmwar/XmWarMemberPanel.scene',
  res: ['ui/com/xmwar.atlas', 'ui/cn/xmwar.atlas'],
  mask: 0.5,
  dialog: true,
  controls: { list: rows(parts), ...all(Label, 'txtMembers', 'txtTeams') },
}) {
  private members: readonly XmwarHallCheckMemberInfo[] = [];

  GC_XMWAR_HALL_CHECK_MEMBER(members: readonly XmwarHallCheckMemberInfo[]) {
    this.members = [...members].sort(byNeed);
  }

  protected override init() {
    this.ui.list.renderHandler = (row, _index, member: XmwarHallCheckMemberInfo) => {
      const ui = controlsIn(row, parts);
      const { roleBase, post, curCnt, maxCnt } = member;
      const frame = frames[post];
      ui.head.data = roleBase;
      set(ui.txtName, { raw: true, fit: true, text: roleBase.name });
      ui.txtPower.text = roleBase.zhandouli;
      set(ui.txtPost, { text: posts[post] ?? '', color: frame ? '#fff3d6' : '#5f5c56' });
      ui.imgPost.skin = frame ? `ui/com/xmwar/${frame}.png` : '';
      set(ui.txtTeams, { text: `${curCnt}/${maxCnt}`, color: curCnt >= maxCnt ? '#49765f' : '#9b4e41' });
    };
  }

  protected override draw() {
    const { ui, members } = this;
    const sent = members.filter(({ curCnt }) => curCnt > 0).length;
    const [teams, most] = [members.map(({ curCnt }) => curCnt), members.map(({ maxCnt }) => maxCnt)].map(sum);
    ui.txtMembers.text = getLang('已派遣成员：{1}/{2}', [sent, members.length]);
    ui.txtTeams.text = getLang('已派遣队伍：{1}/{2}', [teams, most]);
    ui.list.array = members;
  }
}

register({ XmWarMemberPanel });
