import { hold, once, type Ui } from '../../../core/screen';
import { ChatFilterScene } from '../../../core/tables/ChatFilterScene';
import { FloatTip } from '../../../core/ui/FloatTip';
import { TextInput } from '../../../engine/text/TextInput';
import { Button } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { Messages } from '../../../net/wire/messages';
import { PlatformData } from '../../channel/PlatformData';

const NARROWEST = 4;
const WIDEST = 14;
const LAST_NARROW = 128;

/** Latin letters are half as wide as the others. */
function widthOf(name: string) {
  let width = 0;
  for (let index = 0; index < name.length; index++) width += name.charCodeAt(index) <= LAST_NARROW ? 1 : 2;
  return width;
}

/** Why a player can't be called that. */
export function faultOf(name: string) {
  if (!name) return '请输入新的名称';
  const width = widthOf(name);
  if (width < NARROWEST) return '角色名字过短';
  return width > WIDEST ? '角色名字过长' : undefined;
}

/** What a screen needs that asks the player for his name. */
export const namingControls = { input: TextInput, btnDice: Button, btnOK: Button };

interface Naming {
  /** Whether the player can still press the buttons. */
  isOpen(): boolean;
  send(name: string): void;
  answer: keyof Messages;
}

/**
 * The dice ask for a name; the other button sends what the player has chosen, if the host lets it pass. Returns what asks
 * for a name, too, and what takes it: not in place of what the player has begun to write meanwhile.
 */
export function bindNaming({ input, btnDice, btnOK }: Ui<typeof namingControls>, { isOpen, send, answer }: Naming) {
  let tries = 0;
  let former = '';
  const ask = () => {
    former = input.text;
    MsgSender.CG_ROLE_RANDOM_NAME();
  };
  const take = (name: string) => {
    if (isOpen() && !input.hasFocus && input.text === former) input.text = former = name;
  };
  once(btnDice, () => isOpen() && ask(), 'GC_ROLE_RANDOM_NAME');
  once(btnOK, () => isOpen() && submit(input.text), answer);

  function submit(name: string) {
    const fault = faultOf(name);
    if (fault) return FloatTip.add(fault);
    tries++;
    const own = tries;
    const pass = () => {
      // The host may take its time: meanwhile the player may have left, or pressed again.
      if (own !== tries || !isOpen()) return;
      tries++;
      send(name);
      hold(btnOK, answer);
    };
    PlatformData.cur.chatFilter(name, pass, ChatFilterScene.rename);
  }
  return { ask, take };
}
