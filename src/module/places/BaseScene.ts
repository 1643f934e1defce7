import type { SpineActor } from '../../core/actor/SpineActor';
import { Global } from '../../core/Global';
import { panels } from '../../core/screen';
import { askToLoad } from '../../core/ui/askToLoad';
import type { Screen } from '../../core/ui/PanelManager';
import { Rect } from '../../engine/geometry';
import { type LoadRequest, loader } from '../../engine/loader';
import { timers } from '../../engine/timers';
import { tween } from '../../engine/tweens';
import { Node } from '../../engine/ui';
import { MapDrag } from './MapDrag';
import { type MapFile, type MapPiece, readMap } from './MapFile';
import { MapLayer } from './MapLayer';
import { pave } from './pave';

/** A map shows after so long even if some of its pictures are still on their way. */
export const LONGEST_WAIT = 6000;

/** Where a map stands so that the view, which begins at 0, lies upon it. */
function clamped(wanted: number, mapSize: number, viewSize: number) {
  return wanted > 0 ? 0 : Math.max(wanted, viewSize - mapSize);
}

/**
 * A map that fills the screen beneath the panels. Each kind of map is one scene, which lives as long as the page and is
 * opened again and again; as long as the map is the same, it is only shown again.
 */
export abstract class BaseScene extends Node implements Screen {
  readonly isFull = true;
  /** The map has been shown. */
  isReady = false;
  isOpen = false;
  /** Hides what lies outside the view. */
  aoi = false;

  sceneID = 0;
  sceneName = '';
  type = 0;
  /** The map's id. */
  id = 0;
  config: MapFile | undefined;
  /** In place of a map that the tree lacks: wherever on it the server places somebody, there is ground. */
  protected readonly plain: object = { width: 6000, height: 6000 };

  /** The point of the map that was asked into the middle of the view; the map's edges may keep it from there. */
  tx = 0;
  ty = 0;

  /** The pictures of the present map, and those of them that are still on their way. Its figures come by themselves. */
  protected loadList: string[] = [];
  private awaited = new Set<string>();
  private requests: LoadRequest[] = [];
  /** The player has arrived since the last opening. */
  protected hasEntered = false;
  private readonly drag = new MapDrag(this);

  /** A new map has been read: builds its layers, with `initLayer`. */
  protected abstract init(): void;
  /** Puts everything in its place, with `showLayer`. Runs once more when files have come late. */
  protected abstract onShow(): void;
  /** The player sees the map. Runs once after each opening. */
  protected onEntered() {}
  /** The view has moved: whatever lies further away moves less. */
  protected onCamera() {}
  protected onClose() {}
  onRefresh() {}

  isScene() {
    return true;
  }

  open(sceneID: number, type: number, id: number, sceneName: string) {
    this.stopLoading();
    this.sceneID = sceneID;
    this.type = type;
    this.id = id;
    this.sceneName = sceneName;
    this.isOpen = true;
    this.hasEntered = false;
    this.trace('open');
    timers.everyFrames(1, this, this.update);
    if (this.config?.id === id) return this.loadRes();
    this.isReady = false;
    this.loadConfig();
  }

  close() {
    this.stopLoading();
    this.endShow();
  }

  directClose() {
    this.close();
  }

  /** Once a frame, as long as the scene is open. */
  update() {
    if (!this.aoi || !this.visible) return;
    const { x, y, scaleX, scaleY } = this;
    const { STAGE_WIDTH: width, STAGE_HEIGHT: height } = Global;
    const view = new Rect(-x / scaleX, -y / scaleY, width / scaleX, height / scaleY);
    for (const layer of this.children) if (layer instanceof MapLayer) layer.cull(view);
  }

  /** Looks at a point of the map, as far as its edges allow. */
  watch(x: number, y: number) {
    this.tx = x;
    this.ty = y;
    const place = this.placeAt(this.scaleX);
    this.setPos(place.x, place.y);
    this.onCamera();
  }

  onResize() {
    this.watch(this.tx, this.ty);
  }

  /** Whether a map can show without a wait. */
  protected isAtHand(id: number) {
    return this.isReady && this.config?.id === id && this.loadList.every((path) => loader.has(path));
  }

