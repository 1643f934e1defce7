import { scrolling } from '../../engine/controls/ScrollArea';
import { presses } from '../../engine/presses';
import { answering, isToldAgain } from '../../net/answers';
import type { Request } from '../../net/requests';
import { comesByItself, explainNews, settle, shown } from '../../net/showing';
import { Told } from '../../net/Told';
import { CG_PANEL_OPEN } from '../../net/wire/senders/core';
import { forgetAnswers, noteAnswer, tellAnew } from './askAgain';
import { Interest } from './Interest';
import { PanelManager } from './PanelManager';
import { PanelView } from './PanelView';

/**
 * A screen of the client: when it opens and closes for what the player asks and the server says. Each class has one
 * instance, which lives until the next login.
 */
export abstract class BasePanel extends PanelView {
  /** Every panel that there has been. */
  static readonly made = new Set<BasePanel>();

  /** The one instance of this very class; a subclass has its own. */
  static getInstance<T extends BasePanel>(this: new () => T): T {
    const holder = this as unknown as { single?: T };
    if (!Object.hasOwn(this, 'single') || holder.single?.destroyed) {
      Object.defineProperty(this, 'single', { value: new this(), configurable: true });
    }
    return holder.single!;
  }

  /** The press that has opened it; 0 if it came by itself. */
  private askedBy = 0;
  /** The last press before it opened. */
  private openedAfter = 0;
  private readonly interest = new Interest();
  /** The server knows it by this. */
  private wireID: number | undefined;
  /** Several events may share a page: it asks for the one that it shows. */
  private eventID = '';
  /** What it was told last. Once that is forgotten, the next answer counts even if it says the same. */
  protected readonly lastAnswers = new Told();
  /** It has more to draw than what it was told again. */
  private hasNews = true;

  constructor() {
    super();
    BasePanel.made.add(this);
  }

  override open(...args: unknown[]) {
    // A new login closes everything; what a close would lead to goes with it.
    if (PanelManager.isClear || !(this.isOpen || this.isWelcome)) return;
    if (!this.isOpen) {
      this.openedAfter = presses.count;
      if (this.managed && this.isFull) this.interest.noteMove();
    }
    super.open(...args);
    this.stayBeneath();
  }

  /** What the player has asked for since he asked for this, in a dialog that came sooner, stays above it. */
  private stayBeneath() {
    this.askedBy = presses.current;
    if (!this.managed || !presses.current || presses.current === presses.count) return;
    for (const other of PanelManager.openList.slice())
      if (other instanceof BasePanel && other.askedBy > this.askedBy) other.comeForward();
  }

  override close() {
    const { hasServed } = this;
    super.close();
    if (hasServed && !PanelManager.isClear) tellAnew();
  }

  protected override shut(unregister: () => void) {
    this.interest.noteLeft();
    forgetAnswers(this);
    this.lastAnswers.forget();
    if (this.isOpen && this.managed && this.isFull) this.interest.noteMove();
    super.shut(unregister);
  }

  /**
   * The player has done something in this dialog, such as claim what a red dot on its button has promised. A deed that
   * also closes it is the page's own, which hears of it.
   */
  private get hasServed() {
    const isDialog = this.isOpen && this.managed && !this.isFull;
    return isDialog && presses.said > this.openedAfter && presses.said !== presses.current;
  }

  /** Asks the server for what the page shows, where no question has opened it: it has come by a deed or by itself. */
  askAgain() {
    if (this.wireID !== undefined) CG_PANEL_OPEN(this.wireID, this.eventID);
  }

