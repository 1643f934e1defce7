import { type Canvas, createCanvas } from '@napi-rs/canvas';
import type { Pen } from './brush';

export interface Size {
  width: number;
  height: number;
}

/** A picture that can be drawn at any size; it looks best at its natural one. */
export interface Drawing extends Size {
  /** "top,right,bottom,left" when the picture may be stretched between these edges. */
  grid?: string;
  /** How it looks when it is chosen or ticked; it is then the last of its states. */
  chosen?: Drawing;
  draw(pen: Pen, width: number, height: number): void;
}

export function drawn(drawing: Drawing, { width, height }: Size = drawing): Canvas {
  const canvas = createCanvas(width, height);
  drawing.draw(canvas.getContext('2d'), width, height);
  return canvas;
}

/** A fraction of what a PNG or JPEG takes; browsers go by what is in a file, whatever it is called. */
export const packed = (canvas: Canvas) => canvas.toBuffer('image/webp', 85);
