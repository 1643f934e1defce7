import { Global } from '../../core/Global';
import { httpGet } from '../../core/http';
import { parseJson } from '../../core/json';
import { queryOf } from '../../core/query';
import { isSafe } from './offered';

type Setting = 'ACCOUNT' | 'GLOBAL_OPENID' | keyof typeof Global;

const ACCEPTED = 200;

/** Which settings the publisher's login service brings, by what it calls them. */
const settings: [name: string, ...settings: Setting[]][] = [
  ['openid', 'ACCOUNT', 'GLOBAL_OPENID'],
  ['audio', 'GLOBAL_LOGIN_AUDIO'],
  ['music', 'GLOBAL_LOGIN_MUSIC'],
  ['wenjuan_state', 'qa_site'],
  ['tap_forum_enable', 'taptap_site'],
  ['zhibo_enable', 'douyin_site'],
  ['wx_gzh_enable', 'weixin_wid'],
  ['wap_pay_enable', 'GLOBAL_WEBSITE'],
  ['notice_query', 'GLOBAL_NOTICE_QUERY'],
  ['cadpa', 'GLOBAL_AGE_QUERY'],
  ['user_agreement', 'GLOBAL_PRIVATE_QUERY'],
  ['entry_domain', 'GLOBAL_ENTRY_DOMAIN'],
  ['game_platform', 'GAME_PLATFORM'],
  ['log_login', 'GLOBAL_LOG_LOGIN'],
  ['all_server_list', 'GLOBAL_ALL_SERVER_LIST'],
  ['last_server_list', 'GLOBAL_LAST_SERVER_LIST'],
];

/** Asks the login service who a token belongs to. Nothing comes back if it accepts nobody. */
export async function checkLogin(service: string, gid: string, pid: string, token: string) {
  if (!isSafe(service)) {
    console.error('The login service needs an address with https: players prove there who they are.');
    return undefined;
  }
  const answer = parseJson(await httpGet(`${service}/checkLogin.php?${queryOf({ gid, pid, access_token: token })}`));
  const { code, openid } = (answer ?? {}) as Record<string, unknown>;
  return Number(code) === ACCEPTED && openid ? (answer as Record<string, unknown>) : undefined;
}

/** Takes on what the service has said; settings that it doesn't name stay. */
export function takeSettings(answer: Record<string, unknown>) {
  for (const [name, ...targets] of settings) {
    const value = answer[name];
    if (value === undefined || value === null) continue;
    for (const target of targets) {
      const isNumber = typeof Global[target] === 'number';
      Object.assign(Global, { [target]: isNumber ? Number(value) || 0 : String(value) });
    }
  }
}
