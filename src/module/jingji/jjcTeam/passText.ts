import type { BasePanel } from '../../../core/ui/BasePanel';
import { PlatformData } from '../../channel/PlatformData';

/** Hands on what the player has written if the host lets it pass, and he is still on the page by then. */
export function passText(page: BasePanel, text: string, send: (text: string) => void) {
  const { showedAt } = page;
  let isSent = false;
  PlatformData.cur.chatFilter(text, () => {
    if (isSent || !page.inStage() || page.showedAt !== showedAt) return;
    isSent = true;
    send(text);
  });
}
