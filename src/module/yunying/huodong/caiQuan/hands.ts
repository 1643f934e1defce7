import { PanelId } from '../../../../core/tables/PanelId';
import { MsgSender } from '../../../../net/MsgSender';

const FOLDER = 'ui/com/huodong/caiQuan/';
const names = ['', 'icon_jiandao', 'icon_shitou', 'icon_bu'];
/** What ends the name of a hand's picture, by outcome: it has won, was drawn, or has lost. */
const endings = ['', '3', '', '2'];
const LARGE = '5';
const BROADCAST = 1245;

export const outcomes = ['', '胜利', '平局', '失败'];

const pictureOf = (hand: number, ending: string) => (names[hand] ? `${FOLDER}${names[hand]}${ending}.png` : '');

/** Scissors, rock or paper, as the round has ended for it. */
export const handAfter = (hand: number, outcome: number) => pictureOf(hand, endings[outcome] ?? '');
export const largeHand = (hand: number) => pictureOf(hand, LARGE);

export const openChat = () => MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1079, '');

/** Tells everybody of the game, and goes where they talk of it. */
export function shareGame() {
  MsgSender.CG_CHAT_PAOMA(BROADCAST);
  openChat();
}
