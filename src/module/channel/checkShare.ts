import { Global } from '../../core/Global';
import { httpPost } from '../../core/http';
import { isSafe, offered } from './offered';

/** Thanks the player whose link brought this one here, if there is one. */
export function checkShare(runtime: unknown, plt: string) {
  const { ownerOpenID: fxID, ownerShareSid: fxSID, GLOBAL_SERVER_ID: sid, ACCOUNT: openidB } = Global;
  const url = `${Global.GLOBAL_ENTRY_DOMAIN}game/checkWxShare.php`;
  if (!fxID || !isSafe(url)) return;
  const data = { fxID, fxSID, sid, openidB, plt };
  const request = offered('request', runtime);
  const header = { 'content-type': 'application/x-www-form-urlencoded' };
  if (request) request({ url, method: 'POST', header, data });
  else httpPost(url, data);
}
