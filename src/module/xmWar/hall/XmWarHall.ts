import { PanelId } from '../../../core/tables/PanelId';
import { endOfPhase } from '../../../core/text';
import type { Messages } from '../../../net/wire/messages';
import {
  type XmwarHallInfo,
  type XmwarHallRankInfo,
  type XmwarJingcaiInfo,
  type XmwarSignInfo,
  XmwarStateInfo,
  type XmwarTop3Info,
} from '../../../net/wire/records';

/** What the tabs of the hall ask for. */
export const TABS = [PanelId.PANEL_ID_2249, 'CG_XMWAR_TOP3_QUERY', 'CG_XMWAR_JINGCAI_QUERY'] as const;

/** What the hall of the war knows; its pages show it. */
export const XmWarHall = {
  state: new XmwarStateInfo(),
  /** When the stage is over. */
  end: -1,
  signUp: null as XmwarHallInfo | null,
  standing: null as XmwarHallRankInfo | null,
  /** The clans that the own one meets. */
  group: null as XmwarSignInfo | null,
  leaders: [] as readonly XmwarTop3Info[],
  /** Bits of the red dots. */
  reds: 0,

  guessState: new XmwarStateInfo(),
  guessEnd: -1,
  guessClans: null as XmwarSignInfo | null,
  questions: [] as readonly XmwarJingcaiInfo[],

  enter(...[state, signUp, standing, deployment, battle]: Messages['GC_XMWAR_HALL_QUERY']) {
    XmWarHall.state = state;
    XmWarHall.end = endOfPhase(state.leftTime);
    XmWarHall.signUp = signUp;
    XmWarHall.standing = standing;
    XmWarHall.group = battle ?? deployment;
  },
};

/** The last round decides the war. */
export const isFinal = ({ curRound, maxRound }: XmwarStateInfo) => curRound === maxRound;

/** The three rounds that the track shows. */
export const shownRounds = (round: number) => (round <= 2 ? [1, 2, 3] : [2, 3, 4]);

const TRACK = 873;
/** How long the track's bar is, of 873 pixels. */
export function trackLength(round: number) {
  const place = shownRounds(round).indexOf(round);
  return place < 0 ? 1 : Math.max(1, Math.floor((TRACK * place) / 2));
}
