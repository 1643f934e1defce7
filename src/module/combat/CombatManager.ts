import { SoundManager } from '../../core/SoundManager';
import { getLang, isWaiting, onceAtATime, panels, register } from '../../core/screen';
import { CombatType } from '../../core/tables/CombatType';
import { PanelId } from '../../core/tables/PanelId';
import { FloatTip } from '../../core/ui/FloatTip';
import { onFreshLogin } from '../../data/freshLogin';
import type { ColorMatrix } from '../../engine/looks';
import { timers } from '../../engine/timers';
import { Node } from '../../engine/ui';
import { install } from '../../net/install';
import { MsgSender } from '../../net/MsgSender';
import { requestsOf, unansweredOf } from '../../net/requests';
import { settle } from '../../net/showing';
import type { ServerFields } from '../../net/wire/messages';
import type { CombatObjInfo, SceneInfo } from '../../net/wire/records';

/** The fight that plays: what its start has told, without the scene that it begins on. */
export type CombatData = Omit<ServerFields['GC_COMBAT_START'], 'scene' | 'x' | 'y' | 'y1' | 'isBackground'>;

/** Where a fight takes place, and where to look: `y1` is how high once it has begun. */
export interface FightPlace {
  scene: Pick<SceneInfo, 'sceneID' | 'sceneType' | 'id' | 'sceneName'>;
  x: number;
  y: number;
  y1: number;
}

/** The scene that a fight shows on. */
interface BattleStage {
  show(scene: FightPlace['scene'], onShown?: () => void): void;
  /** Looks at a point, near, as long as somebody prepares. `y1` is where to look from in the fight. */
  combatReady(x: number, y: number, y1?: number, area?: readonly number[]): void;
  /** The same place again, for the next team. */
  combatNext(): void;
  /** Marks where heroes can be placed. */
  showCombatArea: boolean;
  combatStart(units: readonly CombatObjInfo[]): void;
  combatEnd(): void;
  setFilter(filters: readonly ColorMatrix[] | null): void;
  shakeX(distance: number, count: number): void;
  shakeY(distance: number, count: number): void;
  shakeXY(distance: number, count: number): void;
  /** Drops what was to happen yet. */
  clearTimer(): void;
  /** Goes out of sight; the fight goes on. */
  toggle(): void;
  /** Comes back into sight, in another place if one is given. */
  resume(place?: FightPlace): void;
  hidden(): void;
  /** The player is on his way to it. */
  readonly isAwaited: boolean;
  /** Where it was, if it has been left since. */
  readonly lastPlace: FightPlace | undefined;
}

const FIGHT = 0;
const VIEW = 1;
/** A run of waves whose next one takes longer is over. */
const LONGEST_WAVE = 10_000;
const SOON = 1000;
/** Waits, as a button does, for the fight with somebody who has been presented. */
const opponent = new Node();
const refusals = ['当前有战斗进行中，无法挑战', '当前有战斗进行中，无法查看'];

/**
 * The one gate for fights. While one plays, seen or in the background, nobody can ask for another or for a replay: the
 * request is refused with a tip.
 */
export class CombatManager {
  static combatData: CombatData | null = null;
  /** A team has fought, and the next one is still to come. */
  static awaitsTeam = false;
  /** The fight plays on out of sight. */
  static backstage = false;
  static gameMap: BattleStage | undefined;
  /** The place of a fight that has begun out of sight, as long as nobody has looked. */
  static place: FightPlace | undefined;

  /** The features whose panels bring back their fight from the background. */
  private static readonly panel2type: Record<number, number> = {
    [PanelId.PANEL_ID_1002]: CombatType.COMBAT_TYPE2,
    [PanelId.PANEL_ID_1057]: CombatType.COMBAT_TYPE33,
    [PanelId.PANEL_ID_2204]: CombatType.COMBAT_TYPE5,
    [PanelId.PANEL_ID_1013]: CombatType.COMBAT_TYPE9,
  };

  /** A fight plays, seen or not, or goes on with another team or wave: no other one can begin. */
  static get isPlaying() {
    const awaitsWave = timers.has(CombatManager, 'wave') || unansweredOf(['CG_QINGSHI_BUFFER_SELECT']).length > 0;
    return CombatManager.combatData !== null || CombatManager.awaitsTeam || awaitsWave;
  }

