import type { Answer } from '../Sandbox';

/** The settings with which the page finds the sandbox; see `public/config.js` for a real installation. */
export const answer: Answer = ({ origin }) => {
  const settings = {
    ACCOUNT: 'test',
    RESHOST: `${origin}/`,
    GLOBAL_ENTRY_DOMAIN: `${origin}/`,
    GLOBAL_ALL_SERVER_LIST: `${origin}/game/getServerList.php`,
    GLOBAL_LAST_SERVER_LIST: `${origin}/game/getServerList.php`,
    GLOBAL_LOG_LOGIN: `${origin}/game/loginLog.php`,
    GLOBAL_NOTICE_QUERY: `${origin}/api/test_notice.php`,
    GLOBAL_PRIVATE_QUERY: `${origin}/api/user_agreement.php`,
    GLOBAL_SOCIAL_PAGE: 'https://example.com/',
    GLOBAL_AGE_QUERY: `${origin}/api/cadpa.php`,
  };
  return { type: 'text/javascript', body: `const settings = ${JSON.stringify(settings, null, 2)};\n${install}` };
};

const install = `
// Any setting can stand in the page's address too: ?GLOBAL_LANG=en&ACCOUNT=ann&TARGET_SERVER_ID=6
for (const [name, value] of new URLSearchParams(location.search)) {
  settings[name] = /^[0-9]+$/.test(value) ? Number(value) : value;
}
const { HOST, ...gameSettings } = settings;
globalThis.gameSettings = gameSettings;
// ?GLOBAL_PF=wx_bwk&HOST=1 brings a stand-in for the channel's host, which must be there before the client.
if (HOST) document.write('<script type="module" src="/sandbox/pages/fakeHost.ts"></' + 'script>');
// Without one, whatever the player buys is paid after a second.
else globalThis.loadPayPage = (query) => {
  const command = { method: 'POST', body: 'paid ' + new URLSearchParams(query).get('payid') };
  setTimeout(() => fetch('/command?account=' + gameSettings.ACCOUNT, command), 1000);
};
`;
