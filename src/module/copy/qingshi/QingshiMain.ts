import { attach } from '../../../core/Attach';
import { setBarHeight } from '../../../core/display/bar';
import { urlCamp, urlJobLarge } from '../../../core/Skins';
import { SoundManager } from '../../../core/SoundManager';
import { Area, all, controlsIn, getLang, onceAtATime, Picture, panel, panels, register } from '../../../core/screen';
import { BillboardType } from '../../../core/tables/BillboardType';
import { CombatType } from '../../../core/tables/CombatType';
import { GuideEvent } from '../../../core/tables/GuideEvent';
import { HelpType } from '../../../core/tables/HelpType';
import { set } from '../../../engine/set';
import { timers } from '../../../engine/timers';
import { Button, HtmlText, Image, Label, Node } from '../../../engine/ui';
import { comesByItself } from '../../../net/showing';
import type { Messages } from '../../../net/wire/messages';
import type { QingshiHeroInfo, QingshiInfo, QingshiRankInfo } from '../../../net/wire/records';
import { CombatManager } from '../../combat/CombatManager';
import { CLAIMED, READY } from '../../comp/feature/claims';
import { Grid } from '../../comp/grid/Grid';
import { PanelLinks } from '../../comp/PanelLinks';
import { LeaderBox } from '../../comp/rank/LeaderBox';
import { GuideManager } from '../../guide/GuideManager';
import { LevelIntro } from './LevelIntro';
import { showStage } from './stageSlot';
import { barLength, FOR_JOB, markerSide } from './waveRules';

const MUSIC = 13;
const STEP_MS = 100;
const [REACHED, AHEAD] = [602072, 602071];
const PRESENT_LEVEL = 1;
const LEVEL_REWARDS = 1;
const GLOW_SCALE = 0.8;
const CHEST = 'ui/com/qingshi/icon_box.png';
const OPEN_CHEST = 'ui/com/qingshi/icon_box2.png';

/** The ranking with the leader's line, and without it. */
const rankSizes = { tall: { height: 137, ownY: 93 }, low: { height: 105, ownY: 45 } };

const markerShift = { left: { x: -80, y: -20 }, right: { x: 50, y: -20 } };

const stageParts = { grid: Grid, txtCnt: Label, imgChest: Picture, red: Node };

const wavesText = ({ id, cnt }: QingshiRankInfo) => (id ? getLang('{1}关{2}波', [id, cnt]) : '--');

