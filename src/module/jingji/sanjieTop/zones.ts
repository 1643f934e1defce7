import { getLang } from '../../../core/screen';
import { toClockHMS, toClockHMS2 } from '../../../core/text';
import type { SanjietopStateInfo } from '../../../net/wire/records';
import { ChatStore } from '../../mainUI/chat/ChatStore';

interface Zone {
  name: string;
  title: string;
  /** Who stands for it. */
  body: number;
  /** Above its champion. */
  effect: number;
  channel: number;
}

/** The zones of the contest, by the camp whose name each has, in the order of their tabs. */
export const CAMPS = [4, 5, 1];

const zones: Record<number, Zone> = {
  1: { name: '众生', title: '众生赛区', body: 3014, effect: 716_009, channel: ChatStore.CHAT_SANJIE1 },
  4: { name: '仙家', title: '仙家赛区', body: 1014, effect: 716_007, channel: ChatStore.CHAT_SANJIE4 },
  5: { name: '妖族', title: '妖族赛区', body: 2014, effect: 716_008, channel: ChatStore.CHAT_SANJIE5 },
};

export const zoneOf = (camp: number) => zones[camp] ?? zones[1];
/** What a zone's name stands on. */
export const zoneFrame = (camp: number) => (zones[camp] ? `ui/com/sanjieTop/s_frame_tit${camp}.png` : '');
export const campIcon = (camp: number) => (zones[camp] ? `ui/com/common/cm_type${camp}.png` : '');

// The parts of a match
export const READY = 1;
export const BETTING = 2;
export const BATTLE = 3;

export const roundNames = ['', '准备阶段', '竞猜阶段', '战斗阶段'];

const stageRounds = ['', '-准备阶段', '-竞猜阶段', '-战斗阶段'];

/** The match and the part of it that goes on. */
export const stageTitle = ({ state, round }: SanjietopStateInfo) => state.stateName + getLang(stageRounds[round] ?? '');

const DAY = 86_400;
/** Days are told as hours. */
export const timeText = (seconds: number) => (seconds < DAY ? toClockHMS(seconds) : toClockHMS2(seconds));
