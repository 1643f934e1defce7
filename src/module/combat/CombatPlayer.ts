import { ActionName } from '../../core/actor/ActionName';
import { addEff } from '../../core/actor/effects';
import type { SpineActor } from '../../core/actor/SpineActor';
import { Global } from '../../core/Global';
import { SoundManager } from '../../core/SoundManager';
import { register } from '../../core/screen';
import { CombatType } from '../../core/tables/CombatType';
import { onFreshLogin } from '../../data/freshLogin';
import { frame } from '../../engine/frame';
import { guarded } from '../../engine/guard';
import type { ColorMatrix } from '../../engine/looks';
import { timers } from '../../engine/timers';
import { tween, tweens } from '../../engine/tweens';
import type { Node } from '../../engine/ui';
import type { CombatFinishInfo, CombatFrame } from '../../net/wire/records';
import { GuideManager } from '../guide/GuideManager';
import { type CombatData, CombatManager } from './CombatManager';
import { CombatObj } from './CombatObj';
import { CombatOps } from './CombatOps';
import { CombatTimer, STEP } from './CombatTimer';
import { DamageNumberLayer } from './DamageNumberLayer';
import { fetchLooks } from './fetchLooks';
import { RoleActor } from './RoleActor';

/** What the fight asks of the panel above it. */
export interface CombatHud {
  hideTeamLabel(): void;
  addChildUI(child: Node, index?: number): void;
  speedPetBar(side: number, seconds: number): void;
  refreshBackUp(role: RoleActor): void;
  /** Changes the look of whoever waits beside the field. */
  setFilter(filters: readonly ColorMatrix[] | null): void;
}

/** What the player's settings of the speed mean. */
const factors: Record<number, number> = { 1: 0.8, 2: 1.2, 4: 1.7 };

/** Further behind than this, steps show nothing: they only catch up. */
const CATCH_UP = 2000;
const SECOND = 1000;

const EPILOGUE_SPEED = 0.2;
const EPILOGUE_MS = 800;
const FADE_MS = 500;
const OPENING_MS = 500;
const OPENING_SOUND = '121';

/** The flag of a result that shows without waiting for the fight's end. */
export const AT_ONCE = 1;

// How long an answer is waited for that may have been lost with a connection.
const LOOKS_MS = 8000;
const RESULT_MS = 5000;
const NEXT_TEAM_MS = 15_000;

/**
 * Plays the record of a fight, one team after the other. Its clock (`CombatTimer`) follows real time as fast as the
 * player wishes. What happens to the figures is done at its moment in any case; what is only to be seen is left out when
 * the playback has fallen behind.
 */
export class CombatPlayer {
  static frames: CombatFrame[] = [];
  static frameIndex = 0;
  static combatData: CombatData | null = null;
  static teamIndex = 0;
  static combatType = 0;
  /** The result of all teams; the server sends it before the first has finished. */
  static finishData: CombatFinishInfo | undefined;
  static finishFlag = 0;
  /** Runs at the end of the last team, also when there is no result to show. */
  static showEndPanel: (result: CombatFinishInfo | undefined, combatType: number, flag: number) => void = () => {};
  static showTeamLabel: (teamIndex: number) => void = () => {};
  static ui: CombatHud | undefined;
  /** The wave that plays, where enemies come in waves. */
  static qingshiCnt = 0;

  static isInCombat = false;
  static endFlag = false;
  static epilogueFlag = false;
  /** 0 while somebody's great moment holds the fight. */
  static timeSpeed = 1;
  static lastStamp = 0;
  static leftTime = 0;
  static runTime = 0;
  static skipFlag = false;
  /** Who stays in the light when a great skill is cast, by the frame of the cast. */
  static frame2targets = new Map<CombatFrame, number[]>();
  /** The one that is being played. */
  static frame: CombatFrame | undefined;

  /** What the fight shows above its panel. */
  static readonly uiEffects = new Set<SpineActor>();

  /** Does what a frame tells. Set by the ops, which know this class. */
  static exec: (frame: CombatFrame) => void = () => {};

