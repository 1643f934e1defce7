import { ActionName } from '../../../../core/actor/ActionName';
import { urlItem } from '../../../../core/Skins';
import { all, controlsIn, once, onceAtATime, panel, panels, register } from '../../../../core/screen';
import { HelpType } from '../../../../core/tables/HelpType';
import { txtNum } from '../../../../core/text';
import { set } from '../../../../engine/set';
import { Button, Image, Label, Node } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { Messages } from '../../../../net/wire/messages';
import type { FingerGuessResult, ItemData } from '../../../../net/wire/records';
import { ActivityPage } from '../../../comp/activity/ActivityPage';
import type { ActivityHeader } from '../../../comp/activity/header';
import { PanelLinks } from '../../../comp/PanelLinks';
import { FigureView } from '../../../comp/role/FigureView';
import { handAfter, openChat, outcomes, shareGame } from './hands';

interface GuessInfo extends ActivityHeader {
  absID: number;
  bubble: string;
  item: ItemData;
  /** What the player has played, and how it ended; 0 before that. */
  hand: number;
  outcome: number;
  rewards: readonly FingerGuessResult[];
}

const costParts = { imgCost: Image, txtCost: Label };

/** Rock, paper, scissors against whoever the event sends. */
export class CaiQuanPanel extends panel(
  {
    scene: 'ui/panel/yunying/huodong/caiQuan/CaiQuanPanel.scene',
    controls: {
      ...all(Label, 'txtTime', 'txtBubble', 'txtOutcome'),
      ...all(Button, 'btnRules', 'btnRewards', 'btnChat', 'btnShare'),
      ...all(Node, 'hands', 'boxOutcome'),
      ...all(costParts, 'btnScissors', 'btnRock', 'btnPaper'),
      imgHand: Image,
      figure: FigureView,
    },
  },
  ActivityPage<GuessInfo>,
) {
  protected override readonly endless = -1;

  GC_ABS_FINGER_GUESS_QUERY(...message: Messages['GC_ABS_FINGER_GUESS_QUERY']) {
    const [absID, body, { bubble1 }, item, hand, outcome, rewards, leftTime] = message;
    return this.take({ absID, body, bubble: bubble1, item, hand, outcome, rewards, leftTime });
  }

  protected override init() {
    const { ui } = this;
    this.hands.forEach((button, index) => {
      const play = () => MsgSender.CG_ABS_FINGER_GUESS_DO(this.info.absID, index + 1);
      // All three share one wait: a round is played with one hand.
      button.onClick = onceAtATime(ui.hands, play, 'GC_ABS_FINGER_GUESS_DO');
    });
    PanelLinks.bind(ui, {
      btnRules: PanelLinks.toRules(HelpType.HELP_TYPE751),
      btnRewards: () => panels.CaiQuanRewardPreview.open(this.info.rewards),
      btnChat: openChat,
    });
    once(ui.btnShare, shareGame);
  }

  protected override draw() {
    const { ui, info } = this;
    const { body = 0, bubble, item, hand, outcome } = info;
    this.drawHeader({ time: ui.txtTime }, { stays: true });
    ui.figure.show(body ? { body } : null);
    // For each round anew.
    ui.figure.play(ActionName.SHOW);
    set(ui.txtBubble, { fit: 'whole', text: bubble });
    for (const button of this.hands) {
      const { imgCost, txtCost } = controlsIn(button, costParts);
      imgCost.skin = urlItem(item.icon);
      txtCost.text = txtNum(item.cnt);
    }
    ui.hands.visible = outcome === 0;
    ui.boxOutcome.visible = outcome !== 0;
    ui.imgHand.skin = handAfter(hand, outcome);
    ui.txtOutcome.text = outcomes[outcome] ?? '';
  }

  /** In the order of their numbers, the first being 1. */
  private get hands() {
    const { btnScissors, btnRock, btnPaper } = this.ui;
    return [btnScissors, btnRock, btnPaper];
  }
}

register({ CaiQuanPanel });
