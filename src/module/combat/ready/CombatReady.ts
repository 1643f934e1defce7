import { Global } from '../../../core/Global';
import { all, getLang, onceAtATime, panel, panels, register, several } from '../../../core/screen';
import { GuideEvent } from '../../../core/tables/GuideEvent';
import { FloatTip } from '../../../core/ui/FloatTip';
import { set } from '../../../engine/set';
import { timers } from '../../../engine/timers';
import { tween, tweens } from '../../../engine/tweens';
import { Button, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { CombatReadyInfo, PetIcon } from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { TabHost } from '../../comp/tabs/TabHost';
import { GuideManager } from '../../guide/GuideManager';
import { emphasise } from '../../hero/zhuZhen/emphasise';
import { CombatManager } from '../CombatManager';
import { CombatObj } from '../CombatObj';
import { placedByGuide, positionsOf } from './readyRules';
import { TeamPanel } from './TeamPanel';

const SAVING = 1;
/** How many teams there are: one without tabs, or several. */
const TEAM_MODE0 = 0;
const TEAM_MODE1 = 1;
const MOST_TEAMS = 3;

/** Here the player has to place everybody himself. */
const SCENE_BY_HAND = 201;
const CLOSING_MS = 300;

/** Before every fight: the player places his heroes on the battle stage, team by team. */
export class CombatReady extends panel(
  {
    scene: 'ui/panel/combat/CombatReady.scene',
    res: [
      ...['ui/cn/combat.atlas', 'ui/com/combat.atlas', 'ui/panel/combat/BloodBar.prefab'],
      'ui/com/assistan/petMini.atlas',
      ...['ui/com/group.atlas', 'ui/cn/group.atlas'],
    ],
    name: 'combatReady',
    rises: true,
    controls: {
      tab: several(3, Tab),
      btnStart: Button,
      ...all(Node, 'boxBottom', 'boxList', 'boxButtons'),
    },
  },
  TeamPanel,
) {
  private tabs!: TabHost;
  /** Where what slides away belongs. */
  private rests: readonly number[] | undefined;
  private startX = 0;

  constructor() {
    super();
    this.mouseThrough = true;
  }

  /** Asks for a fight of any kind or, with mode 1, for its line-up alone. What `params` says is up to the kind. */
  show(combatType: number, params: string, mode = 0, backstage = false) {
    CombatManager.ready(combatType, params, mode, backstage);
  }

  override open(info: CombatReadyInfo) {
    super.open(info);
  }

  /** Without it nothing leads away from the stage, unless the server has begun a fight there meanwhile. */
  override onErr() {
    const [{ combatType }] = this.args as [CombatReadyInfo];
    super.onErr();
    if (CombatManager.combatData) return;
    MsgSender.CG_COMBAT_READY_CLOSE(combatType);
    CombatManager.hidden();
  }

  reflushMyPet(pets: readonly PetIcon[], isRed: number) {
    this.showPets(pets, isRed);
  }

  /** The fight begins: the controls slide away. */
  tweenClose() {
    // It may still be loading.
    if (!this.inStage()) return this.close();
    if (this.rests) return;
    this.stage.stop();
    timers.clearAll(this);
    this.field.forget();
    this.mouseEnabled = false;
    this.rests = this.sliding.map(({ y }) => y);
    for (const box of this.sliding) tween(box, { y: Global.STAGE_HEIGHT }, CLOSING_MS, { ease: 'sineOut' });
    timers.once(CLOSING_MS, this, this.close);
  }

  protected override init() {
    super.init();
    const { tab, btnStart } = this.ui;
    this.body!.mouseThrough = true;
    this.startX = btnStart.x;
    const rows = Array.from({ length: MOST_TEAMS }, (_, index) => ({
      label: String(index + 1),
      isShown: () => index < this.teamData.length,
    }));
    this.tabs = new TabHost(tab, { rows, look: 'row', onSelect: (_row, index) => this.onTab(index) });
    btnStart.onClick = () => this.onBtnStart();
  }

  protected override onShow() {
    super.onShow();
    // What lies over the fight comes while the player places his heroes.
    panels.CombatPanel.prepare();
    this.settle();
    const { ui } = this;
    const [info] = this.args as [CombatReadyInfo];
    const { objPet, isPetRed, backup, isBackupRed, modeCnt, mode, area1 } = info;
    this.info = info;
    this.field.area = area1;
    this.showStrips(objPet, isPetRed, backup, isBackupRed);
    this.makeTeams(Math.max(1, modeCnt));
    if (mode === TEAM_MODE0 || mode === TEAM_MODE1) ui.tab.owner.visible = mode === TEAM_MODE1;
    const isByHand = Global.sceneID === SCENE_BY_HAND;
    ui.btnYJ.visible = !isByHand;
    set(ui.btnStart, { x: this.startX, centerX: isByHand ? 0 : undefined });
    ui.camps.resetAll();
    this.tabs.show();
    const guided = placedByGuide(this.shownHeroes, GuideManager.data?.id);
    if (guided) this.addObj(set(guided.hero, { x: guided.x, y: guided.y }));
    this.playTalk();
    GuideManager.check(GuideEvent.COMBAT_READY_OPEN);
  }

  protected override draw() {
    super.draw();
    this.tabs.draw();
    this.ui.btnStart.label = this.startLabel;
  }

  protected override onClose() {
    super.onClose();
    // What the player has looked up here would lie over the fight, or wait for him behind it.
    const { PetMiniSelect, ZhuZhenPanel, HeroDetailTip, SkillTip } = panels;
    for (const dialog of [PetMiniSelect, ZhuZhenPanel, HeroDetailTip, SkillTip]) dialog.close();
    this.settle();
    this.field.forget();
    this.stage.stop();
    // Those who fight now stay.
    if (CombatManager.combatData) return;
    CombatObj.clear();
    // The server may end the saving, after which nothing comes to this stage.
    if (this.isSaving) CombatManager.hidden();
  }

  /** Puts back what has slid away. */
  private settle() {
    this.mouseEnabled = undefined;
    timers.clear(this, this.close);
    this.sliding.forEach((box, index) => {
      tweens.stop(box);
      if (this.rests) box.y = this.rests[index];
    });
    this.rests = undefined;
  }

  private get sliding() {
    const { boxBottom, boxList, boxButtons } = this.ui;
    return [boxBottom, boxList, boxButtons];
  }

  // Leaving and starting

  private get isSaving() {
    return this.info.readyType === SAVING;
  }

  private get hasNextTeam() {
    return this.ui.tab.owner.visible && this.teamIndex < this.teamData.length - 1;
  }

  private get startLabel() {
    if (this.mode.fights || !this.isSaving) return '开战';
    return this.hasNextTeam ? '下一队' : '保存';
  }

  private onBtnStart() {
    const question = '当前有{1}的英雄未在助阵中上阵，是否确定{2}？';
    const deed = this.isSaving ? '保存' : '开战';
    this.checkBackUp(getLang(question, [emphasise('满足助阵条件'), deed]), () => this.onSureSave());
  }

  private onSureSave() {
    if (!this.inStage()) return;
    if (!this.isSaving) this.start();
    else if (this.mode.leavesOnSave) {
      if (!this.teamData[0].heroes.length) return FloatTip.add(getLang('请至少选择1个英雄出战'));
      this.save();
      this.quit();
    } else if (!this.hasNextTeam) this.save();
    else if (this.team.heroes.length) this.tabs.show(this.teamIndex + 1);
    else FloatTip.add(getLang('第{1}队至少选择1个英雄出战', [this.teamIndex + 1]));
  }

  private save() {
    MsgSender.CG_COMBAT_POS_UPDATE(this.info.combatType, positionsOf(this.teamData), 1);
  }

  private start() {
    const { combatType, params } = this.info;
    const send = () => CombatManager.start(combatType, positionsOf(this.teamData), params);
    onceAtATime(this.ui.btnStart, send, ['GC_COMBAT_FRAME', 'GC_COMBAT_READY'])();
    GuideManager.check(GuideEvent.COMBAT_READY_START);
  }

  protected onExit() {
    if (!this.mode.asksToLeave) return this.quit();
    const question = getLang('挑战没有结束，你需要暂时离开还是放弃挑战');
    const quit = () => this.quit();
    panels.Alert.open2(question, '暂离', '放弃', quit, quit);
  }

  private quit() {
    if (!this.inStage()) return;
    MsgSender.CG_COMBAT_READY_CLOSE(this.info.combatType);
    CombatManager.hidden();
  }
}

register({ CombatReady });
