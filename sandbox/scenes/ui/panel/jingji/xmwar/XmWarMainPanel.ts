import { contestHost } from '../../../../contests';

export const scene = contestHost('须弥之战', ['报名大厅', '须弥榜', '荣誉竞猜'], 'ui/com/xmwar/bg_hall.jpg');
