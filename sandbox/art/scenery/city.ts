import { type Pen, type Point, vertical } from '../brush';
import { darken, mix } from '../colour';
import type { Drawing } from '../drawing';
import { Random } from '../random';
import type { BuildingKind } from './building';
import { drawBed, drawBridge, drawDais, drawInlay, drawLamp } from './court';
import { drawHedge, drawPineTree, drawTree, drawTuft } from './greenery';
import { bow, drawBalustrade, drawCliff, drawIsland, drawPaving, drawStairs, drawWall, type Platform } from './ground';
import { moods } from './moods';
import { drawRange } from './mountains';
import { drawCloudBank, drawMist, drawOrb, drawPagoda } from './sights';
import { drawPond, drawWaterfall } from './water';

export const citySize = { width: 1440, height: 1920 };
/** Pixels of the picture for one of the city: phones show it larger than it is laid out. */
export const cityFineness = 1.5;

/** Where the buildings stand: the middle of their foot, and their scale. */
export const cityPlan: readonly { kind: BuildingKind; x: number; y: number; scale: number }[] = [
  { kind: 'stele', x: 318, y: 888, scale: 0.84 },
  { kind: 'tower', x: 868, y: 888, scale: 0.98 },
  { kind: 'garden', x: 1222, y: 900, scale: 0.95 },
  { kind: 'hall', x: 576, y: 908, scale: 1.08 },
  { kind: 'forge', x: 300, y: 1094, scale: 0.96 },
  { kind: 'furnace', x: 568, y: 1080, scale: 0.72 },
  { kind: 'shop', x: 838, y: 1096, scale: 0.98 },
  { kind: 'arena', x: 1236, y: 1098, scale: 0.92 },
];

const leaves = ['#6f9470', '#86a574', '#dd9a94', '#e3aaa0', '#7c9c74'];
const wide = citySize.width;

/** The great square, and the terrace behind it. */
const square: Platform = { left: -20, right: wide + 20, back: 1130, edge: bow(640, 1454, 800, 60) };
const terrace: Platform = { left: -20, right: wide + 20, back: 990, edge: bow(620, 1156, 800, 18) };
const stairs = [
  { x: 568, width: 150 },
  { x: 1046, width: 96 },
];

/** The ground of the immortals' city: islands in the clouds above a terrace and a square. */
export function cityGround(seed: string): Drawing {
  const size = { width: citySize.width * cityFineness, height: citySize.height * cityFineness };
  return { ...size, draw: (pen, width, height) => drawCity(pen, new Random(`city ${seed}`), width, height) };
}

function drawCity(pen: Pen, random: Random, width: number, height: number): void {
  pen.scale(width / citySize.width, height / citySize.height);
  drawDistance(pen, random);
  drawIslands(pen, random);
  drawTerrace(pen, random);
  drawCloudSea(pen, random);
  drawSquare(pen, random);
  drawLight(pen);
}

/** Deepens the colours, and lets a little dusk into the corners. */
function drawLight(pen: Pen): void {
  pen.save();
  pen.globalCompositeOperation = 'overlay';
  pen.globalAlpha = 0.42;
  pen.drawImage(pen.canvas, 0, 0, wide, citySize.height);
  pen.globalAlpha = 1;
  pen.globalCompositeOperation = 'multiply';
  pen.fillStyle = vertical(pen, 0, citySize.height, '#f4e9d8', '#fdf8f0', '#f6f0e6', '#eeece6', '#dde6e4');
  pen.fillRect(0, 0, wide, citySize.height);
  const edge = pen.createRadialGradient(660, 1060, 640, 660, 1060, 1350);
  edge.addColorStop(0, 'rgba(110,112,120,0)');
  edge.addColorStop(1, 'rgba(96,104,116,.42)');
  pen.fillStyle = edge;
  pen.fillRect(0, 0, wide, citySize.height);
  pen.restore();
}

function drawDistance(pen: Pen, random: Random): void {
  const mood = moods.jade;
  pen.fillStyle = vertical(pen, 0, 1100, '#b4cbcc', '#dfe4d2', '#f6ead0', '#f3e6cc');
  pen.fillRect(0, 0, wide, citySize.height);
  drawOrb(pen, 760, 440, 96, '#fff3d2');
  for (const [foot, rise, depth, detail] of [
    [560, 270, 0.06, 0.12],
    [660, 290, 0.24, 0.3],
    [770, 200, 0.46, 0.55],
  ] as const) {
    const colour = mix(mood.far, mood.near, depth);
    const line = drawRange(pen, random, wide, { foot, rise, colour, detail });
    if (foot === 660) for (const from of [330, 980]) drawPagodaOnPeak(pen, line, from, darken(colour, 0.12));
    drawMist(pen, random, wide, foot + 10, 140, '#fbf5e4', 0.8);
  }
  drawMist(pen, random, wide, 880, 260, '#fbf5e6', 0.9);
}

