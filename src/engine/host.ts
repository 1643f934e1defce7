import { guarded } from './guard';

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

/** Where a text entry lies, in pixels of the screen, and how its text looks. */
export interface EntryLook {
  x: number;
  y: number;
  /** Its lines run upwards, with the picture of a phone that lies on its side. */
  isTurned?: boolean;
  width: number;
  height: number;
  font: string;
  fontSize: number;
  lineHeight: number;
  color: string;
  bold?: boolean;
  align?: 'left' | 'center' | 'right';
}

export interface EntryOptions {
  text: string;
  /** Shows until the player has typed something. */
  prompt?: string;
  multiline?: boolean;
  /** 0 for any length. */
  maxChars?: number;
  /** Offers the keyboard for digits. */
  digits?: boolean;
  /** Every change by the player, once a word of an input method is complete. */
  onInput(text: string): void;
  onEnter?(): void;
  /** The player has finished; the entry is gone. */
  onClose(): void;
}

/** A field of the page's own over the canvas: only such a field brings up a phone's keyboard. */
export interface TextEntry {
  text: string;
  place(look: EntryLook): void;
  close(): void;
}

/** Asks the player for a text where there is no page to lay a field on. No answer: cancelled. */
export type TextPrompt = (options: EntryOptions, answer: (text?: string) => void) => void;

type Stop = () => void;

const page = typeof document === 'object' ? document : undefined;
const view = typeof window === 'object' ? window : undefined;

/** On any screen; small ones have more, up to so many over their width: beyond it they cost time and show nothing. */
const PIXELS_PER_POINT = 2;
const MOST_PIXELS = 1200;

