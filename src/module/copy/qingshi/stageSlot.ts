import { attach } from '../../../core/Attach';
import { once } from '../../../core/screen';
import { MsgSender } from '../../../net/MsgSender';
import type { QingshiReward } from '../../../net/wire/records';
import { CLAIMED, READY } from '../../comp/feature/claims';
import type { Grid } from '../../comp/grid/Grid';

interface Asked {
  /** 1 for the present level, 2 for any. */
  kind: number;
  level: number;
  count: number;
}

/** Shows the reward for a number of waves. A tap claims it; while there is nothing to claim, it tells what it is, too. */
export function showStage(slot: Grid, { item, state }: QingshiReward, { kind, level, count }: Asked, scale: number) {
  slot.showTip = state !== READY;
  slot.data = item;
  slot.marks = { select: state === CLAIMED };
  attach(slot, 'ready', state === READY && { effect: 600002, scale });
  once(slot, () => MsgSender.CG_QINGSHI_GET(kind, level, count), 'GC_QINGSHI_GET');
}
