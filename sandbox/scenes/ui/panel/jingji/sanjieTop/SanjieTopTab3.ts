import { bettingPage, splitBar } from '../../../../contests';
import { image } from '../../../../frames';

const camp = image('', { var: 'imgCamp', x: 10, y: 106, width: 56, height: 56 });

export const scene = bettingPage(splitBar, {}, camp);
