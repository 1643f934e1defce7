import { Global } from '../../core/Global';
import { getLang, panels } from '../../core/screen';
import { ChannelId } from '../../core/tables/ChannelId';
import { CombatType } from '../../core/tables/CombatType';
import { PanelId } from '../../core/tables/PanelId';
import { FloatTip } from '../../core/ui/FloatTip';
import { noteFight } from '../../core/ui/Interest';
import { timers } from '../../engine/timers';
import { MsgSender } from '../../net/MsgSender';
import { routes } from '../../net/routes';
import { hasLeft } from '../../net/showing';
import { CombatManager, type FightPlace } from './CombatManager';
import { CombatObj } from './CombatObj';
import { CombatOps } from './CombatOps';
import { AT_ONCE, CombatPlayer } from './CombatPlayer';
import { fetchFigures, fetchLineUp, fetchResult } from './fetchLooks';
import { showEndPanel } from './fightEnd';
import { isStanding } from './lineUp/lineUpRules';
import './ops/exec';

const WON = 1;
const BEFORE_START_MS = 200;

/** How the results of several teams are marked. */
const BY_TEAM = 1;
const BY_ROUND = 2;

/** What asks for a fight to look at. */
const replays = [
  ...(['CG_COMBAT_VIDEO_REPEAT', 'CG_HEROWAR_COMBAT_REPEAT', 'CG_JJCTEAM_VIDEO', 'CG_UNION_WAR_VIDEO'] as const),
  ...(['CG_HERO_COMBAT_VIDEO', 'CG_HERO_SKIN_COMBAT_VIDEO', 'CG_KINGWAR_GOD_COMBATVIDEO'] as const),
  ...(['CG_SANJIETOP_COMBATVIDEO', 'CG_SANJIETOP_JINGCAI_COMBAT'] as const),
  ...(['CG_ZHUTIANKING_COMBATVIDEO', 'CG_ZHUTIANKING_ROUND_COMBAT'] as const),
];

