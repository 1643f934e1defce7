import { EffectActor } from '../../core/actor/EffectActor';
import { type Axis, jolt } from '../../core/display/shake';
import { Global } from '../../core/Global';
import { panels, register } from '../../core/screen';
import { PanelManager } from '../../core/ui/PanelManager';
import { onFreshLogin } from '../../data/freshLogin';
import type { ColorMatrix } from '../../engine/looks';
import { timers } from '../../engine/timers';
import { tweens } from '../../engine/tweens';
import { MsgSender } from '../../net/MsgSender';
import type { CombatObjInfo } from '../../net/wire/records';
import { CombatManager, type FightPlace } from '../combat/CombatManager';
import { CombatObj } from '../combat/CombatObj';
import { BaseScene } from './BaseScene';
import { MapLayer } from './MapLayer';
import { TowerStrip } from './TowerStrip';

/** How much of the camera's way the distant layers stay behind. */
const BACKGROUND_LAG = 0.4;
const MIDDLE_LAG = 0.2;

/** How much nearer the view is while heroes are placed. */
const NEARER = 0.15;
const ZOOM_MS = 500;
const READY_WAIT = 300;

/** Figures stand between the ground and what is in front of everybody. */
const OBJECTS = 3;

const MARKER = { body: 500203, height: 200, right: 20, above: 10 };

/** All of its map is to be seen at once. */
const OVERVIEW_SCENE = 14;
const TOWER_FOLDER = 'res/map/bg/123/';

const State = { NOTHING: 0, COMBAT: 1 } as const;

/** The stage of every fight. */
export class GameMap extends BaseScene {
  static combat: GameMap;

  mapScale = 1;
  /** How high the camera looks once the fight begins. */
  cy = 0;
  state: number = State.NOTHING;
  /** Marks where heroes can be placed. */
  area: EffectActor | undefined;

  readonly bgLayer = new MapLayer();
  readonly middleLayer = new MapLayer();
  readonly tileLayer = new MapLayer();
  readonly frontLayer = new MapLayer();
  private spBg: TowerStrip | undefined;
  private onShowCall: (() => void) | undefined;
  /** The player looks at the map that is being shown again: for the fight after its preparation, or for the next one. */
  private isSeen = false;

  static init() {
    GameMap.combat = new GameMap();
    CombatManager.gameMap = GameMap.combat;
  }

  private constructor() {
    super();
    this.name = 'gameMap';
    this.aoi = true;
  }

  /**
   * Opens a map, behind the loading screen if it has to load. Without a callback the server is told that the player has
   * arrived.
   */
  show({ sceneID, sceneType, id, sceneName }: FightPlace['scene'], onShown?: () => void) {
    const isAtHand = this.isAtHand(id);
    this.isSeen = isAtHand && this.parent !== null;
    if (!isAtHand) panels.SceneLoading.open('正在进入场景...', true);
    this.onShowCall = onShown;
    this.open(sceneID, sceneType, id, sceneName);
    this.appear();
  }

  // The course of a fight

  /**
   * Looks at where heroes are to be placed, at `fightY` once the fight begins. The area is the left, upper, right and
   * lower edge of where they can stand.
   */
  combatReady(x: number, y: number, fightY = 0, area?: readonly number[]) {
    this.clear();
    this.watch(x, y);
    this.cy = fightY || y;
    this.zoom(this.mapScale + NEARER, READY_WAIT);
    this.addChildAt(CombatObj.layer, OBJECTS);
    if (area) this.markArea(area);
    CombatObj.layer.alpha = 1;
    this.showCombatArea = false;
    this.state = State.COMBAT;
    panels.SceneLoading.hide();
  }

  /** The next team comes in the same place. */
  combatNext() {
    this.combatReady(this.tx, this.ty);
  }

  combatStart(units: readonly CombatObjInfo[]) {
    CombatObj.clear();
    CombatObj.createRoles(units);
    this.showCombatArea = false;
    this.lookOn();
  }

  combatEnd() {
    CombatObj.layer.removeSelf();
  }

  set showCombatArea(visible: boolean) {
    CombatObj.floorLayer.visible = visible;
  }

  // What happens to the view

  /** Changes the look of the map, not of who stands on it. */
  setFilter(filters: readonly ColorMatrix[] | null = null) {
    for (const layer of this.mapLayers) layer.filters = filters;
  }

  shakeX(amplitude: number, count: number) {
    this.shake(['x'], amplitude, count);
  }

  shakeY(amplitude: number, count: number) {
    this.shake(['y'], amplitude, count);
  }

  shakeXY(amplitude: number, count: number) {
    this.shake(['x', 'y'], amplitude, count);
  }

