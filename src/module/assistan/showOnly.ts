import type { Node } from '../../engine/ui';

/**
 * Turns a screen with several views in one scene to one of them: of all the parts that views have, only those of this one
 * are seen.
 *
 *     showOnly(this.ui, viewParts, ['boxLevel', 'attrs', costs.length > 0 && 'boxCost']);
 */
export function showOnly<Name extends string>(
  ui: { readonly [Part in NoInfer<Name>]: Node },
  parts: readonly Name[],
  shown: readonly (NoInfer<Name> | false)[],
) {
  for (const name of parts) ui[name].visible = shown.includes(name);
}
