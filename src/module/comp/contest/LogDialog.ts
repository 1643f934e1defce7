import { panel, rows } from '../../../core/screen';
import { BasePanel } from '../../../core/ui/BasePanel';
import { Node } from '../../../engine/ui';

type LogRow<Log> = Node & { setData(log: Log): void };

/** A dialog that lists the player's fights as they come, in rows of the contest's own. Its message stores with `take`. */
export abstract class LogDialog<Log> extends panel(
  { scene: '', mask: 0.6, dialog: true, controls: { list: rows(Node) } },
  BasePanel,
) {
  private logs: readonly Log[] = [];

  protected take(logs: readonly Log[]) {
    this.logs = logs;
  }

  protected override init() {
    this.ui.list.renderHandler = (row: LogRow<Log>, _index, log: Log) => row.setData(log);
  }

  protected override onShow() {
    this.ui.list.scrollValue = 0;
  }

  protected override draw() {
    this.ui.list.array = this.logs;
  }
}
