import { getLang } from '../core/LangManager';
import { FloatTip } from '../core/ui/FloatTip';
import type { RoleBase, RoleSystemState } from '../net/wire/records';
import { onFreshLogin } from './freshLogin';
import { SessionStore } from './SessionStore';

const RED = 1;
const LOCKED = 2;
/** States that call the player: the red dot, and badges such as "new" or "fighting". */
const CALLING = [RED, 3, 4, 5, 8, 9];

/** Systems that stay closed below a role level, whatever the server says. */
const lowestLevels: Record<number, number> = { 103: 14, 106: 9 };

/** The player's own role, and which parts of the game are open to it. */
export class RoleData {
  /** Nobody, until the first login. */
  static data: RoleBase | undefined;
  static vipLv = 0;
  /** How far the next VIP level is, and which is the last. */
  static vip = { maxLv: 0, curExp: 0, nextExp: 0 };
  /** "" without a clan. */
  static unionName = '';
  /** The role's post in its clan; 0 for none. */
  static unionJob = 0;
  /** A red packet of the clan waits. */
  static isRedbag = false;
  static exp = 0;
  static maxExp = 0;
  static svrName = '';
  static identity = '';
  static totalTopUp = 0;

  /** What the bag and the heroes know of the role. They come after the login screen, and tell it here. */
  static readonly told = { jade: () => 0, job: () => 0 };

  /** Another text whenever something has changed that screens show of the role: they follow it. */
  static get state() {
    const { data, vipLv, exp, maxExp } = RoleData;
    if (!data) return '';
    const { uuid, name, lv, zhandouli, head, headFrame, headDynamic, headFrameDynamic, body, chenghaoIcon } = data;
    const looks = [head, headFrame, headDynamic, headFrameDynamic, body, chenghaoIcon];
    return [uuid, name, lv, zhandouli, vipLv, exp, maxExp, ...looks].join();
  }

  static readonly systemList = new SessionStore((system: RoleSystemState) => system.id);

  /** Whether the player may enter a part of the game. If not, `tells` shows the level that opens it. */
  static isOpen(systemID: number, tells = false) {
    const system = RoleData.getSys(systemID);
    const isHighEnough = (RoleData.data?.lv ?? 0) >= (lowestLevels[systemID] ?? 0);
    const isOpen = isHighEnough && system?.state !== LOCKED;
    if (tells && !isOpen && system) FloatTip.add(getLang('玩家达到{1}级开放!', [system.level]));
    return isOpen;
  }

  /** Whether the plain red dot shows. */
  static checkRed(systemID: number) {
    return RoleData.getRedIcon(systemID) === RED;
  }

  /** Whether the red dot or a badge calls the player. */
  static isRed(systemID: number) {
    return CALLING.includes(RoleData.getRedIcon(systemID));
  }

  /** The system's state, which is the number of its badge, too. */
  static getRedIcon(systemID: number) {
    return RoleData.getSys(systemID)?.state ?? 0;
  }

  static getSys(systemID: number) {
    return RoleData.systemList.get(systemID);
  }

  static setRedData(system: RoleSystemState) {
    RoleData.systemList.put(system);
  }

  static changeRole(body: number, head: number) {
    if (RoleData.data) Object.assign(RoleData.data, { body, head });
  }

  static changeLV(lv: number) {
    if (RoleData.data) RoleData.data.lv = lv;
  }

  static changeZDL(zhandouli: number) {
    if (RoleData.data) RoleData.data.zhandouli = zhandouli;
  }

  static changeRoleName(name: string) {
    if (RoleData.data) RoleData.data.name = name;
  }
}

/** The login itself brings all the rest. */
onFreshLogin(() => Object.assign(RoleData, { unionJob: 0, isRedbag: false }));
