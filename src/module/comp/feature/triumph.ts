import { enter } from '../../../core/Entrance';
import type { Node } from '../../../engine/ui';

/** A success comes in: its title, then who has had it. */
export function enterTriumph(title: Node, winner: Node) {
  enter(
    title,
    { x: 570, y: 324, alpha: 0, scale: 0.5 },
    { wait: 300, ms: 60, alpha: 1, y: 197, scale: 1.2 },
    { ms: 120, y: 203, scale: 1.18 },
    { ms: 90, y: 228, scale: 1.05 },
    { ms: 210, y: 230, scale: 1, ease: 'backOut' },
  );
  enter(
    winner,
    { x: 360, y: 335, alpha: 0, scale: 0.5 },
    { wait: 240, ms: 90, alpha: 1, y: 270, scale: 1.08 },
    { ms: 90, y: 250, scale: 1.25 },
    { ms: 150, y: 252, scale: 1.2 },
    { ms: 120, y: 255, scale: 0.98 },
    { ms: 90, y: 256, scale: 1 },
  );
}

/** What is told of a success follows below it, and a cheer. */
export function enterNotes(heading: Node, notes: Node, cheer: Node) {
  enter(heading, { alpha: 0 }, { wait: 600, ms: 120, alpha: 1 });
  enter(notes, { alpha: 0, scaleX: 0.3 }, { wait: 700, ms: 120, alpha: 1, scaleX: 1 });
  enter(cheer, { alpha: 0, scale: 0.3 }, { wait: 800, ms: 30, alpha: 1 }, { ms: 200, scale: 1, ease: 'backOut' });
}
