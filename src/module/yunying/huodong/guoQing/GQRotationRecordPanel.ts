import { panel, register } from '../../../../core/screen';
import { toClockDate } from '../../../../core/text';
import type { LogEntry } from '../../../../net/wire/records';
import { DrawLogDialog } from '../../../comp/draw/DrawLogDialog';

/** What was drawn, each with its moment. */
export class GQRotationRecordPanel extends panel({ name: 'gqRecord' }, DrawLogDialog) {
  protected override readonly linesOf = (logs: readonly LogEntry[]) =>
    logs.map(({ time, logMsg }) => ({ time: toClockDate(time, 5), html: logMsg }));

  show([own, all]: readonly [own: readonly LogEntry[], all: readonly LogEntry[]]) {
    this.showLogs(own, all, '抽奖记录 ');
  }

  show2(own: readonly LogEntry[], all: readonly LogEntry[], title = '') {
    this.showLogs(own, all, title);
  }
}

register({ GQRotationRecordPanel });
