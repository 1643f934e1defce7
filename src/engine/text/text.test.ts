import { type Container, Rectangle, type Sprite, Texture, TextureSource } from 'pixi.js';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { frame } from '../frame';
import { host } from '../host';
import { install, installed } from '../install';
import { Node } from '../node';
import { stage } from '../stage';
import type { EntryOptions } from '../textEntry';
import { textures } from '../textures';
import { DigitClip } from './DigitClip';
import { HtmlText } from './HtmlText';
import { Label } from './Label';
import { TextInput } from './TextInput';

// Ideographs are 1 em wide, all other characters half an em; a line is 1.1 em high.

afterEach(() => {
  for (const child of stage.children.slice()) child.destroy();
  vi.restoreAllMocks();
});

/** Presses and releases a point of the stage. */
function tap(x: number, y: number) {
  stage.input.down(x, y);
  stage.input.up(x, y);
}

describe('Label', () => {
  it('is as large as its text at once, and as large as it was set', () => {
    const label = new Label();
    const sizes: number[][] = [];
    const note = () => sizes.push([label.width, label.height]);
    label.text = '战力12';
    note();
    label.fontSize = 30;
    note();
    label.text = '战力\n1';
    label.leading = 4;
    note();
    label.width = 30;
    label.wordWrap = true;
    note();
    label.height = 200;
    note();
    expect(sizes).toEqual([
      [60, 22],
      [90, 33],
      [60, 70],
      [30, 107],
      [30, 200],
    ]);
    expect([label.textWidth, label.textHeight]).toEqual([30, 107]);
  });

  it('is drawn anew when its face comes, as wide as it was', async () => {
    vi.spyOn(host, 'hasFont').mockReturnValue(false);
    vi.spyOn(host, 'loadFont').mockResolvedValue();
    const label = stage.addChild(new Label('云栈'));
    label.font = 'Brush';
    const { layout } = label;
    frame.tick();
    expect(label.layout).toBe(layout);
    await Promise.resolve();
    frame.tick();
    expect(label.layout).not.toBe(layout);
    expect(label.layout.width).toBe(layout.width);
  });

  it('stays in its room: smaller, then with "…"; lines that wrap are never cut', () => {
    const label = new Label('一二三四五');
    label.fit = true;
    const shown = () => [label.layout.texts.map(({ text }) => text).join('|'), label.textHeight];
    label.width = 100;
    expect([...shown(), label.textWidth]).toEqual(['一二三四五', 22, 100]);
    label.width = 80;
    expect([...shown(), label.textWidth]).toEqual(['一二三四五', 22, 80]);
    label.width = 50;
    expect(shown()).toEqual(['一二…', 22]);
    expect(label.textWidth).toBeLessThanOrEqual(50);
    label.fit = 'whole';
    expect([...shown(), label.textWidth]).toEqual(['一二三四五', 22, 50]);
    label.fit = true;
    label.wordWrap = true;
    label.height = 30;
    expect(shown()[0]).toBe('一二三|四五');
    label.clearSize();
    expect([...shown(), label.textWidth]).toEqual(['一二三四五', 22, 100]);
  });

  it('keeps neighbours and anchors in place when its text changes', () => {
    const box = stage.addChild(new Node()).setSize(200, 100);
    const label = box.addChild(new Label('一'));
    label.right = 10;
    label.text = '一二三';
    expect(label.x).toBe(130);
  });

  it('translates what is assigned, once, unless it is raw', () => {
    const translate = vi.fn((text: string) => `${text}!`);
    const before = installed.translate;
    install({ translate });
    const label = new Label('名');
    expect([label.textWidth, label.text]).toEqual([30, '名']);
    label.raw = true;
    expect(label.textWidth).toBe(20);
    expect(translate).toHaveBeenCalledTimes(1);
    install({ translate: before });
  });

  it('takes the default font of the moment in which its text is set', () => {
    const { defaultFont } = Label;
    const label = new Label();
    const own = new Label();
    own.font = 'Own';
    Label.defaultFont = 'MyFont';
    label.text = '一';
    own.text = '一';
    Label.defaultFont = defaultFont;
    expect([label.font, own.font, new Label('一').font]).toEqual(['MyFont', 'Own', defaultFont]);
  });
});

describe('HtmlText', () => {
  it('knows the size of its content in the call that sets it, and gives it to the panel', () => {
    const text = new HtmlText();
    Object.assign(text.style, { width: 100, fontSize: 22, color: '#685031', leading: 6 });
    text.html = "恭喜<span color='#ff0000' >玩家</span>获得";
    expect([text.contentWidth, text.contentHeight, text.height]).toEqual([88, 54, 54]);
    text.style.wordWrap = false;
    expect([text.contentWidth, text.contentHeight, text.width]).toEqual([132, 24, 100]);
  });

  it('counts as wide as its box when the lines are aligned within it', () => {
    const text = new HtmlText();
    Object.assign(text.style, { width: 220, height: 100, align: 'center', valign: 'middle' });
    text.html = '一二';
    expect([text.contentWidth, text.contentHeight]).toEqual([220, 100]);
    expect(text.origin).toEqual({ x: 90, y: 39 });
  });

  it('raises "link" for presses on a link only, and lets others through if it is told to', () => {
    const below = stage.addChild(new Node()).setSize(200, 200);
    const text = stage.addChild(new HtmlText());
    const log: string[] = [];
    below.on('click', () => log.push('below'));
    text.mouseThrough = true;
    text.html = "前往<a href='https://a.b'>参与</a>";
    tap(50, 10);
    text.on('link', (target: string) => log.push(target));
    tap(50, 10);
    tap(10, 10);
    expect(log).toEqual(['below', 'https://a.b', 'below']);
  });

  it('puts pictures of the resource tree between the words', () => {
    const use = vi.spyOn(textures, 'use');
    const text = new HtmlText();
    text.html = "好<img src='emoji/07.png' width='36' height='36'/>";
    expect([text.width, text.height]).toEqual([56, 36]);
    expect(use.mock.calls.map(([path]) => path)).toEqual(['emoji/07.png']);
  });
});

