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
  /** What the player sees in it, also the word that he is at. */
  text: string;
  place(look: EntryLook): void;
  close(): void;
}

export type Field = HTMLInputElement | HTMLTextAreaElement;

/** An input method uses the key to compose a word. Of the last one some browsers say so only by this old number. */
export const composes = (key: KeyboardEvent) => key.keyCode === 229;

/** Gives a field its text and its listeners. */
export function fillField(field: Field, options: EntryOptions) {
  field.value = options.text;
  field.placeholder = options.prompt ?? '';
  if (options.maxChars) field.maxLength = options.maxChars;
  if (options.digits) field.inputMode = 'numeric';
  const changed = () => options.onInput(field.value);
  // A handler may rewrite the text, which would break a word that is still being composed.
  field.addEventListener('input', (event) => (event as InputEvent).isComposing || changed());
  field.addEventListener('compositionend', changed);
  field.addEventListener('keydown', (event) => {
    const key = event as KeyboardEvent;
    if (key.key === 'Enter' && !composes(key)) options.onEnter?.();
  });
}

/** Lays a field over the game; `scale` are the pixels of the screen to one of the page's points. */
export function placeField(field: Field, look: EntryLook, scale: number) {
  const points = (pixels: number) => `${pixels / scale}px`;
  Object.assign(field.style, {
    position: 'fixed',
    left: points(look.x),
    top: points(look.y),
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
