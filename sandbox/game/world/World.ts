import type { Values } from '../../../protocol/samples';
import { makeIcons } from './activities';
import { makeHeroes } from './heroes';
import { type Item, makeCurrencies, makeEquipment, makeItems } from './items';
import { makeClans, makeRoles } from './people';
import { makeSystems } from './systems';

/** The fields of a request by name. */
export type Asked = { readonly [field: string]: unknown };

/** All that one account sees. Everybody starts with the same, and what changes lasts until the sandbox ends. */
export class World {
  /** Clans are the same for everybody. */
  constructor(readonly clans = makeClans()) {}

  readonly roles = makeRoles();
  readonly heroes = makeHeroes();
  readonly systems = makeSystems();
  readonly icons = makeIcons();
  readonly equipment = makeEquipment();
  readonly currencies = new Map(makeCurrencies().map((item) => [item.id, item]));
  readonly items = new Map(makeItems().map((item) => [item.id, item]));
  readonly settings = { flags: 3, musicVolume: 3, soundVolume: 5 };
  vipLv = 5;
  vipExp = 328;
  /** Whether payments come through. */
  canPay = true;
  hasPaid = false;

  /** How the next fights go; all but the buffs asked for is set by commands. */
  readonly fight = { isWon: true, teams: 1, speed: 2, buffs: [] as number[] };

  /** Pages by message and what was asked for: from what each was made, how, and what has become of it. */
  readonly pages = new Map<string, { source: string; made: Values; page: Values }>();
  /** Panels behind which something can be claimed, so that a dot leads there. */
  due: ReadonlySet<number> = new Set();
  /** How far the contests are, by name; they move by command only. */
  readonly phases: Record<string, number | undefined> = {};
  private packs = 0;

  get me() {
    return this.roles[0];
  }

  get myClan() {
    return this.clans.find(({ unionUuid }) => unionUuid === this.me.unionUuid);
  }

  item(id: number): Item | undefined {
    return this.currencies.get(id) ?? this.items.get(id);
  }

  /** Whether a reward waits on a page, so that a dot leads there; one that hasn't been opened yet has some. */
  isDue(page: string) {
    const seen = [...this.pages].filter(([key]) => `${key} `.startsWith(`${page} `));
    const rewards = seen.flatMap(([, { page: fields }]) => Object.values(fields).flat() as (Values | null)[]);
    return !seen.length || rewards.some((reward) => reward?.state === 1);
  }

  /** Every pack that money buys has a number of its own. */
  nextBuyID() {
    this.packs++;
    return 1000 + this.packs;
  }
}
