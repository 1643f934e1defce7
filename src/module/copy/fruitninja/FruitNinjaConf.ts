import type { FruitNinjaInfo } from '../../../net/wire/records';

/** The rules of the fruit slicing game. */
export class FruitNinjaConf {
  /** One round, in ms. */
  static readonly GAME_TIME = 30_000;
  /** In ms. */
  static readonly FRUIT_CREATE_INTERVAL = 1000;
  static readonly MAX_FRUITS = 15;
  static readonly GRAVITY = 0.5;
  static readonly ROTATION = 4;

  static weapons: readonly FruitNinjaInfo[] = [];

  static GC_FRUIT_NINJA_QUERY(weapons: readonly FruitNinjaInfo[]) {
    FruitNinjaConf.weapons = weapons;
  }

  static getWeaponConf(weaponID: number) {
    return FruitNinjaConf.weapons.find((weapon) => weapon.weaponID === weaponID);
  }
}
