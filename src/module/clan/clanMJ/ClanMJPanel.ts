import { askOnce } from '../../../core/askOnce';
import { countDown } from '../../../core/Countdown';
import { all, follow, getLang, panel, panels, register, rows, seeFirst } from '../../../core/screen';
import { HelpType } from '../../../core/tables/HelpType';
import { PanelId } from '../../../core/tables/PanelId';
import { font, numberToChinese } from '../../../core/text';
import { timers } from '../../../engine/timers';
import { Button, HtmlText, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { UnionWuxingjingBox, UnionWuxingjingQuestion } from '../../../net/wire/records';
import { showGoals } from '../../comp/feature/goals';
import { RewardRow } from '../../comp/feature/RewardRow';
import { PanelLinks } from '../../comp/PanelLinks';
import { FigureView } from '../../comp/role/FigureView';
import { ChatStore } from '../../mainUI/chat/ChatStore';
import { MarqueeShow } from '../../mainUI/chat/MarqueeShow';
import { goalsOf, LEFT, RIGHT, supporters } from './quizRules';

const CLAN_TAB = 2;
/** In ms. The next question comes by then, also if a figure can't be had. */
const LONGEST_CHEER = 3000;

const RIGHT_MARK = 'ui/com/common/cm_ico_gou.png';
const WRONG_MARK = 'ui/com/common/cm_ico_cha.png';

const endTexts = ['万法皆空，因果不空，今日只能遗憾止步于此', '智如日，慧如月，智慧常明，今日盆会圆满结束'];

interface Round {
  number: number;
  question: UnionWuxingjingQuestion;
  /** So many have answered already: the answer is no secret. */
  passed: number;
}

const ask = () => MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1015, '');

/** The clan's quiz: one question after the other, until a wrong answer ends the day. */
export class ClanMJPanel extends panel({
  scene: 'ui/panel/clan/clanMJ/ClanMJPanel.scene',
  res: ['ui/com/clan.atlas'],
  name: 'clanMJPanel',
  mask: 0.1,
  full: true,
  loading: true,
  controls: {
    txtQuestion: HtmlText,
    ...all(Label, 'txtLeft', 'txtRight', 'txtTime', 'txtUnread'),
    ...all(Node, 'boxAnswers', 'boxUnread'),
    ...all(Image, 'imgLeft', 'imgRight'),
    ...all(FigureView, 'figureLeft', 'figureRight'),
    list: rows(RewardRow),
    ...all(Button, 'btnLeft', 'btnRight', 'btnChat', 'btnRule', 'btnBack'),
  },
}) {
  private round: Round | undefined;
  private hasWon = false;
  private endTime = -1;
  private boxes: readonly UnionWuxingjingBox[] = [];
  /** What the player has answered; nothing yet with 0. */
  private choice = 0;

  GC_UNION_WUXINGJING_QUERY(
    number: number,
    leftTime: number,
    question: UnionWuxingjingQuestion,
    _unused: number,
    boxes: readonly UnionWuxingjingBox[],
    passed: number,
  ) {
    this.round = { number, question, passed };
    this.take(leftTime, boxes);
  }

  GC_UNION_WUXINGJING_END(
    leftTime: number,
    isSuccess: number,
    _number: number,
    _unused: number,
    boxes: readonly UnionWuxingjingBox[],
  ) {
    this.round = undefined;
    this.hasWon = isSuccess === 1;
    this.take(leftTime, boxes);
  }

  override open() {
    ask();
  }

  protected override init() {
    const { ui } = this;
    follow(
      ui.boxUnread,
      () => ChatStore.redCnt,
      (count) => {
        ui.txtUnread.text = count;
        ui.boxUnread.visible = count > 0;
      },
    );
    PanelLinks.bind(ui, {
      // A right answer has no reply of its own: the next question frees them.
      btnLeft: () => this.choose(LEFT),
      btnRight: () => this.choose(RIGHT),
      btnChat: () => panels.ChatPanel.open(CLAN_TAB),
      btnRule: PanelLinks.toRules(HelpType.HELP_TYPE16),
      btnBack: () => this.close(),
    });
  }

  protected override onShow() {
    MarqueeShow.clear();
    this.ui.figureLeft.show({ body: 2011, mirrored: true });
    this.ui.figureRight.show({ body: 3010 });
    this.ui.list.scrollValue = 0;
  }

  protected override draw() {
    const { ui, round } = this;
    ui.boxAnswers.visible = round !== undefined;
    ui.btnLeft.visible = round !== undefined;
    ui.btnRight.visible = round !== undefined;
    ui.txtQuestion.html = round ? textOf(round) : getLang(endTexts[Number(this.hasWon)]);
    if (round) this.drawAnswers(round);
    countDown(ui.txtTime, this.endTime, { text: '剩余时间：{1}', over: '--:--:--' });
    const claim = (id: number) => MsgSender.CG_UNION_WUXINGJING_GET(id);
    showGoals(ui.list, goalsOf(this.boxes), { claim, isOrdered: true });
  }

  protected override onClose() {
    timers.clearAll(this);
  }

  private take(leftTime: number, boxes: readonly UnionWuxingjingBox[]) {
    this.endTime = Date.now() + leftTime * 1000;
    this.boxes = boxes;
    this.choice = 0;
    timers.clearAll(this);
  }

  private drawAnswers(round: Round) {
    const { ui, choice } = this;
    const { question, passed } = round;
    const marks = [
      { mark: ui.imgLeft, text: ui.txtLeft, answer: question.select1, isRight: question.right === LEFT },
      { mark: ui.imgRight, text: ui.txtRight, answer: question.select2, isRight: question.right === RIGHT },
    ];
    for (const { mark, text, answer, isRight } of marks) {
      text.text = answer;
      const isTold = choice !== 0 || (passed !== 0 && isRight);
      mark.skin = isTold ? (isRight ? RIGHT_MARK : WRONG_MARK) : '';
    }
    for (const button of [ui.btnLeft, ui.btnRight]) {
      button.mouseEnabled = choice === 0;
      seeFirst(button, round);
    }
  }

  private choose(choice: number) {
    const { round } = this;
    if (!round) return;
    const question = getLang('是否支持{1}？选择后无法更改', [supporters[choice]]);
    askOnce('clan quiz', question, () => this.answer(round, choice), { countsNo: true, isTicked: true, align: 'left' });
  }

  /** The question may have changed, or been answered, while the player was asked. */
  private answer(round: Round, choice: number) {
    if (round !== this.round || this.choice) return;
    MsgSender.CG_UNION_WUXINGJING_SELECT(round.number, choice);
    this.choice = choice;
    this.redraw();
    // The server may have refused it, too.
    timers.once(LONGEST_CHEER, this, ask, { key: 'next' });
    if (choice !== round.question.right) return;
    const { figureLeft, figureRight } = this.ui;
    const goOn = () => {
      if (!timers.has(this, 'next')) return;
      timers.clear(this, 'next');
      ask();
    };
    (choice === LEFT ? figureLeft : figureRight).play('show', goOn);
  }
}

function textOf({ number, question }: Round) {
  const title = font(getLang('第{1}题：', [numberToChinese(number)]), '#508769', 24);
  return title + question.question;
}

register({ ClanMJPanel });
