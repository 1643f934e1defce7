/*
 * Writes words in brush letters and builds the drawings that consist mainly of them. All lettering
 * passes through one function, which registers the fonts on first use, measures the words at a
 * fixed size and scales them to fill a box. The other functions only work out boxes and
 * backgrounds. A module-wide flag keeps the fonts from being registered twice.
 */
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { GlobalFonts } from '@napi-rs/canvas';
import { contour, type Pen, stroke, vertical } from './brush';
import { darken, fade, lighten } from './colour';
import type { Drawing } from './drawing';
import { Random } from './random';
import { gold } from './style';

/**
 * The order matters: a character is taken from the first family that has it, so the sans serif
 * text face only fills gaps in the brush fonts.
 */
const families = '"Art Brush", "Art Brush Latin", "Art Text"';
/** The brush's figures can be taken for others. */
const familiesFor = (words: string) => (/\d/.test(words) ? `"Art Figures", ${families}` : families);
let loaded = false;

function loadFonts(): void {
  if (loaded) return;
  loaded = true;
  // An ES module has no require of its own. Resolving the package.json finds the installed folder
  // wherever it lies, and the font files are then addressed from there.
  const find = createRequire(import.meta.url).resolve;
  const register = (name: string, file: string, family: string) => {
    GlobalFonts.registerFromPath(
      join(dirname(find(`@fontsource/${name}/package.json`)), 'files', `${name}-${file}-normal.woff2`),
      family,
    );
  };
  register('ma-shan-zheng', 'chinese-simplified-400', 'Art Brush');
  register('ma-shan-zheng', 'latin-400', 'Art Brush Latin');
  register('noto-sans-sc', 'chinese-simplified-700', 'Art Text');
  // This family is put in front only when the words contain a digit. It also holds Latin letters,
  // so in "Lv5" the letters leave the brush font as well.
  register('noto-sans-sc', 'latin-700', 'Art Figures');
}

export interface Ink {
  /**
   * Gradient colours from the top of the letters to the bottom.
   */
  fill: readonly string[];
  rim: string;
  glow?: string;
}

/** The ways in which words are written on pictures. */
const inks = {
  gold: { fill: ['#fffbe8', '#f0d590', '#b98a45'], rim: '#4c2f1b' },
  pale: { fill: ['#ffffff', '#e3e6df', '#a7b3b4'], rim: '#33404a' },
  jade: { fill: ['#f2fff2', '#b5dcbf', '#5f9a80'], rim: '#21423a' },
  red: { fill: ['#ffe3d0', '#e58b70', '#b0433a'], rim: '#4c1a1a' },
  violet: { fill: ['#fdf4ff', '#cdb2d9', '#8a68a0'], rim: '#3a2848' },
  ink: { fill: ['#4a403a', '#332b27', '#2a2320'], rim: '#f1e8d2' },
  seal: { fill: ['#f8ecd6', '#f1dfc0'], rim: '#6a2520' },
} satisfies Record<string, Ink>;

/**
 * Taken from the table's keys, so a new ink becomes a valid name without a second list.
 */
export type InkName = keyof typeof inks;

/** Writes a line of brush letters into the box, as large as it allows, with a rim of so many pixels. */
export function write(
  pen: Pen,
  words: string,
  box: readonly [x: number, y: number, width: number, height: number],
  name: InkName = 'gold',
  rim = 5,
): void {
  // Has to come before measuring, or the sizes would belong to a fallback font.
  loadFonts();
  const [x, y, width, height] = box;
  const look: Ink = inks[name];
  pen.save();
  pen.textAlign = 'center';
  pen.textBaseline = 'alphabetic';
  pen.font = `100px ${familiesFor(words)}`;
  const natural = pen.measureText(words);
  const rise = natural.actualBoundingBoxAscent;
  const drop = natural.actualBoundingBoxDescent;
  const reach = natural.actualBoundingBoxLeft + natural.actualBoundingBoxRight;
  // The tighter side decides: ink 190 x 90 in a box of 100 x 40 gives min(0.53, 0.44). The floor
  // of 1 prevents division by zero for empty words, and the floor of 60 stops a flat character
  // such as a dash from being blown up to the full height.
  const scale = Math.min(width / Math.max(reach, 1), height / Math.max(rise + drop, 60));
  // Puts the middle of the ink, not the baseline, at the middle of the box. With rise 80, drop 10
  // and scale 0.5 the baseline lies 17.5 px below it.
  pen.translate(x + width / 2, y + height / 2 + ((rise - drop) / 2) * scale);
  pen.scale(scale, scale);
  const shift = (natural.actualBoundingBoxLeft - natural.actualBoundingBoxRight) / 2;
  pen.lineJoin = 'round';
  pen.shadowColor = fade(look.rim, 0.6);
  // Canvas shadows ignore the transform, so blur and offset are scaled by hand.
  pen.shadowBlur = 6 * scale;
  pen.shadowOffsetY = 2 * scale;
  // Dividing by the scale keeps the line `rim` pixels wide on the picture. The cap takes over
  // below a scale of about 0.31, so that small letters don't drown: at 0.2 the default rim is 16 *
  // 0.2 = 3.2 px.
  pen.lineWidth = Math.min(3.2 * rim, rim / scale);
  pen.strokeStyle = look.rim;
  // The rim goes first because half of it lies inside the letters, where the fill then covers it.
  pen.strokeText(words, shift, 0);
  pen.shadowColor = 'transparent';
  pen.fillStyle = vertical(pen, -rise, drop, ...look.fill);
  pen.fillText(words, shift, 0);
  pen.restore();
}

