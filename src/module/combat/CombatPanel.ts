import type { EffectActor } from '../../core/actor/EffectActor';
import { setBarWidth, setBarWidthRight } from '../../core/display/bar';
import { Global } from '../../core/Global';
import { panel, panels, register } from '../../core/panel';
import { CombatType } from '../../core/tables/CombatType';
import { MenuTab } from '../../core/tables/MenuTab';
import { toClockMS } from '../../core/text';
import { BasePanel } from '../../core/ui/BasePanel';
import { all } from '../../core/ui/controls';
import { FloatTip } from '../../core/ui/FloatTip';
import { RoleData } from '../../data/RoleData';
import { Button } from '../../engine/controls/Button';
import { frame } from '../../engine/frame';
import { Image } from '../../engine/Image';
import { Node } from '../../engine/node';
import { Label } from '../../engine/text/Label';
import { tweens } from '../../engine/tweens';
import { MsgSender } from '../../net/MsgSender';
import type { ServerFields } from '../../net/wire/messages';
import type { PetIcon } from '../../net/wire/records';
import type { CombatData } from './CombatManager';
import { CombatObj } from './CombatObj';
import { CombatPlayer } from './CombatPlayer';
import { CombatTimer } from './CombatTimer';
import { CPetHead } from './CPetHead';
import { BossBar, bossControls } from './hud/BossBar';
import * as rules from './hud/hudRules';
import { drawTeamMarks, teamControls } from './hud/TeamMarks';
import { WaitingHelpers } from './hud/WaitingHelpers';
import { drawWave, type Wave, waveControls } from './hud/WaveHeader';
import type { RoleActor } from './RoleActor';

const PETS = [1, 2, 3, 4] as const;
const SKIP_WAIT = 1000;
const SPEED_HINT = 600030;
/** Has a speed of its own. */
const OVERVIEW_SCENE = 14;

