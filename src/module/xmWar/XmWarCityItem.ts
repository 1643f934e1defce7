import { all, once, panels, widget } from '../../core/screen';
import { CombatType } from '../../core/tables/CombatType';
import { txtNum } from '../../core/text';
import { set } from '../../engine/set';
import { Button, Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { XmwarCityInfo, XmwarMemberInfo } from '../../net/wire/records';
import { challenge } from '../comp/contest/challenge';
import { RoleHead } from '../comp/role/RoleHead';
import { DEPLOYMENT, isTarget, sideColors, thirdSide, XmWarState } from './XmWarState';

const flagOf = (side: number) => `ui/com/xmwar/xxmzzs_icon_qizi${side}.png`;

/** A place for a team in a city. */
export class XmWarCityItem extends widget({
  scene: 'ui/panel/jingji/xmwar/map/XmWarCityItem.scene',
  controls: {
    head: RoleHead,
    ...all(Node, 'boxTeam', 'boxFlags'),
    ...all(Label, 'txtEmpty', 'txtName', 'txtPower', 'txtWon1', 'txtWon2'),
    ...all(Image, 'imgFlag1', 'imgFlag2', 'imgStar1', 'imgStar2', 'imgStar3', 'imgStar4', 'imgStar5'),
    btnAct: Button,
  },
}) {
  private city: XmwarCityInfo | undefined;
  private member: XmwarMemberInfo | undefined;

  setData(city: XmwarCityInfo, member: XmwarMemberInfo | undefined) {
    this.city = city;
    this.member = member;
    this.redraw();
  }

  protected override draw() {
    const { ui, city, member } = this;
    if (!city) return;
    ui.boxTeam.visible = member !== undefined;
    ui.txtEmpty.visible = !member;
    ui.txtEmpty.text = XmWarState.STATE === DEPLOYMENT ? '待布防' : '待驻守';
    this.onClick = member ? undefined : () => panels.XmWarBfSelPanel.show(city.id);
    if (!member) return;
    ui.head.data = member.roleBase;
    set(ui.txtName, { raw: true, fit: true, text: member.roleBase?.name ?? '' });
    ui.txtPower.text = txtNum(member.roleBase?.zhandouli ?? 0);
    const canFight = isTarget(city);
    ui.boxFlags.visible = canFight;
    ui.btnAct.label = canFight ? '进攻' : '移除';
    ui.btnAct.visible = !canFight || !member.pos;
    if (canFight) this.drawFight(city, member);
    else once(ui.btnAct, () => this.remove(city.id, member));
  }

  /** The same message would bring the team back: the button waits until the city has been seen without it. */
  private remove(city: number, { uuid, teamIndex }: XmwarMemberInfo) {
    MsgSender.CG_XMWAR_MEMBER_ON(uuid, teamIndex, city);
    MsgSender.CG_XMWAR_CITY_QUERY(city);
  }

  private drawFight(city: XmwarCityInfo, { uuid, teamIndex, roleBase, pos, pilao }: XmwarMemberInfo) {
    const { ui } = this;
    const sides = [XmWarState.MYPOS, thirdSide(city.pos)];
    for (const [index, side] of sides.entries()) {
      [ui.imgFlag1, ui.imgFlag2][index].skin = flagOf(side);
      const look = { text: pos === side ? '胜' : '', stroke: 2, strokeColor: sideColors[side] };
      set([ui.txtWon1, ui.txtWon2][index], look);
    }
    const stars = [ui.imgStar1, ui.imgStar2, ui.imgStar3, ui.imgStar4, ui.imgStar5];
    for (const [index, star] of stars.entries()) star.visible = index < pilao;
    const parameter = [city.id, uuid, roleBase?.svrIndex ?? 0, teamIndex].join('|');
    const place = this.parent ?? this;
    ui.btnAct.onClick = () => challenge(place, CombatType.COMBAT_TYPE69, parameter, panels.XmWarCityPanel.isQuick);
  }
}
