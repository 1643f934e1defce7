import { frame } from '../../engine/frame';
import { guarded } from '../../engine/guard';
import { Node } from '../../engine/node';
import type { Vars } from '../../engine/scene/build';
import { askForLostPictures } from '../../engine/skin';
import { timers } from '../../engine/timers';
import { SpineBody } from '../actor/SpineBody';
import { Global } from '../Global';
import { ResCache, type ResCacheItem, ResType } from '../ResCache';
import { LoadingRings } from './LoadingRings';
import { fetchGrounds, loadView } from './loadView';

const POLL_MS = 30;

/**
 * The steps of a screen's life, in this order:
 * - closed; its view may stand already, for the next opening
 * - waiting: open, but files that it needs are on their way
 * - loading: its scene is on its way, or is being built
 * - bare: its view stands, but not all of it is there to be seen
 * - standing
 */
type Life = 'closed' | 'waiting' | 'loading' | 'bare' | 'standing';

function trace(step: string, ...values: unknown[]) {
  if (Global.debugUI) console.log(`[UI] ${step}:`, ...values);
}

/**
 * A screen that loads its scene and pictures and then runs its hooks in a fixed order. Parts of it that end with it hear
 * 'closed'.
 */
export abstract class UIBase extends Node {
  /** Path of the scene file. */
  json = '';
  /** Pictures, atlases and inner scenes that must be there first. */
  res: readonly string[] = [];
  showLoading = false;

  /** The built scene; it is kept when the screen closes. */
  protected body: Node | undefined;
  private life: Life = 'closed';
  /** Each has its own, which also owns the polling: an answer to an earlier one is not used. */
  private opening = {};
  /** When all but its pictures was there: for the backgrounds it waits a moment longer. */
  protected preparedAt = 0;
  /** The files that it has asked for last. */
  private fileGroup: ResCacheItem | undefined;
  private readonly onMissing = () => this.onErr();
  private rings: LoadingRings | undefined;
  private hasAskedForGrounds = false;

  get isOpen() {
    return this.life !== 'closed';
  }

  /** A scene is on its way. */
  get isLoad() {
    return this.life === 'loading';
  }

  /** The view stands, also while the screen is closed. */
  get isReady() {
    return this.body !== undefined;
  }

  /** Open, and all of it is there to be seen. */
  get isStanding() {
    return this.life === 'standing';
  }

  open(..._args: unknown[]) {
    trace('open', this.json, this.isOpen);
    if (!this.isOpen) {
      this.life = 'waiting';
      this.opening = {};
      this.preparedAt = frame.now;
      this.visible = true;
      this.addLoadEff();
      timers.loop(POLL_MS, this.opening, () => this.update(), { key: 'poll', now: true });
    }
    if (this.isReady) this.takeStage();
  }

  close() {
    trace('close', this.json);
    if (!this.isOpen) return;
    this.life = 'closed';
    this.visible = false;
    this.fileGroup?.onErr.delete(this.onMissing);
    timers.clearAll(this.opening);
    this.delLoadEff();
    timers.clearAll(this);
    if (!this.isReady) return;
    SpineBody.clearDetached();
    // A fault in it must not keep from those who wait for the end.
    guarded(() => this.onClose());
    this.emit('closed');
  }

  /** Open, and the view stands. */
  inStage() {
    return this.isOpen && this.isReady;
  }

  /** Asks for what the screen needs, which also keeps it in use. Screens that will open soon are prepared before. */
  prepare() {
    const files = [this.json, ...this.res];
    // Screens may share a scene and need other pictures with it.
    return ResCache.checkRes(files.join(), ResType.UI, files);
  }

  update() {
    if (!this.visible) return;
    const group = this.prepare();
    this.fileGroup = group;
    group.onErr.add(this.onMissing);
    if (this.life === 'waiting' && !this.isReady) {
      if (group.isReady) this.loadScene();
      else this.hasAskedForGrounds ||= fetchGrounds(this.json);
    }
    if (this.life === 'bare' && this.isWhole) this.checkFull();
    this.rings?.turn();
  }

  /** Something that the screen needs is not to be had. */
  onErr() {
    trace('error', this.json);
    this.close();
  }

  addLoadEff() {
    if (this.showLoading && !this.isReady) this.showRings();
  }

  /** Something is on its way; `delLoadEff` ends it. */
  showRings() {
    this.delLoadEff();
    this.rings = this.addChild(new LoadingRings()).setPos(Global.STAGE_WIDTH / 2, 400);
  }

  delLoadEff() {
    this.rings?.destroy();
    this.rings = undefined;
  }

  onResize() {}

  protected runShow() {
    guarded(() => this.onShow());
  }

  /** Whether nothing of what the view shows is still missing. */
  protected get isWhole() {
    return true;
  }

  /** The screen takes its place among the others. */
  protected checkFull() {
    if (this.isOpen && this.isWhole) this.life = 'standing';
  }

  protected applyDialog() {}
  /** Once, when the view stands. */
  protected init() {}
  /** At every opening, once the view stands: the first tab, the entrance, sounds. What the panel holds is drawn after it. */
  protected onShow() {}
  protected onClose() {}
  /** Takes the named elements of the scene. */
  protected abstract bind(vars: Vars): void;

  private loadScene() {
    this.life = 'loading';
    this.preparedAt = frame.now;
    const { opening } = this;
    const isAwaited = () => opening === this.opening && this.isLoad;
    loadView(this.json, isAwaited, (view, vars) => {
      if (view) this.receive(view, vars);
      // Unseen, it would take every press for good.
      else this.onErr();
    });
  }

  /** The scene stands: from here on the hooks run, in this order. */
  protected receive(view: Node, vars: Vars) {
    trace('onLoad', this.json);
    this.body = view;
    this.addChild(view);
    for (const name of ['__head__', '__menu__']) {
      const bar = this.childByName(name);
      if (bar) this.addChild(bar);
    }
    this.bind(vars);
    this.onResize();
    this.delLoadEff();
    // A fault in a hook must not keep the screen from taking its place, nor its opener from going on.
    guarded(() => this.init());
    this.takeStage();
    this.applyDialog();
  }

  private takeStage() {
    this.runShow();
    // What it shows may have closed it.
    if (!this.isOpen) return;
    if (!this.isStanding) this.life = 'bare';
    this.checkFull();
    this.delLoadEff();
    askForLostPictures();
  }
}