/** Letters one below the other, as on old signs. */
export function writeDown(
  pen: Pen,
  words: string,
  box: readonly [x: number, y: number, width: number, height: number],
  name: InkName = 'gold',
): void {
  const [x, y, width, height] = box;
  const letters = [...words];
  const step = height / letters.length;
  letters.forEach((letter, index) => {
    // Each letter is fitted by itself, so sizes may differ. With three letters in a height of 60,
    // the second starts at 21 and may be 18 high.
    write(pen, letter, [x, y + index * step + step * 0.05, width, step * 0.9], name);
  });
}

/** Brush words on a clear ground. */
export function title(words: string, name: InkName = 'gold', size = 60): Drawing {
  const letters = Math.max([...words].length, 1);
  return {
    width: Math.round(letters * size * 0.98 + 16),
    height: Math.round(size * 1.2),
    draw: (pen, width, height) => write(pen, words, [6, 5, width - 12, height - 10], name),
  };
}

/** Words over a sweep of the brush with golden dust: the headline of a popup. */
export function headline(words: string, name: InkName = 'gold', wash = '#7a3a2c'): Drawing {
  return {
    width: Math.max(320, [...words].length * 84 + 120),
    height: 110,
    draw(pen, width, height) {
      const random = new Random(words);
      for (let hair = 0; hair < 46; hair++) {
        const y = height * random.between(0.2, 0.86);
        // Hairs get shorter away from 52% of the height, down to about 84% of their length, which
        // rounds off the sweep.
        const reach = width * random.between(0.3, 0.49) * (1 - Math.abs(y / height - 0.52) * 0.5);
        const line = [width / 2 - reach, y, width / 2, y - height * 0.05, width / 2 + reach, y + height * 0.02];
        stroke(pen, line, height * random.between(0.05, 0.2), fade(hair % 4 ? wash : darken(wash, 0.35), 0.3));
      }
      pen.fillStyle = fade(gold.light, 0.8);
      for (const side of [-1, 1])
        pen.fillRect(width / 2 + side * width * 0.32 - width * 0.12, height - 9, width * 0.24, 1.4);
      write(pen, words, [width * 0.16, height * 0.09, width * 0.68, height * 0.78], name);
    },
  };
}

/** A sheet of characters in equal cells, from which numbers are put together. */
export function digits(characters: string, name: InkName, cell = 30, height = 40): Drawing {
  // Counts UTF-16 units while the loop below walks whole characters, so the characters must be
  // single units for the cells to line up.
  const count = characters.length;
  return {
    width: cell * count,
    height,
    draw(pen, width, high) {
      const wide = width / count;
      [...characters].forEach((character, index) => {
        const small = '+-.'.includes(character) ? 0.24 : 0.06;
        write(pen, character, [index * wide + wide * 0.05, high * small, wide * 0.9, high * (1 - small * 2)], name);
      });
    },
  };
}

/** A square or round seal with one or two characters. */
export function seal(words: string, colour: string, round = false, size = 54): Drawing {
  return {
    width: size,
    height: size,
    draw(pen, width, height) {
      const [x, y] = [width / 2, height / 2];
      const outline = (inset: number) => {
        pen.beginPath();
        if (round) pen.arc(x, y, Math.min(x, y) - inset, 0, Math.PI * 2);
        else pen.roundRect(inset, inset, width - inset * 2, height - inset * 2, width * 0.16);
      };
      pen.save();
      pen.shadowColor = 'rgba(20,10,4,.5)';
      pen.shadowBlur = 3;
      outline(2.5);
      pen.fillStyle = vertical(pen, 0, height, lighten(colour, 0.3), colour, darken(colour, 0.35));
      pen.fill();
      pen.restore();
      // The path is not part of the saved state, so this still follows the outline filled above,
      // now without its shadow.
      contour(pen, Math.max(1.4, width * 0.045), gold.main);
      outline(width * 0.1);
      contour(pen, 1, fade(gold.light, 0.5));
      write(pen, words, [width * 0.17, height * 0.15, width * 0.66, height * 0.7], 'seal');
    },
  };
}
