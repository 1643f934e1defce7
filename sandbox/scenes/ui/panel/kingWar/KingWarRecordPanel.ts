import { fightLog } from '../../../arenas';

export const scene = fightLog('战报', 'module/kingWar/KingWarRecordItem');
