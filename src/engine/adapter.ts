import { DOMAdapter } from 'pixi.js';
import { host } from './host';

/** Some runtimes have a canvas but no page. Pixi, which would ask the page for what it needs, then gets it from here. */
if (!host.hasPage && typeof OffscreenCanvas === 'function') {
  DOMAdapter.set({
    createCanvas: (width = 1, height = 1) => host.createCanvas(width, height) as HTMLCanvasElement,
    createImage: () => new Image(),
    getCanvasRenderingContext2D: () => OffscreenCanvasRenderingContext2D,
    getWebGLRenderingContext: () => WebGLRenderingContext,
    getNavigator: () => ({ userAgent: host.userAgent, gpu: null }),
    getBaseUrl: () => '',
    getFontFaceSet: () => null,
    fetch: (address, options) => fetch(address, options),
    parseXML: () => {
      throw new Error('There is nothing here that reads XML.');
    },
  });
}
