import { attach } from '../../../core/Attach';
import { countDown } from '../../../core/Countdown';
import { setBarWidth } from '../../../core/display/bar';
import { urlItem } from '../../../core/Skins';
import { all, getLang, once, panel } from '../../../core/screen';
import { SubPanel } from '../../../core/ui/BasePanel';
import { FloatTip } from '../../../core/ui/FloatTip';
import { set } from '../../../engine/set';
import { Button, Image, Label, Node } from '../../../engine/ui';
import type { Messages } from '../../../net/wire/messages';
import type { ItemData, RoleBase } from '../../../net/wire/records';
import { showPlayer } from '../../combat/end/duels';
import { JjcChatItem } from '../jjcChat/JjcChatItem';
import { RoleHead } from '../role/RoleHead';
import { type LineUp, LineUpView } from './LineUpView';
import { PhaseBar } from './PhaseBar';

/** The fight that everybody can bet on. */
export interface BetFight {
  /** Left and right. */
  sides: readonly { role: RoleBase; lineUp: LineUp }[];
  /** Whom the player has backed: 1 is the left side, 2 the right one, 0 nobody. */
  backed: number;
  /** How many have backed each side. */
  counts: readonly number[];
  /** What a right bet brings, or what it is paid with. */
  item: ItemData;
  /** What stands before that, and before its number: "x" unless set. */
  caption?: string;
  times?: string;
}

/** How it stands with the bets. */
export interface BetStage {
  title: string;
  /** When the phase is over, in ms; -1 for never. */
  end: number;
  /** Writes the time; as its two largest units unless set. */
  format?: (seconds: number) => string;
  /** Why nobody can bet now; unset while everybody can. */
  refusal?: string;
  /** The fight is on and can be watched. */
  isLive: boolean;
  /** Those who haven't bet yet are reminded of it. */
  hasRed: boolean;
  /** Without one the page counts down to `opensAt`. */
  fight?: BetFight;
  opensAt: number;
  /** Where the spectators talk. */
  channel: number;
}

const RED = { skin: 'ui/com/common/cm_icon_hongdian.png', x: 178, y: -8 };
const BAR = 386;
const ICON_SIZE = 34;

/** How much of the bar belongs to the left side; half of it while nobody leads. */
export function shareOf([left = 0, right = 0]: readonly number[]) {
  return left === right ? 0.5 : left / (left + right);
}

/**
 * Bets on the fight of a contest, one for each player: who fights with whom, how the others have bet, and the talk about
 * it. A contest adds its data and what it sends:
 *
 *     export class ZhuTianTab4 extends panel({ scene: 'ui/panel/jingji/zhutian/ZhuTianTab4.scene' }, BettingPage) {
 *       protected override get stage() { ... }
 *     }
 */
export abstract class BettingPage extends panel(
  {
    scene: '',
    controls: {
      phase: PhaseBar,
      chat: JjcChatItem,
      ...all(Node, 'sp3', 'spFight', 'spJingcai'),
      ...all(RoleHead, 'head1', 'head2'),
      ...all(LineUpView, 'lineUp1', 'lineUp2'),
      ...all(Label, 'txtWait', 'txtName1', 'txtName2', 'txtPower1', 'txtPower2', 'txtReward'),
      ...all(Button, 'btnBet1', 'btnBet2', 'btnWatch', 'btnRecord'),
      ...all(Image, 'imgBet1', 'imgBet2', 'imgBar', 'imgReward'),
    },
  },
  SubPanel,
) {
  /** Tells the server where players were tapped. */
  protected readonly queryType: number = 0;
  /** What tells that a bet has been taken; the page's own answer unless it is set. */
  protected readonly betAnswer: keyof Messages | undefined;

  /** What the last answer has told; nothing before the first one. */
  protected abstract get stage(): BetStage | undefined;
  /** Asks for the page. */
  protected abstract ask(): void;
  /** Backs a side, 0 or 1. */
  protected abstract bet(side: number, uuid: string): void;
  /** Asks for the fight that is on. */
  protected abstract watch(): void;
  /** Asks for the bets that the player has made. */
  protected abstract askRecord(): void;

  protected override init() {
    const { head1, head2, btnBet1, btnBet2, btnWatch, btnRecord } = this.ui;
    for (const head of [head1, head2]) head.queryType = this.queryType;
    for (const [side, button] of [btnBet1, btnBet2].entries()) {
      once(button, () => this.tryToBet(side), this.betAnswer, btnBet1);
    }
    btnWatch.onClick = () => (this.stage?.isLive ? this.watch() : FloatTip.add('当前非战斗阶段'));
    btnRecord.onClick = () => this.askRecord();
  }

  /** A fight that was watched meanwhile has taken its time. */
  override onRefresh() {
    this.ask();
  }

  protected override draw() {
    const { ui, stage } = this;
    const fight = stage?.fight;
    ui.phase.visible = stage !== undefined;
    ui.sp3.visible = stage !== undefined && !fight;
    for (const part of [ui.spFight, ui.btnRecord]) part.visible = fight !== undefined;
    if (!stage) return;
    this.drawPhase(stage);
    ui.chat.type = stage.channel;
    if (!fight) return this.drawWaiting(stage.opensAt);
    this.drawSides(fight);
    this.drawBets(fight, stage.hasRed);
  }

  /** The phase that is shown has ended. */
  protected phaseOver() {
    this.ask();
  }

  private drawPhase({ title, end, format }: BetStage) {
    this.ui.phase.show(title, end, { format, onEnd: () => this.phaseOver() });
  }

  /** How the others have bet. */
  protected drawSplit(counts: readonly number[]) {
    setBarWidth(this.ui.imgBar, Math.floor(BAR * shareOf(counts)));
  }

  private drawWaiting(opensAt: number) {
    countDown(this.ui.txtWait, opensAt, { stays: true });
  }

  private drawSides({ sides }: BetFight) {
    const { head1, head2, txtName1, txtName2, txtPower1, txtPower2, lineUp1, lineUp2 } = this.ui;
    const [left, right] = sides;
    showPlayer(left?.role, head1, txtName1, txtPower1);
    showPlayer(right?.role, head2, txtName2, txtPower2);
    lineUp1.show(left?.lineUp, true);
    lineUp2.show(right?.lineUp);
  }

  private drawBets({ backed, counts, item, caption = '', times = 'x' }: BetFight, hasRed: boolean) {
    const { btnBet1, btnBet2, imgBet1, imgBet2, imgReward, txtReward } = this.ui;
    [btnBet1, btnBet2].forEach((button, index) => {
      const isBacked = backed === index + 1;
      button.label = isBacked ? '已竞猜' : '猜他赢';
      button.disabled = backed > 0 && !isBacked;
      attach(button, 'red', hasRed && backed === 0 && RED);
    });
    imgBet1.visible = backed === 1;
    imgBet2.visible = backed === 2;
    this.drawSplit(counts);
    set(txtReward, { text: `${getLang(caption)}${times}${item.cnt}` });
    set(imgReward, { skin: urlItem(item.icon), width: ICON_SIZE, height: ICON_SIZE });
  }

  private tryToBet(side: number) {
    const { refusal, fight } = this.stage ?? {};
    const role = fight?.sides[side]?.role;
    if (refusal) FloatTip.add(refusal);
    else if (fight?.backed) FloatTip.add('已竞猜');
    else if (role) this.bet(side, role.uuid);
  }
}
