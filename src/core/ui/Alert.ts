import { Button } from '../../engine/controls/Button';
import { CheckBox } from '../../engine/controls/CheckBox';
import { guarded } from '../../engine/guard';
import { Node } from '../../engine/node';
import { set } from '../../engine/set';
import { stage } from '../../engine/stage';
import { HtmlText } from '../../engine/text/HtmlText';
import { Label } from '../../engine/text/Label';
import type { Align } from '../../engine/text/layout';
import { timers } from '../../engine/timers';
import { Global } from '../Global';
import { panel, register } from '../panel';
import { PanelManager } from './PanelManager';

/** Gets the state of the check box when the alert shows one. */
type Answer = ((noLonger?: boolean) => void) | null;

interface Question {
  /** 1 shows one button, any other number a pair. */
  type: number;
  /** Markup. */
  msg: string;
  title?: string;
  okLabel?: string;
  noLabel?: string;
  onOK?: Answer;
  onNO?: Answer;
  /** Shows the box for not being asked again. */
  noLonger?: boolean;
  noLongerSelect?: boolean;
  txtAlign?: Align;
  /** A press beside the alert says no. */
  cancelsBeside?: boolean;
  /** Only a button ends it, and no other question takes its place. */
  insists?: boolean;
}

const MESSAGE = { width: 460, height: 160 };
const RETRY_MS = 3000;

