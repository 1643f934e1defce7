import { Global } from '../../core/Global';
import { httpGet } from '../../core/http';
import { parseJson, textOf } from '../../core/json';
import { addressOf } from '../../core/query';
import { getLang } from '../../core/screen';
import { ReportEvent } from '../../core/tables/ReportEvent';
import { RoleData } from '../../data/RoleData';
import { host } from '../../engine/host';
import { PlatformData } from '../channel/PlatformData';

const PAGE_SIZE = 20;

/** The host page may have put a function here that hears when the client is ready. */
const READY_HOOK = 'GameWorld.instance.load';

/** By status: how it is marked, and whether the server lets players in. */
const statuses = [
  { mark: '维', color: '#ffffff', isOpen: false },
  { mark: '新', color: '#12a216', isOpen: true },
  { mark: '火', color: '#c13333', isOpen: true },
  { mark: '维', color: '#565656', isOpen: false },
  { mark: '待', color: '#ffffff', isOpen: false },
];

/** What the lists may say of a server, with what counts where one says nothing. */
const plain = {
  id: 0,
  sid: 0,
  status: 0,
  isNewAccount: 0,
  channel: '',
  // Which advert the player came by; for the host.
  gdt_vid: '',
  weixinadinfo: '',
  // The account's role there; level 0 for none.
  roleName: '',
  roleLv: 0,
  roleHead: 0,
  recommend: 0,
  // Settings of the login screen.
  notice: 0,
  showNotice: 0,
  privatePolicy: 0,
  directEnter: 0,
  tips: '',
  logo: 0,
  cadpa: 1,
};

type Entry = Record<string, unknown>;

const isEntry = (value: unknown): value is Entry => typeof value === 'object' && value !== null;
const newestFirst = (first: ServerList, second: ServerList) => second.id - first.id;

/** The value as the kind of thing that is expected. */
function read(value: unknown, expected: string | number) {
  const given = textOf(value ?? expected);
  return typeof expected === 'number' ? Number(given) || 0 : given;
}

export interface ServerList extends Readonly<typeof plain> {}

/** A game server as the operator's lists name it; as a class, what the client knows of all of them. */
export class ServerList {
  static readonly STATUS0 = 0;
  static readonly STATUS1 = 1;
  static readonly STATUS2 = 2;
  static readonly STATUS3 = 3;
  static readonly STATUS4 = 4;

  static all: readonly ServerList[] = [];
  static recommend: readonly ServerList[] = [];
  /** All servers in pages, by number from 1: the first page holds the last entries of the operator's list. */
  static index2datas: ReadonlyMap<number, readonly ServerList[]> = new Map();
  /** Those that the account has played on, the latest first. */
  static last: readonly ServerList[] = [];
  static curServerData: ServerList | undefined;

  private static queries = 0;
  /** Whose servers are known. */
  private static account = '';

  readonly serverName: string;
  /** When it opens, for one that is waiting to. */
  readonly openSeverTip: string;
  /** The address of its socket. */
  readonly serverIP: string;

  constructor(entry: Entry) {
    for (const [key, expected] of Object.entries(plain)) Object.assign(this, { [key]: read(entry[key], expected) });
    const [serverName, ...tip] = textOf(entry.name).split('$');
    this.serverName = serverName;
    this.openSeverTip = tip.join('$');
    this.serverIP = textOf(entry.server);
  }

  get isOpen() {
    return statuses[this.status]?.isOpen ?? true;
  }

  static get last0(): ServerList | undefined {
    return ServerList.last[0];
  }

  /**
   * Asks for both lists. `ready` hears once whether they have come; not at all if they are asked for again before that.
   */
  static async query(ready: (isThere: boolean) => void) {
    const own = ++ServerList.queries;
    const [all, last] = await Promise.all([fetchAll(), fetchLast()]);
    if (own !== ServerList.queries) return;
    if (!all || !last) return ready(false);
    ServerList.take(all, last);
    ready(true);
    const hook = host.global[READY_HOOK];
    if (typeof hook === 'function') hook();
  }

  /** 0: the recent servers; 1: all, page after page. */
  static getDatas(kind: number): readonly ServerList[] | undefined {
    if (kind === 0) return ServerList.last;
    return kind === 1 ? [...ServerList.index2datas.values()].flat() : undefined;
  }

