import { eventPage, goalList, timeLine } from '../../../../../days';

export const scene = eventPage('龙宫任务', 'res/image/com/huodong/longgong/6.jpg', timeLine(), ...goalList(290));