  /** How fast the figures move when somebody looks. */
  static factor = 1;
  private static nextSecond = 0;
  /** The answer about skills and buffs is still to come. */
  private static isAwaitingLooks = false;
  /** The result belongs to a fight that is over. */
  private static isResultOld = false;
  /** The fight ends without a result. */
  private static isUnshown = false;

  // Speed

  static get combatSpeed() {
    return CombatManager.backstage ? 1 : CombatPlayer.factor;
  }
  static set combatSpeed(factor: number) {
    CombatPlayer.factor = factor;
  }

  /** Takes the player's setting: 1, 2 or 4. */
  static setCombatSpeed(setting: number) {
    Global.showSpeed = setting in factors ? setting : 1;
    CombatPlayer.applySpeed(factors[Global.showSpeed]);
  }

  static getSpeed() {
    return Global.showSpeed;
  }

  // A team's fight

  /** A new record: whatever was playing is over at once. */
  static GC_COMBAT_FRAME(frames: CombatFrame[]) {
    if (CombatPlayer.isInCombat) CombatPlayer.isResultOld = true;
    CombatPlayer.stop();
    CombatPlayer.isInCombat = false;
    CombatPlayer.frames = frames;
    // It may be the next team's, sooner than that was expected, and its start may get lost.
    CombatPlayer.awaitTeam(CombatManager.awaitsTeam || CombatManager.combatData !== null);
  }

  /** Makes ready for a team; its figures stand on the field when the clock starts. */
  static prepare(data: CombatData) {
    if (data.teamIndex === 1 && CombatPlayer.isResultOld) {
      CombatPlayer.finishData = undefined;
      CombatPlayer.finishFlag = 0;
      CombatPlayer.isUnshown = false;
      CombatPlayer.isResultOld = false;
    }
    CombatPlayer.combatData = data;
    CombatPlayer.teamIndex = data.teamIndex;
    CombatTimer.time = 0;
  }

  static GC_COMBAT_START(combatType: number) {
    CombatPlayer.isInCombat = true;
    CombatPlayer.endFlag = false;
    CombatPlayer.combatType = combatType;
    tweens.stop(CombatObj.layer);
    CombatObj.layer.alpha = 1;
    CombatPlayer.isAwaitingLooks = true;
    if (CombatOps.lookup(CombatPlayer.frames)) CombatPlayer.start();
    else timers.once(LOOKS_MS, CombatPlayer, CombatPlayer.start);
  }

  /** All is known that can be known. */
  static start() {
    if (!CombatPlayer.isAwaitingLooks) return;
    CombatPlayer.isAwaitingLooks = false;
    timers.clear(CombatPlayer, CombatPlayer.start);
    CombatPlayer.frame2targets = CombatOps.findTargets(CombatPlayer.frames);
    if (!CombatManager.backstage) fetchLooks(CombatPlayer.frames);
    const startEffect = CombatPlayer.combatData?.startEffect;
    if (!startEffect || CombatManager.backstage) return CombatPlayer.begin();
    const isLaterWave = CombatPlayer.combatType === CombatType.COMBAT_TYPE58 && CombatPlayer.qingshiCnt !== 1;
    if (!isLaterWave) CombatPlayer.playOpening(startEffect);
    timers.once(OPENING_MS / CombatPlayer.combatSpeed, CombatPlayer, CombatPlayer.begin);
  }

  /** After a lost connection: what was asked for may never have arrived, or its answer. */
  static onReconnect() {
    CombatPlayer.awaitTeam(CombatManager.awaitsTeam);
    if (!CombatPlayer.isAwaitingLooks) return;
    if (CombatOps.lookup(CombatPlayer.frames)) CombatPlayer.start();
    else timers.once(LOOKS_MS, CombatPlayer, CombatPlayer.start);
  }

  private static playOpening(body: number) {
    const { ui, combatSpeed } = CombatPlayer;
    if (!ui) return;
    const { STAGE_WIDTH, STAGE_HEIGHT } = Global;
    ui.addChildUI(addEff(null, body, STAGE_WIDTH / 2, STAGE_HEIGHT / 2, ActionName.ANIMATION, combatSpeed));
    SoundManager.playSoleSound(OPENING_SOUND);
  }

