/** What a rise of the player's level came from; it is celebrated when that is over. */
export const UpCheckType = {
  COMBAT: 1,
  STOVE: 2,
  ITEM: 3,
  /** A command of a game master. */
  GM: 4,
} as const;
