import { type Pen, type Point, stroke } from '../brush';
import { darken, fade, lighten } from '../colour';
import type { Random } from '../random';

export interface Range {
  /** Height of the foot of the mountains, in pixels from the top. */
  foot: number;
  /** Height of the tallest peak above the foot. */
  rise: number;
  colour: string;
  /** An island sinks to its foot at both ends instead of running on. */
  island?: boolean;
  /** 0 for hazy and far, 1 for near with every brush stroke visible. */
  detail: number;
}

/** The sky line of a range; it meets itself at the sides, so that pictures can stand in a row. */
function skyline(random: Random, width: number, { foot, rise, island }: Range): Point[] {
  const count = Math.max(3, Math.round((width / rise) * 1.5));
  const peaks = Array.from({ length: count }, (_, index) => ({
    x: ((index + random.between(0.15, 0.85)) / count) * width,
    height: random.between(0.4, 1),
    breadth: random.between(0.16, 0.34) * rise,
  }));
  const waves = Array.from({ length: 5 }, (_, index) => ({
    turns: Math.round(((index + 1) * (index + 2) * width) / 700) + index + 1,
    phase: random.between(0, 7),
    size: 0.045 / (index * 0.55 + 1),
  }));
  const line: Point[] = [];
  const steps = Math.round(width / 5);
  for (let step = 0; step <= steps; step++) {
    const x = (step / steps) * width;
    let height = 0.1;
    for (const peak of peaks) {
      const away = Math.abs(x - peak.x);
      const distance = Math.min(away, width - away) / peak.breadth;
      height = Math.max(height, peak.height * Math.exp(-(distance ** 1.55) * 0.62));
    }
    for (const wave of waves) height += Math.sin((x / width) * wave.turns * Math.PI * 2 + wave.phase) * wave.size;
    if (island) height *= Math.sin((step / steps) * Math.PI) ** 0.7;
    line.push([x, foot - height * rise]);
  }
  return line;
}

/** A range in ink: dark at its crest, dissolving in mist towards its foot. */
export function drawRange(pen: Pen, random: Random, width: number, range: Range): Point[] {
  const { foot, rise, colour, detail } = range;
  const line = skyline(random, width, range);
  pen.save();
  pen.beginPath();
  for (const [x, y] of line) pen.lineTo(x, y);
  pen.lineTo(width, foot + rise * 0.3);
  pen.lineTo(0, foot + rise * 0.3);
  pen.closePath();
  const wash = pen.createLinearGradient(0, foot - rise, 0, foot + rise * 0.25);
  wash.addColorStop(0, fade(colour, 0.96));
  wash.addColorStop(0.45, fade(lighten(colour, 0.12), 0.82));
  wash.addColorStop(0.8, fade(lighten(colour, 0.3), 0.35));
  wash.addColorStop(1, fade(colour, 0));
  pen.fillStyle = wash;
  pen.fill();
  pen.clip();
  drawTexture(pen, random, line, range);
  pen.restore();
  if (detail > 0.5) drawTrees(pen, random, line, range);
  return line;
}

/** The short strokes with which painters model rock. */
function drawTexture(pen: Pen, random: Random, line: Point[], { foot, rise, colour, detail }: Range): void {
  const count = Math.round(line.length * (0.5 + detail * 1.6));
  for (let index = 0; index < count; index++) {
    const place = Math.floor(random.between(2, line.length - 3));
    const [x, y] = line[place] as Point;
    const slope = ((line[place + 2] as Point)[1] - (line[place - 2] as Point)[1]) / 20;
    const depth = (foot - y) * random.between(0, 0.5);
    const length = Math.min(rise * random.between(0.08, 0.26), (foot - y) * 0.45);
    const lean = (slope > 0 ? 1 : -1) * length * random.between(0.1, 0.4);
    const start: Point = [x + lean * 0.5 * (depth / length), y + depth];
    const shade =
      slope > 0 ? fade(darken(colour, 0.5), 0.13 + detail * 0.22) : fade(lighten(colour, 0.55), 0.1 + detail * 0.16);
    stroke(
      pen,
      [start, [start[0] + lean * 0.35, start[1] + length * 0.5], [start[0] + lean, start[1] + length]],
      2 + detail * 5,
      shade,
      'start',
    );
  }
}

function drawTrees(pen: Pen, random: Random, line: Point[], { rise, colour, detail }: Range): void {
  const size = rise * 0.018 * detail;
  for (let place = 3; place < line.length - 3; place++) {
    if (!random.chance(0.34)) continue;
    const [x, y] = line[place] as Point;
    stroke(pen, [x, y + size, x + size * 0.3, y - size * 1.4], size * 0.5, fade(darken(colour, 0.5), 0.8));
    for (let leaf = 0; leaf < 5; leaf++) {
      const [left, top] = [x + random.between(-1.3, 1.3) * size, y - size * random.between(0.9, 2.6)];
      pen.beginPath();
      pen.ellipse(left, top, size * random.between(0.7, 1.3), size * random.between(0.4, 0.7), 0, 0, Math.PI * 2);
      pen.fillStyle = fade(darken(colour, random.between(0.15, 0.45)), 0.7);
      pen.fill();
    }
  }
}
