import type { Node } from '../node';

/** Runs with the index of the entry that has been selected; -1 for none. */
export type SelectHandler = (index: number) => void;

/**
 * Which entry of a control is selected. The handler runs when another one is, never for the selected one again. The
 * control has taken on its new looks by then, so what the handler changes about them stays.
 */
export class Selection {
  handler: SelectHandler | undefined;
  /** -1 for none. */
  index = -1;

  /** `show` brings the control's looks in line with the selection. */
  constructor(
    private readonly owner: Node,
    private readonly show: () => void,
  ) {}

  select(index: number) {
    if (index === this.index) return;
    this.index = index;
    this.show();
    this.handler?.(index);
    this.owner.emit('change', index);
  }

  selectSilently(index: number) {
    if (index === this.index) return;
    this.index = index;
    this.show();
  }

  /** Runs the handler also for the entry that is selected already. */
  force(index: number) {
    this.index = -1;
    this.select(index);
  }
}
