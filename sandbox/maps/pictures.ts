import { contour, glow, inked, type Pen, type Point, stroke, vertical } from '../art/brush';
import { darken, fade, lighten, mix } from '../art/colour';
import type { Drawing } from '../art/drawing';
import { Random } from '../art/random';
import { landscape } from '../art/scenery/landscape';
import { type Mood, type MoodName, moods } from '../art/scenery/moods';
import { drawBlossom, drawMist, drawPine } from '../art/scenery/sights';

/** The pictures that a battle map is laid out with, by file name. */
export const battlePictures = {
  sky: { width: 1440, height: 1680 },
  field: { width: 1440, height: 1100 },
  grove: { width: 1440, height: 420 },
  balcony: { width: 720, height: 1680 },
};

export type BattlePicture = keyof typeof battlePictures;

/** One of the pictures of a map folder; all of a folder share their light. */
export function battlePicture(folder: string, part: BattlePicture): Drawing {
  const name: MoodName = new Random(`battle ${folder}`).pick([
    'jade',
    'dawn',
    'heaven',
    'ink',
    'snow',
    'dusk',
  ] as const);
  const size = battlePictures[part];
  if (part === 'sky') return landscape(`battle ${folder}`, name, size);
  const painters = { field: drawField, grove: drawGrove, balcony: drawBalcony };
  return {
    ...size,
    draw(pen, width, height) {
      pen.scale(width / size.width, height / size.height);
      painters[part](pen, new Random(`${part} ${folder}`), moods[name]);
    },
  };
}

/** Open ground to fight on: worn slabs round an old ring, grass and stones at its edge. */
function drawField(pen: Pen, random: Random, mood: Mood): void {
  const { width, height } = battlePictures.field;
  const earth = mix(mix(mood.far, mood.mist, 0.5), '#b9b28f', 0.35);
  const top = 60;
  const ground = pen.createLinearGradient(0, top, 0, height);
  ground.addColorStop(0, fade(lighten(earth, 0.3), 0));
  ground.addColorStop(0.07, lighten(earth, 0.28));
  ground.addColorStop(0.5, earth);
  ground.addColorStop(1, mix(earth, mood.near, 0.4));
  pen.fillStyle = ground;
  pen.fillRect(0, top, width, height - top);
  for (let patch = 0; patch < 70; patch++) {
    const y = random.between(top + 90, height);
    const tone = random.chance(0.5) ? mood.mist : mix(earth, mood.near, 0.45);
    const half = random.between(60, 240);
    const x = random.between(0, width);
    stroke(
      pen,
      [
        [x - half, y],
        [x, y - 6],
        [x + half, y + 4],
      ],
      random.between(14, 44),
      fade(tone, 0.16),
    );
  }
  drawRing(pen, width / 2, 470, earth, mood);
  for (let tuft = 0; tuft < 90; tuft++) drawTuft(pen, random, width, height, top, mood, earth);
  for (let stone = 0; stone < 16; stone++) drawStone(pen, random, width, top, mood);
  drawMist(pen, random, width, top + 70, 90, mood.mist, 0.8);
}

/** The sign of the two forces in old stone, seen from the side. */
function drawRing(pen: Pen, x: number, y: number, earth: string, mood: Mood): void {
  const line = mix(earth, mood.near, 0.55);
  pen.save();
  pen.translate(x, y);
  pen.scale(1, 0.4);
  for (const [radius, width, strength] of [
    [420, 10, 0.3],
    [396, 3, 0.34],
    [250, 5, 0.26],
    [120, 4, 0.3],
  ] as const) {
    pen.beginPath();
    pen.arc(0, 0, radius, 0, Math.PI * 2);
    contour(pen, width, fade(line, strength));
  }
  for (let sign = 0; sign < 8; sign++) {
    pen.save();
    pen.rotate((sign * Math.PI) / 4);
    for (const [row, broken] of [
      [0, sign & 1],
      [1, sign & 2],
      [2, sign & 4],
    ] as const) {
      pen.fillStyle = fade(line, 0.3);
      const bars = broken
        ? [
            [-46, 38],
            [8, 38],
          ]
        : [[-46, 92]];
      for (const [from, length] of bars) pen.fillRect(from, 284 + row * 30, length, 15);
    }
    pen.restore();
  }
  pen.fillStyle = fade(line, 0.28);
  pen.beginPath();
  pen.arc(0, 0, 120, -Math.PI / 2, Math.PI / 2);
  pen.arc(0, 60, 60, Math.PI / 2, -Math.PI / 2);
  pen.arc(0, -60, 60, Math.PI / 2, -Math.PI / 2, true);
  pen.fill();
  pen.restore();
}

function drawTuft(
  pen: Pen,
  random: Random,
  width: number,
  height: number,
  top: number,
  mood: Mood,
  earth: string,
): void {
  // Denser towards the edges, where nobody fights.
  const x = width * (random.chance(0.5) ? random.next() ** 2 * 0.4 : 1 - random.next() ** 2 * 0.4);
  const y = random.between(top + 60, height);
  const size = 12 + (y / height) * 24;
  const green = mix(mix('#6d8a5c', mood.near, 0.25), earth, 0.25);
  for (let blade = -3; blade <= 3; blade++) {
    const lean = blade * size * 0.22 + random.between(-4, 4);
    stroke(
      pen,
      [
        [x + blade * 2, y],
        [x + lean * 0.6, y - size * 0.6],
        [x + lean * 1.5, y - size],
      ],
      3.6,
      blade % 2 ? green : darken(green, 0.25),
      'start',
    );
  }
}