export const CombatDispatch = routes({
  // Preparation

  GC_COMBAT_READY_OBJLIST(heroes) {
    panels.CombatReady.objList = heroes;
    panels.GroupPanel.coming = heroes;
  },
  GC_COMBAT_READY(info, scene) {
    if (CombatManager.combatData) return;
    CombatManager.forgetEnd();
    // It must not call him back who has gone elsewhere meanwhile.
    if (hasLeft()) {
      MsgSender.CG_COMBAT_READY_CLOSE(info.combatType);
      return;
    }
    CombatManager.leaveBackstage();
    fetchLineUp([...info.enemys, ...panels.CombatReady.objList.filter(isStanding)]);
    showStage({ scene, x: info.x, y: info.y, y1: info.y1 }, info.area1, () => {
      const { CombatReady } = panels;
      CombatReady.open(info);
      CombatManager.playMusic();
      // The stage has come to the top of the layer.
      CombatReady.parent?.addChild(CombatReady);
    });
  },
  GC_COMBAT_READY_STARCONDS: (conditions) => panels.CombatReady.towerReady(conditions),

  // The fight

  GC_COMBAT_FRAME(frames) {
    CombatPlayer.GC_COMBAT_FRAME(frames);
    CombatManager.combatData = null;
  },
  GC_COMBAT_START: {
    shows(
      combatType,
      objList,
      maxTime,
      area,
      bossObjID,
      speed,
      teamIndex,
      bossHpCnt,
      isQuick,
      quickCond,
      combatTip,
      objPet,
      enemysPet,
      scene,
      x,
      y,
      y1,
      isBackground,
      startEffect,
    ) {
      const isFirst = teamIndex === 1;
      CombatManager.forgetEnd();
      if (isFirst && CombatManager.combatData) return;
      // Who has gone elsewhere meanwhile sees neither the replay that he has asked for nor its next teams.
      if (isFirst ? hasLeft(replays) : !CombatManager.isPlaying) return CombatManager.reportEnd(combatType);
      if (isFirst) CombatManager.backstage = isBackground === 1;
      timers.clear(CombatManager, 'wave');
      if (isFirst && CombatManager.backstage && combatType !== CombatType.COMBAT_TYPE58) {
        FloatTip.add(getLang('已在后台开始战斗'));
      }
      CombatPlayer.awaitTeam(false);
      const teams = { teamIndex, bossHpCnt, isQuick, quickCond, combatTip, objPet, enemysPet, startEffect };
      CombatManager.combatData = { combatType, objList, maxTime, area, bossObjID, speed, ...teams };
      if (isFirst || scene) CombatManager.place = scene && CombatManager.backstage ? { scene, x, y, y1 } : undefined;
      if (!CombatManager.backstage) {
        noteFight();
        fetchFigures(objList, startEffect);
      }
      // Whoever has left its preparation meanwhile comes back to the same place.
      const place = scene ? { scene, x, y, y1 } : CombatManager.gameMap?.lastPlace;
      if (place && !CombatManager.backstage) showStage(place, undefined, startFight);
      else startFight();
    },
    answers: replays,
    unasked: true,
  },
  GC_COMBAT_SKILL_QUERY: (skills) => CombatOps.GC_COMBAT_SKILL_QUERY(skills),
  GC_COMBAT_BUFF_QUERY(buffs) {
    CombatOps.GC_COMBAT_BUFF_QUERY(buffs);
    CombatPlayer.start();
  },
  GC_COMBAT_FINISH(result, flag) {
    const { combatType, mode, teamList, endParam } = result;
    const hasWon = result.result === WON;
    if (combatType === CombatType.COMBAT_TYPE51 && hasWon) return CombatPlayer.setResult(undefined, 0);
    const hasTeams = teamList.length > 1;
    CombatPlayer.setResult(result, flag);
    if (mode === BY_TEAM) panels.CombatPanel.showTeamResult(hasTeams);
    else if (mode === BY_ROUND) panels.CombatPanel.showRoundResult(hasTeams);
    else panels.CombatPanel.showNormalResult();
    if (!CombatManager.backstage) fetchResult(result);
    if (flag === AT_ONCE) showEndPanel(result, combatType, flag);
    if (combatType === CombatType.COMBAT_TYPE2) panels.JiuTianPanel.GC_COMBAT_FINISH(endParam);
    if (combatType === CombatType.COMBAT_TYPE1 && hasWon && Global.GLOBAL_PF === ChannelId.MEITUAN_BWK) {
      panels.PlatformMeituan.onMeituanTaskSend();
    }
  },

  // Line-ups, pets and helpers

  GC_COMBAT_POS_QUERY: { opens: 'GroupPanel', answers: PanelId.PANEL_ID_1011 },
  GC_COMBAT_PET_QUERY: 'PetMiniSelect',
  GC_COMBAT_PET_LIST: { opens: 'PetMiniSelect', answers: 'CG_COMBAT_PET_QUERY' },
  GC_COMBAT_PET_POS_DO(pets, isRed) {
    if (panels.GroupPanel.inStage()) panels.GroupPanel.reflushPet(pets, isRed);
    if (panels.CombatReady.inStage()) panels.CombatReady.reflushMyPet(pets, isRed);
  },
  GC_COMBAT_BACKUP_DOWN(heroUuid, heroID, flag, heroes) {
    panels.ZhuZhenPanel.GC_COMBAT_BACKUP_DOWN(heroUuid, flag, heroes);
    if (panels.GroupPanel.inStage()) panels.GroupPanel.GC_COMBAT_BACKUP_DOWN(heroUuid, heroID, flag);
    if (panels.CombatReady.inStage()) panels.CombatReady.GC_COMBAT_BACKUP_DOWN(heroUuid, heroID, flag);
  },
  GC_COMBAT_BACKUP_LIST: { opens: 'ZhuZhenPanel', answers: 'CG_COMBAT_BACKUP_QUERY' },
  GC_COMBAT_BACKUP_BASE: 'ZhuZhenPanel',
  GC_COMBAT_BACKUP_DO: [
    { shows: 'ZhuZhenPanel', unasked: true },
    (heroes, _starAttrs, _shenmoAttrs, _value, isRed) => {
      if (panels.GroupPanel.inStage()) panels.GroupPanel.refreshBackUp(heroes, isRed);
      if (panels.CombatReady.inStage()) panels.CombatReady.refreshBackUp(heroes, isRed);
    },
  ],
  GC_COMBAT_BACKUP_ATTR: ['ZhuZhenPanel', 'ZhuZhenAttrPanel'],
});

/** Shows the scene of a fight, and goes on when it stands. */
function showStage({ scene, x, y, y1 }: FightPlace, area: readonly number[] | undefined, onShown: () => void) {
  const { gameMap } = CombatManager;
  gameMap?.show(scene, () => {
    CombatObj.clear();
    gameMap.combatReady(x, y, y1, area);
    onShown();
  });
}

/** The units enter the stage, and a moment later the record begins. */
function startFight() {
  const data = CombatManager.combatData;
  if (!data) return;
  const { gameMap, backstage } = CombatManager;
  if (data.teamIndex > 1) gameMap?.combatNext();
  CombatPlayer.showEndPanel = showEndPanel;
  CombatPlayer.showTeamLabel = (team) => panels.CombatPanel.showTeamLabel(team);
  CombatPlayer.prepare(data);
  // The stage on which the player has prepared another fight goes with it.
  if (backstage && panels.CombatReady.isOpen) gameMap?.toggle();
  panels.CombatReady.tweenClose();
  if (panels.CombatEndPanel.inStage()) panels.CombatEndPanel.close();
  gameMap?.combatStart(data.objList);
  CombatPlayer.setCombatSpeed(data.speed);
  panels.CombatPanel.show(data, !backstage);
  const begin = () => CombatPlayer.GC_COMBAT_START(data.combatType);
  timers.once(BEFORE_START_MS / CombatPlayer.getSpeed(), CombatPlayer, begin, { key: 'start' });
  CombatManager.playMusic();
}
