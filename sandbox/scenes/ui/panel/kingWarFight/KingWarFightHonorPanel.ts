/*
 * Describes a contest scene through contestHost, giving it a title, three captions and a
 * background picture.
 */
import { contestHost } from '../../../contests';

export const scene = contestHost('荣耀殿堂', ['本服', '赛区', '上季赛况'], 'ui/com/kingWarFight/bg_saichang_dusk.jpg');
