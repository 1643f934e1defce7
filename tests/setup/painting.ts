import type { Page } from 'playwright-core';

declare global {
  var isPainting: boolean;
}

/** What paints on the screen, or on a picture in the making. */
const calls = ['clear', 'drawArrays', 'drawElements', 'drawArraysInstanced', 'drawElementsInstanced'] as const;

/**
 * Without a graphics card every painted frame keeps the whole machine busy. The page plays on as ever, but its screen
 * is painted only for `takePicture`. To be called before the page loads.
 */
export function paintForPicturesOnly(page: Page) {
  return page.addInitScript((names) => {
    const gl = WebGL2RenderingContext.prototype;
    const { bindFramebuffer } = gl;
    const targets = new WeakMap<WebGL2RenderingContext, WebGLFramebuffer | null>();
    gl.bindFramebuffer = function (target, buffer) {
      if (target !== this.READ_FRAMEBUFFER) targets.set(this, buffer);
      bindFramebuffer.call(this, target, buffer);
    };
    for (const name of names) {
      const paint = gl[name] as (...args: unknown[]) => void;
      gl[name] = function (this: WebGL2RenderingContext, ...args: unknown[]) {
        if (globalThis.isPainting || targets.get(this)) paint.apply(this, args);
      };
    }
  }, calls);
}

/** What the player would see now. */
export async function takePicture(page: Page, path?: string) {
  await page.evaluate(async () => {
    globalThis.isPainting = true;
    for (let frame = 0; frame < 2; frame++) await new Promise(requestAnimationFrame);
  });
  try {
    return await page.screenshot({ path });
  } finally {
    await page.evaluate(() => {
      globalThis.isPainting = false;
    });
  }
}
