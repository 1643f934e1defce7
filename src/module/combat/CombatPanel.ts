import { Global } from '../../core/Global';
import { Area, all, panel, panels, register } from '../../core/screen';
import { CombatType } from '../../core/tables/CombatType';
import { MenuTab } from '../../core/tables/MenuTab';
import { toClockMS } from '../../core/text';
import { FloatTip } from '../../core/ui/FloatTip';
import { frame } from '../../engine/frame';
import type { ColorMatrix } from '../../engine/looks';
import { timers } from '../../engine/timers';
import { tweens } from '../../engine/tweens';
import { Button, Label, type Node } from '../../engine/ui';
import type { ServerFields } from '../../net/wire/messages';
import type { QingshiInfo } from '../../net/wire/records';
import type { CombatData } from './CombatManager';
import { CombatObj } from './CombatObj';
import { CombatPlayer } from './CombatPlayer';
import { CombatTimer } from './CombatTimer';
import { BossBar, bossControls } from './hud/BossBar';
import { canSkip, skipRefusal } from './hud/hudRules';
import { PetBars, petControls } from './hud/PetBars';
import { player, SpeedButton } from './hud/SpeedButton';
import { drawTeamMarks, teamControls } from './hud/TeamMarks';
import { WaitingHelpers } from './hud/WaitingHelpers';
import { buffsOf, drawWave, type Wave, waveControls } from './hud/WaveHeader';
import type { RoleActor } from './RoleActor';

const SKIP_WAIT = 1000;
const SOON = 50;