  /**
   * Makes a server the one to enter. The login screen follows the latest one played on, whichever is chosen; a new
   * account has none.
   */
  static setCurData(server: ServerList | undefined) {
    if (!server) return;
    ServerList.curServerData = server;
    Global.IP = server.serverIP;
    Global.GLOBAL_SERVER_ID = server.sid;
    Global.GLOBAL_SERVER_INDEX = server.id;
    Global.GLOBAL_SERVER_NAME = server.serverName;
    takeSettings(ServerList.last0 ?? server);
    PlatformData.cur.report(ReportEvent.server_select);
  }

  static getStateName({ status }: ServerList) {
    return getLang(statuses[status]?.mark ?? '');
  }

  static getStateColor({ status }: ServerList) {
    return statuses[status]?.color ?? '#ffffff';
  }

  static getIcon(status: number) {
    return `ui/cn/server/dl_icon_${status}.png`;
  }

  /** Lets the operator know that the account has entered a server. */
  static sendLogin2php(sid: number) {
    if (!Global.GLOBAL_LOG_LOGIN) return;
    const { name: roleName = '', lv: roleLv = 0, head: roleHead = 0 } = RoleData.data ?? {};
    const query = { ac: Global.ACCOUNT, sid, appid: Global.GLOBAL_APPID, roleName, roleLv, roleHead };
    httpGet(addressOf(Global.GLOBAL_LOG_LOGIN, query));
  }

  private static take(all: readonly ServerList[], last: readonly ServerList[]) {
    const before = ServerList.account === Global.ACCOUNT ? ServerList.curServerData : undefined;
    ServerList.all = all;
    ServerList.recommend = all.filter((server) => server.recommend).sort(newestFirst);
    ServerList.index2datas = pagesOf(all);
    ServerList.last = last;
    ServerList.account = Global.ACCOUNT;
    // Who comes back to the login screen finds the server that he has chosen.
    const chosen = [...last, ...all].find(({ sid }) => sid === before?.sid);
    ServerList.curServerData = undefined;
    ServerList.setCurData(chosen ?? ServerList.last0);
  }
}

function pagesOf(servers: readonly ServerList[]) {
  const pages: ServerList[][] = [];
  for (let start = 0; start < servers.length; start += PAGE_SIZE) {
    pages.unshift(servers.slice(start, start + PAGE_SIZE).sort(newestFirst));
  }
  return new Map(pages.map((page, index) => [index + 1, page]));
}

function takeSettings(server: ServerList) {
  Global.GLOBAL_NOTICE = server.notice;
  Global.GLOBAL_SHOW_NOTICE = server.showNotice;
  Global.GLOBAL_PRIVATE_POLICY = server.privatePolicy;
  Global.GLOBAL_DIRECT_ENTER = server.directEnter;
  Global.GLOBAL_AGE_NOTICE = server.cadpa;
  Global.GLOBAL_SERVER_TIPS = server.tips;
  Global.GLOBAL_LOGO = server.logo;
}

const fetchAll = () => fetchList(Global.GLOBAL_ALL_SERVER_LIST, queryFor('all'));

function fetchLast() {
  const { TARGET_SERVER_ID: sid } = Global;
  return fetchList(Global.GLOBAL_LAST_SERVER_LIST, { ...queryFor('last'), ...(sid ? { sid } : {}) });
}

function queryFor(lst: 'all' | 'last') {
  return {
    lst,
    ac: Global.ACCOUNT,
    plt: Global.getPfString(),
    v: Global.GLOBAL_MINI_GAME_VERSION,
    platform: Global.GAME_PLATFORM,
    appid: Global.GLOBAL_APPID,
    envVersion: Global.GLOBAL_MINI_GAME_ENVVERSION,
  };
}

/** Nothing if there is no list to be had. */
async function fetchList(address: string, query: Record<string, string | number>) {
  const answer = parseJson(await httpGet(addressOf(address, query)));
  if (!Array.isArray(answer)) {
    console.warn(`No list of servers comes from ${address}`);
    return undefined;
  }
  return answer.filter(isEntry).map((entry) => new ServerList(entry));
}
