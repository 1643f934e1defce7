export const STAGE_MAX_WIDTH = 720;
export const STAGE_MAX_HEIGHT = 1680;

/** From this height to width on, a screen gives up 5 % of its height: its corners are round, its top has a notch. */
const TALL = 2.05;
const LOWER_EDGE = 5;

export interface AreaOptions {
  /** Tall screens are used whole. */
  uncut?: boolean;
  /** The area lies near the lower edge, not in the middle. */
  low?: boolean;
  /** The height of a status bar to stay below; 0 for none. */
  statusBar?: number;
}

/** The part of the stage that the game is laid out in, in stage units. `aspect` is the screen's height to its width. */
export function usableArea(
  stage: { width: number; height: number },
  aspect: number,
  { uncut = false, low = false, statusBar = 0 }: AreaOptions = {},
) {
  const seen = !uncut && aspect >= TALL ? stage.height * 0.95 : stage.height;
  const height = Math.min(STAGE_MAX_HEIGHT, statusBar ? seen - statusBar - LOWER_EDGE : seen);
  const width = Math.min(STAGE_MAX_WIDTH, stage.width);
  const free = stage.height - height;
  return { x: (stage.width - width) / 2, y: low || statusBar ? free - LOWER_EDGE : free / 2, width, height };
}
