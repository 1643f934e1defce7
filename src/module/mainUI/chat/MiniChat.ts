import { Area, follow, panels, widget } from '../../../core/screen';
import { BlackList } from '../../../data/BlackList';
import { Rect } from '../../../engine/geometry';
import { Button, Label, Node } from '../../../engine/ui';
import { ChatMsg } from '../../../net/wire/records';
import { ChatStore } from './ChatStore';
import type { ChatRecord } from './chatMarkup';
import { MiniChatLine } from './MiniChatLine';

const MOST = 3;
const GAP = 2;

const isBlocked = (record: ChatRecord | undefined) =>
  record instanceof ChatMsg && BlackList.has(record.roleBaseSend.uuid);

/**
 * The last lines of the talk, on maps. A tap opens the chat. The map hands on what it wants to show:
 *
 *     ChatStore.on(this, (record) => this.ui.miniChat.addChat(record));
 */
export class MiniChat extends widget({
  scene: 'ui/panel/mainUI/chat/MiniChat.prefab',
  controls: { chatPanel: Area, btnChat: Button, iconRed: Node, txtRed: Label },
}) {
  /** The tab that a tap opens. */
  channelIndex = 1;

  addChat(record: ChatRecord) {
    if (!this.isReady || isBlocked(record)) return;
    const { chatPanel } = this.ui;
    const { length } = this.lines;
    const line = length < MOST ? new MiniChatLine() : this.lines[0];
    line.data = record;
    chatPanel.addChild(line);
    this.stack();
  }

  clear() {
    for (const line of this.lines) line.destroy();
  }

  protected override init() {
    const { chatPanel, iconRed, txtRed } = this.ui;
    chatPanel.mouseEnabled = false;
    chatPanel.clip = new Rect(0, 0, chatPanel.width, chatPanel.height);
    this.onClick = () => panels.ChatPanel.open(this.channelIndex);
    follow(
      iconRed,
      () => ChatStore.redCnt,
      (count) => {
        iconRed.visible = count > 0;
        txtRed.text = count;
      },
    );
    follow(
      this,
      () => BlackList.version,
      () => this.hideBlocked(),
    );
  }

  protected override onLeave() {
    if (this.isReady) this.clear();
  }

  private get lines() {
    return this.ui.chatPanel.children.slice() as MiniChatLine[];
  }

  private hideBlocked() {
    for (const line of this.lines) if (isBlocked(line.data)) line.destroy();
    this.stack();
  }

  /** One below the other. Where there is no room for all, the newest counts, from its beginning on. */
  private stack() {
    const { lines } = this;
    let end = 0;
    for (const line of lines) {
      line.y = end;
      end += line.contentHeight + GAP;
    }
    const newest = lines.at(-1);
    const hidden = Math.min(Math.max(0, end - GAP - this.ui.chatPanel.height), newest?.y ?? 0);
    for (const line of lines) line.y -= hidden;
  }
}
