import { guarded } from './guard';
import { Keyboard } from './keyboard';
import { composes, type EntryLook, type EntryOptions, fillField, placeField, type TextEntry } from './textEntry';

/**
 * What the client needs of the page it runs in. The only file that names `document` and `window`: app shells and
 * mini-game runtimes may have neither, and then every member does nothing or gives its plain default.
 */

export type Canvas = HTMLCanvasElement | OffscreenCanvas;

/**
 * "leave": the pointer has left the canvas; "cancel": the system has taken the touch away; "finger": another finger has
 * come down while the first one is still there.
 */
export type PointerKind = 'down' | 'move' | 'up' | 'leave' | 'cancel' | 'finger';

export interface Key {
  /** The key's place on the keyboard: "Enter", "ArrowUp", "KeyI". */
  code: string;
  ctrl: boolean;
  /** The key goes into a text field. */
  typing: boolean;
}

type Stop = () => void;

const page = typeof document === 'object' ? document : undefined;
const view = typeof window === 'object' ? window : undefined;

/** On any screen; small ones have more, up to so many over their width: beyond it they cost time and show nothing. */
const PIXELS_PER_POINT = 2;
const MOST_PIXELS = 1200;

/** Calls the listeners in the order in which they came. */
class Signal {
  private readonly listeners = new Set<() => void>();

  add(listener: () => void): Stop {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }

  send() {
    for (const listener of this.listeners) guarded(listener);
  }
}

class Host {
  readonly hasPage = page !== undefined;
  /** The object that carries what the page and the client offer each other. */
  readonly global: Record<string, unknown> = globalThis as unknown as Record<string, unknown>;
  readonly userAgent: string = globalThis.navigator?.userAgent ?? '';
  /** In pixels of the screen. */
  screenWidth = 720;
  screenHeight = 1280;

  private canvas: HTMLCanvasElement | undefined;
  private readonly keyboard = new Keyboard(() => {
    // Some browsers leave the page where they have pushed it for the keyboard.
    view?.scrollTo(0, 0);
    this.fit();
  });
  private readonly resized = new Signal();
  private readonly visibilityChanged = new Signal();
  private readonly focusChanged = new Signal();

  constructor() {
    this.fit();
    view?.addEventListener?.('resize', () => this.fit());
    view?.addEventListener?.('focus', () => this.focusChanged.send());
    view?.addEventListener?.('blur', () => this.focusChanged.send());
    page?.addEventListener?.('visibilitychange', () => {
      this.visibilityChanged.send();
      this.focusChanged.send();
    });
  }

  /** 1 Android, 2 iOS, 0 any other. */
  get system(): 0 | 1 | 2 {
    if (/android/i.test(this.userAgent)) return 1;
    return /iphone|ipad|ipod/i.test(this.userAgent) ? 2 : 0;
  }

  get visible() {
    return page?.visibilityState !== 'hidden';
  }

  /** False also while the player works in another window. */
  get focused() {
    return this.visible && (page?.hasFocus?.() ?? true);
  }

  onVisibility(listener: () => void) {
    return this.visibilityChanged.add(listener);
  }

  onFocus(listener: () => void) {
    return this.focusChanged.add(listener);
  }

  onResize(listener: () => void) {
    return this.resized.add(listener);
  }

  /** Calls back for every displayed frame with its time in ms; not while the page is hidden. */
  everyFrame(listener: (stamp: number) => void) {
    if (typeof requestAnimationFrame !== 'function') return;
    const next = (stamp: number) => {
      requestAnimationFrame(next);
      if (this.visible) listener(stamp);
    };
    requestAnimationFrame(next);
  }

  createCanvas(width: number, height: number): Canvas {
    if (!page) return new OffscreenCanvas(width, height);
    const canvas = page.createElement('canvas');
    canvas.width = width;
    canvas.height = height;
    return canvas;
  }

  /** The canvas that fills the page. */
  mainCanvas(): Canvas {
    if (!page) return this.createCanvas(this.screenWidth, this.screenHeight);
    if (!this.canvas) {
      this.canvas = page.createElement('canvas');
      this.canvas.style.cssText =
        'position:fixed;left:0;top:0;width:100%;height:100%;touch-action:none;user-select:none;-webkit-user-select:none';
      this.canvas.addEventListener('contextmenu', (event) => event.preventDefault());
      // After a touch browsers press there with a mouse, too, which would take the focus from the field that it has opened.
      this.canvas.addEventListener('mousedown', (event) => this.keyboard.isUsed && event.preventDefault());
      page.body.append(this.canvas);
      // What `page.css` says to players who see no picture.
      page.body.classList.add('late');
    }
    return this.canvas;
  }

  /** The first finger or the main mouse button on the canvas, in pixels of the screen. Of others, only that they come. */
  onPointer(canvas: Canvas, listener: (kind: PointerKind, x: number, y: number) => void) {
    if (!page || !(canvas instanceof HTMLCanvasElement)) return;
    const send = (kind: PointerKind) => (event: PointerEvent) => {
      if (event.button > 0 || (!event.isPrimary && kind !== 'down')) return;
      if (kind === 'down' && this.keyboard.hasJustGone) return;
      if (event.isPrimary && kind === 'down') this.keyboard.isHeld = true;
      const area = canvas.getBoundingClientRect();
      const scale = this.screenWidth / (area.width || 1);
      listener(
        event.isPrimary ? kind : 'finger',
        (event.clientX - area.left) * scale,
        (event.clientY - area.top) * scale,
      );
      if (!event.isPrimary || kind === 'down' || kind === 'move') return;
      this.keyboard.release();
      this.fit();
    };
    canvas.addEventListener('pointerdown', send('down'));
    canvas.addEventListener('pointermove', send('move'));
    canvas.addEventListener('pointerup', send('up'));
    canvas.addEventListener('pointerleave', send('leave'));
    canvas.addEventListener('pointercancel', send('cancel'));
  }

