import {
  type Container,
  DOMAdapter,
  ExtensionType,
  extensions,
  ImageSource,
  type Matrix,
  Rectangle,
  Texture,
  type WebGLRenderer,
} from 'pixi.js';
import { frame } from '../frame';
import { checkFaces } from './lateFaces';
import type { TextLayout } from './layout';
import { inkOf, type PaintContext, paintTexts } from './paint';
import { type TextPicture, waiting } from './TextPicture';

/** In pixels; every graphics card takes textures of this size. */
const LARGEST_PAGE = 2048;
const FRAMES_BETWEEN_SWEEPS = 600;

const pages = new Set<Page>();

/** A texture with texts that were painted in the same frame. */
class Page {
  private readonly pictures = new Set<TextPicture>();
  private most = 0;

  constructor(private readonly source: ImageSource) {
    pages.add(this);
  }

  take(picture: TextPicture) {
    this.pictures.add(picture);
    this.most = Math.max(this.most, this.pictures.size);
  }

  /** A page that is nearly given up has its last texts painted elsewhere. */
  release(picture: TextPicture) {
    this.pictures.delete(picture);
    if (!this.pictures.size) this.destroy();
    else if (this.pictures.size < this.most / 4) for (const last of this.pictures) last.repaint();
  }

  get isInUse() {
    for (const { text } of this.pictures) if (text.onStage) return true;
    return false;
  }

  /** Ends the page; its texts are painted again when they are next drawn. */
  drop() {
    for (const picture of [...this.pictures]) {
      picture.clear();
      picture.update();
    }
  }

  private destroy() {
    pages.delete(this);
    this.source.destroy();
  }
}

/** A text, or a piece of one that is larger than a page; all in pixels. */
interface Part {
  picture: TextPicture;
  layout: TextLayout;
  /** Where it begins, seen from the beginning of the layout. */
  x: number;
  y: number;
  width: number;
  height: number;
  /** Where it lies on its page. */
  left: number;
  top: number;
}

interface Sheet {
  width: number;
  height: number;
  parts: Part[];
}

function partsOf(picture: TextPicture, scale: number): Part[] {
  const { layout } = picture.text;
  if (!layout.texts.length) return [];
  const ink = inkOf(layout);
  const right = Math.ceil(ink.right * scale);
  const bottom = Math.ceil(ink.bottom * scale);
  const parts: Part[] = [];
  for (let y = Math.floor(ink.y * scale); y < bottom; y += LARGEST_PAGE) {
    for (let x = Math.floor(ink.x * scale); x < right; x += LARGEST_PAGE) {
      const width = Math.min(right - x, LARGEST_PAGE);
      const height = Math.min(bottom - y, LARGEST_PAGE);
      parts.push({ picture, layout, x, y, width, height, left: 0, top: 0 });
    }
  }
  return parts;
}

/** Lays parts in rows on as few sheets as it can. */
function arrange(parts: Part[]): Sheet[] {
  const sheets: Sheet[] = [];
  let sheet: Sheet = { width: 0, height: 0, parts: [] };
  let left = 0;
  let top = 0;
  for (const part of parts.sort((a, b) => b.height - a.height)) {
    if (left + part.width > LARGEST_PAGE) {
      left = 0;
      top = sheet.height;
    }
    if (!sheet.parts.length || top + part.height > LARGEST_PAGE) {
      sheet = { width: 0, height: 0, parts: [] };
      sheets.push(sheet);
      left = 0;
      top = 0;
    }
    part.left = left;
    part.top = top;
    left += part.width;
    sheet.width = Math.max(sheet.width, left);
    sheet.height = Math.max(sheet.height, top + part.height);
    sheet.parts.push(part);
  }
  return sheets;
}

function isVisible(picture: TextPicture) {
  for (let step: Container | null = picture; step; step = step.parent) if (!step.visible) return false;
  return true;
}

let hasPainter = false;

/** Whether something on the screen still lacks its words. */
export const areTextsComing = () => hasPainter && [...waiting].some(isVisible);

/** Paints the texts that are about to be drawn, all on one canvas, so that they go to the graphics card in one go. */
class TextPainter {
  static extension = { type: [ExtensionType.WebGLSystem], name: 'texts' } as const;

