import { type Browser, chromium } from 'playwright-core';
import { createServer, type ViteDevServer } from 'vite';
import { needChromium } from '../../tests/setup/chromium.ts';
import { paintForPicturesOnly } from '../../tests/setup/painting.ts';
import { Visit } from './Visit.ts';

/** The client in a browser, with a sandbox of its own, to take pictures of. */
export class Studio {
  private constructor(
    private readonly server: ViteDevServer,
    private readonly browser: Browser,
    private readonly viewport: { width: number; height: number },
  ) {}

  static async open(width: number, height: number) {
    const server = await createServer({ server: { port: 0, hmr: false }, logLevel: 'error' });
    await server.listen();
    const browser = await chromium.launch({ executablePath: needChromium() });
    return new Studio(server, browser, { width, height });
  }

  /** A page for a player of its own, beside those of others. */
  async visit(account: string) {
    const page = await this.browser.newPage({ viewport: this.viewport });
    await paintForPicturesOnly(page);
    return new Visit(page, this.server.resolvedUrls!.local[0], account);
  }

  async close() {
    await this.browser.close();
    await this.server.close();
  }
}
