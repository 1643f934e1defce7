/** A server as the operator's list names it. The login screen takes its flags from the first of the recent ones. */
interface Entry {
  id: number;
  sid: number;
  name: string;
  status: number;
  server: string;
  roleName?: string;
  roleLv?: number;
  roleHead?: number;
  recommend: number;
  notice: number;
  showNotice: number;
  privatePolicy: number;
  directEnter: number;
  tips: string;
  logo: number;
  cadpa: number;
}

const regions = '三界 四洲 蓬莱 昆仑 瑶池 灵山 花果山 东海 天河'.split(' ');
const numerals = '一二三四五';

const advice =
  '抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。<br/>适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。';

/** What can be tried with `?TARGET_SERVER_ID=`: 1 to 5 have the five ways to agree, 6 is entered at once. */
const special: Record<number, Partial<Entry>> = {
  1: { privatePolicy: 0 },
  2: { privatePolicy: 1 },
  4: { privatePolicy: 3, showNotice: 1 },
  5: { privatePolicy: 4 },
  6: { directEnter: 1 },
  7: { status: 0 },
  8: { status: 3 },
  9: { status: 4, name: '灵山四区$本服将于明日十点开启，敬请期待' },
};

const lastPlayed = [3, 1, 12];

function serverOf(sid: number, server: string): Entry {
  return {
    id: sid,
    sid,
    name: `${regions[Math.floor((sid - 1) / 5)]}${numerals[(sid - 1) % 5]}区`,
    status: sid > 40 ? 1 : 2,
    server,
    recommend: sid > 42 ? 1 : 0,
    notice: 1,
    showNotice: 0,
    privatePolicy: 2,
    directEnter: 0,
    tips: advice,
    logo: 1,
    cadpa: 1,
    ...special[sid],
  };
}

/** 45 servers: three pages. */
export const allServers = (server: string) => Array.from({ length: 45 }, (_, index) => serverOf(index + 1, server));

/** For somebody who has played on none yet. */
export const firstServer = (server: string) => [{ ...serverOf(45, server), isNewAccount: 1 }];

/** Those that the account plays on, the latest first, or the one that the client wants to see. */
export function recentServers(server: string, wanted = 0) {
  const sids = wanted ? [wanted, ...lastPlayed.filter((sid) => sid !== wanted)] : lastPlayed;
  return sids.map((sid, index) => ({
    ...serverOf(sid, server),
    roleName: '云中君',
    roleLv: 100 - index * 31,
    roleHead: 3014,
  }));
}
