import { scrolling } from '../../engine/controls/ScrollArea';
import { frame } from '../../engine/frame';
import { guarded } from '../../engine/guard';
import type { Node } from '../../engine/node';
import { presses } from '../../engine/presses';
import type { Vars } from '../../engine/scene/build';
import { tween, tweens } from '../../engine/tweens';
import { answering, isToldAgain } from '../../net/answers';
import type { Request } from '../../net/requests';
import { explainNews, settle, shown } from '../../net/showing';
import { Told } from '../../net/Told';
import { CG_PANEL_OPEN } from '../../net/wire/senders/core';
import { addEff, addEffLoop } from '../actor/effects';
import type { Action } from '../actor/SpineBody';
import { follow } from '../follow';
import { Global } from '../Global';
import { getLang } from '../LangManager';
import { forgetAnswers, noteAnswer, tellAnew } from './askAgain';
import { type Area, bindControls, type Controls, type Ui } from './controls';
import { speakWhenEmpty } from './emptyLists';
import { showExits } from './exits';
import { FloatTip } from './FloatTip';
import { awaitsGround, GROUND_MS, lacksGround } from './grounds';
import { Interest } from './Interest';
import { PanelManager, type Screen } from './PanelManager';
import { PanelMask } from './PanelMask';
import type { PanelOptions } from './PanelOptions';
import { PopupQueue } from './PopupQueue';
import { Redraws } from './Redraws';
import { seek } from './seek';
import { UIBase } from './UIBase';

/** A screen of the client. Each class has one instance, which lives as long as the page. */
export abstract class BasePanel extends UIBase implements Screen {
  static options: PanelOptions;
  static addEff = addEff;
  static addEffLoop = addEffLoop;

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

  /** The named elements of the scene, from `init` on. */
  readonly ui!: Ui<Controls>;
  /** Tab pages and bars inside another panel are none of the manager's. */
  protected managed = true;
  maskNum = 0;
  isFull = false;
  closeRefresh = false;
  /** Runs once, after the next close. */
  closeCallback: (() => void) | undefined;
  args: unknown[] | undefined;
  /** When its last showing began. */
  showedAt = 0;
  /** How long it takes no press then, in ms, where that is more than between two quick taps. */
  restMs: number | undefined;

  /** The press that has opened it; 0 if it came by itself. */
  private askedBy = 0;
  /** The last press before it opened. */
  private openedBy = 0;
  private isDialog = false;
  private layer: Node | undefined;
  private ground: PanelMask | undefined;
  private readonly redraws = new Redraws(
    () => this.visible,
    () => this.drawNow(),
  );
  /** The size of the stage that its view was made for. */
  private fittedTo = '';
  private readonly interest = new Interest();
  /** The server knows it by this. */
  private wireID: number | undefined;
  private readonly lastAnswers = new Told();
  /** It has more to draw than what it was told again. */
  private hasNews = true;

  constructor() {
    super();
    BasePanel.made.add(this);
    const { options } = this;
    this.json = options.scene;
    this.res = options.res ?? [];
    this.name = options.name ?? options.scene;
    this.maskNum = options.mask ?? 0;
    this.isFull = options.full ?? false;
    this.closeRefresh = options.closeRefresh ?? false;
    this.showLoading = options.loading ?? false;
    this.isDialog = options.dialog ?? false;
    if (options.layer === 'top') this.layer = Global.topLayer;
    this.visible = false;
  }