/** On the highest of the peaks within a stretch of the line. */
function drawPagodaOnPeak(pen: Pen, line: readonly Point[], from: number, colour: string): void {
  const stretch = line.filter(([x]) => x > from && x < from + 260);
  const [x, y] = stretch.reduce((best, point) => (point[1] < best[1] ? point : best));
  drawPagoda(pen, x, y + 9, 42, 5, colour);
}

function drawIslands(pen: Pen, random: Random): void {
  drawWaterfall(pen, random, 436, 818, 30, 190);
  drawWaterfall(pen, random, 1044, 808, 38, 200);
  drawIsland(pen, random, 1222, 896, 232, 170);
  drawIsland(pen, random, 288, 882, 176, 160);
  drawIsland(pen, random, 868, 882, 176, 170);
  drawIsland(pen, random, 576, 902, 246, 150);
  for (const [from, to] of [
    [402, 450],
    [732, 776],
    [994, 1054],
  ] as const)
    drawBridge(pen, from - 22, to + 22, 902, 14);
  for (const [x, foot, size] of [
    [152, 882, 70],
    [424, 886, 44],
    [752, 884, 50],
    [1022, 884, 54],
    [1408, 894, 74],
  ] as const)
    drawTree(pen, random, x, foot, size, random.pick(leaves));
  for (const [x, foot, size] of [
    [204, 870, 62],
    [966, 874, 66],
    [1080, 878, 58],
  ] as const)
    drawPineTree(pen, random, x, foot, size);
  drawMist(pen, random, wide, 1006, 120, '#fbf5e6', 0.95);
}

function drawTerrace(pen: Pen, random: Random): void {
  drawHedge(pen, random, -20, wide + 20, () => 1002, 26);
  for (let x = 30; x < wide; x += random.between(90, 190)) {
    if (Math.abs(x - 570) < 80) continue;
    if (random.chance(0.35)) drawPineTree(pen, random, x, 1018, random.between(56, 76));
    else drawTree(pen, random, x, 1018, random.between(54, 80), random.pick(leaves));
  }
  drawPaving(pen, random, terrace);
  drawHedge(pen, random, -20, wide + 20, () => 1008, 15);
}

function drawSquare(pen: Pen, random: Random): void {
  drawCliff(pen, random, { ...square, left: -400, right: wide + 400 }, 240);
  for (const [x, width] of [
    [196, 46],
    [1130, 60],
  ] as const)
    drawWaterfall(pen, random, x, square.edge(x) + 14, width, 220);
  drawPaving(pen, random, square);
  drawWall(pen, random, terrace, 30);
  const openings = stairs.map(({ x, width }) => [x - width / 2 - 14, x + width / 2 + 14] as const);
  drawHedge(pen, random, -10, wide, (x) => terrace.edge(x) + 42, 13);
  drawBalustrade(pen, terrace, openings);
  for (const { x, width } of stairs) drawStairs(pen, x, terrace.edge(x) - 3, width, 46);
  for (let tuft = 0; tuft < 40; tuft++)
    drawTuft(pen, random, random.between(0, wide), random.between(1215, 1400), random.between(6, 11));
  drawInlay(pen, 700, 1284);
  drawPond(pen, random, 700, 1282, 156, 44);
  drawDais(pen, 265, 1352);
  drawCourt(pen, random);
  drawWall(pen, random, square, 20);
  drawBalustrade(pen, square);
  drawCloudFront(pen, random);
}

/** What stands about on the square; its two streets stay free. */
function drawCourt(pen: Pen, random: Random): void {
  for (const [x, foot, size] of [
    [84, 1290, 118],
    [1130, 1284, 112],
    [1390, 1290, 122],
  ] as const) {
    drawBed(pen, random, x, foot, size);
    drawTree(pen, random, x, foot - 4, size, random.pick(['#dd9a94', '#e3aaa0']));
  }
  for (const x of [474, 664, 980, 1112]) drawLamp(pen, x, 1226, 50);
  for (const x of [356, 1010]) drawLamp(pen, x, 1318, 56);
}

function drawCloudSea(pen: Pen, random: Random): void {
  pen.fillStyle = vertical(pen, 1380, citySize.height, '#f4efdf', '#dfe7dc', '#b9d0ca');
  pen.fillRect(0, 1380, wide, citySize.height - 1380);
  drawRange(pen, random, wide, { foot: 1800, rise: 190, colour: '#9fb8b0', detail: 0.3 });
  for (let row = 0; row < 5; row++) drawBanks(pen, random, 1620 + row * 62, '#fffdf4');
}

/** Clouds that lap at the foot of the rock. */
function drawCloudFront(pen: Pen, random: Random): void {
  drawMist(pen, random, wide, 1690, 240, '#fbf8ec', 1);
  drawBanks(pen, random, 1610, '#fffdf4');
  drawBanks(pen, random, 1670, '#f4f4e8');
}

function drawBanks(pen: Pen, random: Random, y: number, colour: string): void {
  for (let bank = 0; bank < 6; bank++) {
    const x = (bank / 6) * wide + random.between(-120, 40);
    drawCloudBank(pen, random, x, y + random.between(-14, 14), random.between(180, 380), colour);
  }
}
