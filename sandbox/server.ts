import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { type Load, Sandbox } from './Sandbox';

const load: Load = (path) => import(/* @vite-ignore */ new URL(path, import.meta.url).href);

/** The sandbox by itself, for pages of any address; on any free port unless one is given. */
export async function startSandbox({ port = 0 } = {}) {
  const sandbox = new Sandbox(load);
  const server = createServer((request, response) => {
    response.setHeader('access-control-allow-origin', '*');
    sandbox.handle(request, response, () => response.writeHead(404).end());
  });
  sandbox.attach(server);
  // Whoever measures a client measures the client.
  await sandbox.prepare();
  await new Promise<void>((resolve) => server.listen(port, '127.0.0.1', resolve));
  const address = `127.0.0.1:${(server.address() as AddressInfo).port}`;
  return {
    url: `http://${address}/`,
    socket: `ws://${address}/ws`,
    command: (line: string) => sandbox.command(line),
    close() {
      sandbox.restart();
      server.close();
    },
  };
}
