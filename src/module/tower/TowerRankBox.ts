import { getLang } from '../../core/screen';
import type { PataLastBoardEntry } from '../../net/wire/records';
import { LeaderBox } from '../comp/rank/LeaderBox';

const floorText = (floor: number) => (floor ? getLang('{1}层', [floor]) : '--');

/** Who has climbed highest, and how far the player has come. */
export class TowerRankBox extends LeaderBox {
  showFloors([leader]: readonly PataLastBoardEntry[], rank: number, floor: number) {
    this.show(leader && { ...leader, reached: floorText(leader.lv) }, { rank, reached: floorText(floor) });
  }
}
