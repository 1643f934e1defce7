import { betTip } from '../../../contests';
import { button } from '../../../frames';

export const scene = betTip('巅峰赛', button('btnNo', '取消', { y: 446, centerX: -130 }, { color: 'green' }));
