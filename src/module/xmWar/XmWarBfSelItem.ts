import { countDown } from '../../core/Countdown';
import { all, getLang, widget } from '../../core/screen';
import { set } from '../../engine/set';
import { Label, Node } from '../../engine/ui';
import type { XmwarMemberInfo } from '../../net/wire/records';
import { showLineUp } from '../comp/contest/showLineUp';
import { HeroTeam } from '../comp/head/HeroTeam';
import { RoleHead } from '../comp/role/RoleHead';

/** A team of the clan. */
export class XmWarBfSelItem extends widget({
  scene: 'ui/panel/jingji/xmwar/map/XmWarBfSelItem.scene',
  controls: { head: RoleHead, team: HeroTeam, ...all(Label, 'txtName', 'txtPower', 'txtState'), imgOn: Node },
}) {
  private member: XmwarMemberInfo | undefined;
  private reviveEnd = -1;
  private isSelected = false;

  /** `reviveEnd` is in ms, -1 for none. */
  setData(member: XmwarMemberInfo, reviveEnd: number, isSelected = false) {
    this.member = member;
    this.reviveEnd = reviveEnd;
    this.isSelected = isSelected;
    this.redraw();
  }

  protected override draw() {
    const { ui, member } = this;
    if (!member) return;
    const { roleBase, heroList, cityID, cityName } = member;
    ui.head.data = roleBase;
    set(ui.txtName, { raw: true, fit: true, text: roleBase?.name ?? '' });
    ui.txtPower.text = String(roleBase?.zhandouli ?? 0);
    showLineUp(ui.team, heroList);
    ui.imgOn.visible = this.isSelected;
    countDown(ui.txtState, this.reviveEnd, { text: '复活中:{1}' });
    const isReviving = this.reviveEnd > Date.now();
    ui.txtState.color = isReviving ? '#9b4e41' : '#508769';
    if (!isReviving && cityID) ui.txtState.text = getLang('已布防:{1}', [cityName]);
  }
}
