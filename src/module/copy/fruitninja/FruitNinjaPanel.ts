import { getBitBool } from '../../../core/bits';
import { countDown } from '../../../core/Countdown';
import { GameSteps } from '../../../core/games/GameSteps';
import { SoundManager } from '../../../core/SoundManager';
import { all, getLang, panel, panels, register } from '../../../core/screen';
import { BillboardType } from '../../../core/tables/BillboardType';
import { CopyStyle } from '../../../core/tables/CopyStyle';
import { PanelId } from '../../../core/tables/PanelId';
import { toDateTwo } from '../../../core/text';
import { FloatTip } from '../../../core/ui/FloatTip';
import { timers } from '../../../engine/timers';
import { tweens } from '../../../engine/tweens';
import { Button, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { Messages } from '../../../net/wire/messages';
import type { FruitNinjaGameInfo, FruitNinjaInfo, ScoreReward } from '../../../net/wire/records';
import { ChestBar } from '../../comp/feature/ChestBar';
import { PanelLinks } from '../../comp/PanelLinks';
import { RedDots } from '../../comp/RedDots';
import { PaidRun } from '../score/PaidRun';
import { ScoreGame } from '../score/ScoreGame';
import { showCombo } from '../score/showCombo';
import { Fruit } from './Fruit';
import { FruitField } from './FruitField';
import { FruitNinjaConf } from './FruitNinjaConf';
import { FruitNinjaTrail } from './FruitNinjaTrail';
import { FruitNinjaWeapon, questionAbout } from './FruitNinjaWeapon';
import { FruitRun, type Fruit as WholeFruit } from './FruitRun';

const START = 500201;
const START_MS = 1200;
const CUT_SOUNDS = [61201, 61202];
const WAVE_SOUND = 61203;
/** Where the combo rises from, and to. */
const COMBO = [-19, -50] as const;

const chestLook = {
  picture: (isOpen: boolean) => `ui/com/copy/fruitninja/icon_box${isOpen ? 2 : 1}.png`,
  bubble: 'client/com/copy/fruitninja/img_qipao.png',
};

/** Half a minute of slicing fruit. The client keeps the run, and tells its score at the end, however it ends. */
export class FruitNinjaPanel extends panel({
  scene: 'ui/panel/copy/fruitninja/FruitNinjaPanel.scene',
  res: ['ui/com/copy/fruitninja.atlas'],
  full: true,
  loading: true,
  controls: {
    chests: ChestBar,
    field: FruitField,
    trail: FruitNinjaTrail,
    ...all(FruitNinjaWeapon, 'weapon1', 'weapon2', 'weapon3'),
    ...all(Label, 'txtPoint', 'txtTime', 'txtRunTime', 'txtScore', 'txtCombo'),
    ...all(Node, 'boxDay', 'boxWeapons', 'boxButtons', 'boxRun', 'redPass'),
    ...all(Button, 'btnStart', 'btnEnd', 'btnPass', 'btnRank', 'btnHelp', 'btnBack'),
  },
}) {
  private readonly day = new ScoreGame(chestLook, {
    claim: () => MsgSender.CG_FRUIT_NINJA_DAILY_REWARD_GET(0),
    answer: 'GC_FRUIT_NINJA_QUERY',
  });
  private readonly steps = new GameSteps(
    this,
    () => this.run && this.ui.field.draw(this.run),
    () => this.run?.isFrozen || this.callStart(),
  );
  private readonly runs = new PaidRun(this, {
    start: 'GC_FRUIT_NINJA_GAME_START',
    answer: 'GC_FRUIT_NINJA_GAME_STOP',
    waitsForAnswer: true,
    present: () => this.run,
    begin: (...start) => this.begin(...start),
    tell: ({ score }) => MsgSender.CG_FRUIT_NINJA_GAME_STOP(score),
  });
  private helpMiscID = 0;
  private redFlag = 0;
  private nowWeaponID = 0;
  private run: FruitRun | undefined;

  GC_FRUIT_NINJA_QUERY(
    chests: readonly ScoreReward[],
    dailyPoint: number,
    helpMiscID: number,
    leftTime: number,
    _weapons: readonly FruitNinjaInfo[],
    nowWeaponID: number,
  ) {
    this.day.take(dailyPoint, chests, leftTime);
    this.helpMiscID = helpMiscID;
    // The player may have chosen another one meanwhile.
    if (!this.isOpen || !this.nowWeaponID) this.nowWeaponID = nowWeaponID;
  }

  GC_FRUIT_NINJA_REDFLAG(redFlag: number) {
    this.redFlag = redFlag;
  }

  GC_FRUIT_NINJA_GAME_START(...start: Messages['GC_FRUIT_NINJA_GAME_START']) {
    this.runs.take(...start);
  }

  GC_FRUIT_NINJA_GAME_STOP() {
    this.dropRun();
  }

  /** Asks whether the player wants to play with this weapon, and begins. */
  start(weaponID = this.nowWeaponID, onSent = () => {}) {
    const weapon = FruitNinjaConf.getWeaponConf(weaponID);
    if (!weapon) return FloatTip.add('请先选择武器');
    this.runs.ask(() => MsgSender.CG_FRUIT_NINJA_GAME_START(weaponID), [1, questionAbout(weapon)], onSent);
  }

  override onRefresh() {
    if (!this.run) MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2205, '');
  }

  protected override init() {
    const { ui } = this;
    PanelLinks.bind(ui, {
      btnStart: () => this.start(),
      btnEnd: () => this.askToEnd(),
      btnPass: PanelLinks.toPass(CopyStyle.TYPE_FRUITNINJA),
      btnRank: PanelLinks.toBoard(BillboardType.TYPE_FRUITNINJA),
      btnHelp: () => panels.RulePanel.show(this.helpMiscID),
      btnBack: () => (this.run ? this.askToEnd() : this.close()),
    });
    ui.field.on('blade', (x: number, y: number) => this.run?.cut(x, y));
    for (const [index, item] of this.weapons.entries()) item.onClick = () => this.choose(FruitNinjaConf.weapons[index]);
    RedDots.bind(ui.redPass, () => getBitBool(this.redFlag, 0));
  }

  protected override draw() {
    const { ui, day, run } = this;
    day.draw(ui.chests);
    countDown(ui.txtTime, day.end, { text: '剩余时间:{1}' });
    ui.txtPoint.text = day.point;
    this.runs.mark(ui.btnStart);
    for (const part of [ui.boxDay, ui.boxWeapons, ui.boxButtons]) part.visible = !run;
    ui.boxRun.visible = run !== undefined;
    ui.field.mouseEnabled = run !== undefined;
    for (const [index, item] of this.weapons.entries()) {
      const weapon = FruitNinjaConf.weapons[index];
      item.show(weapon, weapon?.weaponID === this.nowWeaponID);
    }
    ui.txtRunTime.text = run ? getLang('剩余时间:{1}', [toDateTwo(run.leftTime)]) : '';
    ui.txtScore.text = getLang('本轮积分：{1}', [run?.score ?? 0]);
  }

  protected override onShow() {
    this.ui.txtCombo.visible = false;
  }

  protected override onClose() {
    this.runs.leave();
    this.dropRun();
  }

  private get weapons() {
    return [this.ui.weapon1, this.ui.weapon2, this.ui.weapon3];
  }

  private choose({ weaponID }: FruitNinjaInfo) {
    this.nowWeaponID = weaponID;
    this.redraw();
  }

  private begin(weaponID: number, bonus: number, kinds: readonly FruitNinjaGameInfo[]) {
    Fruit.fetch(kinds);
    const { width, height } = this.ui.field;
    const { pointRate = 10_000 } = FruitNinjaConf.getWeaponConf(weaponID) ?? {};
    this.run = new FruitRun(
      { kinds, pointRate, bonus, width, height },
      {
        wave: () => SoundManager.playSound(WAVE_SOUND),
        cut: (fruit, points, combo) => this.showCut(fruit, points, combo),
        second: () => this.redraw(),
        over: () => this.endRun(),
      },
    );
    this.steps.begin(this.run);
    this.callStart();
  }

  /** The run goes on when the call is over. */
  private callStart() {
    this.freeze();
    this.addEff(START, this.width / 2, this.height / 2);
    timers.once(START_MS, this, this.goOn);
    this.redraw();
  }

  private goOn() {
    if (!this.run) return;
    this.run.isFrozen = false;
    this.ui.trail.enabled = true;
  }

  private freeze() {
    timers.clear(this, this.goOn);
    if (this.run) this.run.isFrozen = true;
  }

  private askToEnd() {
    this.freeze();
    const { Alert } = panels;
    Alert.exeCancelWhenBgClick = true;
    Alert.open(
      2,
      getLang('是否结束本局游戏'),
      () => this.endRun(),
      () => this.run && this.callStart(),
    );
  }

  private endRun() {
    if (this.run) this.runs.end(this.run);
    this.dropRun();
    this.redraw();
  }

  private dropRun() {
    this.run = undefined;
    timers.clear(this, this.goOn);
    this.steps.end();
    if (!this.isReady) return;
    this.ui.field.clear();
    this.ui.trail.enabled = false;
    tweens.stop(this.ui.txtCombo);
    this.ui.txtCombo.visible = false;
  }

  private showCut(fruit: WholeFruit, points: number, combo: number) {
    SoundManager.playSound(CUT_SOUNDS[Math.floor(Math.random() * CUT_SOUNDS.length)]);
    this.ui.field.showCut(fruit, points);
    if (combo > 1) showCombo(this.ui.txtCombo, `x${combo}`, COMBO);
    this.redraw();
  }
}

register({ FruitNinjaPanel });