/** Asks or tells the player something, above every other panel. A new question takes the place of the one that shows. */
export class Alert extends panel({
  scene: 'ui/panel/popup/Alert.scene',
  res: ['ui/com/common/cm_frame_tanchuang2.png'],
  name: 'alert',
  layer: 'top',
  mask: 0.5,
  dialog: true,
  // It tells why the line is lost, when nothing can be loaded.
  stays: true,
  controls: {
    box: Node,
    txtTitle: Label,
    txt: HtmlText,
    btnYes: Button,
    btnNo: Button,
    btnOK: Button,
    ckbNone: CheckBox,
  },
}) {
  /** The host page knows the alert as a class that holds its only instance. */
  readonly instance = this;
  /** Set just before opening: a press beside this one alert says no. Otherwise it only closes it. */
  exeCancelWhenBgClick = false;

  private question: Question | undefined;
  /** Where the scene has the message's area. */
  private area = { x: 0, y: 0 };

  override open(
    type: number,
    html: string,
    onOK: Answer = null,
    onNO: Answer = null,
    noLonger = false,
    _px = 0,
    align: Align = 'center',
    noLongerSelect = false,
  ) {
    this.ask({ type, msg: html, onOK, onNO, noLonger, noLongerSelect, txtAlign: align });
  }

  /** A question with buttons of its own words. */
  open2(
    msg: string,
    okLabel: string,
    noLabel: string,
    onOK: Answer = null,
    onNO: Answer = null,
    noLonger = false,
    title = '',
  ) {
    this.ask({ type: 2, msg, okLabel, noLabel, onOK, onNO, noLonger, title });
  }

  /** A longer text under a title. */
  open4(type: number, html: string, title: string, onOK: Answer = null, onNO: Answer = null, align: Align = 'left') {
    this.ask({ type, msg: html, title, onOK, onNO, txtAlign: align });
  }

  /**
   * Tells what can't go unanswered, such as the end of the connection. It lies above all that keeps presses from the
   * panels, like the loading screen and the tutorial. Where several things are to be tried again, one answer does it.
   */
  insist(html: string, onOK: Answer) {
    // Why the connection has ended is told at once, if it can be.
    if (!onOK && this.isPausing) this.close();
    const former = this.isOpen && this.question?.insists ? this.question : undefined;
    // The connection has ended: there is nothing left to be tried again.
    if (former && !former.onOK && onOK) return;
    const both = () => {
      former?.onOK?.();
      onOK?.();
    };
    this.ask({ type: 1, msg: html, onOK: onOK && both, insists: true });
    this.toTop();
  }

  /** Lifts the alert above every layer, until it is opened again. */
  toTop() {
    stage.addChild(this).setPos(Global.STAGE_PX, Global.STAGE_PY);
  }

  /** Above the layers it has to follow the game by itself, as on a phone that is turned. */
  override onResize() {
    super.onResize();
    if (this.parent === stage) this.setPos(Global.STAGE_PX, Global.STAGE_PY);
  }

  /** What can't go unanswered stays in sight, whatever opens meanwhile: no other question is asked before. */
  override onHide() {
    if (this.question?.insists) timers.frames(1, this, () => PanelManager.setTop(this));
  }

  /** Where its own files can't be had either, nobody can be asked: what is missing is tried again by itself, in a while. */
  override onErr() {
    if (!this.question?.insists || !this.question.onOK) return super.onErr();
    if (!this.isPausing) timers.once(RETRY_MS, this, this.retry);
    // The player can do meanwhile what needs nothing of it.
    this.visible = false;
  }

  override update() {
    if (this.isPausing) return;
    // Also beneath a page to which the player has gone on meanwhile.
    if (this.question?.insists) {
      this.visible = true;
      // Its scene may have come just while nobody saw it.
      this.catchUp();
    }
    super.update();
  }

  /** He may turn to another screen before its files come: what is missing there is still to be had. */
  override directClose() {
    if (!this.question?.insists) super.directClose();
  }

  /** Until then it stays open: whatever closes it, such as a new login, also ends that. */
  private get isPausing() {
    return timers.has(this, this.retry);
  }

  private retry() {
    const { question } = this;
    super.onErr();
    guarded(() => question?.onOK?.());
  }

  /** Nor does its ground take presses for long before its files come. */
  override get hearsBeside() {
    return !this.question?.insists;
  }

  override onBgTouch() {
    if (this.question?.insists) return;
    if (this.question?.cancelsBeside) this.answer('onNO');
    else this.close();
  }

  protected override init() {
    const { txtTitle, txt, btnYes, btnNo, btnOK } = this.ui;
    this.area = { x: txt.x, y: txt.y };
    set(txtTitle, { font: Global.font2, fit: true });
    // Servers, and languages other than Chinese, may say more than there is room for.
    set(txt, { ...MESSAGE, fit: true, fontSize: 22, color: '#5f5c56', leading: 10 });
    for (const button of [btnYes, btnNo, btnOK]) button.labelNode.fit = true;
    btnYes.onClick = () => this.answer('onOK');
    btnOK.onClick = () => this.answer('onOK');
    btnNo.onClick = () => this.answer('onNO');
  }

  protected override onShow() {
    const { question, ui } = this;
    if (!question) return;
    const isSingle = question.type === 1;
    ui.txtTitle.text = question.title || '提示';
    ui.btnOK.visible = isSingle;
    ui.btnYes.visible = !isSingle;
    ui.btnNo.visible = !isSingle;
    ui.btnOK.label = question.okLabel ?? '确定';
    ui.btnYes.label = question.okLabel ?? '确定';
    ui.btnNo.label = question.noLabel ?? '取消';
    ui.ckbNone.visible = question.noLonger ?? false;
    ui.ckbNone.selected = question.noLongerSelect ?? false;
    this.showMessage(question);
    this.parent?.addChild(this);
  }

  private ask(question: Question) {
    if (this.isOpen && this.question?.insists && !question.insists) return;
    this.question = { ...question, cancelsBeside: this.exeCancelWhenBgClick };
    this.exeCancelWhenBgClick = false;
    this.setPos(0, 0);
    super.open();
  }

  /** The text as a block in the middle of its area. */
  private showMessage({ msg, txtAlign = 'center' }: Question) {
    const { txt } = this.ui;
    txt.style.align = txtAlign;
    txt.html = msg;
    txt.x = this.area.x + (MESSAGE.width - txt.contentWidth) / 2;
    // What is too long all the same leaves the title free.
    txt.y = this.area.y + Math.max(0, (MESSAGE.height - txt.contentHeight) / 2);
  }

  /** Closes after the answer, unless the answer has led to the next question. */
  private answer(choice: 'onOK' | 'onNO') {
    const { question } = this;
    if (!question) return;
    this.question = undefined;
    guarded(() => {
      if (question.noLonger) question[choice]?.(this.ui.ckbNone.selected);
      else question[choice]?.();
    });
    if (!this.question) this.close();
  }
}

register({ Alert });
