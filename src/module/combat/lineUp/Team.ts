import type { ReadyHero } from '../../../net/wire/records';

/** The heroes of a team, in the order in which the server is told of them. */
export class Team {
  private readonly places = new Map<string, ReadyHero | null>();

  /** With `keepsPlaces` a hero who comes back takes the place that he had; else the last one. */
  constructor(private readonly keepsPlaces = false) {}

  get heroes(): readonly ReadyHero[] {
    return [...this.places.values()].filter((hero) => hero !== null);
  }

  has({ heroSimple }: ReadyHero) {
    return Boolean(this.places.get(heroSimple.heroUuid));
  }

  add(hero: ReadyHero) {
    this.places.set(hero.heroSimple.heroUuid, hero);
  }

  remove({ heroSimple }: ReadyHero) {
    if (this.keepsPlaces && this.places.has(heroSimple.heroUuid)) this.places.set(heroSimple.heroUuid, null);
    else this.places.delete(heroSimple.heroUuid);
  }

  clear() {
    this.places.clear();
  }
}
