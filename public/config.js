// Settings of this installation. Every field of the client's configuration can be set here; README.md lists those
// that matter. The game starts with the test server's addresses where a field is missing.
globalThis.gameSettings = {
  // RESHOST: 'https://cdn.example.com/client/',
  // GLOBAL_ALL_SERVER_LIST: 'https://game.example.com/game/getServerList.php',
  // GLOBAL_LAST_SERVER_LIST: 'https://game.example.com/game/getServerList.php',
};
