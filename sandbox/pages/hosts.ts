/** Hears what the client says to its host: a function's name, and what it was given. */
export type Tell = (name: string, ...values: unknown[]) => void;

type Functions = Record<string, unknown>;
type Answer = (result: unknown) => void;

/** Texts that the filters refuse, can't check, or never answer. */
const refused = /坏/;
const failing = /错/;
const silent = /默/;

const passes = (text: string) => ({ code: 200, data: { pass: !refused.test(text) } });

function filter(text: string, answer: Answer) {
  if (silent.test(text)) return;
  answer(failing.test(text) ? { code: 500 } : passes(text));
}

/** Functions that do no more than to be called. */
const heard = (tell: Tell, ...names: string[]): Functions =>
  Object.fromEntries(names.map((name) => [name, (...values: unknown[]) => tell(name, ...values)]));

/** A mini game's runtime. */
const runtime = (tell: Tell): Functions => ({
  ...heard(tell, 'shareAppMessage', 'setClipboardData', 'request', 'exitApplication', 'openDeeplink'),
  createInnerAudioContext: () => ({ ...heard(tell, 'play', 'destroy'), onEnded() {} }),
  downloadFile: ({ url, success }: { url: string; success: Answer }) => success({ apFilePath: `stored:${url}` }),
  checkScene: ({ success }: { success: Answer }) => success({ isExist: false }),
});

/** The publisher's kit for mini games. */
const publisher = (tell: Tell): Functions => ({
  ...heard(tell, 'dataReport', 'bwkPay'),
  chatFilter: (text: string, _scene: string, answer: Answer) => filter(text, answer),
});

const dictPay = { 6: 'pack6', 30: 'pack30' };

/** An app shell lets the player in as soon as it is asked to, once the client has said how. */
const androidShell = (tell: Tell, global: Functions): Functions => {
  const login = () => {
    const { login } = global.PlatformJava as Record<string, (...values: string[]) => void>;
    const page = global.location as Location | undefined;
    login('a token', '12', '34', page ? `${page.origin}/api` : 'https://login.example.com');
  };
  const reports = ['onCreateRole', 'onEnterGame', 'onLevelUp', 'onReport'];
  const others = [
    'jsReady',
    'pay',
    'logout',
    'openWindow',
    'openGoogleScore',
    'openUserCenter',
    'getPriceList',
    'fbShare',
  ];
  return { dictPay, PlatformScript: { ...heard(tell, ...reports, ...others), login, relogin: login } };
};

const appleMessages =
  'login serverSelect createRole changeName levelUp dadian pay openWindow score userCenter fbShare priceList';

const appleShell = (tell: Tell): Functions => ({
  dictPay,
  webkit: {
    messageHandlers: Object.fromEntries(
      appleMessages.split(' ').map((name) => [name, { postMessage: (body: unknown) => tell(name, body) }]),
    ),
  },
});

const quickGame = (tell: Tell) => ({ qg: runtime(tell), ...publisher(tell), ...heard(tell, 'toDesk') });

/** By channel: what its host puts on the page's global object. */
export const hosts: Record<string, (tell: Tell, global: Functions) => Functions> = {
  wx: (tell) => ({ wx: runtime(tell) }),
  wx_bwk: (tell) => ({ wx: runtime(tell), ...publisher(tell) }),
  meituan_bwk: (tell) => ({ wx: runtime(tell), ...publisher(tell), loginData: { data: { p_uid: 'm1' } } }),
  douyin_bwk: (tell) => ({
    tt: runtime(tell),
    ...publisher(tell),
    ...heard(tell, 'customerService', 'onReportScene'),
    sdk: { getVideoObj: () => recorder(tell) },
  }),
  ali_bwk: (tell) => ({ my: runtime(tell), ...publisher(tell) }),
  oppo_bwk: quickGame,
  vivo_bwk: quickGame,
  xiaomi_bwk: quickGame,
  honor_bwk: quickGame,
  huawei_bwk_qg: (tell) => ({
    qg: runtime(tell),
    huaweiQgSdk: {
      ...heard(tell, 'submitRoleInfo', 'pay'),
      checkContent: ({ content }: { content: string }, answer: Answer) => filter(content, answer),
    },
  }),
  h5: (tell) => ({ ...heard(tell, 'dataReport'), h5Sdk: { ...heard(tell, 'logout'), checkContent: filter } }),
  android_bwk: androidShell,
  tap_bwk: androidShell,
  haiwai_bwk: androidShell,
  ios_bwk: appleShell,
};

/** Records nothing, but as videos do it tells when it has ended. */
function recorder(tell: Tell) {
  let ended: Answer = () => {};
  return {
    ...heard(tell, 'start'),
    onStop: (listener: Answer) => (ended = listener),
    stop: () => ended({ videoPath: 'video.mp4' }),
  };
}
