import { hold, once } from '../../../core/screen';
import type { BasePanel } from '../../../core/ui/BasePanel';
import type { TextInput } from '../../../engine/text/TextInput';
import type { Button } from '../../../engine/ui';
import type { Messages } from '../../../net/wire/messages';
import { PlatformData } from '../../channel/PlatformData';

/**
 * Lets a button send what the player has written if the host lets it pass, and he is still on the page by then. The host
 * may take its time: of several taps meanwhile only the last one counts.
 */
export function sendText(
  page: BasePanel,
  button: Button,
  input: TextInput,
  send: (text: string) => void,
  answer?: keyof Messages,
) {
  let taps = 0;
  once(button, () => {
    const own = ++taps;
    const { showedAt } = page;
    PlatformData.cur.chatFilter(input.text, (text) => {
      if (own !== taps || !page.inStage() || page.showedAt !== showedAt) return;
      taps++;
      send(text);
      hold(button, answer);
    });
  });
}
