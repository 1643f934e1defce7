import { Area, follow, widget } from '../../../core/screen';
import { font } from '../../../core/text';
import { BlackList } from '../../../data/BlackList';
import { RowList } from '../../../engine/controls/RowList';
import { set } from '../../../engine/set';
import { TextInput } from '../../../engine/text/TextInput';
import { Button, HtmlText, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { PaomaMsg } from '../../../net/wire/records';
import { ChatInput } from '../../mainUI/chat/ChatInput';
import { ChatStore } from '../../mainUI/chat/ChatStore';
import { asWritten, type ChatRecord } from '../../mainUI/chat/chatMarkup';

const PLAYER = '#508768';
const SYSTEM = '#4e6d92';

const look = { raw: true, width: 640, fontSize: 22, color: '#66635e', leading: 2, mouseEnabled: false };
const ruler = new HtmlText();
const GAP = 6;
/** Of no channel: the contest hasn't told yet where its spectators talk. */
const UNTOLD = -1;

export function lineOf(record: ChatRecord) {
  const sender = record instanceof PaomaMsg ? undefined : record.roleBaseSend;
  const name = sender ? asWritten(sender.name) : ChatStore.sysHead[1];
  return font(`[${name}]`, sender?.uuid ? PLAYER : SYSTEM, 22) + ChatStore.getMsg(record);
}

/** The talk beside a contest. Its page sets `type`, the channel; the rest goes by itself. */
export class JjcChatItem extends widget({
  scene: 'ui/panel/comp/jjcChat/JjcChatItem.scene',
  controls: { boxList: Area, input: TextInput, btnEmoji: Button, btnSend: Button, boxEmoji: Node, boxFaces: Node },
}) {
  private channel = UNTOLD;
  private line: ChatInput | undefined;
  private list!: RowList<ChatRecord>;

  get type() {
    return this.channel;
  }
  set type(channel: number) {
    this.channel = channel;
    this.redraw();
  }

  refreshChat() {
    this.redraw();
  }

  clearInput() {
    this.line?.clear();
  }

  protected override init() {
    const { boxList, input } = this.ui;
    input.prompt = '点击输入';
    this.list = new RowList<ChatRecord>({
      make: () => set(new HtmlText(), look),
      heightOf: (record) => set(ruler, look, { html: lineOf(record) }).contentHeight + GAP,
      show(row, record) {
        (row as HtmlText).html = lineOf(record);
        row.height = (row as HtmlText).contentHeight + GAP;
      },
    });
    set(boxList.addChild(this.list), { left: 0, right: 0, top: 0, bottom: 0, followsEnd: true });
    const send = (text: string) => MsgSender.CG_CHAT(this.channel, text);
    this.line = new ChatInput(this.ui, () => (this.channel === UNTOLD ? undefined : send));
    follow(
      this,
      () => ChatStore.version + BlackList.version,
      () => this.redraw(),
    );
  }

  protected override onEnter() {
    super.onEnter();
    this.line?.showFaces(false);
    this.clearInput();
  }

  protected override draw() {
    const isSeen = (record: ChatRecord) => record instanceof PaomaMsg || !BlackList.has(record.roleBaseSend.uuid);
    this.list.entries = (ChatStore.data[this.channel] ?? []).filter(isSeen);
  }
}
