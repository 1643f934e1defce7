import type { NodeClass } from './classes';

export type PropValue = string | number | boolean;

/**
 * One element of a scene file. `var` names it for the code of its panel, `runtime` the class that it is made from in
 * place of the plain control; both stand among the other properties. An entry of type "Script" attaches a script to
 * the element that holds it.
 */
export interface SceneEntry {
  type: string;
  compId?: number;
  props?: Record<string, PropValue>;
  child?: SceneEntry[];
  /** What code needs there, where the scene leaves that open: no file has it. */
  made?: NodeClass;
}

export const isScript = ({ type }: SceneEntry) => type === 'Script';

/** Every entry of a tree, the root first. */
export function* entriesOf(entry: SceneEntry): Generator<SceneEntry> {
  yield entry;
  for (const child of entry.child ?? []) yield* entriesOf(child);
}