  /** Lets the player move the view with a finger. */
  set canDrag(wanted: boolean) {
    this.drag.listen(wanted);
  }

  /** Takes on `scale` at once, then moves to `target`; 0 leaves either out. */
  cameraScale(scale: number, target = 0, delay = 500, duration = 500, done?: () => void) {
    if (scale) {
      this.setScale(scale);
      this.onResize();
    }
    if (!target) return;
    const to = { ...this.placeAt(target), scaleX: target, scaleY: target };
    tween(this, to, duration, { ease: 'quadOut', delay, done, update: () => this.onCamera(), replace: true });
  }

  /** Builds a layer on top of the others and gives its figures. */
  protected initLayer(layer: MapLayer, pieces: readonly MapPiece[]): SpineActor[] {
    this.loadList.push(...layer.build(pieces, this.config!.folder));
    this.addChild(layer);
    return layer.figures;
  }

  protected showLayer(layer: MapLayer) {
    layer.show(this.config!.folder);
  }

  /** Ends what goes on as long as the map is open. */
  protected endShow() {
    this.trace('close');
    timers.clear(this, this.update);
    this.isOpen = false;
    this.onClose();
  }

  private get configPath() {
    return `res/map/data/${this.id}.json`;
  }

  private loadConfig() {
    const done = (content: unknown) => this.onLoadConfig(content);
    this.requests = [loader.load(this.configPath, done, { kind: 'json', priority: 0 })];
  }

  private onLoadConfig(content: unknown) {
    if (!this.isOpen) return;
    if (!loader.has(this.configPath)) return this.onConfigErr();
    const config = readMap(this.id, content) ?? readMap(this.id, this.plain)!;
    this.trace('onConfig');
    this.config = config;
    this.setSize(config.width, config.height);
    this.loadList = [];
    this.removeChildren();
    this.init();
    this.loadRes();
  }

  /** The loader has tried several times. Now the player is asked, instead of waiting for good. */
  private onConfigErr() {
    this.trace('config err');
    panels.SceneLoading.hide();
    askToLoad(() => {
      if (!this.isOpen) return;
      panels.SceneLoading.open('正在进入场景...', true);
      this.loadConfig();
    });
  }

  private loadRes() {
    this.trace('loadRes');
    timers.once(this.loadList.length ? LONGEST_WAIT : 1, this, this.onLoadRes);
    this.awaited = new Set(this.loadList);
    this.requests = [...this.awaited].map((path) => loader.load(path, () => this.onLoad(path), { priority: 0 }));
  }

  private onLoad(path: string) {
    this.awaited.delete(path);
    if (!this.awaited.size) this.onLoadRes();
  }

  private onLoadRes() {
    timers.clear(this, this.onLoadRes);
    if (!this.isOpen) return;
    this.trace('onLoadRes');
    this.isReady = true;
    const isWhole = this.loadList.length && this.loadList.every((path) => loader.get(path));
    if (isWhole) this.graphics.clear();
    else pave(this, this.width, this.height);
    this.onShow();
    this.onResize();
    if (this.hasEntered) return;
    this.hasEntered = true;
    this.onEntered();
  }

  /** All pictures of the map have come, or can't be had. */
  protected get hasGround() {
    return !this.awaited.size;
  }

  private stopLoading() {
    for (const request of this.requests) request.cancel();
    this.requests = [];
    timers.clear(this, this.onLoadRes);
  }

  /** Where the scene stands to have the wanted point in the middle of the view. */
  private placeAt(scale: number) {
    const { STAGE_WIDTH, STAGE_HEIGHT } = Global;
    return {
      x: clamped(STAGE_WIDTH / 2 - this.tx * scale, this.width * scale, STAGE_WIDTH),
      y: clamped(STAGE_HEIGHT / 2 - this.ty * scale, this.height * scale, STAGE_HEIGHT),
    };
  }

  private trace(step: string) {
    if (Global.debugScene) console.log(`[scene] ${step}`, 'id:', this.id, 'type:', this.type);
  }
}
