import { frame } from '../../engine/frame';
import { guarded } from '../../engine/guard';
import { Image } from '../../engine/Image';
import { Node } from '../../engine/node';
import { buildInFrames, type Vars } from '../../engine/scene/build';
import { scenes } from '../../engine/scene/store';
import { timers } from '../../engine/timers';
import { SpineBody } from '../actor/SpineBody';
import { Global } from '../Global';
import { ResCache, ResType } from '../ResCache';

const POLL_MS = 30;
/** A page without its background would open on black; longer than this nobody waits for it. */
const GROUND_MS = 500;
const LOADING_RINGS = ['ui/com/common/cm_loading_quan1.png', 'ui/com/common/cm_loading_quan2.png'];
const RING_TURNS = [3, 1.5];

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
  isOpen = false;
  /** A scene is on its way. */
  isLoad = false;
  /** The view stands; it is kept when the screen closes. */
  isReady = false;

  /** The built scene. */
  protected body: Node | undefined;
  private readonly onMissing = () => this.isOpen && this.onErr();
  private rings: Image[] = [];
  private hasAskedForGrounds = false;
  /** Each opening has its own: an answer to an earlier one is not used. */
  private opening = 0;
  /** Owns the polling, apart from the panel's own timers. */
  private readonly poll = {};

  open(..._args: unknown[]) {
    trace('open', this.json, this.isOpen);
    if (!this.isOpen) {
      this.isOpen = true;
      this.isLoad = false;
      this.opening++;
      this.visible = true;
      this.addLoadEff();
      timers.loop(POLL_MS, this.poll, () => this.update(), { key: 'poll', now: true });
    }
    if (this.isReady) {
      this.runShow();
      this.checkFull();
      this.delLoadEff();
    }
  }

  close() {
    trace('close', this.json);
    if (!this.isOpen) return;
    this.isOpen = false;
    this.isLoad = false;
    this.visible = false;
    timers.clearAll(this.poll);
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
    group.onErr.add(this.onMissing);
    if (!this.isLoad && !this.isReady) {
      if (group.isReady) this.loadScene();
      else this.fetchGrounds();
    }
    this.rings.forEach((ring, index) => {
      ring.rotation += RING_TURNS[index];
    });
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
    this.rings = LOADING_RINGS.map((skin) => {
      const ring = this.addChild(new Image(skin)).setAnchor(0.5);
      return ring.setPos(Global.STAGE_WIDTH / 2, 400);
    });
  }

  delLoadEff() {
    for (const ring of this.rings) ring.destroy();
    this.rings = [];
  }

  onResize() {}

  protected runShow() {
    guarded(() => this.onShow());
  }

  protected checkFull() {}
  protected applyDialog() {}
  /** Once, when the view stands. */
  protected init() {}
  /** At every opening, once the view stands: the first tab, the entrance, sounds. What the panel holds is drawn after it. */
  protected onShow() {}
  protected onClose() {}
  /** Takes the named elements of the scene. */
  protected abstract bind(vars: Vars): void;

  /** The backgrounds are the largest files: they come together with the other pictures, not after them. */
  private fetchGrounds() {
    const scene = this.hasAskedForGrounds ? undefined : scenes.get(this.json);
    if (!scene) return;
    this.hasAskedForGrounds = true;
    scenes.awaitGrounds(scene, GROUND_MS, () => {});
  }

  private loadScene() {
    this.isLoad = true;
    const { opening } = this;
    const isAwaited = () => opening === this.opening && this.isOpen && !this.isReady;
    scenes.load(this.json, (scene) => {
      if (!isAwaited()) return;
      if (!scene) {
        this.onErr();
        return;
      }
      scenes.awaitGrounds(scene, GROUND_MS, () => {
        if (!isAwaited()) return;
        const vars: Vars = new Map();
        buildInFrames(scene, vars, (view) => {
          // Large screens take long to build and long to draw for the first time: not both in one frame.
          if (view) frame.post(() => (isAwaited() ? this.receive(view, vars) : view.destroy()));
          // Unseen, it would take every press for good.
          else if (isAwaited()) this.onErr();
        });
      });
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
    this.isReady = true;
    this.onResize();
    this.delLoadEff();
    // A fault in a hook must not keep the screen from taking its place, nor its opener from going on.
    guarded(() => this.init());
    this.runShow();
    this.checkFull();
    this.applyDialog();
  }
}
