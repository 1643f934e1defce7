import { gameEnd } from '../../../../games';

export const scene = gameEnd('再来一轮');
