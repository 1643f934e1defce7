import { attach } from '../../../core/Attach';
import { askOnce } from '../../../core/askOnce';
import { Area, all, controlsIn, getLang, hold, once, panel, panels, register } from '../../../core/screen';
import { endOfPhase, esc, font, greenColor, redColor, txtNum } from '../../../core/text';
import { SubPanel } from '../../../core/ui/BasePanel';
import { FloatTip } from '../../../core/ui/FloatTip';
import { set } from '../../../engine/set';
import { Button, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { Messages } from '../../../net/wire/messages';
import { PhaseBar } from '../../comp/contest/PhaseBar';
import { renew } from '../../comp/contest/renew';
import { JjcChatItem } from '../../comp/jjcChat/JjcChatItem';
import { clanControls } from '../clans';
import { showPlace } from './clanPlace';
import { isOpen, verdictOf } from './guessRules';
import { TABS, XmWarHall } from './XmWarHall';

const CHANNEL = 10;
const ANSWER = 'GC_XMWAR_JINGCAI_DO';
const TICK = { skin: 'ui/com/common/cm_ico_gou.png', width: 64, height: 64, x: 80, y: 60 };
const CROSS = { ...TICK, skin: 'ui/com/common/cm_ico_cha.png' };

const columnParts = { ...clanControls, ...all(Label, 'txtPower', 'txtCnt', 'txtLikes'), btnAnswer: Button };

/** What players guess of a round: one question at a time, each answered with a clan. */
export class XmWarGuessTab extends panel(
  {
    scene: 'ui/panel/jingji/xmwar/XmWarGuessTab.scene',
    res: ['ui/com/xmwar.atlas', 'ui/cn/xmwar.atlas'],
    controls: {
      phase: PhaseBar,
      chat: JjcChatItem,
      ...all(Node, 'boxQuestion', 'redLeft', 'redRight'),
      ...all(columnParts, 'boxClan1', 'boxClan2', 'boxClan3'),
      ...all(Area, 'btnLeft', 'btnRight'),
      ...all(Label, 'txtNumber', 'txtQuestion', 'txtVerdict'),
      btnRewards: Button,
    },
  },
  SubPanel,
) {
  private index = 0;

  /** A new answer begins with its first question. */
  take(...[state, clans, questions]: Messages['GC_XMWAR_JINGCAI_QUERY']) {
    XmWarHall.guessState = state;
    XmWarHall.guessEnd = endOfPhase(state.leftTime);
    XmWarHall.guessClans = clans;
    XmWarHall.questions = questions;
    if (!this.isToldAgain) this.index = 0;
  }

  GC_XMWAR_JINGCAI_DO(type: number, answer: number) {
    const question = XmWarHall.questions.find(({ jingCaiType }) => jingCaiType === type);
    if (!question || question.selectIndex === answer) return;
    question.selectIndex = answer;
    question.cnt[answer - 1] = (question.cnt[answer - 1] ?? 0) + 1;
  }

  protected override init() {
    const { ui } = this;
    ui.chat.type = CHANNEL;
    ui.btnLeft.onClick = () => this.turn(-1);
    ui.btnRight.onClick = () => this.turn(1);
    ui.btnRewards.onClick = () => panels.XmWarGuessRewardPanel.open();
    this.clans.forEach((box, clan) => {
      once(controlsIn(box, columnParts).btnAnswer, () => this.answer(clan), ANSWER, ui.boxQuestion);
    });
  }

  protected override draw() {
    const { ui, index } = this;
    const { guessState: state, guessEnd, guessClans, questions } = XmWarHall;
    const question = questions[index];
    ui.phase.show('荣誉竞猜', guessEnd, { onEnd: () => renew(TABS, () => MsgSender.CG_XMWAR_JINGCAI_QUERY()) });
    const verdict = question && verdictOf(question);
    this.clans.forEach((box, column) => {
      const clan = guessClans?.union[column];
      const parts = controlsIn(box, columnParts);
      showPlace(box, clan);
      parts.txtPower.text = clan ? getLang('总战力：') + txtNum(clan.zhandouli) : '';
      parts.txtCnt.text = getLang('报名人数：') + (clan ? (guessClans?.signCnt[column] ?? 0) : 0);
      parts.txtLikes.text = question ? getLang('人气：') + (question.cnt[column] ?? 0) : '';
      set(parts.btnAnswer.labelNode, { raw: true, fit: true });
      parts.btnAnswer.label = clan?.unionName ?? getLang('虚位以待');
      attach(box, 'tick', verdict?.ticked === column + 1 && TICK);
      attach(box, 'cross', verdict?.crossed === column + 1 && CROSS);
    });
    ui.boxQuestion.visible = question !== undefined;
    if (!question) return;
    ui.txtNumber.text = getLang('第{1}题', [index + 1]);
    ui.txtQuestion.text = question.desc;
    set(ui.txtVerdict, { text: verdict!.text, color: verdict!.isRight ? greenColor : redColor });
    const waits = questions.map((one) => isOpen(one, state.state));
    ui.redLeft.visible = waits.slice(0, index).includes(true);
    ui.redRight.visible = index < questions.length - 1 && waits.slice(index).includes(true);
  }

  private get clans() {
    return [this.ui.boxClan1, this.ui.boxClan2, this.ui.boxClan3];
  }

  private turn(step: number) {
    const { length } = XmWarHall.questions;
    if (length) this.index = (this.index + step + length) % length;
    this.redraw();
  }

  private answer(column: number) {
    const question = XmWarHall.questions[this.index];
    const clan = XmWarHall.guessClans?.union[column];
    if (!question) return;
    if (question.selectIndex) return FloatTip.add('已竞猜，敬请等待结果');
    if (!clan) return FloatTip.add('暂未可竞猜');
    const text =
      getLang('是否选择{1}？', [esc(clan.unionName)]) + font(getLang('（确认后本轮无法更改）'), redColor, 22);
    const send = () => {
      MsgSender.CG_XMWAR_JINGCAI_DO(question.jingCaiType, column + 1);
      hold(this.ui.boxQuestion, ANSWER);
    };
    askOnce('guess of the clans', text, send, { countsNo: true, isTicked: true });
  }
}

register({ XmWarGuessTab });
