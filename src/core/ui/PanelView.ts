import { frame } from '../../engine/frame';
import { guarded } from '../../engine/guard';
import type { Node } from '../../engine/node';
import { presses } from '../../engine/presses';
import type { Vars } from '../../engine/scene/build';
import { tween, tweens } from '../../engine/tweens';
import { addEff, addEffLoop } from '../actor/effects';
import type { Action } from '../actor/SpineBody';
import { follow } from '../follow';
import { Global } from '../Global';
import { getLang } from '../LangManager';
import { type Area, bindControls, scenesIn } from './controls';
import { speakWhenEmpty } from './emptyLists';
import { showExits } from './exits';
import { FloatTip } from './FloatTip';
import { awaitsGround, GROUND_MS, lacksGround } from './grounds';
import { PanelManager, type Screen } from './PanelManager';
import { PanelMask } from './PanelMask';
import type { PanelOptions } from './PanelOptions';
import { PopupQueue } from './PopupQueue';
import { Redraws } from './Redraws';
import { seek } from './seek';
import { UIBase } from './UIBase';

/** How a panel looks, where it lies among the others, and when it draws what it holds. */
export abstract class PanelView extends UIBase implements Screen {
  static options: PanelOptions;
  static addEff = addEff;
  static addEffLoop = addEffLoop;

  /** The named elements of the scene, from `init` on. */
  readonly ui!: object;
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

  private isDialog = false;
  private layer: Node | undefined;
  private ground: PanelMask | undefined;
  private readonly redraws = new Redraws(
    () => this.visible,
    () => this.drawNow(),
  );
  /** The size of the stage that its view was made for. */
  private fittedTo = '';

  constructor() {
    super();
    const { options } = this;
    this.json = options.scene;
    // What its widgets are built on comes together with its own scene.
    this.res = [...(options.res ?? []), ...scenesIn(options.controls)];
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
    if (this.options.queued) PopupQueue.ins.setOpen(this);
    // Its mask is there before its view.
    if (!this.isOpen) this.showedAt = frame.now;
    if (!this.isOpen && this.managed) PanelManager.open(this);
    if (this.isOpen && this.canRise) this.comeForward();
    if (this.parent !== this.getParent()) this.getParent().addChild(this);
    this.args = args;
    this.applyDialog();
    this.applyMask();
    // The screen may have changed its size since it closed.
    if (this.isReady && this.fittedTo !== stageSize()) this.onResize();
    super.open(...args);
  }

  /** Shows a panel that looks after its place by itself. */
  load() {
    super.open();
  }

  override close() {
    this.shut(() => PanelManager.close(this));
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
    return this.isDialog || this.onBgTouch !== PanelView.prototype.onBgTouch;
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
    this.redraws.hold();
    super.runShow();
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
    return (this.constructor as typeof PanelView).options;
  }

  protected drawNow() {
    guarded(() => this.draw());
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

  protected shut(unregister: () => void) {
    this.redraws.hold();
    if (this.isOpen) {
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
