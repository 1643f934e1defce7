import { all, getLang, once, panel, panels, register } from '../../../core/screen';
import { ShopId } from '../../../core/tables/ShopId';
import { txtNum } from '../../../core/text';
import { SubPanel } from '../../../core/ui/BasePanel';
import { set } from '../../../engine/set';
import { Button, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { PlayerStand } from '../../comp/contest/PlayerStand';
import { PanelLinks } from '../../comp/PanelLinks';
import { inOrder, JjcTeamState } from './JjcTeamState';

const NOBODY = 8005;
/** The title of those who have won. */
const LAURELS = 716_010;
const THIS_SEASON = 0;

function dateOf(seconds: number) {
  const date = new Date(seconds * 1000);
  return [date.getFullYear(), date.getMonth() + 1, date.getDate()].join('/');
}

/** The team that has won the last season. */
export class JjcTeamPanel extends panel(
  {
    scene: 'ui/panel/jingji/jjcTeam/JjcTeamPanel.scene',
    controls: {
      ...all(PlayerStand, 'boxRole1', 'boxRole2', 'boxRole3', 'boxEmpty'),
      ...all(Label, 'txtName', 'txtPower', 'txtTime'),
      boxPower: Node,
      ...all(Button, 'btnShop', 'btnRank', 'btnReward'),
    },
  },
  SubPanel,
) {
  override onRefresh() {
    JjcTeamState.ask();
  }

  protected override init() {
    const { ui } = this;
    once(ui.btnRank, () => MsgSender.CG_JJCTEAM_BOARD_QUERY(THIS_SEASON));
    PanelLinks.bind(ui, {
      btnShop: PanelLinks.toShop(ShopId.TYPE_JJCTEAM),
      btnReward: () => panels.JjcTeamRewardPanel.open(),
    });
  }

  protected override draw() {
    const { ui } = this;
    const { lastTeamData: team, startTime, endTime } = JjcTeamState.info;
    const members = inOrder(team?.detailList ?? []);
    [ui.boxRole1, ui.boxRole2, ui.boxRole3].forEach((stand, index) => {
      const role = members[index]?.roleBase;
      stand.visible = role !== undefined;
      if (role) stand.show(role, { place: index + 1, figure: { jumpsIn: true, title: LAURELS } });
    });
    ui.boxEmpty.visible = !team;
    ui.boxEmpty.show(null, { place: 1, scale: 0.8, figure: { body: NOBODY }, other: { name: '' } });
    set(ui.txtName, { raw: true, fit: true, text: team?.teamName ?? getLang('虚位以待') });
    ui.boxPower.visible = team !== null;
    ui.txtPower.text = txtNum(team?.zhandouli ?? 0);
    ui.txtTime.text = `${dateOf(startTime)}-${dateOf(endTime)}`;
  }
}

register({ JjcTeamPanel });
