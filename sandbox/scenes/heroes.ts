import { element, type Props, script } from '../../src/engine/scene/builder';

// What shows heroes in a scene. A panel names the class in its `controls`.

/** A head of 130 x 140, for a `HeroHead`. */
export function head(props: Props) {
  return element('Box', { runtime: 'module/comp/head/HeroHead', width: 130, height: 140, ...props });
}

/** Heads side by side, as many as there can be heroes, for a `HeroTeam`. */
export function headRow(name: string, count: number, props: Props = {}) {
  const heads = Array.from({ length: count }, (_, index) => head({ x: index * 130 }));
  return element(
    'Box',
    { var: name, width: count * 130, height: 140, ...props },
    ...heads,
    script('module/comp/head/HeroTeam'),
  );
}
