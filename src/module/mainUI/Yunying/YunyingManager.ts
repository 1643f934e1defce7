import { getStamp2 } from '../../../core/text';
import { SessionStore } from '../../../data/SessionStore';
import type { YunyingIconInfo } from '../../../net/wire/records';
import { PlatformData } from '../../channel/PlatformData';

/** An entry of the main screen. Its `leftTime` is the moment, in ms, when the activity ends; 0 if it never does. */
export type YunyingData = YunyingIconInfo;

function fromNow(icon: YunyingIconInfo): YunyingData {
  return { ...icon, leftTime: icon.leftTime > 0 ? getStamp2(icon.leftTime) : 0 };
}

/** The activities, welfare and events that the server offers on the main screen at the moment. */
export class YunyingManager {
  // Where an icon stands.
  static readonly POS_SMALL = 1;
  static readonly POS_LARGE = 2;
  static readonly POS_BOTTOM = 3;

  /** No icon, but the mark of the task button. */
  static readonly ID103 = 103;

  /** Rises with every change. */
  static version = 0;

  private static readonly icons = new SessionStore((icon: YunyingData) => icon.id);

  static get datas(): readonly YunyingData[] {
    return YunyingManager.icons.list;
  }

  static getData(id: number) {
    return YunyingManager.icons.get(id);
  }

  static GC_YUNYING_LIST(icons: readonly YunyingIconInfo[]) {
    YunyingManager.icons.replace(icons.map(fromNow));
    YunyingManager.version++;
    PlatformData.cur.onYunyingList();
  }

  static GC_YUNYING_UPDATE(icon: YunyingIconInfo) {
    YunyingManager.icons.put(fromNow(icon));
    YunyingManager.version++;
  }

  static GC_YUNYING_DEL(id: number) {
    YunyingManager.icons.remove(id);
    YunyingManager.version++;
  }
}
