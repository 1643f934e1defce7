import lateFace from '@fontsource/ma-shan-zheng/files/ma-shan-zheng-latin-400-normal.woff2?url';
import { beforeAll, expect, test, vi } from 'vitest';
import { frame } from '../src/engine/frame';
import { stage } from '../src/engine/stage';
import { Label } from '../src/engine/text/Label';
import { awaitFaces } from '../src/engine/text/lateFaces';
import { colorAt, openScreen, until } from './setup/screen';

beforeAll(async () => {
  await openScreen();
});

function addBar(color: string, y: number) {
  const label = stage.addChild(new Label('█████'));
  label.color = color;
  label.fontSize = 40;
  label.y = y;
  return label;
}

const colorOf = (label: Label) => colorAt(label.x + label.width / 2, label.y + label.height / 2);

test('a text is painted once for all changes of a frame, and not while it is hidden', () => {
  const paint = vi.spyOn(CanvasRenderingContext2D.prototype, 'fillText');
  const label = addBar('#ff0000', 0);
  label.visible = false;
  frame.tick();
  expect(paint).not.toHaveBeenCalled();
  label.visible = true;
  expect(colorOf(label)).toEqual([255, 0, 0]);
  label.color = '#00ff00';
  label.bold = true;
  expect(colorOf(label)).toEqual([0, 255, 0]);
  label.x = 20;
  frame.tick();
  // Another look and back within a frame is none.
  label.color = '#0000ff';
  expect(label.layout.texts[0].style.color).toBe('#0000ff');
  label.color = '#00ff00';
  frame.tick();
  expect(paint).toHaveBeenCalledTimes(2);
  label.color = '#0000ff';
  expect(colorOf(label)).toEqual([0, 0, 255]);
  label.destroy();
  paint.mockRestore();
});

test('texts come back after the graphics card has lost them', async () => {
  const red = addBar('#ff0000', 0);
  frame.tick();
  const green = addBar('#00ff00', 100);
  frame.tick();
  const restored = new Promise((resolve) =>
    stage.renderer!.canvas.addEventListener('webglcontextrestored', resolve, { once: true }),
  );
  stage.renderer!.context.forceContextLoss();
  await restored;
  expect([colorOf(red), colorOf(green)]).toEqual([
    [255, 0, 0],
    [0, 255, 0],
  ]);
  red.destroy();
  green.destroy();
});

test('texts that were shown before their face had come take it on', async () => {
  document.fonts.add(new FontFace('Late', `url(${lateFace})`));
  const [shown, kept] = [new Label('MMMiii'), new Label('MMM')];
  stage.addChild(shown);
  for (const label of [shown, kept]) label.font = 'Late';
  const before = [shown.width, kept.width];
  const paint = vi.spyOn(CanvasRenderingContext2D.prototype, 'fillText');
  await until(() => {
    frame.tick();
    return shown.width !== before[0];
  });
  frame.tick();
  expect(kept.width).not.toBe(before[1]);
  expect(paint).toHaveBeenCalledTimes(2);
  for (const label of [shown, kept]) label.destroy();
  paint.mockRestore();
});

test('texts take on a face that the page names only after they were shown', async () => {
  let complete = () => {};
  const areNamed = awaitFaces(new Promise<void>((resolve) => (complete = resolve)));
  const label = stage.addChild(new Label('MMMiii'));
  label.font = 'Unnamed';
  const { width } = label;
  for (let count = 0; count < 3; count++) {
    frame.tick();
    await new Promise((resolve) => setTimeout(resolve, 10));
  }
  document.fonts.add(new FontFace('Unnamed', `url(${lateFace})`));
  complete();
  await areNamed;
  await until(() => {
    frame.tick();
    return label.width !== width;
  });
  label.destroy();
});

test('textures go with their texts', () => {
  const { gl } = stage.renderer!;
  const made = vi.spyOn(gl, 'createTexture');
  const gone = vi.spyOn(gl, 'deleteTexture');
  for (let round = 0; round < 20; round++) {
    const labels = ['#ff0000', '#00ff00', '#0000ff'].map((color, index) => addBar(color, index * 50));
    frame.tick();
    labels[0].text = '█';
    frame.tick();
    for (const label of labels) label.destroy();
  }
  frame.tick();
  expect(made.mock.calls.length).toBeGreaterThan(0);
  expect(gone.mock.calls.length).toBe(made.mock.calls.length);
});
