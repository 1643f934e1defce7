import { contour, glow, type Line, type Pen, pointsOf, stroke, vertical } from '../brush';
import { darken, fade, lighten } from '../colour';
import type { Drawing } from '../drawing';
import { drawSign } from '../icons';
import { Random } from '../random';
import { gold, goldInk } from '../style';
import { drawTree } from './greenery';
import {
  awning,
  banner,
  beam,
  board,
  chimney,
  column,
  furnaceMouth,
  lanterns,
  type Paint,
  railing,
  roof,
  spire,
  storey,
  terrace,
} from './masonry';

export type BuildingKind =
  'hall' | 'gate' | 'tower' | 'pavilion' | 'forge' | 'shop' | 'arena' | 'stele' | 'furnace' | 'garden' | 'camp';

export const buildingKinds: readonly BuildingKind[] = [
  'hall',
  'gate',
  'tower',
  'pavilion',
  'forge',
  'shop',
  'arena',
  'stele',
  'furnace',
  'garden',
  'camp',
];

const paints: readonly Paint[] = [
  { roof: '#3f6b66', wood: '#8e3f34', wall: '#e9dcc0' },
  { roof: '#4a6285', wood: '#7d4a34', wall: '#ece2ca' },
  { roof: '#b28a3e', wood: '#963f35', wall: '#f0e2bf' },
  { roof: '#6d5a80', wood: '#5f3a3a', wall: '#e6dac6' },
  { roof: '#5c5650', wood: '#6b4632', wall: '#ddd2bb' },
  { roof: '#8e4a40', wood: '#5d3a2c', wall: '#ecdcbd' },
];

/** A building of the immortals' city, on a clear ground; its foot touches the lower edge. */
export function building(kind: BuildingKind, seed: string | number = kind): Drawing {
  const paint = typeof seed === 'number' ? (paints[seed % paints.length] as Paint) : new Random(seed).pick(paints);
  return {
    width: 360,
    height: 340,
    draw(pen, width, height) {
      const scale = Math.min(width / 360, height / 340);
      pen.translate(width / 2, height);
      pen.scale(scale, scale);
      pen.save();
      pen.scale(1, 0.14);
      glow(pen, 0, -50, 175, 'rgba(30,22,16,.55)', 'rgba(30,22,16,0)');
      pen.restore();
      painters[kind](pen, paint);
    },
  };
}

