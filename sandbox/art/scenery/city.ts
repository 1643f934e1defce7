import { type Pen, stroke, vertical } from '../brush';
import { darken, fade, lighten, mix } from '../colour';
import type { Drawing } from '../drawing';
import { Random } from '../random';
import type { BuildingKind } from './building';
import { moods } from './moods';
import { drawRange } from './mountains';
import { drawCloudBank, drawCranes, drawMist, drawOrb } from './sights';

export const citySize = { width: 1440, height: 1920 };

/** Terraces from back to front: where their floor begins and where the wall under it ends. */
const terraces = [
  { top: 640, wall: 800 },
  { top: 840, wall: 1030 },
  { top: 1070, wall: 1222 },
  { top: 1256, wall: 1460 },
] as const;

/** Where buildings look at home on the ground of the city: the middle of their foot, and their scale. */
export const cityPlan: readonly { kind: BuildingKind; x: number; y: number; scale: number }[] = [
  { kind: 'hall', x: 560, y: 770, scale: 1.05 },
  { kind: 'tower', x: 900, y: 764, scale: 1 },
  { kind: 'stele', x: 240, y: 770, scale: 0.8 },
  { kind: 'garden', x: 1240, y: 772, scale: 0.95 },
  { kind: 'forge', x: 240, y: 996, scale: 0.9 },
  { kind: 'shop', x: 860, y: 1000, scale: 0.95 },
  { kind: 'furnace', x: 555, y: 992, scale: 0.72 },
  { kind: 'arena', x: 1220, y: 998, scale: 0.85 },
  { kind: 'gate', x: 560, y: 1240, scale: 0.95 },
  { kind: 'pavilion', x: 1080, y: 1236, scale: 0.72 },
];

/** The ground of the immortals' city: terraces above a sea of clouds. */
export function cityGround(seed: string): Drawing {
  return { ...citySize, draw: (pen, width, height) => drawCity(pen, new Random(`city ${seed}`), width, height) };
}

function drawCity(pen: Pen, random: Random, width: number, height: number): void {
  pen.scale(width / citySize.width, height / citySize.height);
  const mood = moods.jade;
  const wide = citySize.width;
  pen.fillStyle = vertical(pen, 0, citySize.height, '#d9c79a', '#f3ead0', '#dfe8da', '#c9dcd2');
  pen.fillRect(0, 0, wide, citySize.height);
  drawOrb(pen, 820, 210, 92, '#fff4d6');
  for (const [foot, rise, depth, detail] of [
    [500, 260, 0.1, 0.15],
    [590, 270, 0.35, 0.35],
    [660, 190, 0.6, 0.6],
  ] as const) {
    drawRange(pen, random, wide, { foot, rise, colour: mix(mood.far, mood.near, depth), detail });
    drawMist(pen, random, wide, foot + 10, 130, '#fbf6e6', 0.8);
  }
  drawCranes(pen, random, 420, 300, 20, '#5a6a62');
  terraces.forEach(({ top, wall }, index) => {
    drawTerrace(pen, random, top, wall, index);
  });
  drawCloudSea(pen, random, 1470, citySize.height);
}

function drawTerrace(pen: Pen, random: Random, top: number, wall: number, index: number): void {
  const wide = citySize.width;
  const stone = mix('#d9d2bc', '#b9c4b2', index * 0.16);
  const face = 34;
  pen.fillStyle = vertical(pen, top, wall, lighten(stone, 0.35), stone);
  pen.fillRect(0, top, wide, wall - top);
  drawFloor(pen, random, top, wall, stone);
  drawBushes(pen, random, top);
  pen.fillStyle = vertical(pen, wall, wall + face, darken(stone, 0.18), darken(stone, 0.5));
  pen.fillRect(0, wall, wide, face);
  for (let x = random.between(0, 40); x < wide; x += 46)
    stroke(pen, [x, wall + 4, x + 1, wall + face], 2, fade(darken(stone, 0.7), 0.5));
  drawBalustrade(pen, wall, stone);
  drawStairs(pen, 560, wall, face, stone);
}

