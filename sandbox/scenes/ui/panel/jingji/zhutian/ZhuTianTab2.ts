import { guessPage } from '../../../../contests';

export const scene = guessPage({ centerX: 0 });
