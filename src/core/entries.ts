import { Node } from '../engine/node';

/** Fields that tell records of a kind apart: "id", "key", "heroUuid", "rewardIndex". */
const NAME = /(^id|^key|ID|Id|[uU]uid|[iI]ndex)$/;
/** What tells those apart that have none of them, such as the rewards of a tower by its floor. */
const marks = ['lv', 'day', 'type', 'diff', 'rank', 'name', 'value', 'star', 'desc'];

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value) && !(value instanceof Node);

/**
 * Which thing a list's entry stands for. It stays the same however often the server tells of it anew, with another count
 * or state.
 */
export function keyOf(entry: unknown, depth = 2): string {
  if (Array.isArray(entry)) return entry.map((part) => keyOf(part, depth - 1)).join();
  if (!isRecord(entry)) return typeof entry === 'object' ? '' : String(entry);
  const fields = Object.entries(entry);
  const names = fields.filter(([field]) => NAME.test(field)).map(([, value]) => value);
  const parts = depth ? fields.filter(([, value]) => isRecord(value)).map(([, value]) => keyOf(value, depth - 1)) : [];
  const found = [...names, ...parts.filter(Boolean)];
  return (found.length ? found : marks.map((field) => entry[field] ?? '')).join('/');
}

/** The entry that a node belongs to, as a part of its cell; "" outside of lists. */
export function entryAt(target: Node): string {
  const keys: string[] = [];
  for (let node: Node | null = target; node; node = node.parent) {
    if (node.dataSource !== undefined) keys.push(keyOf(node.dataSource));
  }
  return keys.join('|');
}

/** The cell of the list that a node lies in. */
export function cellOf(target: Node) {
  let node: Node | null = target;
  while (node && node.dataSource === undefined) node = node.parent;
  return node;
}