  private static begin() {
    if (!CombatPlayer.isInCombat || CombatPlayer.endFlag) return;
    CombatOps.preprocess(CombatPlayer.frames);
    CombatOps.drakFlag = false;
    CombatTimer.time = -STEP;
    GuideManager.hide();
    CombatPlayer.runTime = 0;
    CombatPlayer.leftTime = 0;
    CombatPlayer.lastStamp = frame.now;
    CombatPlayer.frameIndex = 0;
    CombatPlayer.timeSpeed = 1;
    CombatPlayer.nextSecond = 0;
    CombatPlayer.epilogueFlag = false;
    timers.everyFrames(1, CombatPlayer, CombatPlayer.onFrame);
    CombatPlayer.run(0);
  }

  // The clock

  static onFrame() {
    const passed = frame.now - CombatPlayer.lastStamp;
    CombatPlayer.run(passed * CombatPlayer.combatSpeed);
    CombatPlayer.lastStamp = frame.now;
  }

  /** Goes on by so many ms of the fight; a rest of less than a step waits for the next time. */
  static run(passed: number) {
    let budget = CombatPlayer.leftTime + passed;
    CombatPlayer.runTime = CombatTimer.time + passed;
    DamageNumberLayer.run(CombatPlayer.lastStamp);
    while (budget * CombatPlayer.timeSpeed > STEP) {
      const wasOver = CombatPlayer.epilogueFlag;
      budget -= CombatPlayer.stepping();
      // After hours out of sight there is no more to come than the end.
      if (CombatPlayer.endFlag || CombatPlayer.epilogueFlag !== wasOver) budget = 0;
    }
    CombatPlayer.leftTime = CombatPlayer.timeSpeed ? budget : 0;
  }

  /** One step; returns how long it was. Steps end at whole tens, also after a great moment between two of them. */
  static stepping() {
    const begin = CombatTimer.time;
    let end = Math.floor(begin / STEP) * STEP + STEP;
    CombatPlayer.skipFlag = CombatPlayer.runTime - end > CATCH_UP;
    const { frames } = CombatPlayer;
    while (CombatPlayer.frameIndex < frames.length && frames[CombatPlayer.frameIndex].ts <= end) {
      const next = frames[CombatPlayer.frameIndex++];
      moveClock(next.ts);
      CombatPlayer.frame = next;
      guarded(() => CombatPlayer.exec(next));
      if (CombatPlayer.timeSpeed) continue;
      end = CombatTimer.time;
      break;
    }
    moveClock(end);
    refreshAll(end);
    if (end >= CombatPlayer.nextSecond) {
      CombatPlayer.nextSecond += SECOND;
      for (const object of CombatObj.objList) if (object instanceof RoleActor) object.refreshMp();
    }
    if (CombatPlayer.frameIndex >= frames.length) CombatPlayer.onLastFrame();
    return end - begin;
  }

  private static onLastFrame() {
    if (CombatPlayer.finishData?.showType === 0) CombatPlayer.onEnd();
    else CombatPlayer.epilogueStart();
  }

  /** The last moments pass slowly. */
  private static epilogueStart() {
    if (CombatPlayer.epilogueFlag) return;
    CombatPlayer.epilogueFlag = true;
    CombatPlayer.applySpeed(EPILOGUE_SPEED);
    timers.once(EPILOGUE_MS, CombatPlayer, CombatPlayer.onEnd);
  }

  // The end

  /** Ends the team's fight, wherever it is. */
  static onEnd() {
    if (!CombatPlayer.isInCombat || CombatPlayer.endFlag) return;
    CombatPlayer.endFlag = true;
    CombatPlayer.stop();
    if (CombatPlayer.finishData || CombatPlayer.isUnshown) CombatPlayer.goOn();
    else timers.once(RESULT_MS, CombatPlayer, CombatPlayer.goOn);
  }

