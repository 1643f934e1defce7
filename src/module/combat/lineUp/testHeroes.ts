import { HeroSimple, ReadyHero } from '../../../net/wire/records';

type Fields = Partial<Omit<ReadyHero, 'heroSimple'>> & { hero?: Partial<HeroSimple> };

/** For tests: a healthy hero of the player's own, called "u" and his id. */
export function readyHero(id: number, { hero, ...fields }: Fields = {}) {
  const heroSimple = Object.assign(new HeroSimple(), {
    ...{ id, heroUuid: `u${id}`, body: 1001, job: 1, camp: 1, star: 20 - (id % 20), zhandouli: 10, hp: 9, hpMax: 9 },
    ...hero,
  });
  const base = { heroType: 1, width: 90, height: 128, bodyRate: 100 };
  return Object.assign(new ReadyHero(), { ...base, heroSimple, ...fields });
}
