import { all, getLang, several, widget } from '../../core/screen';
import { Button, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { RoleBase } from '../../net/wire/records';
import { CombatManager } from '../combat/CombatManager';
import { Tab } from '../comp/base/Tab';
import { Bracket } from '../comp/contest/Bracket';
import { held } from '../comp/contest/bracketRules';
import { TabHost } from '../comp/tabs/TabHost';
import { KingWarFightHelper } from './KingWarFightHelper';
import { FINAL, groupBeside, letterOf, stageOf, standingIn } from './scheduleRules';

/** The tabs: the groups, and the last eight. */
export const GROUPS = 1;
export const LAST_EIGHT = 2;

/** The brackets of a peak tournament. */
export class KingWarFightSchedule extends widget({
  scene: 'ui/panel/kingWarFight/KingWarFightSchedule.scene',
  controls: {
    kindTab: several(2, Tab),
    boxGroup: Node,
    bracket: Bracket,
    ...all(Button, 'btnPrev', 'btnNext'),
    ...all(Label, 'txtGroup', 'txtMine'),
  },
}) {
  /** 0 is the tournament that goes on, 1 the last one. */
  checkType = 0;
  private fenzuID = 1;
  private myZu = 0;
  private players: readonly RoleBase[] = [];
  private vestIDs: readonly number[] = [];
  private tabs!: TabHost;

  /** The stage and its part; before and after the tournament the stage alone. */
  static getTitleName(state: number, round: number) {
    const isOn = state !== KingWarFightHelper.STATE_WAIT && state !== KingWarFightHelper.STATE_END;
    return KingWarFightHelper.getStateName(state) + (isOn ? KingWarFightHelper.getRoundName(round) : '');
  }

  onTabSaicheng(tab: number) {
    this.ask(tab === LAST_EIGHT ? FINAL : 1);
  }

  GC_KINGWAR_GOD_MATCH_SCHEDULE_QUERY(
    group: number,
    players: readonly RoleBase[],
    myGroup: number,
    vestIDs: readonly number[],
  ) {
    this.fenzuID = group;
    this.players = players;
    this.myZu = myGroup;
    this.vestIDs = vestIDs;
    this.redraw();
  }

  /** The part of the stage is over: asks for the same group again. */
  onTimeout() {
    this.ask(this.fenzuID);
  }

  protected override init() {
    const { kindTab, btnPrev, btnNext, txtMine } = this.ui;
    const rows = [GROUPS, LAST_EIGHT].map((tab) => ({ ask: () => this.onTabSaicheng(tab) }));
    this.tabs = new TabHost(kindTab, { rows, look: 'darkStrip' });
    btnPrev.onClick = () => this.ask(groupBeside(this.fenzuID, -1));
    btnNext.onClick = () => this.ask(groupBeside(this.fenzuID, 1));
    txtMine.onClick = () => letterOf(this.myZu) && this.ask(this.myZu);
  }

  protected override draw() {
    const { ui, fenzuID, myZu, vestIDs } = this;
    const players = held(this.players);
    const isFinal = fenzuID === FINAL;
    const mine = letterOf(myZu);
    this.tabs.show(isFinal ? 1 : 0);
    ui.boxGroup.visible = !isFinal;
    ui.txtGroup.text = getLang('{1}组', [letterOf(fenzuID)]);
    ui.txtMine.text = mine ? getLang('我的分组：{1}组', [mine]) : '';
    ui.bracket.show(players, {
      queryType: KingWarFightHelper.QUERY,
      hasOpenLines: true,
      greysLosers: true,
      standing: (place) => standingIn(players, place),
      replay: (place) => () =>
        CombatManager.CG_KINGWAR_GOD_COMBATVIDEO(stageOf(fenzuID, place), vestIDs[place - 8] ?? 0),
    });
  }

  private ask(group: number) {
    MsgSender.CG_KINGWAR_GOD_MATCH_SCHEDULE_QUERY(this.checkType, group);
  }
}