const petHeads = (side: 1 | 2) => all(CPetHead, ...PETS.map((place) => `pet${side}_${place}` as const));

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
    ...all(Node, 'boxPet1', 'boxPet2'),
    ...all(Image, 'imgPet1', 'imgPet2'),
    ...petHeads(1),
    ...petHeads(2),
    ...all(Node, 'spZhuZhen1_1', 'spZhuZhen1_2', 'spZhuZhen2_1', 'spZhuZhen2_2'),
    ...bossControls,
    ...teamControls,
    ...waveControls,
  },
}) {
  data: CombatData | undefined;
  /** In seconds; 0 while no fight is shown. */
  allTime = 0;
  lastTime = -1;
  // What the record adds to the pets' time
  pastTime1 = 0;
  pastTime2 = 0;
  /** When the skip button was last pressed. */
  stampBtnCD = Number.NEGATIVE_INFINITY;
  teamResultVisible = false;
  roundResultVisible = false;
  /** The result of the waves, for the panel that follows. */
  qingshiArgs2: ServerFields['GC_QINGSHI_FINISH'] | undefined;

  private qingshiArgs: Wave | undefined;
  private bossBar: BossBar | undefined;
  private helpers: WaitingHelpers | undefined;
  private fxSpeed: EffectActor | undefined;

  constructor() {
    super();
    this.mouseThrough = true;
  }

  /** Shows a fight. One in the background is only prepared, without the panel on the stage. */
  show(data: CombatData, open = true) {
    this.data = data;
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
      this.drawPetBars(second);
    }
    this.bossBar?.update();
  }

  // From the record

  speedPetBar(side: number, seconds: number) {
    if (side === 1) this.pastTime1 += seconds;
    else this.pastTime2 += seconds;
  }

  /** A waiting hero enters the field. */
  refreshBackUp(role: RoleActor) {
    this.helpers?.leave(role.objID);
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

  GC_QINGSHI_START(...wave: Parameters<typeof waveOf>) {
    this.qingshiArgs = waveOf(...wave);
    const { QingshiBuffList } = panels;
    if (QingshiBuffList.inStage()) QingshiBuffList.showList(this.qingshiArgs.qingshiBuffList);
    if (this.inStage()) drawWave(this.ui, this.qingshiArgs);
  }

  GC_QINGSHI_FINISH(waves: number, waveCnt: number, info: Wave['info'], lv: number) {
    this.qingshiArgs2 = { waves, waveCnt, info, lv };
  }

  // Buttons

  onBtnSpeed() {
    const { speed, tip } = rules.nextSpeed(CombatPlayer.getSpeed(), player());
    if (tip) FloatTip.add(tip);
    CombatPlayer.setCombatSpeed(speed);
    MsgSender.CG_COMBAT_SPEED(speed);
    this.drawSpeed();
  }

  onBtnBack() {
    const { data } = this;
    if (!data || frame.now - this.stampBtnCD < SKIP_WAIT) return;
    this.stampBtnCD = frame.now;
    const { isQuick, quickCond, bossObjID } = data;
    if (Global.IS_TISHEN || rules.canSkip(isQuick, quickCond, player())) CombatPlayer.onEnd();
    else FloatTip.add(rules.skipRefusal(quickCond!, bossObjID !== 0));
  }

  protected override init() {
    const { ui } = this;
    this.body!.mouseThrough = true;
    this.bossBar = new BossBar(ui);
    const { spZhuZhen1_1, spZhuZhen1_2, spZhuZhen2_1, spZhuZhen2_2 } = ui;
    this.helpers = new WaitingHelpers([spZhuZhen1_1, spZhuZhen1_2, spZhuZhen2_1, spZhuZhen2_2]);
    ui.btnSpeed.onClick = () => this.onBtnSpeed();
    ui.btnBack.onClick = () => this.onBtnBack();
    ui.btnWaveBuff.onClick = () => panels.QingshiBuffList.open(this.qingshiArgs?.qingshiBuffList ?? []);
  }

  protected override onShow() {
    this.begin();
  }

  protected override onClose() {
    this.allTime = 0;
    this.qingshiArgs = undefined;
    this.bossBar?.clear();
    this.helpers?.clear();
    this.hintSpeed(false);
    tweens.stop(this.ui.txtWave);
  }

  /** Shows the fight from its beginning. */
  private begin() {
    const { data, ui } = this;
    if (!data) return;
    Object.assign(this, { pastTime1: 0, pastTime2: 0, lastTime: -1, stampBtnCD: Number.NEGATIVE_INFINITY });
    this.allTime = data.maxTime;
    CombatPlayer.ui = this;
    this.drawSpeed();
    this.showBoss(data);
    ui.txtTeamLabel.visible = false;
    ui.txtTip.text = data.combatTip;
    this.drawTeams();
    ui.btnBack.visible = data.isQuick !== 0;
    this.drawPets(1, data.objPet);
    this.drawPets(2, data.enemysPet);
    this.drawPetBars(0);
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

  private drawPets(side: 1 | 2, pets: readonly PetIcon[]) {
    this.ui[`boxPet${side}`].visible = pets.length > 0;
    for (const place of PETS) {
      const head = this.ui[`pet${side}_${place}`];
      head.visible = place <= pets.length;
      if (head.visible) head.setData(pets[place - 1]);
    }
  }

  private drawPetBars(second: number) {
    setBarWidth(this.ui.imgPet1, rules.petBarWidth(second + this.pastTime1));
    setBarWidthRight(this.ui.imgPet2, rules.petBarWidth(second + this.pastTime2), rules.PET_BAR);
  }

  private drawWaves({ combatType }: CombatData) {
    const hasWaves = combatType === CombatType.COMBAT_TYPE58;
    if (this.qingshiArgs) drawWave(this.ui, this.qingshiArgs);
    if (!hasWaves || !this.qingshiArgs) for (const part of this.waveParts) part.visible = false;
    if (panels.QingshiBuffList.inStage()) panels.QingshiBuffList.reshow();
  }

  private get waveParts() {
    return [this.ui.boxWave, this.ui.btnWaveBuff];
  }

  private drawSpeed() {
    const { btnSpeed } = this.ui;
    const speed = CombatPlayer.getSpeed();
    const isHighest = speed === rules.highestSpeed(player());
    btnSpeed.label = `X${speed}`;
    btnSpeed.skin = `ui/com/combat/zd_btn_yuan${isHighest ? 1 : 2}.png`;
    btnSpeed.visible = Global.sceneID !== OVERVIEW_SCENE;
    this.hintSpeed(btnSpeed.visible && rules.isSpeedHinted(speed, player()));
  }

  private hintSpeed(wanted: boolean) {
    if (wanted === Boolean(this.fxSpeed)) return;
    this.fxSpeed?.dispose();
    const { btnSpeed } = this.ui;
    this.fxSpeed = wanted
      ? BasePanel.addEffLoop(btnSpeed, SPEED_HINT, btnSpeed.width / 2, btnSpeed.height / 2)
      : undefined;
  }
}

const player = (): rules.Standing => ({ lv: RoleData.data?.lv ?? 0, vipLv: RoleData.vipLv });

const waveOf = (
  qingshiCnt: number,
  waveCnt: number,
  info: Wave['info'],
  rewardIndex: number,
  leftWaves: number,
  qingshiBuffList: Wave['qingshiBuffList'],
): Wave => ({ qingshiCnt, waveCnt, info, rewardIndex, leftWaves, qingshiBuffList });

register({ CombatPanel });

declare module '../../core/panel' {
  interface Panels {
    CombatPanel: CombatPanel;
  }
}
