/*
 * Paints falling water and a garden pond in fixed colours. Both lay down a shape, clip to it,
 * scatter random strokes inside and then lift the clip. The order of layers carries the picture:
 * mist goes over the foot of the fall once the clip is gone, and the pond is built from its shadow
 * up through rim and water to leaves and fish.
 */
import { contour, glow, type Pen, stroke, vertical } from '../brush';
import { darken, fade } from '../colour';
import type { Random } from '../random';
import { drawShade } from './greenery';
import { stone } from './ground';

/** Water that falls from `y` and is gone in mist. */
export function drawWaterfall(pen: Pen, random: Random, x: number, y: number, width: number, height: number): void {
  pen.save();
  pen.beginPath();
  pen.moveTo(x - width / 2, y);
  pen.lineTo(x + width / 2, y);
  pen.lineTo(x + width * 0.72, y + height);
  pen.lineTo(x - width * 0.72, y + height);
  pen.closePath();
  // Transparent at the very bottom, where the puffs of mist take over.
  const water = pen.createLinearGradient(0, y, 0, y + height);
  water.addColorStop(0, 'rgba(226,240,238,.95)');
  water.addColorStop(0.7, 'rgba(240,248,244,.85)');
  water.addColorStop(1, 'rgba(250,250,242,0)');
  pen.fillStyle = water;
  pen.fill();
  pen.clip();
  for (let line = 0; line < width; line += 2.6) {
    const from = x - width / 2 + line;
    // A strand is half as long as the fall, so even the latest start ends at the foot. Those that
    // begin above `y` are cut by the clip.
    const start = y + random.between(-10, height * 0.5);
    const tone = random.chance(0.5) ? 'rgba(255,255,255,.8)' : 'rgba(120,162,164,.42)';
    // Strands drift outwards as the fall widens: the middle one drops straight, one 40 pixels to
    // the left moves 10 further left.
    stroke(pen, [from, start, from + (from - x) * 0.25, start + height * 0.5], random.between(1.4, 4), tone);
  }
  // The clip has to go first, as the mist spreads beyond the sides of the fall.
  pen.restore();
  for (let puff = 0; puff < 4; puff++) {
    const [at, size] = [x + random.between(-0.9, 0.9) * width, width * random.between(0.8, 1.3)];
    glow(pen, at, y + height * random.between(0.86, 1), size, 'rgba(252,250,240,.8)', 'rgba(252,250,240,0)');
  }
}

/** A round pond with a rim of stone, lotus and carp. */
export function drawPond(pen: Pen, random: Random, x: number, y: number, half: number, flat: number): void {
  // Only sets the path, replacing the one before, so each fill or clip belongs to the latest call.
  // The rim grows by 0.6 as much in height as in width, as the pond is seen at a slant.
  const oval = (grow: number, dy = 0) => {
    pen.beginPath();
    pen.ellipse(x, y + dy, half + grow, flat + grow * 0.6, 0, 0, Math.PI * 2);
  };
  drawShade(pen, x, y + flat * 0.5, half * 1.25, 0.34);
  // Lies 9 pixels lower than the light rim painted next, and what sticks out below looks like the
  // thickness of the stone.
  oval(16, 9);
  pen.fillStyle = darken(stone, 0.42);
  pen.fill();
  oval(16);
  pen.fillStyle = vertical(pen, y - flat, y + flat, '#fbf4e2', '#d9cdb0');
  pen.fill();
  oval(0);
  pen.fillStyle = vertical(pen, y - flat, y + flat, '#4f7f7c', '#79aaa2', '#a9cdbf');
  pen.fill();
  pen.save();
  // Still uses the path of the water just filled. The oval set next replaces the path but not the
  // clip.
  pen.clip();
  // Raised by 7, the 12 pixel line falls outside the clip at the top and shades the water along
  // its lower edge.
  oval(0, -7);
  contour(pen, 12, 'rgba(30,60,58,.35)');
  for (let ripple = 0; ripple < 26; ripple++) {
    const [at, level] = [x + random.between(-1, 1) * half, y + random.between(-0.8, 1) * flat];
    const length = random.between(14, 52);
    stroke(pen, [at, level, at + length / 2, level + 1, at + length, level], 2.4, 'rgba(236,250,242,.5)');
  }
  for (let leaf = 0; leaf < 17; leaf++) {
    const angle = random.between(0, Math.PI * 2);
    // No leaf is centred nearer than 0.45 of the way out, which leaves the middle open. Of the 17
    // leaves, the six with an index divisible by three bloom.
    const away = random.between(0.45, 0.95);
    drawLotus(pen, random, x + Math.cos(angle) * away * half, y + Math.sin(angle) * away * flat, leaf % 3 === 0);
  }
  for (let fish = 0; fish < 5; fish++) {
    const [at, level] = [x + random.between(-0.4, 0.4) * half, y + random.between(-0.3, 0.5) * flat];
    const side = random.chance(0.5) ? 1 : -1;
    const tone = random.pick(['#e0714d', '#f3e6d2', '#e59a4e']);
    stroke(pen, [at, level, at + side * 10, level + 2, at + side * 24, level - 1], 7, fade(tone, 0.85), 'start');
  }
  pen.restore();
}

function drawLotus(pen: Pen, random: Random, x: number, y: number, blooms: boolean): void {
  const size = random.between(11, 21);
  pen.beginPath();
  // Starts at 0.3 radians and closes through the centre, which leaves the notch of a lily pad on
  // the right.
  pen.ellipse(x, y, size, size * 0.42, 0, 0.3, Math.PI * 2);
  pen.lineTo(x, y);
  pen.fillStyle = vertical(pen, y - size * 0.4, y + size * 0.4, '#8fb680', '#5c8a66');
  pen.fill();
  if (!blooms) return;
  // The upright petal comes last, so that it stands in front; its lean of 0 also picks the paler
  // tone.
  for (const lean of [-1, -0.5, 0.5, 1, 0]) {
    const tip = x + lean * size * 0.62;
    stroke(pen, [x, y - 1, tip, y - size * 0.5, tip, y - size * 0.95], size * 0.5, lean ? '#eeb4b0' : '#fbe1dc');
  }
}
