import { Texture } from 'pixi.js';
import { beforeEach, expect, test, vi } from 'vitest';
import { frame } from '../../engine/frame';
import { loader } from '../../engine/loader';
import { Node } from '../../engine/node';
import { element } from '../../engine/scene/builder';
import { classes } from '../../engine/scene/classes';
import { stage } from '../../engine/stage';
import { timers } from '../../engine/timers';
import { Global } from '../Global';
import { panel } from '../panel';
import { ResCache } from '../ResCache';
import type { BasePanel } from './BasePanel';
import { Area } from './controls';
import { FloatTip } from './FloatTip';
import { PanelManager } from './PanelManager';

let calls: string[] = [];
let missing = new Set<string>();
let bringGround = () => {};
const ground = new Promise<ArrayBuffer>((resolve) => {
  bringGround = () => resolve(new ArrayBuffer(1));
});

const scene = element('View', {}, element('Box', { var: 'box' }));
const page = element('View', {}, element('Box', { var: 'box' }), element('Image', { skin: 'ground.jpg' }));

/** Every scene has one box, a page also a background that comes late; every other file is there and empty. */
loader.read = async (address) => {
  if (missing.has(address)) throw new Error('not there');
  if (address.endsWith('.jpg')) return ground;
  const content = address === 'page.scene' ? page : address.endsWith('.scene') ? scene : {};
  return new TextEncoder().encode(JSON.stringify(content)).buffer as ArrayBuffer;
};
loader.tries = 1;

stage.on('screen', Global.onResize);
PanelManager.init();
ResCache.init();

class Screen extends panel({ scene: 'plain.scene', controls: { box: Area } }) {
  protected override init() {
    calls.push(`${this.name} init`);
  }
  protected override onShow() {
    calls.push(`${this.name} show`);
  }
  protected override onClose() {
    calls.push(`${this.name} close`);
  }
  override onRefresh() {
    calls.push(`${this.name} refresh`);
  }
  override onHide() {
    calls.push(`${this.name} hide`);
  }
}

class Full extends panel({ scene: 'full.scene', name: 'full', full: true }, Screen) {}
class Other extends panel({ scene: 'other.scene', name: 'other', full: true }, Screen) {}
class Beneath extends panel({ scene: 'beneath.scene', name: 'beneath', full: true }, Screen) {}
class Dialog extends panel({ scene: 'dialog.scene', name: 'dialog', dialog: true, mask: 0.5 }, Screen) {}
class Notice extends panel({ scene: 'notice.scene', name: 'noHide', full: true }, Screen) {}

/** Long enough for files to come and scenes to be built. */
async function settle() {
  for (let round = 0; round < 12; round++) {
    await new Promise((resolve) => setTimeout(resolve));
    frame.tick(31);
  }
}

async function show(...screens: (typeof BasePanel & (new () => BasePanel))[]) {
  for (const screen of screens) screen.getInstance().open();
  await settle();
}

beforeEach(() => {
  PanelManager.clear();
  PanelManager.openList = [];
  missing = new Set();
  calls = [];
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});

test('opened twice while it loads, a screen is built once and shows once', async () => {
  Full.getInstance().open();
  Full.getInstance().open();
  expect(calls).toEqual([]);
  await settle();
  expect(calls).toEqual(['full init', 'full show']);
  expect(PanelManager.openList).toHaveLength(1);
  expect(Full.getInstance().ui.box.name).toBe('box');
});

test('a page waits for its background, but not for long', async () => {
  class Page extends panel({ scene: 'page.scene', name: 'page', full: true }, Screen) {}
  await show(Page);
  expect(calls).toEqual([]);
  frame.tick(500);
  frame.tick(0);
  expect(calls).toEqual(['page init', 'page show']);
});

test('a page waits half a second for its background; then it stands on plain ground until that has come', async () => {
  class Page extends panel({ scene: 'page.scene', name: 'page', full: true }, Screen) {}
  const [page, beneath] = [Page.getInstance(), Beneath.getInstance()];
  loader.decode('image', () => new Texture());
  await show(Beneath, Page);
  frame.tick(500);
  frame.tick(0);
  expect([page.isReady, beneath.visible, stage.ground === 0]).toEqual([true, false, false]);
  page.close();
  page.open();
  frame.tick(400);
  expect(beneath.visible).toBe(true);
  // Whoever leaves it sooner comes back all the same, and what it has changed is to be seen.
  page.close();
  expect(calls.slice(-2)).toEqual(['beneath refresh', 'page close']);
  page.open();
  frame.tick(500);
  expect(beneath.visible).toBe(false);
  bringGround();
  await settle();
  page.close();
  expect(beneath.visible).toBe(true);
  page.open();
  expect(beneath.visible).toBe(false);
});

