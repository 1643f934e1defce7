import { host } from '../engine/host';
import { Node } from '../engine/node';
import { stage } from '../engine/stage';
import { TextNode } from '../engine/text/TextNode';
import { getLang } from './LangManager';
import { addressOf, queryOf } from './query';
import { ChannelId } from './tables/ChannelId';
import { STAGE_MAX_HEIGHT, STAGE_MAX_WIDTH, usableArea } from './usableArea';

/** Black bars reach this far beyond the usable area. */
const BAR = 300;
/** At the sides they leave nothing of the map to be seen, however wide the screen is. */
const SIDE_BAR = 2000;

const isAppleDevice = /\(i[^;]+;( U;)? CPU.+Mac OS X/;

const translated = new Map<readonly string[], readonly string[]>();

/** The names in the player's language, made at the first reading. */
function localised(names: readonly string[]) {
  let copy = translated.get(names);
  if (!copy) {
    copy = names.map((name) => getLang(name));
    translated.set(names, copy);
  }
  return copy;
}

function serviceAddress(page: string) {
  return addressOf(page, { gamePlatform: Global.GAME_PLATFORM, appid: Global.GLOBAL_APPID });
}

/**
 * The client's one configuration. The host page writes its settings in here before it calls `start`; what the client
 * itself changes later is noted.
 */
export class Global {
  // The usable part of the stage, set at every change of the screen's size.

  static STAGE_WIDTH = 720;
  static STAGE_HEIGHT = 1280;
  static readonly STAGE_MAX_WIGTH = STAGE_MAX_WIDTH;
  static readonly STAGE_MAX_HEIGHT = STAGE_MAX_HEIGHT;
  /** Where the usable part begins. */
  static STAGE_PX = 0;
  static STAGE_PY = 0;
  /** Room for the device's status bar, above the game. */
  static statusBarHeight = 0;
  /** 1 leaves tall screens uncut. */
  static XIAOMI_TISHEN = 0;
  /** Moves the layers of the fight up or down. */
  static py = 0;

  // Layers, from the bottom: the map scene, panels, what lies above all panels, black bars.

  static readonly uiroot = new Node();
  static readonly uiLayer = new Node();
  static readonly topLayer = new Node();
  /** Hides what scenes draw beyond the usable area. */
  static readonly blackBars = new Node();

  // Account and login

  static ACCOUNT = '';
  static GLOBAL_OPENID = '';
  /** The login reply replaces it. */
  static LOGIN_TOKEN = '';
  static GLOBAL_TIMESTAMP = 0;
  static GLOBAL_AUTHKEY = '';
  static GLOBAL_USER_IP = '127.0.0.1';

  // The chosen server

  /** The full address of the socket. */
  static IP = '';
  /** 0 while none is chosen. */
  static GLOBAL_SERVER_ID = 0;
  /** Its place in the operator's list. */
  static GLOBAL_SERVER_INDEX = 0;
  static GLOBAL_SERVER_NAME = '本地测试服';
  /** The recent-server list is asked for this server. */
  static TARGET_SERVER_ID = 0;
  /** Local test mode: the login panel asks for an address and an account. */
  static isLocal = false;
  /** The next connection is the first since the start. */
  static isFirst = true;
  static debugServer = false;
  /** Payment is switched off for this role. */
  static chargeClose = false;
  /** The player has paid before. */
  static isPay = false;

  // Channel and build

  /** A ChannelId; "" for the plain web. */
  static GLOBAL_PF = '';
  static GAME_PLATFORM = 'h5';
  static GLOBAL_APPID = '';
  static GLOBAL_REGION = 'CN';
  static GLOBAL_LANG = 'cn';
  /** The index of a name in `num2pf`; -1 finds out. */
  static GLOBAL_MOBILE_PF = -1;
  static readonly num2pf = ['windows', 'android', 'ios'];
  static GLOBAL_MINI_GAME_VERSION = 1;
  static GLOBAL_MINI_GAME_ENVVERSION = '';
  /** Stands before `MY_VERSION` on the login panel. */
  static GLOBAL_VERSION = '';
  static readonly MY_VERSION = 'v0.0.19';
  /** Not 0 in review builds, which hide a number of features. */
  static IS_TISHEN = 0;
  /** The number of the offline game that opens in place of the login. */
  static IS_OPENMINIGAME = 0;
  /** Not 0: the player logs in through the channel's own kit. */
  static GLOBAL_SDK_LOGIN = 0;
  /** The game's ids at the publisher. */
  static bwk_pid = '';
  static bwk_gid = '';
  static readonly soundExt = 'mp3';
  /** The bodies that are shown in their censored form. */
  static censor: Record<string, boolean> | undefined;

  // Addresses of the operator's services

  /** Stands before every path of the resource tree. */
  static RESHOST = '';
  static GLOBAL_ENTRY_DOMAIN = '';
  static GLOBAL_ALL_SERVER_LIST = '/game/getServerList.php';
  static GLOBAL_LAST_SERVER_LIST = '/game/getServerList.php';
  /** Without one no logins are logged. */
  static GLOBAL_LOG_LOGIN = '';
  static GLOBAL_NOTICE_QUERY = '/api/test_notice.php';
  static GLOBAL_PRIVATE_QUERY = '/api/user_agreement.php';
  static GLOBAL_AGE_QUERY = '/api/cadpa.php';
  /** The game's page in a social network. */
  static GLOBAL_SOCIAL_PAGE = '';
  /** What the game's players have written on TapTap, and what leads to the game's films on Douyin, to be copied. */
  static GLOBAL_TAPTAP_PAGE = '';
  static GLOBAL_DOUYIN_SHARE = '';
  /** Where good customers chat with their service. */
  static GLOBAL_SERVICE_CHAT = '';
  /** The publisher's web pages, with a slash at the end. */
  static GLOBAL_PUBLISHER_SITE = '';
  /** Where the publisher asks players for their opinion. */
  static GLOBAL_SURVEY_PAGE = '';
  static GLOBAL_WEBTOKEN = '';
  /** Confirms who a player of an app shell is; the address begins with https. */
  static GLOBAL_LOGIN_SERVICE = '';
  /** Above 0 the recharge page offers to pay on the web. */
  static GLOBAL_WEBSITE = 1;

  // What single channels have given the game

  /** The template of shared videos on Douyin. */
  static GLOBAL_DOUYIN_TEMPLATE = '';
  /** What the ids of the packs begin with in Huawei's store, and the link to its shop for the game. */
  static GLOBAL_HUAWEI_GOODS = '';
  static GLOBAL_HUAWEI_MALL = '';
  /** The task on Meituan that a won campaign fight completes. */
  static GLOBAL_MEITUAN_TASK: string | number = '';

  // The login panel. The first recent server sets those down to the logo.

  static GLOBAL_NOTICE = 0;
  static GLOBAL_SHOW_NOTICE = 0;
  static GLOBAL_PRIVATE_POLICY = 0;
  static GLOBAL_DIRECT_ENTER = 0;
  static GLOBAL_AGE_NOTICE = 1;
  static GLOBAL_SERVER_TIPS = '';
  static GLOBAL_LOGO = 0;
  static GLOBAL_LOGIN_BG = 0;
  static GLOBAL_LOADING_BG = 0;
  /** 1 allows sounds before the player is connected. */
  static GLOBAL_LOGIN_AUDIO = 1;
  static GLOBAL_LOGIN_MUSIC = 1;
  /** In seconds since 1970; until then the login panel counts down to it. */
  static FIRST_OPEN_TIME = 1063998781;
  /** Whose link brought the player here. */
  static ownerOpenID = '';
  static ownerShareSid = 0;
  /** Entries on the news page and the player card. */
  static taptap_site = 0;
  static douyin_site = 0;
  static weixin_wid = 0;
  static qa_site = 0;

  // The present scene and fight

  static sceneID = 0;
  static sceneType = 0;
  static jumpInfo: unknown;
  static sceneScale = 1;
  static showSpeed = 1;

  // Debugging

  static debugKey = true;
  static debugRes = false;
  static debugUI = false;
  static debugScene = false;
  static debugROLE = false;
  static debugGuide = true;

  // Looks and names. The index is the quality, grade, slot or camp; some have none.

  static font1 = 'Microsoft YaHei';
  /** Titles and numbers. */
  static font2 = 'MyFont';
  static readonly color = [
    '#9F9C91',
    '#9F9C91',
    '#508769',
    '#4F6C91',
    '#7E558C',
    '#9D6B3E',
    '#D45D55',
    '#BD942D',
    '#AE3539',
  ];
  static readonly longHunSuitColor = ['#BD942D', '#BD942D', '#7E558C', '#4F6C91', '#D45D55'];
  static readonly _txtEquip = '头冠,羽带,衣甲,披风,护腿,鞋子,佩饰,腰带,戒指,护臂,肩甲,项链'.split(',');
  static readonly _rareName = ['', '', '凡品', '良品', '卓品', '极品', '绝品', '洪荒'];
  static readonly _fabaoName = ['', '粗制', '凡品', '良品', '卓品', '极品', '绝品', '圣品', '太初'];
  static readonly _txtCamp = ['', '众', '', '', '仙', '妖', '圣尊'];
  static readonly _campName = ['', '众生', '', '', '仙家', '妖族', '圣尊'];
  static readonly _txtNum = ['零', '一', '二', '三', '四', '五', '六', '七', '八', '九', '十'];

  static get txtEquip() {
    return localised(Global._txtEquip);
  }
  static get rareName() {
    return localised(Global._rareName);
  }
  static get fabaoName() {
    return localised(Global._fabaoName);
  }
  static get txtCamp() {
    return localised(Global._txtCamp);
  }
  static get campName() {
    return localised(Global._campName);
  }
  static get txtNum() {
    return localised(Global._txtNum);
  }

  static get isCN() {
    return Global.GLOBAL_LANG === 'cn';
  }

  /** Looks through what the host page has written. Numbers may be texts there: "0" would count as yes. */
  static readSettings() {
    for (const [name, given] of Object.entries(Global)) {
      if (!plain.has(name)) console.warn(`There is no setting ${name}`);
      const value = plain.get(name);
      const number = typeof value === 'number' ? Number(given ?? value) : Number.NaN;
      if (!Number.isNaN(number)) Reflect.set(Global, name, number);
    }
  }

  /** Opens the stage. */
  static init() {
    const isApple = isAppleDevice.test(host.userAgent);
    TextNode.defaultFont = Global.font1;
    stage.on('screen', Global.onResize);
    stage.open({
      width: 720,
      height: 1280,
      scaleMode: Global.getScaleMode(),
      preserveDrawingBuffer: isApple,
      webgl2: !isApple,
      portrait: true,
    });
  }

  /** Must hear of a new screen size before everybody who lays something out by the usable area. */
  static onResize() {
    stage.scaleMode = Global.getScaleMode();
    const { x, y, width, height } = usableArea(stage, stage.screenHeight / stage.screenWidth, {
      uncut: Global.XIAOMI_TISHEN === 1,
      low: Global.GLOBAL_PF === ChannelId.IOS_BWK,
      statusBar: Global.statusBarHeight,
    });
    Global.STAGE_PX = x;
    Global.STAGE_PY = y;
    Global.STAGE_WIDTH = width;
    Global.STAGE_HEIGHT = height;
    Global.uiroot.setPos(x, y);
    Global.drawBars();
  }

  static getScaleMode() {
    return stage.screenWidth / stage.screenHeight > 720 / 1280 ? 'fixedHeight' : 'fixedWidth';
  }

  /** The player's name at the game server: "12-abc". "" without an account, and then nobody may connect. */
  static getAccount() {
    const { ACCOUNT: account, GLOBAL_SERVER_ID: server } = Global;
    return account && server ? `${server}-${account}` : account;
  }

  static getGlobalNoticeQuery() {
    return serviceAddress(Global.GLOBAL_NOTICE_QUERY);
  }

  static getGlobalAgeQuery() {
    return serviceAddress(Global.GLOBAL_AGE_QUERY);
  }

  static getGlobalPriateQuery() {
    return serviceAddress(Global.GLOBAL_PRIVATE_QUERY);
  }

  static getShareQuery() {
    return queryOf({ openid: Global.ACCOUNT, sid: Global.GLOBAL_SERVER_ID });
  }

  /** 1 Android, 2 iOS, 0 any other. */
  static getOS() {
    return Global.GLOBAL_MOBILE_PF === -1 ? host.system : Global.GLOBAL_MOBILE_PF;
  }

  static getPfString() {
    return Global.num2pf[Global.getOS()];
  }

  /** The folder of a body's files. */
  static getSpinePath(id: string | number) {
    if (Global.censor?.[id] === true) return 'res/spine_censor/';
    return Global.isCN ? 'res/spine/' : `res/image/${Global.GLOBAL_LANG}/spine/`;
  }

  static getSpineData(id: string | number) {
    return `${Global.getSpinePath(id)}${id}.bin`;
  }

  static getSpineTex(id: string | number) {
    return `${Global.getSpinePath(id)}${id}.png`;
  }

  private static drawBars() {
    const { STAGE_PX: left, STAGE_PY: top, STAGE_WIDTH: width, STAGE_HEIGHT: height } = Global;
    const { graphics } = Global.blackBars;
    graphics.clear();
    if (left) {
      graphics.rect(-SIDE_BAR, -100, SIDE_BAR, height + 200, '#000000');
      graphics.rect(width, -100, SIDE_BAR, height + 200, '#000000');
    }
    if (top && Global.XIAOMI_TISHEN !== 1) {
      if (!Global.statusBarHeight) graphics.rect(0, -BAR, width, BAR, '#000000');
      graphics.rect(0, height, width, BAR, '#000000');
    }
    Global.uiroot.addChild(Global.blackBars);
  }
}

/** All settings as they are without the host page. */
const plain = new Map<string, unknown>(Object.entries(Global));
