import { once, panels, widget } from '../../../core/screen';

/** Opens the quick phrases, on maps. */
export class ChatQuickBtn extends widget({ scene: 'ui/panel/mainUI/chat/ChatQuickBtn.scene', controls: {} }) {
  protected override init() {
    once(this, () => panels.ChatQuickPanel.show(this), 'GC_CHAT_QUICK_LIST');
  }
}
