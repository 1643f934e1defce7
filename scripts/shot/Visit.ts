import type { Page, Request } from 'playwright-core';
import { takePicture } from '../../tests/setup/painting.ts';
import { messagesAbout, messagesFor, openingOf } from './screens.ts';

/** The screens that show before the login, with what opens them: code, or settings in the page's address. */
const beforeLogin: Record<string, string> = {
  LoginPanel: '',
  ServerSelectPanel: 'open()',
  ServerNoticePanel: 'show()',
  ServerYinsiPanel: 'showAge()',
  ReadMePanel: 'open()',
  OpenServerTip: 'FIRST_OPEN_TIME=4000000000',
};

/** A server that is entered without a press. */
const DIRECT = 'TARGET_SERVER_ID=6';

/** In ms. Nothing has been asked for in this time: the screen is complete. */
const QUIET = 700;
/** A busy machine takes its time over a login. */
const LONGEST = 120_000;
const A_MOMENT = 30_000;

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** A player who looks at one screen after the other. */
export class Visit {
  /** What the console has complained about since it was last asked. */
  private complaints: string[] = [];
  private readonly openRequests = new Set<Request>();
  private lastAnswer = 0;
  private isLoggedIn = false;
  /** What was opened last. Pages of hubs, opened by themselves, are closed by nobody else. */
  private guest: string | undefined;

  constructor(
    private readonly page: Page,
    private readonly address: string,
    private readonly account: string,
  ) {
    page.setDefaultTimeout(LONGEST);
    page.on('console', (line) => line.type() === 'error' && this.complaints.push(line.text()));
    page.on('pageerror', (error) => this.complaints.push(String(error.stack)));
    page.on('request', (request) => this.openRequests.add(request));
    page.on('requestfinished', (request) => this.answered(request));
    page.on('requestfailed', (request) => this.answered(request));
  }

  /** Opens a screen as a player would come to see it; false if it doesn't come up. */
  async show(name: string) {
    if (name in beforeLogin) await this.showBeforeLogin(name);
    else await this.showInGame(name);
    await this.settle();
    return this.isShown(name);
  }

  /** On a busy machine it may take a second try: one picture must not end a run of hundreds. */
  takePicture(path?: string) {
    const take = () => takePicture(this.page, path);
    return take().catch(take);
  }

  takeComplaints() {
    const { complaints } = this;
    this.complaints = [];
    return complaints;
  }

  private async showBeforeLogin(name: string) {
    this.isLoggedIn = false;
    const way = beforeLogin[name];
    const isCode = way.endsWith(')');
    await this.load(isCode ? '' : way);
    await this.until(() => this.isShown('LoginPanel'));
    await this.settle();
    if (isCode) await this.run(`panels.${name}.${way}`);
    await this.until(() => this.isShown(name), A_MOMENT);
  }

  /** By a message that leads there; else by its name, as other screens open it. */
  private async showInGame(name: string) {
    if (!this.isLoggedIn) await this.login();
    await this.run('void PanelManager.closeFull()');
    if (this.guest) await this.run(`void panels.${this.guest}.close?.()`);
    this.guest = (await this.isShown(name)) ? undefined : name;
    await this.run('void panels.SceneLoading.removeSelf()');
    for (const message of await messagesFor(name)) {
      await this.push(message);
      await this.settle();
      if (await this.isShown(name)) return;
    }
    await this.run(`panels.${name}.${await openingOf(name)}`).catch((error) => this.complaints.push(String(error)));
    await this.settle();
    if (!(await this.isShown(name))) await this.force(name);
  }

  /** A screen that opens only on the way which leads to it is filled, and opened all the same. */
  private async force(name: string) {
    for (const message of await messagesAbout(name)) await this.push(message);
    await this.settle();
    await this.run(`void panels.${name}.comeUp?.()`).catch((error) => this.complaints.push(String(error)));
  }

  private push(message: string) {
    const address = new URL(`command?account=${this.account}`, this.address);
    return fetch(address, { method: 'POST', body: `push ${message}` });
  }

  private async login() {
    this.guest = undefined;
    await this.load(DIRECT);
    await this.until(() => this.run(`Global.LOGIN_TOKEN !== '' && !panels.SceneLoading.parent && !lateCode.isComing`));
    this.isLoggedIn = true;
  }

  private load(settings: string) {
    this.openRequests.clear();
    return this.page.goto(`${this.address}?ACCOUNT=${this.account}&${settings}`);
  }

  private isShown(name: string) {
    return this.run(`Boolean(panels.${name}.inStage?.() || panels.${name}.parent)`);
  }

  /** Runs code that may use the client's own `panels`, `PanelManager` and what the player has. */
  private run(code: string): Promise<unknown> {
    return this.page.evaluate(`(async () => {
      const { panels } = await import('/src/core/panel.ts');
      const { PanelManager } = await import('/src/core/ui/PanelManager.ts');
      const { lateCode } = await import('/src/engine/lateCode.ts');
      const { BagModel } = await import('/src/data/BagModel.ts');
      const { HeroData } = await import('/src/data/HeroData.ts');
      return ${code};
    })()`);
  }

  private async until(holds: () => Promise<unknown>, longest = LONGEST) {
    const end = Date.now() + longest;
    while (Date.now() < end) {
      if (await holds()) return true;
      await wait(50);
    }
    return false;
  }

  private answered(request: Request) {
    this.openRequests.delete(request);
    this.lastAnswer = Date.now();
  }

  /** Waits for the pictures, and for whatever moves in. */
  private async settle() {
    this.lastAnswer = Date.now();
    await this.until(async () => !this.openRequests.size && Date.now() - this.lastAnswer > QUIET);
  }
}
