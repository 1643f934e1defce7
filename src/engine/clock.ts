/** The time that timers and tweens count from. The frame loop sets it at the start of every tick. */
export const clock = {
  /** Engine time in ms. */
  now: 0,
  /** Ticks since the start. */
  frame: 0,
};

/** Summed frame times are off by a hair; without this, what lasts a second would now and then take a frame more. */
export const HAIR = 0.001;
