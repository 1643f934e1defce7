import type { GongmingLvInfo, HeroPowerInfo, HeroTujianInfo } from '../net/wire/records';
import { HeroSimple } from '../net/wire/records/shared';
import { onFreshLogin } from './freshLogin';
import { RoleData } from './RoleData';
import { SessionStore } from './SessionStore';

type Order = (a: HeroSimple, b: HeroSimple) => number;

/** The player's own heroes, and what all lists of heroes have in common. */
export class HeroData {
  private static readonly heroList = new SessionStore((hero: HeroSimple) => hero.heroUuid);
  private static fighters: ReadonlySet<string> = new Set();

  /** Counts all changes to the heroes and the line-up: what shows them follows it. */
  static version = 0;
  /** The hero book: the entries that the present filter shows, and all of them. */
  static allTuJians: HeroTujianInfo[] = [];
  static allTuJians2: HeroTujianInfo[] = [];
  /** The camp that the list of heroes is narrowed to, and the hero screen steps through; 0 is all. */
  static selectCamp = 0;
  /** How many heroes the player can own. */
  static BAG_CAP = 0;
  /** Not 0: the sixth camp is open. */
  static CAMP6_OPEN = 0;

  /** The heroes of the line-up, by their `heroUuid`. */
  static get combatList(): ReadonlySet<string> {
    return HeroData.fighters;
  }
  static set combatList(heroes: ReadonlySet<string>) {
    HeroData.fighters = heroes;
    HeroData.version++;
  }

  /** All heroes, the strongest first. */
  static get heros() {
    return HeroData.heroList.list.sort(HeroData.heroSort);
  }

  /** All heroes, those of the line-up first. */
  static getMyHeros() {
    return HeroData.heroList.list.sort(HeroData.combatheroSort);
  }

  /** The player's own figure, for places that otherwise show a hero. */
  static get leaderData() {
    const { name = '', lv = 0, head: icon = 0, body = 0, zhandouli = 0 } = RoleData.data ?? {};
    return Object.assign(new HeroSimple(), { name, lv, icon, body, zhandouli });
  }

  static getHeroByUuid(heroUuid: string) {
    return HeroData.heroList.get(heroUuid);
  }

  static getHeroByIndex(bagIndex: number) {
    return HeroData.heros.find((hero) => hero.bagIndex === bagIndex);
  }

  static initHero(heroes: readonly HeroSimple[] = []) {
    HeroData.heroList.replace(heroes);
    HeroData.version++;
  }

  static heroChange(hero: HeroSimple) {
    HeroData.heroList.put(hero);
    HeroData.version++;
  }

  static GC_HERO_DEL(heroUuid: string) {
    HeroData.heroList.remove(heroUuid);
    HeroData.version++;
  }

  static GC_HERO_UP(powers: readonly HeroPowerInfo[]) {
    for (const { heroUuid, zhandouli } of powers) {
      const hero = HeroData.getHeroByUuid(heroUuid);
      if (hero) hero.zhandouli = zhandouli;
    }
    HeroData.version++;
  }

  /** Heroes in neither list resonate: they share one level and quality. The second list counts before the first. */
  static GC_GONGMING_LV(
    list1: readonly GongmingLvInfo[],
    list2: readonly GongmingLvInfo[],
    lv: number,
    quality: number,
  ) {
    const own = new Map([...list1, ...list2].map((info) => [info.heroUuid, info]));
    for (const hero of HeroData.heroList.list) {
      const info = own.get(hero.heroUuid);
      hero.lv = info?.lv ?? lv;
      hero.quality = info?.quality ?? quality;
      hero.isGongming = info ? 0 : 1;
    }
    HeroData.version++;
  }

  static GC_HERO_TUJIAN_UP(heroID: number, state: number) {
    for (const book of [HeroData.allTuJians, HeroData.allTuJians2]) {
      const entry = book.find(({ hero }) => hero.id === heroID);
      if (entry) entry.state = state;
    }
  }

  static readonly heroSort: Order = (a, b) =>
    a.isGongming - b.isGongming ||
    b.lv - a.lv ||
    b.star - a.star ||
    b.color - a.color ||
    b.colorBiaoQian - a.colorBiaoQian ||
    a.id - b.id;

  static readonly combatheroSort: Order = (a, b) => {
    const { combatList, heroSort } = HeroData;
    return Number(combatList.has(b.heroUuid)) - Number(combatList.has(a.heroUuid)) || heroSort(a, b);
  };

  /** Which frame heads and cards have at so many stars: 3 to 8. */
  static getHeroStar(star: number) {
    if (star <= 3 || star > 31) return 3;
    if (star <= 5) return star;
    return star <= 10 ? 6 : star <= 15 ? 7 : 8;
  }

  /** Which faxiang badge a level has: 0 to 4. */
  static getFxImgId(level: number) {
    return [3, 5, 7, 10].filter((firstLevel) => level >= firstLevel).length;
  }
}

RoleData.told.job = () => HeroData.leaderData.job;

onFreshLogin(() => {
  HeroData.combatList = new Set();
  Object.assign(HeroData, { allTuJians: [], allTuJians2: [], selectCamp: 0, BAG_CAP: 0, CAMP6_OPEN: 0 });
});
