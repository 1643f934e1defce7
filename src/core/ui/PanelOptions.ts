import type { Controls } from './controls';

/** What a panel is and needs. */
export interface PanelOptions<C extends Controls = Controls> {
  /** Path of its scene file. */
  scene: string;
  /** Pictures, atlases and scenes of code-made parts to load before it shows. */
  res?: readonly string[];
  /** Node name, where the tutorial, the head bar or the covering rule looks for it. */
  name?: string;
  /** "top" lies above all ordinary panels. */
  layer?: 'ui' | 'top';
  /** Darkness of the ground behind it, 0 to 1. */
  mask?: number;
  /** Pops in, and closes at a press beside it. */
  dialog?: boolean;
  /** Covers everything below it. */
  full?: boolean;
  /** Opened again while a full page covers it, it comes above that, as dialogs do; or above whatever is there. */
  rises?: boolean | 'always';
  /** Other screens refresh when it closes, also if the player has done something only with that press. */
  closeRefresh?: boolean;
  /** Turning rings while it loads. */
  loading?: boolean;
  /** It belongs to the page, whoever plays: a new login leaves it as it is. */
  stays?: boolean;
  /** One of the popups that show one after the other. */
  queued?: boolean;
  controls: C;
}
