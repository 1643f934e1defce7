import { randomUUID } from 'node:crypto';
import { type Browser, chromium, type Page } from 'playwright-core';
import { inject } from 'vitest';
import type { Panels } from '../../src/core/panel';
import type { BasePanel } from '../../src/core/ui/BasePanel';
import type { BagModel } from '../../src/data/BagModel';
import type { RoleData } from '../../src/data/RoleData';
import type { Point } from '../../src/engine/geometry';
import type { lateCode } from '../../src/engine/lateCode';
import type { Node } from '../../src/engine/node';
import type { MsgSender } from '../../src/net/MsgSender';
import type { CopyInfo } from '../../src/net/wire/records';
import { paintForPicturesOnly, takePicture } from '../setup/painting';

/** A server that is entered without a press. */
const DIRECT = '?TARGET_SERVER_ID=6';

/** How often a test looks for what it waits for: about a minute. On a busy machine each look takes longer, too. */
const PATIENCE = 1000;

/** In ms: what has just come up takes no press yet. */
const REST = 400;

/** What a test can look at: the screens, who the player is and what he has. `MsgSender` speaks to the server for him. */
type Client = Panels & {
  BagModel: typeof BagModel;
  RoleData: typeof RoleData;
  MsgSender: typeof MsgSender;
  lateCode: typeof lateCode;
  tips: string[];
};

const recordTips = `(async () => {
  const { FloatTip } = await import('/src/core/ui/FloatTip.ts');
  const { add } = FloatTip;
  globalThis.tips = [];
  FloatTip.add = (text, ...rest) => {
    tips.push(text);
    add(text, ...rest);
  };
})()`;

/**
 * `SHAKE=1 DELAY=1500 npx vitest run --project play` taps twice whatever asks the server, and between the taps every list
 * gets new cells.
 */
const { SHAKE, DELAY } = process.env;
/** In ms, how long the sandbox's answers take at present. */
let delay = 0;
const countRequests = `(async () => {
  const { stage } = await import('/src/engine/stage.ts');
  const { frame } = await import('/src/engine/frame.ts');
  globalThis.notePress ??= stage.on('capture:down', () => (globalThis.pressedAt = frame.now));
  return (await import('/src/net/requests.ts')).countRequests();
})()`;
/**
 * On a busy machine the second tap comes late: then it is made only while the first one has no answer, and what it has
 * hit is still there, but never on a tick, which it would rightly turn back.
 */
const tapAgain = `(async (find, place, delay) => {
  const { List } = await import('/src/engine/controls/List.ts');
  const { CheckBox } = await import('/src/engine/controls/CheckBox.ts');
  const { frame } = await import('/src/engine/frame.ts');
  const renew = (node) => {
    if (node instanceof List && node.template) node.template = node.template;
    node.children.forEach(renew);
  };
  renew(stage);
  await new Promise(requestAnimationFrame);
  const isThere = () => {
    try {
      const now = freePlaceOf(find());
      return now?.x === place.x && now.y === place.y && !(find() instanceof CheckBox);
    } catch {
      return false;
    }
  };
  const late = frame.now - pressedAt;
  if (late > 250 && !(late < delay && isThere())) return;
  const event = { clientX: place.x, clientY: place.y, isPrimary: true };
  for (const type of ['pointerdown', 'pointerup'])
    document.querySelector('canvas').dispatchEvent(new PointerEvent(type, event));
})`;

/** Runs in the page, where nothing of the test's own can be seen. */
type Look<Result> = (client: Client, ...args: never[]) => Result;

/** The client in a browser, as a player has it. Whoever opens one is alone in his game; `invite` brings others. */
export class Game {
  /** What the console has complained about. */
  readonly complaints: string[] = [];

  private constructor(
    private readonly browser: Browser,
    private readonly address: string,
    private readonly page: Page,
  ) {
    page.on('console', (line) => line.type() === 'error' && this.complaints.push(line.text()));
    page.on('pageerror', (fault) => this.complaints.push(String(fault.stack)));
  }

  /**
   * Opens the page. `query` are settings in its address. The screen is small, for without a graphics card every pixel
   * costs time.
   */
  static async open(query = '', width = 360, height = 640) {
    const { port, browser } = inject('playground');
    const address = `http://${randomUUID()}.localhost:${port}/`;
    return Game.show(await chromium.connect(browser), address, query, width, height);
  }

