import { randomUUID } from 'node:crypto';
import { type Browser, chromium, type Page } from 'playwright-core';
import { inject } from 'vitest';
import type { Panels } from '../../src/core/panel';
import type { BasePanel } from '../../src/core/ui/BasePanel';
import type { BagModel } from '../../src/data/BagModel';
import type { RoleData } from '../../src/data/RoleData';
import type { frame } from '../../src/engine/frame';
import type { Point } from '../../src/engine/geometry';
import type { lateCode } from '../../src/engine/lateCode';
import type { Node } from '../../src/engine/node';
import type { MsgSender } from '../../src/net/MsgSender';
import type { CopyInfo } from '../../src/net/wire/records';
import { paintForPicturesOnly, takePicture } from '../setup/painting';

/** A server that is entered without a press. */
const DIRECT = '?TARGET_SERVER_ID=6';

/** In frames, how long a test waits in vain: a minute, and longer on a busy machine. Files may take their time. */
const PATIENCE = 3600;

/** In ms of the client's own time: what hasn't moved for so long has come to its place. */
const REST = 80;

/** What a test can look at: the screens, who the player is and what he has. `MsgSender` speaks to the server for him. */
type Client = Panels & {
  BagModel: typeof BagModel;
  RoleData: typeof RoleData;
  MsgSender: typeof MsgSender;
  lateCode: typeof lateCode;
  frame: typeof frame;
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
 * `SPEED=5 npx vitest run --project play` plays as on a machine that is five times as quick: the client's time passes so
 * much more slowly than the test's. `SPEED=0.2` slows the browser down.
 */
const SPEED = Number(process.env.SPEED ?? 1);
const slowTime = `import('/src/engine/frame.ts').then(({ frame }) => {
  const display = frame.display.bind(frame);
  const start = performance.now();
  frame.display = (stamp) => display(start + (stamp - start) / ${SPEED});
})`;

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
    if (SPEED < 1) {
      const session = await page.context().newCDPSession(page);
      await session.send('Emulation.setCPUThrottlingRate', { rate: 1 / SPEED });
    }
    const game = new Game(browser, address, page);
    await page.goto(address + query, { timeout: 0 });
    await page.evaluate(recordTips);
    if (SPEED > 1) await page.evaluate(slowTime);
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
    const complaints = await this.command('complaints');
    await this.browser.close();
    // A test is quicker than any finger: what it does to two things in a row is no second tap that has gone astray.
    if (complaints.includes(SHAKE ? ' again ' : ' again before ')) throw new Error(complaints);
  }

  read<Result>(look: Look<Result>, ...args: unknown[]): Promise<Result> {
    return this.run(`(${look})(client, ...args)`, args);
  }

  /** Runs code of the page's own, which may import its files. */
  evaluate(code: string) {
    return this.page.evaluate(code);
  }

  /** Waits for something to be true. It is looked for in every frame: nothing that a player could see is missed. */
  async until(look: Look<unknown>, ...args: unknown[]) {
    await this.wait('Boolean', look, args);
  }

  /** Waits until a screen is there. */
  at(name: keyof Panels) {
    return this.until((client, name: keyof Panels) => (client[name] as BasePanel).inStage(), name);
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
    await this.closeResult();
  }

  async beginFight() {
    await this.tap(({ CombatReady: { ui } }) => (ui.btnStart.label === '' ? null : ui.btnStart));
    await this.until(({ Alert, CombatPanel }) => Alert.inStage() || CombatPanel.inStage());
    if (await this.read(({ Alert }) => Alert.inStage())) await this.tap(({ Alert }) => Alert.ui.btnYes);
  }

  /** Leaves a fight for its result. On a busy machine it is over before anybody can. */
  async leaveFight() {
    await this.tap(({ CombatPanel, CombatEndPanel }) =>
      CombatEndPanel.inStage() ? CombatEndPanel.ui.boxContent : CombatPanel.ui.btnBack,
    );
    await this.until(({ CombatEndPanel }) => CombatEndPanel.inStage() && CombatEndPanel.ui.boxContent.visible);
  }

  /** Goes from the result of a fight to where it has begun. */
  async closeResult() {
    await this.tap(({ CombatEndPanel }) => CombatEndPanel.ui.btnClose);
    await this.until(({ CombatEndPanel, CombatPanel }) => !CombatEndPanel.isOpen && !CombatPanel.isOpen);
  }

  /** Puts away what the player has won with a tap beside it, and tells what it was. */
  async takeReward() {
    await this.at('CommonRewardPanel');
    const names = await this.read(({ CommonRewardPanel }) =>
      CommonRewardPanel.ui.gridList.list.array.map((item) => (item as { name: string }).name),
    );
    await this.tap(({ CommonRewardPanel }) => CommonRewardPanel.ui.txtDes);
    return names;
  }

  /** Lets the player see what somebody has gained, and goes on. */
  async celebrate() {
    await this.watch('CommonUpPanel', 1500);
    await this.tap(({ CommonUpPanel }) => CommonUpPanel.ui.txtTitle);
  }

  /** Looks at a screen for so long, in ms of the client's own time. Some can't be put away sooner. */
  watch(name: keyof Panels, ms: number) {
    return this.until(
      (client, name: keyof Panels, ms: number) => {
        const screen = client[name] as BasePanel;
        return screen.inStage() && client.frame.now - screen.showedAt > ms;
      },
      name,
      ms,
    );
  }

  /** Types a line into the sandbox's console, for the players of this game, and returns what it says. */
  command(line: string) {
    if (line.startsWith('delay ')) delay = Number.parseInt(line.slice(6), 10);
    return this.page.evaluate(async (body) => (await fetch('/command', { method: 'POST', body })).text(), line);
  }

  /**
   * Lets everything arrive that is asked for, until nothing has been for two seconds of the client's own time; from then on
   * no scene, picture or figure comes any more.
   */
  async holdFiles() {
    await this.evaluate(`(async () => {
      const { loader } = await import('/src/engine/loader.ts');
      const { frame } = await import('/src/engine/frame.ts');
      for (let since = frame.now; frame.now - since < 2000; await new Promise(requestAnimationFrame))
        if (loader.isBusy) since = frame.now;
    })()`);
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
    const { x, y } = await this.wait<Point>('atRest(freePlaceOf)', find, args);
    if (!SHAKE) return this.page.mouse.click(x, y);
    const before = await this.page.evaluate(countRequests);
    await this.page.mouse.click(x, y);
    if ((await this.page.evaluate(countRequests)) === before) return;
    await this.run(`${tapAgain}(() => (${find})(client, ...args), ${JSON.stringify({ x, y })}, ${delay})`, args);
  }

  /** Presses it twice, as quickly as a finger can. */
  async tapTwice(find: Look<Node | null | undefined>, ...args: unknown[]) {
    const { x, y } = await this.wait<Point>('atRest(freePlaceOf)', find, args);
    await this.page.mouse.click(x, y, { clickCount: 2 });
  }

  /** Drags what lies at one place of the screen to another one, as soon as a press counts there. */
  async drag(from: Point, to: Point) {
    await this.page.mouse.move(from.x, from.y);
    await this.wait('takesPress', () => true);
    await this.page.mouse.down();
    await this.page.mouse.move(to.x, to.y, { steps: 8 });
    await this.page.mouse.up();
  }

  /** Where the middle of a node is on the screen, once it is there and rests. */
  place(find: Look<Node | null | undefined>, ...args: unknown[]) {
    return this.wait<Point>('atRest(placeOf)', find, args);
  }

  /** Waits until something comes of a look, as `take` understands it. */
  private async wait<Found>(take: string, look: Look<unknown>, args: unknown[] = []): Promise<Found> {
    const found = await this.run<Found | undefined>(`until(${take}, () => (${look})(client, ...args))`, args);
    if (found) return found;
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
      const { frame } = await import('/src/engine/frame.ts');
      const { loader } = await import('/src/engine/loader.ts');
      const client = Object.assign(Object.create(panels), { BagModel, RoleData, MsgSender, lateCode, frame, tips });
      const args = ${JSON.stringify(args)};
      const middleOf = (node) => {
        // Figures stand on their position.
        const { x, y, width, height } = node.hitArea?.width ? node.hitArea : { x: 0, y: 0, width: node.width, height: node.height };
        return node.toStage({ x: x + width / 2, y: y + height / 2 });
      };
      const placeOf = (node) => (node?.onStage ? stage.toScreen(middleOf(node)) : undefined);
      const isSeen = (node) => !node || (node.visible && node.alpha > 0 && isSeen(node.parent));
      const freePlaceOf = (node) => {
        if (!node?.onStage || !isSeen(node)) return undefined;
        const middle = middleOf(node);
        if (isFresh(node, middle)) return undefined;
        let shared = stage.children.slice().reverse().map((child) => hitTest(child, middle)).find(Boolean);
        while (shared && !shared.contains(node)) shared = shared.parent;
        const isScreen = shared && ![stage, Global.uiroot, ...Global.uiroot.children].includes(shared);
        return isScreen ? placeOf(node) : undefined;
      };
      const takesPress = () => !isFresh(hitTest(stage, stage.input.pointer) ?? stage, stage.input.pointer);
      const atRest = (placeOf) => {
        let last, since;
        return (node) => {
          const place = placeOf(node);
          if (place?.x !== last?.x || place?.y !== last?.y) since = frame.now;
          last = place;
          return place && frame.now - since >= ${REST} && place;
        };
      };
      const until = async (take, look) => {
        for (let left = ${PATIENCE * Math.max(1, SPEED)}; left > 0; ) {
          try {
            const found = take(look());
            if (found) return found;
          } catch {
            // What it looks into isn't there yet.
          }
          if (!loader.isBusy) left--;
          await new Promise(requestAnimationFrame);
        }
      };
      // What the last press or message has led to shows with the next frame.
      await new Promise(requestAnimationFrame);
      return ${code};
    })()`);
  }
}
