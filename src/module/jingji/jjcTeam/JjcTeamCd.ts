import { timers } from '../../../engine/timers';

/** The kind of wait that the server means by a change in the order of a team. */
const TEAM_ORDER = 8;

/** How long a team has to wait until its order can be changed again. */
export class JjcTeamCd {
  /** In seconds. */
  static cd = 0;

  static GC_JJCTEAM_CD(type: number, cd: number) {
    if (type !== TEAM_ORDER) return;
    JjcTeamCd.cd = cd;
    timers.loop(1000, JjcTeamCd, JjcTeamCd.countDown);
  }

  static clearCd() {
    JjcTeamCd.cd = 0;
    timers.clearAll(JjcTeamCd);
  }

  private static countDown() {
    JjcTeamCd.cd--;
    if (JjcTeamCd.cd <= 0) JjcTeamCd.clearCd();
  }
}
