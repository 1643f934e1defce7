import { getLang } from '../core/LangManager';
import { type Panels, panels } from '../core/panel';
import { askAgain } from '../core/ui/askAgain';
import { FloatTip } from '../core/ui/FloatTip';
import { host } from '../engine/host';
import * as net from '../net/install';
import { ConnectHandler } from './ConnectHandler';
import { outside } from './install';

/** Joins the connection with the rest of the client, and the session with what the layers above lend to it. */
export function connectSession(services: Partial<typeof outside> = {}) {
  Object.assign(outside, services);
  net.install({
    getLang,
    tip: FloatTip.add,
    panel: (name) => panels[name as keyof Panels],
    renew: askAgain,
    connection: ConnectHandler,
    exportedHandler: () => host.global.MsgHandler as net.SocketListener | undefined,
  });
}
