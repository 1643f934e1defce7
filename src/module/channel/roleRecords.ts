import { Global } from '../../core/Global';
import { getLang } from '../../core/screen';
import { RoleData } from '../../data/RoleData';
import type { BuyItem } from '../../net/wire/records';
import { PlatformData } from './PlatformData';

const SERVER_SELECT = 'serverSelect';
const jobs: Record<number, string> = { 1: '战士', 2: '远程', 3: '法师' };

const inSeconds = () => Math.floor(Date.now() / 1000);

/** What the publisher's statistics want to know of the player at a moment; before the login that is little. */
export function roleReport(action: string) {
  const server = { action, server_id: Global.GLOBAL_SERVER_ID, server_name: Global.GLOBAL_SERVER_NAME };
  if (action === SERVER_SELECT) return { ...server, role_createtime: '', role_leveltime: '' };
  const { data: role, vipLv, unionName } = RoleData;
  return {
    ...server,
    role_id: Global.getAccount(),
    role_name: role?.name ?? '',
    role_level: role?.lv ?? 0,
    role_createtime: PlatformData.stampCreateRole,
    role_leveltime: inSeconds(),
    role_gender: 0,
    role_vip: vipLv,
    role_balance: RoleData.told.jade(),
    role_fightvalue: role?.zhandouli ?? 0,
    role_profession: RoleData.told.job(),
    role_partyname: unionName,
    role_oldname: role?.name ?? '',
  };
}

export interface ChannelOrder {
  role_id: string;
  role_name: string;
  role_level: number;
  server_id: number;
  server_name: string;
  amt: number;
  goods_name: string;
  game_order_no: string;
  game_ext: string;
  goods_id?: string;
}

export function channelOrder(buy: BuyItem, cnt: number): ChannelOrder {
  return {
    role_id: Global.getAccount(),
    role_name: RoleData.data?.name ?? '',
    role_level: RoleData.data?.lv ?? 0,
    server_id: Global.GLOBAL_SERVER_ID,
    server_name: Global.GLOBAL_SERVER_NAME,
    amt: buy.cost,
    goods_name: buy.name,
    game_order_no: PlatformData.getOrderId(buy, cnt),
    game_ext: buy.desc,
  };
}

/** The player as app shells want to have him. */
export function shellRoleInfo() {
  const { data: role, vipLv, unionName } = RoleData;
  return {
    server_id: String(Global.GLOBAL_SERVER_ID),
    server_name: Global.GLOBAL_SERVER_NAME,
    role_id: Global.getAccount(),
    role_name: role?.name ?? '',
    level: String(role?.lv ?? 0),
    createtime: PlatformData.stampCreateRole,
    leveltime: inSeconds(),
    gender: 0,
    vip: String(vipLv),
    balance: String(RoleData.told.jade()),
    fightValue: String(role?.zhandouli ?? 0),
    profession: getLang(jobName()),
    partyname: unionName,
  };
}

/** The same for Apple's: all of it text, and times in tenths of a second. */
export function appleRoleInfo() {
  return {
    ...shellRoleInfo(),
    createtime: String(PlatformData.stampCreateRole * 10),
    leveltime: String(Math.floor(Date.now() / 100)),
    gender: '',
    profession: jobName(),
  };
}

const jobName = () => jobs[RoleData.told.job()] ?? '无';
