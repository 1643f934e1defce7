import { guarded } from '../../engine/guard';
import type { Node } from '../../engine/node';
import { asPartOf, presses } from '../../engine/presses';
import { askForLostPictures } from '../../engine/skin';
import { stage } from '../../engine/stage';
import { noteRepeated, requestsOf } from '../../net/requests';
import { Global } from '../Global';
import { PopupQueue } from './PopupQueue';

/** What takes part in covering: a panel or a map scene. */
export interface Screen extends Node {
  readonly isFull: boolean;
  /** Full, but there is not yet all of it to be seen: it covers nothing. */
  readonly isBare?: boolean;
  /** It has something to show; before that no hook runs. */
  readonly isReady: boolean;
  readonly closeRefresh?: boolean;
  isScene?(): boolean;
  /** Shown again, or asked to draw itself anew. */
  onRefresh(): void;
  /** Seen again, after `onRefresh`. */
  catchUp?(): void;
  /** Covered by a full screen above it. */
  onHide?(): void;
  /** It was seen until now. */
  onCovered?(): void;
  onResize(): void;
  /** A map scene: the server has taken up the connection again. */
  onReconnect?(): void;
  close(): void;
  directClose?(): void;
}

/** An entry of this name stays seen whatever opens, and covers nothing. */
export const NEVER_COVERED = 'noHide';

/** A page stands on paper until its background comes, or if that can't be had. */
const PAPER = 0xd8ccb2;
const BLACK = 0;

/** Knows what is open and lets full screens hide what lies beneath them. */
export class PanelManager {
  /** Topmost last. */
  static openList: Screen[] = [];
  /** A new login is closing everything. */
  static isClear = false;

  static init() {
    Global.uiroot.name = 'uiroot';
    Global.uiLayer.name = 'ui';
    Global.topLayer.name = 'top';
    Global.uiroot.addChild(Global.uiLayer);
    Global.uiroot.addChild(Global.topLayer);
    Global.uiroot.addChild(Global.blackBars);
    stage.addChild(Global.uiroot);
    stage.on('screen', PanelManager.onResize);
  }

  static open(entry: Screen) {
    if (!PanelManager.openList.includes(entry)) {
      entry.visible = true;
      PanelManager.openList.push(entry);
    }
    if (entry.isFull && entry.isScene?.()) PanelManager.checkFull();
  }

  static close(entry: Screen) {
    const { openList } = PanelManager;
    const beneath =
      entry.isReady && entry.isBare ? openList.slice(0, openList.indexOf(entry)).filter(({ visible }) => visible) : [];
    PanelManager.directClose(entry);
    if (entry.isFull && !PanelManager.isClear) PanelManager.checkFull();
    if (entry.closeRefresh) PanelManager.checkRefresh();
    // They were to be hidden as soon as it was whole: the player comes back to them all the same.
    else if (!PanelManager.isClear) for (const other of beneath.reverse()) PanelManager.tell(other, 'onRefresh');
  }

  static directClose(entry: Screen) {
    PanelManager.openList = PanelManager.openList.filter((other) => other !== entry);
  }

  static getPanelByName(name: string): Screen | undefined {
    return name ? PanelManager.fromTop().find((entry) => entry.name === name) : undefined;
  }

  static getMenuByName(): Screen | null {
    return PanelManager.fromTop().find((entry) => entry.childByName('__menu__')) ?? null;
  }

  /** Hides what lies beneath the topmost full screen and shows the rest. */
  static checkFull() {
    let covered = false;
    stage.ground = BLACK;
    for (const entry of PanelManager.fromTop()) {
      if (entry.name === NEVER_COVERED) continue;
      if (!entry.visible && !covered) PanelManager.tell(entry, 'onRefresh');
      if (entry.visible && covered) entry.onCovered?.();
      entry.visible = !covered;
      PanelManager.tell(entry, covered ? 'onHide' : 'catchUp');
      if (covered || !entry.isFull || entry.isBare) continue;
      covered = true;
      if (!entry.isScene?.()) stage.ground = PAPER;
    }
    PopupQueue.ins.onCovering(PanelManager.liesBeneathScene);
    askForLostPictures();
  }

  /** Closes every panel; the map scenes come into sight. */
  static closeFull() {
    stage.ground = BLACK;
    for (const entry of PanelManager.fromTop()) {
      if (entry.isScene?.()) entry.visible = true;
      else if (entry.name !== NEVER_COVERED) entry.directClose?.();
    }
  }

  static isTop(entry: Screen) {
    return PanelManager.fromTop().find((other) => other.visible) === entry;
  }

  /** Puts an entry above the others as far as covering goes; the layers keep their order. */
  static setTop(entry: Screen) {
    PanelManager.directClose(entry);
    PanelManager.openList.push(entry);
    if ((entry.isFull || !entry.visible) && !PanelManager.isClear) PanelManager.checkFull();
  }

  /** Puts an entry right above the city, and beneath all others. */
  static setBottom(entry: Screen) {
    // The battle stage lies among the panels, and may have come before the city.
    const city = PanelManager.openList.find((one) => one.isScene?.() && one.parent !== Global.uiLayer);
    const others = PanelManager.openList.filter((one) => one !== city && one !== entry);
    PanelManager.openList = [...(city ? [city] : []), entry, ...others];
    if (others.some(({ isFull, isBare, visible }) => (isFull && !isBare) || !visible)) PanelManager.checkFull();
  }

  static checkRefresh() {
    for (const entry of PanelManager.openList.slice()) if (entry.visible) PanelManager.tell(entry, 'onRefresh');
  }

  /** A new login: panels close, map scenes are taken from the display. */
  static clear() {
    PanelManager.isClear = true;
    stage.ground = BLACK;
    for (const entry of PanelManager.fromTop()) {
      if (entry.isScene?.()) {
        PanelManager.close(entry);
        entry.removeSelf();
      } else guarded(() => entry.close());
    }
    PanelManager.isClear = false;
  }

  static onResize() {
    for (const entry of PanelManager.openList.slice()) PanelManager.tell(entry, 'onResize');
  }

  static onReconnect() {
    askForLostPictures();
    for (const entry of PanelManager.openList.slice()) PanelManager.tell(entry, 'onReconnect');
  }

  /** A fault in one screen leaves the others, and whoever opens or closes, as they should be. */
  private static tell(entry: Screen, hook: 'onRefresh' | 'catchUp' | 'onHide' | 'onResize' | 'onReconnect') {
    // What it asks by itself is no press of the player's, and takes back nothing that he has chosen.
    const run = () => asPartOf(presses.current, () => entry[hook]?.());
    // The city comes back with what has waited for it, such as adverts that are still to be asked for.
    if (entry.isReady) guarded(() => (entry.isScene?.() ? run() : noteRepeated(requestsOf(run))));
  }

  /** Only the battle stage comes to lie above panels; the maps of places are there before them. */
  private static liesBeneathScene(entry: object) {
    const { openList } = PanelManager;
    return openList.slice(openList.indexOf(entry as Screen)).some((above) => above.isScene?.());
  }

  private static fromTop() {
    return PanelManager.openList.slice().reverse();
  }
}
