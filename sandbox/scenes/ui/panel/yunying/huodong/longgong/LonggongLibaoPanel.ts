import { eventPage, timeLine } from '../../../../../days';
import { packList } from '../../../../../shops';

export const scene = eventPage('龙宫礼包', 'res/image/com/huodong/longgong/13.jpg', timeLine(), packList(290));
