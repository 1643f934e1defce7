/** Tells which press of the player's leads to what is going on. */
export const presses = {
  /** How often the player has pressed since the page was loaded. */
  count: 0,
  /** The press whose consequences are running now; 0 for what goes on by itself. */
  current: 0,
  /** Its own handlers are running, not what an answer has led to. */
  isDirect: false,
  /** The last one that has taken him to another full page, or away from one. */
  moved: -1,
  /** The last one by which he has done or saved something, and not only asked. */
  said: 0,
};

/** Runs what a press has led to. */
export function asPartOf(press: number, work: () => void, isDirect = false) {
  const { current, isDirect: wasDirect } = presses;
  presses.current = press;
  presses.isDirect = isDirect;
  try {
    work();
  } finally {
    presses.current = current;
    presses.isDirect = wasDirect;
  }
}
