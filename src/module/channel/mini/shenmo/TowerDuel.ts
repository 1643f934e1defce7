import type { Floor, Tower } from './ShenmoLevels';

export type Outcome = 'stronger' | 'won' | 'lost' | 'nothing';

/** What a drop leads to, before the hero acts. */
export interface Move {
  side: number;
  floor: Floor;
  /** The beaten floor that he leaves; those above it come down. */
  left?: Floor;
  /** He lands above that one, and comes down with the floor. */
  sinks: boolean;
}

export const [OWN, ENEMY] = [1, 2];

/** Two towers, and a hero who grows with everybody he beats. */
export class TowerDuel {
  power: number;
  /** Enemy floors that still stand, from the bottom up. */
  readonly enemies: Floor[];
  /** Floors of either tower where nobody is any more. */
  private readonly empty = new Set<Floor>();

  constructor(private readonly towers: readonly [own: Tower, enemy: Tower]) {
    const hero = towers[0].nowGridList.find(({ body }) => !body);
    this.power = hero?.zhandouli ?? 0;
    if (hero) this.empty.add(hero);
    this.enemies = [...towers[1].nowGridList];
  }

  isEmpty(floor: Floor) {
    return this.empty.has(floor);
  }

  /** The hero is let go over a floor, counted from 0. Nothing comes of it where none stands, or where he already is. */
  drop(side: number, slot: number): Move | undefined {
    const floor = side === ENEMY ? this.enemies[slot] : this.towers[0].nowGridList[slot];
    const left = this.enemies.find((enemy) => this.empty.has(enemy));
    if (!floor || floor === left) return undefined;
    const sinks = side === ENEMY && left !== undefined && slot > this.enemies.indexOf(left);
    if (left) this.enemies.splice(this.enemies.indexOf(left), 1);
    return { side, floor, left, sinks };
  }

  /** The hero takes what lies on the floor, or fights whoever stands there. */
  fight(side: number, floor: Floor): Outcome {
    if (this.empty.has(floor)) return 'nothing';
    this.empty.add(floor);
    if (side === ENEMY && this.power <= floor.zhandouli) return 'lost';
    this.power += floor.zhandouli;
    return this.enemies.every((enemy) => this.empty.has(enemy)) ? 'won' : 'stronger';
  }
}