  private canvas: HTMLCanvasElement | undefined;
  private context: PaintContext | undefined;
  /** Pixels of the screen to one unit of the design: texts are painted as fine as they are shown. */
  private scale = 1;
  private frames = 0;
  /** In ms, what one text has taken lately. */
  private cost = 0;

  constructor(private readonly renderer: WebGLRenderer) {
    hasPainter = true;
  }

  /** Textures are lost, and the canvas that they came from shows other texts by now. */
  contextChange() {
    this.dropPages();
  }

  prerender({ transform }: { transform: Matrix }) {
    const scale = Math.hypot(transform.a, transform.b) * this.renderer.resolution;
    if (scale !== this.scale) this.dropPages();
    this.scale = scale;
    if (++this.frames % FRAMES_BETWEEN_SWEEPS === 0) this.dropPages((page) => !page.isInUse);
    if (waiting.size) this.paintWaiting();
  }

  destroy() {
    this.dropPages();
  }

  private dropPages(condition = (_page: Page) => true) {
    for (const page of [...pages]) if (condition(page)) page.drop();
  }

  /** As many as the frame has time for; the others show a moment later. */
  private paintWaiting() {
    const { room } = frame;
    if (room <= 0) return;
    const start = performance.now();
    const pictures = [...waiting].filter(isVisible).slice(0, Math.ceil(room / this.cost));
    this.update(pictures);
    if (pictures.length) this.cost = Math.max((performance.now() - start) / pictures.length, this.cost * 0.9);
  }

  private update(pictures: TextPicture[]) {
    for (const picture of pictures) waiting.delete(picture);
    const laidOut = pictures.filter((picture) => picture.text.layout !== picture.painted);
    checkFaces();
    const changed = laidOut.filter((picture) => picture.looksOther());
    const parts = changed.flatMap((picture) => {
      const own = partsOf(picture, this.scale);
      if (!own.length) picture.renew();
      return own;
    });
    const begun = new Set<TextPicture>();
    for (const sheet of arrange(parts)) this.paint(sheet, begun);
    for (const picture of pictures) picture.position.copyFrom(picture.text.origin);
  }

  private paint({ width, height, parts }: Sheet, begun: Set<TextPicture>) {
    const { scale } = this;
    const { canvas, context } = this.begin(width, height);
    const painted: Part[] = [];
    for (const part of parts) {
      const { picture } = part;
      // The first letters of a face take long, which nobody knows before they are painted.
      const isLate = frame.room <= 0 && begun.size > 0;
      if (isLate && !begun.has(picture)) picture.repaint();
      else {
        if (!begun.has(picture)) picture.renew();
        begun.add(picture);
        this.write(context, part);
        painted.push(part);
      }
    }
    if (!painted.length) return;
    const source = new ImageSource({ resource: canvas, resolution: scale });
    this.renderer.texture.initSource(source);
    const page = new Page(source);
    for (const { picture, x, y, left, top, ...size } of painted) {
      const area = new Rectangle(left / scale, top / scale, size.width / scale, size.height / scale);
      picture.add(page, new Texture({ source, frame: area }), x / scale, y / scale);
    }
  }

  private write(context: PaintContext, { layout, x, y, left, top, width, height }: Part) {
    const { scale } = this;
    context.save();
    // No text may reach into another one, which would keep the stain: faces come late, and marks can be stacked.
    context.beginPath();
    context.rect(left, top, width, height);
    context.clip();
    context.setTransform(scale, 0, 0, scale, left - x, top - y);
    paintTexts(context, layout.texts, scale);
    context.restore();
  }

  /** The one canvas, cleared and in the size wanted. */
  private begin(width: number, height: number) {
    this.canvas ??= DOMAdapter.get().createCanvas(1, 1) as HTMLCanvasElement;
    // Kept in main memory: a texture made from there costs a quarter.
    this.context ??= this.canvas.getContext('2d', { willReadFrequently: true })!;
    this.canvas.width = width;
    this.canvas.height = height;
    return { canvas: this.canvas, context: this.context };
  }
}

extensions.add(TextPainter);