/** Paving whose joints run towards the middle of the city. */
function drawFloor(pen: Pen, random: Random, top: number, wall: number, stone: string): void {
  const joint = fade(darken(stone, 0.55), 0.22);
  pen.beginPath();
  for (let x = -600; x < 2100; x += 84) {
    pen.moveTo(560 + (x - 560) * 0.84, top);
    pen.lineTo(x, wall);
  }
  for (let way = 0; way < 1; way += 0.2) {
    const y = top + (wall - top) * way ** 1.25;
    pen.moveTo(0, y);
    pen.lineTo(citySize.width, y);
  }
  pen.lineWidth = 1.5;
  pen.strokeStyle = joint;
  pen.stroke();
  for (let patch = 0; patch < 26; patch++) {
    const x = random.between(0, citySize.width);
    const y = random.between(top + 12, wall - 6);
    stroke(pen, [x, y, x + 50, y - 3, x + random.between(70, 150), y + 2], random.between(6, 16), fade('#86a07c', 0.2));
  }
}

function drawBushes(pen: Pen, random: Random, y: number): void {
  for (let x = -20; x < citySize.width + 20; x += random.between(18, 46)) {
    const size = random.between(12, 30);
    const tone = random.pick(['#5f8468', '#789a72', '#4f7564', '#c98a86']);
    for (let leaf = 0; leaf < 4; leaf++) {
      pen.beginPath();
      pen.ellipse(
        x + random.between(-size, size),
        y - random.between(0, size * 0.7),
        size * 0.62,
        size * 0.48,
        0,
        0,
        Math.PI * 2,
      );
      pen.fillStyle = fade(leaf % 2 ? lighten(tone, 0.2) : darken(tone, 0.15), 0.85);
      pen.fill();
    }
  }
}

function drawBalustrade(pen: Pen, y: number, stone: string): void {
  const pale = lighten(stone, 0.6);
  for (const [left, right] of [
    [0, 490],
    [630, citySize.width],
  ] as const) {
    pen.fillStyle = pale;
    pen.fillRect(left, y - 20, right - left, 5);
    pen.fillRect(left, y - 5, right - left, 6);
    for (let x = left + 8; x < right; x += 34) {
      pen.fillStyle = vertical(pen, y - 30, y, '#ffffff', darken(pale, 0.2));
      pen.fillRect(x - 4, y - 28, 8, 28);
      pen.beginPath();
      pen.arc(x, y - 30, 5, 0, Math.PI * 2);
      pen.fill();
    }
  }
}

function drawStairs(pen: Pen, x: number, y: number, height: number, stone: string): void {
  const steps = 6;
  for (let index = 0; index < steps; index++) {
    const half = 62 + index * 5;
    pen.fillStyle = vertical(pen, y, y + height, lighten(stone, 0.7), darken(stone, 0.1));
    pen.fillRect(x - half, y + (index * height) / steps, half * 2, height / steps);
    pen.fillStyle = fade(darken(stone, 0.6), 0.4);
    pen.fillRect(x - half, y + ((index + 1) * height) / steps - 1.4, half * 2, 1.4);
  }
}

function drawCloudSea(pen: Pen, random: Random, top: number, bottom: number): void {
  pen.fillStyle = vertical(pen, top, bottom, '#e3ebe0', '#b3cac4');
  pen.fillRect(0, top + 24, citySize.width, bottom - top);
  for (let row = 0; row < 8; row++) {
    const shade = row % 3 === 2 ? '#c9dad3' : '#fffdf5';
    for (let bank = 0; bank < 7; bank++) {
      drawCloudBank(
        pen,
        random,
        random.between(-100, citySize.width),
        top + 30 + row * 56,
        random.between(120, 320),
        shade,
      );
    }
  }
}
