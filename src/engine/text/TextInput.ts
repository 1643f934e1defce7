import { frame } from '../frame';
import { Rect } from '../geometry';
import { host } from '../host';
import { installed } from '../install';
import { stage } from '../stage';
import type { EntryLook, TextEntry } from '../textEntry';
import { Label } from './Label';
import { lineHeightOf } from './layout';
import { type Run, textRuns } from './runs';

/**
 * A line or a few that the player can write. It is a label until it has the focus; then a field of the host lies over
 * it. Raises "focus" and "blur", and "change" at every edit of the player's; its handlers may rewrite the text.
 */
export class TextInput extends Label {
  /** The most characters the player can write; 0 for any number. */
  maxChars = 0;
  /** The characters allowed, as within the brackets of a pattern: "0-9". */
  restrict = '';
  /** The enter key is somebody else's, as in a chat, and the player goes on writing; elsewhere it ends that, and the keyboard goes. */
  keepsFocus = false;

  private promptText = '';
  private promptTint = '#8c8c8c';
  private canEdit = true;
  private hasLines = false;
  private entry: TextEntry | undefined;
  private stopFollowing: (() => void) | undefined;

  constructor() {
    super();
    this.valign = 'middle';
    this.on('click', this.open, this);
  }

  /** While the player writes, what he sees in the field, also the word that he is at. */
  override get text(): string {
    return this.entry ? this.allowed(this.entry.text) : super.text;
  }
  override set text(text: string | number) {
    super.text = text;
    if (this.entry) this.entry.text = super.text;
  }

  /** Shown while there is no text. */
  get prompt() {
    return this.promptText;
  }
  set prompt(prompt: string) {
    this.promptText = prompt;
    this.textChanged();
  }

  get promptColor() {
    return this.promptTint;
  }
  set promptColor(color: string) {
    this.promptTint = color;
    this.textChanged();
  }

  get multiline() {
    return this.hasLines;
  }
  set multiline(multiline: boolean) {
    this.hasLines = multiline;
    this.wordWrap = multiline;
    this.valign = multiline ? 'top' : 'middle';
  }

  get editable() {
    return this.canEdit;
  }
  set editable(editable: boolean) {
    this.canEdit = editable;
    if (!editable) this.focus = false;
  }

  get hasFocus() {
    return this.entry !== undefined;
  }

  get focus() {
    return this.hasFocus;
  }
  set focus(focus: boolean) {
    if (focus) this.open();
    else this.close();
  }

  protected override readRuns(): Run[] {
    // Not what is still being written: nobody hears of a word that is given up.
    const written = super.text;
    if (written || !this.prompt) return textRuns(written, this.look);
    return textRuns(installed.translate(this.prompt), { ...this.look, color: this.promptColor });
  }

  /** What is too long for the field is not seen. */
  protected override onSized() {
    super.onSized();
    const { width, height } = this;
    this.clip = this.multiline ? new Rect(0, 0, width, height) : new Rect(0, -height, width, 3 * height);
  }

  protected override onLeave() {
    super.onLeave();
    this.close();
  }

  private open() {
    if (this.entry || !this.editable || !this.onStage) return;
    const entry = host.openTextEntry(this.entryLook(), {
      text: this.text,
      prompt: installed.translate(this.prompt),
      multiline: this.multiline,
      maxChars: this.maxChars,
      digits: this.restrict === '0-9',
      onInput: (text) => frame.post(() => this.entry === entry && this.take(text)),
      onEnter: () => this.multiline || this.keepsFocus || this.close(),
      onClose: () => frame.post(() => this.entry === entry && this.finish()),
    });
    this.entry = entry;
    this.textVisible = false;
    // A fight or a page that comes by itself may hide it: the field and the keyboard would lie over that.
    this.stopFollowing = frame.on('update', () => (this.inSight ? entry.place(this.entryLook()) : this.close()));
    // Before the pressed node hears of it: a button finds the text as "blur" has left it.
    stage.on('capture:down', this.finish, this);
    frame.post(() => this.emit('focus'));
  }

  private close() {
    if (this.entry) frame.post(() => this.emit('blur'));
    this.end();
  }

  /** The player has turned to something else. */
  private finish() {
    this.end();
    this.emit('blur');
  }

  private end() {
    const { entry, text } = this;
    if (!entry) return;
    this.entry = undefined;
    this.stopFollowing?.();
    stage.off('capture:down', this.finish, this);
    this.textVisible = true;
    entry.close();
    if (text !== this.text) this.take(text);
  }

  private take(typed: string) {
    const text = this.allowed(typed);
    // The field may be further by now, in the middle of a word: it is written to only where it holds too much.
    if (text === typed) super.text = text;
    else this.text = text;
    this.emit('change', text);
  }

  private allowed(text: string) {
    const lines = this.multiline ? text : text.replace(/[\r\n]/g, '');
    const characters = this.restrict ? lines.replace(new RegExp(`[^${this.restrict}]`, 'g'), '') : lines;
    // An emoji takes two; half of one would be left as a broken sign.
    return this.maxChars ? characters.slice(0, this.maxChars).replace(/[\ud800-\udbff]$/, '') : characters;
  }

  private entryLook(): EntryLook {
    const start = this.toStage({ x: 0, y: 0 });
    const end = this.toStage({ x: this.width, y: this.height });
    const scale = stage.pixelScale;
    const width = (end.x - start.x) * scale;
    const growth = width / (this.width || 1);
    return {
      ...stage.toScreen(start),
      isTurned: stage.isTurned,
      width,
      height: (end.y - start.y) * scale,
      font: this.font,
      fontSize: this.fontSize * growth,
      lineHeight: (Math.max(this.lineHeight, lineHeightOf(this.fontSize)) + this.leading) * growth,
      color: this.color,
      bold: this.bold,
      align: this.align,
    };
  }
}
