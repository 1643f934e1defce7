import { follow, hold } from '../../../core/screen';
import { ChatFilterScene } from '../../../core/tables/ChatFilterScene';
import { frame } from '../../../engine/frame';
import type { TextInput } from '../../../engine/text/TextInput';
import type { Button, Node } from '../../../engine/ui';
import { isAnswered, isOpen, type Request, requestsOf } from '../../../net/requests';
import { PlatformData } from '../../channel/PlatformData';
import { ChatStore } from './ChatStore';
import { EmojiBoard } from './EmojiBoard';

const MOST_CHARACTERS = 40;
/** The same text goes once, unless the server has taken or refused it, or said nothing for so long. */
const PATIENCE = 3000;

interface Parts {
  input: TextInput;
  btnSend: Button;
  btnEmoji: Button;
  /** Shows and hides with the button. */
  boxEmoji: Node;
  /** Where the faces lie in it. */
  boxFaces: Node;
}

type Send = (text: string) => void;

const isRefused = (request: Request) => !isOpen(request) && !isAnswered(request);

/**
 * The line in which the player writes. It keeps his text until the server has taken it. `address` tells whom a text goes
 * to at the moment when the player sends it, or nothing if there is nobody.
 */
export class ChatInput {
  /** What the player has sent, the latest first. */
  readonly history: string[] = [];
  /** Runs when the player asks for the faces. */
  onFaces: (() => void) | undefined;
  private place = 0;
  private sent = '';
  private sentTo = '';
  private freeAt = 0;
  private requests: readonly Request[] = [];
  private board: EmojiBoard | undefined;

  constructor(
    private readonly parts: Parts,
    private readonly address: () => Send | undefined,
    /** Names the place to which that sends. */
    private readonly addressee: () => string = () => '',
  ) {
    const { input, btnSend, btnEmoji } = parts;
    input.maxChars = MOST_CHARACTERS;
    btnSend.onClick = () => this.send();
    btnEmoji.onClick = () => this.showFaces(!parts.boxEmoji.visible);
    this.showFaces(false);
    follow(
      input,
      () => ChatStore.accepted,
      () => this.onAccepted(),
    );
  }

  send() {
    const { text } = this.parts.input;
    const send = this.address();
    const place = this.addressee();
    const isAgain = text === this.sent && place === this.sentTo && !this.requests.some(isRefused);
    if (!send || !text.trim() || (isAgain && frame.now < this.freeAt)) return;
    this.sent = text;
    this.sentTo = place;
    this.freeAt = frame.now + PATIENCE;
    this.requests = [];
    // They would lie over what he has said.
    this.showFaces(false);
    const pass = (passed: string) => {
      this.history.unshift(passed);
      this.requests = requestsOf(() => send(passed));
      hold(this.parts.btnSend);
    };
    PlatformData.cur.chatFilter(text, pass, ChatFilterScene.chat, place);
  }

  clear() {
    this.parts.input.text = '';
    this.sent = '';
  }

  showFaces(isShown: boolean) {
    const { boxEmoji, boxFaces } = this.parts;
    boxEmoji.visible = isShown;
    if (!isShown) return;
    this.board ??= boxFaces.addChild(new EmojiBoard((token) => this.addFace(token)));
    this.onFaces?.();
  }

  /** Puts an earlier text into the line; beyond either end it goes on at the other. */
  recall(step: number) {
    const { length } = this.history;
    if (!length) return;
    this.place = (this.place + step + length) % length;
    this.parts.input.text = this.history[this.place];
  }

  /** What the player has written meanwhile is his next text, and stays. */
  private onAccepted() {
    if (this.parts.input.text === this.sent) this.clear();
  }

  private addFace(token: string) {
    const { input } = this.parts;
    if (input.text.length < MOST_CHARACTERS) input.text += token;
    input.focus = false;
    this.showFaces(false);
  }
}
