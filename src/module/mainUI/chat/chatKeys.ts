import { DebugKeys } from '../../../core/DebugKeys';
import { Global } from '../../../core/Global';
import { panels } from '../../../core/screen';
import { RoleData } from '../../../data/RoleData';
import { MsgSender } from '../../../net/MsgSender';

/** Opens the chat, goes on writing, sends, or closes: whatever comes next. */
function talk() {
  // There is nobody to talk to before the login.
  if (!RoleData.data || !MsgSender.isConnect) return;
  const chat = panels.ChatPanel;
  if (!chat.isOpen) chat.open(-1);
  else if (!chat.inputFocus()) chat.focus();
  else if (chat.getInput()) chat.onSend();
  else chat.close();
}

/** Nothing in the puzzle leads back to the game: the key that has opened it does. */
function puzzle() {
  const { ShenmoPanel } = panels;
  if (ShenmoPanel.isOpen && !ShenmoPanel.isCovered && !Global.IS_OPENMINIGAME) ShenmoPanel.close();
  else ShenmoPanel.open();
}

const isOwnField = () => panels.ChatPanel.inputFocus();

DebugKeys.add(
  { code: 'Enter', run: talk, isOwnField },
  { code: 'ArrowUp', run: () => panels.ChatPanel.onKeyDown(-1), isOwnField },
  { code: 'ArrowDown', run: () => panels.ChatPanel.onKeyDown(1), isOwnField },
  { code: 'KeyI', ctrl: true, run: () => panels.ChatPanel.showFx(), isOwnField },
  { code: 'KeyY', run: puzzle },
);
