import { arsenal } from '../../../../../wheels';

export const scene = arsenal('神兵宝库', 9, 'module/yunying/huodong/wuku/WukuGrid2');