test('a screen with faulty hooks takes its place and can be left', async () => {
  const complaints = vi.spyOn(console, 'error').mockImplementation(() => {});
  const fail = () => {
    throw new Error('a fault');
  };
  class Faulty extends panel({ scene: 'faulty.scene', name: 'faulty', full: true }, Screen) {
    protected override init() {
      fail();
    }
    protected override onShow() {
      fail();
    }
    protected override draw() {
      fail();
    }
  }
  await show(Beneath, Faulty);
  expect(Beneath.getInstance().visible).toBe(false);
  Faulty.getInstance().ui.box.on('leave', fail);
  Faulty.getInstance().close();
  expect(Beneath.getInstance().visible).toBe(true);
  expect(complaints).toHaveBeenCalledTimes(4);
  complaints.mockRestore();
});

test('closed while it loads, it stays closed; the next opening builds it', async () => {
  const screen = Other.getInstance();
  screen.open();
  screen.close();
  await settle();
  expect(screen.isReady).toBe(false);
  await show(Other);
  expect(calls).toEqual(['other init', 'other show']);
});

test('a full screen hides what lies beneath it once it stands, and gives it back refreshed', async () => {
  await show(Full, Dialog, Notice);
  calls = [];
  Other.getInstance().open();
  expect(calls).toEqual(['other show', 'dialog hide', 'full hide']);
  expect([Full, Dialog, Notice].map((made) => made.getInstance().visible)).toEqual([false, false, true]);
  calls = [];
  Other.getInstance().close();
  expect(calls).toEqual(['dialog refresh', 'full refresh', 'other close']);
  expect(Dialog.getInstance().visible).toBe(true);
});

test('a page that still loads hides nothing: who leaves the one before it sees where he is', async () => {
  await show(Beneath, Full);
  class Slow extends panel({ scene: 'slowly.scene', name: 'slowly', full: true }, Screen) {}
  Slow.getInstance().open();
  Full.getInstance().close();
  expect([Slow.getInstance().isReady, Beneath.getInstance().visible]).toEqual([false, true]);
  await settle();
  expect([Slow.getInstance().isReady, Beneath.getInstance().visible]).toEqual([true, false]);
});

test('a screen that is covered while it loads hears nothing of it, and comes once it is uncovered', async () => {
  class Late extends panel({ scene: 'late.scene', name: 'late', res: ['late.json'] }, Screen) {}
  await show(Other);
  Other.getInstance().close();
  Late.getInstance().open();
  calls = [];
  Other.getInstance().open();
  await settle();
  Other.getInstance().close();
  expect(calls).toEqual(['other show', 'other close']);
  await settle();
  expect(calls.slice(2)).toEqual(['late init', 'late show']);
});

test('a fault in a covered screen does not keep the next one from opening', async () => {
  class Faulty extends panel({ scene: 'faulty.scene', name: 'faulty' }, Screen) {
    override onHide() {
      throw new Error('fault');
    }
  }
  const fault = vi.spyOn(console, 'error').mockImplementation(() => {});
  await show(Full, Faulty);
  await show(Other);
  expect(fault).toHaveBeenCalled();
  expect([Full, Faulty, Other].map((made) => made.getInstance().visible)).toEqual([false, false, true]);
  fault.mockRestore();
});

test('what calls for a drawing while a panel is being prepared draws once, when all is there', async () => {
  class Tabs extends panel({ scene: 'tabs.scene', name: 'tabs' }, Screen) {
    protected override onShow() {
      this.redraw();
      super.onShow();
    }
    protected override draw() {
      calls.push('drawn');
    }
  }
  await show(Tabs);
  await show(Tabs);
  expect(calls).toEqual(['tabs init', 'tabs show', 'drawn', 'tabs show', 'drawn']);
});

test('a slow phone shows nothing of a page before it is drawn, but what lies beneath it', async () => {
  class Beneath extends panel({ scene: 'beneath.scene', name: 'beneath' }, Screen) {}
  await show(Beneath);
  const beneath = Beneath.getInstance();
  let time = 0;
  const clock = vi.spyOn(performance, 'now').mockImplementation(() => time);
  class Slow extends panel({ scene: 'slow.scene', name: 'slow', full: true }, Screen) {
    protected override onShow() {
      time += 20;
    }
    protected override draw() {
      calls.push('drawn');
    }
  }
  const slow = Slow.getInstance();
  const seen = new Set<string>();
  const stop = frame.on('draw', () => {
    if (slow.isReady && slow.ui.box.inSight) seen.add(calls.includes('drawn') ? 'drawn' : 'undrawn');
    else if (!beneath.visible) seen.add('black');
  });
  slow.open();
  for (let round = 1; round < 12; round++) {
    await new Promise((resolve) => setTimeout(resolve));
    frame.display(round * 50);
  }
  stop();
  clock.mockRestore();
  expect([...seen]).toEqual(['drawn']);
});

test('the dark ground of a page comes with the page, not before it', async () => {
  class Dark extends panel({ scene: 'dark.scene', name: 'dark', full: true, mask: 1 }, Screen) {}
  const dark = Dark.getInstance();
  dark.open();
  expect(dark.childByName('PanelMask')?.alpha).toBe(0);
  await settle();
  expect([dark.isReady, dark.childByName('PanelMask')?.alpha]).toEqual([true, 1]);
  dark.close();
});

