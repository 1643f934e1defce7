/*
 * Shows shared widgets at fixed places on a bare part, reaching them by runtime path under one
 * common folder.
 */
import { box, part } from '../../frames';

/**
 * The runtime is given relative to module/comp/, so 'TabExt' becomes module/comp/TabExt.
 */
const widget = (name: string, runtime: string, x: number, y: number) =>
  box({ var: name, runtime: `module/comp/${runtime}`, x, y });

/** The widgets that screens share, with scenes of their own. */
export const scene = part(
  672,
  560,
  widget('stepper', 'numberStepper/NumberStepper', 0, 0),
  widget('slider', 'numberStepper/NumberStepper2', 0, 90),
  widget('tabs', 'TabExt', -24, 170),
  widget('grades', 'TabExt2', -24, 280),
  ...[0, 1, 2, 3].map((place) => widget(`rank${place}`, 'rank/RankNum', 60 + 140 * place, 400)),
);
