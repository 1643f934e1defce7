import { countDown } from '../../core/Countdown';
import { all, panel, register, rows } from '../../core/screen';
import { CombatType } from '../../core/tables/CombatType';
import { PanelId } from '../../core/tables/PanelId';
import { endOfPhase } from '../../core/text';
import { set } from '../../engine/set';
import { Button, Label, Node } from '../../engine/ui';
import type { JjcgodMymatchInfo, RoleBase } from '../../net/wire/records';
import { CombatManager } from '../combat/CombatManager';
import { showPlayer } from '../combat/end/duels';
import { RoleHead } from '../comp/role/RoleHead';
import { JjcGodMyGameItem } from './JjcGodMyGameItem';
import { JjcGodState } from './JjcGodState';

/** The player's matches in the god arena. */
export class JjcGodMyGamePanel extends panel({
  scene: 'ui/panel/jjcGod/JjcGodMyGamePanel.scene',
  mask: 0.6,
  dialog: true,
  controls: {
    head: RoleHead,
    list: rows(JjcGodMyGameItem),
    boxOut: Node,
    ...all(Label, 'txtName', 'txtPower', 'txtState', 'txtTime', 'txtTip'),
    btnTeam: Button,
  },
}) {
  private role: RoleBase | undefined;
  private matches: readonly JjcgodMymatchInfo[] = [];
  private title = '';
  private tip = '';
  private end = -1;

  GC_JJCGOD_MYMATCH_QUERY(
    _state: number,
    title: string,
    leftTime: number,
    role: RoleBase,
    matches: readonly JjcgodMymatchInfo[],
    tip: string,
  ) {
    this.role = role;
    this.matches = matches;
    this.title = title;
    this.tip = tip;
    this.end = endOfPhase(leftTime, 1);
  }

  override onRefresh() {
    this.ask();
  }

  protected override init() {
    const { list, head, btnTeam } = this.ui;
    head.queryType = JjcGodState.QUERY;
    list.renderHandler = (row: JjcGodMyGameItem, _index, match: JjcgodMymatchInfo) => row.setData(match, this.role);
    btnTeam.onClick = () => CombatManager.ready(CombatType.COMBAT_TYPE61, '', 1);
  }

  protected override draw() {
    const { ui, role, tip } = this;
    const isOut = tip !== '';
    showPlayer(role, ui.head, ui.txtName, ui.txtPower);
    ui.list.array = [...this.matches].reverse();
    ui.boxOut.visible = isOut;
    set(ui.txtTip, { text: tip });
    set(ui.txtState, { text: isOut ? '' : this.title });
    countDown(ui.txtTime, isOut ? -1 : this.end, { text: '剩余时间：{1}', onEnd: () => this.ask() });
  }

  private ask() {
    CombatManager.CG_PANEL_OPEN(PanelId.PANEL_ID_2237, '');
  }
}

register({ JjcGodMyGamePanel });
