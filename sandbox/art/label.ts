/*
 * Builds word labels, ribbons, stamps and ornamental lines as drawings. Each function fixes a
 * natural size and returns a draw callback, which works from the width and height it is handed, so
 * a picture can be painted at another size. Shapes are laid down first as a path, filled and then
 * rimmed. Words go on top, fitted into a box by the lettering helpers.
 */
import { contour, vertical } from './brush';
import { fade, lighten } from './colour';
import type { Drawing } from './drawing';
import { drawSign } from './icons';
import { type InkName, write, writeDown } from './lettering';
import { rounded } from './shapes';
import { gold, goldInk, type MaterialName, materials } from './style';

/** A small label with a word on it. */
export function label(words: string, material: MaterialName, ink: InkName = 'seal', height = 30): Drawing {
  // Characters above U+2E7F, where the wide East Asian scripts begin, count as 1 and others as
  // 0.6. "VIP" gives 1.8, so at height 30 the label is 1.8 * 30 * 0.74 + 21, rounded to 61.
  const letters = [...words].reduce((sum, letter) => sum + (letter > '\u2e7f' ? 1 : 0.6), 0);
  return {
    width: Math.round(letters * height * 0.74 + height * 0.7),
    height,
    draw(pen, width, high) {
      const { light, main, dark, line } = materials[material];
      pen.beginPath();
      pen.moveTo(2, 2);
      pen.lineTo(width - 2, 2);
      pen.lineTo(width - high * 0.26, high / 2);
      pen.lineTo(width - 2, high - 2);
      pen.lineTo(2, high - 2);
      pen.closePath();
      pen.fillStyle = vertical(pen, 0, high, light, main, dark);
      pen.fill();
      pen.lineJoin = 'round';
      contour(pen, 1.6, line);
      // The text box ends at width - high * 0.42, left of the notch tip at width - high * 0.26, so
      // letters stay off the cut. Empty words leave a bare label.
      if (words) write(pen, words, [high * 0.2, high * 0.12, width - high * 0.62, high * 0.76], ink);
    },
  };
}

/** A ribbon that hangs down, for words written from top to bottom or for a label of the screen. */
export function hanging(words: string, material: MaterialName, size = { width: 32, height: 84 }): Drawing {
  return {
    ...size,
    draw(pen, width, height) {
      const { light, main, dark, line } = materials[material];
      pen.beginPath();
      pen.moveTo(2, 1);
      pen.lineTo(width - 2, 1);
      pen.lineTo(width - 2, height - 2);
      pen.lineTo(width / 2, height - width * 0.34);
      pen.lineTo(2, height - 2);
      pen.closePath();
      pen.fillStyle = vertical(pen, 0, height, light, main, dark);
      pen.fill();
      contour(pen, 1.8, line);
      if (words) writeDown(pen, words, [width * 0.14, height * 0.05, width * 0.72, height * 0.74], 'seal');
    },
  };
}

/** A stamp in red ink, a little askew, as officials press it. */
export function stamp(words: string, colour = '#a8443a', ink: InkName = 'red'): Drawing {
  // Empty words still count as one letter, which gives a stamp 74 wide.
  const letters = Math.max([...words].length, 1);
  return {
    width: 40 + letters * 34,
    height: 62,
    draw(pen, width, height) {
      // With the origin in the middle the stamp turns about its own centre, so the coordinates
      // below start at negative halves.
      pen.translate(width / 2, height / 2);
      pen.rotate(-0.1);
      const [wide, high] = [width * 0.9, height * 0.76];
      rounded(pen, -wide / 2, -high / 2, wide, high, 7);
      pen.fillStyle = 'rgba(248,240,222,.88)';
      pen.fill();
      contour(pen, 3.4, colour);
      rounded(pen, -wide / 2 + 5, -high / 2 + 5, wide - 10, high - 10, 4);
      pen.lineWidth = 1.2;
      pen.stroke();
      write(pen, words, [-wide / 2 + 10, -high / 2 + 7, wide - 20, high - 14], ink);
    },
  };
}

/** A thin line with a diamond in its middle or at its start. */
export function divider(colour: string = gold.main, size = { width: 400, height: 12 }): Drawing {
  return {
    ...size,
    grid: '0,10,0,10',
    draw(pen, width, height) {
      const y = height / 2;
      pen.fillStyle = fade(colour, 0.75);
      // The bar starts and ends 10 px from the sides, matching the grid, so stretching leaves the
      // diamonds at both ends unchanged.
      pen.fillRect(10, y - 0.75, width - 20, 1.5);
      for (const x of [5, width - 5]) {
        pen.beginPath();
        pen.moveTo(x - 4, y);
        pen.lineTo(x, y - 4);
        pen.lineTo(x + 4, y);
        pen.lineTo(x, y + 4);
        pen.closePath();
        pen.fillStyle = colour;
        pen.fill();
      }
    },
  };
}

/** The mark before a heading, with a line that fades away under it. */
export function headingMark(colour: string = gold.main): Drawing {
  return {
    width: 300,
    height: 34,
    draw(pen, width, height) {
      drawSign(pen, 'lotus', height * 0.38, height * 0.42, height * 0.72, lighten(colour, 0.2), goldInk);
      const fading = pen.createLinearGradient(0, 0, width, 0);
      fading.addColorStop(0, colour);
      // Fading to the same colour without opacity keeps the hue to the end.
      fading.addColorStop(1, fade(colour, 0));
      pen.fillStyle = fading;
      pen.fillRect(0, height - 3, width, 1.5);
    },
  };
}
