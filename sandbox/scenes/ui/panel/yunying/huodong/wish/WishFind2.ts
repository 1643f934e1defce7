import { advert } from '../../../../../wheels';

export const scene = advert('res/image/cn/huodong/wishFind/1.png', ['前往召唤', '今日内不再提示']);