  /** Without a result the fight is one that nothing follows. */
  static setResult(result: CombatFinishInfo | undefined, flag: number) {
    CombatPlayer.finishData = result;
    CombatPlayer.finishFlag = flag;
    CombatPlayer.isUnshown = !result;
    // Shown already, it must not wait for the next fight.
    CombatPlayer.isResultOld = flag === AT_ONCE;
    if (!timers.has(CombatPlayer, CombatPlayer.goOn)) return;
    timers.clear(CombatPlayer, CombatPlayer.goOn);
    CombatPlayer.goOn();
  }

  private static goOn() {
    const { finishData, teamIndex } = CombatPlayer;
    if (finishData && teamIndex < finishData.teamList.length) CombatPlayer.changeTeam();
    else CombatPlayer.finish();
  }

  private static changeTeam() {
    tween(CombatObj.layer, { alpha: 0 }, FADE_MS, { replace: true });
    timers.once(FADE_MS, CombatPlayer, () => {
      CombatPlayer.clearField();
      CombatPlayer.showTeamLabel(CombatPlayer.teamIndex + 1);
      timers.once(FADE_MS, CombatPlayer, CombatPlayer.callNextTeam);
    });
  }

  private static callNextTeam() {
    CombatPlayer.ui?.hideTeamLabel();
    CombatManager.reportEnd(CombatPlayer.finishData!.combatType, true);
    CombatPlayer.isInCombat = false;
    CombatManager.combatData = null;
    CombatPlayer.awaitTeam(true);
  }

  /** Whether another team is still to come. The result is known: the player gets it, should that never happen. */
  static awaitTeam(isComing: boolean) {
    CombatManager.awaitsTeam = isComing;
    timers.clear(CombatPlayer, 'team');
    // The server may not have heard yet that it is time.
    const end = () => (CombatManager.isEndOpen ? CombatPlayer.awaitTeam(true) : CombatPlayer.finish());
    if (isComing) timers.once(NEXT_TEAM_MS, CombatPlayer, end, { key: 'team' });
  }

  private static finish() {
    CombatPlayer.clearField();
    CombatPlayer.awaitTeam(false);
    CombatPlayer.isResultOld = true;
    const { finishData, combatType, finishFlag } = CombatPlayer;
    guarded(() => CombatPlayer.showEndPanel(finishData, combatType, finishFlag));
    CombatPlayer.isInCombat = false;
    CombatManager.combatData = null;
  }

  private static clearField() {
    CombatObj.clear();
    CombatManager.gameMap?.combatEnd();
  }

  /** Ends all that is under way, in both times. */
  static stop() {
    timers.clearAll(CombatPlayer);
    CombatManager.gameMap?.clearTimer();
    CombatTimer.reset();
    DamageNumberLayer.clear();
    CombatOps.drakFlag = false;
    CombatPlayer.timeSpeed = 1;
    CombatPlayer.isAwaitingLooks = false;
    CombatPlayer.frame2targets.clear();
    for (const effect of CombatPlayer.uiEffects) effect.dispose();
    CombatPlayer.uiEffects.clear();
  }

  private static applySpeed(factor: number) {
    CombatPlayer.factor = factor;
    for (const object of CombatObj.objList) {
      if (object instanceof RoleActor) object.setGlobalScaleTime(factor);
      // Whatever else is held by a great moment goes on at the new speed when that is over.
      else if (CombatPlayer.timeSpeed) object.setScaleTime(factor);
    }
  }
}

/** Moves the fight's clock forward and runs what is due by then. */
function moveClock(time: number) {
  if (time <= CombatTimer.time) return;
  CombatTimer.time = time;
  CombatTimer.run();
}

/** Moves everything on; whoever arrives may leave the field. */
function refreshAll(time: number) {
  const { objList } = CombatObj;
  for (let place = objList.length - 1; place >= 0; place--) {
    try {
      objList[place]?.refresh(time);
    } catch (fault) {
      console.error(fault);
    }
  }
}

onFreshLogin(() => {
  CombatPlayer.stop();
  CombatObj.clear();
  CombatPlayer.isInCombat = false;
  CombatPlayer.finishData = undefined;
});

register({ CombatPlayer: { getInstance: () => CombatPlayer } });

declare module '../../core/panel' {
  interface Panels {
    CombatPlayer: typeof CombatPlayer;
  }
}
