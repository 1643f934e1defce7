import { guessPage, recordButton } from '../../../contests';

export const scene = guessPage({ x: 24 }, recordButton('竞猜奖励', 528));
