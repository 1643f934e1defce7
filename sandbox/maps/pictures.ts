import { inked, type Pen, type Point, stroke, vertical } from '../art/brush';
import { darken, fade, lighten, mix } from '../art/colour';
import type { Drawing, Size } from '../art/drawing';
import { Random } from '../art/random';
import { drawArena } from '../art/scenery/arena';
import { landscape } from '../art/scenery/landscape';
import { type Mood, type MoodName, moods } from '../art/scenery/moods';
import { drawBlossom, drawPine } from '../art/scenery/sights';

/** The pictures that a battle map is laid out with, by file name. */
export const battlePictures = {
  sky: { width: 1440, height: 1680 },
  /** The far side of the terrace; the rest hides nothing and makes a lighter file. */
  field: { width: 1440, height: 320 },
  floor: { width: 1440, height: 910 },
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
  const painters = { field: drawTerrace, floor: drawTerrace, grove: drawGrove, balcony: drawBalcony };
  return {
    ...size,
    draw(pen, width, height) {
      pen.scale(width / size.width, height / size.height);
      if (part === 'floor') pen.translate(0, -battlePictures.field.height);
      const seed = part === 'floor' ? 'field' : part;
      painters[part](pen, new Random(`${seed} ${folder}`), size, moods[name]);
    },
  };
}

function drawTerrace(pen: Pen, random: Random, _size: Size, mood: Mood): void {
  const { field, floor } = battlePictures;
  drawArena(pen, random, { width: field.width, height: field.height + floor.height }, mood);
}

/** Branches that reach into the picture from below, nearer than everybody. */
function drawGrove(pen: Pen, random: Random, { width, height }: Size, mood: Mood): void {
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

/** Where the floor of the tower room begins. */
const FLOOR = 690;

/** The open side of a tower room: pillars, eaves and a floor; the view between them is left clear. */
function drawBalcony(pen: Pen, random: Random, _size: Size, mood: Mood): void {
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
    pen.fillRect(x, 0, wide, FLOOR + 20);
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
  pen.fillStyle = vertical(pen, FLOOR - 50, 1680, '#cbb58c', '#a98f66', '#6d5a42');
  pen.fillRect(0, FLOOR, 720, 1680 - FLOOR);
  for (let row = 0; row < 8; row++) {
    const y = FLOOR + (1680 - FLOOR) * (row / 8) ** 1.3;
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
        [360 + plank * 60, FLOOR],
        [360 + plank * 130, 1690],
      ],
      3,
      fade('#3a2a1c', 0.3),
      'end',
    );
  for (let x = 62; x < 660; x += 46) {
    pen.fillStyle = lighten(wood, 0.1);
    pen.fillRect(x + 18, FLOOR - 100, 9, 104);
  }
  for (const y of [FLOOR - 108, FLOOR - 12]) {
    pen.fillStyle = vertical(pen, y, y + 16, lighten(wood, 0.35), darken(wood, 0.3));
    pen.fillRect(56, y, 610, 16);
  }
  if (random.chance(0.5)) drawBlossom(pen, random, 190, 250, '#3a2a24', '#d98a86');
  else drawPine(pen, random, 200, 240, mood.near);
}