  /**
   * Stores a message. An answer that is told again takes back nothing that the player has chosen: what says the same once
   * more isn't even drawn, all else scrolls nothing.
   */
  store(message: string, fields: unknown[]) {
    if (this.lastAnswers.repeats() && this.isOpen) return 'settled';
    const methods = this as unknown as Record<string, (...fields: unknown[]) => unknown>;
    const said = scrolling(!this.isToldAgain, () => methods[message](...fields));
    const { absID } = Object(fields[0]) as { absID?: number };
    if (!said && absID !== undefined) this.eventID = String(absID);
    // What is shown once, such as a dialog for something, isn't asked for again.
    if (!said && !shown.now) noteAnswer(this, answering());
    return said;
  }

  /** Whether it has been told how things are since there had been so many requests. */
  wasToldSince(count: number) {
    return this.lastAnswers.latest > count;
  }

  /** The message that is being stored only tells again what the page shows: first choices are the player's by now. */
  protected get isToldAgain() {
    return this.isOpen && isToldAgain();
  }

  /**
   * A message has stored what the panel shows. It opens if that answers a question of the player's that he still wants
   * answered, or comes by itself; it rises above what has covered it since, or draws anew.
   */
  arrive(request: Request | undefined, opens: boolean, unasked = false, wireID = this.wireID) {
    this.wireID = wireID;
    noteAnswer(this, request, opens);
    if (!this.isOpen) {
      // A page that answers a question comes only if the player still wants it, also where the server may open it.
      const isPushed = unasked && !(request && (this.isFull || request.kind === 'asks'));
      const cause = request ?? explainNews();
      if (!opens || !(isPushed || this.isWanted(cause))) return;
      if (cause && !request) settle(cause);
      noteAnswer(this, cause, true);
      this.comeUp();
    } else this.redraw();
    // A page that has only asked for its hub isn't there yet.
    if (opens && this.isOpen && request?.isDirect) this.screen.riseFor(request);
  }

  /** The page that holds it, if it is a part of one. */
  private get screen(): BasePanel {
    let screen: BasePanel = this;
    for (let node = this.parent; node && !screen.managed; node = node.parent)
      if (node instanceof BasePanel) screen = node;
    return screen;
  }

  private riseFor(request: Request) {
    const above = PanelManager.openList.slice(PanelManager.openList.indexOf(this) + 1);
    // What he asked for earlier may not have all to be seen yet, and would cover this as soon as it has.
    const isThreatened = above.some((one) => one instanceof BasePanel && one.isBare && one.askedBy < request.press);
    if (isThreatened || (this.isCovered && this.interest.isNew(request))) this.comeForward();
  }

  /** An answer closes it; but a dialog stays that the player has closed since he asked, for it is about something else now. */
  closeWithAnswer() {
    const request = answering();
    if (this.isFull || !request || isToldAgain() || !this.interest.isPast(request)) this.close();
  }

  /** Opens it in earnest, also where `open` only asks the server for it. */
  protected comeUp() {
    BasePanel.prototype.open.apply(this, this.args ?? []);
  }

  /** Popups tell of what was won or done wherever the player is; all else that the server shows he must still want. */
  private get isWelcome() {
    const { now } = shown;
    if (!now || !this.managed) return true;
    const isPopup = now.unasked || this.options.queued;
    return (isPopup && !(now.request && this.isFull)) || this.interest.returns(now.request);
  }

  /** Whether the player still wants what he has asked for, or the server shows it by itself. */
  protected isWanted(request: Request | undefined) {
    return request ? this.interest.lasts(request) : !this.interest.isJustLeft && comesByItself();
  }

  /** A full page has come to lie above it. */
  onCovered() {
    this.interest.noteCovered();
  }

  override redraw() {
    this.hasNews ||= !isToldAgain();
    super.redraw();
  }

  protected override runShow() {
    noteAnswer(this);
    this.hasNews = true;
    scrolling(true, () => super.runShow());
  }

  protected override drawNow() {
    const { hasNews } = this;
    this.hasNews = false;
    scrolling(hasNews, () => super.drawNow());
  }
}

/** A page or bar that another panel opens, places and closes. */
export abstract class SubPanel extends BasePanel {
  protected override managed = false;
}
