import { PanelId } from '../../../core/tables/PanelId';
import { getStamp } from '../../../core/text';
import { MsgSender } from '../../../net/MsgSender';
import { JjcTeamInfo, type TeamDetail } from '../../../net/wire/records';

/** How many fight in a team, one after the other. */
const PLACES = 3;

/** What a team can be while the season runs. */
export const NO_TEAM = 0;
export const SIGNED_UP = 2;

/** Not everybody: only the captain may challenge. */
const CAPTAIN_ONLY = 2;

/** Whoever has a place in a team, from 1 on. */
interface Placed {
  pos: number;
}

/** Members in the order in which they fight. A place without one stays empty. */
export function inOrder<Member extends Placed>(members: readonly Member[]) {
  return Array.from({ length: PLACES }, (_, index) => members.find(({ pos }) => pos === index + 1));
}

/** What is known of the season and of the player's team. All pages of the mode show it. */
export class JjcTeamState {
  static info = new JjcTeamInfo();
  /** When the season ends, or begins. */
  static endTime = -1;
  /** When the next challenge comes back. */
  static nextAt = -1;

  static set(info: JjcTeamInfo) {
    JjcTeamState.info = info;
    JjcTeamState.endTime = getStamp(info.leftTime);
    // Whoever asks in the very second in which a challenge is due hears of neither: he asks again.
    const isDue = !info.tiliLeftTime && info.tili < info.tiliMax;
    JjcTeamState.nextAt = isDue ? Date.now() : getStamp(info.tiliLeftTime);
  }

  /** The own team; nobody in it until the server has told. */
  static get members() {
    return inOrder(JjcTeamState.info.myTeamData?.detailList ?? []);
  }

  static get isMaster() {
    return JjcTeamState.info.isMaster !== 0;
  }

  /** Whether the player may challenge others, and change the order. */
  static get isPermitted() {
    return JjcTeamState.isMaster || JjcTeamState.info.permit !== CAPTAIN_ONLY;
  }

  static ask() {
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2230, '');
  }

  /** Shows another order at once and asks for it. Whether the server agrees is seen when it tells of the team anew. */
  static reorder(members: readonly (TeamDetail | undefined)[]) {
    members.forEach((member, index) => {
      if (member) member.pos = index + 1;
    });
    const [first, second, third] = members.map((member) => member?.roleBase.uuid ?? '');
    MsgSender.CG_JJCTEAM_CHANGE(first, second, third);
    JjcTeamState.ask();
  }
}