  /**
   * The player prepares a fight, watches one or its replay, or sees what it has come to: what comes by itself waits, or
   * leaves him alone. A fight in the background keeps him from nothing.
   */
  static get isBusy() {
    const { isPlaying, gameMap, backstage } = CombatManager;
    if (!backstage && (isPlaying || gameMap?.isAwaited)) return true;
    return panels.CombatReady.isOpen || panels.CombatEndPanel.isOpen || panels.QingshiBuffSelect.isOpen;
  }

  // Requests

  /** Asks for the preparation of a fight or, with mode 1, for the editing of a saved line-up. */
  static ready(combatType: number, params: string, mode: number, backstage = false) {
    if (!isFree(mode)) return;
    // Where the player skips fights the result comes in place of the preparation.
    const ask = () => MsgSender.CG_COMBAT_READY(combatType, params, mode, Number(backstage));
    requestsOf(ask, ['GC_COMBAT_READY', 'GC_COMBAT_FRAME', 'GC_COMBAT_FINISH']);
  }

  /** The same where no press asks for it: nobody would repeat that after a lost connection. */
  static readyByItself(...fight: Parameters<typeof CombatManager.ready>) {
    for (const request of requestsOf(() => CombatManager.ready(...fight))) request.lasts = true;
  }

  static start(combatType: number, positions: string, params: string) {
    if (isFree(FIGHT)) MsgSender.CG_COMBAT_START(combatType, positions, params);
  }

  static CG_FUBEN_ENTER(fubenID: number) {
    CombatManager.ready(CombatType.COMBAT_TYPE7, String(fubenID), 0);
  }

  static CG_KINGBATTLE_MATCH() {
    if (isFree(FIGHT) && !isWaiting(opponent)) MsgSender.CG_KINGBATTLE_MATCH();
  }

  static CG_HERO_COMBAT_VIDEO(heroID: number) {
    if (isFree(VIEW)) MsgSender.CG_HERO_COMBAT_VIDEO(heroID);
  }

  static CG_COMBAT_VIDEO_REPEAT(videoUuid: string, svrIndex: number) {
    if (isFree(FIGHT)) MsgSender.CG_COMBAT_VIDEO_REPEAT(videoUuid, svrIndex);
  }

  static CG_JJCTEAM_VIDEO(videoUuid: string) {
    if (isFree(FIGHT)) MsgSender.CG_JJCTEAM_VIDEO(videoUuid);
  }

  static CG_HEROWAR_MATCH_DO() {
    if (isFree(FIGHT) && !isWaiting(opponent)) MsgSender.CG_HEROWAR_MATCH_DO();
  }

  static CG_HEROWAR_COMBAT_REPEAT(videoUuid: string, kind: number) {
    if (isFree(FIGHT)) MsgSender.CG_HEROWAR_COMBAT_REPEAT(videoUuid, kind);
  }

  static CG_KINGWAR_GOD_COMBATVIDEO(stage: number, index: number) {
    if (isFree(FIGHT)) MsgSender.CG_KINGWAR_GOD_COMBATVIDEO(stage, index);
  }

  /** Asks for the fight with an opponent who has been presented. Nobody else is looked for before it has begun. */
  static meet(ask: () => void) {
    onceAtATime(opponent, ask, ['GC_COMBAT_READY', 'GC_COMBAT_FRAME', 'GC_COMBAT_FINISH'])();
  }

  /** Asks for a fight to look at, by a request of its contest's own. */
  static watch(ask: () => void) {
    if (isFree(VIEW)) ask();
  }

  /** Asks for a feature's panel; false if its fight comes back from the background instead. */
  static CG_PANEL_OPEN(panelID: number, param: string) {
    if (CombatManager.hasCombatByPanel(panelID)) return false;
    MsgSender.CG_PANEL_OPEN(panelID, param);
    return true;
  }

  /** The guide of the main screens was tapped; no server hears of it. */
  static CG_YUNXI_AI_DO() {}

  /** Tells why a request is refused. */
  static tip(kind = FIGHT) {
    FloatTip.add(getLang(refusals[kind] ?? '当前有战斗进行中，无法布阵'));
  }

  // The fight in the background

  /** Whether a fight plays in the background, of one kind or, with 0, of any. */
  static hasCombat(combatType = 0) {
    const { backstage, combatData, awaitsTeam } = CombatManager;
    if (!backstage || !(combatData || awaitsTeam)) return false;
    return !combatType || (combatData ?? panels.CombatPlayer).combatType === combatType;
  }