/** The map of a level: twelve waves of enemies, and what they bring. */
export class QingshiMain extends panel({
  scene: 'ui/panel/copy/qingshi/QingshiMain.scene',
  res: ['ui/com/qingshi.atlas', 'ui/cn/qingshi.atlas'],
  name: 'qingshi',
  mask: 1,
  full: true,
  loading: true,
  controls: {
    boxWaves: Area,
    ...all(Node, 'markLeft', 'markRight', 'txtCleared', 'redReward'),
    imgBar: Node,
    ...all(stageParts, 'stage1', 'stage2', 'stage3'),
    ...all(Area, 'imgPlate', 'boxRank'),
    rankBox: LeaderBox,
    imgBonus: Image,
    ...all(Label, 'txtLevel', 'txtLimit', 'txtStages', 'txtNumber'),
    txtBonus: HtmlText,
    ...all(Button, 'btnFight', 'btnRank', 'btnReward', 'btnRule', 'btnBack'),
  },
}) {
  private nowID = 0;
  private monster: QingshiHeroInfo | null = null;
  private leaders: readonly QingshiRankInfo[] = [];
  private myRank: QingshiRankInfo | undefined;
  private best = 0;
  private bonus = { kind: 0, value: 0, text: '' };
  private maxnum = 0;
  private isFirst = false;
  private infoID = 0;
  private barCnt = 0;
  private rewards: QingshiInfo | undefined;
  private redDot = 0;
  private intro!: LevelIntro;

  GC_QINGSHI_QUERY(...fields: Messages['GC_QINGSHI_QUERY']) {
    const [nowID, monster, leaders, , myRank, best, kind, value, text, maxnum, isFirst] = fields;
    this.nowID = nowID;
    this.monster = monster;
    this.leaders = leaders;
    this.myRank = myRank;
    this.best = best;
    this.maxnum = maxnum;
    this.isFirst = isFirst === 1;
    this.bonus = { kind, value, text };
    // The waves come up anew, one after the other.
    if (this.inStage() && !this.isToldAgain) for (const node of this.ui.boxWaves.children) attach(node, 'wave', null);
    // A run that has played in the background ends without a map, though the server tells of it by itself.
    const hasRunBehind = CombatManager.backstage && !CombatManager.isPlaying;
    const wasBehind = CombatManager.backstage || panels.CombatEndPanel.backstage;
    if (!this.isOpen && (hasRunBehind || (wasBehind && comesByItself()))) return 'settled';
  }

  GC_QINGSHI_INFO(infoID: number, barCnt: number, _barMaxCnt: number, rewards: QingshiInfo) {
    this.infoID = infoID;
    this.barCnt = barCnt;
    this.rewards = rewards;
    this.redraw();
  }

  GC_QINGSHI_DOT(redDot: number) {
    this.redDot = redDot;
    this.redraw();
  }

  protected override init() {
    const { ui } = this;
    this.intro = new LevelIntro(ui.imgPlate, ui.txtNumber);
    set(ui.rankBox, rankSizes);
    const openLevels = () => panels.QingshiRewardPrivew.open(LEVEL_REWARDS);
    for (const stage of this.stages) controlsIn(stage, stageParts).imgChest.onClick = openLevels;
    PanelLinks.bind(ui, {
      btnFight: () => this.begin(),
      boxRank: PanelLinks.toBoard(BillboardType.TYPE_QINGSHI),
      btnRank: () => this.toggleRank(),
      btnReward: () => panels.QingshiRewardPrivew.open(),
      btnRule: PanelLinks.toRules(HelpType.HELP_TYPE156),
      btnBack: () => !this.isBetweenWaves && this.close(),
    });
  }

  protected override onShow() {
    this.endIntro();
    SoundManager.playMusic(MUSIC);
    GuideManager.check(GuideEvent.QINGSHI_OPEN);
  }

  protected override draw() {
    const { ui, nowID, monster, maxnum, bonus } = this;
    this.drawWaves();
    this.drawRanking();
    this.drawStages();
    ui.txtLevel.text = nowID;
    ui.txtLimit.text = getLang('本关上阵仅限{1}人', [maxnum]);
    ui.txtBonus.html = bonus.text;
    const campSkin = bonus.value > 0 ? urlCamp(bonus.value) : '';
    ui.imgBonus.skin = bonus.kind === FOR_JOB ? urlJobLarge(bonus.value) : campSkin;
    ui.btnFight.label = this.isFirst ? '下一关' : '挑战';
    ui.btnFight.visible = monster !== null;
    ui.txtCleared.visible = monster === null;
    ui.redReward.visible = this.redDot > 0;
  }

  protected override onClose() {
    this.endIntro();
  }

  private get stages() {
    const { stage1, stage2, stage3 } = this.ui;
    return [stage1, stage2, stage3];
  }

  private drawWaves() {
    const { ui, best } = this;
    const nodes = ui.boxWaves.children;
    nodes.forEach((node, index) => {
      const effect = index < best ? REACHED : AHEAD;
      attach(node, 'wave', { effect, first: 'show', action: 'idle', delay: index * STEP_MS, above: 0 });
    });
    const side = markerSide(best);
    ui.markLeft.visible = side === 'left';
    ui.markRight.visible = side === 'right';
    const node = nodes[best - 1];
    if (!side || !node) return;
    const { x, y } = markerShift[side];
    (side === 'left' ? ui.markLeft : ui.markRight).setPos(ui.boxWaves.x + node.x + x, ui.boxWaves.y + node.y + y);
  }

  private drawRanking() {
    const [leader] = this.leaders;
    const own = this.myRank;
    const rank = own?.rank ?? 0;
    // The first of all sees his own line alone.
    const isAhead = leader !== undefined && rank !== 1;
    this.ui.rankBox.show(isAhead ? { ...leader, reached: wavesText(leader) } : undefined, {
      rank,
      reached: own ? wavesText(own) : '',
    });
  }

  /** The last reward stands on top. */
  private drawStages() {
    const { ui, rewards, infoID } = this;
    const items = rewards ? rewards.items.slice(0, this.stages.length).reverse() : [];
    ui.txtStages.text = rewards ? getLang('第{1}关', [rewards.id]) : '';
    const length = rewards ? barLength(this.barCnt, rewards) : 0;
    ui.imgBar.visible = length > 0;
    setBarHeight(ui.imgBar, length);
    this.stages.forEach((stage, index) => {
      const reward = items[index];
      stage.visible = reward !== undefined;
      if (!reward) return;
      const { grid, txtCnt, imgChest, red } = controlsIn(stage, stageParts);
      showStage(grid, reward, { kind: PRESENT_LEVEL, level: infoID, count: 1 }, GLOW_SCALE);
      txtCnt.text = getLang('{1}波', [reward.cnt]);
      imgChest.skin = reward.state === CLAIMED ? OPEN_CHEST : CHEST;
      red.visible = reward.state === READY;
    });
  }

  private toggleRank() {
    const { boxRank, btnRank } = this.ui;
    boxRank.visible = !boxRank.visible;
    btnRank.scaleX = -btnRank.scaleX;
  }

  // The way into a fight

  /** The map shows for a moment, but the run goes on by itself. */
  private get isBetweenWaves() {
    return CombatManager.isPlaying && !CombatManager.backstage;
  }

  private begin() {
    if (timers.has(this, this.fight) || this.isBetweenWaves) return;
    if (!this.isFirst) return this.fight();
    this.intro.show(this.nowID + 1);
    timers.once(LevelIntro.MS, this, this.fight);
  }

  private fight() {
    const ask = () => panels.CombatReady.show(CombatType.COMBAT_TYPE58, String(this.nowID), 0);
    onceAtATime(this.ui.btnFight, ask, 'GC_COMBAT_READY')();
  }

  private endIntro() {
    timers.clear(this, this.fight);
    this.intro.stop();
  }
}

register({ QingshiMain });
