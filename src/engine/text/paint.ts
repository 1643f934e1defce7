import { Rect } from '../geometry';
import type { TextBox, TextLayout } from './layout';
import { canvasFont, textWidth } from './measure';

export type PaintContext = CanvasRenderingContext2D | OffscreenCanvasRenderingContext2D;

/** In em: how far the tails and flourishes of letters reach out of their line, except upward. */
const FLOURISH = 0.2;

/** The part of a layout's surroundings that its letters and outlines may reach, in the layout's coordinates. */
export function inkOf({ width, height, texts }: TextLayout) {
  let outline = 0;
  let flourish = 0;
  for (const { style } of texts) {
    outline = Math.max(outline, style.stroke / 2);
    flourish = Math.max(flourish, style.fontSize * FLOURISH);
  }
  const reach = outline + flourish;
  return new Rect(-reach, -outline, width + 2 * reach, height + outline + reach);
}

/** Paints texts in the coordinates of their layout; `scale` is the context's own. */
export function paintTexts(context: PaintContext, texts: readonly TextBox[], scale: number) {
  context.textBaseline = 'alphabetic';
  context.lineJoin = 'round';
  // All outlines first: one must not cover the letter before it.
  for (const box of texts) if (box.style.stroke) outline(context, box, scale);
  for (const box of texts) fill(context, box, scale);
}

function outline(context: PaintContext, box: TextBox, scale: number) {
  context.strokeStyle = box.style.strokeColor;
  context.lineWidth = box.style.stroke;
  write(context, box, scale, (text, x, y) => context.strokeText(text, x, y));
}

function fill(context: PaintContext, box: TextBox, scale: number) {
  const { color, underline, fontSize } = box.style;
  // A canvas that can't read a colour keeps the one before, that of some other text.
  context.fillStyle = '#000';
  context.fillStyle = color;
  write(context, box, scale, (text, x, y) => context.fillText(text, x, y));
  if (underline) context.fillRect(box.x, box.baseline + fontSize * 0.12, box.width, Math.max(1, fontSize / 16));
}

/** Letters stand on a whole row of pixels, else their feet are blurred. */
function write(
  context: PaintContext,
  { text, x, baseline, style }: TextBox,
  scale: number,
  draw: (text: string, x: number, y: number) => void,
) {
  context.font = canvasFont(style);
  const y = Math.round(baseline * scale) / scale;
  if (!style.letterSpacing) {
    draw(text, x, y);
    return;
  }
  let left = x;
  for (const character of text) {
    draw(character, left, y);
    left += textWidth(character, style);
  }
}
