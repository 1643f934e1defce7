import { contestHost } from '../../../contests';

export const scene = contestHost('车迟斗法', ['荣耀大厅', '赛程', '竞猜'], 'ui/com/jjcGod/bg_saichang_crimson.jpg');
