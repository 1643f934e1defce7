/*
 * Lists how loose pieces such as hair, sleeves, mantle and skirt trail behind the body, as data
 * for the follower. The skirt bones also carry a `guide`, a function that turns the current leg
 * angles into a lean for the cloth.
 */
import type { Follow } from '../motion/Follower';

type Turns = Record<string, number>;

/** A leg that swings out takes the cloth before it along. */
const thighs = (turns: Turns) => [turns.legN ?? 0, turns.legF ?? 0];
/**
 * Only negative turns count here: legs at -40 and 10 give -40 * 0.75 = -30, and two positive turns
 * give 0.
 */
const ahead = (turns: Turns) => Math.min(...thighs(turns), 0) * 0.75;
const behind = (turns: Turns) => Math.max(...thighs(turns), 0) * 0.75;

export const personFollows: Follow[] = [
  { bone: 'hair1', pace: 1.5, damping: 0.42, weight: 0.55, air: 0.5, lies: true },
  { bone: 'hair2', pace: 1.25, damping: 0.38, weight: 0.45, air: 0.6, lies: true },
  { bone: 'lockN', pace: 1.9, damping: 0.4, weight: 0.7, air: 0.35, lies: true },
  { bone: 'lockF', pace: 2, damping: 0.4, weight: 0.7, air: 0.35, lies: true },
  { bone: 'beard', pace: 1.9, damping: 0.45, weight: 0.6, air: 0.4, lies: true },
  { bone: 'plume', pace: 2.4, damping: 0.25, weight: 0, air: 0.5 },
  { bone: 'mantle1', pace: 1.3, damping: 0.5, weight: 0.5, air: 0.45 },
  { bone: 'mantle2', pace: 1.05, damping: 0.42, weight: 0.4, air: 0.7, lies: true },
  { bone: 'sleeveN', pace: 1.8, damping: 0.42, weight: 0.62, air: 0.4 },
  { bone: 'sleeveF', pace: 1.8, damping: 0.42, weight: 0.62, air: 0.4 },
  { bone: 'skirtF', pace: 2, damping: 0.5, weight: 0.25, air: 0.3, guide: ahead },
  {
    bone: 'skirtM',
    pace: 2,
    damping: 0.5,
    weight: 0.3,
    air: 0.35,
    // The middle takes the mean of both pulls: -30 ahead and 7.5 behind give -11.25.
    guide: (turns) => (ahead(turns) + behind(turns)) / 2,
  },
  { bone: 'skirtB', pace: 1.8, damping: 0.45, weight: 0.25, air: 0.4, guide: behind },
  { bone: 'tail', pace: 1.6, damping: 0.35, weight: 0.6, air: 0.5 },
];
