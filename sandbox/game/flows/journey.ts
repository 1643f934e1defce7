import type { Flow, Player } from '../Player';
import { claim } from '../world/gifts';
import {
  bonusOf,
  canGoOn,
  chapterRewards,
  enterNextChapter,
  journeyDetails,
  journeyOf,
  mainTask,
  nextTasks,
  passStage,
} from '../world/journey';

const CAMPAIGN = 1;
const IN_FIGHT = 1;

/** Says whether the player comes to the next chapter instead of a fight. */
export function opensChapter(player: Player, combatType: number) {
  if (combatType !== CAMPAIGN || !canGoOn(player.world)) return false;
  player.send('GC_BATTLE_CHAPTER_QUERY', journeyDetails.GC_BATTLE_CHAPTER_QUERY(player.world));
  return true;
}

/** Every stage that is passed brings the player a level, which opens something. */
export function winCampaign(player: Player, combatType: number) {
  if (combatType !== CAMPAIGN) return;
  const { me } = player.world;
  passStage(player.world);
  me.lv++;
  const openList = [
    { icon: 102, name: '聚灵阵', openLv: me.lv, openDay: 0, chapterID: 0, desc: '收集天地灵气' },
    { icon: 103, name: '斗法台', openLv: me.lv + 2, openDay: 3, chapterID: 0, desc: '与同道切磋' },
  ];
  player.send('GC_ROLE_ATTR', { attrs: [{ key: 1, value: me.lv }] });
  player.send('GC_HERO_LEADER_UP', { oldLV: me.lv - 1, newLV: me.lv, openList, upType: IN_FIGHT });
}

const tellTasks = (player: Player) => {
  player.send('GC_TASK_DETAIL', journeyDetails.GC_TASK_DETAIL(player.world));
  player.send('GC_TASK_UPDATE', { task: mainTask(player.world) });
};

export const flow: Flow = {
  CG_BATTLE_CHAPTER_NEXTGO(player) {
    enterNextChapter(player.world);
    player.send('GC_BATTLE_HANG_FIGHT', journeyDetails.GC_BATTLE_HANG_FIGHT(player.world));
    player.send('GC_BATTLE_QUERY', journeyDetails.GC_BATTLE_QUERY(player.world, { panelParam: '1' }));
  },
  CG_BATTLE_TONGGUAN_GET(player, { id }) {
    claim(player, `journey ${id}`);
    player.send('GC_BATTLE_TONGGUAN_QUERY', journeyDetails.GC_BATTLE_TONGGUAN_QUERY(player.world));
    player.send('GC_BATTLE_QUERY', journeyDetails.GC_BATTLE_QUERY(player.world, { panelParam: '1' }));
  },
  CG_TASK_DETAIL_TASK_GET(player, { index }) {
    claim(player, `story ${journeyOf(player.world).taskChapter} ${index}`);
    tellTasks(player);
  },
  CG_TASK_NEXT(player) {
    if (!nextTasks(player.world)) return player.say('本章任务尚未完成');
    const { taskChapter } = journeyOf(player.world);
    const chapters = { oldChapter: bonusOf(taskChapter - 1), newChapter: bonusOf(taskChapter) };
    player.send('GC_TASK_NEXT', { ...chapters, ...chapterRewards(), isLocked: 1 });
    tellTasks(player);
  },
};
