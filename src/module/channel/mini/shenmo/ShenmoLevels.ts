/** A floor of a tower; the hero's own has no figure. */
export interface Floor {
  /** From 1 at the bottom. */
  gidID: number;
  body: number;
  zhandouli: number;
}

export interface Tower {
  /** 1 is the player's, 2 the enemy's. */
  side: number;
  nowGridList: readonly Floor[];
}

type Pickup = [power: number, body: number];

/** The hero's power, what he can pick up, and his enemies, each from the bottom up. */
const levels: [hero: number, pickups: Pickup[], enemies: number[]][] = [
  [6, [[5, 8201]], [5, 14]],
  [5, [[8, 8202]], [23, 172, 12, 86, 44]],
  [7, [[20, 8211]], [6, 55, 210, 100, 30]],
  [
    8,
    [
      [10, 8212],
      [100, 8221],
    ],
    [30, 300, 15, 110, 59],
  ],
  [
    9,
    [
      [20, 8222],
      [20, 8201],
    ],
    [25, 170, 70, 130, 400],
  ],
  [9, [[40, 8202]], [50, 400, 7, 200, 100]],
  [
    3,
    [
      [20, 8211],
      [40, 8212],
    ],
    [20, 80, 300, 150, 600],
  ],
  [6, [[60, 8221]], [60, 240, 120, 440, 800]],
  [
    9,
    [
      [150, 8222],
      [200, 8201],
    ],
    [8, 150, 300, 500, 1200],
  ],
  [
    9,
    [
      [100, 8202],
      [200, 8211],
      [300, 8212],
    ],
    [100, 200, 900, 1800, 3000],
  ],
];

const tower = (side: number, floors: Pickup[]): Tower => ({
  side,
  nowGridList: floors.map(([zhandouli, body], index) => ({ gidID: index + 1, body, zhandouli })),
});

export class ShenmoLevels {
  /** The highest level that can be played. */
  static nowIndex = 1;

  static readonly dataList: Readonly<Record<number, readonly [own: Tower, enemy: Tower]>> = Object.fromEntries(
    levels.map(([hero, pickups, enemies], index) => {
      const foes = enemies.map((power): Pickup => [power, 0]);
      return [index + 1, [tower(1, [[hero, 0], ...pickups]), tower(2, foes)]];
    }),
  );
}
