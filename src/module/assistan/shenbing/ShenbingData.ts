import { getBitBool } from '../../../core/bits';
import { onFreshLogin } from '../../../data/freshLogin';
import type { ShenbingGroupInfo, ShenbingInfo } from '../../../net/wire/records';
import { grades, isOwn } from './shenbingRules';

const noReds = { list: 0, skills: 0, draw: 0 };

/** The player's weapons of one grade, as the server has last told them. */
export class ShenbingData {
  static color = grades[0];
  static groups: readonly ShenbingGroupInfo[] = [];
  /** The tabs that call the player; of the first two a bit for each grade. */
  static reds = noReds;
  /** Counts all changes: what shows weapons follows it. */
  static version = 0;

  static setList(color: number, groups: readonly ShenbingGroupInfo[]) {
    ShenbingData.color = color;
    ShenbingData.groups = groups;
    ShenbingData.version++;
  }

  static setReds(list: number, skills: number, draw: number) {
    ShenbingData.reds = { list, skills, draw };
    ShenbingData.version++;
  }

  /** A weapon has woken or risen. */
  static put(weapon: ShenbingInfo) {
    const { shenBingID: id } = weapon;
    const home = ShenbingData.groups.find(({ shenBingList }) => shenBingList.some((old) => old.shenBingID === id));
    const former = home?.shenBingList.find((old) => old.shenBingID === id);
    const isNew = former !== undefined && !isOwn(former) && isOwn(weapon);
    ShenbingData.groups = ShenbingData.groups.map((group) => {
      const shenBingList = group.shenBingList.map((old) => (old.shenBingID === id ? weapon : old));
      return { ...group, shenBingList, curCnt: group.curCnt + Number(isNew && group === home) };
    });
    ShenbingData.version++;
  }

  /** Those of a weapon's group that the player has; of the first group for one that is in none. */
  static ownBeside(id: number) {
    const { groups } = ShenbingData;
    const home = groups.find(({ shenBingList }) => shenBingList.some(({ shenBingID }) => shenBingID === id));
    const own = (home ?? groups[0])?.shenBingList.filter(isOwn) ?? [];
    return own.map(({ shenBingID }) => shenBingID);
  }

  /** Whether a page calls the player to one of the grades. */
  static isRed(page: 'list' | 'skills', grade: number) {
    return getBitBool(ShenbingData.reds[page], grade);
  }
}

onFreshLogin(() => {
  ShenbingData.color = grades[0];
  ShenbingData.groups = [];
  ShenbingData.reds = noReds;
  ShenbingData.version++;
});
