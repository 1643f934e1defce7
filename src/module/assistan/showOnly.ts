import type { Node } from '../../engine/node';

type NodeName<Ui> = { [Name in keyof Ui]: Ui[Name] extends Node ? Name : never }[keyof Ui];

/**
 * Turns a screen with several views in one scene to one of them: of all the parts that views have, only those of this one
 * are seen.
 *
 *     showOnly(this.ui, viewParts, ['boxLevel', 'attrs', costs.length > 0 && 'boxCost']);
 */
export function showOnly<Ui extends object, Name extends NodeName<Ui>>(
  ui: Ui,
  parts: readonly Name[],
  shown: readonly (NoInfer<Name> | false)[],
) {
  for (const name of parts) (ui[name] as Node).visible = shown.includes(name);
}