describe('DigitClip', () => {
  /** Ten digits and a minus of 20 x 30, as one picture of an atlas that has lost 5 pixels at its left. */
  const picture = new Texture({
    source: new TextureSource({ width: 512, height: 64 }),
    frame: new Rectangle(100, 0, 215, 30),
    orig: new Rectangle(0, 0, 220, 30),
    trim: new Rectangle(5, 0, 215, 30),
  });

  it('is as wide as its digits at once', () => {
    vi.spyOn(textures, 'get').mockReturnValue(picture);
    const clip = new DigitClip();
    const widths: number[] = [];
    const note = () => widths.push(clip.width);
    clip.skin = 'num.png';
    clip.sheet = '-0123456789';
    note();
    clip.value = -105;
    note();
    clip.spaceX = -5;
    note();
    clip.value = 'x7';
    note();
    expect(widths).toEqual([0, 80, 65, 20]);
    expect(clip.height).toBe(30);
  });

  it('finds its digits wherever they lie on the page of an atlas', () => {
    const whole = new Texture({ source: picture.source, frame: new Rectangle(100, 20, 220, 30) });
    vi.spyOn(textures, 'get').mockReturnValue(whole);
    const clip = new DigitClip();
    clip.skin = 'num.png';
    clip.sheet = '-0123456789';
    clip.value = 7;
    const { row } = clip as unknown as { row: Container<Sprite> };
    expect(row.children[0].texture.frame).toMatchObject({ x: 260, y: 20, width: 20, height: 30 });
  });
});

describe('TextInput', () => {
  let options: EntryOptions;
  const entry = { text: '', place: () => {}, close: () => {} };
  beforeEach(() => {
    vi.spyOn(host, 'openTextEntry').mockImplementation((_look, given) => {
      options = given;
      entry.text = given.text;
      return entry;
    });
  });

  function makeInput() {
    const input = stage.addChild(new TextInput()).setSize(200, 40);
    const log: string[] = [];
    for (const type of ['focus', 'change', 'blur']) input.on(type, (text = '') => log.push(type + text));
    return { input, log };
  }

  /** What the player has in the field after a key. */
  function write(text: string) {
    entry.text = text;
    options.onInput(text);
    frame.tick();
  }

  it('is edited in a field of the host from a press until the player leaves it', () => {
    const { input, log } = makeInput();
    input.text = '甲';
    tap(10, 10);
    frame.tick();
    expect([input.hasFocus, entry.text]).toEqual([true, '甲']);
    write('甲乙');
    // A word that he gives up again.
    entry.text = '甲乙bing';
    expect([input.text, input.layout.texts[0].text]).toEqual(['甲乙bing', '甲乙']);
    entry.text = '甲乙';
    options.onClose();
    frame.tick();
    expect([input.hasFocus, input.text]).toEqual([false, '甲乙']);
    expect(log).toEqual(['focus', 'change甲乙', 'blur']);
  });

  it('holds the player to length and characters, and lets a handler rewrite the text', () => {
    const { input } = makeInput();
    Object.assign(input, { maxChars: 3, restrict: '0-9', focus: true });
    write('1a234');
    expect([input.text, entry.text]).toEqual(['123', '123']);
    input.on('change', () => {
      input.text = Math.min(Number(input.text), 150);
    });
    write('999');
    expect([input.text, entry.text]).toEqual(['150', '150']);
  });

  it('gives the focus back when it may not be edited, another page hides it or it leaves the stage', () => {
    const { input, log } = makeInput();
    input.focus = true;
    input.editable = false;
    input.focus = true;
    expect(input.hasFocus).toBe(false);
    input.editable = true;
    input.focus = true;
    input.visible = false;
    frame.tick();
    expect(input.hasFocus).toBe(false);
    input.visible = true;
    input.focus = true;
    input.removeSelf();
    frame.tick();
    expect(input.hasFocus).toBe(false);
    expect(log).toEqual(['focus', 'blur', 'focus', 'blur', 'focus', 'blur']);
  });

  it('has settled its text before the button that is pressed next reads it', () => {
    const { input } = makeInput();
    const button = stage.addChild(new Node()).setSize(50, 50).setPos(300, 0);
    const read = vi.fn();
    button.on('click', () => read(input.text));
    input.on('blur', () => {
      input.text = Number.parseInt(input.text, 10) || 1;
    });
    input.focus = true;
    write('x');
    tap(310, 10);
    expect(read).toHaveBeenCalledWith('1');
  });
});
