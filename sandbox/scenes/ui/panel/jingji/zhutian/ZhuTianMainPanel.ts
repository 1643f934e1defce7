import { contestHost } from '../../../../contests';

export const scene = contestHost('斗战封神', ['我的比赛', '竞猜', '赛程'], 'ui/com/jiutian/bg_xingkong.jpg');