function drawStone(pen: Pen, random: Random, width: number, top: number, mood: Mood): void {
  const left = random.chance(0.5);
  const x = left ? random.between(0, width * 0.16) : random.between(width * 0.84, width);
  const y = random.between(top + 80, 1000);
  const size = random.between(16, 46);
  const stone = mix(mood.far, '#8d8a80', 0.5);
  const shape: Point[] = [
    [-1, 0.1],
    [-0.8, -0.5],
    [-0.2, -0.85],
    [0.5, -0.7],
    [1, -0.1],
    [0.7, 0.25],
    [-0.6, 0.3],
  ].map(([dx, dy]): Point => [x + dx * size, y + dy * size]);
  glow(pen, x, y + size * 0.2, size * 1.5, fade(mood.near, 0.3), fade(mood.near, 0));
  inked(
    pen,
    shape,
    vertical(pen, y - size, y + size * 0.3, lighten(stone, 0.35), darken(stone, 0.3)),
    fade(mood.near, 0.8),
    2,
  );
  stroke(
    pen,
    [
      [x - size * 0.5, y - size * 0.4],
      [x, y - size * 0.2],
      [x + size * 0.2, y + size * 0.1],
    ],
    3,
    fade(mood.near, 0.4),
  );
}

/** Branches that reach into the picture from below, nearer than everybody. */
function drawGrove(pen: Pen, random: Random, mood: Mood): void {
  const { width, height } = battlePictures.grove;
  for (const side of [-1, 1]) {
    pen.save();
    if (side > 0) {
      pen.translate(width, 0);
      pen.scale(-1, 1);
    }
    for (let leaf = 0; leaf < 46; leaf++) {
      const x = random.next() ** 1.7 * 330 - 20;
      const y = height - random.between(0, 1) * Math.max(40, 250 - x * 0.7);
      const [angle, length] = [random.between(-2.5, -0.7), random.between(46, 120)];
      const tone = mix('#3f5a48', mood.near, random.between(0.2, 0.8));
      const tip: Point = [x + Math.cos(angle) * length, y + Math.sin(angle) * length * 0.7];
      stroke(pen, [[x, y], [(x + tip[0]) / 2, (y + tip[1]) / 2 - 8], tip], random.between(12, 22), fade(tone, 0.94));
    }
    pen.restore();
  }
}

/** The open side of a tower room: pillars, eaves and a floor; the view between them is left clear. */
function drawBalcony(pen: Pen, random: Random, mood: Mood): void {
  const wood = '#7a3f34';
  const post = (x: number, wide: number) => {
    const light = pen.createLinearGradient(x, 0, x + wide, 0);
    for (const [at, tone] of [
      [0, darken(wood, 0.4)],
      [0.35, lighten(wood, 0.25)],
      [1, darken(wood, 0.55)],
    ] as const)
      light.addColorStop(at, tone);
    pen.fillStyle = light;
    pen.fillRect(x, 0, wide, 1130);
  };
  post(0, 62);
  post(660, 60);
  pen.fillStyle = vertical(pen, 0, 96, darken(wood, 0.55), wood, darken(wood, 0.3));
  pen.fillRect(0, 0, 720, 96);
  for (let x = 30; x < 720; x += 66)
    inked(
      pen,
      [
        [x, 104],
        [x + 33, 74],
        [x + 66, 104],
        [x + 33, 128],
      ],
      '#4f7d74',
      '#c8a662',
      3,
    );
  pen.fillStyle = vertical(pen, 1060, 1680, '#cbb58c', '#a98f66', '#6d5a42');
  pen.fillRect(0, 1110, 720, 570);
  for (let row = 0; row < 8; row++) {
    const y = 1110 + 570 * (row / 8) ** 1.3;
    stroke(
      pen,
      [
        [-20, y],
        [360, y + 1],
        [740, y],
      ],
      3,
      fade('#3a2a1c', 0.4),
    );
  }
  for (let plank = -6; plank <= 6; plank++)
    stroke(
      pen,
      [
        [360 + plank * 60, 1110],
        [360 + plank * 130, 1690],
      ],
      3,
      fade('#3a2a1c', 0.3),
      'end',
    );
  for (let x = 62; x < 660; x += 46) {
    pen.fillStyle = lighten(wood, 0.1);
    pen.fillRect(x + 18, 1010, 9, 104);
  }
  for (const y of [1002, 1098]) {
    pen.fillStyle = vertical(pen, y, y + 16, lighten(wood, 0.35), darken(wood, 0.3));
    pen.fillRect(56, y, 610, 16);
  }
  if (random.chance(0.5)) drawBlossom(pen, random, 190, 250, '#3a2a24', '#d98a86');
  else drawPine(pen, random, 200, 240, mood.near);
}