const painters: Record<BuildingKind, (pen: Pen, paint: Paint) => void> = {
  hall(pen, paint) {
    terrace(pen, 330, 34);
    storey(pen, paint, -34, 236, 82, 6);
    roof(pen, paint, -108, 320, 62);
    storey(pen, paint, -156, 150, 40, 4);
    roof(pen, paint, -190, 226, 66);
    board(pen, 0, -92, 64);
  },
  gate(pen, paint) {
    terrace(pen, 330, 14);
    for (const x of [-128, -58, 58, 128]) column(pen, paint, x, -14, Math.abs(x) < 100 ? 176 : 126, 15);
    beam(pen, -58, -176, 116, 24);
    for (const side of [-1, 1]) beam(pen, side * 93 - 36, -128, 72, 18);
    for (const side of [-1, 1]) roof(pen, paint, -136, 116, 38, side * 100);
    roof(pen, paint, -190, 196, 56);
    board(pen, 0, -164, 70);
  },
  tower(pen, paint) {
    terrace(pen, 220, 22);
    let y = -22;
    [138, 116, 96, 76].forEach((width, index) => {
      storey(pen, paint, y, width, 44 - index * 4, 4);
      y -= 40 - index * 4;
      roof(pen, paint, y, width * 1.45, 34 - index * 2);
      y -= 26 - index * 2;
    });
    spire(pen, 0, y + 2, 42);
  },
  pavilion(pen, paint) {
    terrace(pen, 250, 26);
    for (const x of [-84, -30, 30, 84]) column(pen, paint, x, -26, 96, 11);
    railing(pen, paint, -96, -26, 192);
    beam(pen, -96, -126, 192, 16);
    roof(pen, paint, -124, 270, 92);
    spire(pen, 0, -212, 34);
  },
  forge(pen, paint) {
    terrace(pen, 320, 24);
    chimney(pen, 96, -24, 214);
    storey(pen, paint, -24, 214, 92, 4);
    furnaceMouth(pen, 0, -24, 74);
    roof(pen, paint, -108, 296, 78);
    drawSign(pen, 'anvil-impact', -122, -56, 58, '#3a322c', '#d9b26a');
    lanterns(pen, [-92, 92], -104);
  },
  shop(pen, paint) {
    terrace(pen, 320, 18);
    storey(pen, paint, -18, 232, 76, 6);
    awning(pen, paint, -122, -92, 244);
    storey(pen, paint, -108, 170, 46, 5);
    roof(pen, paint, -146, 258, 66);
    banner(pen, -146, -30, 118, '#a8443a', '市');
    banner(pen, 146, -30, 118, '#3f6b66', '坊');
    lanterns(pen, [-104, -52, 52, 104], -84);
  },
  arena(pen, paint) {
    terrace(pen, 340, 58);
    for (const x of [-150, -92, 92, 150]) banner(pen, x, -58, 128, x % 100 ? '#a8443a' : '#4a6285', '');
    beam(pen, -84, -74, 168, 16);
    drawSign(pen, 'crossed-swords', 0, -132, 96, gold.main, goldInk);
    for (const side of [-1, 1]) column(pen, paint, side * 62, -58, 128, 12);
    roof(pen, paint, -184, 190, 46);
  },
  stele(pen, paint) {
    terrace(pen, 210, 36);
    glow(pen, 0, -150, 150, fade(lighten(paint.roof, 0.6), 0.6), fade(paint.roof, 0));
    const slab: Line = [-46, -36, -50, -200, -30, -246, 30, -246, 50, -200, 46, -36];
    pen.beginPath();
    for (const [x, y] of pointsOf(slab)) pen.lineTo(x, y);
    pen.closePath();
    pen.fillStyle = vertical(pen, -246, -36, lighten(paint.roof, 0.45), paint.roof, darken(paint.roof, 0.4));
    pen.fill();
    contour(pen, 4, gold.main);
    drawSign(pen, 'yin-yang', 0, -206, 50, gold.light, goldInk);
    for (let row = 0; row < 6; row++)
      stroke(pen, [-28, -164 + row * 20, 0, -166 + row * 20, 28, -164 + row * 20], 4, fade(gold.light, 0.8));
  },
  furnace(pen) {
    terrace(pen, 240, 30);
    glow(pen, 0, -150, 160, 'rgba(255,176,84,.6)', 'rgba(255,120,40,0)');
    for (const x of [-58, 58]) stroke(pen, [x, -30, x * 1.12, -60, x * 0.8, -100], 20, '#4e3c26');
    pen.beginPath();
    pen.ellipse(0, -132, 92, 62, 0, 0, Math.PI * 2);
    pen.fillStyle = vertical(pen, -194, -70, '#c8a662', '#8a6a3a', '#4a3620');
    pen.fill();
    contour(pen, 3, goldInk);
    beam(pen, -96, -190, 192, 16);
    for (const x of [-78, 78]) stroke(pen, [x, -188, x * 1.2, -226, x * 0.86, -236], 13, '#8a6a3a');
    drawSign(pen, 'yin-yang', 0, -130, 74, gold.light, goldInk);
    for (const [x, height] of [
      [-34, 54],
      [30, 60],
      [0, 92],
    ] as const) {
      stroke(pen, [x, -188, x + 12, -188 - height * 0.5, x - 4, -188 - height], 34, 'rgba(232,112,52,.85)', 'start');
      stroke(
        pen,
        [x, -188, x + 6, -188 - height * 0.35, x, -188 - height * 0.62],
        17,
        'rgba(255,222,130,.95)',
        'start',
      );
    }
  },
  garden(pen, paint) {
    terrace(pen, 320, 12);
    for (const [x, size, tone] of [
      [-112, 92, '#6f9a72'],
      [118, 88, '#d58f8c'],
      [-62, 62, '#86a874'],
    ] as const)
      drawTree(pen, new Random(x), x, -12, size, tone);
    for (const x of [-40, 4, 48]) column(pen, paint, x, -12, 88, 8);
    roof(pen, paint, -96, 168, 62, 4);
    railing(pen, paint, -156, -8, 312);
    for (let x = -140; x < 150; x += 28) drawSign(pen, 'lotus', x, -16, 22, '#e8a9a8', '#7a4a4c');
  },
  camp(pen, paint) {
    terrace(pen, 260, 12);
    for (const side of [-1, 1]) banner(pen, side * 118, -12, 150, paint.wood, '');
    pen.beginPath();
    pen.moveTo(0, -190);
    pen.quadraticCurveTo(40, -104, 112, -12);
    pen.lineTo(-112, -12);
    pen.quadraticCurveTo(-40, -104, 0, -190);
    pen.fillStyle = vertical(pen, -190, -12, lighten(paint.roof, 0.35), paint.roof, darken(paint.roof, 0.35));
    pen.fill();
    contour(pen, 3, gold.main);
    stroke(pen, [0, -150, 0, -90, 0, -12], 52, '#2a201b', 'end');
    spire(pen, 0, -186, 34);
  },
};
