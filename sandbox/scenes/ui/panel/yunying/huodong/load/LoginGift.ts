import { eventPage, ladder, timeLine } from '../../../../../days';

export const scene = eventPage('登录福利', 'ui/cn/huodong/huiCui/bglogin1.jpg', timeLine(), ...ladder(260));
