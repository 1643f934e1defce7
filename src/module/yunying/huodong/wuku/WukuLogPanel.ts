import { panel, register } from '../../../../core/screen';
import type { LogEntry } from '../../../../net/wire/records';
import { DrawLogDialog } from '../../../comp/draw/DrawLogDialog';

/** What was drawn, day by day. */
export class WukuLogPanel extends panel({ name: 'wukuLog' }, DrawLogDialog) {
  show(personal: readonly LogEntry[], all: readonly LogEntry[], title = '') {
    this.showLogs(personal, all, title || '记录');
  }
}

register({ WukuLogPanel });