  private static async show(browser: Browser, address: string, query: string, width = 360, height = 640) {
    const page = await browser.newPage({ viewport: { width, height } });
    await paintForPicturesOnly(page);
    const game = new Game(browser, address, page);
    await page.goto(address + query, { timeout: 0 });
    await page.evaluate(recordTips);
    return game;
  }

  /** Enters the game; the main screen is there when this is done. */
  static async enter() {
    const game = await Game.open(DIRECT);
    await game.untilEntered();
    // `DELAY=3000 npx vitest run --project play` plays all of it as in a train.
    if (DELAY) await game.command(`delay ${DELAY}`);
    return game;
  }

  /** Another player enters the same sandbox. He goes when this one leaves. */
  async invite(account: string) {
    const friend = await Game.show(this.browser, this.address, `${DIRECT}&ACCOUNT=${account}`);
    await friend.untilEntered();
    return friend;
  }

  /** All of the game is there, too. */
  untilEntered() {
    return this.until(
      ({ TiangongPanel, SceneLoading, lateCode }) =>
        TiangongPanel.inStage() && !SceneLoading.parent && !lateCode.isComing,
    );
  }

  /** Nobody may have paid twice for the same, however long the answers took. */
  async leave() {
    const paidTwice = await this.command('complaints');
    await this.browser.close();
    if (paidTwice.includes(' again ')) throw new Error(paidTwice);
  }

  read<Result>(look: Look<Result>, ...args: unknown[]): Promise<Result> {
    return this.run(`(${look})(client, ...args)`, args);
  }

  /** Runs code of the page's own, which may import its files. */
  evaluate(code: string) {
    return this.page.evaluate(code);
  }

  /** Waits for something to be true. */
  async until(look: Look<unknown>, ...args: unknown[]) {
    for (let looks = 0; !(await this.read(look, ...args).catch(() => false)); looks++) {
      if (looks === PATIENCE) await this.giveUp(look);
      await this.page.waitForTimeout(50);
    }
  }

  /** Waits until a screen is there and can be pressed. */
  async at(name: keyof Panels) {
    await this.until((client, name: keyof Panels) => (client[name] as BasePanel).inStage(), name);
    await this.rest();
  }

  /** Until what has come up can be pressed. */
  rest() {
    return this.pause(REST);
  }

  async openDungeons() {
    await this.tap(({ MenuBar }) => MenuBar.ui.btn3);
    await this.until(({ CopyMainPanel }) => CopyMainPanel.inStage());
  }

  /** Presses a mode in the menu of dungeons. */
  enterDungeon(panelID: number) {
    return this.tap(({ CopyMainPanel }, wanted: number) => {
      const { list } = CopyMainPanel.ui;
      list.scrollTo(list.array.findIndex((mode) => (mode as CopyInfo).panelID === wanted));
      return list.cells.find((cell) => (cell.dataSource as CopyInfo).panelID === wanted);
    }, panelID);
  }

  /** Fights with the heroes as they stand, watches nothing of it, and puts the result away. */
  async fight() {
    await this.beginFight();
    await this.leaveFight();
    await this.tap(({ CombatEndPanel }) => CombatEndPanel.ui.btnClose);
  }

  async beginFight() {
    await this.until(({ CombatReady }) => CombatReady.inStage() && CombatReady.ui.btnStart.label !== '');
    await this.rest();
    await this.tap(({ CombatReady }) => CombatReady.ui.btnStart);
    await this.until(({ Alert, CombatPanel }) => Alert.inStage() || CombatPanel.inStage());
    if (await this.read(({ Alert }) => Alert.inStage())) await this.tap(({ Alert }) => Alert.ui.btnYes);
  }

  /** Leaves a fight for its result. On a busy machine it is over before anybody can. */
  async leaveFight() {
    await this.tap(({ CombatPanel, CombatEndPanel }) =>
      CombatEndPanel.inStage() ? CombatEndPanel.ui.boxContent : CombatPanel.ui.btnBack,
    );
    await this.until(({ CombatEndPanel }) => CombatEndPanel.inStage() && CombatEndPanel.ui.boxContent.visible);
    await this.rest();
  }

  /** Types a line into the sandbox's console, for the players of this game, and returns what it says. */
  command(line: string) {
    if (line.startsWith('delay ')) delay = Number.parseInt(line.slice(6), 10);
    return this.page.evaluate(async (body) => (await fetch('/command', { method: 'POST', body })).text(), line);
  }

