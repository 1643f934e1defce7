import { getLang } from '../../core/screen';
import { addZero } from '../../core/text';
import { onFreshLogin } from '../../data/freshLogin';

const stateNames = ['尚未开启', '64强', '32强', '16强', '8强', '4强', '决赛', '活动结束'];
const roundNames = ['', '准备阶段', '战斗阶段'];

const BETS_RED = 4;

/** What the screens of the peak tournament share. */
export class KingWarFightHelper {
  // The stages: how many players are left
  static readonly STATE_WAIT = 0;
  static readonly STATE_PAIWEI64 = 1;
  static readonly STATE_PAIWEI32 = 2;
  static readonly STATE_PAIWEI16 = 3;
  static readonly STATE_PAIWEI8 = 4;
  static readonly STATE_PAIWEI4 = 5;
  static readonly STATE_PAIWEI1 = 6;
  static readonly STATE_END = 7;

  // The two parts of a stage; bets are taken in the first
  static readonly ROUND_READY = 1;
  static readonly ROUND_JINGCAI = 2;

  /** Tells the server that a player was tapped here. */
  static readonly QUERY = 5;

  /** The stage that goes on, as far as the last answer has told. */
  static state = KingWarFightHelper.STATE_WAIT;
  /** What calls the player, by place. */
  static redList: readonly number[] = [];

  static get hasBetRed() {
    return KingWarFightHelper.redList[BETS_RED] === 1;
  }

  static getStateName(state: number) {
    return getLang(stateNames[state] ?? '');
  }

  static getRoundName(round: number) {
    return getLang(roundNames[round] ?? '');
  }

  /** 100:05:07 or, within the hour, 05:07. */
  static toClockHMS(duration: number) {
    const seconds = Math.floor(duration);
    const hours = Math.floor(seconds / 3600);
    const rest = `${addZero(Math.floor((seconds % 3600) / 60))}:${addZero(seconds % 60)}`;
    return hours > 0 ? `${addZero(hours)}:${rest}` : rest;
  }
}

onFreshLogin(() => {
  KingWarFightHelper.redList = [];
  KingWarFightHelper.state = KingWarFightHelper.STATE_WAIT;
});