  /** Brings back the fight that belongs to a panel, if there is one. */
  static hasCombatByPanel(panelID: number) {
    const combatType = CombatManager.panel2type[panelID];
    const isPlaying = combatType !== undefined && CombatManager.hasCombat(combatType);
    if (isPlaying) CombatManager.resume();
    return isPlaying;
  }

  /** Lets the fight go on in the background. Where none plays, the stage goes that its preparation or result has left. */
  static toggle() {
    const { combatData, awaitsTeam, backstage, gameMap } = CombatManager;
    if (backstage) return;
    if (!(combatData || awaitsTeam)) {
      if (!gameMap?.isAwaited) gameMap?.hidden();
      return;
    }
    CombatManager.backstage = true;
    panels.CombatPanel.directClose();
    gameMap?.toggle();
    SoundManager.playRecordMusic();
  }

  /** Brings it back. */
  static resume() {
    if (!CombatManager.hasCombat()) return;
    CombatManager.backstage = false;
    CombatManager.gameMap?.resume(CombatManager.place);
    CombatManager.place = undefined;
    panels.CombatPanel.resume();
    CombatManager.playMusic();
  }

  /** Tells the server that the player has seen a fight to its end. Where another team follows, it begins with that. */
  static reportEnd(combatType: number, hasNextTeam = false) {
    requestsOf(() => MsgSender.CG_COMBAT_CLIENT_FINISH(combatType), hasNextTeam ? ['GC_COMBAT_START'] : undefined);
  }

  /** The server has still to answer that. */
  static get isEndOpen() {
    return unansweredOf(['CG_COMBAT_CLIENT_FINISH']).length > 0;
  }

  /** Another fight or team begins: reported once more after a lost connection, the last end would end that. */
  static forgetEnd() {
    unansweredOf(['CG_COMBAT_CLIENT_FINISH']).forEach(settle);
  }

  /** Leaves the fight or its preparation. */
  static hidden() {
    CombatManager.gameMap?.hidden();
    panels.CombatPanel.close();
    panels.CombatReady.close();
    // Whoever is elsewhere hears the music of that place.
    if (!CombatManager.backstage) SoundManager.playRecordMusic();
  }

  /** Leaves a wave of enemies that is over and asks for the next one, which comes where this one has played. */
  static nextWave() {
    const { backstage } = CombatManager;
    CombatManager.reportEnd(CombatType.COMBAT_TYPE58);
    CombatManager.hidden();
    CombatManager.combatData = null;
    timers.clear(CombatManager, 'wave');
    // The run goes on, whatever has become of the choice before it.
    unansweredOf(['CG_QINGSHI_BUFFER_SELECT']).forEach(settle);
    CombatManager.readyByItself(CombatType.COMBAT_TYPE58, '', 0, backstage);
    CombatManager.awaitWave();
  }

  private static awaitWave(ms = LONGEST_WAVE) {
    // The server may not have heard yet that it is due.
    const isDue = () => unansweredOf(['CG_COMBAT_READY']).length > 0;
    const end = () => (isDue() ? CombatManager.awaitWave(SOON) : CombatManager.leaveBackstage());
    timers.once(ms, CombatManager, end, { key: 'wave' });
  }

  /** Nothing plays in the background any more. */
  static leaveBackstage() {
    timers.clear(CombatManager, 'wave');
    CombatManager.backstage = false;
  }

  /** Remembers the music from before the fight, for the way back. */
  static playMusic() {
    if (!CombatManager.backstage) SoundManager.saveMusicExclude(SoundManager.COMBAT);
  }

  static playSound(id: number | string) {
    if (!CombatManager.backstage) SoundManager.playSound(id);
  }
}

function isFree(kind: number) {
  const { isPlaying } = CombatManager;
  if (isPlaying) CombatManager.tip(kind);
  return !isPlaying;
}

onFreshLogin(() => {
  CombatManager.combatData = null;
  CombatManager.awaitsTeam = false;
  CombatManager.leaveBackstage();
});

install({ isBusy: () => CombatManager.isBusy });
register({ CombatManager: { getInstance: () => CombatManager } });

declare module '../../core/panel' {
  interface Panels {
    CombatManager: typeof CombatManager;
  }
}