test('what lies beneath a page whose files hang can be pressed after a second', async () => {
  class Hanging extends panel({ scene: 'hanging.scene', name: 'hanging', full: true, mask: 1 }, Screen) {}
  const hanging = Hanging.getInstance();
  hanging.open();
  const isDead = () => hanging.childByName('PanelMask')?.visible;
  frame.tick(900);
  expect(isDead()).toBe(true);
  frame.tick(200);
  expect(isDead()).toBe(false);
  await settle();
  expect([hanging.isReady, isDead()]).toEqual([true, true]);
  hanging.close();
});

test('a panel draws after each opening and when asked to, but never while nobody sees it', async () => {
  const draw = vi.fn();
  class Shop extends panel({ scene: 'shop.scene', name: 'shop' }, Screen) {
    protected override draw() {
      draw();
    }
  }
  const shop = Shop.getInstance();
  shop.redraw();
  await show(Shop);
  await show(Full);
  expect(draw).toHaveBeenCalledTimes(1);
  shop.redraw();
  shop.redraw();
  expect(draw).toHaveBeenCalledTimes(1);
  Full.getInstance().close();
  expect(draw).toHaveBeenCalledTimes(2);
  shop.redraw();
  expect(draw).toHaveBeenCalledTimes(3);
  expect(calls.filter((call) => call === 'shop show')).toHaveLength(1);
  shop.close();
  shop.redraw();
  expect(draw).toHaveBeenCalledTimes(3);
});

test('a dialog that a page covers comes above it when it is opened there', async () => {
  await show(Dialog, Full);
  const dialog = Dialog.getInstance();
  expect(dialog.visible).toBe(false);
  dialog.open();
  expect([dialog.visible, Full.getInstance().visible]).toEqual([true, true]);
  expect(stage.find('uiroot/ui')!.children.at(-1)).toBe(dialog);
});

test('a press beside a dialog closes it, one beside another screen does nothing', async () => {
  await show(Full, Dialog);
  const press = () => {
    stage.input.down(700, 1270);
    stage.input.up(700, 1270);
  };
  press();
  expect(Dialog.getInstance().isOpen).toBe(false);
  press();
  expect(Full.getInstance().isOpen).toBe(true);
});

test.each(['lost.scene', 'gone.json'])(
  'a screen that lacks %s says so, closes, and opens when it is there',
  async (file) => {
    const [name] = file.split('.');
    class Broken extends panel({ scene: `${name}.scene`, name, res: [`${name}.json`] }, Screen) {}
    const tip = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
    missing.add(file);
    await show(Broken);
    expect(tip).toHaveBeenCalledWith(`打开失败${name}:${name}.scene`);
    expect([Broken.getInstance().isOpen, PanelManager.openList.length]).toEqual([false, 0]);
    missing.clear();
    await show(Broken);
    expect(Broken.getInstance().inStage()).toBe(true);
  },
);

test('a screen whose scene cannot be built says so and closes', async () => {
  class Odd extends panel({ scene: 'odd.scene', name: 'odd', full: true, mask: 0.5 }, Screen) {}
  const tip = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
  const fault = vi.spyOn(console, 'error').mockImplementation(() => {});
  class Faulty extends Node {
    constructor() {
      super();
      throw new Error('a fault');
    }
  }
  classes.register('module/Faulty', Faulty);
  loader.keep('odd.scene', element('View', {}, element('Box', { runtime: 'module/Faulty' })));
  await show(Odd);
  expect(tip).toHaveBeenLastCalledWith('打开失败odd:odd.scene');
  expect([Odd.getInstance().isOpen, fault.mock.calls.length]).toEqual([false, 1]);
  fault.mockRestore();
});

test('a new screen size reaches every screen that stands, after the usable area is known', async () => {
  await show(Full);
  stage.resize(1080, 2214);
  expect(Full.getInstance().height).toBeCloseTo(Global.STAGE_HEIGHT);
  stage.resize(720, 1280);
  expect(Full.getInstance().height).toBe(1280);
});

test('a screen that was closed while the stage changed its size fits it when it opens again', async () => {
  await show(Full);
  Full.getInstance().close();
  stage.resize(1080, 2214);
  Full.getInstance().open();
  expect(Full.getInstance().height).toBeCloseTo(Global.STAGE_HEIGHT);
  stage.resize(720, 1280);
});

test('a base and its subclass have an instance each', () => {
  expect(Screen.getInstance()).not.toBe(Full.getInstance());
  expect(Full.getInstance()).toBe(Full.getInstance());
});

test('200 openings and closings leave nothing behind', async () => {
  await show(Full, Dialog);
  const count = () => [timers.list().length, Global.uiLayer.children.length, Dialog.getInstance().children.length];
  const round = () => {
    for (const made of [Dialog, Full]) made.getInstance().close();
    for (const made of [Full, Dialog]) made.getInstance().open();
    frame.tick(100);
  };
  round();
  const before = count();
  for (let time = 0; time < 200; time++) round();
  expect(count()).toEqual(before);
});
