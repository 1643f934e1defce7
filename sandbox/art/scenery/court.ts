import { contour, glow, type Pen, vertical } from '../brush';
import { darken, fade, lighten } from '../colour';
import type { Random } from '../random';
import { drawShade, drawTuft } from './greenery';

/** The eight signs, set into the paving round the pond. */
export function drawInlay(pen: Pen, x: number, y: number): void {
  pen.save();
  pen.translate(x, y);
  pen.scale(0.92, 0.27);
  for (const [radius, width, colour] of [
    [318, 54, fade('#b9a37c', 0.4)],
    [346, 5, fade('#8d7448', 0.55)],
    [290, 5, fade('#8d7448', 0.55)],
  ] as const) {
    pen.beginPath();
    pen.arc(0, 0, radius, 0, Math.PI * 2);
    contour(pen, width, colour);
  }
  pen.fillStyle = fade('#6f5a36', 0.6);
  for (let sign = 0; sign < 16; sign++) {
    pen.save();
    pen.rotate((sign * Math.PI) / 8);
    for (let row = 0; row < 3; row++) {
      const isBroken = (sign >> row) & 1;
      for (const [from, length] of isBroken
        ? [
            [-26, 22],
            [4, 22],
          ]
        : [[-26, 52]])
        pen.fillRect(from, 301 + row * 13, length, 7);
    }
    pen.restore();
  }
  pen.restore();
}

/** Where the first of all players stands. */
export function drawDais(pen: Pen, x: number, y: number): void {
  drawShade(pen, x, y + 8, 88, 0.4);
  for (const [half, lift, light, dark] of [
    [62, 0, '#e9dfc8', '#a89b7f'],
    [47, 8, '#fbf4e2', '#c4b796'],
  ] as const) {
    for (const [dy, fill] of [
      [10, dark],
      [0, light],
    ] as const) {
      pen.beginPath();
      pen.ellipse(x, y - lift + dy, half, half * 0.34, 0, 0, Math.PI * 2);
      pen.fillStyle = fill;
      pen.fill();
    }
    contour(pen, 2.4, '#c8a662');
  }
}

/** The round bed of a tree. */
export function drawBed(pen: Pen, random: Random, x: number, y: number, size: number): void {
  const oval = (half: number, dy: number) => {
    pen.beginPath();
    pen.ellipse(x, y + dy, half, half * 0.34, 0, 0, Math.PI * 2);
  };
  drawShade(pen, x, y + 6, size * 0.9);
  oval(size * 0.62, 7);
  pen.fillStyle = '#a59a80';
  pen.fill();
  oval(size * 0.62, 0);
  pen.fillStyle = '#f1e8d2';
  pen.fill();
  oval(size * 0.52, 0);
  pen.fillStyle = '#92a878';
  pen.fill();
  for (let tuft = 0; tuft < 14; tuft++)
    drawTuft(pen, random, x + random.between(-0.45, 0.45) * size, y + random.between(-2, 10), random.between(7, 12));
}

/** A lamp of stone with a warm light. */
export function drawLamp(pen: Pen, x: number, foot: number, size: number): void {
  drawShade(pen, x, foot, size * 0.6);
  const pale = '#d9d0bb';
  glow(pen, x, foot - size * 0.78, size * 0.95, 'rgba(255,206,120,.6)', 'rgba(255,190,100,0)');
  pen.fillStyle = vertical(pen, foot - size, foot, lighten(pale, 0.5), darken(pale, 0.3));
  pen.fillRect(x - size * 0.2, foot - size * 0.1, size * 0.4, size * 0.1);
  pen.fillRect(x - size * 0.075, foot - size * 0.6, size * 0.15, size * 0.52);
  pen.fillRect(x - size * 0.19, foot - size * 0.66, size * 0.38, size * 0.08);
  pen.fillStyle = '#ffe3a2';
  pen.fillRect(x - size * 0.12, foot - size * 0.9, size * 0.24, size * 0.24);
  pen.beginPath();
  pen.moveTo(x - size * 0.28, foot - size * 0.88);
  pen.quadraticCurveTo(x - size * 0.05, foot - size * 0.98, x, foot - size * 1.16);
  pen.quadraticCurveTo(x + size * 0.05, foot - size * 0.98, x + size * 0.28, foot - size * 0.88);
  pen.closePath();
  pen.fillStyle = '#7d8a7c';
  pen.fill();
}

/** An arched bridge from one point to another, seen from the side. */
export function drawBridge(pen: Pen, from: number, to: number, y: number, rise: number): void {
  const middle = (from + to) / 2;
  const arc = (lift: number, width: number, tone: string) => {
    pen.beginPath();
    pen.moveTo(from, y - lift);
    pen.quadraticCurveTo(middle, y - lift - rise * 2, to, y - lift);
    contour(pen, width, tone);
  };
  arc(-5, 12, '#9d8f74');
  arc(2, 7, '#efe6d0');
  arc(22, 4.5, '#a9483c');
  arc(12, 2.5, '#a9483c');
  for (let way = 0; way <= 1.001; way += 0.125) {
    const x = from + (to - from) * way;
    const level = y - 4 * way * (1 - way) * rise;
    pen.fillStyle = '#93392f';
    pen.fillRect(x - 2.5, level - 27, 5, 26);
  }
}
