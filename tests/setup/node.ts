import './navigator';
import { DOMAdapter } from 'pixi.js';
import { beforeEach } from 'vitest';
import { forgetPace } from '../../src/net/pace';
import { forgetRequests } from '../../src/net/requests';

// What one test has left without an answer holds up no button of the next.
beforeEach(() => {
  forgetRequests();
  forgetPace();
});

/** Chinese characters are one em wide, all others half an em: close to the real faces and easy to reckon with. */
function fakeWidth(text: string, size: number) {
  let width = 0;
  for (const char of text) width += char.charCodeAt(0) > 0x2e7f ? size : size / 2;
  return width;
}

class FakeContext {
  font = '10px x';
  letterSpacing = '0px';
  measureText(text: string) {
    const size = Number.parseFloat(/([\d.]+)px/.exec(this.font)?.[1] ?? '10');
    const width = fakeWidth(text, size);
    return {
      width,
      actualBoundingBoxLeft: 0,
      actualBoundingBoxRight: width,
      actualBoundingBoxAscent: size * 0.8,
      actualBoundingBoxDescent: size * 0.2,
    };
  }
}

/** Lets the engine run in plain Node: a canvas that can only measure, no picture, no renderer. */
DOMAdapter.set({
  createCanvas: (width = 1, height = 1) =>
    ({ width, height, getContext: (kind: string) => (kind === '2d' ? new FakeContext() : null) }) as never,
  createImage: () => ({}) as never,
  getCanvasRenderingContext2D: () => FakeContext as never,
  getWebGLRenderingContext: () => null as never,
  getNavigator: () => ({ userAgent: 'node', gpu: null }),
  getBaseUrl: () => 'file:///',
  getFontFaceSet: () => null,
  fetch: (url, options) => fetch(url, options),
  parseXML: () => {
    throw new Error('no XML here');
  },
});