/** In ms, how long a phone's keyboard takes to go once nobody types any more. */
const KEYBOARD_MS = 1000;
/** In pixels, how far above the keyboard a text is written. */
const ABOVE_KEYBOARD = 20;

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
  /** Set by runtimes without a page, so that players can type there. */
  textPrompt: TextPrompt | undefined;

  private canvas: HTMLCanvasElement | undefined;
  private entry: HTMLInputElement | HTMLTextAreaElement | undefined;
  /** Runs while the keyboard may still be there, though nobody types any more. */
  private keyboardEnds: ReturnType<typeof setTimeout> | undefined;
  /** In pixels: less than the screen's while a keyboard takes the lower part of the page. */
  private pageHeight = 1280;
  /** How far the game is pushed up for the text above the keyboard. */
  private lift = 0;
  /** A finger is on the game: what it presses must not move away beneath it, as the keyboard goes. */
  private isHeld = false;
  private readonly resized = new Signal();
  private readonly visibilityChanged = new Signal();
  private readonly focusChanged = new Signal();

  constructor() {
    this.measureScreen();
    view?.addEventListener?.('resize', () => this.measureScreen());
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
      this.canvas.addEventListener('mousedown', (event) => this.entry && event.preventDefault());
      page.body.append(this.canvas);
    }
    return this.canvas;
  }

  /** The first finger or the main mouse button on the canvas, in pixels of the screen. Of others, only that they come. */
  onPointer(canvas: Canvas, listener: (kind: PointerKind, x: number, y: number) => void) {
    if (!page || !(canvas instanceof HTMLCanvasElement)) return;
    const send = (kind: PointerKind) => (event: PointerEvent) => {
      if (event.button > 0 || (!event.isPrimary && kind !== 'down')) return;
      if (event.isPrimary && kind !== 'move') this.isHeld = kind === 'down';
      const area = canvas.getBoundingClientRect();
      const scale = this.screenWidth / (area.width || 1);
      listener(
        event.isPrimary ? kind : 'finger',
        (event.clientX - area.left) * scale,
        (event.clientY - area.top) * scale,
      );
      if (this.keyboardEnds) this.settle();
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
      if (event.isComposing) return;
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

  /** Lets the player type. One entry is open at a time: a new one closes the one before. */
  openTextEntry(look: EntryLook, options: EntryOptions): TextEntry {
    this.entry?.blur();
    if (!page) return this.promptForText(options);
    const field = page.createElement(options.multiline ? 'textarea' : 'input');
    this.entry = field;
    field.value = options.text;
    field.placeholder = options.prompt ?? '';
    if (options.maxChars) field.maxLength = options.maxChars;
    if (options.digits) field.inputMode = 'numeric';
    this.placeEntry(field, look);
    this.listenToEntry(field, options);
    page.body.append(field);
    field.focus({ preventScroll: true });
    return {
      get text() {
        return field.value;
      },
      set text(text) {
        if (text !== field.value) field.value = text;
      },
      place: (next) => this.placeEntry(field, next),
      close: () => field.blur(),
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

  private get pixelsPerPoint() {
    const { width = 0, height = 0 } = view?.screen ?? {};
    const most = MOST_PIXELS / (Math.min(width, height) || MOST_PIXELS);
    return Math.min(view?.devicePixelRatio || 1, Math.max(PIXELS_PER_POINT, most));
  }

  private measureScreen() {
    if (!view?.innerWidth) return;
    const width = Math.round(view.innerWidth * this.pixelsPerPoint);
    const height = Math.round(view.innerHeight * this.pixelsPerPoint);
    this.pageHeight = height;
    const isBeneathKeyboard = this.entry || (this.keyboardEnds && (height < this.screenHeight || this.isHeld));
    if (isBeneathKeyboard && width === this.screenWidth) return this.placeCanvas(height < this.screenHeight);
    this.lift = 0;
    this.placeCanvas(false);
    if (width === this.screenWidth && height === this.screenHeight) return;
    this.screenWidth = width;
    this.screenHeight = height;
    this.resized.send();
  }

  /** A phone's keyboard may take the lower half of the page: the game stays as it is beneath it. */
  private placeCanvas(isBeneathKeyboard: boolean) {
    if (!this.canvas) return;
    const { style } = this.canvas;
    style.height = isBeneathKeyboard ? `${this.screenHeight / this.pixelsPerPoint}px` : '100%';
    style.top = `${-this.lift / this.pixelsPerPoint}px`;
  }

  /** What the player writes must not lie behind the keyboard. */
  private liftAbove(look: EntryLook) {
    const bottom = look.isTurned ? look.y : look.y + look.height;
    const isBeneathKeyboard = this.pageHeight < this.screenHeight;
    const lift = isBeneathKeyboard ? Math.max(0, bottom + ABOVE_KEYBOARD - this.pageHeight) : 0;
    if (lift === this.lift) return;
    this.lift = lift;
    this.placeCanvas(isBeneathKeyboard);
  }

  private placeEntry(field: HTMLElement, look: EntryLook) {
    this.liftAbove(look);
    const points = (pixels: number) => `${pixels / this.pixelsPerPoint}px`;
    Object.assign(field.style, {
      position: 'fixed',
      left: points(look.x),
      top: points(look.y - this.lift),
      width: points(look.width),
      height: points(look.height),
      transformOrigin: '0 0',
      transform: look.isTurned ? 'rotate(-90deg)' : 'none',
      fontFamily: look.font,
      fontSize: points(look.fontSize),
      lineHeight: points(look.lineHeight),
      fontWeight: look.bold ? 'bold' : 'normal',
      textAlign: look.align ?? 'left',
      color: look.color,
      margin: '0',
      padding: '0',
      border: '0',
      outline: 'none',
      background: 'transparent',
      resize: 'none',
    });
  }

  private listenToEntry(field: HTMLInputElement | HTMLTextAreaElement, options: EntryOptions) {
    const changed = () => options.onInput(field.value);
    // A handler may rewrite the text, which would break a word that is still being composed.
    field.addEventListener('input', (event) => (event as InputEvent).isComposing || changed());
    field.addEventListener('compositionend', changed);
    field.addEventListener('keydown', (event) => {
      const key = event as KeyboardEvent;
      if (key.key === 'Enter' && !key.isComposing) options.onEnter?.();
    });
    field.addEventListener('blur', () => {
      if (this.entry === field) this.entry = undefined;
      field.remove();
      this.awaitKeyboard();
      options.onClose();
    });
  }

  /** The page is measured once the keyboard has gone, or at the latest after a while. */
  private awaitKeyboard() {
    clearTimeout(this.keyboardEnds);
    this.keyboardEnds = setTimeout(() => {
      this.keyboardEnds = undefined;
      this.isHeld = false;
      this.settle();
    }, KEYBOARD_MS);
    this.settle();
  }

  /** Brings the page back to where it was before the keyboard came. */
  private settle() {
    if (this.isHeld) return;
    view?.scrollTo(0, 0);
    this.measureScreen();
  }

  private promptForText(options: EntryOptions): TextEntry {
    const entry = { text: options.text, place: () => {}, close: () => {} };
    this.textPrompt?.(options, (text) => {
      if (text !== undefined) options.onInput((entry.text = text));
      options.onClose();
    });
    return entry;
  }
}

export const host = new Host();
