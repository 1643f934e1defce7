import { controlsIn, panel, register, rows } from '../../../core/screen';
import { ChatFilterScene } from '../../../core/tables/ChatFilterScene';
import { set } from '../../../engine/set';
import { Button, HtmlText, Image, type Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ChatQuickInfo } from '../../../net/wire/records';
import { PlatformData } from '../../channel/PlatformData';
import { ChatStore } from './ChatStore';

const phraseControls = { txt: HtmlText, imgSelect: Image };

/** Phrases to say in a shared room without typing. */
export class ChatQuickPanel extends panel({
  scene: 'ui/panel/mainUI/chat/ChatQuickPanel.scene',
  res: ['ui/com/chatQuick.atlas'],
  name: 'chatQuickPanel',
  mask: 0.6,
  dialog: true,
  controls: { list: rows(phraseControls), btnSend: Button },
}) {
  /** They are the same for the whole run. */
  private phrases: readonly ChatQuickInfo[] | undefined;

  /** `_button` is where the player has asked for them. */
  show(_button?: Node) {
    if (this.phrases) this.open();
    else MsgSender.CG_CHAT_QUICK_LIST();
  }

  GC_CHAT_QUICK_LIST(phrases: ChatQuickInfo[]) {
    this.phrases = phrases;
  }

  protected override init() {
    const { list, btnSend } = this.ui;
    list.selectEnable = true;
    list.renderHandler = (cell, index) => {
      const { txt, imgSelect } = controlsIn(cell, phraseControls);
      const html = ChatStore.getMsgByStr((cell.dataSource as ChatQuickInfo).content);
      set(txt, { raw: true, width: 470, fontSize: 22, color: '#ddd4b7', fit: true, html });
      imgSelect.visible = index === list.selectedIndex;
    };
    btnSend.onClick = () => this.say(list.array[list.selectedIndex] as ChatQuickInfo | undefined);
  }

  protected override onShow() {
    const { list } = this.ui;
    list.array = this.phrases;
    list.selectedIndex = 0;
    list.scrollValue = 0;
  }

  private say(phrase: ChatQuickInfo | undefined) {
    if (!phrase) return;
    const pass = (text: string) => {
      // The host may take its time, and the player may have tapped again.
      if (!this.isOpen) return;
      MsgSender.CG_CHAT(ChatStore.CHAT_UNION, text);
      this.close();
    };
    PlatformData.cur.chatFilter(phrase.content, pass, ChatFilterScene.chat);
  }
}

register({ ChatQuickPanel });