  /** Whoever waited for an earlier map is not called any more. */
  clearTimer() {
    this.onShowCall = () => {};
    this.setFilter();
    tweens.stop(this);
    if (this.config) this.watch(this.tx, this.ty);
  }

  // In sight and out of it

  /** The fight goes on unseen. */
  toggle() {
    this.vanish();
    this.combatEnd();
  }

  /** The map may be closed since another fight, or may never have been open if this one has begun unseen. */
  resume(place = this.lastPlace) {
    if (place) {
      this.show(place.scene, () => {
        this.combatReady(place.x, place.y, place.y1);
        this.lookOn();
      });
      return;
    }
    this.appear();
    if (CombatObj.layer.parent !== this) this.addChildAt(CombatObj.layer, OBJECTS);
  }

  hidden() {
    this.vanish();
    this.close();
  }

  override update() {
    super.update();
    if (this.state === State.COMBAT) CombatObj.update();
  }

  protected override init() {
    const { bgList, middleList, tileList, frontList, scale, roleScale } = this.config!;
    this.initLayer(this.bgLayer, bgList);
    this.initLayer(this.middleLayer, middleList);
    this.initLayer(this.tileLayer, tileList);
    this.initLayer(this.frontLayer, frontList);
    this.mapScale = scale;
    Global.sceneScale = roleScale;
    this.area?.dispose();
    this.area = CombatObj.floorLayer.addChild(new EffectActor());
    this.area.autoClear = false;
    this.area.loadBody('$area1');
  }

  protected override onShow() {
    this.aoi = this.sceneID !== OVERVIEW_SCENE;
    for (const layer of this.mapLayers) this.showLayer(layer);
    this.spBg?.destroy();
    this.spBg = this.config!.folder === TOWER_FOLDER ? this.bgLayer.addChildAt(new TowerStrip(), 0) : undefined;
    for (const layer of [this.middleLayer, this.tileLayer, CombatObj.layer, this.frontLayer]) layer.y = Global.py;
  }

  protected override onEntered() {
    const { onShowCall, x, y, scaleX } = this;
    this.onShowCall = undefined;
    if (onShowCall) onShowCall();
    else MsgSender.CG_ENTER_SCENE_OK(this.sceneID);
    // The view moves on from where it is.
    if (this.isSeen) {
      this.setPos(x, y).setScale(scaleX);
      this.onCamera();
    }
    // Nobody may be left to do it.
    panels.SceneLoading.hide();
  }

  protected override onCamera() {
    this.bgLayer.x = -BACKGROUND_LAG * this.x;
    this.middleLayer.x = -MIDDLE_LAG * this.x;
  }

  protected override onClose() {
    this.clear();
    timers.clearAll(this);
    tweens.stop(this);
    this.area?.disable();
  }

  private get mapLayers() {
    return [this.bgLayer, this.middleLayer, this.tileLayer, this.frontLayer];
  }

  get isAwaited() {
    return this.isOpen && !this.hasEntered;
  }

  get lastPlace(): FightPlace | undefined {
    if (this.isOpen || !this.config) return undefined;
    const { sceneID, type: sceneType, id, sceneName, tx: x, ty: y, cy: y1 } = this;
    return { scene: { sceneID, sceneType, id, sceneName }, x, y, y1 };
  }

  /** All of the fight is to be seen. */
  private lookOn() {
    this.watch(this.tx, this.cy);
    this.zoom(this.mapScale, 0);
  }

  private appear() {
    this.visible = true;
    Global.uiLayer.addChild(this);
    PanelManager.setTop(this);
  }

  private vanish() {
    PanelManager.close(this);
    this.removeSelf();
  }

  private clear() {
    if (this.state === State.COMBAT) this.combatEnd();
    this.state = State.NOTHING;
  }

  private zoom(scale: number, delay: number) {
    // A blow may have shaken the view meanwhile.
    this.cameraScale(0, scale, delay, ZOOM_MS, () => this.watch(this.tx, this.ty));
  }

  private markArea([, top, right, bottom]: readonly number[]) {
    const { area } = this;
    if (!area) return;
    area.loadBody(MARKER.body);
    area.setPos(right + MARKER.right, top - MARKER.above);
    area.scaleY = (bottom - top) / MARKER.height;
    area.play(0, true);
  }

  private shake(axes: readonly Axis[], amplitude: number, count: number) {
    jolt(this, axes, amplitude, count, () => this.watch(this.tx, this.ty));
  }
}

GameMap.init();

/** A new player doesn't find the fight of the one before. */
onFreshLogin(() => {
  GameMap.combat.hidden();
  CombatObj.clear();
});

register({ GameMap: { getInstance: () => GameMap.combat } });

declare module '../../core/panel' {
  interface Panels {
    GameMap: GameMap;
  }
}
