import { panel, register } from '../../../core/screen';
import { HelpType } from '../../../core/tables/HelpType';
import { PanelId } from '../../../core/tables/PanelId';
import { MsgSender } from '../../../net/MsgSender';
import type { Messages } from '../../../net/wire/messages';
import type { XmwarTop3Info } from '../../../net/wire/records';
import { ContestHost } from '../../comp/contest/ContestHost';
import type { HostTab } from '../../comp/tabs/StateHost';
import { XmWarGuessTab } from './XmWarGuessTab';
import { XmWarHall } from './XmWarHall';
import { XmWarRankTab } from './XmWarRankTab';
import { XmWarSignUpTab } from './XmWarSignUpTab';

const [SIGN_UP, RANKS, GUESSES] = [0, 1, 2];
/** Bits of the red dots. */
const [SIGN_UP_RED, GUESS_RED] = [2, 4];

/** The hall of the war for Sumeru: enrolment, the leading clans and the guesses. */
export class XmWarMainPanel extends panel(
  { scene: 'ui/panel/jingji/xmwar/XmWarMainPanel.scene', name: 'xmWarMainPanel' },
  ContestHost,
) {
  protected override readonly rules = HelpType.HELP_TYPE773;
  protected override get rows(): HostTab[] {
    const red = (bit: number) => () => (XmWarHall.reds & bit) !== 0;
    return [
      {
        page: () => XmWarSignUpTab.getInstance(),
        ask: () => MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2249, ''),
        red: red(SIGN_UP_RED),
      },
      { page: () => XmWarRankTab.getInstance(), ask: () => MsgSender.CG_XMWAR_TOP3_QUERY() },
      {
        page: () => XmWarGuessTab.getInstance(),
        ask: () => MsgSender.CG_XMWAR_JINGCAI_QUERY(),
        red: red(GUESS_RED),
      },
    ];
  }

  GC_XMWAR_HALL_QUERY(...fields: Messages['GC_XMWAR_HALL_QUERY']) {
    XmWarHall.enter(...fields);
    this.showTab(SIGN_UP);
  }

  GC_XMWAR_TOP3_QUERY(leaders: readonly XmwarTop3Info[]) {
    XmWarHall.leaders = leaders;
    this.showTab(RANKS);
  }

  GC_XMWAR_JINGCAI_QUERY(...fields: Messages['GC_XMWAR_JINGCAI_QUERY']) {
    XmWarGuessTab.getInstance().take(...fields);
    this.showTab(GUESSES);
  }

  GC_XMWAR_HALL_DOT(reds: number) {
    XmWarHall.reds = reds;
  }
}

register({ XmWarMainPanel });