  /** Keys that an input method uses to compose a word are not passed on. */
  onKey(listener: (kind: 'down' | 'up', key: Key) => void) {
    const send = (kind: 'down' | 'up') => (event: KeyboardEvent) => {
      if (composes(event)) return;
      const typing = event.target instanceof HTMLElement && event.target.matches('input, textarea');
      // Keyboards on the screen have no places.
      listener(kind, { code: event.code || event.key, ctrl: event.ctrlKey, typing });
    };
    view?.addEventListener?.('keydown', send('down'));
    view?.addEventListener?.('keyup', send('up'));
  }

  /** Runs at the end of every touch and at every key, when browsers allow what they otherwise forbid, such as sound. */
  onGesture(listener: () => void): Stop {
    const types = ['pointerup', 'keydown'];
    for (const type of types) view?.addEventListener?.(type, listener, true);
    return () => {
      for (const type of types) view?.removeEventListener?.(type, listener, true);
    };
  }

  /** Lets the player type, where there is a page for it. One entry is open at a time: a new one closes the one before. */
  openTextEntry(look: EntryLook, options: EntryOptions): TextEntry {
    if (!page) return { text: options.text, place() {}, close() {} };
    const { keyboard } = this;
    const field = page.createElement(options.multiline ? 'textarea' : 'input');
    const place = (next: EntryLook) => {
      keyboard.liftAbove(this.screenHeight - (next.isTurned ? next.y : next.y + next.height));
      this.placeCanvas();
      placeField(field, { ...next, y: next.y - keyboard.lift }, this.pixelsPerPoint);
    };
    const end = () => {
      if (!field.isConnected) return;
      field.remove();
      keyboard.leave(field);
      options.onClose();
    };
    fillField(field, options);
    place(look);
    field.addEventListener('blur', end);
    page.body.append(field);
    keyboard.use(field);
    field.focus({ preventScroll: true });
    return {
      get text() {
        return field.value;
      },
      set text(text) {
        if (text !== field.value) field.value = text;
      },
      place,
      close: () => {
        field.style.opacity = '0';
        keyboard.dismiss(() => {
          field.blur();
          // No event tells of it while the player works in another window.
          end();
        });
      },
    };
  }

  /** Puts the text on the clipboard; only from within the player's own touch. False where that fails. */
  copy(text: string) {
    if (!page) return false;
    const before = page.activeElement;
    const field = page.createElement('textarea');
    field.value = text;
    field.readOnly = true;
    field.style.cssText = 'position:fixed;left:-9999px;top:0;font-size:16px';
    page.body.append(field);
    field.select();
    field.setSelectionRange(0, text.length);
    try {
      return page.execCommand('copy');
    } catch {
      return false;
    } finally {
      field.remove();
      if (before instanceof HTMLElement && before !== page.body) before.focus({ preventScroll: true });
    }
  }

  /** Opens a web page beside the game. Any other kind of address is refused. */
  openLink(address: string) {
    if (!view?.open || !/^https?:\/\//i.test(address)) return false;
    view.open(address, '_blank', 'noopener');
    return true;
  }

  /** Starts the page anew; false where there is none. */
  reload() {
    view?.location?.reload();
    return Boolean(view?.location);
  }

  /**
   * Starts the page anew for a file of its build that is missing: a newer one has taken its place. Once for each file, which
   * the page's history remembers until the player goes elsewhere. False where that can't help.
   */
  reloadFor(missing: string) {
    const { history } = view ?? {};
    if (!history?.replaceState || history.state?.[missing]) return false;
    history.replaceState({ ...history.state, [missing]: true }, '');
    return this.reload();
  }

  /** Resolves when the face can draw the text, and also when it can't be had. */
  async loadFont(font: string, text: string) {
    await page?.fonts?.load(font, text).catch(() => {});
  }

  /** False while a face that the page brings for the text has yet to come. */
  hasFont(font: string, text: string) {
    return page?.fonts?.check(font, text) ?? true;
  }

  /** The page is no wider than the device is when held upright; in a split screen it may still be wider than high. */
  get isNarrow() {
    return (view?.innerWidth ?? Number.POSITIVE_INFINITY) <= this.shortSide;
  }

  /** Of the device, in points; 0 where nobody knows. */
  private get shortSide() {
    const { width = 0, height = 0 } = view?.screen ?? {};
    return Math.min(width, height);
  }

  private get pixelsPerPoint() {
    const most = MOST_PIXELS / (this.shortSide || MOST_PIXELS);
    return Math.min(view?.devicePixelRatio || 1, Math.max(PIXELS_PER_POINT, most));
  }

  /** Lays the game into the page as that is now. */
  private fit() {
    if (!view?.innerWidth || this.keyboard.isHeld) return;
    const width = Math.round(view.innerWidth * this.pixelsPerPoint);
    const height = Math.round(view.innerHeight * this.pixelsPerPoint);
    const isCovered = this.keyboard.takes(width === this.screenWidth ? this.screenHeight - height : 0);
    this.placeCanvas();
    if (isCovered || (width === this.screenWidth && height === this.screenHeight)) return;
    this.screenWidth = width;
    this.screenHeight = height;
    this.resized.send();
  }

  private placeCanvas() {
    if (!this.canvas) return;
    const { height, lift } = this.keyboard;
    this.canvas.style.height = `calc(100% + ${height / this.pixelsPerPoint}px)`;
    this.canvas.style.top = `${-lift / this.pixelsPerPoint}px`;
  }
}

export const host = new Host();
