// The settings of this installation. Every build copies them from public/config.js: write them there, and take away the
// slashes before those that you need. README.md tells of more.
globalThis.gameSettings = {
  // Where the folders `res` and `ui` of the resource tree lie. Without it: beside the page.
  // RESHOST: 'https://cdn.example.com/client/',
  // The lists of servers: all, and those on which the player has been. Without them: /game/getServerList.php at the
  // page's own host.
  // GLOBAL_ALL_SERVER_LIST: 'https://game.example.com/game/getServerList.php',
  // GLOBAL_LAST_SERVER_LIST: 'https://game.example.com/game/getServerList.php',
  // Notices, agreement and privacy texts, age notice. Without them: pages in /api/ at the page's own host.
  // GLOBAL_NOTICE_QUERY: 'https://game.example.com/api/test_notice.php',
  // GLOBAL_PRIVATE_QUERY: 'https://game.example.com/api/user_agreement.php',
  // GLOBAL_AGE_QUERY: 'https://game.example.com/api/cadpa.php',
  // Never the player: any other site can include this file and read it. The page itself hands him over, see README.md.
};