  /** Lets everything arrive that has been asked for; from then on no scene, picture or figure comes any more. */
  async holdFiles() {
    const look = `import('/src/engine/loader.ts').then(({ loader }) => !loader.isBusy)`;
    while (!(await this.evaluate(look))) await this.pause(100);
    await this.page.route(/\/(ui|res|client)\/(?!sound)/, () => {});
  }

  pause(ms: number) {
    return this.page.waitForTimeout(ms);
  }

  /** What the player sees, as a file in the folder of pictures. */
  picture(name: string) {
    return takePicture(this.page, `.cache/shots/${name}.png`);
  }

  /** The lines that have floated over the screen since the last call; they go too fast to be looked for. */
  tips() {
    return this.read(({ tips }) => tips.splice(0));
  }

  /** Presses the middle of a node, once it is seen, rests, takes presses, and no other screen lies over it. */
  async tap(find: Look<Node | null | undefined>, ...args: unknown[]) {
    const { x, y } = await this.atRest('freePlaceOf', find, args);
    if (!SHAKE) return this.page.mouse.click(x, y);
    const before = await this.page.evaluate(countRequests);
    await this.page.mouse.click(x, y);
    if ((await this.page.evaluate(countRequests)) === before) return;
    await this.run(`${tapAgain}(() => (${find})(client, ...args), ${JSON.stringify({ x, y })}, ${delay})`, args);
  }

  /** Drags what lies at one place of the screen to another one. */
  async drag(from: Point, to: Point) {
    await this.page.mouse.move(from.x, from.y);
    await this.page.mouse.down();
    await this.page.mouse.move(to.x, to.y, { steps: 8 });
    await this.page.mouse.up();
  }

  /** Where the middle of a node is on the screen, once it is there and rests. */
  place(find: Look<Node | null | undefined>, ...args: unknown[]) {
    return this.atRest('placeOf', find, args);
  }

  private async atRest(placeOf: string, find: Look<Node | null | undefined>, args: unknown[]): Promise<Point> {
    let place: Point | undefined;
    for (let looks = 0; ; looks++) {
      if (looks === PATIENCE) await this.giveUp(find);
      const before = place;
      place = await this.run<Point | undefined>(`${placeOf}((${find})(client, ...args))`, args).catch(() => undefined);
      if (place?.x !== undefined && place.x === before?.x && place.y === before.y) return place;
      await this.page.waitForTimeout(50);
      // On a busy machine nothing has moved yet: a frame takes longer than that.
      await this.page.evaluate('new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done)))');
    }
  }

  private async giveUp(look: Look<unknown>) {
    await this.picture('in-vain');
    throw new Error(`Nothing came of ${look}. What the player sees is in .cache/shots/in-vain.png.`);
  }

  private run<Result>(code: string, args: unknown[]): Promise<Result> {
    return this.page.evaluate(`(async () => {
      const { panels } = await import('/src/core/panel.ts');
      const { BagModel } = await import('/src/data/BagModel.ts');
      const { RoleData } = await import('/src/data/RoleData.ts');
      const { MsgSender } = await import('/src/net/MsgSender.ts');
      const { Global } = await import('/src/core/Global.ts');
      const { lateCode } = await import('/src/engine/lateCode.ts');
      const { hitTest } = await import('/src/engine/input.ts');
      const { stage } = await import('/src/engine/stage.ts');
      const { isFresh } = await import('/src/core/ui/freshPages.ts');
      const client = Object.assign(Object.create(panels), { BagModel, RoleData, MsgSender, lateCode, tips });
      const args = ${JSON.stringify(args)};
      const middleOf = (node) => {
        // Figures stand on their position.
        const { x, y, width, height } = node.hitArea?.width ? node.hitArea : { x: 0, y: 0, width: node.width, height: node.height };
        return node.toStage({ x: x + width / 2, y: y + height / 2 });
      };
      const placeOf = (node) => (node?.onStage ? stage.toScreen(middleOf(node)) : undefined);
      const isSeen = (node) => !node || (node.visible && isSeen(node.parent));
      const freePlaceOf = (node) => {
        if (!node?.onStage || !isSeen(node)) return undefined;
        const middle = middleOf(node);
        if (isFresh(node, middle)) return undefined;
        let shared = stage.children.slice().reverse().map((child) => hitTest(child, middle)).find(Boolean);
        while (shared && !shared.contains(node)) shared = shared.parent;
        const isScreen = shared && ![stage, Global.uiroot, ...Global.uiroot.children].includes(shared);
        return isScreen ? placeOf(node) : undefined;
      };
      return ${code};
    })()`);
  }
}
