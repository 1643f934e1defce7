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

  private count = 0;
  private readonly showCount = (count: number) => {
    ChatStore.redCnt = count;
    this.drawCount(count);
  };

  addChat(record: ChatRecord) {
    if (!this.isReady || isBlocked(record)) return;
    const { chatPanel } = this.ui;
    const { length } = this.lines;
    const line = length < MOST ? new MiniChatLine() : this.lines[0];
    line.data = record;
    chatPanel.addChild(line);
    this.stack();
    this.drawCount(ChatStore.redCnt);
  }

  clear() {
    for (const line of this.lines) line.destroy();
  }

  protected override init() {
    const { chatPanel } = this.ui;
    chatPanel.mouseEnabled = false;
    chatPanel.clip = new Rect(0, 0, chatPanel.width, chatPanel.height);
    this.onClick = () => {
      panels.ChatPanel.callBack = this.showCount;
      panels.ChatPanel.open(this.channelIndex);
    };
    follow(
      this,
      () => BlackList.version,
      () => this.hideBlocked(),
    );
  }

  protected override onEnter() {
    super.onEnter();
    panels.ChatPanel.callBack2 = this.showCount;
    this.drawCount(panels.ChatPanel.unRedSLCnt);
  }

  protected override onLeave() {
    if (panels.ChatPanel.callBack2 === this.showCount) panels.ChatPanel.callBack2 = undefined;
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

  private drawCount(count: number) {
    this.count = count;
    if (!this.isReady) return;
    const { iconRed, txtRed } = this.ui;
    iconRed.visible = this.count > 0;
    txtRed.text = this.count;
  }
}
