import { Countdown, showStrip } from '../../../core/Countdown';
import { setBarWidth } from '../../../core/display/bar';
import { once, panel, register, rows } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { font, getStamp2, toClockHMS } from '../../../core/text';
import { FloatTip } from '../../../core/ui/FloatTip';
import { Button, HtmlText, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { OnlineInfo } from '../../../net/wire/records';
import { claimSlot } from '../../comp/feature/claimSlot';
import { OPEN, READY } from '../../comp/feature/claims';
import { Grid } from '../../comp/grid/Grid';
import { PanelLinks } from '../../comp/PanelLinks';

const BAR_WIDTH = 96;
const ANSWER = 'GC_ONLINE_REWARD_DATA';

/** Rewards for staying, one after the other, and a last one for all rounds of them. */
export class OnlineRewardPanel extends panel({
  scene: 'ui/panel/onlineReward/OnlineRewardPanel.scene',
  mask: 0.6,
  dialog: true,
  loading: true,
  controls: { txtTime: HtmlText, txtRound: Label, imgBar: Image, redFinal: Node, btnFinal: Button, list: rows(Grid) },
}) {
  private tiers: readonly OnlineInfo[] = [];
  private end = -1;
  private finished = 0;
  private rounds = 0;
  private hasFinal = false;
  private readonly time = new Countdown(this, {
    text: '下档奖励：{1}后领取',
    // What is left of a second counts as one: nobody is told "now" before it is.
    format: (seconds) => font(toClockHMS(Math.max(1, seconds)), '#48765f'),
    show: (line) => this.tell(line),
    onEnd: PanelLinks.toPanel(PanelId.PANEL_ID_2501),
  });

  GC_ONLINE_REWARD_DATA(
    allItem: readonly OnlineInfo[],
    leftTime: number,
    finishRound: number,
    maxRound: number,
    finalCanGet: number,
  ) {
    this.tiers = allItem;
    // Whoever asks in the very second in which a reward is due hears of none, as if there were no more today.
    this.end = getStamp2(leftTime);
    this.finished = finishRound;
    this.rounds = maxRound;
    this.hasFinal = finalCanGet !== 0;
  }

  protected override init() {
    const { btnFinal, list, txtTime } = this.ui;
    txtTime.align = 'center';
    list.renderHandler = (slot: Grid, index, tier: OnlineInfo) => this.drawTier(slot, tier, index);
    once(
      btnFinal,
      () => (this.hasFinal ? MsgSender.CG_ONLINE_GET_REWARD_FINALL() : FloatTip.add('别太心急嘛')),
      ANSWER,
    );
  }

  protected override draw() {
    const { ui, tiers, end, finished, rounds, hasFinal } = this;
    ui.redFinal.visible = hasFinal;
    ui.txtRound.text = `${finished}/${rounds}`;
    setBarWidth(ui.imgBar, Math.floor((BAR_WIDTH * finished) / Math.max(rounds, 1)));
    ui.imgBar.visible = finished > 0;
    ui.list.array = tiers;
    this.time.start(end);
    if (end === -1 && finished < rounds && this.claimable < 0) this.tell('下一轮将在明天开始');
  }

  private tell(line: string) {
    this.ui.txtTime.html = line;
    showStrip(this.ui.txtTime, line);
  }

  private get claimable() {
    return this.tiers.findIndex(({ status }) => status === READY);
  }

  /** They are had one after the other: only the first of those that are due can be claimed. */
  private drawTier(slot: Grid, { id, item, status }: OnlineInfo, index: number) {
    const isNext = index === this.claimable;
    claimSlot(slot, item, status === READY && !isNext ? OPEN : status, {
      claim: () => MsgSender.CG_ONLINE_GET_REWARD(id),
      answer: ANSWER,
      marks: { red: isNext },
    });
  }
}

register({ OnlineRewardPanel });
