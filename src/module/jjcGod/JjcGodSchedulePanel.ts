import { attach } from '../../core/Attach';
import { all, getLang, panel, register, several } from '../../core/screen';
import { getStamp2 } from '../../core/text';
import { SubPanel } from '../../core/ui/BasePanel';
import { MsgSender } from '../../net/MsgSender';
import type { JjcgodScheduleInfo } from '../../net/wire/records';
import { CombatManager } from '../combat/CombatManager';
import { Tab } from '../comp/base/Tab';
import { Bracket } from '../comp/contest/Bracket';
import { PhaseBar } from '../comp/contest/PhaseBar';
import { renew } from '../comp/contest/renew';
import { TabHost, type TabRow } from '../comp/tabs/TabHost';
import { JjcGodState } from './JjcGodState';
import { FINAL, playersOf, thirdOf, videoOf, videoOfThird } from './scheduleRules';

/** Lets the server choose what it shows. */
const ANY = 0;
const MINE = { skin: 'client/com/common/img_gou.png', x: 27, y: -16, scale: 0.7 };

const watch = (videoUuid: string) => (videoUuid ? () => CombatManager.CG_COMBAT_VIDEO_REPEAT(videoUuid, 0) : undefined);

/** The matches of the eight groups and of their winners. */
export class JjcGodSchedulePanel extends panel(
  {
    scene: 'ui/panel/jjcGod/JjcGodSchedulePanel.scene',
    controls: { phase: PhaseBar, ...all(Bracket, 'bracket', 'third'), tab: several(8, Tab), kindTab: several(2, Tab) },
  },
  SubPanel,
) {
  private info: JjcgodScheduleInfo | undefined;
  /** How it stands with the contest, whatever is shown of it. */
  private title = '';
  private end = -1;
  /** Where the player was before he looked at the final. */
  private group = 1;
  private groups!: TabHost;
  private kinds!: TabHost;

  /** What comes as a phase ends doesn't take the player away from what he looks at. */
  GC_JJCGOD_SCHEDULE_QUERY(info: JjcgodScheduleInfo, isUpdate: number) {
    this.title = info.title || (JjcGodState.phases[info.state] ?? '');
    this.end = getStamp2(info.leftTime, 2);
    if (isUpdate === 1 && this.info && this.info.queryType !== info.queryType) return;
    this.info = info;
    if (info.queryType !== FINAL) this.group = info.queryType;
  }

  override onRefresh() {
    this.ask(this.info?.queryType ?? ANY);
  }

  protected override init() {
    const groups = [...'天地玄黄宇宙洪荒'].map((name, index): TabRow => {
      return { label: getLang('{1}组', [name]), ask: () => this.ask(index + 1) };
    });
    this.groups = new TabHost(this.ui.tab, { rows: groups, look: 'darkStrip' });
    const kinds: TabRow[] = [{ ask: () => this.ask(this.group) }, { ask: () => this.ask(FINAL) }];
    this.kinds = new TabHost(this.ui.kindTab, { rows: kinds, look: 'darkStrip' });
  }

  protected override onShow() {
    this.ask(ANY);
  }

  protected override draw() {
    const { ui, info } = this;
    const ask = () => this.ask(this.info?.queryType ?? ANY, 1);
    ui.phase.show(this.title, this.end, { onEnd: () => renew(JjcGodState.TABS, ask) });
    if (!info) return;
    const { queryType, myGroupID } = info;
    const isFinal = queryType === FINAL;
    this.kinds.show(isFinal ? 1 : 0);
    ui.tab.owner.visible = !isFinal;
    if (!isFinal) this.groups.show(queryType - 1);
    for (const [index, tab] of ui.tab.tabs.entries()) attach(tab, 'mine', index === myGroupID - 1 && MINE);
    const look = { queryType: JjcGodState.QUERY };
    const crown = isFinal ? 1 : 8;
    ui.bracket.show(playersOf(info), { ...look, crown, replay: (place) => watch(videoOf(info, place)) });
    ui.third.visible = isFinal;
    if (!isFinal) return;
    ui.third.show(thirdOf(info), { ...look, tree: [2, 2], crown: 3, replay: () => watch(videoOfThird(info)) });
  }

  private ask(queryType: number, isUpdate = 0) {
    MsgSender.CG_JJCGOD_SCHEDULE_QUERY(queryType, isUpdate);
  }
}

register({ JjcGodSchedulePanel });