  override open(...args: unknown[]) {
    // A new login closes everything; what a close would lead to goes with it.
    if (PanelManager.isClear || !(this.isOpen || this.isWelcome)) return;
    if (this.options.queued) PopupQueue.ins.setOpen(this);
    // Its mask is there before its view.
    if (!this.isOpen) {
      this.showedAt = frame.now;
      this.openedBy = presses.count;
    }
    if (!this.isOpen && this.managed) {
      if (this.isFull) this.interest.noteMove();
      PanelManager.open(this);
    }
    if (this.isOpen && this.canRise) this.comeForward();
    if (this.parent !== this.getParent()) this.getParent().addChild(this);
    this.args = args;
    this.applyDialog();
    this.applyMask();
    // The screen may have changed its size since it closed.
    if (this.isReady && this.fittedTo !== stageSize()) this.onResize();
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

  /** Shows a panel that looks after its place by itself. */
  load() {
    super.open();
  }

  override close() {
    const { hasServed } = this;
    this.shut(() => PanelManager.close(this));
    if (hasServed && !PanelManager.isClear) tellAnew();
  }

  /** Closes without a look at what it covered. */
  directClose() {
    this.shut(() => PanelManager.directClose(this));
  }

  /** A page that isn't whole yet: what lies beneath it stays in sight. */
  get isBare() {
    return this.isFull && !this.isStanding;
  }

  /** How often it has drawn what it holds. */
  get drawings() {
    return this.redraws.count;
  }

  /** Open, but hidden by a full page above it. */
  get isCovered() {
    return this.isOpen && !this.visible;
  }

  setParent(layer: Area) {
    this.layer = layer;
  }

  getParent(): Node {
    return this.layer ?? Global.uiLayer;
  }

  setDialog(flag = true) {
    this.isDialog = flag;
    if (this.body) this.body.mouseThrough = flag;
  }

  /** Whether a press beside the panel does something: mostly it closes. */
  get hearsBeside() {
    return this.isDialog || this.onBgTouch !== BasePanel.prototype.onBgTouch;
  }

  /** A press on the ground behind the panel. */
  onBgTouch() {
    if (this.isDialog) this.close();
  }

  override onErr() {
    FloatTip.add(`${getLang('打开失败')}${this.name}:${this.json}`);
    super.onErr();
  }

  override onResize() {
    if (!this.body) return;
    this.fittedTo = stageSize();
    this.setSize(Global.STAGE_WIDTH, Global.STAGE_HEIGHT);
    this.body.setSize(Global.STAGE_WIDTH, Global.STAGE_HEIGHT);
    this.ground?.onResize();
  }

  onRefresh() {}
  onHide() {}
  /** A new login: it empties what the server is about to send again. */
  onFreshLogin() {}

  /** Asks the server for what the page shows, where no question has opened it: it has come by a deed or by itself. */
  askAgain() {
    if (this.wireID !== undefined) CG_PANEL_OPEN(this.wireID, '');
  }

  /**
   * Stores a message. An answer that is told again takes back nothing that the player has chosen: what says the same once
   * more isn't even drawn, all else scrolls nothing.
   */
  store(message: string, fields: unknown[]) {
    if (this.lastAnswers.repeats() && this.isOpen) return 'settled';
    const methods = this as unknown as Record<string, (...fields: unknown[]) => unknown>;
    const said = scrolling(!this.isToldAgain, () => methods[message](...fields));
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
   * answered, rises above what has covered it since, or draws anew.
   */
  arrive(request: Request | undefined, opens: boolean, unasked = false, wireID = this.wireID) {
    this.wireID = wireID;
    noteAnswer(this, request, opens);
    if (!this.isOpen) {
      // A page that answers a question comes only if the player still wants it, also where the server may open it.
      const isPushed = unasked && !(request && (this.isFull || request.kind === 'asks'));
      const cause = request ?? explainNews();
      if (!opens || !(isPushed || this.isWanted(cause))) return;
      if (cause) settle(cause);
      noteAnswer(this, cause, true);
      return this.comeUp();
    }
    if (opens && this.isCovered && request?.isDirect && this.interest.isNew(request)) this.comeForward();
    this.redraw();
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

  /** Whether the player still wants what he has asked for. */
  protected isWanted(request: Request | undefined) {
    return this.interest.lasts(request);
  }

  /** A full page has come to lie above it. */
  onCovered() {
    this.interest.noteCovered();
  }

  /** Comes to lie above the other panels. */
  comeForward() {
    this.getParent().addChild(this);
    PanelManager.setTop(this);
  }

  /** The element at a path of names; "__menu__" is looked for beside the scene, which it does not belong to. */
  getObject(path: string): Node | null {
    const root = path.startsWith('__menu__') ? this : this.body;
    return root ? (root.find(path) ?? seek(root, path)) : null;
  }

  /** Draws what has changed: now if the panel is seen, else at its next showing. */
  redraw() {
    this.hasNews ||= !isToldAgain();
    this.redraws.request();
  }

  /** The panel is seen again, and draws what has changed meanwhile. */
  catchUp() {
    this.redraws.catchUp();
  }

  /** Draws now and whenever this value changes, such as the version of a store. */
  protected redrawOn(read: () => unknown) {
    follow(this, read, () => this.redraw());
  }

  /** Plays an effect once on the panel. */
  addEff(body: number | string, x: number, y: number, action?: Action) {
    return addEff(this.body ?? this, body, x, y, action);
  }

  /** Shows what the panel holds: after every `onShow`, and whenever `redraw` was called. */
  protected draw() {}

  protected override runShow() {
    this.showedAt = frame.now;
    noteAnswer(this);
    this.redraws.hold();
    this.hasNews = true;
    scrolling(true, () => super.runShow());
    if (!this.isOpen) return;
    this.redraws.start();
    // Until it is drawn nobody sees what its scene says by itself.
    if (this.body && !this.drawings) this.body.visible = false;
  }

  /**
   * Has something follow the next close. Where the panel shows already, it shows something else from now on: what was to
   * follow the former one follows both.
   */
  protected onceClosed(next?: (() => void) | null) {
    const former = this.isOpen ? this.closeCallback : undefined;
    this.closeCallback = () => {
      former?.();
      next?.();
    };
  }

  protected get options() {
    return (this.constructor as typeof BasePanel).options;
  }

  private drawNow() {
    const { hasNews } = this;
    this.hasNews = false;
    scrolling(hasNews, () => guarded(() => this.draw()));
    if (this.body) this.body.visible = true;
  }

  protected override get isWhole() {
    if (!this.isFull || !this.managed) return true;
    return this.drawings > 0 && (frame.now - this.preparedAt >= GROUND_MS || !awaitsGround(this.body));
  }

  /** The player has gone on to a page that covers it, and wants to see it there, too. */
  private get canRise() {
    const { rises } = this.options;
    if (rises === 'always') return true;
    return this.managed && this.isCovered && (this.isDialog || rises === true || presses.isDirect);
  }

  protected override bind(vars: Vars) {
    Object.assign(this, { ui: bindControls(this.options.controls, vars, this.name) });
    speakWhenEmpty(this.ui);
    if (this.isDialog) this.setDialog();
  }

  protected override checkFull() {
    super.checkFull();
    showExits(this.ui);
    this.darken();
    if (!this.isFull) return;
    if (this.managed) PanelManager.checkFull();
  }

  protected override applyDialog() {
    const { body } = this;
    if (!this.isDialog || !body) return;
    tweens.stop(body);
    body.setScale(0.8).setPos(Global.STAGE_WIDTH * 0.1, Global.STAGE_HEIGHT * 0.1);
    tween(body, { x: 0, y: 0, scaleX: 1, scaleY: 1 }, 80, { ease: 'backOut' });
  }

  /**
   * The player has done something in this dialog, such as claim what a red dot on its button has promised. A deed that
   * also closes it is the page's own, which hears of it.
   */
  private get hasServed() {
    const isDialog = this.isOpen && this.managed && !this.isFull;
    return isDialog && presses.done > this.openedBy && presses.done !== presses.current;
  }

  private applyMask() {
    if (!this.maskNum) {
      this.clearMask();
      return;
    }
    this.ground ??= this.addChildAt(new PanelMask(() => this.onBgTouch()), 0);
    this.darken();
  }

  /** A page that has nothing to show yet leaves what lies beneath it in sight, and later its plain ground. */
  private darken() {
    const isClear = this.isBare || (this.isFull && lacksGround(this.body));
    // A press beside a dialog closes it, also while it loads.
    const isAwaited = !this.isStanding && (isClear || !this.hearsBeside);
    this.ground?.onShow(isClear ? 0 : this.maskNum, isAwaited);
  }

  private clearMask() {
    this.ground?.destroy();
    this.ground = undefined;
  }

  private shut(unregister: () => void) {
    const wasOpen = this.isOpen;
    this.interest.noteLeft();
    this.redraws.hold();
    forgetAnswers(this);
    this.lastAnswers.forget();
    if (wasOpen) {
      if (this.managed && this.isFull) this.interest.noteMove();
      this.removeSelf();
      if (this.managed) unregister();
    }
    this.args = undefined;
    this.clearMask();
    super.close();
    const callback = this.closeCallback;
    this.closeCallback = undefined;
    if (callback) guarded(callback);
    if (this.options.queued && !this.isOpen) PopupQueue.ins.shift(this);
  }
}

const stageSize = () => `${Global.STAGE_WIDTH} x ${Global.STAGE_HEIGHT}`;

/** A page or bar that another panel opens, places and closes. */
export abstract class SubPanel extends BasePanel {
  protected override managed = false;
}
