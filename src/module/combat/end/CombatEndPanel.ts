import { attach } from '../../../core/Attach';
import { enter } from '../../../core/Entrance';
import { SoundManager } from '../../../core/SoundManager';
import { hold, once, panel, panels, register } from '../../../core/screen';
import { CombatType } from '../../../core/tables/CombatType';
import { GuideEvent } from '../../../core/tables/GuideEvent';
import { PanelId } from '../../../core/tables/PanelId';
import { UpCheckType } from '../../../core/tables/UpCheckType';
import { frame } from '../../../engine/frame';
import { timers } from '../../../engine/timers';
import type { Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { CombatFinishInfo, DropShowItem } from '../../../net/wire/records';
import { GuideManager } from '../../guide/GuideManager';
import { CombatManager } from '../CombatManager';
import { AT_ONCE } from '../CombatPlayer';
import { AutoNext } from './AutoNext';
import { EndScene } from './EndScene';
import { frameControls, showButtons, showTitle } from './endFrame';
import { areas, layoutControls, layouts } from './layouts';
import { Outcome } from './Outcome';
import { rewardControls, showRewards } from './rewards';
import type { Shown } from './Shown';

const { COMBAT_TYPE1, COMBAT_TYPE2, COMBAT_TYPE7, COMBAT_TYPE33, COMBAT_TYPE60 } = CombatType;

const WON_SOUND = 122;
const LOST_SOUND = 123;

const WITHOUT_PANEL = 0;
const LAST_GUIDE = 2000;
const GUIDE_MS = 1500;

const FADE_MS = 150;
const AREA_WAIT = 250;
const REWARD_WAIT = 400;

/** Tells the server that the countdown has pressed the button. */
const BY_ITSELF = '|1';

/** What a fight has come to, and where the player goes from there. */
export class CombatEndPanel extends panel({
  scene: 'ui/panel/combat/CombatEndPanel.scene',
  res: ['ui/com/combatEnd.atlas', 'ui/com/combatEnd/bg0.jpg', 'ui/com/combatEnd/bg1.jpg'],
  name: 'combatEnd',
  mask: 0.5,
  full: true,
  controls: {
    ...frameControls,
    ...rewardControls,
    ...layoutControls,
  },
}) {
  /** The fight played in the background: so do those that follow it. */
  backstage = false;
  /** What the spring boss can drop. */
  dropList: readonly DropShowItem[] = [];

  private outcome!: Outcome;
  private flag = 0;
  private endScene!: EndScene;
  /** Where the scene has them. */
  private readonly places = { title: 0, bottom: 0 };
  private autoNext!: AutoNext;

  /** Later steps of the tutorial go on without a result. */
  get isUnwanted() {
    return (GuideManager.data?.id ?? 0) > LAST_GUIDE;
  }

  /** Shows a result, also in place of another one. `onClose` runs when the player has left it. */
  override open(data: CombatFinishInfo, combatType: number, flag: number, onClose?: () => void) {
    if (this.isUnwanted) return;
    this.outcome = new Outcome(data, combatType);
    this.flag = flag;
    if (data.showType === WITHOUT_PANEL) {
      this.report();
      this.close();
      return;
    }
    this.closeCallback = onClose;
    super.open();
  }

  /** Leaves the fight. */
  end() {
    if (this.flag !== AT_ONCE) this.report();
    this.close();
  }

  /** The fight must end for the server, too, if its result can't be shown, and the tutorial go on. */
  override onErr() {
    super.onErr();
    if (this.flag !== AT_ONCE) this.report();
    GuideManager.check(GuideEvent.COMBAT_END_OPEN);
  }

  GC_SPRING_BOSS_FIGHT_INFO(dropList: readonly DropShowItem[]) {
    if (!this.inStage()) this.dropList = dropList;
  }

  protected override init() {
    const { ui } = this;
    this.endScene = new EndScene(ui.bg);
    this.autoNext = new AutoNext(
      ui.btnNextCopy,
      () => this.goOnByItself(),
      () => GuideManager.holdsPlayer(),
    );
    this.places.title = ui.spTitle.y;
    this.places.bottom = ui.boxBottom.x;
    ui.btnClose.onClick = () => this.end();
    ui.btnBackTo.onClick = () => this.goBack();
    once(ui.btnNextCopy, () => this.goNext(), 'GC_COMBAT_READY');
    ui.btnOverview.onClick = () => this.showStatistics();
    ui.btnClose2.onClick = () => this.fightAgain();
    ui.btnConfirm.onClick = () => this.claim();
    ui.btnCall.onClick = () => this.leaveFor(PanelId.PANEL_ID_1004);
    ui.btnHeroUp.onClick = () => this.leaveFor(PanelId.PANEL_ID_1007);
    ui.btnEquip.onClick = () => this.leaveFor(PanelId.PANEL_ID_1039);
  }

  protected override onShow() {
    // Another result may have been shown until now.
    timers.clearAll(this);
    this.autoNext.stop();
    this.backstage = CombatManager.backstage;
    CombatManager.backstage = false;
    this.showContent();
    this.endScene.show(this.outcome);
    SoundManager.saveMusic();
    SoundManager.endMusic();
    SoundManager.stopCurSound();
    SoundManager.playSound(this.outcome.hasWon ? WON_SOUND : LOST_SOUND);
    timers.once(GUIDE_MS, this, () => GuideManager.check(GuideEvent.COMBAT_END_OPEN), { key: 'guide' });
  }

  protected override onClose() {
    this.autoNext.stop();
    this.endScene.clear();
    attach(this.ui.spChenghao, 'title', null);
    SoundManager.stopCurSound();
    SoundManager.playRecordMusic();
    GuideManager.check(GuideEvent.COMBAT_END_CLOSE);
  }

  // Content

  private showContent() {
    const { ui, outcome } = this;
    const { data, delay } = outcome;
    for (const area of areas) ui[area].visible = false;
    const shown: Shown = layouts[data.showType]?.(ui, outcome) ?? { title: '' };
    showTitle(ui, outcome, shown, this.places.title);
    showButtons(ui, outcome, shown, this.places.bottom);
    ui.btnOverview.visible = this.flag === 0 || data.videoUuid !== '';
    const reward = showRewards(ui, outcome, shown);
    for (const area of [...(shown.areas ?? []), shown.late]) if (area) area.visible = true;
    ui.boxContent.visible = false;
    timers.once(delay, this, () => this.begin(shown), { key: 'content' });
    for (const part of [ui.spTitle, ui.boxBottom]) fadeIn(part, delay);
    for (const area of shown.areas ?? []) fadeIn(area, delay + AREA_WAIT);
    for (const part of [shown.late, reward]) if (part) fadeIn(part, delay + REWARD_WAIT);
    if (shown.countsDown) this.autoNext.start(outcome.combatType === COMBAT_TYPE1);
  }

  private begin({ move, lift }: Shown) {
    const { btnOverview, boxContent } = this.ui;
    boxContent.visible = true;
    if (lift) this.endScene.makeRoom();
    if (btnOverview.visible) panels.CombatEndDetail.prepare();
    if (!move) return;
    const begun = frame.now;
    const step = () => move(frame.now - begun) && timers.clear(this, 'move');
    timers.everyFrames(1, this, step, { key: 'move' });
  }

  // Ways out

  private report() {
    const { combatType } = this.outcome;
    CombatManager.reportEnd(combatType);
    CombatManager.hidden();
    panels.LeaderUpPanel.checkUp(UpCheckType.COMBAT);
  }

  /** To where the fight was begun, or up the same tower again. */
  private goBack() {
    const { backstage } = this;
    const { combatType, data, hasWon } = this.outcome;
    this.end();
    if (combatType === COMBAT_TYPE33 && !hasWon) {
      panels.CombatReady.show(COMBAT_TYPE33, '', 0, backstage);
      panels.CombatPanel.close();
      return;
    }
    const isThere = combatType === COMBAT_TYPE2 && panels.JiuTianPanel.inStage();
    if (!isThere) MsgSender.CG_PANEL_OPEN(data.retPanelID, '');
  }

  /** The preparation of the next fight opens above this panel, which goes when that begins. */
  private goNext(suffix = '') {
    const { combatType, data, fields } = this.outcome;
    const ways: Record<number, string> = { [COMBAT_TYPE1]: '1', [COMBAT_TYPE7]: data.endParam };
    this.autoNext.stop();
    panels.CombatPanel.close();
    panels.CombatReady.show(combatType, ways[combatType] ?? (fields[4] ?? '') + suffix, 0, this.backstage);
  }

  private leaveFor(panelID: number) {
    this.end();
    MsgSender.CG_PANEL_OPEN(panelID, '');
  }

  private fightAgain() {
    this.end();
    panels.CombatReady.show(COMBAT_TYPE60, '', 0);
  }

  private claim() {
    MsgSender.CG_SPRING_BOSS_GET_FIGHT_REWARD();
    this.end();
  }

  private goOnByItself() {
    // A replay has just begun.
    if (CombatManager.combatData) return;
    this.goNext(BY_ITSELF);
    hold(this.ui.btnNextCopy, 'GC_COMBAT_READY');
  }

  /** The next fight waits as long as the player looks at the numbers. */
  private showStatistics() {
    const { teamList, atkRoleBases, defRoleBases, videoUuid } = this.outcome.data;
    panels.CombatEndDetail.open(teamList, atkRoleBases, defRoleBases, videoUuid, this.autoNext.pause());
  }
}

function fadeIn(part: Node, wait: number) {
  enter(part, { alpha: 0 }, { wait, ms: FADE_MS, alpha: 1 });
}

register({ CombatEndPanel });
