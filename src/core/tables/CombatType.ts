/** The kinds of fight. The server may send those without a note too. */
export const CombatType = {
  COMBAT_TYPE0: 0,
  /** AFK campaign. */
  COMBAT_TYPE1: 1,
  /** Nine-heavens star map. */
  COMBAT_TYPE2: 2,
  COMBAT_TYPE3: 3,
  COMBAT_TYPE4: 4,
  /** Tianji maze. */
  COMBAT_TYPE5: 5,
  /** Challenge from a player card. */
  COMBAT_TYPE6: 6,
  /** Instance dungeons. */
  COMBAT_TYPE7: 7,
  /** Clan boss. */
  COMBAT_TYPE8: 8,
  /** Points arena. */
  COMBAT_TYPE9: 9,
  COMBAT_TYPE10: 10,
  /** Showcase fight of the first-charge page. */
  COMBAT_TYPE11: 11,
  COMBAT_TYPE12: 12,
  COMBAT_TYPE13: 13,
  COMBAT_TYPE14: 14,
  /** Ranked king-battle season. */
  COMBAT_TYPE15: 15,
  COMBAT_TYPE16: 16,
  COMBAT_TYPE17: 17,
  COMBAT_TYPE18: 18,
  COMBAT_TYPE19: 19,
  COMBAT_TYPE20: 20,
  COMBAT_TYPE21: 21,
  COMBAT_TYPE22: 22,
  COMBAT_TYPE23: 23,
  COMBAT_TYPE24: 24,
  /** Fierce war. */
  COMBAT_TYPE25: 25,
  /** Boss of the fierce war. */
  COMBAT_TYPE26: 26,
  /** King-war peak tournament. */
  COMBAT_TYPE28: 28,
  /** Camp towers of the first kind, to 31. */
  COMBAT_TYPE29: 29,
  COMBAT_TYPE30: 30,
  COMBAT_TYPE31: 31,
  /** Dragon duel. */
  COMBAT_TYPE32: 32,
  /** Tower climb. */
  COMBAT_TYPE33: 33,
  COMBAT_TYPE34: 34,
  /** Furnace occupation. */
  COMBAT_TYPE35: 35,
  COMBAT_TYPE36: 36,
  COMBAT_TYPE37: 37,
  COMBAT_TYPE39: 39,
  COMBAT_TYPE40: 40,
  /** Ladder arena. */
  COMBAT_TYPE41: 41,
  COMBAT_TYPE43: 43,
  /** Demon boss. */
  COMBAT_TYPE44: 44,
  COMBAT_TYPE46: 46,
  COMBAT_TYPE47: 47,
  COMBAT_TYPE48: 48,
  COMBAT_TYPE49: 49,
  COMBAT_TYPE50: 50,
  /** Its victory has no result screen. */
  COMBAT_TYPE51: 51,
  /** Ice-sword trial. */
  COMBAT_TYPE52: 52,
  /** City-conquest war. */
  COMBAT_TYPE53: 53,
  /** Throne. */
  COMBAT_TYPE54: 54,
  /** Team arena. */
  COMBAT_TYPE56: 56,
  COMBAT_TYPE57: 57,
  /** Level-and-wave challenge. */
  COMBAT_TYPE58: 58,
  /** Clan battle. */
  COMBAT_TYPE59: 59,
  /** Event boss. */
  COMBAT_TYPE60: 60,
  /** Tournament with betting. */
  COMBAT_TYPE61: 61,
  /** Three-realm tournament. */
  COMBAT_TYPE62: 62,
  /** King tournament. */
  COMBAT_TYPE63: 63,
  /** Clan hunt. */
  COMBAT_TYPE64: 64,
  /** Camp towers, to 68: 64 and the tower's camp. */
  COMBAT_TYPE65: 65,
  COMBAT_TYPE66: 66,
  COMBAT_TYPE67: 67,
  COMBAT_TYPE68: 68,
  /** Fights of the cross-server clan war. */
  COMBAT_TYPE69: 69,
  /** Line-up for the cross-server clan war. */
  COMBAT_TYPE70: 70,
} as const;
