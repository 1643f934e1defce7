import { contour, glow, type Pen, vertical } from './brush';
import { fade } from './colour';
import type { Drawing, Size } from './drawing';
import { standing } from './figure/figure';
import { type InkName, write, writeDown } from './lettering';
import { Random } from './random';
import { landscape } from './scenery/landscape';
import type { MoodName } from './scenery/moods';
import { inCorners, meander, rounded } from './shapes';
import { gold } from './style';

export const slogans = [
  '仙缘盛会',
  '福泽三界',
  '天降祥瑞',
  '云海奇珍',
  '踏月寻仙',
  '万宝归宗',
  '瑶池夜宴',
  '群英聚首',
] as const;

interface PosterLook {
  words?: string;
  size?: Size;
  figure?: boolean;
  /** Whether something is laid over its lower left corner. */
  isBusy?: boolean;
}

/** An advert: a hero before a landscape, and big brush letters. */
export function poster(
  seed: string,
  { words, size = { width: 700, height: 300 }, figure = true, isBusy = false }: PosterLook = {},
): Drawing {
  return {
    ...size,
    draw(pen, width, height) {
      const random = new Random(`poster ${seed}`);
      const text = words ?? random.pick(slogans);
      const ink: InkName = random.pick(['gold', 'pale', 'gold']);
      const side = random.chance(0.5) || isBusy ? 1 : -1;
      pen.save();
      landscape(seed, random.pick(['dusk', 'night', 'crimson', 'jade', 'heaven'] as const)).draw(pen, width, height);
      pen.restore();
      const wide = width > height * 1.2;
      const reach = wide ? height * 0.98 : width * 0.82;
      if (figure) {
        const x = wide ? width * (0.5 + side * 0.32) : width / 2;
        pen.save();
        glow(pen, x, height * 0.5, reach * 0.6, 'rgba(255,246,220,.5)', 'rgba(255,246,220,0)');
        pen.translate(x - reach / 2, height - reach * (wide ? 0.96 : 1.25));
        standing(String(random.pick([1004, 1014, 1015, 2001, 2007, 2014, 3002, 3010, 3014])), pen, reach, reach * 1.3);
        pen.restore();
        pen.fillStyle = vertical(pen, height * 0.72, height, 'rgba(30,22,18,0)', 'rgba(30,22,18,.55)');
        pen.fillRect(0, height * 0.72, width, height * 0.28);
      }
      if (!text) return;
      if (wide) {
        const room = figure ? width / 2 + (width * 0.32 - reach * 0.42) - width * 0.05 : width * 0.7;
        const left = figure ? (side > 0 ? width * 0.04 : width * 0.96 - room) : width * 0.15;
        shade(pen, left, height * 0.2, room, height * 0.6);
        write(pen, text, [left + room * 0.04, height * (isBusy ? 0.12 : 0.28), room * 0.92, height * 0.42], ink);
      }
      if (wide) return;
      if (height > width * 1.4)
        writeDown(pen, text, [side > 0 ? width * 0.05 : width * 0.83, height * 0.12, width * 0.12, height * 0.34], ink);
      else write(pen, text, [width * 0.15, height * 0.06, width * 0.7, height * 0.2], ink);
    },
  };
}

/** A dark breath behind letters, so that they stand out from any sky. */
function shade(pen: Pen, x: number, y: number, width: number, height: number): void {
  pen.save();
  pen.translate(x + width / 2, y + height / 2);
  pen.scale(1, height / width);
  glow(pen, 0, 0, width * 0.62, 'rgba(24,18,16,.5)', 'rgba(24,18,16,0)');
  pen.restore();
}

/** A picture in a golden frame: backgrounds of rows and cards that show a place. */
export function vignette(seed: string, size: Size, mood?: MoodName): Drawing {
  return {
    ...size,
    draw(pen, width, height) {
      pen.save();
      rounded(pen, 2, 2, width - 4, height - 4, 12);
      pen.clip();
      landscape(seed, mood).draw(pen, width, height);
      pen.fillStyle = vertical(pen, height * 0.5, height, 'rgba(26,20,16,0)', 'rgba(26,20,16,.6)');
      pen.fillRect(0, 0, width, height);
      pen.restore();
      rounded(pen, 2.5, 2.5, width - 5, height - 5, 12);
      contour(pen, 3, gold.main);
      inCorners(pen, width, height, 10, () => meander(pen, 20, fade(gold.light, 0.8)));
    },
  };
}

/** The name of the game in great letters over a red seal. */
export function logo(words = '仙途问道'): Drawing {
  return {
    width: 560,
    height: 240,
    draw(pen, width, height) {
      pen.save();
      pen.translate(width / 2, height / 2);
      pen.scale(1, height / width);
      glow(pen, 0, 0, width / 2, 'rgba(255,250,232,.8)', 'rgba(255,250,232,0)');
      pen.restore();
      const half = Math.ceil(words.length / 2);
      write(pen, words.slice(0, half), [0, 0, width * 0.5, height * 0.78], 'ink');
      write(pen, words.slice(half), [width * 0.5, height * 0.24, width * 0.46, height * 0.74], 'ink');
      rounded(pen, width * 0.84, height * 0.06, width * 0.085, height * 0.24, 6);
      pen.fillStyle = '#a8382f';
      pen.fill();
      writeDown(pen, '三界', [width * 0.848, height * 0.075, width * 0.069, height * 0.21], 'seal');
    },
  };
}
