import { attach } from '../../../core/Attach';
import { all, panel, register, several } from '../../../core/screen';
import { endOfPhase } from '../../../core/text';
import { SubPanel } from '../../../core/ui/BasePanel';
import { Button, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { RoleBase, SanjietopStateInfo } from '../../../net/wire/records';
import { CombatManager } from '../../combat/CombatManager';
import { Tab } from '../../comp/base/Tab';
import { Bracket } from '../../comp/contest/Bracket';
import { held, type Tree } from '../../comp/contest/bracketRules';
import { PhaseBar } from '../../comp/contest/PhaseBar';
import { TabHost } from '../../comp/tabs/TabHost';
import { CAMPS, campIcon, stageTitle, zoneFrame, zoneOf } from './zones';

/** The winners of the first and the third match meet, and those of the second and the fourth. */
const crosswise: Tree = [8, 8, 9, 9, 10, 10, 11, 11, 12, 13, 12, 13, 14, 14];
/** Lets the server choose the zone. */
const ANY = 0;

/** Who has beaten whom in each zone. */
export class SanjieTopTab2 extends panel(
  {
    scene: 'ui/panel/jingji/sanjieTop/SanjieTopTab2.scene',
    controls: {
      phase: PhaseBar,
      bracket: Bracket,
      tab: several(CAMPS.length, Tab),
      boxTitle: Node,
      ...all(Image, 'imgZone', 'imgCamp'),
      txtZone: Label,
    },
  },
  SubPanel,
) {
  private camp = ANY;
  private state: SanjietopStateInfo | undefined;
  private end = -1;
  private roles: readonly RoleBase[] = [];
  private vestIDs: readonly string[] = [];
  private tabs!: TabHost;

  GC_SANJIETOP_SCHEDULE_QUERY(camp: number, state: SanjietopStateInfo, roles: readonly RoleBase[], vestIDs: string) {
    this.camp = camp;
    this.state = state;
    this.end = endOfPhase(state.leftTime, 1);
    this.roles = roles;
    this.vestIDs = vestIDs ? vestIDs.split('|') : [];
  }

  protected override init() {
    const rows = CAMPS.map((camp) => ({ label: zoneOf(camp).name, ask: () => this.ask(camp) }));
    this.tabs = new TabHost(this.ui.tab, { rows, look: 'zone' });
  }

  protected override onShow() {
    this.state = undefined;
    this.ask(ANY);
  }

  protected override draw() {
    const { ui, state, camp } = this;
    for (const part of [ui.phase, ui.bracket]) part.visible = state !== undefined;
    if (!state) return;
    ui.phase.show(stageTitle(state), this.end, { onEnd: () => this.ask(this.camp) });
    this.tabs.show(CAMPS.indexOf(camp));
    const tab = ui.tab.tabs[CAMPS.indexOf(camp)];
    if (tab instanceof Button || tab instanceof Image) tab.skin = `ui/com/sanjieTop/s_tab_yeqiandi${camp}.png`;
    ui.imgZone.skin = zoneFrame(camp);
    ui.imgCamp.skin = campIcon(camp);
    ui.txtZone.text = zoneOf(camp).title;
    attach(ui.boxTitle, 'title', { effect: zoneOf(camp).effect, x: 0, y: 0, scale: 0.42 });
    ui.bracket.show(held(this.roles), {
      tree: crosswise,
      hasOpenLines: true,
      greysLosers: true,
      replay: (place) => this.replayOf(this.vestIDs[place - 8]),
    });
  }

  private replayOf(vestID: string | undefined) {
    return vestID ? () => CombatManager.watch(() => MsgSender.CG_SANJIETOP_COMBATVIDEO(vestID)) : undefined;
  }

  private ask(camp: number) {
    MsgSender.CG_SANJIETOP_SCHEDULE_QUERY(camp);
  }
}

register({ SanjieTopTab2 });
