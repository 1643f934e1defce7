import { Drag } from '../../../engine/drag';
import type { Press } from '../../../engine/input';
import type { List, Node } from '../../../engine/ui';

interface Pull<Entry> {
  /** An entry leaves the list under the finger. */
  begin(entry: Entry, press: Press): void;
  move(entry: Entry, press: Press): void;
  end(entry: Entry): void;
}

const isWithin = (node: Node | null, cell: Node): boolean =>
  node !== null && (node === cell || isWithin(node.parent, cell));

/** Lets the player pull an entry up and out of a list that scrolls sideways. */
export function pullOut<Entry>(list: List, { begin, move, end }: Pull<Entry>) {
  let entry: Entry | undefined;
  const hold = ({ target }: Press) => {
    entry = list.cells.find((cell) => isWithin(target, cell))?.dataSource as Entry | undefined;
  };
  const run = (act: (pulled: Entry, press: Press) => void) => (press: Press) => entry && act(entry, press);
  const takes = (x: number, y: number) => list.horizontal && entry !== undefined && -y > Math.abs(x);
  const release = (_: Press | undefined, wasPulled: boolean) => {
    if (wasPulled && entry) end(entry);
    entry = undefined;
  };
  new Drag(list, { takes, hold, begin: run(begin), move: run(move), release }).listen(true);
}
