import { duelDialog } from '../../../../contests';

export const scene = duelDialog('我的竞猜');
