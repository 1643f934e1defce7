import { frame } from '../../src/engine/frame';
import { stage } from '../../src/engine/stage';

/** Waits for what comes between frames. A test that waits in vain ends by its own time limit. */
export async function until(condition: () => unknown) {
  while (!condition()) await new Promise((resolve) => setTimeout(resolve, 10));
}

/** Opens the picture; all test files share it. */
export async function openScreen(canvas?: OffscreenCanvas) {
  if (!stage.renderer) {
    stage.open({ width: 720, height: 1280, scaleMode: 'fixedWidth', preserveDrawingBuffer: true, canvas });
    await until(() => stage.renderer);
  }
  return stage.renderer!;
}

/** The colour at a point of the stage after a frame: red, green, blue. */
export function colorAt(x: number, y: number) {
  frame.tick(0);
  const { gl } = stage.renderer!;
  const scale = stage.pixelScale;
  const color = new Uint8Array(4);
  gl.readPixels(x * scale, gl.drawingBufferHeight - y * scale, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, color);
  return [...color.slice(0, 3)];
}