/** What lies over the stage of a fight: its time, the boss's health, pets, speed and skip. */
export class CombatPanel extends panel({
  scene: 'ui/panel/combat/Combat.scene',
  res: ['ui/cn/combat.atlas', 'ui/com/combat.atlas', 'ui/panel/combat/BloodBar.prefab'],
  name: 'combat',
  controls: {
    txtTime: Label,
    txtTip: Label,
    txtTeamLabel: Label,
    btnSpeed: Button,
    btnBack: Button,
    ...petControls,
    ...all(Area, 'spZhuZhen1_1', 'spZhuZhen1_2', 'spZhuZhen2_1', 'spZhuZhen2_2'),
    ...bossControls,
    ...teamControls,
    ...waveControls,
  },
}) {
  data: CombatData | undefined;
  /** In seconds; 0 while no fight is shown. */
  allTime = 0;
  lastTime = -1;
  /** When the skip button was last pressed. */
  stampBtnCD = Number.NEGATIVE_INFINITY;
  teamResultVisible = false;
  roundResultVisible = false;
  /** The result of the waves, for the panel that follows. */
  qingshiArgs2: ServerFields['GC_QINGSHI_FINISH'] | undefined;

  private qingshiArgs: Wave | undefined;
  private bossBar: BossBar | undefined;
  private helpers: WaitingHelpers | undefined;
  private petBars: PetBars | undefined;
  private speedButton: SpeedButton | undefined;

  constructor() {
    super();
    this.mouseThrough = true;
  }

  /** Shows a fight. One in the background is only prepared, without the panel on the stage. */
  show(data: CombatData, open = true) {
    this.data = data;
    // What opens the fight shows even while the panel itself is still loading.
    CombatPlayer.ui = this;
    if (!open) {
      if (this.isReady) this.begin();
      return;
    }
    // The header of a wave comes before its fight.
    const { qingshiArgs } = this;
    if (this.inStage()) this.close();
    this.qingshiArgs = qingshiArgs;
    this.open();
  }

  resume() {
    if (this.data) this.show(this.data);
  }

  // Every 30 ms

  override update() {
    super.update();
    if (this.inStage()) this.refresh();
  }

  refresh() {
    const second = Math.floor(Math.max(CombatTimer.time, 0) / 1000);
    const left = this.allTime - second;
    if (this.allTime && second !== this.lastTime && left >= 0) {
      this.ui.txtTime.text = toClockMS(left);
      this.lastTime = second;
      this.petBars?.draw(second);
    }
    this.bossBar?.update();
  }

  // From the record

  speedPetBar(side: number, seconds: number) {
    this.petBars?.add(side, seconds);
  }

  /** A waiting hero enters the field. */
  refreshBackUp(role: RoleActor) {
    this.helpers?.leave(role.objID);
  }

  setFilter(filters: readonly ColorMatrix[] | null) {
    this.helpers?.setFilter(filters);
  }

  addChildUI(child: Node, index = -1) {
    if (index < 0) this.addChild(child);
    else this.addChildAt(child, index);
  }

  // Teams

  showTeamResult(hasTeams: boolean) {
    this.teamResultVisible = hasTeams;
    this.roundResultVisible = false;
    if (this.inStage()) this.drawTeams();
  }

  showRoundResult(hasRounds: boolean) {
    this.roundResultVisible = hasRounds;
    this.teamResultVisible = false;
    if (this.inStage()) this.drawTeams();
  }

  showNormalResult() {
    this.teamResultVisible = false;
    this.roundResultVisible = false;
  }

  showTeamLabel(_team: number) {}

  hideTeamLabel() {
    if (this.isReady) this.ui.txtTeamLabel.visible = false;
  }

  // Waves

  GC_QINGSHI_START(...wave: Wave) {
    this.qingshiArgs = wave;
    const { QingshiBuffList } = panels;
    if (QingshiBuffList.inStage()) QingshiBuffList.showList(buffsOf(wave));
    if (this.inStage()) drawWave(this.ui, wave);
  }

  GC_QINGSHI_FINISH(waves: number, waveCnt: number, info: QingshiInfo, lv: number) {
    this.qingshiArgs2 = { waves, waveCnt, info, lv };
  }

  // Buttons

  onBtnSpeed() {
    this.speedButton?.press();
  }

  onBtnBack() {
    const { data } = this;
    if (!data || frame.now - this.stampBtnCD < SKIP_WAIT) return;
    this.stampBtnCD = frame.now;
    const { isQuick, quickCond, bossObjID } = data;
    if (Global.IS_TISHEN || canSkip(isQuick, quickCond, player())) this.skip();
    else FloatTip.add(skipRefusal(quickCond!, bossObjID !== 0));
  }

  /** Whoever is in a hurry may press before the first blow. */
  private skip() {
    if (CombatPlayer.isInCombat) CombatPlayer.onEnd();
    else timers.once(SOON, this, this.skip);
  }

  protected override init() {
    const { ui } = this;
    this.body!.mouseThrough = true;
    this.bossBar = new BossBar(ui);
    this.petBars = new PetBars(ui);
    this.speedButton = new SpeedButton(ui.btnSpeed);
    const { spZhuZhen1_1, spZhuZhen1_2, spZhuZhen2_1, spZhuZhen2_2 } = ui;
    this.helpers = new WaitingHelpers([spZhuZhen1_1, spZhuZhen1_2, spZhuZhen2_1, spZhuZhen2_2]);
    ui.btnSpeed.onClick = () => this.onBtnSpeed();
    ui.btnBack.onClick = () => this.onBtnBack();
    ui.btnWaveBuff.onClick = () => panels.QingshiBuffList.open(buffsOf(this.qingshiArgs));
  }

  protected override onShow() {
    this.begin();
  }

  protected override onClose() {
    this.allTime = 0;
    this.qingshiArgs = undefined;
    this.bossBar?.clear();
    this.helpers?.clear();
    this.speedButton?.clear();
    tweens.stop(this.ui.txtWave);
  }

  /** Shows the fight from its beginning. */
  private begin() {
    const { data, ui } = this;
    if (!data) return;
    this.lastTime = -1;
    this.stampBtnCD = Number.NEGATIVE_INFINITY;
    this.allTime = data.maxTime;
    this.speedButton?.draw();
    this.showBoss(data);
    ui.txtTeamLabel.visible = false;
    ui.txtTip.text = data.combatTip;
    this.drawTeams();
    ui.btnBack.visible = data.isQuick !== 0;
    this.petBars?.show(data.objPet, data.enemysPet);
    this.refresh();
    this.drawWaves(data);
    if (this.inStage()) panels.MenuBar.show(MenuTab.YOULI, this);
    this.helpers?.show(data.objList);
  }

  private showBoss({ bossObjID, bossHpCnt, objList }: CombatData) {
    const boss = bossObjID ? CombatObj.getObjByID(bossObjID) : undefined;
    this.bossBar?.show(boss, bossHpCnt, objList.find(({ objID }) => objID === bossObjID)?.body);
  }

  private drawTeams() {
    const { finishData, teamIndex } = CombatPlayer;
    this.ui.boxTeams.visible = false;
    if (this.teamResultVisible && finishData) drawTeamMarks(this.ui, finishData.teamList, teamIndex);
  }

  private drawWaves({ combatType }: CombatData) {
    const { ui, qingshiArgs } = this;
    if (combatType === CombatType.COMBAT_TYPE58 && qingshiArgs) drawWave(ui, qingshiArgs);
    else for (const part of [ui.boxWave, ui.btnWaveBuff]) part.visible = false;
    if (panels.QingshiBuffList.inStage()) panels.QingshiBuffList.reshow();
  }
}

register({ CombatPanel });
