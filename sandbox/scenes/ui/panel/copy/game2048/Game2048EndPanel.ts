import { endOf } from '../../../../games';

export const scene = endOf('再来一轮', 0.76);
