import { calendar } from '../../../../../days';

export const scene = calendar('全员英雄', { text: '每日登录奖励' }, { text: '累计登录奖励' });
