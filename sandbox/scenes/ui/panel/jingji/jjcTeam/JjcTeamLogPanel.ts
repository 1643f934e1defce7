/*
 * Builds a battle log popup whose rows come from JjcTeamLogItem.
 */
import { fightLog } from '../../../../arenas';

export const scene = fightLog('战绩簿', 'module/jingji/jjcTeam/JjcTeamLogItem');
