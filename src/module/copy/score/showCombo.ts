import { set } from '../../../engine/set';
import { tweenChain } from '../../../engine/tweens';
import type { Label } from '../../../engine/ui';

/** The count of a chain rises into view, and is soon gone again. */
export function showCombo(label: Label, text: string, [from, to]: readonly [number, number]) {
  set(label, { text, visible: true, alpha: 0.8, scaleX: 0.8, scaleY: 0.8, y: from });
  const done = () => set(label, { visible: false });
  const steps = [
    { to: { alpha: 1, scaleX: 1, scaleY: 1, y: to }, ms: 250 },
    { to: {}, ms: 200, done },
  ];
  tweenChain(label, steps, { replace: true });
}
