import { createInterface } from 'node:readline';
import type { Plugin, ViteDevServer } from 'vite';
import { Sandbox } from './Sandbox.ts';

/** Puts the sandbox behind the development server: one address for the game and all that the operator would own. */
export function sandbox(): Plugin {
  return {
    name: 'sandbox',
    apply: 'serve',
    config: () => ({ server: { watch: { ignored: ['**/.cache/**'] } } }),
    configureServer(server) {
      const sandbox = new Sandbox(
        async <Module>(path: string) => (await server.ssrLoadModule(`/sandbox/${path}`)) as Module,
      );
      server.middlewares.use((request, response, next) => sandbox.handle(request, response, next));
      if (server.httpServer) sandbox.attach(server.httpServer);
      followChanges(server, sandbox);
      listenToConsole(server, sandbox);
    },
  };
}

/** Changes show at once: the page loads anew, and clients come back to a changed game by themselves. */
function followChanges({ watcher, ws }: ViteDevServer, sandbox: Sandbox) {
  watcher.on('change', (file) => {
    const [, part] = /[\\/](protocol|sandbox[\\/](?:game|scenes|art|skeletons|sounds|maps))[\\/]/.exec(file) ?? [];
    if (part && /protocol|game/.test(part)) sandbox.restart();
    else if (part) ws.send({ type: 'full-reload' });
  });
}

function listenToConsole({ httpServer }: ViteDevServer, sandbox: Sandbox) {
  if (process.env.VITEST) return;
  httpServer?.once('listening', () => {
    if (!process.stdin.isTTY) return;
    const lines = createInterface({ input: process.stdin });
    lines.on('line', async (line) => console.log(await sandbox.command(line)));
    httpServer.once('close', () => lines.close());
  });
}
