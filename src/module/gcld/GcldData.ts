import { getBitBool } from '../../core/bits';
import { getStamp2 } from '../../core/text';
import { RoleData } from '../../data/RoleData';
import type { CityConfInfo, CityInfo, GcldEnterInfo, GcldItem } from '../../net/wire/records';

/** What is known of the war for the cities, for all of its screens. */
export class GcldData {
  static readonly camps = ['', '轩辕', '神农', '蚩尤', '刑天'];
  static source: GcldEnterInfo | undefined;
  static cityBaseDatas = new Map<number, CityConfInfo>();
  static cityListDatas = new Map<number, CityInfo>();
  static myCamp = 0;
  /** The city that the player stands in. */
  static myId = 0;
  /** Whom the player's camp fights at the moment. */
  static targetCampList: readonly number[] = [];
  /** Others may dispatch the player. */
  static state1 = 0;
  /** When the next of each thing comes that the war is fought with, in ms; -1 if none does. */
  static itemEnds: number[] = [];

  static get items(): readonly GcldItem[] {
    return GcldData.source?.itemList ?? [];
  }

  static GC_GCLD_ENTER(info: GcldEnterInfo) {
    GcldData.source = info;
    GcldData.cityBaseDatas = new Map(info.cityConfList.map((city) => [city.id, city]));
    GcldData.cityListDatas = new Map(info.cityList.map((city) => [city.id, city]));
    GcldData.myCamp = info.camp;
    GcldData.myId = info.id;
    GcldData.targetCampList = info.campList;
    GcldData.state1 = Number(getBitBool(info.flag, 0));
    GcldData.GC_GCLD_ITEM(info.itemList);
  }

  static GC_GCLD_CITY(cities: readonly CityInfo[]) {
    for (const city of cities) GcldData.cityListDatas.set(city.id, city);
  }

  static GC_GCLD_ITEM(items: GcldItem[]) {
    if (GcldData.source) GcldData.source.itemList = items;
    GcldData.itemEnds = items.map(({ leftTime }) => getStamp2(leftTime));
  }

  static GC_GCLD_DISPATCH_STATE(flag: number) {
    if (GcldData.source) GcldData.source.flag = flag;
    GcldData.state1 = Number(getBitBool(flag, 0));
  }

  static GC_GCLD_DISPATCH(uuid: string, cityId: number, campList: readonly number[]) {
    if (uuid === RoleData.data?.uuid) GcldData.myId = cityId;
    GcldData.targetCampList = campList;
  }

  /** A city that is nobody's is no friend's. */
  static isFriend(camp: number) {
    return camp !== 0 && !GcldData.targetCampList.includes(camp);
  }
}

export const campIcon = (camp: number) => (camp ? `ui/com/gcld/icon_camp${camp}.png` : '');
