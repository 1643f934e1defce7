import { endOf } from '../../../../games';

export const scene = endOf('再来一轮', { scale: 0.76 });
